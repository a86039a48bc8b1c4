import type { User } from './users';

/** Per category: its condition, its motto, and the grey, bronze and gold medal with the N that each needs. */
const CATEGORIES = [
  ['累计看完N门课程', '每学一课，多一分平安', '学习新星 5', '学习标兵 20', '学习大师 50'],
  ['累计发布N篇文章', '一支笔，也能守护一方', '妙笔新秀 1', '妙笔能手 10', '妙笔名家 30'],
  ['累计发布N门课程', '把经验讲成课，把平安带回家', '安全助教 1', '安全讲师 5', '安全名师 20'],
  ['评论或收藏N次', '你的一句提醒，也许能救一个人', '热心学友 5', '热心达人 30', '热心榜样 100'],
  ['累计分享N次', '多一次分享，少一次意外', '平安信使 3', '平安使者 20', '平安大使 100'],
  ['累计赠送N门课程', '最好的礼物，是教人保护自己', '暖心同伴 1', '暖心伙伴 10', '暖心天使 50'],
  ['累计邀请N位好友', '一个人学得快，一群人走得稳', '引路新人 1', '引路能手 10', '引路先锋 50'],
  ['累计参加N次活动', '每一次到场，都是一次演练', '活动新星 1', '活动健将 5', '活动明星 20'],
] as const;

export const AWARDS = CATEGORIES.flatMap(([condition, medalDesc2, ...medals], category) =>
  medals.map((medal, level) => {
    const [medalName = '', count = ''] = medal.split(' ');
    return {
      medalConfigId: `${category + 1}0${level + 1}`,
      medalCategory: String(category + 1),
      /** 1 grey, 2 bronze, 3 gold. */
      medalLevel: String(level + 1),
      medalUrl: `/media/medal/${category + 1}-${level + 1}.png`,
      medalName,
      medalDesc: condition.replace('N', count),
      medalDesc2,
      obtainConditionsCnt: Number(count),
    };
  }),
);
export type Award = (typeof AWARDS)[number];

/** The category that counts watched courses. */
export const LEARNING = '1';

/** By user id and category: how many times the user has done the category's action. */
type Progress = Record<string, Record<string, number>>;

export const hasMedal = (progress: Progress, { userId }: User, award: Award) =>
  (progress[userId]?.[award.medalCategory] ?? 0) >= award.obtainConditionsCnt;

/** Puts a medal on, or takes the worn one off. */
export function wear(user: User, award?: Award) {
  user.medalUrl = award?.medalUrl ?? null;
  user.medalName = award?.medalName ?? null;
  user.hidden.medalLevel = award?.medalLevel;
}

const SAMPLE_PROGRESS: Progress = {
  10001: { 4: 4, 5: 2, 6: 1, 7: 12, 8: 1 },
  10002: { 2: 14, 3: 6, 4: 41, 5: 23, 7: 2, 8: 2 },
  10003: { 4: 2, 6: 9 },
};
const WORN: Record<string, string> = { 10001: '引路能手', 10002: '安全讲师' };

/** Also sets each user's worn medal and medal count to match the progress. */
export function seedMedals(users: User[]) {
  const progress: Progress = {};
  for (const user of users) {
    const worn = AWARDS.find(({ medalName }) => medalName === (WORN[user.userId] ?? user.medalName));
    progress[user.userId] = {
      [LEARNING]: Number(user.lookCourseCount),
      ...(worn && { [worn.medalCategory]: worn.obtainConditionsCnt }),
      ...SAMPLE_PROGRESS[user.userId],
    };
    wear(user, worn);
    user.medalCnt = AWARDS.filter((award) => hasMedal(progress, user, award)).length;
  }
  return { medalProgress: progress };
}
