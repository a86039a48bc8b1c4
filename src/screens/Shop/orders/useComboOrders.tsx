/*
 * Builds the list of package orders and its checkout, and returns the list apart from the dialogs
 * so that a screen can place each. Paying starts from a cell; a cancellation emits
 * `ordersChanged`, which makes the list fetch again.
 */
import { emit } from '@/base/events';
import { OrderCell } from '@/components/cells/orders';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { AutoFlatList } from '@/components/lists/PagedList';
import { getOrderApiListPage } from '@/services/companyOrder';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { useCancelOrder } from './useCancelOrder';

const ALL_STATES = -2;

/**
 * The same event reloads the lists of `MyOrder` and an open `MyOrderDetail`.
 */
const reloadList = () => emit('ordersChanged');

/** The older list of package orders. Its `dialogs` go last in the screen, so that they also cover a tab bar. */
export function useComboOrders() {
  const { start, dialogs } = useCoinCheckout();
  const cancel = useCancelOrder(reloadList);
  const list = (
    <AutoFlatList
      fetchData={(page) => pageOf(getOrderApiListPage(10, page, ALL_STATES))}
      reloadOn={['ordersChanged']}
      keyExtractor={({ orderNo }) => orderNo}
      renderItem={({ item }) => (
        <OrderCell
          item={item}
          onPress={start}
          cancelBtn={cancel}
          detailBtn={({ comboId }) => go.open('PackageDetail', { comboId })}
        />
      )}
    />
  );
  return { list, dialogs };
}
