import { IDENTITY_STATUS, newUser } from './users';

/** The ids of authors and teachers; ZHOU is also a sample account. */
export const ZHOU = '10002';
export const LIU = '20001';
export const SU = '20002';
export const HAN = '20003';
export const MA = '20004';
export const CHEN = '20005';
export const XU = '20006';

/** Authors and commenters. They have no phone or password, so nobody can sign in as them. */
const PEOPLE: [userId: string, nickname: string, avatar: string, medalName?: string][] = [
  [LIU, '消防员大刘', '5', '安全名师'],
  [SU, '苏护士长讲急救', '12', '安全讲师'],
  [HAN, '韩老师的安全课', '7', '学习标兵'],
  [MA, '马师傅带你懂电', '9'],
  [CHEN, '反诈民警小陈', '11', '妙笔能手'],
  [XU, '应急老许', '6'],
  ['20007', '赵阿姨在厨房', '8', '学习新星'],
  ['20008', '朵朵妈妈', '10'],
  ['20009', '工地老秦', '9'],
  ['20010', '骑车上班的阿杰', '4'],
  ['20011', '三班班主任', '3', '学习标兵'],
  ['20012', '江边钓友', ''],
  ['20013', '', ''],
];

export const people = () =>
  PEOPLE.map(([userId, nickname, avatar, medalName = null]) =>
    newUser(
      userId,
      { createTime: '2023-06-01 10:00:00' },
      {
        nickname,
        headUrl: avatar && `/media/avatar/${avatar}.jpg`,
        medalName,
        attestationStatus: IDENTITY_STATUS.verified,
        attestationPrizeStatus: '1',
      },
    ),
  );
