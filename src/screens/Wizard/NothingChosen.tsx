import { Empty } from '@/components/Empty';
import { Screen } from '@/components/Screen';
import { TITLE } from './title';

/** Replaces a screen that was opened without the template and courses of the steps before it. */
export const NothingChosen = ({ title = TITLE }: { title?: string }) => (
  <Screen title={title}>
    <Empty message="请先选择套餐模版和课程" />
  </Screen>
);
