import type { Subsidy } from '@/services/userTask';

/** An action that is rewarded with subsidies. */
export interface Task {
  /** The action's code, as the app sends it. */
  taskType: string;
  taskName: string;
  subsidies: Subsidy[];
  /** How many times one user can be rewarded. */
  limit: number;
  /** How many rewards are left for all users together. */
  left: number;
}

/** A task that a user has completed. */
export interface Completion {
  userId: string;
  taskType: string;
  /** 1 rewarded, 2 the user has reached the limit, 3 no rewards are left. */
  popupType: 1 | 2 | 3;
  /** The app has shown its popup. */
  told: boolean;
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

const task = (taskType: string, taskName: string, limit: number, left: number, ...subsidies: Subsidy[]) => ({
  taskType,
  taskName,
  subsidies,
  limit,
  left,
});

const tasks = (): Task[] => [
  task('2', '完善个人资料', 1, 5000, coins('5')),
  task('4', '看完一门课程', 10, 5000, coins('2.5'), discount('9.5')),
  task('9', '分享课程', 3, 800, coins('1.5')),
  task('10', '分享套餐', 3, 800, coins('2'), discount('9')),
  task('14', '收藏课程', 1, 5000, coins('1')),
  task('15', '收藏套餐', 1, 0, discount('8.5')),
  task('18', '评论课程', 2, 1200, coins('1.5'), coins('10', '满50 Quoricoin可用'), discount('8.5')),
  task('22', '每日签到', 7, 9000, coins('0.5')),
  task('23', '购买课程或套餐', 5, 300, coins('12.5'), discount('8')),
  task('24', '填写活动问卷', 1, 600, discount('8.8', '购买活动课程时可享折扣')),
];

export const seedTasks = () => ({ tasks: tasks(), completions: [] as Completion[] });
