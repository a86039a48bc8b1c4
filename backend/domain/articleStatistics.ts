/*
 * Gathers an article's comments, collections, shares and quiz results for its author. Ownership is
 * checked first, and the post found there also supplies a fallback time. Collections, shares and
 * answers go through one helper that sorts them and adds user details.
 */
import type { Reader } from '@/services/articles';
import type { Records } from '../records';
import { ITEM_TYPE } from '../records/items';
import type { User } from '../records/users';
import { scoreOf } from './articleQuestions';
import { newestFirst } from './catalogue';
import { commentsOn } from './comments';
import { collectionsOf, sharesOf } from './engagement';
import { requireOwn } from './review';
import { findUser } from './users';

/** Who did what with an article. Only its author may ask. */
export function statisticsOf(records: Records, author: User, id: string) {
  const post = requireOwn(records, author, 'information', id);
  const readers = (actions: { userId: string; createTime: string; score?: number }[]) =>
    newestFirst(actions).map(({ userId, createTime, score }): Reader => {
      // A missing user doesn't drop the row; it only leaves the name and picture undefined.
      const user = findUser(records, userId);
      return { headUrl: user?.headUrl, userName: user?.nickname, createTime, score };
    });
  // Scores are worked out again from the stored answers. Where a set has no time for a user, the
  // article's creation time stands in.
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
    comments: commentsOn(records, { commentType: ITEM_TYPE.article, objId: id }),
    collections: readers(collectionsOf(records, ITEM_TYPE.article, id)),
    shares: readers(sharesOf(records, ITEM_TYPE.article, id)),
    answers: readers(answers),
  };
}
