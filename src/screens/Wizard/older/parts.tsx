/*
 * Holds the small pieces that the neighbouring screens share: a count of picks, a bottom bar with
 * one button, and a line above a list. They keep no state, so values and handlers come from the
 * screen that uses them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { layout, px2dp } from '@/base/theme';
import { Badge } from '@/components/Badge';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** "已选" with the number of picked courses. */
export const PickCount = ({ count, onPress }: { count: number; onPress?: () => void }) => (
  <Touch aria-label={`已选${count}`} style={styles.pickCount} onPress={onPress}>
    <Text>已选</Text>
    <Badge value={count} />
  </Touch>
);

interface NextBarProps {
  title?: string;
  onPress?: () => void;
  /** Left of the button. */
  children?: ReactNode;
}

/**
 * Alone, the button fills the bar; with children it shrinks to a width of 140 to leave them room.
 */
export const NextBar = ({ title = '下一步', onPress, children }: NextBarProps) => (
  <BottomBar>
    {children}
    <Button title={title} size="large" style={children ? styles.short : layout.fill} onPress={onPress} />
  </BottomBar>
);

/** A line above course rows, aligned with their marks. */
export const ListHead = ({ children }: { children: ReactNode }) => (
  <View style={styles.head}>{children}</View>
);

const styles = StyleSheet.create({
  pickCount: { ...layout.row, justifyContent: 'flex-end', gap: 4, height: 44, paddingHorizontal: px2dp(15) },
  short: { width: 140 },
  head: { ...layout.row, justifyContent: 'space-between', height: 48, paddingHorizontal: px2dp(25) },
});
