import type { Code } from '@/base/codes';
import type { Mixed } from './advert';
import { type Value, get, post } from './call';
import type { LabelRecord, PublicationRow, RelatedIds, StoredChoices } from './publication';
import type { Page } from './request';

/** What the user may watch of a course: all of it, its beginning, or nothing until it is paid. */
export const ACCESS = { full: 1, trial: 2, closed: 3 };
export const FILE_TYPE = { video: 1, audio: 2, both: 3 };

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

/** A course that is offered for a package draft. */
export interface ComboCourseRow extends Course {
  /** 0 not on the draft. */
  isChecked: Code;
}

export interface CourseDetail extends Course, CourseEditorFields {
  describes?: string;
  createTime?: string;
  offerUserId: Code;
  /** 0 not collected. */
  isCollect?: Code;
  collectCount?: Code;
  shareCount?: Code;
  shareLink?: string;
  /** The number of comments. */
  courseCount?: Code;
  /** One of `FILE_TYPE`. */
  fileType: Code;
  videoUrl?: string | null;
  audioUrl?: string | null;
  /** One of `ACCESS`. */
  lookAuthority: Code;
  /** 1 the user has tried this course. */
  tryStatus: Code;
  /** The length of a trial in seconds. */
  tryTime?: Code | null;
  isQuiz?: Code;
  /** The vote that the course takes part in. */
  activId?: Code;
  activUrl?: string | null;
  /** 1 free. */
  chargeType: Code;
  isBuy: Code;
  /** 1 the package player pauses it after the trial length. */
  isShowWebapp: Code;
}

export interface SheetQuestion {
  id: Code;
  titleName: string;
  /** 1 single choice, 2 multiple choice, else fill-in. */
  type: Code;
  grade: Code;
  detailsList?: { option: string; titleContent: string }[] | null;
}

/** A course's quiz, as the learner gets it. */
export interface QuizAnswerSheet {
  id: Code;
  questionName?: string;
  questionDesc?: string;
  /** The total score. */
  grade?: Code;
  openTime: Code;
  questionTiTitle?: SheetQuestion[] | null;
}

export interface QuizAnswers {
  questionTemplateId: Code;
  openTime: Code;
  /** `choose` is the typed text, or the chosen letters in picking order, joined by commas. */
  questionTiTitle: (SheetQuestion & { choose?: string })[];
}

/** The part of a course's details that only its author gets, for the course form. */
export interface CourseEditorFields extends StoredChoices {
  categoryId?: Code | null;
  categoryName?: string | null;
  videoId?: string | null;
  videoPicUrl?: string | null;
}

/** The older forms send no labels and no related items. */
export interface CoursePublishRecord extends Partial<RelatedIds> {
  protocolId: Code;
  /** 0 saves a draft, 1 submits for review. */
  auditStatus: number;
  categoryId: Code;
  /** Only in an update. */
  courseId?: Code;
  categoryName: string;
  courseName: string;
  describes: string;
  videoId: string;
  videoPicUrl: string;
  isOriginal: Code;
  picUrlList: string[];
  isAiRecommend: 0;
  isHotRecommend: 0;
  chargeType: Code;
  labelList?: LabelRecord[];
}

export interface QuizOption {
  titleContent: string;
  content: string;
  /** "A" to "J". */
  mark: string;
  /** 1 for a correct option. */
  isValidity: number;
}

/** 1 single choice, 2 multiple choice, 3 fill-in. */
export type QuestionType = 1 | 2 | 3;

export interface QuizQuestion {
  type: QuestionType;
  titleName: string;
  selected: 1;
  grade: string;
  detailsList: QuizOption[];
}

/** A quiz as its author sends it. */
export interface QuizRecord {
  courseId: Code;
  questionName: string;
  questionDesc: string;
  questionTiTitle: QuizQuestion[];
}

/** A question as the quiz editor keeps it. */
export interface QuizEditorQuestion {
  topic: string;
  /** The correct letters, joined by ",". */
  answer: string;
  grade: string;
  quizTopicOptionList: QuizOption[];
  questionNum: number;
  questionType: QuestionType;
}

/** What the quiz editor hands to its preview. */
export interface QuizDraft {
  courseId: Code;
  quizTitle: string;
  quizDescribe: string;
  quizTopicList: QuizEditorQuestion[];
}

export const getAddComboCourseListPage = (
  limit: number,
  page: number,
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
  }).returns<Page<ComboCourseRow>>();
export const postCourseAddCourse = (body: CoursePublishRecord) =>
  post('/course/addCourse', body).returns<Code>();
export const postAddQuiz = (body: QuizRecord) => post('/course/addQuiz', body);
export const getAiRecommendList = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/aiRecommendList', { limit, page, queryAllCount });
export const getCourseChargePage = (limit: number, page: number, courseName: Value, queryAllCount: Value) =>
  get('/course/chargePage', { limit, page, courseName, queryAllCount }).returns<Page<Course>>();
export const getComboMyListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/comboMyListPage', { limit, page, queryAllCount }).returns<Page<Course>>();
export const getComboRecommendList = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/comboRecommendList', { limit, page, queryAllCount }).returns<Page<Course>>();
export const getDelCourse = (courseId: Value) => get('/course/delCourse', { courseId });
export const getCourseDetails = (courseId: Value) => get('/course/details', { courseId });
export const getDetailsNew = (courseId: Value, comboId: Value) =>
  get('/course/detailsNew', { courseId, comboId }).returns<CourseDetail>();
export const getCourseQuizDetil = (courseId: Value) =>
  get('/course/getCourseQuizDetil', { courseId }).returns<QuizAnswerSheet>();
export const getHotRecommendList = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/hotRecommendList', { limit, page, queryAllCount });
export const getInterestedList = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/interestedList', { limit, page, queryAllCount }).returns<Page<Mixed<Course>>>();
export const getJuvenileCoursePage = (limit: number, page: number, categoryId: Value) =>
  get('/course/juvenileCoursePage', { limit, page, categoryId }).returns<Page<Course>>();
export const getCourseListPage = (limit: number, page: number, categoryId: Value, queryAllCount: Value) =>
  get('/course/listPage', { limit, page, categoryId, queryAllCount }).returns<Page<Course>>();
export const getCourseMyListPage = (
  limit: number,
  page: number,
  queryAllCount: Value,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) =>
  get('/course/myListPage', { limit, page, queryAllCount, isDrafts, userId, auditStatus }).returns<
    Page<PublicationRow>
  >();
export const getRecentlyLookListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/course/recentlyLookListPage', { limit, page, queryAllCount }).returns<Page<Course>>();
export const getUpdateCourse = (body: CoursePublishRecord) =>
  post('/course/updateCourse', body).returns<Code>();
export const getUserCourseListPage = (limit: number, page: number) =>
  get('/course/userCourseListPage', { limit, page });
