import type { Reader } from '@/services/articles';
import type { Records } from '../records';
import type { User } from '../records/users';
import { findUser } from './accounts';
import { newestFirst } from './catalogue';
import { commentsOn } from './comments';
import { scoreOf } from './quizzes';
import { requireOwn } from './review';

const ARTICLE = '3';

/** Who did what with an article. Only its author may ask. */
export function statisticsOf(records: Records, author: User, id: string) {
  const post = requireOwn(records, author, 'information', id);
  const readers = (acts: { userId: string; createTime: string; score?: number }[]) =>
    newestFirst(acts).map(({ userId, createTime, score }): Reader => {
      const user = findUser(records, userId);
      return { headUrl: user?.headUrl, userName: user?.nickname, createTime, score };
    });
  const answers = records.questionSets
    .filter(({ informationId }) => informationId === id)
    .flatMap((set) =>
      Object.entries(set.answers).map(([userId, given]) => ({
        userId,
        createTime: set.answerTimes?.[userId] ?? post.createTime,
        score: scoreOf(set, given),
      })),
    );
  return {
    comments: commentsOn(records, { commentType: ARTICLE, objId: id }),
    collections: readers(
      records.collections.filter((one) => one.collectType === ARTICLE && one.objId === id),
    ),
    shares: readers(records.shares.filter((one) => one.shareType === ARTICLE && one.objId === id)),
    answers: readers(answers),
  };
}
