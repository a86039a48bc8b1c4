import { create } from 'zustand';
import type { Code } from './codes';
import { UserDefaults } from './storage';

/** The server's record of the signed-in user. */
export interface UserRecord {
  token: string;
  userId: Code;
  /** Only when the account also has an enterprise identity. */
  enterpriseToken?: string | null;
  loginNo?: string;
  nickname?: string;
  headUrl?: string;
  name?: string;
  sex?: string;
  age?: Code;
  birthday?: string;
  province?: string;
  city?: string;
  counties?: string;
  address?: string;
  profession?: string;
  maritalStatus?: Code;
  childrenStatus?: Code;
  phoneNo?: string | null;
  /** 1 ordinary, 2 and 3 organisation, 6 visitor. */
  userLevel?: Code;
  /** 0 for a visitor. */
  isRealName?: Code;
  /** 0 until a phone is bound. */
  isActivate?: Code;
  invitationCode?: string;
  referrerId?: Code | null;
  signInCount: Code;
  lookCourseCount: Code;
  isPaymentPwd?: Code;
  isDistributor?: Code;
  creationCenter: Code;
  myWallet: Code;
  generalOrder: Code;
  purchaseOrder: Code;
  invitationCode2: Code;
  companyId?: Code | null;
  companyName?: string | null;
  /** 0 none, 1 under review, 2 verified, 3 refused. */
  attestationStatus?: Code;
  attestationAuditReason?: string | null;
  isAttestationRemind?: Code;
  isAttestationPrizeRemind?: Code;
  isAttestationFailRemind?: Code;
  attestationPrizeStatus?: Code;
  medalUrl?: string | null;
  medalName?: string | null;
  medalCnt?: Code;
  isJuvenile?: Code;
}

interface Session {
  /** The last record taken in; after a log-out it has no token. */
  record?: UserRecord;
  /** "1" while the enterprise identity is in use. */
  isQiye: '0' | '1';
}

/** Who is signed in, and as whom. Everything else that is known of the user is derived from this. */
export const useSession = create<Session>(() => ({ isQiye: '0' }));

export const loginToken = () => useSession.getState().record?.token ?? '';
export const userId = () => String(useSession.getState().record?.userId ?? '');

const PERSONAL = [
  ...[
    'address',
    'age',
    'attestationStatus',
    'childrenStatus',
    'city',
    'counties',
    'headUrl',
    'invitationCode',
  ],
  ...['maritalStatus', 'name', 'nickname', 'phoneNo', 'profession', 'province', 'referrerId', 'sex', 'token'],
  ...['userId', 'signInCount', 'lookCourseCount', 'loginNo', 'birthday', 'userLevel', 'isJuvenile'],
];

/** Signs the user out on this phone. What isn't personal stays until the next login overwrites it. */
export function clearUser() {
  useSession.setState(({ record }) => ({
    isQiye: '0',
    record: record && { ...record, ...Object.fromEntries(PERSONAL.map((field) => [field, ''])) },
  }));
  void UserDefaults.removeObject('USER_INFO');
  void UserDefaults.removeObject('isQiye');
  void UserDefaults.removeObject('first');
}
