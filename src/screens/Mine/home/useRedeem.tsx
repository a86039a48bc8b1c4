/*
 * Provides the dialog for a package code and sends the code so that a lost answer can be settled
 * by looking at the packages the user owns.
 */
import { useRef } from 'react';
import { ExchangeModal } from '@/components/dialogs/entry/entries';
import { getExchangeCombo } from '@/services/combo';
import { getMyGoodsListPage } from '@/services/goods';
import type { Dialog } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { setValue } from '@/shell/traces';
import { useSubmit } from '@/shell/useSubmit';

const ownedPackages = {
  ...setValue(async () => (await pageOf(getMyGoodsListPage(10, 1, ''))).map(({ goodsId }) => goodsId)),
  isRepeatable: true,
};

/** Redeeming a package code. The screen renders `dialog` last. */
export function useRedeem(onSubmit?: () => void) {
  const entry = useRef<Dialog>(null);
  const submit = useSubmit();
  const redeem = (code: string) => {
    onSubmit?.();
    // The code serves as the submission's key, and `ownedPackages` supplies the ids that reveal
    // whether an earlier attempt took effect.
    void submit(() => sendOnce(getExchangeCombo, code, ownedPackages), { key: code, done: '兑换成功' });
  };
  return { open: () => entry.current?.show(), dialog: <ExchangeModal ref={entry} successBtn={redeem} /> };
}
