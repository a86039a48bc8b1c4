/*
 * Stacks its children in a rounded box inset from both screen edges, under a title line that is
 * left out when no `title` is given; the top margin separates successive panels.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

/** A white card on the grey pages of orders. */
export const Panel = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.panel}>
    {title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  panel: {
    marginTop: 10,
    marginHorizontal: px2dp(15),
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: colors.white,
  },
  title: { ...Theme.Semibold, marginVertical: 8, fontSize: 15, color: colors.title },
});
