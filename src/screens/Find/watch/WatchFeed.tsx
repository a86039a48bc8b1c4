/*
 * Draws one category's articles and adverts as a paged list, below a header of banners and, for
 * all categories, hot rows. The pages come from the parent's `fetchPage`; here the rows get keys,
 * and the first page also sets off the header's requests. Opening a row raises its count locally,
 * without a reload. These later changes go through the list's ref and are dropped if the row has
 * been replaced meanwhile.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { AdvertRow } from '@/components/adverts/AdvertRow';
import { BannerView } from '@/components/adverts/BannerView';
import { isAdvert } from '@/components/adverts/useHideAdverts';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { type KeyedRow, withRowKeys } from '@/components/lists/rowKeys';
import {
  type AdvertItem,
  type Adverts,
  getadvertRotateAd,
  getadvertRotateAdCategoryId,
  type Mixed,
} from '@/services/advert';
import { getApiGoodsRecomdListPage } from '@/services/goods';
import type { Information, InformationItem } from '@/services/information';
import { informationKind, openContent, reportAdvertHidden } from '@/shell/content';
import { isLoading, type Loaded, useAnswer } from '@/shell/useAnswer';
import { ArticleCard, HOT_ROW_HEIGHT, HotRow } from './rows';

/**
 * The key belongs to the row and not to its content, so an advert that appears twice can be hidden
 * in one place.
 */
type Row = KeyedRow<Mixed<Information>>;

/**
 * Takes a count as text or as a number, or none at all: '41' gives 42, and a missing count gives
 * 1.
 */
const increment = (count?: Code) => Number(count ?? 0) + 1;

/**
 * Tells waiting apart from having none: undefined while loading, then a list that may be empty.
 */
const advertsOf = (answer: Loaded<Adverts>) =>
  isLoading(answer) ? undefined : (answer.value?.adverts ?? []);

interface Props {
  /** Empty for all categories. */
  categoryId: Code;
  /**
   * Pages count from 1.
   */
  fetchPage: (page: number) => Promise<Mixed<Information>[]>;
}

/** The articles of a category, with adverts among them. */
export function WatchFeed({ categoryId, fetchPage }: Props) {
  const isAll = categoryId === '';
  const list = useRef<List<Row>>(null);
  // With `manual`, `fetchData` starts these requests, so the header loads along with the first
  // page and again at each refresh. If a reload fails, the earlier content stays.
  const options = { manual: true, keepOnError: true };
  const hot = useAnswer(() => getApiGoodsRecomdListPage(3, 1, false, 6), options);
  const banners = useAnswer(
    () => (isAll ? getadvertRotateAd(6) : getadvertRotateAdCategoryId(categoryId)),
    options,
  );
  const between = useAnswer(() => getadvertRotateAd(19), options);

  // The header's requests aren't awaited, so a slow banner doesn't hold up the articles. A single
  // category reloads its banners alone, since its header shows nothing else.
  const fetchData = async (page: number) => {
    // Reloading them with later pages would shift the rows being read.
    if (page === 1) for (const one of isAll ? [hot, banners, between] : [banners]) void one.reload();
    return withRowKeys(await fetchPage(page), page);
  };

  // Hot rows belong to the `hot` answer and not to the list, so their count is raised there, and
  // without the delay.
  const openHot = ({ goodsId, informationType }: InformationItem) => {
    hot.update((page) => ({
      ...page,
      rows: page.rows.map((one) =>
        sameCode(one.goodsId, goodsId) ? { ...one, watchCount: increment(one.watchCount) } : one,
      ),
    }));
    openContent(informationKind(informationType), goodsId);
  };
  /** Delayed until the opened page covers the row. */
  const changeLater = (item: Row, change: Partial<Information & AdvertItem>) =>
    void setTimeout(() => {
      // Compares the row object itself. A refresh brings new objects, so a change meant for the
      // old row can't overwrite fresh data. The ref is empty if the feed has gone.
      if (!list.current?.getItems().includes(item)) return;
      // A copy with the same key takes the row's place, and the fields not in `change` are kept.
      list.current.setData({ ...item, row: { ...item.row, ...change } });
    }, 500);
  // The new count starts from the row as it was tapped: 41 becomes 42 when the delay ends.
  const openArticle = (item: Row, { informationId, watchCount }: Information) => {
    openContent('article', informationId);
    changeLater(item, { watchCount: increment(watchCount) });
  };

  // An article row of another kind draws nothing but still has its index, so it counts towards the
  // position of the banner in between.
  const renderRow = (item: Row) => {
    const { row, key } = item;
    if (isAdvert(row)) {
      // Deletes by row key, so another row with the same advert stays.
      const hide = () => {
        list.current?.deleteData(key);
        reportAdvertHidden(row);
      };
      return (
        <View style={styles.row}>
          <AdvertRow
            advert={row}
            onOpen={() => changeLater(item, { advertClickNum: increment(row.advertClickNum) })}
            onHide={hide}
          />
        </View>
      );
    }
    // The cast holds because adverts have returned above.
    const article = row as Information;
    // Videos are shown elsewhere.
    if (informationKind(article.informationType) !== 'article') return null;
    return <ArticleCard item={article} onPress={() => openArticle(item, article)} />;
  };

  // `identify` gives an article the same identity on whatever page it turns up, while an advert
  // goes by its row key and may repeat. The banner in between sits above the fourth row, so a
  // shorter list has none.
  return (
    <AutoFlatList
      ref={list}
      fetchData={fetchData}
      keyExtractor={({ key }) => key}
      identify={({ key, row }) => (isAdvert(row) ? key : String(row.informationId))}
      getItemType={({ row }) => (isAdvert(row) ? 'advert' : 'article')}
      style={styles.list}
      contentContainerStyle={styles.rows}
      headerElement={
        isAll ? (
          <>
            {isLoading(hot) && <View style={styles.hotPlaceholder} />}
            {hot.value?.rows?.map((one) => (
              <HotRow key={one.goodsId} item={one} onPress={() => openHot(one)} />
            ))}
            <BannerView banners={advertsOf(banners)} bottom={15} />
          </>
        ) : (
          <BannerView banners={advertsOf(banners)} top={10} bottom={20} />
        )
      }
      renderItem={({ item, index }) => (
        <>
          {isAll && index === 3 && <BannerView banners={advertsOf(between)} bottom={20} />}
          {renderRow(item)}
        </>
      )}
    />
  );
}

/**
 * While the hot rows load, the placeholder holds 3 × 64 = 192 points for them, so the list below
 * moves less.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  rows: { paddingTop: 12 },
  row: { paddingHorizontal: 15, paddingBottom: 20 },
  hotPlaceholder: { height: 3 * HOT_ROW_HEIGHT },
});
