import { type Call, type Handlers, refuse } from '../core/call';
import type { Records } from '../records';
import { honour } from './userMedal';
import { reward } from './userTask';

/** Courses, packages, and what one reads or watches. */
const idsOf = ({ courses, packages, information }: Records, collectType: string) =>
  ({
    1: courses.map(({ courseId }) => courseId),
    2: packages.map(({ comboId }) => comboId),
    3: information.map(({ informationId }) => informationId),
    4: information.map(({ informationId }) => informationId),
  })[collectType] ?? [];

/** Nothing can be said of, or done with, what isn't there. */
export function mustExist(records: Records, type: string, objId: string) {
  if (!idsOf(records, type).includes(objId)) refuse('该内容不存在或已下架');
}

/** 1 when the caller has it in his collection. */
export const isCollected = ({ records, signedIn }: Call, collectType: string, objId: string) =>
  records.collections.some(
    (one) => one.userId === signedIn?.userId && one.collectType === collectType && one.objId === objId,
  )
    ? 1
    : 0;

export const collect: Handlers = {
  'POST /collect/add': (call) => {
    const { records, text, user } = call;
    const { userId } = user();
    const [collectType, objId] = [text('collectType'), text('objId')];
    const before = isCollected(call, collectType, objId);
    if (text('type') === '2') {
      records.collections = records.collections.filter(
        (one) => one.userId !== userId || one.collectType !== collectType || one.objId !== objId,
      );
      return undefined;
    }
    if (before) return undefined;
    mustExist(records, collectType, objId);
    records.collections.push({ userId, collectType, objId });
    // Courses and packages are tasks, too.
    const task = { 1: '14', 2: '15' }[collectType];
    return task ? reward(call, user(), task) : honour(call, user(), '4');
  },
};
