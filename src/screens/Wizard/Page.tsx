import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Empty } from '@/components/Empty';
import { NavBar } from '@/components/NavBar';

export const TITLE = '组合套餐';

interface Props {
  title?: string;
  /** At the right of the title bar. */
  right?: ReactNode;
  children: ReactNode;
}

export const Page = ({ title = TITLE, right, children }: Props) => (
  <View style={styles.page}>
    <NavBar title={title} rightElement={right} />
    {children}
  </View>
);

/** Replaces a screen that was opened without what the steps before it hand over. */
export const NothingChosen = ({ title }: { title?: string }) => (
  <Page title={title}>
    <Empty message="请先选择套餐模版和课程" />
  </Page>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
