import type * as services from '@/services/information';
import type { Handlers } from '../core/call';
import { withAdverts } from '../domain/adverts';
import { categoryNameOf } from '../domain/articles';
import {
  inCategory,
  newestFirst,
  openInformation,
  requireInformation,
  visibleInformation,
  visibleVideos,
} from '../domain/catalogue';
import { commentsOn } from '../domain/comments';
import { isCollected } from '../domain/engagement';
import { mostSimilar, randomSample } from '../domain/recommendations';
import { informationItem, informationRow } from '../domain/rows';
import { search } from '../domain/search';

export const information: Handlers<typeof services> = {
  'GET /information/details': (call) => {
    const { records, text, origin } = call;
    const item = openInformation(call, text('comboId'));
    const { informationId, informationType, content, createTime, offerUserId, videoUrl } = item;
    const isVideo = informationType === '2';
    const isGenerating = (item.submission?.generatedAt ?? 0) > call.now;
    return {
      ...informationRow(records, item),
      ...{ informationType, createTime, offerUserId },
      content: isGenerating ? '' : content,
      categoryId: item.categoryId,
      categoryName: categoryNameOf(records, item.categoryId),
      isCollect: isCollected(call, isVideo ? '4' : '3', informationId) ? 1 : 0,
      // A shared link opens the web app.
      shareLink: `${origin}/${isVideo ? 'VideoListView' : 'ArticleDetail'}?comboId=${informationId}`,
      ...(isVideo && {
        videoUrl,
        commentCount: commentsOn(records, { commentType: '4', objId: informationId }).length,
      }),
    };
  },

  // The app only asks for type 4, Watch videos.
  'GET /information/recommendListPage': ({ records, text }) =>
    mostSimilar(visibleVideos(records), requireInformation(records, text('comboId')))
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
    const offset = Number(text('startPosition')) || 0;
    const found = newestFirst(inCategory(visibleInformation(records), text('labelIds')));
    const plain = page(found).rows.map((one) => informationRow(records, one));
    const rows = withAdverts(records, plain, offset, 5);
    return { rows, startPosition: offset + rows.length - plain.length };
  },

  'GET /information/inforListPage': ({ records, text, page }) => {
    const all = visibleInformation(records).map((one) => ({
      title: one.informationName,
      text: `${one.content.replace(/<[^>]+>/g, ' ')} ${one.labels.join(' ')}`,
      row: informationItem(records, one),
    }));
    return page(withAdverts(records, search(text('name'), all), 2, 5));
  },

  'GET /information/guessWantToSee': ({ records, random }) => {
    const few = randomSample(visibleInformation(records), 5, random).map((one) =>
      informationItem(records, one),
    );
    return withAdverts(records, few, Math.floor(random() * 5));
  },
};
