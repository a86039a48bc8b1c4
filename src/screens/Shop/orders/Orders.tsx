/*
 * Shows the list from `useComboOrders` as a screen, with its dialogs after it.
 */
import { Screen } from '@/components/Screen';
import { useComboOrders } from './useComboOrders';

export default function Orders() {
  const { list, dialogs } = useComboOrders();
  return (
    <Screen title="我的订单">
      {list}
      {dialogs}
    </Screen>
  );
}
