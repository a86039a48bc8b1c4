/*
 * Builds the paged order lists that are split by status. StatusListScreen first asks the server
 * for the statuses of its kind and then hands them to StatusTabs, which makes one list per status.
 * A screen that knows its statuses can use StatusTabs directly, as OrderManagement does.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { colors } from '@/base/theme';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { Screen } from '@/components/Screen';
import { TabbedLists } from '@/components/tabs/TabbedLists';
import { getOrderStatus } from '@/services/goodsOrder';
import type { Answer, Page } from '@/services/request';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';

interface ListProps<Row> {
  fetch: (limit: number, page: number, status: Code) => Promise<Answer<Page<Row>>>;
  cell: (order: Row) => ReactElement;
}

interface TabsProps<Row> extends ListProps<Row> {
  statuses: { key: Code; value: string }[];
  /**
   * Reaches each tab, together with cell, through the rest properties.
   */
  reloadKey?: number;
}

/** "全部" and one tab per status, each with its paged orders. */
export const StatusTabs = <Row,>({ statuses, fetch, ...list }: TabsProps<Row>) => (
  <TabbedLists
    fixed
    tabs={[{ key: '', value: '全部' }, ...statuses].map(({ key, value }) => ({
      ...list,
      label: value,
      style: styles.list,
      // Binds the tab's key, so that the list has to give just the page: page 2 of the tab with
      // key 1 calls fetch(10, 2, 1), ten orders at a time.
      fetch: (page: number) => fetch(10, page, key),
    }))}
  />
);

/** The `orderType` by which each list asks for its statuses. */
const STATUS_TYPES = { PurchaseOrder: 1, AdvertisingOrder: 2, MarketOrder: 3, PromotionOrder: 3 };

interface ScreenProps<Row> extends ListProps<Row> {
  /**
   * Picks the status type and also names the page for MedalFloatIaImage.
   */
  route: keyof typeof STATUS_TYPES;
  title: string;
}

/** The orders of one kind, under the statuses that the server names. */
export function StatusListScreen<Row>({ route, title, ...list }: ScreenProps<Row>) {
  // MarketOrder and PromotionOrder both ask with 3 and so get their statuses by the same request.
  const answer = useAnswer(() => getOrderStatus(STATUS_TYPES[route]));
  return (
    <Screen title={title}>
      <Answered answer={answer}>{(statuses) => <StatusTabs statuses={statuses} {...list} />}</Answered>
      <MedalFloatIaImage page={route} />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { backgroundColor: colors.ground } });
