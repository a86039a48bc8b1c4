/*
 * Shows the orders of every category in one searchable list, with category chips above status
 * tabs. Typing changes just the draft text; submitting, leaving the field, clearing it or choosing
 * a chip moves it into the filter. The tabs request their pages with that filter, and reloadKey
 * tells them of a new search.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { Chips } from '@/components/categories/Chips';
import { SearchBar } from '@/components/search/SearchBar';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import { getIntegrateOrderListPage, type IntegrateOrder } from '@/services/companyOrder';
import { getOrderCategoryList } from '@/services/userCompany';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { useFilter } from '@/shell/useFilter';
import { categoryOf } from './categories';
import { statusText } from './codes';
import { PartiesCard } from './parts';
import { StatusTabs } from './StatusLists';

/**
 * These tabs are fixed here, while StatusListScreen asks the server for its own. The key is what
 * the list request receives as status.
 */
const STATUSES = ['1', '2', '3', '4'].map((key) => ({ key, value: statusText(key) }));
/**
 * Shaped like a category from the server, so that it can stand first among the chips.
 */
const ALL = { orderCategory: '' as Code, orderCategoryName: '全部' };

function card(order: IntegrateOrder) {
  // Categories 1 to 4 open their own detail screen. Any other code has no open, so the tap goes to
  // OrderManagementDetail, which loads the composite order by its number. Category 2, for example,
  // counts 广告位数量 and opens AdvertisingOrderDetail.
  const { quantityLabel, open } = categoryOf(order.orderCategory);
  return (
    <PartiesCard
      order={order}
      number={order.orderNo}
      kind={['订单类别', order.orderCategoryName]}
      quantity={[quantityLabel, order.demandNum]}
      totalLabel="成交金额："
      onPress={() => (open ? open(order) : go.open('OrderManagementDetail', { orderNo: order.orderNo }))}
    />
  );
}

export default function OrderManagement() {
  const answer = useAnswer(getOrderCategoryList, { fallback: [] });
  // The draft in the field, which may differ from filter.text until the next search. Choosing a
  // chip searches with the draft too, so the field and the list agree afterwards.
  const [typed, setTyped] = useState('');
  // One filter for all tabs.
  const [filter, setFilter, reloadKey] = useFilter({ text: '', category: ALL.orderCategory });
  // Leaving out category keeps the chosen one. The ?? falls back on null and undefined alone, so a
  // falsy code such as 0 would still count as a choice.
  const search = (text: string, category?: Code) =>
    setFilter({ text, category: category ?? filter.category });
  // Reloading for an unchanged text would take a row away from under the tap that left the field.
  const endTyping = () => {
    // With "ab" typed and "a" in the filter this searches for "ab"; once the filter holds "ab",
    // another blur or keyboard hide does nothing.
    if (typed !== filter.text) search(typed);
  };
  // Android's back key hides the keyboard without blurring the field.
  useKeyboardHide(endTyping);

  return (
    <View style={styles.page}>
      <SearchBar
        clearable
        placeholder="搜索我的订单"
        returnKeyType="search"
        text={typed}
        onChange={setTyped}
        onClear={() => search('')}
        onSubmitEditing={() => search(typed)}
        onBlur={endTyping}
      >
        <View style={styles.margin} />
      </SearchBar>
      <Answered answer={answer}>
        {(categories) => (
          <>
            <View style={styles.chips}>
              <Chips
                items={[ALL, ...categories].map((one) => ({
                  id: one.orderCategory,
                  label: one.orderCategoryName,
                }))}
                chosen={filter.category}
                onChoose={({ id }) => search(typed, id)}
              />
            </View>
            <StatusTabs
              statuses={STATUSES}
              reloadKey={reloadKey}
              fetch={(limit, page, status) =>
                getIntegrateOrderListPage(limit, page, filter.text, status, filter.category)
              }
              cell={card}
            />
          </>
        )}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.white },
  margin: { width: 15 },
  chips: { height: 44 },
});
