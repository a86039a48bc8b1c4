/*
 * Shows the service orders and the package orders as two tabs of one screen. Both payment hooks
 * are called here, above the tabs, so their dialogs can be rendered after `TabView` and a
 * payment's state does not belong to a single tab's page. The device's position is just handed on
 * to the service orders.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Screen } from '@/components/Screen';
import { UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { locator } from '@/platform/locator';
import type { Position } from '@/services/life';
import { useOnMount } from '@/shell/useOnMount';
import { ServeOrderList } from './ServeOrderList';
import { useComboOrders } from './useComboOrders';
import { useServiceOrderPayment } from './useServiceOrderPayment';

/** Sends the `Orders` screen's opening event when this tab first mounts. */
function PackageTab({ children }: { children: ReactNode }) {
  useOnMount(() => track('Orders'));
  return children;
}

export default function AllOrder() {
  const packages = useComboOrders();
  const payment = useServiceOrderPayment();
  const [position, setPosition] = useState<Position>({ latitude: '', longitude: '' });
  // A string answer is not a position, so it leaves the empty coordinates in place; the tabs are
  // rendered without waiting for the answer.
  useEffect(() => {
    void locator.current().then((found) => typeof found !== 'string' && setPosition(found));
  }, []);

  return (
    <Screen title="我的订单">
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
    </Screen>
  );
}
