import type { HomeInformation } from '@/services/homePage';
import type { Call, Handlers } from '../core/call';
import { timeText } from '../records/writing';

/** The first one stands in the search bar of the first screen. */
const HOT_WORDS = [
  '灭火器',
  '心肺复苏',
  '燃气',
  '电动自行车',
  '溺水',
  '应急包',
  '反诈',
  '高处作业',
  '地震',
  '头盔',
];

const reader = ({ signedIn, device }: Call) => signedIn?.userId ?? device;

const WELCOME_COURSE = '2601';
const MINUTE = 60_000;

/** Whoever has just registered with a phone finds a course among his own, and is told so once. */
function giftFor({ signedIn, now }: Call) {
  if (!signedIn?.phoneNo || signedIn.hidden.createTime < timeText(now - MINUTE)) return null;
  const { givenCourses } = signedIn.hidden;
  if (givenCourses.includes(WELCOME_COURSE)) return null;
  givenCourses.push(WELCOME_COURSE);
  return '/media/banner/health.jpg';
}

export const homePage: Handlers = {
  'GET /homePage/searchAndMsg': (call): HomeInformation => ({
    tryAndTime: 60,
    informPicUrl: giftFor(call),
    isJuvenileBounced: call.records.toldOfTeenMode.includes(reader(call)) ? 1 : 0,
    msgCount: 0,
    searchContent: HOT_WORDS[0]!,
    isOrder: 0,
  }),

  'GET /homePage/hotSearchList': () => HOT_WORDS.map((content) => ({ content })),

  // The whole tree; nobody asks for a branch of it.
  'GET /homePage/apiThreeSubsetList': ({ records }) => records.courseCategories,

  // As many as fill two lines.
  'GET /homePage/courseCategoryTopList': ({ records: { courseCategories } }) =>
    [...courseCategories, ...courseCategories.flatMap(({ children }) => children ?? [])]
      .slice(0, 14)
      .map(({ categoryId, categoryName, categoryPicUrl }) => ({ categoryId, categoryName, categoryPicUrl })),

  'GET /homePage/juvenileBounced': (call) => {
    call.records.toldOfTeenMode.push(reader(call));
  },
};
