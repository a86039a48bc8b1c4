/*
 * Shows a short preview of two lists, purchased goods and recommended packages, each under a
 * heading that opens the full list. The two requests are answered separately, so one section can
 * show its rows while the other still waits or has failed. Cards and cart button come from the
 * same `useCatalogue` call, so adding a package here updates the count in the title bar.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { layout, px2dp, Theme } from '@/base/theme';
import { SectionHead } from '@/components/cells/SectionHead';
import { Screen } from '@/components/Screen';
import { getCompanyListPage } from '@/services/combo';
import { getOrderGoodsListPage } from '@/services/purchaseOrder';
import type { Page } from '@/services/request';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { ReleaseRecordLink, purchasedRow } from './parts';
import { useCatalogue } from './useCatalogue';

const ENTERPRISE_SECTION = 1;
/**
 * Used both as the page size asked for and as the limit of the slices below, so a longer page from
 * the server still shows no more than this.
 */
const SHOWN = { purchased: 3, recommended: 6 };
/**
 * Both sections call `rows.slice`, so an answer has to bring its rows.
 */
const HAS_ROWS = { requires: ({ rows }: Page) => rows };

export default function EnterpriseCourse() {
  // The section goes out as `payType` with each package that a card adds to the cart.
  const { cartButton, card } = useCatalogue(ENTERPRISE_SECTION);
  const recommended = useAnswer(() => getCompanyListPage(SHOWN.recommended, 1, false), HAS_ROWS);
  const purchased = useAnswer(() => getOrderGoodsListPage(SHOWN.purchased, 1), HAS_ROWS);
  return (
    <Screen
      title="企业定制课"
      rightElement={
        <View style={styles.links}>
          <ReleaseRecordLink beforeCart />
          {cartButton}
        </View>
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <SectionHead title="已采购" more={() => go.open('EnterpriseCourseListView')} />
        <Answered answer={purchased}>
          {({ rows }) => rows.slice(0, SHOWN.purchased).map(purchasedRow)}
        </Answered>
        <SectionHead title="推荐套餐" more={() => go.open('QiyeCourse')} />
        <Answered answer={recommended}>
          {({ rows }) => <View style={styles.grid}>{rows.slice(0, SHOWN.recommended).map(card)}</View>}
        </Answered>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Wider than its side of the title bar, so it grows leftwards.
  links: { ...layout.row, position: 'absolute', right: 0, width: 106, justifyContent: 'flex-end' },
  content: { paddingBottom: Theme.bottomBarHeight },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: px2dp(15),
  },
});
