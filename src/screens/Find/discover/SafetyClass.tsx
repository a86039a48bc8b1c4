/*
 * Builds the classroom page of the home tab: a banner, a category grid and several shelves of
 * courses and packages. A shelf asks for its first page through `useSection`, turns the answer
 * into rows with `rowsOf`, and draws them inside a `Section` that handles failure. Lists that may
 * contain adverts go through `Cards`, which tells adverts from content and lets the user hide
 * them. The category grid does without `Section` and simply disappears when it has nothing to
 * show.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { isAdvert, useHideAdverts } from '@/components/adverts/useHideAdverts';
import { PictureCard, type PictureCardProps } from '@/components/cells/tiles';
import { Picture } from '@/components/Picture';
import { track } from '@/platform/analytics';
import type { Mixed } from '@/services/advert';
import { type Combo, getCompanyListPage, getRecommendedCombos } from '@/services/combo';
import { getApiGoodsRecomdListPage, type Goods } from '@/services/goods';
import { getCourseCategoryTopList } from '@/services/homePage';
import type { Page } from '@/services/request';
import { goodsKind, openAdvert, openContent, openGoods } from '@/shell/content';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isLoading, type Loaded } from '@/shell/useAnswer';
import { useOnMount } from '@/shell/useOnMount';
import { Adverts } from './Adverts';
import { Feed } from './Feed';
import { Section } from './Section';
import { useSection } from './useSection';

/**
 * Serves both as the page size of the requests and as the limit of cards shown at once.
 */
const SHOWN = 8;

/** Blank cards that reserve the space while loading. */
const PLACEHOLDERS = Array.from({ length: 4 }, () => ({ isAdvert: 0 }));

/**
 * Blank rows while `undefined`, an empty list for a null answer or missing rows. The blanks have
 * `isAdvert: 0`, so `Cards` treats them as content, and the functions that build a card must cope
 * with rows that have no other fields.
 */
const rowsOf = <Row,>({ value }: Loaded<Page<Row> | null>) =>
  value === undefined ? PLACEHOLDERS : (value?.rows ?? []);

/**
 * The type is a key of `LISTS` in `MoreCourses`, where 'new' stands for 7 and 'hot' for 2, the
 * same numbers that the shelves here load.
 */
const openMore = (type: 'new' | 'hot') => {
  track(type === 'hot' ? 'find_class_hotmore' : 'find_class_packmore');
  go.open('MoreCourses', { type });
};
const openEnterprise = () => {
  track('find_class_packmore');
  go.open('QiyeCourse');
};

/** `onRefresh` is called on pull-to-refresh. */
export function SafetyClass({ onRefresh }: { onRefresh: () => void }) {
  // Tracked once when the page mounts, not again on a refresh.
  useOnMount(() => track('SafetyClass'));
  return (
    <Feed onRefresh={onRefresh}>
      <Adverts space="17" top={5} bottom={15} />
      <Categories />
      <GoodsRow title="今日推荐" type={4} />
      <GoodsRow title="新上架" type={7} more={() => openMore('new')} />
      <GoodsRow title="热门课程" type={2} more={() => openMore('hot')} />
      <Enterprise />
      <Packages />
    </Feed>
  );
}

/**
 * Keeps the height of two rows while loading, so the shelves below stay put. It doesn't report to
 * the feed through `onSettled`, as the lists inside a `Section` do.
 */
function Categories() {
  // The indicator has just two positions: past 50 points the 15-point thumb moves to the right
  // half of its 30-point track.
  const [isScrolled, setScrolled] = useState(false);
  const answer = useSection(getCourseCategoryTopList);
  // Must stay below the hooks, which have to run in the same order on each render. A failure
  // without earlier data and an empty list both end here.
  if (!isLoading(answer) && !answer.value?.length) return null;
  return (
    <View style={styles.categories}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.x > 50)}
        contentContainerStyle={styles.grid}
      >
        {answer.value?.map(({ categoryId, categoryName, categoryPicUrl }) => (
          <Touch
            key={categoryId}
            style={styles.category}
            onPress={() => {
              // Tracked before the screen changes.
              track('find_class_type');
              go.open('CourseListView', { categoryId, categoryName });
            }}
          >
            <Picture url={categoryPicUrl} placeholder={images.base.pl_circle} style={styles.circle} />
            <Text numberOfLines={1} style={styles.name}>
              {categoryName}
            </Text>
          </Touch>
        ))}
      </ScrollView>
      <View style={styles.track}>
        <View style={[styles.thumb, isScrolled && styles.thumbRight]} />
      </View>
    </View>
  );
}

/**
 * The size and style apply to adverts and content alike; `card` supplies the rest for content.
 */
interface CardsProps<Row> extends Pick<PictureCardProps, 'height' | 'style'> {
  rows: Mixed<Row>[];
  /**
   * Called for rows that aren't adverts, blanks included. Its props are spread last, so they win
   * over the shared ones.
   */
  card: (row: Row) => Partial<PictureCardProps>;
}

