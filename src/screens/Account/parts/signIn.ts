import { emit } from '@/base/events';
import { loginToken, type UserRecord, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { toast } from '@/shell/feedback';
import { go, navigator } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { fetchUserInfo, updateUserInfo } from '@/shell/user';
import type { SubmitOptions } from '@/shell/useSubmit';

/** The routes of the login and registration flows, which close together. */
const LOGIN_PAGES: RouteName[] = [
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
  'YouKeNewBindPhone',
  'ForgetPwd',
  'NewFindPwd',
];

/** With those that change a signed-in user's phone or password. A login that has ended there returns to them. */
const ACCOUNT_PAGES: RouteName[] = [
  ...LOGIN_PAGES,
  'TouristNewBindPhone',
  'BindPhone',
  'ChangePhone',
  'SafetyInspection',
  'PhoneCode',
  'NewPwd',
];

function leavePages(pages: RouteName[]) {
  go.leave(pages);
  // The user may have opened an agreement above them while waiting.
  for (const { name, key } of navigator.getRootState()?.routes ?? []) {
    if (pages.includes(name as RouteName)) go.close(key);
  }
}

/** Returns to the screen that asked for the login. */
export const leaveLoginPages = () => leavePages(LOGIN_PAGES);
/** Returns to the screen that started the flow. */
export const leaveAccountPages = () => leavePages(ACCOUNT_PAGES);

export interface SignInOptions {
  /** `current` keeps the identity in use. */
  identity?: 'person' | 'enterprise' | 'current';
  /** Toast after success. */
  done?: string;
  /** Checks for unclaimed coupons. */
  coupons?: boolean;
  /** An account with an enterprise identity goes to `ChooseLogin` instead. */
  offerEnterprise?: boolean;
}

export const FULL_LOGIN: SignInOptions = { offerEnterprise: true, coupons: true, done: '登录成功' };

/** Makes the record the signed-in user and tells the other screens. */
export function startSession(record: UserRecord, { identity = 'person', done, coupons }: SignInOptions) {
  const current = useSession.getState().isQiye;
  const isQiye = ({ person: '0', enterprise: '1', current } as const)[identity];
  useSession.setState({ isQiye });
  void UserDefaults.setObject('isQiye', isQiye);
  updateUserInfo(
    isQiye === '1' && record.enterpriseToken ? { ...record, token: record.enterpriseToken } : record,
  );
  void fetchUserInfo();
  emit('NewsRefresh');
  if (coupons) emit('couponOpen');
  if (done) toast(done);
}

/** The `submit` options for a call that answers with a user record. */
export function signIn(options: SignInOptions) {
  const tokenBefore = loginToken();
  const mustChoose = (record: UserRecord) => options.offerEnterprise && record.enterpriseToken != null;
  return {
    requires: (record) => record.token,
    onSuccess: (record) => {
      // A late answer must not replace a login that was made meanwhile.
      const isStale = loginToken() && loginToken() !== tokenBefore;
      if (!isStale && !mustChoose(record)) startSession(record, options);
    },
    onSuccessIfMounted: (record) =>
      mustChoose(record) ? go.open('ChooseLogin', { data: record }) : leaveLoginPages(),
  } satisfies SubmitOptions<UserRecord>;
}
