/*
 * Moves money between the four accounts of an organisation and takes in top-ups that were paid
 * offline. The balances belong to the company id, not to the user who acts. A reported top-up is
 * only stored with the time at which its review ends; `settleOfflineTopUps` has to run after that
 * time to credit `commonAccount` and to notify the user who reported it.
 */
import { createHash } from 'node:crypto';
import { type Context, refuse } from '../core/call';
import { formatAmount } from '../core/numbers';
import type { Records } from '../records';
import type { User } from '../records/users';
import { credit, newOrderNo, parseAmount } from './ledger';
import { notify } from './messages';
import { transfer } from './wallet';

const REVIEW_DURATION = 20_000;
const CHANNELS = ['银行卡', '支付宝', '微信'];
const MAX_VOUCHERS = 10;

const SUB_ACCOUNTS = [
  { code: '1', account: 'commonAccount', name: '余额账户' },
  { code: '9', account: 'promoteAccount', name: '推广账户' },
  { code: '4', account: 'tradeAccount', name: '经营账户' },
  { code: '5', account: 'otherAccount', name: '其他账户' },
] as const;

const subAccount = (code: string) => SUB_ACCOUNTS.find((one) => one.code === code) ?? refuse('该账户不存在');

/** The id of the user's organisation. */
export const requireCompany = ({ companyId }: User) => String(companyId ?? refuse('您还没有加入机构'));

/**
 * A user without an organisation isn't refused here, so a caller that needs a refusal calls
 * `requireCompany` first.
 */
export const contractsOf = ({ contracts }: Records, user: User) =>
  contracts.filter(({ companyIdA }) => companyIdA === String(user.companyId));

export const requireContract = (records: Records, user: User, contractId: string) =>
  contractsOf(records, user).find(({ id }) => id === contractId) ?? refuse('该合同不存在');

export function transferInCompany(
  context: Context,
  user: User,
  fromCode: string,
  toCode: string,
  money: string,
) {
  const companyId = requireCompany(user);
  const from = subAccount(fromCode);
  const to = subAccount(toCode);
  // `subAccount` returns the entry of the constant table itself, so equal codes give the same
  // object and comparing by identity is enough.
  if (from === to) refuse('转入账户和转出账户不能相同');
  transfer(
    context,
    companyId,
    'companyTransfer',
    parseAmount(money),
    [from.account, `转入${to.name}`],
    [to.account, `由${from.name}转入`],
  );
}

/** Tells a voucher by its picture, which gets a new address each time that it is uploaded. */
function identify({ uploads }: Records, address: string) {
  // The rest of the address is the key of the upload. Equal bytes give an equal digest whatever
  // the address; without a stored picture, the address stands for itself and only an exact repeat
  // is recognised.
  const picture = uploads.get(address.replace('/media/', ''));
  return picture ? createHash('sha256').update(new Uint8Array(picture)).digest('hex') : address;
}

export function reportOfflineTopUp(
  context: Context,
  user: User,
  form: Record<'contractId' | 'channel' | 'accountNo' | 'paymentVoucher' | 'money', string>,
) {
  const { contractId, channel, accountNo, paymentVoucher, money } = form;
  const { records, now } = context;
  const companyId = requireCompany(user);
  // Empty pieces are dropped, so 'a,,b,' counts as two vouchers and an empty list is refused
  // below.
  const vouchers = paymentVoucher.split(',').filter(Boolean);
  requireContract(records, user, contractId);
  if (!CHANNELS.includes(channel)) refuse('请选择渠道');
  if (!accountNo.trim()) refuse('请输入账户');
  if (!vouchers.length || vouchers.length > MAX_VOUCHERS) refuse(`请上传1至${MAX_VOUCHERS}张打款凭证`);
  // Vouchers of earlier top-ups count as used whether or not they have been credited, and
  // whichever organisation reported them.
  const used = records.offlineTopUps.flatMap((topUp) => topUp.vouchers.map((one) => identify(records, one)));
  if (vouchers.some((one) => used.includes(identify(records, one)))) {
    refuse('该打款凭证已提交过，审核通过后计入余额账户');
  }
  // The whole record, with its parsed amount, is built before `push` runs, so an error on the way
  // leaves the list unchanged.
  records.offlineTopUps.push({
    amount: parseAmount(money),
    orderNo: newOrderNo(context),
    userId: user.userId,
    companyId,
    contractId,
    channel,
    accountNo,
    vouchers,
    reviewedAt: now + REVIEW_DURATION,
    credited: false,
  });
}

/** Credits the top-ups whose review has ended. */
export function settleOfflineTopUps(context: Context) {
  for (const topUp of context.records.offlineTopUps) {
    const { companyId: ownerId, userId, amount, orderNo, channel } = topUp;
    // A top-up reported at 1,000 has `reviewedAt` 21,000. It is passed over at 20,999 and credited
    // at 21,000.
    if (topUp.credited || topUp.reviewedAt > context.now) continue;
    // This mark makes repeated runs harmless: without it, each later run would credit the same
    // amount again.
    topUp.credited = true;
    credit(context, {
      ownerId,
      account: 'commonAccount',
      kind: 'companyTopUp',
      amount,
      orderNo,
      describes: `${channel}转账`,
    });
    notify(context, userId, 'wallet', {
      title: '机构充值已到账',
      content: `打款凭证已通过审核，${formatAmount(amount)}元已计入余额账户。`,
    });
  }
}
