/*
 * Shows the app's list cells with one common set of sample rows. Each entry of cells gives page a
 * layout and a function that draws one row; page returns a component that runs it for all the rows
 * and holds the selection they share. Presses go to toastCall, except where a cell changes that
 * selection.
 */
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, px2dp } from '@/base/theme';
import {
  ArticleCell,
  ColectSetmealCell,
  CollectionRecordCell,
  CollectVideoCell,
  CombinationCell,
  CourseCell,
  CourseCell1,
  CurriculumCell,
  CurriculumCell1,
  LatelyCell,
  LoginHeadView,
  MyOrderCollectionRecordCell,
  NoPhoto,
  OrderCell,
  PackageCell,
  PhotoCell,
  SetmealCell,
  SetmealItem,
  VideoCell,
  VideoCell1,
  VideoCell2,
  VideoCell3,
} from '@/components';
import { toastCall } from '../opened';

/**
 * Pairs a name with a picture's file name. Short and long names alternate to show how cells wrap
 * or cut them, and the last picture stands for a cover that fails to load.
 */
const SAMPLES = [
  ['家庭防火与逃生', 'escape'],
  ['触电事故的现场急救：从断开电源到心肺复苏的每一步，家里每个人都应该会', 'electricity'],
  ['校园防溺水安全课', 'swimming'],
  ['电动自行车充电安全', 'cycling'],
  ['识别网络诈骗的十二个信号，老人和孩子尤其需要知道', 'fraud'],
  ['封面加载失败的课程', 'missing'],
] as const;

/**
 * One row carries the fields of many cells under their various names, so the same row fits them
 * all. The values depend on the index, which makes neighbouring rows differ.
 */
const rows = SAMPLES.map(([name, picture], index) => {
  const cover = `/media/cover/${picture}.jpg`;
  const picUrlList = [cover, '/media/cover/kitchen.jpg', '/media/cover/traffic.jpg'];
  // Flags taken from index % 2 alternate from row to row, and orderStatus runs through -1, 0, 1
  // and starts again. watchCount passes ten thousand at index 3, with 10551. lookTime grows from 0
  // to 450 against a sumTime of 450, so the first row is unwatched, the third is at 180 of 450,
  // and the last is complete.
  return {
    ...{ courseId: index, comboId: index, informationId: index, goodsId: index, id: index },
    ...{ courseName: name, comboName: name, informationName: name, goodsName: name, name },
    ...{ picUrlList, coursePicUrlList: picUrlList, goodsPicUrl: cover, picUrl: cover, comboPicUrl: cover },
    ...{ isAdvert: 0, isOriginal: index % 2, isHandpick: index % 2, isCollect: index % 2 },
    ...{ goodsType: (index % 2) + 1, type: (index % 2) + 1 },
    ...{ watchCount: index * 3517, collectCount: 12, lookTime: index * 90, sumTime: 450 },
    ...{ comboTemplatePrice: '128.50', originalPrice: '99', price: '128.50', goodsMoney: '128.50' },
    ...{ purchaseCount: 120, surplusCount: 3, payCount: 2, totalPrice: 15420, totalDiscountPrice: 13878 },
    ...{ orderId: index, orderNo: `202406150${index}`, orderStatus: (index % 3) - 1, payableMoney: '128.50' },
    unlockTime: '2024-06-15 12:30',
    offerUserName: index % 3 ? '市消防救援支队宣传教育中心（官方账号）' : '安全教育中心',
    offerPicUrl: index % 2 ? '' : `/media/avatar/${index + 1}.jpg`,
    describes: '给新员工的安全第一课',
    labelName: '消防 急救',
  };
});

/**
 * Has none of the course or package fields, so only cells that handle isAdvert can draw it.
 */
const advert = {
  ...{ isAdvert: 1, advertId: 1, advertType: 1, objId: 1 },
  cover: '/media/cover/extinguisher.jpg',
  title: '家用灭火器限时特惠，买二送一',
  forShort: '平安消防器材旗舰店官方',
};
/**
 * The advert takes the place of the second row, so mixed keeps the length of rows and an index
 * from one is valid in the other.
 */
const mixed = rows.map((row, index) => (index === 1 ? advert : row));

const onPress = toastCall('onPress');
const hiddenBtn = toastCall('hiddenBtn');

/** Renders one cell per sample row, the last three in selection mode. */
const page = (
  arrangement: 'list' | 'padded' | 'grid',
  cell: (
    row: (typeof rows)[0],
    index: number,
    selection: { ids: Code[]; open: boolean; seleteIconBtn: (id: Code) => void },
  ) => ReactNode,
) =>
  function Sample() {
    // Row 4 is one of the rows in selection mode (3, 4 and 5), so the page opens with one cell
    // selected and two unselected.
    const [ids, setIds] = useState<Code[]>([4]);
    // Removes an id that is present and appends one that isn't: from [4], tapping 5 gives [4, 5],
    // and tapping 4 then gives [5]. Both branches build a new array, without which React would see
    // no change and skip the render.
    const seleteIconBtn = (id: Code) =>
      setIds(ids.includes(id) ? ids.filter((one) => one !== id) : [...ids, id]);
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles[arrangement]}>
        {rows.map((row, index) => (
          <Fragment key={row.id}>{cell(row, index, { ids, open: index > 2, seleteIconBtn })}</Fragment>
        ))}
      </ScrollView>
    );
  };

