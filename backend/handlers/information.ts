/*
 * Answers the requests about articles, notes and videos: reading and searching them, writing and
 * publishing them, and managing one's own. Public lists start from the visible records, are
 * filtered or ordered, mapped to rows and mixed with adverts. Requests about a user's own work
 * hand `user()` to the domain functions. Several routes return the same top categories under
 * different keys, because their callers expect different shapes.
 */
import type * as services from '@/services/information';
import { type Handlers, listOf } from '../core/call';
import { withAdverts } from '../domain/adverts';
import {
  addArticles,
  deleteDrafts,
  postDetails,
  recommendedRow,
  requireRecommended,
  updateDraft,
} from '../domain/articles';
import { statisticsOf } from '../domain/articleStatistics';
import {
  inCategory,
  newestFirst,
  openInformation,
  visibleInformation,
  visibleVideos,
} from '../domain/catalogue';
import { requireItem } from '../domain/items';
import { correctPost } from '../domain/notes';
import { countDrafts, searchRelated } from '../domain/publications';
import { mostSimilar, randomSample } from '../domain/recommendations';
import { deleteWork, setPostHidden } from '../domain/review';
import { informationItem, informationRow } from '../domain/rows';
import { search } from '../domain/search';
import { POST_TYPE } from '../records/information';
import { ITEM_TYPE } from '../records/items';
import { listPublications } from '../requests';

/**
 * `recommendListPage` returns at most 10 videos and doesn't page. In `updateHideStatus` only "1"
 * hides a post; any other value shows it. The ids for `deleteDrafts` are turned into strings, as a
 * JSON body may hold numbers. `myArticleListPage` and `myListPage` differ only in the post type
 * they ask for.
 */
export const information: Handlers<typeof services> = {
  'GET /information/details': (call) => postDetails(call, openInformation(call, call.text('comboId'))),

  // The app only asks for type 4, Watch videos.
  'GET /information/recommendListPage': ({ records, text }) =>
    mostSimilar(visibleVideos(records), requireItem(records, ITEM_TYPE.video, text('comboId')))
      .slice(0, 10)
      .map((one) => informationRow(records, one)),

  // The labels are the top categories, so their ids work as `labelIds` below.
  'GET /information/labelList': ({ records }) =>
    records.informationCategories.map(({ categoryId, categoryName }) => ({
      id: categoryId,
      label: categoryName,
    })),

  'GET /information/labelListNew': ({ records }) => records.informationCategories,

  // `startPosition` lets the adverts of the next page continue where this page's stopped.
  'GET /information/listPage': ({ records, text, page }) => {
    // A missing or unreadable position gives 0 or NaN, and `|| 0` makes both start at the first
    // advert.
    const offset = Number(text('startPosition')) || 0;
    const found = newestFirst(inCategory(visibleInformation(records), text('labelIds')));
    // Only information is paged; the adverts come on top, so the answer can hold more rows than
    // the limit.
    const plain = page(found).rows.map((one) => informationRow(records, one));
    const rows = withAdverts(records, plain, { offset, every: 5 });
    // The difference in length is the number of adverts added. From offset 2, 10 plain rows that
    // grow to 12 give 2 + 12 - 10 = 4, which the client sends back as `startPosition`.
    return { rows, startPosition: offset + rows.length - plain.length };
  },

  'GET /information/inforListPage': ({ records, text, page }) => {
    // Tags are removed so that a search doesn't match markup. Each becomes a space, not nothing,
    // or the last word of one paragraph would join the first of the next.
    const all = visibleInformation(records).map((one) => ({
      title: one.informationName,
      text: `${one.content.replace(/<[^>]+>/g, ' ')} ${one.labels.join(' ')}`,
      row: informationItem(records, one),
    }));
    // Here the adverts are added before paging, unlike in `listPage`. They count as rows, and
    // since the whole result is rebuilt for each page, no position has to be passed on.
    return page(withAdverts(records, search(text('name'), all), { offset: 2, every: 5 }));
  },

  'GET /information/guessWantToSee': ({ records, random }) => {
    // The sample comes from what is visible, so hidden posts can't be suggested.
    const few = randomSample(visibleInformation(records), 5, random).map((one) =>
      informationItem(records, one),
    );
    // `random() * 5` rounded down gives an offset from 0 to 4, so the adverts vary as well as the
    // posts.
    return withAdverts(records, few, { offset: Math.floor(random() * 5) });
  },

  'POST /information/addArticle': (call) => addArticles(call, call.user(), call.body.publishArticleList),

  'POST /information/updateArticle': (call) => updateDraft(call, call.user(), call.body),

  'POST /information/deleteDrafts': ({ records, user, text, body }) =>
    deleteDrafts(records, user(), text('typeId'), listOf(body.ids).map(String)),

  'GET /information/recommendPublish': ({ records, text, page }) =>
    page(inCategory(records.recommendedArticles, text('typeId')).map((one) => recommendedRow(records, one))),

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
    // `statisticsOf` returns the lists themselves for one post of the caller; only their lengths
    // are sent.
    const { comments, collections, shares, answers } = statisticsOf(records, user(), text('inforId'));
    return {
      commentCount: comments.length,
      collectCount: collections.length,
      shareCount: shares.length,
      answerCount: answers.length,
    };
  },

  'GET /information/myArticleListPage': listPublications('information', POST_TYPE.article),

  'GET /information/myListPage': listPublications('information', POST_TYPE.note),

  'GET /information/getTotalDrafts': ({ records, user }) => countDrafts(records, user()),

  'GET /information/updateHideStatus': ({ records, user, text }) =>
    setPostHidden(records, user(), text('id'), text('isHide') === '1'),

  'GET /information/deleteArticle': ({ records, user, text }) =>
    deleteWork(records, user(), 'information', text('id')),

  'GET /information/relatedInfor': ({ records, text, page }) =>
    page(searchRelated(records, text('type'), text('searchName'))),

  'GET /inforCategory/dropDownBox': ({ records }) => records.informationCategories,
};
