import { useRef } from 'react';
import { ExchangeModal } from '@/components/dialogs/entry/entries';
import { getExchangeCombo } from '@/services/combo';
import type { Dialog } from '@/shell/Overlay';
import { useSubmit } from '@/shell/useSubmit';

/** Redeeming a package code. The screen renders `dialog` last. */
export function useRedeem(onSubmit?: () => void) {
  const entry = useRef<Dialog>(null);
  const submit = useSubmit();
  const redeem = (code: string) => {
    onSubmit?.();
    void submit(() => getExchangeCombo(code), { key: code, done: '兑换成功' });
  };
  return { open: () => entry.current?.show(), dialog: <ExchangeModal ref={entry} successBtn={redeem} /> };
}
