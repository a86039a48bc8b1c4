import type { AdvertItem, Mixed } from '@/services/advert';
import type { RelatedItem } from '@/services/goods';
import type { Records } from '../records';
import { type Advert, LISTS } from '../records/adverts';
import type { Course } from '../records/courses';
import type { Information } from '../records/information';
import type { Package } from '../records/packages';

/** The publisher as lists show him. */
export function publisher({ users }: Records, offerUserId: string) {
  const user = users.find(({ userId }) => userId === offerUserId);
  return { offerUserId, offerUserName: user?.nickname ?? '', offerPicUrl: user?.headUrl ?? '' };
}

export const courseRow = (records: Records, course: Course): RelatedItem => ({
  goodsId: course.courseId,
  goodsType: 1,
  goodsName: course.courseName,
  picUrlList: course.picUrlList,
  watchCount: course.watchCount,
  ...publisher(records, course.offerUserId),
});

export const packageRow = (records: Records, combo: Package): RelatedItem => ({
  goodsId: combo.comboId,
  goodsType: 2,
  goodsName: combo.comboName,
  picUrlList: combo.picUrlList,
  ...publisher(records, combo.offerUserId),
});

export const informationRow = (records: Records, information: Information): RelatedItem => ({
  goodsId: information.informationId,
  informationType: information.informationType,
  goodsName: information.informationName,
  picUrlList: information.picUrlList,
  watchCount: information.watchCount,
  ...publisher(records, information.offerUserId),
});

/** An advert without what only the backend knows. */
function advertOf(advert: Advert): AdvertItem {
  const { spaces: _, ...shown } = advert;
  return shown;
}

export const advertsIn = ({ adverts }: Records, space: string) =>
  adverts.filter(({ spaces }) => spaces.includes(space)).map(advertOf);

/** One advert among every few rows; `turn` chooses which comes first. */
export function withAdverts<Row>(records: Records, rows: Row[], turn = 0, every = 3): Mixed<Row>[] {
  const adverts = advertsIn(records, LISTS);
  return rows.flatMap((row, index): Mixed<Row>[] => {
    const shown = { isAdvert: 0, ...row };
    const advert =
      index % every === every - 2 && adverts[(turn + Math.floor(index / every)) % adverts.length];
    return advert ? [shown, { isAdvert: 1, ...advert }] : [shown];
  });
}
