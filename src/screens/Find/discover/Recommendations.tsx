/*
 * Builds the first page of the home tab: a banner and three titled lists stacked in a `Feed`. Each
 * list loads on its own through `useSection`, which also reloads it when the feed's version
 * changes. The answer then goes to `Section`, which replaces the list with a retry row if nothing
 * could be loaded. The two goods shelves show blank cards until their first answer, while the
 * highlights start out empty.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { AdvertRow } from '@/components/adverts/AdvertRow';
import { isAdvert, useHideAdverts } from '@/components/adverts/useHideAdverts';
import { Reading } from '@/components/cells/Reading';
import { PictureCard } from '@/components/cells/tiles';
import { CoverRow } from '@/components/Cover';
import { getGoodsHighlights, getGoodsRecomd, type Goods } from '@/services/goods';
import type { InformationItem } from '@/services/information';
import { goodsKind, openGoods } from '@/shell/content';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Adverts } from './Adverts';
import { Feed } from './Feed';
import { Section } from './Section';
import { useSection } from './useSection';

/**
 * The shelf sizes build on these numbers. Four cards need 4 × 151 + 3 × 10 + 2 × 15 = 664 points;
 * a handpicked cell is 2 × 151 + 10 = 312 wide, so four of them need 1308. A change here means
 * working out both widths again.
 */
const COVER = { width: 151, height: 85 };

/**
 * The feed gets no `onRefresh` here, unlike the classroom's. The banner listens for `NewsRefresh`
 * by itself, apart from the lists below it.
 */
export const Recommendations = () => (
  <Feed>
    <Adverts keepSpace space="2" reloadOn={['NewsRefresh']} top={5} />
    <ForYou />
    <Handpicked />
    <Highlights />
  </Feed>
);

/** Blank cards that reserve the space while loading. */
const PLACEHOLDERS = Array.from({ length: 8 }, (_, goodsId): Partial<Goods> => ({ goodsId }));

/**
 * The eight blanks carry the ids 0 to 7, which keeps their keys distinct although they have no
 * type. They fill the same two rows of four as eight loaded goods, so the page below doesn't jump.
 */
function ForYou() {
  const answer = useSection(() => getGoodsRecomd(1));
  // Only `undefined` means "not loaded yet". A null answer or a missing list gives an empty shelf,
  // so the blanks don't stay for ever.
  const goods = answer.value === undefined ? PLACEHOLDERS : (answer.value?.aiRecomdList ?? []);
  return (
    <Section answer={answer} title="为你推荐" more={() => go.open('MoreCourses', { type: '1' })}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.shelf}>
        {goods.map((item) => (
          <PictureCard
            key={`${item.goodsType} ${item.goodsId}`}
            picture={item.goodsPicUrl}
            title={item.goodsName}
            isPackage={goodsKind(item.goodsType) === 'package'}
            height={COVER.height}
            style={styles.card}
            onPress={() => openGoods(item)}
          />
        ))}
      </ScrollView>
    </Section>
  );
}

/**
 * Works like `ForYou`, but reads another field of the answer and shows a description beside the
 * cover. The 3 in the request and the '3' for `MoreCourses` lead to the same kind of
 * recommendation, so they should change together.
 */
function Handpicked() {
  const answer = useSection(() => getGoodsRecomd(3));
  const goods = answer.value === undefined ? PLACEHOLDERS : (answer.value?.handpickRecomdList ?? []);
  return (
    <Section answer={answer} title="精选好课" more={() => go.open('MoreCourses', { type: '3' })}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[styles.shelf, styles.wide]}
      >
        {goods.map((item) => (
          <Touch
            key={`${item.goodsType} ${item.goodsId}`}
            style={styles.handpicked}
            onPress={() => openGoods(item)}
          >
            <CoverRow
              url={item.goodsPicUrl}
              mark={goodsKind(item.goodsType) === 'package' && 'package'}
              style={styles.cover}
              title={item.goodsName}
            >
              <Text numberOfLines={3} style={styles.describes}>
                {item.describes}
              </Text>
            </CoverRow>
          </Touch>
        ))}
      </ScrollView>
    </Section>
  );
}

/**
 * Mixes adverts with articles. The keys are positions in the full list, not in the visible one:
 * when row 2 is hidden, row 3 keeps the key 3 and its cell isn't reused for another row.
 */
function Highlights() {
  const answer = useSection(getGoodsHighlights);
  const rows = answer.value ?? [];
  // Without a limit every row shows at once, so hiding an advert only shortens the list.
  const { shown, hide } = useHideAdverts(rows, Infinity);
  return (
    <Section
      answer={answer}
      title="精彩看点"
      more={() => go.tab('Watch')}
      banner={<Adverts space="16" bottom={15} />}
    >
      <View style={styles.rows}>
        {shown.map((row) =>
          isAdvert(row) ? (
            <AdvertRow key={rows.indexOf(row)} advert={row} onHide={() => hide(row)} />
          ) : (
            <Reading key={rows.indexOf(row)} item={row as InformationItem} />
          ),
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  // Wide enough for four cards per row.
  shelf: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    width: 664,
    gap: 12,
    columnGap: 10,
    paddingHorizontal: 15,
  },
  wide: { width: 1308 },
  card: { width: COVER.width, height: COVER.height + 42 },
  handpicked: { width: 2 * COVER.width + 10 },
  cover: COVER,
  describes: { flex: 1, marginTop: 4, fontSize: 12, lineHeight: 18, color: colors.secondary },
  rows: { gap: 20, paddingHorizontal: 15, paddingBottom: 20 },
});
