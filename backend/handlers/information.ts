import type { Information as Shown, InformationDetails, InformationItem } from '@/services/information';
import { type Call, type Handlers, refuse } from '../core/call';
import { informationRow, publisher, withAdverts } from '../domain/rows';
import { close, search, some } from '../domain/search';
import type { Records } from '../records';
import type { Information } from '../records/information';
import { isCollected } from './collect';

export const readable = ({ information }: Records) => information.filter(({ refusal }) => !refusal);

/** As it stands in a list of articles and videos. */
export function mixedRow(records: Records, information: Information): InformationItem {
  const { picUrlList, ...row } = informationRow(records, information);
  return { ...row, informationType: information.informationType, goodsPicUrl: picUrlList?.[0] ?? null };
}

/** As lists of articles or of videos alone show it. */
const shown = (records: Records, one: Information): Shown => ({
  informationId: one.informationId,
  informationName: one.informationName,
  picUrlList: one.picUrlList,
  watchCount: one.watchCount,
  ...publisher(records, one.offerUserId),
});

const asked = ({ records, text }: Call) =>
  records.information.find(({ informationId }) => informationId === text('comboId')) ??
  refuse('该内容不存在或已下架');

export const information: Handlers = {
  'GET /information/details': (call): InformationDetails => {
    const { records, origin } = call;
    const one = asked(call);
    if (one.refusal) refuse(one.refusal);
    one.watchCount += 1;
    const { informationId, informationType, content, createTime, offerUserId } = one;
    const isVideo = informationType === '2';
    const about = records.comments.filter(({ objId }) => objId === informationId);
    return {
      ...shown(records, one),
      ...{ informationType, content, createTime, offerUserId },
      isCollect: isCollected(call, isVideo ? '4' : '3', informationId),
      // Whoever follows the link reads it in a browser.
      shareLink: `${origin}/${isVideo ? 'VideoListView' : 'ArticleDetail'}?comboId=${informationId}`,
      ...(isVideo && { videoUrl: one.videoUrl, commentCount: about.length }),
    };
  },

  // Type 4 is the only one that anybody asks for: Watch videos.
  'GET /information/recommendListPage': (call) => {
    const videos = call.records.information.filter(({ informationType }) => informationType === '2');
    return close(videos, asked(call))
      .slice(0, 10)
      .map((one) => shown(call.records, one));
  },

  'GET /information/labelListNew': ({ records }) => records.informationCategories,

  // The id of a category begins with that of the one above it. Adverts go on where they stopped last time.
  'GET /information/listPage': ({ records, text, page }) => {
    const turn = Number(text('startPosition')) || 0;
    const found = readable(records)
      .filter(({ categoryId }) => categoryId.startsWith(text('labelIds')))
      .toSorted((a, b) => b.createTime.localeCompare(a.createTime));
    const plain = page(found).rows;
    const rows = withAdverts(
      records,
      plain.map((one) => ({ informationType: one.informationType, ...shown(records, one) })),
      turn,
      5,
    );
    return { rows, startPosition: turn + rows.length - plain.length };
  },

  'GET /information/inforListPage': ({ records, text, page }) => {
    const found = search(
      text('name'),
      readable(records).map((one) => ({
        title: one.informationName,
        text: `${one.content.replace(/<[^>]+>/g, ' ')} ${one.labels.join(' ')}`,
        row: mixedRow(records, one),
      })),
    );
    return page(withAdverts(records, found, 2, 5));
  },

  'GET /information/guessWantToSee': ({ records, random }) => {
    const few = some(readable(records), 5, random).map((one) => mixedRow(records, one));
    return withAdverts(records, few, Math.floor(random() * 5));
  },
};
