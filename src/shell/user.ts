import { create } from 'zustand';
import { emit } from '@/base/events';
import { loginToken, type UserRecord, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { getPageInletDetailsList } from '@/services/basics';
import { getRefresh } from '@/services/login';
import { dataOf } from './dataOf';

type Field = keyof UserRecord;

const ZERO_WHEN_MISSING = new Set<Field>([
  'isAttestationRemind',
  'isAttestationPrizeRemind',
  'isAttestationFailRemind',
  'attestationPrizeStatus',
  'isJuvenile',
  'isDistributor',
]);
const EMPTY_WHEN_ZERO = new Set<Field>(['companyName', 'companyId', 'referrerId']);

function textOf(record: UserRecord | undefined, field: Field) {
  if (!record) return field === 'userLevel' ? '1' : '';
  const value = EMPTY_WHEN_ZERO.has(field) ? record[field] || '' : record[field];
  return String(value ?? (ZERO_WHEN_MISSING.has(field) ? 0 : ''));
}

/** A field of the signed-in user as text, "" when it is unknown. */
export const useUser = (field: Field) => useSession(({ record }) => textOf(record, field));
export const user = (field: Field) => textOf(useSession.getState().record, field);

/** Stores the user record from a login or a refresh. */
export function updateUserInfo(record: UserRecord) {
  useSession.setState({ record });
  void UserDefaults.setObject('USER_INFO', record);
}

/** The number of refreshes and patches so far, and that of the newest one in the record. */
let count = 0;
let newest = 0;

/** Stores fields that the server has just accepted, without waiting for a refresh that may get lost. */
export function patchUser(fields: Partial<UserRecord>) {
  const { record } = useSession.getState();
  newest = ++count;
  if (record) updateUserInfo({ ...record, ...fields });
}

export const upIsPaymentPwd = (isPaymentPwd: '0' | '1') => patchUser({ isPaymentPwd });
export const updateiIsJuvenile = (isJuvenile: '0' | '1') => patchUser({ isJuvenile });

/** Whether a `userLevel` is that of an organisation or one of its employees. */
export const isOrganisation = (userLevel: string) => userLevel === '2' || userLevel === '3';

/** Refreshes the user record, keeping the current identity's token. Resolves to whether it worked. */
export async function fetchUserInfo() {
  const token = loginToken();
  if (!token) return false;
  const request = ++count;
  const data = await dataOf(getRefresh());
  const { record, isQiye } = useSession.getState();
  if (!record || loginToken() !== token) return false;
  // An answer that is older than a patch or another refresh would undo it.
  if (request < newest) return fetchUserInfo();
  if (!data?.token) return false;
  newest = request;
  const fresh = { ...data, userId: record.userId };
  updateUserInfo(
    isQiye === '1' && fresh.enterpriseToken ? { ...fresh, token: fresh.enterpriseToken } : fresh,
  );
  emit('ModalOpen');
  return true;
}

/** Server settings that don't depend on the user. */
export const useServerSettings = create<{
  /** Screens by name: "0" hides the floating medal there. */
  inlets: Record<string, string>;
  /** Seconds of a course that are free to watch. */
  tryAndTime: string;
}>(() => ({ inlets: {}, tryAndTime: '' }));

export async function fetchPiaoFu() {
  const rows = (await dataOf(getPageInletDetailsList())) ?? [];
  const shown = rows.map(({ pageCode, isShow }) => [pageCode, String(isShow)]);
  useServerSettings.setState(({ inlets }) => ({ inlets: { ...inlets, ...Object.fromEntries(shown) } }));
}
