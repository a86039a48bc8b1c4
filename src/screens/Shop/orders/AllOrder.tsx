import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { locator } from '@/platform/locator';
import type { Position } from '@/services/life';
import { ServeOrderList } from './ServeOrderList';
import { useComboOrders } from './useComboOrders';
import { useServiceOrderPayment } from './useServiceOrderPayment';

/** Reports the opening of the tab, once, as the screen of its own does. */
function PackageTab({ children }: { children: ReactNode }) {
  useEffect(() => track('Orders'), []);
  return children;
}

export default function AllOrder() {
  const packages = useComboOrders();
  const payment = useServiceOrderPayment();
  const [position, setPosition] = useState<Position>({ latitude: '', longitude: '' });
  useEffect(() => {
    void locator.current().then((found) => typeof found !== 'string' && setPosition(found));
  }, []);

  return (
    <View style={styles.page}>
      <NavBar title="我的订单" />
      <TabView
        Bar={UnderlineTabBar}
        tabs={[
          {
            label: ' 服务订单',
            page: <ServeOrderList {...position} onPay={payment.start} busyOrderNo={payment.busyOrderNo} />,
          },
          { label: '套餐订单', page: <PackageTab>{packages.list}</PackageTab> },
        ]}
      />
      {packages.dialogs}
      {payment.dialogs}
    </View>
  );
}

const styles = StyleSheet.create({ page: { ...layout.fill, backgroundColor: colors.white } });
