import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { NavBar } from '@/components/NavBar';
import { UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { track } from '@/platform/analytics';
import { useComboOrders } from './useComboOrders';

/** Reports the opening of the tab, once, as the screen of its own does. */
function PackageTab({ children }: { children: ReactNode }) {
  useEffect(() => track('Orders'), []);
  return children;
}

export default function AllOrder() {
  const packages = useComboOrders();
  return (
    <View style={styles.page}>
      <NavBar title="我的订单" />
      <TabView
        Bar={UnderlineTabBar}
        tabs={[
          { label: ' 服务订单', page: <EmptyList /> },
          { label: '套餐订单', page: <PackageTab>{packages.list}</PackageTab> },
        ]}
      />
      {packages.dialogs}
    </View>
  );
}

const styles = StyleSheet.create({ page: { ...layout.fill, backgroundColor: colors.white } });