/**
 * Cells that can show adverts ignore the row they are given and read mixed at the same index.
 * Cells with a selection mode get ids, open and seleteIconBtn through the spread, so those names
 * must match their props. CombinationCell passes a courseId to seleteIconBtn, which works because
 * all ids of a row equal its index. It has no limit here: electiveCount is 2, but a third id would
 * still be added to the list.
 */
export const cells = {
  VideoCell: page('grid', (item, index) => <VideoCell {...{ item, index, onPress }} />),
  VideoCell1: page('grid', (_, index) => (
    <VideoCell1 {...{ item: mixed[index]!, index, onPress, hiddenBtn }} />
  )),
  VideoCell2: page('grid', (item, index) => <VideoCell2 {...{ item, index, onPress }} />),
  VideoCell3: page('grid', (_, index) => (
    <VideoCell3 {...{ item: mixed[index]!, index, onPress, hiddenBtn }} />
  )),
  CourseCell: page('grid', (item, index) => (
    <View style={index % 2 > 0 && styles.right}>
      <CourseCell {...{ item, onPress }} />
    </View>
  )),
  CourseCell1: page('grid', (item, index) => (
    <View style={index % 2 > 0 && styles.right}>
      <CourseCell1 {...{ item, onPress }} />
    </View>
  )),
  SetmealItem: page('grid', (item, index) => (
    <View style={index % 2 > 0 && styles.right}>
      <SetmealItem {...{ item, onPress, hidden: index < 4, shopAddBtn: toastCall('shopAddBtn') }} />
    </View>
  )),
  SetmealCell: page('padded', (item) => (
    <SetmealCell
      {...{ item, onPress, collectBtn: toastCall('collectBtn'), shareBtn: toastCall('shareBtn') }}
    />
  )),
  PackageCell: page('padded', (item) => <PackageCell {...{ item, packageBtn: toastCall('packageBtn') }} />),
  CombinationCell: page('list', (item, index, { ids, seleteIconBtn }) => (
    <CombinationCell
      item={{ ...item, type: index % 2 }}
      type="change"
      electiveIds={ids}
      electiveCount={2}
      changeType={toastCall('changeType')}
      onPress={({ courseId }) => seleteIconBtn(courseId)}
    />
  )),
  CurriculumCell: page('list', (item, _, selection) => (
    <CurriculumCell {...{ item, onPress, ...selection }} />
  )),
  ColectSetmealCell: page('list', (item, index, selection) => (
    <ColectSetmealCell {...{ item, index, onPress, ...selection }} />
  )),
  ArticleCell: page('list', (item, index, selection) => (
    <ArticleCell {...{ item, index, onPress, ...selection }} />
  )),
  PhotoCell: page('list', (item, _, selection) => <PhotoCell {...{ item, onPress, ...selection }} />),
  NoPhoto: page('list', (item, index, selection) => <NoPhoto {...{ item, index, onPress, ...selection }} />),
  CollectVideoCell: page('list', (item, _, selection) => (
    <CollectVideoCell {...{ item, onPress, ...selection }} />
  )),
  CurriculumCell1: page('grid', (item, index, selection) => (
    <View style={index % 2 > 0 && styles.right}>
      <CurriculumCell1 {...{ item, onPress, ...selection }} />
    </View>
  )),
  LatelyCell: page('padded', (item) => <LatelyCell {...{ item, onPress }} />),
  OrderCell: page('list', (item) => (
    <OrderCell {...{ item, onPress, cancelBtn: toastCall('cancelBtn'), detailBtn: toastCall('detailBtn') }} />
  )),
  CollectionRecordCell: page('padded', (item, index) => (
    <CollectionRecordCell {...{ item, onPress, type: ([1, '详情', undefined] as const)[index % 3] }} />
  )),
  MyOrderCollectionRecordCell: page('padded', (item) => (
    <MyOrderCollectionRecordCell {...{ item, onPress, type: true }} />
  )),
  // Needs no row, so it is rendered directly, without page.
  LoginHeadView: () => <LoginHeadView realNameBtn={toastCall('realNameBtn')} />,
};

/**
 * list, padded and grid are looked up by the arrangement that page receives, so a new arrangement
 * needs a style of the same name. right adds a gap before the cells with an odd index, which are
 * the right-hand ones when two fit in a line.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  list: { paddingVertical: 10 },
  padded: { padding: px2dp(15) },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: 15 },
  right: { marginLeft: 4 },
});
