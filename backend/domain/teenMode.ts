import { refuse } from '../core/call';
import type { Records } from '../records';
import { TEEN_CATEGORIES } from '../records/teenMode';
import type { User } from '../records/users';
import { validDigest } from './accounts';
import { findCourses } from './items';
import { requirePhone } from './users';

const DAILY_SECONDS = 40 * 60;

/** The only paths allowed in teen mode. An entry ending in "/" matches every path that starts with it. */
const TEEN_PATHS = [
  '/advert/launchPageAd',
  '/advert/triggerAdvert',
  '/basics/apiProtocol',
  '/basics/forceUpdate',
  '/course/detailsNew',
  '/course/juvenileCoursePage',
  '/homePage/juvenileCategoryTopList',
  '/homePage/searchAndMsg',
  '/login/',
  '/pageInlet/',
  '/user/addJuvenilePwd',
  '/user/addUseTime',
  '/user/addUserFeedback',
  '/user/openOrCloseJuvenile',
  '/userMsg/listPageForTeenagers',
];

/** Refuses buying, commenting and the like in teen mode, and the sign-out that would end it. */
export function requireAllowedPath(user: User | undefined, path: string) {
  if (user?.isJuvenile !== '1') return;
  const isListed = TEEN_PATHS.some((one) => (one.endsWith('/') ? path.startsWith(one) : path === one));
  if (!isListed || path === '/login/exit') refuse('青少年模式下无法使用该功能');
}

export function startTeenMode(user: User, password: string) {
  validDigest(password);
  // A user in teen mode must not be able to replace the password that ends it.
  if (user.isJuvenile === '1' && user.hidden.juvenilePwd !== password) refuse('青少年模式已开启');
  user.hidden.juvenilePwd = password;
  user.isJuvenile = '1';
}

export function endTeenMode(user: User, password: string) {
  // A restart of this server forgets the mode and its password, while the phone is still in it.
  const { juvenilePwd = password } = user.hidden;
  if (juvenilePwd !== password) refuse('监护密码错误');
  user.isJuvenile = '0';
}

/** Adds to today's usage; refuses at night and once the daily limit is reached. */
export function addUsage(user: User, seconds: number, now: number) {
  const { hidden } = user;
  requirePhone(user);
  if (!(seconds > 0)) refuse('提交的内容有误');

  // This machine's time zone, so that "night" is the night of whoever tries the app.
  const time = new Date(now);
  if (time.getHours() < 6 || time.getHours() >= 22) refuse('青少年模式的开放时间为6:00至22:00', '4421');
  const day = time.toDateString();
  const used = hidden.use?.day === day ? hidden.use.seconds : 0;
  if (used >= DAILY_SECONDS) refuse('您今天的使用时长已累计40分钟', '4420');
  hidden.use = { day, seconds: used + seconds };
}

export function teenCourses(records: Records, id: string) {
  const { courseIds } = TEEN_CATEGORIES.find(({ categoryId }) => categoryId === id) ?? refuse('该分类不存在');
  return findCourses(records, courseIds);
}

/** A user in teen mode gets only that mode's courses, also by their address. */
export function requireSuitable(user: User | undefined, courseId: string) {
  const isChosen = TEEN_CATEGORIES.some(({ courseIds }) => courseIds.includes(courseId));
  if (user?.isJuvenile === '1' && !isChosen) refuse('青少年模式下无法观看该课程');
}
