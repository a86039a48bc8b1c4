import { DAY, HOUR, MINUTE } from '../core/time';
import type { SubsidyTerms } from './subsidies';
import { TASK } from './tasks';

/** How often an action must be done. */
export interface Goal {
  taskType: string;
  count: number;
  /** In an enterprise's group: the hundredths of a yuan that each time earns. */
  pay: number;
}

export interface Section {
  name: string;
  /** Where the app leads the user; "-1" nowhere. */
  skipUrl: string;
  goals: Goal[];
  /** The section only counts while this activity runs. */
  activId?: string;
}

export interface TaskGroup {
  taskGroupId: string;
  name: string;
  /** The activation code; every new user gets the groups without one. */
  code?: string;
  /** An enterprise's group pays cash, any other a subsidy. */
  companyName?: string;
  subsidy?: SubsidyTerms;
  sections: Section[];
}

/** A group that a user holds. Times are milliseconds. */
export interface Adoption {
  userId: string;
  taskGroupId: string;
  /** Actions count from then on. */
  adoptedAt: number;
  /** When the AI assistant will be done. */
  assistedUntil?: number;
  finishedAt?: number;
  isPaid?: boolean;
}

const goal = (taskType: string, count = 1, pay = 0): Goal => ({ taskType, count, pay });
const section = (name: string, skipUrl: string, ...goals: Goal[]): Section => ({ name, skipUrl, goals });
const coins = (subsidyName: string, subsidyValue: string): SubsidyTerms => ({
  subsidyName,
  subsidyType: 1,
  subsidyValue,
  discountDesc: '无门槛',
});

const FIRE_ASSOCIATION = '杭州市西湖区消防协会';
const FACTORY = '苏州安衡精密制造有限公司';

export const TASK_GROUPS: TaskGroup[] = [
  {
    taskGroupId: '1',
    name: '安全学习入门',
    subsidy: coins('入门任务补贴', '6'),
    sections: [
      section('今天来过', 'Signin', goal(TASK.signIn)),
      section('学习课程', 'Find', goal(TASK.watchCourse, 2), goal(TASK.answerQuiz), goal(TASK.collectCourse)),
      section('认识一下', 'Personal', goal(TASK.updateProfile)),
    ],
  },
  {
    taskGroupId: '2',
    name: '平安家庭行动',
    code: 'TASK2024',
    subsidy: coins('平安家庭补贴', '8'),
    sections: [
      section('今天来过', 'Signin', goal(TASK.signIn)),
      section('参加活动', 'ActivityCenter', goal(TASK.answerSurvey)),
    ],
  },
  {
    taskGroupId: '3',
    name: '社区消防宣传员',
    code: 'CASH2024',
    companyName: FIRE_ASSOCIATION,
    sections: [
      section('学好消防课', 'Find', goal(TASK.watchCourse, 2, 500), goal(TASK.writeNote, 1, 250)),
      section('告诉身边的人', 'ShareMoney', goal(TASK.shareCourse, 3, 200), goal(TASK.inviteFriend, 1, 650)),
      { ...section('家庭逃生图征集', 'ActivityCenter', goal(TASK.joinActivity, 1, 500)), activId: '7' },
    ],
  },
  {
    taskGroupId: '4',
    name: '安全生产月学习打卡',
    code: 'WORK2024',
    companyName: FACTORY,
    sections: [
      section('坚持打卡', 'Signin', goal(TASK.signIn, 3, 200)),
      section('学习与交流', 'Find', goal(TASK.watchCourse, 3, 600), goal(TASK.commentCourse, 2, 300)),
      { ...section('反诈故事演讲比赛', 'ActivityCenter', goal(TASK.joinActivity, 1, 500)), activId: '10' },
    ],
  },
  {
    taskGroupId: '5',
    name: '创作者成长计划',
    code: 'MAKE2024',
    subsidy: coins('创作者补贴', '20'),
    sections: [
      section('发布作品', 'CreationCenter', goal(TASK.publishArticle), goal(TASK.publishCourse)),
      section('向同行学习', '-1', goal(TASK.buy)),
    ],
  },
  {
    taskGroupId: '6',
    name: '居家消防自查',
    code: 'HOME2024',
    companyName: FIRE_ASSOCIATION,
    sections: [section('学会自查', 'Find', goal(TASK.watchCourse, 2, 500), goal(TASK.answerQuiz, 1, 500))],
  },
  {
    taskGroupId: '7',
    name: '班组安全宣讲',
    code: 'TEAM2024',
    companyName: FACTORY,
    sections: [section('讲一堂安全课', 'CreationCenter', goal(TASK.publishCourse, 1, 8000))],
  },
];

/** The tasks of a new user, with their destinations. */
export const NEWBIE_TASKS = [
  { taskType: TASK.updateProfile, skipUrl: 'Personal' },
  { taskType: TASK.signIn, skipUrl: 'Signin' },
  { taskType: TASK.watchCourse, skipUrl: 'Find' },
  { taskType: TASK.commentCourse, skipUrl: 'Find' },
  { taskType: TASK.shareCourse, skipUrl: 'Share' },
];

export function seedTaskGroups(now: number) {
  const open = (userId: string, taskGroupId: string, daysAgo: number): Adoption => ({
    userId,
    taskGroupId,
    adoptedAt: now - daysAgo * DAY,
  });
  const finished = (userId: string, taskGroupId: string, ago: number, isPaid = true): Adoption => ({
    ...open(userId, taskGroupId, 45),
    finishedAt: now - ago,
    isPaid,
  });
  return {
    adoptions: [
      finished('10001', '6', 20 * DAY + 2 * HOUR),
      open('10001', '4', 3),
      open('10001', '1', 2),
      finished('10002', '1', 30 * DAY),
      finished('10002', '7', 2 * HOUR + 10 * MINUTE),
      open('10002', '5', 5),
      finished('10003', '4', MINUTE, false),
      open('10003', '1', 2),
    ],
    /** The ids of users who have claimed the newbie prizes. */
    newbiePrizeClaims: [] as string[],
  };
}
