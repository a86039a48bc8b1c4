import { refuse } from '../core/call';
import type { Records } from '../records';
import { TEEN_CATEGORIES } from '../records/teenMode';
import type { User } from '../records/users';
import { validDigest } from './accounts';

const DAILY_SECONDS = 40 * 60;

export function startTeenMode(user: User, password: string) {
  validDigest(password);
  // A user in teen mode must not be able to replace the password that ends it.
  if (user.isJuvenile === '1' && user.hidden.juvenilePwd !== password) refuse('青少年模式已开启');
  user.hidden.juvenilePwd = password;
  user.isJuvenile = '1';
}

export function endTeenMode(user: User, password: string) {
  if (!user.hidden.juvenilePwd || user.hidden.juvenilePwd !== password) refuse('监护密码错误');
  user.isJuvenile = '0';
}

/** Adds to today's usage; refuses at night and once the daily limit is reached. */
export function addUsage({ hidden, phoneNo }: User, seconds: number, now: number) {
  if (!phoneNo) refuse('请先绑定手机号', '1018');
  if (!(seconds > 0)) refuse('提交的内容有误');

  // This machine's time zone, so that "night" is the night of whoever tries the app.
  const time = new Date(now);
  if (time.getHours() < 6 || time.getHours() >= 22) refuse('青少年模式的开放时间为6:00至22:00', '4421');
  const day = time.toDateString();
  const used = hidden.use?.day === day ? hidden.use.seconds : 0;
  if (used >= DAILY_SECONDS) refuse('您今天的使用时长已累计40分钟', '4420');
  hidden.use = { day, seconds: used + seconds };
}

export function teenCourses({ courses }: Records, id: string) {
  const { courseIds } = TEEN_CATEGORIES.find(({ categoryId }) => categoryId === id) ?? refuse('该分类不存在');
  return courseIds.flatMap((chosen) => courses.filter(({ courseId }) => courseId === chosen));
}

/** A user in teen mode gets only that mode's courses, also by their address. */
export function requireSuitable(user: User | undefined, courseId: string) {
  const isChosen = TEEN_CATEGORIES.some(({ courseIds }) => courseIds.includes(courseId));
  if (user?.isJuvenile === '1' && !isChosen) refuse('青少年模式下无法观看该课程');
}
