import { type Jump, jump } from '@/components/jump';

const PACKAGES: Jump = { route: 'Setmeal', how: 'replace' };
const COURSES: Jump = { route: 'MoreCourses', params: { type: 'hot' }, how: 'replace' };

const TARGETS: Record<string, Jump> = {
  套餐: PACKAGES,
  课程: COURSES,
  收藏套餐: PACKAGES,
  收藏课程: COURSES,
  收藏看点: { resetToTabs: 0 },
};

/** The button of an empty list, by the list's `type`. */
export const browseMore = (type: string) => jump(TARGETS[type]);
