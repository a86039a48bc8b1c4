import type { Code } from './codes';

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
