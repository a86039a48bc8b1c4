/*
 * Wraps `ActionSheetModal` so that callers can pass plain values and get the chosen one back. Each
 * value travels as an entry with its own callback.
 */
import { useRef } from 'react';
import type { Dialog } from '@/shell/Overlay';
import { ActionSheetModal } from './sheets';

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
    // The closure keeps the value itself, so `titleOf` needn't be reversible.
    const options = values.map((value) => ({ title: titleOf(value), choose: () => onChoose(value) }));
    // The added entry becomes the sheet's foot, which just closes it.
    sheet.current?.show([...options, { title: '取消' }]);
  };
  return { show, dialog: <ActionSheetModal ref={sheet} seleteBtn={({ choose }: Option) => choose?.()} /> };
}
