import type { CourseLimits } from '@/services/comboDraft';

export type CourseKind = '必修' | '选修';

/** The codes by which the server knows the two kinds. */
export const COURSE_TYPES = { 必修: 1, 选修: 2 };

/** The tabs that offer courses; the server numbers them from 1. */
export const SOURCES = ['推荐', '已购课程', '我的收藏', '我发布的'];

/** What a template asks of one kind of course, and the texts that say so. */
export function ruleFor(kind: CourseKind, limits: CourseLimits) {
  const isRequired = kind === '必修';
  const fewest = Number(isRequired ? limits.requiredCount : limits.electiveCount);
  const most = Number(isRequired ? limits.requiredCount : limits.optionalElectiveCount);
  const range = isRequired ? `${most}` : `${fewest}~${most}`;
  return {
    most,
    range,
    allows: (count: number) => count >= fewest && count <= most,
    hint: (count: number) => `${isRequired ? '还差' : '可选'}${most - count}节`,
    problem: isRequired ? `请您选择${range}节必修` : `请选择${range}节选修课程`,
  };
}
