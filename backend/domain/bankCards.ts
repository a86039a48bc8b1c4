/*
 * Lists, adds and removes a user's bank cards and keeps track of the default one. Lookups go
 * through the user's own cards, so another user's card id is refused like an unknown one. The bank
 * isn't stored but derived from the card number whenever a row is built.
 */
import type { BankCardRecord } from '@/services/userBank';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import type { User } from '../records/users';
import { type BankCard, BANKS } from '../records/wallet';
import { isPhoneNumber } from './users';

/**
 * The first match wins, so the order of `BANKS` matters if prefixes overlap.
 */
export const bankOf = (bankNo: string) =>
  BANKS.find(({ prefixes }) => prefixes.some((prefix) => bankNo.startsWith(prefix)))!;

export const cardsOf = ({ bankCards }: Records, { userId }: User) =>
  bankCards.filter((card) => card.userId === userId);

export const requireCard = (records: Records, user: User, id: string) =>
  cardsOf(records, user).find((card) => card.id === id) ?? refuse('该银行卡不存在');

export function cardRow({ id, bankNo, isDefault }: BankCard): BankCardRecord {
  const { name, logo } = bankOf(bankNo);
  return { id, bankNo, bankName: name, iconUrl: `/media/bank/${logo}.png`, isDefault: isDefault ? 1 : 0 };
}

/** A user has at most one default card. */
export function setDefaultCard(records: Records, user: User, id: string, isDefault: boolean) {
  const card = requireCard(records, user, id);
  // Clears this card too, before the next line sets it. Passing false touches no other card, so a
  // user may have no default.
  if (isDefault) for (const other of cardsOf(records, user)) other.isDefault = false;
  card.isDefault = isDefault;
}

/** The ID and phone numbers are only checked, never stored. */
export function addCard(
  { records, newId }: Context,
  user: User,
  form: Record<'idName' | 'bankPhoneNo' | 'idNo' | 'bankNo', string> & { isDefault: boolean },
) {
  const holder = form.idName.trim();
  // Spaces go first, so that the same number typed with different grouping is still recognised as
  // a duplicate.
  const bankNo = form.bankNo.replaceAll(' ', '');
  if (!holder) refuse('请输入持卡人姓名');
  if (!isPhoneNumber(form.bankPhoneNo.trim())) refuse('手机号格式不正确');
  if (!/^\d{17}[\dX]$/i.test(form.idNo.trim())) refuse('身份证号格式不正确');
  if (!/^\d{16,19}$/.test(bankNo)) refuse('银行卡号格式不正确');
  if (cardsOf(records, user).some((card) => card.bankNo === bankNo)) refuse('该银行卡已绑定');
  const id = newId();
  // Must precede `setDefaultCard`, which looks the card up among the stored ones.
  records.bankCards.push({ id, userId: user.userId, holder, bankNo, isDefault: false });
  setDefaultCard(records, user, id, form.isDefault);
}

export function removeCard(records: Records, user: User, id: string) {
  records.bankCards.splice(records.bankCards.indexOf(requireCard(records, user, id)), 1);
}
