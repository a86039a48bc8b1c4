import type { User } from './users';

/** What a family of medals is given for, its motto, and its grey, bronze and gold medal with the N that each takes. */
const FAMILIES = [
  ['累计看完N门课程', '每学一课，多一分平安', '学习新星 5', '学习标兵 20', '学习大师 50'],
  ['累计发布N篇文章', '一支笔，也能守护一方', '妙笔新秀 1', '妙笔能手 10', '妙笔名家 30'],
  ['累计发布N门课程', '把经验讲成课，把平安带回家', '安全助教 1', '安全讲师 5', '安全名师 20'],
  ['累计评论或收藏N次', '你的一句提醒，也许能救一个人', '热心学友 5', '热心达人 30', '热心榜样 100'],
  ['累计分享N次学习内容', '多一次分享，少一次意外', '平安信使 3', '平安使者 20', '平安大使 100'],
  ['累计赠送N门课程', '最好的礼物，是教人保护自己', '暖心同伴 1', '暖心伙伴 10', '暖心天使 50'],
  ['累计邀请N位好友', '一个人学得快，一群人走得稳', '引路新人 1', '引路能手 10', '引路先锋 50'],
  ['累计参加N次活动', '每一次到场，都是一次演练', '活动新星 1', '活动健将 5', '活动明星 20'],
] as const;

export const AWARDS = FAMILIES.flatMap(([deed, medalDesc2, ...medals], family) =>
  medals.map((medal, level) => {
    const [medalName = '', count = ''] = medal.split(' ');
    return {
      medalConfigId: `${family + 1}0${level + 1}`,
      medalCategory: String(family + 1),
      /** 1 grey, 2 bronze, 3 gold. */
      medalLevel: String(level + 1),
      medalUrl: `/media/medal/${family + 1}-${level + 1}.png`,
      medalName,
      medalDesc: deed.replace('N', count),
      medalDesc2,
      obtainConditionsCnt: Number(count),
    };
  }),
);
export type Award = (typeof AWARDS)[number];

/** The family whose deeds are the courses that a user has watched. */
export const LEARNING = '1';

/** By user and family: how often he has done what its medals are given for. */
export type Deeds = Record<string, Record<string, number>>;

export const has = (deeds: Deeds, { userId }: User, award: Award) =>
  (deeds[userId]?.[award.medalCategory] ?? 0) >= award.obtainConditionsCnt;

/** Puts a medal on, or takes the worn one off. */
export function wear(user: User, award?: Award) {
  user.medalUrl = award?.medalUrl ?? null;
  user.medalName = award?.medalName ?? null;
  user.hidden.medalLevel = award?.medalLevel;
}

const DONE: Deeds = {
  10001: { 4: 4, 5: 2, 6: 1, 7: 12, 8: 1 },
  10002: { 2: 14, 3: 6, 4: 41, 5: 23, 7: 3, 8: 2 },
  10003: { 4: 2, 6: 9 },
};
const WORN: Record<string, string> = { 10001: '引路能手', 10002: '安全讲师' };

/** Gives everybody his medals; who wears one has earned it. */
export function seedDeeds(users: User[]) {
  const deeds: Deeds = {};
  for (const user of users) {
    const worn = AWARDS.find(({ medalName }) => medalName === (WORN[user.userId] ?? user.medalName));
    deeds[user.userId] = {
      [LEARNING]: Number(user.lookCourseCount),
      ...(worn && { [worn.medalCategory]: worn.obtainConditionsCnt }),
      ...DONE[user.userId],
    };
    wear(user, worn);
    user.medalCnt = AWARDS.filter((award) => has(deeds, user, award)).length;
  }
  return deeds;
}
