import { emit } from '@/base/events';
import { type UserRecord, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { fetchUserInfo, updateUserInfo } from '@/shell/user';

/** The pages of a login, a registration or a proof of identity: they close together. */
const ACCOUNT_PAGES: RouteName[] = [
  'Login',
  'PhoneLogin',
  'NewPwdLogin',
  'NewPhoneLogin',
  'AccountLogin',
  'ChooseLogin',
  'TypeLogin',
  'PhoneRegister',
  'AccountRegister',
  'NewPhoneRegister',
  'NewAccountRegister',
  'NewSettingPwd',
  'NewBindPhone',
  'TouristNewBindPhone',
  'YouKeNewBindPhone',
  'BindPhone',
  'ChangePhone',
  'SafetyInspection',
  'PhoneCode',
  'NewPwd',
  'ForgetPwd',
  'NewFindPwd',
];

/** Back to the page that led here, however many pages the road had. */
export const leaveAccountPages = () => go.leave(ACCOUNT_PAGES);

interface Ending {
  /** As whom the user goes on; as before when it is left out. */
  identity?: 'person' | 'enterprise';
  /** Where to, if not back to the page that led here. */
  leave?: () => void;
  /** Toast at the end. */
  done?: string;
  /** Looks for coupons that wait for the user. */
  coupons?: boolean;
}

/** The one end of every road that signs somebody in. */
export function finishSignIn(
  record: UserRecord,
  { identity, leave = leaveAccountPages, done, coupons }: Ending,
) {
  const isQiye = identity ? (identity === 'enterprise' ? '1' : '0') : useSession.getState().isQiye;
  useSession.setState({ isQiye });
  void UserDefaults.setObject('isQiye', isQiye);
  updateUserInfo(
    isQiye === '1' && record.enterpriseToken ? { ...record, token: record.enterpriseToken } : record,
  );
  void fetchUserInfo();
  leave();
  emit('NewsRefresh');
  if (coupons) emit('couponOpen');
  if (done) toast(done);
}

/** Whoever also has an enterprise identity chooses first. */
export function signIn(record: UserRecord, ending: Ending = { done: '登录成功' }) {
  if (record.enterpriseToken != null) go.open('ChooseLogin', { data: record });
  else finishSignIn(record, { identity: 'person', coupons: true, ...ending });
}
