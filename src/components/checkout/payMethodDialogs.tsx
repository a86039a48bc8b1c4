import { type Ref, useImperativeHandle, useRef } from 'react';
import { sameCode } from '@/base/codes';
import type { Amount } from '@/base/money';
import { getPayIsOpen } from '@/services/basics';
import { type Dialog, dialog, type Options } from '@/shell/Overlay';
import { useAnswer } from '@/shell/useAnswer';
import type { PayMethodCallbacks, PayMethodOffer } from './PayMethodCard';

/**
 * What the older endpoints call the method at each position of `PaymentModal`. `RechargeModal` begins with the
 * second.
 */
export const PAYMENT_TYPES = ['yue', 'weixin', 'zhifubao'] as const;

const load = () => import('./PayMethodCard');
const card = { place: 'centre', fadeOut: 275, remembers: true } satisfies Options;

/** Pays a top-up. Positions: 0 WeChat, 1 Alipay. */
export const RechargeModal = dialog<PayMethodCallbacks, [amount: Amount], PayMethodOffer>(
  load,
  { ...card, rank: 'sheet' },
  { title: '充值金额', methods: ['wechat', 'alipay'] },
);

type OrderCardArgs = [amount: Amount, balance: Amount];
const OrderCard = dialog<PayMethodCallbacks & PayMethodOffer, OrderCardArgs>(load, card);

/** Pays an order with the methods that the server allows. Positions: 0 the balance, 1 WeChat, 2 Alipay. */
export function PaymentModal({
  ref,
  ...callbacks
}: PayMethodCallbacks & { ref?: Ref<Dialog<[balance: Amount, amount: Amount]>>; onClose?: () => void }) {
  const orderCard = useRef<Dialog<OrderCardArgs>>(null);
  const { value: isOpen, reload } = useAnswer(getPayIsOpen);
  useImperativeHandle(ref, () => ({
    show: (balance, amount) => {
      if (isOpen === undefined) void reload();
      orderCard.current?.show(amount, balance);
    },
    dismiss: () => orderCard.current?.dismiss(),
  }));
  const allowed: PayMethodOffer['methods'] = sameCode(isOpen, 0)
    ? ['balance']
    : ['balance', 'wechat', 'alipay'];
  return (
    <OrderCard
      ref={orderCard}
      {...callbacks}
      title="订单金额"
      methods={isOpen === undefined ? [] : allowed}
    />
  );
}