/** The first eight cards of a section; hiding an advert lets the next one in. */
function Cards<Row>({ rows, card, ...cardProps }: CardsProps<Row>) {
  // Of ten rows, 0 to 7 show at first; hiding row 2 brings in row 8. Since the keys are positions
  // in `rows`, the other cards keep theirs.
  const { shown, hide } = useHideAdverts(rows, SHOWN);
  return shown.map((row) => (
    <PictureCard
      key={rows.indexOf(row)}
      {...cardProps}
      {...(isAdvert(row)
        ? { advert: row, onPress: () => openAdvert(row), onHide: () => hide(row) }
        : card(row as Row))}
    />
  ));
}

interface GoodsRowProps {
  title: string;
  /**
   * Sent along as the kind of recommendation to load.
   */
  type: 2 | 4 | 7;
  /**
   * Left out where there is no longer list to open.
   */
  more?: () => void;
}

function GoodsRow({ title, type, more }: GoodsRowProps) {
  // The call is wrapped so that it can pass the shelf's own `type`.
  const answer = useSection(() => getApiGoodsRecomdListPage(SHOWN, 1, false, type));
  const rows: Mixed<Partial<Goods>>[] = rowsOf(answer);
  return (
    <Section answer={answer} title={title} more={more}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        <Cards
          rows={rows}
          height={85}
          style={styles.card}
          card={(goods) => ({
            picture: goods.goodsPicUrl,
            title: goods.goodsName,
            isPackage: goodsKind(goods.goodsType) === 'package',
            // Used for goods alone; `Cards` gives an advert its own handler.
            onPress: () => openGoods(goods),
          })}
        />
      </ScrollView>
    </Section>
  );
}

/**
 * Shared by both package lists. A missing `comboId` marks a blank card, which gets neither the
 * package mark nor anything to press. The test is against `undefined`, so an id of 0 would still
 * count as a package.
 */
const packageCard = ({ comboId, comboName, picUrlList }: Partial<Combo>) => ({
  picture: picUrlList?.[0],
  title: comboName,
  isPackage: comboId !== undefined,
  onPress: comboId === undefined ? undefined : () => openContent('package', comboId),
});

/**
 * Draws its cards directly instead of through `Cards`, so nothing here can be hidden and the rows
 * aren't cut to a limit.
 */
function Enterprise() {
  const answer = useSection(() => getCompanyListPage(SHOWN, 1, false));
  const rows: (Partial<Combo> & { isAdvert?: Code })[] = rowsOf(answer);
  return (
    <Section answer={answer} title="企业定制课" more={openEnterprise}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {rows.map((row) => (
          <PictureCard
            key={rows.indexOf(row)}
            height={181}
            lines={1}
            style={styles.large}
            {...packageCard(row)}
          />
        ))}
      </ScrollView>
    </Section>
  );
}

/**
 * The banner is handed to `Section` rather than placed among the children, so it stays when the
 * list fails. Cards wrap in two columns: the 40 points taken off the screen width are two 15-point
 * margins and a 10-point gap.
 */
function Packages() {
  const answer = useSection(() => getRecommendedCombos(SHOWN, 1, ''));
  const rows: Mixed<Partial<Combo>>[] = rowsOf(answer);
  return (
    <Section
      answer={answer}
      title="套餐推荐"
      more={() => go.open('Setmeal')}
      banner={<Adverts space="18" bottom={15} />}
    >
      <View style={styles.packages}>
        <Cards rows={rows} height={94} style={styles.half} card={packageCard} />
      </View>
    </Section>
  );
}

/**
 * Five columns share the screen less two 10-point margins. On a width of 390 that gives 74 each,
 * and the seven columns of the grid take 7 × 74 + 20 = 538, so two have to be scrolled to.
 */
const CATEGORY_WIDTH = (Theme.screenWidth - 20) / 5;
/**
 * Two of these make up the grid's minimum height of 148.
 */
const CATEGORY_HEIGHT = 74;

const styles = StyleSheet.create({
  categories: { marginTop: 5 },
  // Two rows of seven, of which five columns fit the screen.
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: 7 * CATEGORY_WIDTH + 20,
    minHeight: 2 * CATEGORY_HEIGHT,
    paddingHorizontal: 10,
  },
  category: { alignItems: 'center', width: CATEGORY_WIDTH, height: CATEGORY_HEIGHT },
  circle: { width: 40, height: 40, borderRadius: 20 },
  name: { marginTop: 6, fontSize: 12, lineHeight: 17 },
  track: { alignSelf: 'center', width: 30, height: 4, borderRadius: 2, backgroundColor: colors.line },
  thumb: { width: 15, height: 4, borderRadius: 2, backgroundColor: colors.blue },
  thumbRight: { marginLeft: 15 },
  row: { gap: 10, paddingHorizontal: 15 },
  card: { width: 151, height: 127 },
  large: { width: 322, height: 206 },
  packages: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, paddingHorizontal: 15, paddingBottom: 20 },
  half: { width: (Theme.screenWidth - 40) / 2, height: 94 + 44 },
});
