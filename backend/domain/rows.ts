/*
 * Turns stored courses, packages and posts into the plain objects that lists and search results
 * send out. The functions read the records and change nothing. Most rows that name an author get
 * those fields from `publisher`, so its fallbacks hold for them too. Prices are stored in
 * hundredths and divided by 100 here, so a row's price must not go back into calculations that
 * expect the stored unit.
 */
import type { Combo } from '@/services/combo';
import type { FoundGoods, Goods, RelatedItem } from '@/services/goods';
import type { Information as InformationRow, InformationItem } from '@/services/information';
import type { Records } from '../records';
import type { Course } from '../records/courses';
import type { Information } from '../records/information';
import type { Package } from '../records/packages';
import { findUser } from './users';

// The shapes in which lists show the catalogue.

export function publisher(records: Records, offerUserId: string) {
  // The lookup may find nobody. The row then keeps the author's id and gets an empty name and
  // picture, so one missing user doesn't break a whole list.
  const user = findUser(records, offerUserId);
  return { offerUserId, offerUserName: user?.nickname ?? '', offerPicUrl: user?.headUrl ?? '' };
}

export const courseCard = ({ courseId, courseName, picUrlList }: Course) => ({
  courseId,
  courseName,
  picUrlList,
});

export const courseRow = (records: Records, course: Course) => ({
  ...courseCard(course),
  ...publisher(records, course.offerUserId),
});

/**
 * `goodsType` tells the two kinds of goods apart: 1 is a course, 2 a package. `goodsRow` and
 * `foundGoods` use the same numbers.
 */
export const relatedCourse = (records: Records, course: Course): RelatedItem => ({
  goodsId: course.courseId,
  goodsType: 1,
  goodsName: course.courseName,
  picUrlList: course.picUrlList,
  watchCount: course.watchCount,
  ...publisher(records, course.offerUserId),
});

/**
 * Unlike the course row, this one has no `watchCount`.
 */
export const relatedPackage = (records: Records, combo: Package): RelatedItem => ({
  goodsId: combo.comboId,
  goodsType: 2,
  goodsName: combo.comboName,
  picUrlList: combo.picUrlList,
  ...publisher(records, combo.offerUserId),
});

/**
 * Posts carry `informationType` and no `goodsType`.
 */
export const relatedInformation = (records: Records, information: Information): RelatedItem => ({
  goodsId: information.informationId,
  informationType: information.informationType,
  goodsName: information.informationName,
  picUrlList: information.picUrlList,
  watchCount: information.watchCount,
  ...publisher(records, information.offerUserId),
});

export const informationRow = (records: Records, information: Information): InformationRow => ({
  informationId: information.informationId,
  informationType: information.informationType,
  informationName: information.informationName,
  picUrlList: information.picUrlList,
  watchCount: information.watchCount,
  ...publisher(records, information.offerUserId),
});

export function informationItem(records: Records, information: Information): InformationItem {
  // Takes the picture list out of the row, because this shape has a single `goodsPicUrl` instead.
  const { picUrlList, ...row } = relatedInformation(records, information);
  // `RelatedItem` can lack `informationType`, as course rows do, so it is set again from the
  // record. A missing or empty picture list gives null.
  return { ...row, informationType: information.informationType, goodsPicUrl: picUrlList?.[0] ?? null };
}

/**
 * A stored price of 2990 becomes 29.9.
 */
export const comboRow = (combo: Package): Combo => ({
  comboId: combo.comboId,
  comboName: combo.comboName,
  picUrlList: combo.picUrlList,
  isHandpick: combo.isHandpick,
  comboTemplatePrice: combo.comboTemplatePrice / 100,
  originalPrice: combo.originalPrice / 100,
});

/**
 * The `courseId` key decides the kind: a course shows how often it was watched, a package what it
 * costs.
 */
export const goodsRow = (item: Course | Package): Goods => ({
  ...('courseId' in item
    ? { goodsId: item.courseId, goodsType: 1, goodsName: item.courseName, watchCount: item.watchCount }
    : {
        goodsId: item.comboId,
        goodsType: 2,
        goodsName: item.comboName,
        comboTemplatePrice: item.comboTemplatePrice / 100,
      }),
  goodsPicUrl: item.picUrlList[0],
  describes: item.describes,
});

/**
 * The same choice as in `goodsRow`, under the shorter key names of search results. A package also
 * shows its first label.
 */
export const foundGoods = (item: Course | Package): FoundGoods => ({
  ...('courseId' in item
    ? { id: item.courseId, type: 1, name: item.courseName, watchCount: item.watchCount }
    : {
        id: item.comboId,
        type: 2,
        name: item.comboName,
        labelName: item.labels[0],
        comboTemplatePrice: item.comboTemplatePrice / 100,
      }),
  picUrl: item.picUrlList[0],
});
