import type { Subsidy } from '@/services/userTask';

/** What a user is paid for. */
export interface Task {
  /** What has to be done, by the number that the app asks with. */
  taskType: string;
  taskName: string;
  subsidies: Subsidy[];
  /** How often one user is paid. */
  limit: number;
  /** How often anybody can still be paid. */
  left: number;
}

/** A task that a user has completed. */
export interface Completion {
  userId: string;
  taskType: string;
  /** 1 paid, 2 the user has had all he can get, 3 nothing left for anybody. */
  popupType: 1 | 2 | 3;
  /** The app has shown it. */
  told: boolean;
}

const coins = (subsidyValue: string, discountDesc = '购买安全课程时可直接抵扣'): Subsidy => ({
  subsidyType: 1,
  subsidyValue,
  discountDesc,
});
const rate = (subsidyValue: string, discountDesc = '购买任意套餐时可享折扣'): Subsidy => ({
  subsidyType: 2,
  subsidyValue,
  discountDesc,
});

const task = (taskType: string, taskName: string, limit: number, left: number, ...subsidies: Subsidy[]) => ({
  taskType,
  taskName,
  subsidies,
  limit,
  left,
});

export const seedTasks = (): Task[] => [
  task('2', '完善个人资料', 1, 5000, coins('5')),
  task('4', '看完一门课程', 10, 5000, coins('2.5'), rate('9.5')),
  task('9', '分享课程', 3, 800, coins('1.5')),
  task('10', '分享套餐', 3, 800, coins('2'), rate('9')),
  task('14', '收藏课程', 1, 5000, coins('1')),
  task('15', '收藏套餐', 1, 0, rate('8.5')),
  task('18', '评论课程', 2, 1200, coins('1.5'), coins('10', '满50 Quoricoin可用'), rate('8.5')),
  task('22', '每日签到', 7, 9000, coins('0.5')),
  task('23', '购买课程或套餐', 5, 300, coins('12.5'), rate('8')),
  task('24', '填写活动问卷', 1, 600, rate('8.8', '购买活动课程时可享折扣')),
];
