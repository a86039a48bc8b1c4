import { View } from 'react-native';
import { layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { useComboOrders } from './useComboOrders';

export default function Orders() {
  const { list, dialogs } = useComboOrders();
  return (
    <View style={layout.fill}>
      <NavBar title="我的订单" />
      {list}
      {dialogs}
    </View>
  );
}
