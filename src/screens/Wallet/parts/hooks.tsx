import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ActionSheetModal } from '@/components/dialogs/choices/sheets';
import type { Answer } from '@/services/request';
import { getAccount } from '@/services/userAccount';
import type { Dialog } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { usePresence } from '@/shell/usePresence';

/** The user's accounts, read again when money moves on a screen that has no `callBack`. */
export const useAccount = () =>
  useAnswer(getAccount, { reloadOn: ['withdrawalSent', 'ordersChanged', 'serviceOrdersChanged'] });

/** The balances behind a form. After a request with an unknown outcome, `invalidate` drops and reloads them. */
export function useBalances<Data>(call: () => Promise<Answer<Data>>, loadOnMount = true) {
  const [version, setVersion] = useState(0);
  const answer = useAnswer(call, { key: version, enabled: loadOnMount || version > 0 });
  return {
    ...answer,
    invalidate: () => setVersion((before) => before + 1),
    /** From `invalidate` until new balances have loaded: the form must not be sent again. */
    isStale: version > 0 && answer.value === undefined,
  };
}

/** Calls back when the screen closes. The returned function calls back again for an answer that came after that. */
export function useCallBackOnLeave(callBack?: () => void) {
  const { isMounted } = usePresence();
  useOnLeave(callBack);
  return () => {
    if (!isMounted()) callBack?.();
  };
}

interface Option {
  title: string;
  choose?: () => void;
}

/** A bottom sheet that picks one of several values. Render `dialog` last. */
export function useOptionSheet() {
  const sheet = useRef<Dialog<[options: Option[]]>>(null);
  const show = <Value,>(
    values: readonly Value[],
    titleOf: (value: Value) => string,
    onChoose: (value: Value) => void,
  ) => {
    Keyboard.dismiss();
    const options = values.map((value) => ({ title: titleOf(value), choose: () => onChoose(value) }));
    sheet.current?.show([...options, { title: '取消' }]);
  };
  return { show, dialog: <ActionSheetModal ref={sheet} seleteBtn={({ choose }: Option) => choose?.()} /> };
}
