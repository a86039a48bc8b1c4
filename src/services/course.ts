import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';
import type { Page } from './request';

export interface Course {
  courseId: Code;
  courseName: string;
  /** The first is the cover. */
  picUrlList?: string[] | null;
  offerUserName?: string;
  offerPicUrl?: string | null;
  watchCount?: Code;
  /** 1 the publisher's own work, else reposted. */
  isOriginal?: Code;
  /** How much the user has watched, in the unit of `sumTime`. */
  lookTime?: Code;
  sumTime?: Code;
}

export const getAddComboCourseListPage = (
  limit: Value,
  page: Value,
  categoryId: Value,
  comboId: Value,
  courseType: Value,
  searchName: Value,
  searchType: Value,
) =>
  get('/course/addComboCourseListPage', {
    limit,
    page,
    categoryId,
    comboId,
    courseType,
    searchName,
    searchType,
  });
export const postCourseAddCourse = (body: Body<'courseId'>) => post('/course/addCourse', body);
export const postAddQuiz = (body: Body<'courseId' | 'questionName' | 'questionDesc' | 'questionTiTitle'>) =>
  post('/course/addQuiz', body);
export const getAiRecommendList = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/aiRecommendList', { limit, page, queryAllCount });
export const getCourseChargePage = (limit: Value, page: Value, courseName: Value, queryAllCount: Value) =>
  get('/course/chargePage', { limit, page, courseName, queryAllCount });
export const getComboMyListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/comboMyListPage', { limit, page, queryAllCount });
export const getComboRecommendList = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/comboRecommendList', { limit, page, queryAllCount });
export const getDelCourse = (courseId: Value) => get('/course/delCourse', { courseId });
export const getCourseDetails = (courseId: Value) => get('/course/details', { courseId });
export const getDetailsNew = (courseId: Value, comboId: Value) =>
  get('/course/detailsNew', { courseId, comboId });
export const getCourseQuizDetil = (courseId: Value) => get('/course/getCourseQuizDetil', { courseId });
export const getHotRecommendList = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/hotRecommendList', { limit, page, queryAllCount });
export const getInterestedList = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/interestedList', { limit, page, queryAllCount });
export const getJuvenileCoursePage = (limit: Value, page: Value, categoryId: Value) =>
  get('/course/juvenileCoursePage', { limit, page, categoryId });
export const getCourseListPage = (limit: Value, page: Value, categoryId: Value, queryAllCount: Value) =>
  get('/course/listPage', { limit, page, categoryId, queryAllCount }).returns<Page<Course>>();
export const getCourseMyListPage = (
  limit: Value,
  page: Value,
  queryAllCount: Value,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) => get('/course/myListPage', { limit, page, queryAllCount, isDrafts, userId, auditStatus });
export const getRecentlyLookListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/course/recentlyLookListPage', { limit, page, queryAllCount });
export const getUpdateCourse = (body: Body<'courseId'>) => post('/course/updateCourse', body);
export const getUserCourseListPage = (limit: Value, page: Value) =>
  get('/course/userCourseListPage', { limit, page });
