import type { UserRecord } from '@/base/session';

export const USER_LEVEL = { person: '1', organisation: '2', employee: '3', visitor: '6' };

/** The `attestationStatus`: how far the real-name verification has got. */
export const IDENTITY_STATUS = { none: '0', inReview: '1', verified: '2', rejected: '3' };

type Derived = 'token' | 'enterpriseToken' | 'isActivate' | 'isRealName' | 'isPaymentPwd';

export interface User extends Omit<UserRecord, Derived> {
  userId: string;
  hidden: Hidden;
}

/** Server-side fields that the login record leaves out. Passwords are the digests that the app sends. */
interface Hidden {
  createTime: string;
  /** Part of the login tokens. The sample accounts have none, so that their logins survive a restart. */
  loginSecret?: string;
  /** Each token holds this number as it was at its login; a lower one is invalid. */
  endedLogins: number;
  password?: string;
  paymentPwd?: string;
  /** The guardian's password for teen mode. */
  juvenilePwd?: string;
  /** For a visitor account: the device it belongs to. */
  equipmentCode?: string;
  /** Seconds of use in teen mode, on the last day that had any. */
  use?: { day: string; seconds: number };
  card?: IdentityCard;
  /** Remaining trials of paid courses. */
  trials: number;
  /** The courses that were tried, and those that were given to the user. */
  triedCourses: string[];
  givenCourses: string[];
  /** Articles published with one click, and articles rewritten by AI. */
  published: Quota;
  rewritten: Quota;
  /** The worn medal: 1 grey, 2 bronze, else gold. */
  medalLevel?: string;
  feedback: string[];
  /** When the user was bound to `referrerId`, and that inviter's remark. */
  binding?: { createTime: string; alias?: string };
}

interface Quota {
  used: number;
  total: number;
}

/** An identity card submitted for verification. */
interface IdentityCard {
  idName: string;
  /** Masked, as it is shown. */
  idNo: string;
  cardContraryUrl: string;
  cardFrontUrl: string;
  /** When its review ends, in milliseconds. */
  reviewedAt: number;
  /** Why the review will reject it. */
  problem?: string;
}

/** MD5 of "quorilex1", "123456" and "246810". */
const PASSWORD = '4d88b77b595fb7420939b4db21aa5eff';
const PAYMENT_PASSWORD = 'e10adc3949ba59abbe56e057f20f883e';
const GUARDIAN_PASSWORD = 'b6af3f19458ec8e6faff8ee1e0440ecb';

/** An account with the default rights. */
export const newUser = (
  userId: string,
  hidden: Partial<Hidden> & { createTime: string },
  profile: Partial<User>,
): User => ({
  userId,
  hidden: {
    endedLogins: 0,
    trials: 2,
    triedCourses: [],
    givenCourses: [],
    published: { used: 0, total: 3 },
    rewritten: { used: 0, total: 3 },
    feedback: [],
    ...hidden,
  },
  loginNo: '',
  nickname: `学员${userId}`,
  headUrl: '',
  name: '',
  sex: '',
  age: '',
  birthday: '',
  province: '',
  city: '',
  counties: '',
  address: '',
  profession: '',
  maritalStatus: '',
  childrenStatus: '',
  phoneNo: '',
  userLevel: USER_LEVEL.person,
  invitationCode: `Q${userId}`,
  referrerId: null,
  signInCount: 0,
  lookCourseCount: 0,
  isDistributor: '0',
  creationCenter: '1',
  myWallet: '1',
  generalOrder: '1',
  purchaseOrder: '0',
  invitationCode2: '1',
  companyId: null,
  companyName: null,
  attestationStatus: IDENTITY_STATUS.none,
  attestationAuditReason: null,
  isAttestationRemind: '0',
  isAttestationPrizeRemind: '0',
  isAttestationFailRemind: '0',
  attestationPrizeStatus: '0',
  medalUrl: null,
  medalName: null,
  medalCnt: 0,
  isJuvenile: '0',
  ...profile,
});

const reviewed = (idName: string, idNo: string): IdentityCard => ({
  idName,
  idNo,
  cardContraryUrl: '',
  cardFrontUrl: '',
  reviewedAt: 0,
});

