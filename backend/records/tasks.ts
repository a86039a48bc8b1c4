import type { Subsidy } from '@/services/userTask';
import { DAY, HOUR } from '../core/time';
import type { SubsidyTerms } from './subsidies';

type Terms = Omit<SubsidyTerms, 'subsidyName'>;

/** What users do that counts for tasks and medals. The app asks for popups with these codes. */
export const TASK = {
  updateProfile: '2',
  watchCourse: '4',
  answerQuiz: '5',
  publishCourse: '6',
  publishArticle: '7',
  writeNote: '8',
  shareCourse: '9',
  sharePackage: '10',
  inviteFriend: '11',
  giveCourse: '12',
  collectCourse: '14',
  collectPackage: '15',
  commentCourse: '18',
  joinActivity: '21',
  signIn: '22',
  buy: '23',
  answerSurvey: '24',
};

const described = (name: string, hint: string, icon: string) => ({
  name,
  hint,
  picUrl: `/media/task/${icon}.png`,
});

/** How task lists show an action. */
export const ACTIONS = {
  [TASK.updateProfile]: described('完善个人资料', '保存一次个人资料', 'user'),
  [TASK.watchCourse]: described('看完一门课程', '学完没看过的课程', 'play'),
  [TASK.answerQuiz]: described('通过课后测验', '得分达到六成', 'task'),
  [TASK.publishCourse]: described('发布课程', '课程通过审核', 'film'),
  [TASK.publishArticle]: described('发布文章', '文章通过审核', 'edit'),
  [TASK.writeNote]: described('写学习笔记', '记下课程的要点', 'note'),
  [TASK.shareCourse]: described('分享课程', '把课程分享给朋友', 'share'),
  [TASK.inviteFriend]: described('邀请好友', '好友填写您的邀请码', 'userPlus'),
  [TASK.collectCourse]: described('收藏课程', '收藏想学的课程', 'star'),
  [TASK.commentCourse]: described('评论课程', '说说您的收获', 'comment'),
  [TASK.joinActivity]: described('参加活动', '参加任意一场活动', 'flame'),
  [TASK.signIn]: described('每日签到', '每天可签到一次', 'calendar'),
  [TASK.buy]: described('购买套餐', '完成一笔订单', 'bag'),
  [TASK.answerSurvey]: described('填写活动问卷', '在活动中心提交问卷', 'vote'),
};

/** One thing that a user has done. */
interface Action {
  userId: string;
  taskType: string;
  /** Milliseconds. */
  time: number;
  /** What it was done to, where each thing counts only once. */
  objId?: string;
}

/** An action that is rewarded with subsidies. */
export interface Task {
  /** The action's code, as the app sends it. */
  taskType: string;
  taskName: string;
  subsidies: Terms[];
  /** How many times one user can be rewarded. */
  limit: number;
  /** How many rewards are left for all users together. */
  left: number;
}

export const POPUP = { none: 0, rewarded: 1, limitReached: 2, noneLeft: 3 };

/** A task that a user has completed. */
export interface Completion {
  userId: string;
  taskType: string;
  /** One of `POPUP`. */
  popupType: number;
  /** The app has shown its popup. */
  isSeen: boolean;
  /** Milliseconds. */
  time: number;
}

const coins = (subsidyValue: string, discountDesc = '购买安全课程时可直接抵扣'): Subsidy => ({
  subsidyType: 1,
  subsidyValue,
  discountDesc,
});
const discount = (subsidyValue: string, discountDesc = '购买任意套餐时可享折扣'): Subsidy => ({
  subsidyType: 2,
  subsidyValue,
  discountDesc,
});

const task = (taskType: string, taskName: string, limit: number, left: number, ...subsidies: Terms[]) => ({
  taskType,
  taskName,
  subsidies,
  limit,
  left,
});

const tasks = (): Task[] => [
  task(TASK.updateProfile, '完善个人资料', 1, 5000, coins('5')),
  task(TASK.watchCourse, '看完一门课程', 10, 5000, coins('2.5'), discount('9.5')),
  task(TASK.shareCourse, '分享课程', 3, 800, coins('1.5')),
  task(TASK.sharePackage, '分享套餐', 3, 800, coins('2'), discount('9')),
  task(TASK.collectCourse, '收藏课程', 1, 5000, coins('1')),
  task(TASK.collectPackage, '收藏套餐', 1, 0, discount('8.5')),
  task(
    TASK.commentCourse,
    '评论课程',
    2,
    1200,
    coins('1.5'),
    { ...coins('10', '满50 Quoricoin可用'), minimum: 5000 },
    discount('8.5'),
  ),
  task(TASK.signIn, '每日签到', 7, 9000, coins('0.5')),
  task(TASK.buy, '购买课程或套餐', 5, 300, coins('12.5'), discount('8')),
  task(TASK.answerSurvey, '填写活动问卷', 1, 600, discount('8.8')),
];

/** The learner lacks two newbie tasks; the creator has done them all. */
const HISTORY: [userId: string, taskType: string, ago: number][] = [
  ['10001', TASK.updateProfile, 90 * DAY],
  ['10001', TASK.signIn, 6 * DAY],
  ['10001', TASK.signIn, 2 * DAY + HOUR],
  ['10001', TASK.watchCourse, 41 * HOUR],
  ['10001', TASK.signIn, DAY],
  ['10001', TASK.watchCourse, 22 * HOUR],
  ['10002', TASK.updateProfile, 44 * DAY],
  ['10002', TASK.watchCourse, 40 * DAY + 5 * HOUR],
  ['10002', TASK.commentCourse, 36 * DAY + 2 * HOUR],
  ['10002', TASK.signIn, 33 * DAY + 7 * HOUR],
  ['10002', TASK.shareCourse, 12 * DAY + 3 * HOUR],
  ['10002', TASK.publishCourse, 2 * HOUR + 600_000],
];

export const seedTasks = (now: number) => ({
  tasks: tasks(),
  completions: [] as Completion[],
  /** The oldest first. */
  actions: HISTORY.map(([userId, taskType, ago]): Action => ({ userId, taskType, time: now - ago })),
});
