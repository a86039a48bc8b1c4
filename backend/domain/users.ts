import { refuse } from '../core/call';
import type { Records } from '../records';
import { type User, USER_LEVEL } from '../records/users';

export const findUser = ({ users }: Records, id?: string) => users.find(({ userId }) => userId === id);

export const requireUser = (records: Records, id: string) => findUser(records, id) ?? refuse('该用户不存在');

export const findByPhone = ({ users }: Records, phone: string) =>
  users.find(({ phoneNo }) => phone && phoneNo === phone);

/** Address books hold numbers with spaces, dashes and the country prefix. */
export const plainPhone = (phone: string) => phone.replace(/\D/g, '').replace(/^(00)?86(?=1\d{10}$)/, '');

export const isPhoneNumber = (text: string) => /^1\d{10}$/.test(text);

/** The app answers this refusal's code by offering to bind a phone. */
export function requirePhone({ phoneNo }: User) {
  if (!phoneNo) refuse('请先绑定手机号', '1018');
}

type Right = 'creationCenter' | 'myWallet' | 'generalOrder' | 'purchaseOrder';

/** Refuses a user who has none of these rights. */
export function requireRight(user: User, ...rights: Right[]) {
  if (!rights.some((right) => String(user[right]) === '1')) refuse('暂无权限');
}

export const isOrganisation = ({ userLevel }: User) =>
  userLevel === USER_LEVEL.organisation || userLevel === USER_LEVEL.employee;
