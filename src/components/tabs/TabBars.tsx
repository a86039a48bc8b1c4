/*
 * Provides four looks for the tab bar of a tab view. Two scroll sideways and are built on
 * `TabStrip`, which passes each label and its chosen state to callbacks for style and content; the
 * other two divide the full width equally. The bars keep no state: the active index comes in as a
 * prop, and a press goes back through `goToPage`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Badge } from '@/components/Badge';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { Strip } from './Strip';
import type { TabBarProps } from './TabView';

/**
 * The props that make a pressable act as a tab, shared by all the bars so that role, selected
 * state and press behave alike. `as const` keeps the role as the literal 'tab' instead of a plain
 * string.
 */
const tab = (index: number, { active, goToPage }: TabBarProps) =>
  ({ role: 'tab', 'aria-selected': index === active, onPress: () => goToPage(index) }) as const;

interface TabStripProps extends TabBarProps {
  /** The style of the row of tabs. */
  row: ViewStyle;
  /**
   * Styles the pressable around a tab, while `children` fills it. Both are called for each tab on
   * every render, so a change of the active tab restyles the old one and the new one.
   */
  tabStyle: (label: string, chosen: boolean) => StyleProp<ViewStyle>;
  children: (label: string, chosen: boolean) => ReactNode;
}

/** Tabs that scroll sideways and keep the active one in view. */
export const TabStrip = ({ row, tabStyle, children, ...props }: TabStripProps) => (
  <Strip
    role="tablist"
    keys={props.labels}
    chosen={props.active}
    style={styles.strip}
    contentContainerStyle={row}
  >
    {(index) => {
      // The index is in range because `Strip` counts through `keys`, which are these same labels.
      // As keys they must also be unique.
      const [label, chosen] = [props.labels[index]!, index === props.active];
      return (
        <Pressable {...tab(index, props)} style={tabStyle(label, chosen)}>
          {children(label, chosen)}
        </Pressable>
      );
    }}
  </Strip>
);

/**
 * Picks between two fixed tab widths by character count: 目录 has two and gets a tab 45 wide with a
 * line of 30, while 评价(12) has six and gets 95 with a line of 68.
 */
const isWide = (label: string) => label.length > 2;

/** The active label is larger and has a short blue underline. */
export const UnderlineTabBar = (props: TabBarProps) => (
  <TabStrip
    {...props}
    row={styles.loose}
    tabStyle={(label) => [styles.large, { width: isWide(label) ? 95 : 45 }]}
  >
    {(label, chosen) => (
      <>
        <Text style={chosen ? styles.largeChosen : styles.largeLabel}>{label}</Text>
        <View style={[styles.largeLine, chosen && { width: isWide(label) ? 68 : 30 }]} />
      </>
    )}
  </TabStrip>
);

/** Pills, the active one blue. */
export const HomeUnderlineTabBar = (props: TabBarProps) => (
  <TabStrip
    {...props}
    row={styles.pills}
    tabStyle={(_, chosen) => [styles.pill, chosen && styles.pillChosen]}
  >
    {(label, chosen) => <Text style={chosen && styles.white}>{label}</Text>}
  </TabStrip>
);

/** Equal tabs that differ by weight and size. */
export const PlainTabBar = ({ secondText, ...props }: TabBarProps) => (
  <View role="tablist" style={[styles.equal, { height: 50 }]}>
    {props.labels.map((label, index) => (
      <Pressable key={label} {...tab(index, props)} style={[layout.fill, layout.centred]}>
        <Text
          style={[styles.plain, index === props.active && [Theme.Semibold, !secondText && { fontSize: 20 }]]}
        >
          {label}
        </Text>
      </Pressable>
    ))}
  </View>
);

/** Equal tabs, the active one with a short blue underline. */
export const BadgeTabBar = ({ badges, ...props }: TabBarProps) => (
  <View role="tablist" style={[styles.equal, { height: 45 }, badges && { paddingHorizontal: 14 }]}>
    {props.labels.map((label, index) => {
      const chosen = index === props.active;
      // No badges, or none for this label, counts as 0 and draws nothing. 99 is shown as it is,
      // 100 as 99+. The badge starts at the tab's middle plus 7.5 per character, half of the font
      // size of 15, so for a label of full-width characters it begins at the label's right edge.
      const count = badges?.[label] ?? 0;
      return (
        <Pressable
          key={label}
          {...tab(index, props)}
          style={[layout.fill, layout.centred, badges && styles.belowBadges]}
        >
          <Text style={[styles.badged, chosen && styles.badgedChosen]}>{label}</Text>
          <View style={[styles.badgedLine, chosen && { backgroundColor: colors.deepBlue }]} />
          {count > 0 && (
            <Badge
              value={count > 99 ? '99+' : count}
              style={[styles.badge, { marginLeft: label.length * 7.5 }]}
            />
          )}
        </Pressable>
      );
    })}
  </View>
);

/**
 * Both underlines keep their height when a tab isn't chosen, one by a width of 0 and the other by
 * having no colour, so the line's space doesn't come and go with the choice. `flexGrow: 0` stops
 * the strip from taking the free height that a scroll view would otherwise fill.
 */
const styles = StyleSheet.create({
  loose: { paddingLeft: 10, gap: 5 },
  large: { alignItems: 'center', justifyContent: 'flex-end', height: px2dp(50), paddingBottom: 6 },
  largeLabel: { ...Theme.Medium, fontSize: 17 },
  largeChosen: { ...Theme.Semibold, fontSize: 19, color: colors.title },
  largeLine: { width: 0, height: 4, marginTop: 3, borderRadius: 2, backgroundColor: colors.deepBlue },
  strip: { flexGrow: 0 },
  pills: { gap: 10, paddingHorizontal: 15 },
  pill: {
    ...layout.centred,
    height: px2dp(27),
    paddingHorizontal: px2dp(15),
    borderRadius: px2dp(14),
    backgroundColor: '#EBEBEB',
  },
  pillChosen: { backgroundColor: colors.blue },
  white: { color: colors.white },
  equal: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  plain: { fontSize: 16 },
  badged: { fontSize: 15, color: '#838287' },
  badgedChosen: { ...Theme.Semibold, color: colors.deepBlue },
  badgedLine: { width: 20, height: 3, marginTop: 5, borderRadius: 2 },
  // Narrow tabs have no room beside their labels.
  belowBadges: { paddingTop: 10 },
  badge: { position: 'absolute', top: 0, left: '50%' },
});
