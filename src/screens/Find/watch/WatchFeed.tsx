import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { AdvertRow } from '@/components/adverts/AdvertRow';
import { BannerView } from '@/components/adverts/BannerView';
import { isAdvert } from '@/components/adverts/useReserve';
import { InformationRow } from '@/components/cells/collected';
import { Author } from '@/components/cells/parts';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { type Placed, placed } from '@/components/lists/placed';
import {
  type AdvertItem,
  type Adverts,
  getadvertRotateAd,
  getadvertRotateAdCategoryId,
  type Mixed,
} from '@/services/advert';
import { getApiGoodsRecomdListPage } from '@/services/goods';
import type { Information, InformationItem } from '@/services/information';
import type { Answer } from '@/services/request';
import { informationKind, openContent, tellHidden } from '@/shell/content';
import { dataOf } from '@/shell/dataOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

type Row = Placed<Mixed<Information>>;

const oneMore = (count?: Code) => Number(count ?? 0) + 1;
const advertsOf = ({ adverts }: Adverts) => adverts;

/** What stands around the rows: nothing is known at first, and a failed load changes nothing later on. */
function useAround<Data, Item>(call: () => Promise<Answer<Data>>, itemsOf: (data: Data) => Item[] | null) {
  const [items, setItems] = useState<Item[]>();
  const load = async () => {
    const data = await dataOf(call());
    setItems((before) => (data ? itemsOf(data) : before) ?? []);
  };
  return { items, load, setItems };
}

const HotRow = ({ item, onPress }: { item: InformationItem; onPress: () => void }) => (
  <Touch calm style={styles.hot} onPress={onPress}>
    <View style={layout.row}>
      <Text numberOfLines={1} style={styles.title}>
        {item.goodsName}
      </Text>
      <Image source={images.base.hot_icon} style={styles.flame} />
    </View>
    <Author of={item}>
      {'  '}
      {item.watchCount}阅读
    </Author>
  </Touch>
);

function ArticleRow({ item, onPress }: { item: Information; onPress: () => void }) {
  const pictures = item.picUrlList ?? [];
  const many = pictures.length > 2;
  return (
    <Touch calm style={styles.row} onPress={onPress}>
      <InformationRow
        title={item.informationName}
        of={item}
        picture={many ? undefined : pictures[0]}
        pictures={many ? pictures : undefined}
      />
    </Touch>
  );
}

interface Props {
  /** Empty for all categories. */
  categoryId: Code;
  fetchPage: (page: number) => Promise<Mixed<Information>[]>;
}

/** The articles of a category, with adverts among them. */
export function WatchFeed({ categoryId, fetchPage }: Props) {
  const isAll = categoryId === '';
  const list = useRef<List<Row>>(null);
  const hot = useAround(
    () => getApiGoodsRecomdListPage(3, 1, false, 6),
    ({ rows }) => rows,
  );
  const banners = useAround(
    () => (isAll ? getadvertRotateAd(6) : getadvertRotateAdCategoryId(categoryId)),
    advertsOf,
  );
  const between = useAround(() => getadvertRotateAd(19), advertsOf);

  const fetchData = async (page: number) => {
    // Not with later pages: it would push the rows around under the reader.
    if (page === 1) for (const one of isAll ? [hot, banners, between] : [banners]) void one.load();
    return placed(await fetchPage(page), page);
  };

  const openHot = ({ goodsId, informationType }: InformationItem) => {
    hot.setItems((all) =>
      all?.map((one) =>
        sameCode(one.goodsId, goodsId) ? { ...one, watchCount: oneMore(one.watchCount) } : one,
      ),
    );
    openContent(informationKind(informationType), goodsId);
  };
  /** For the way back: the page that has just been opened covers the row by then. */
  const changeLater = (item: Row, change: Partial<Information & AdvertItem>) =>
    void setTimeout(() => {
      if (!list.current?.getItems().includes(item)) return;
      list.current.setData({ ...item, row: { ...item.row, ...change } });
    }, 500);
  const openArticle = (item: Row, { informationId, watchCount }: Information) => {
    openContent('article', informationId);
    changeLater(item, { watchCount: oneMore(watchCount) });
  };

  const draw = (item: Row) => {
    const { row, key } = item;
    if (isAdvert(row)) {
      const hide = () => {
        list.current?.deleteData(key);
        tellHidden(row);
      };
      return (
        <View style={styles.row}>
          <AdvertRow
            advert={row}
            onOpen={() => changeLater(item, { advertClickNum: oneMore(row.advertClickNum) })}
            onHide={hide}
          />
        </View>
      );
    }
    const article = row as Information;
    // Videos are shown elsewhere.
    if (informationKind(article.informationType) !== 'article') return null;
    return <ArticleRow item={article} onPress={() => openArticle(item, article)} />;
  };

  return (
    <AutoFlatList
      ref={list}
      fetchData={fetchData}
      keyExtractor={({ key }) => key}
      getItemType={({ row }) => (isAdvert(row) ? 'advert' : 'article')}
      style={styles.list}
      contentContainerStyle={styles.rows}
      headerElement={
        isAll ? (
          <>
            {hot.items ? (
              hot.items.map((one) => <HotRow key={one.goodsId} item={one} onPress={() => openHot(one)} />)
            ) : (
              <View style={styles.coming} />
            )}
            <BannerView banners={banners.items} bottom={15} />
          </>
        ) : (
          <BannerView banners={banners.items} top={10} bottom={20} />
        )
      }
      renderItem={({ item, index }) => (
        <>
          {isAll && index === 3 && <BannerView banners={between.items} bottom={20} />}
          {draw(item)}
        </>
      )}
    />
  );
}

const HOT = 64;

const styles = StyleSheet.create({
  list: { backgroundColor: 'transparent' },
  rows: { paddingTop: 12 },
  row: { paddingHorizontal: 15, paddingBottom: 20 },
  hot: { gap: 8, height: HOT, paddingHorizontal: 15 },
  coming: { height: 3 * HOT },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  flame: { width: 15, height: 15, marginLeft: 6 },
});