/** The sample accounts, and what each is for. */
export const SAMPLES: { about: string; user: User }[] = [
  {
    about: '学员：已实名，分销员，有 200 Quoricoin，不能发布内容',
    user: newUser(
      '10001',
      {
        createTime: '2023-03-12 09:20:31',
        password: PASSWORD,
        paymentPwd: PAYMENT_PASSWORD,
        givenCourses: ['2191', '2103'],
        card: reviewed('林晓安', '3301**********0026'),
      },
      {
        phoneNo: '13800000001',
        loginNo: 'linxiaoan',
        nickname: '林小安',
        name: '林晓安',
        headUrl: '/media/avatar/1.jpg',
        sex: '女',
        age: '29',
        birthday: '1996-05-18',
        province: '浙江省',
        city: '杭州市',
        counties: '西湖区',
        profession: '教育/科研',
        maritalStatus: '已婚',
        childrenStatus: '有',
        signInCount: 6,
        lookCourseCount: 12,
        isDistributor: '1',
        creationCenter: '0',
        attestationStatus: IDENTITY_STATUS.verified,
        attestationPrizeStatus: '1',
      },
    ),
  },
  {
    about: '创作者：拥有全部权限，有 2 Quoricoin，未设支付密码',
    user: newUser(
      '10002',
      {
        createTime: '2022-08-01 14:05:12',
        password: PASSWORD,
        card: reviewed('周建国', '5101**********0013'),
      },
      {
        phoneNo: '13800000002',
        loginNo: 'zhoujiaoguan',
        nickname: '周教官讲安全',
        name: '周建国',
        headUrl: '/media/avatar/2.jpg',
        sex: '男',
        age: '41',
        birthday: '1984-11-09',
        province: '四川省',
        city: '成都市',
        counties: '武侯区',
        profession: '培训',
        maritalStatus: '已婚',
        childrenStatus: '有',
        signInCount: 26,
        lookCourseCount: 57,
        isDistributor: '1',
        purchaseOrder: '1',
        attestationStatus: IDENTITY_STATUS.verified,
        attestationPrizeStatus: '1',
      },
    ),
  },
  {
    about: '企业采购员：登录时可选择个人账号或企业账号，尚未实名',
    user: newUser(
      '10003',
      {
        createTime: '2023-10-20 10:41:55',
        password: PASSWORD,
        paymentPwd: PAYMENT_PASSWORD,
      },
      {
        phoneNo: '13800000003',
        loginNo: 'chenyu2023',
        nickname: '陈雨',
        headUrl: '/media/avatar/3.jpg',
        sex: '女',
        age: '34',
        birthday: '1991-07-02',
        province: '江苏省',
        city: '苏州市',
        counties: '吴中区',
        profession: '工业/制造业',
        maritalStatus: '未婚',
        childrenStatus: '无',
        userLevel: USER_LEVEL.organisation,
        companyId: '501',
        companyName: '苏州安衡精密制造有限公司',
        purchaseOrder: '1',
        myWallet: '0',
        isAttestationRemind: '1',
        isAttestationPrizeRemind: '1',
        isAttestationFailRemind: '1',
      },
    ),
  },
  {
    about: '青少年模式已开启，监护密码 246810',
    user: newUser(
      '10004',
      { createTime: '2024-02-14 18:30:00', password: PASSWORD, juvenilePwd: GUARDIAN_PASSWORD },
      {
        phoneNo: '13800000004',
        loginNo: 'xiaoyu0614',
        nickname: '小宇同学',
        headUrl: '/media/avatar/4.jpg',
        sex: '男',
        age: '13',
        birthday: '2012-06-14',
        province: '广东省',
        city: '深圳市',
        counties: '南山区',
        profession: '学生',
        isJuvenile: '1',
      },
    ),
  },
  {
    about: '企业员工：可以查看机构已采购的套餐，没有采购权限',
    user: newUser(
      '10006',
      { createTime: '2024-03-04 08:52:10', password: PASSWORD },
      {
        phoneNo: '13800000006',
        loginNo: 'wuguoqiang',
        nickname: '吴国强',
        userLevel: USER_LEVEL.employee,
        companyId: '501',
        companyName: '苏州安衡精密制造有限公司',
        myWallet: '0',
      },
    ),
  },
];
