/*
 * Lays out an elective page: the picker, shown from the answer in `choice`, with the quantity
 * sheet and the checkout's dialogs next to it.
 */
import type { ReactNode } from 'react';
import type { Code } from '@/base/codes';
import { Screen } from '@/components/Screen';
import { Answered } from '@/shell/Answered';
import { ElectivePicker } from './ElectivePicker';
import type { useElectiveOrder } from './useElectiveOrder';

type Props = ReturnType<typeof useElectiveOrder>['page'] & {
  title: string;
  /** Above the electives. */
  header?: ReactNode;
  onDone: (electiveIds: Code[]) => void;
  /** The quantity sheet. */
  children: ReactNode;
};

/**
 * The sheet and the dialogs stand outside Answered, so they do not depend on what it renders for
 * the choice.
 */
export const ElectivePage = ({ comboId, choice, checkout, title, header, onDone, children }: Props) => (
  <Screen title={title}>
    <Answered answer={choice}>
      {({ electiveCount }) => (
        <ElectivePicker comboId={comboId} electiveCount={electiveCount} onDone={onDone}>
          {header}
        </ElectivePicker>
      )}
    </Answered>
    {children}
    {checkout.dialogs}
  </Screen>
);
