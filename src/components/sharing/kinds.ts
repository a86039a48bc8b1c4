import { TASK } from '@/components/rewards/taskTypes';

/** For each kind of content: the server's code, and the type of the tasks that sharing it may complete. */
export const SHARE_KINDS = {
  课程: { code: 1, task: TASK.shareCourse },
  套餐: { code: 2, task: TASK.sharePackage },
  文章: { code: 3, task: undefined },
  课程评论: { code: 4, task: undefined },
  文章评论: { code: 4, task: undefined },
};
