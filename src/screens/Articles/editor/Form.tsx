/*
 * Lets short content fill the screen and long content scroll, with bottom padding of 20 plus the
 * bar's height to keep the last field reachable.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { layout, Theme } from '@/base/theme';

/** The scrolling body of an editor. */
export const Form = ({ children }: { children: ReactNode }) => (
  <ScrollView style={layout.fill} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({ form: { flexGrow: 1, paddingBottom: 20 + Theme.bottomBarHeight } });
