/*
 * Connects the requests for writing articles and reading their statistics to the domain functions.
 * Publishing, editing and deleting drafts pass the signed-in user along, so that ownership and
 * rights can be checked there. Recommended articles are filtered by category and turned into rows
 * before paging. The statistics paths lie in several families but share one source, each list
 * showing one part of what it returns, and so the type joins four service modules.
 */
import type * as collect from '@/services/collect';
import type * as information from '@/services/information';
import type * as userAnswer from '@/services/userAnswer';
import type * as userShare from '@/services/userShare';
import type { Handlers } from '../core/call';
import {
  addArticles,
  deleteDrafts,
  recommendedRow,
  requireRecommended,
  updateDraft,
} from '../domain/articles';
import { statisticsOf } from '../domain/articleStatistics';
import { inCategory } from '../domain/catalogue';
import { correctPost } from '../domain/notes';

// Writing articles, and their statistics, whose lists have paths in three other families.

export const articles: Handlers<typeof information & typeof collect & typeof userShare & typeof userAnswer> =
  {
    'POST /information/addArticle': (call) => addArticles(call, call.user(), call.body.publishArticleList),
    'POST /information/updateArticle': (call) => updateDraft(call, call.user(), call.body),
    'POST /information/deleteDrafts': ({ records, user, text, body }) =>
      deleteDrafts(records, user(), text('typeId'), (body.ids ?? []).map(String)),

    'GET /information/recommendPublish': ({ records, text, page }) =>
      page(
        inCategory(records.recommendedArticles, text('typeId')).map((one) => recommendedRow(records, one)),
      ),
    'GET /information/recommendPublishDetail': ({ records, text }) =>
      recommendedRow(records, requireRecommended(records, text('id'))),

    'GET /information/categoryList': ({ records }) =>
      records.informationCategories.map(({ categoryId, categoryName }) => ({ id: categoryId, categoryName })),
    'POST /information/update': (call) =>
      correctPost(call, call.user(), call.text('informationId'), {
        informationName: call.text('informationName'),
        content: call.text('content'),
        categoryId: call.text('categoryId'),
      }),

    'GET /information/aboutRecordCount': ({ records, user, text }) => {
      // The counts come from the same call as the three lists below, so a count agrees with the
      // length of its list before paging. Comments are only counted here; their list is not among
      // these handlers. The user is passed as well as the id, as these figures are for the
      // article's own author.
      const { comments, collections, shares, answers } = statisticsOf(records, user(), text('inforId'));
      return {
        commentCount: comments.length,
        collectCount: collections.length,
        shareCount: shares.length,
        answerCount: answers.length,
      };
    },
    'GET /collect/inforListPage': ({ records, user, text, page }) =>
      page(statisticsOf(records, user(), text('inforId')).collections),
    'GET /user/shareRecord/listPage': ({ records, user, text, page }) =>
      page(statisticsOf(records, user(), text('objId')).shares),
    'GET /user/answer/userAnswerRecords': ({ records, user, text, page }) =>
      page(statisticsOf(records, user(), text('inforId')).answers),
  };
