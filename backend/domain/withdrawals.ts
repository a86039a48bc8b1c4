/*
 * Pays earned income out to a bank card and simulates the bank's delayed answer. An application is
 * checked through the same preview that the user saw, then debited and stored as pending. Settling
 * later moves it once to paid or failed, and a failure credits the amount back. Amounts are whole
 * hundredths until they are formatted for an answer.
 */
import type { WithdrawFeePreview, WithdrawOrder } from '@/services/userWithdraw';
import { type Context, refuse } from '../core/call';
import { formatAmount } from '../core/numbers';
import { formatTime, MINUTE } from '../core/time';
import type { Records } from '../records';
import type { User } from '../records/users';
import { RETURN_REASON, type Withdrawal, withdrawalText } from '../records/wallet';
import { bankOf, requireCard } from './bankCards';
import { balanceOf, checkPaymentPassword, credit, debit, newOrderNo, parseAmount } from './ledger';
import { notify } from './messages';
import { requireRight } from './users';

/** Hundredths. */
export const MIN_WITHDRAWAL = 1000;
/**
 * 95 per thousand is 9.5 percent; keeping it whole lets the fee, the rate and the text derive from
 * one number.
 */
const FEE_PER_THOUSAND = 95;
const BANK_DELAY = MINUTE;
/** The simulated bank rejects every withdrawal to a card whose number ends in these digits. */
const CLOSED_ACCOUNT = '0000';

/**
 * Rounds to a whole hundredth: 1050 * 95 / 1000 is 99.75, so the fee is 100 and 950 is received.
 */
const feeOf = (amount: number) => Math.round((amount * FEE_PER_THOUSAND) / 1000);

export function previewFee(records: Records, user: User, payAmount: string): WithdrawFeePreview {
  requireRight(user, 'myWallet');
  const amount = parseAmount(payAmount);
  if (amount < MIN_WITHDRAWAL) refuse(`提现金额不能低于${MIN_WITHDRAWAL / 100}元`);
  if (amount > balanceOf(records, user.userId, 'income')) refuse('提现金额超过待提现的经营收益');
  return {
    payAmount: formatAmount(amount),
    fee: formatAmount(feeOf(amount)),
    feeRate: FEE_PER_THOUSAND / 1000,
    receivedAmount: formatAmount(amount - feeOf(amount)),
    describes: `服务费为提现金额的${FEE_PER_THOUSAND / 10}%，到账时扣除。`,
  };
}

type Application = Record<'userBankId' | 'paymentPwd' | 'payAmount' | 'receivedAmount' | 'fee', string>;

export function withdraw(context: Context, user: User, sent: Application) {
  const { records, now } = context;
  // Runs the right, minimum and balance checks again, because the balance may have changed since
  // the user asked for the preview.
  const { fee, receivedAmount } = previewFee(records, user, sent.payAmount);
  const { holder, bankNo } = requireCard(records, user, sent.userBankId);
  checkPaymentPassword(user, sent.paymentPwd);
  // Compared as numbers, so "1" equals "1.00". A value that is no number becomes NaN, which equals
  // nothing and is therefore refused.
  if (Number(sent.fee) !== Number(fee) || Number(sent.receivedAmount) !== Number(receivedAmount)) {
    refuse('手续费已变动，请重新确认');
  }
  // The holder and number are copied from the card, so the order keeps them whatever later happens
  // to the saved card.
  const withdrawal: Withdrawal = {
    payNo: newOrderNo(context),
    userId: user.userId,
    account: 'income',
    amount: parseAmount(sent.payAmount),
    card: { holder, bankNo },
    createdAt: now,
    endsAt: now + BANK_DELAY,
    state: 'pending',
  };
  // The whole amount, fee included, leaves the account now and not when the bank answers. Debiting
  // before the push means that a debit that throws leaves no pending withdrawal behind.
  debit(context, { ...moveOf(withdrawal), kind: 'withdrawal', describes: withdrawalText(withdrawal) });
  records.withdrawals.push(withdrawal);
  return {
    info: '银行处理后到账，请留意消息通知',
    payNo: withdrawal.payNo,
    receiveAmount: receivedAmount,
  };
}

/**
 * Shared by the debit and the possible return, so both entries name the same account, amount and
 * payNo.
 */
function moveOf({ userId, account, amount, payNo }: Withdrawal) {
  return { ownerId: userId, account, amount, orderNo: payNo, objId: payNo };
}

/** Applies the banks' answers whose time has come. */
export function settleWithdrawals(context: Context) {
  for (const withdrawal of context.records.withdrawals) {
    const { state, endsAt, card, userId } = withdrawal;
    // Skipping settled withdrawals makes repeated runs harmless: a failed one is credited back
    // only once.
    if (state !== 'pending' || endsAt > context.now) continue;
    // The entry or message is dated at the moment the answer was due, even if settling runs much
    // later.
    const then = { ...context, now: endsAt };
    withdrawal.state = card.bankNo.endsWith(CLOSED_ACCOUNT) ? 'failed' : 'paid';
    if (withdrawal.state === 'failed') {
      credit(then, { ...moveOf(withdrawal), kind: 'withdrawalReturned', describes: RETURN_REASON });
    } else {
      notify(then, userId, 'wallet', {
        title: '提现已到账',
        content: `您${withdrawalText(withdrawal)}的款项已到账。`,
      });
    }
  }
}

const WITHDRAW_STATUS = { pending: 2, paid: 3, failed: 4 };

/**
 * The owner must match too, so another user's payNo is refused just like an unknown one.
 */
export function withdrawalOrder({ withdrawals }: Records, user: User, payNo: string): WithdrawOrder {
  const { account, amount, card, state, createdAt, endsAt } =
    withdrawals.find((one) => one.payNo === payNo && one.userId === user.userId) ?? refuse('该提现单不存在');
  // payStatus only tells pending (1) from answered (2); withdrawStatus separates paid from failed.
  // The fee is not stored but calculated again from the amount.
  return {
    orderNo: payNo,
    accountType: account === 'income' ? 2 : 3,
    payAmount: formatAmount(amount),
    // A returned withdrawal comes back whole.
    fee: formatAmount(state === 'failed' ? 0 : feeOf(amount)),
    payStatus: state === 'pending' ? 1 : 2,
    withdrawStatus: WITHDRAW_STATUS[state],
    payeeName: card.holder,
    bankName: bankOf(card.bankNo).name,
    bankNo: card.bankNo,
    createTime: formatTime(createdAt),
    auditTime: state === 'paid' ? formatTime(endsAt) : null,
    causeOfFailure: state === 'failed' ? RETURN_REASON : null,
  };
}
