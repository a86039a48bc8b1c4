/*
 * Draws the white panels of the personal centre: the entry grid, the two feature cards and the
 * banner for organisations. They keep no state; entries and counts come in as props or from
 * `entries`, and taps end in `openEntry`. All three start from the `panel` style, which sets their
 * shared margins and rounded corners.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Badge } from '@/components/Badge';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { CARDS, type MineEntry, openEntry } from './entries';

/**
 * A count of 10 gives '9+', 9 gives '9', and 0 gives an empty text, which means no badge. A
 * missing count falls back to 0, and NaN fails both comparisons, so an answer that hasn't arrived
 * shows nothing.
 */
const badgeText = (count = 0) => (count > 9 ? '9+' : count > 0 ? String(count) : '');

interface GridProps {
  entries: MineEntry[];
  /** Counts by the name of their entry. */
  badges?: Record<string, number | undefined>;
}

export const EntryGrid = ({ entries, badges }: GridProps) => (
  <View style={[styles.panel, styles.grid]}>
    {entries.map((entry) => {
      // A fixed tag wins over a count, so 活动中心 shows 热门 whatever `badges` holds. The text is also
      // read out after the name, as in '我的订单 7'; without a badge, `trim` leaves the bare name as
      // the label.
      const badge = entry.tag ?? badgeText(badges?.[entry.name]);
      return (
        <Touch
          key={entry.name}
          aria-label={`${entry.name} ${badge}`.trim()}
          style={styles.cell}
          onPress={() => openEntry(entry)}
        >
          <Image source={entry.icon} style={styles.icon} />
          <Text style={styles.label}>{entry.name}</Text>
          {!!badge && <Badge value={badge} style={styles.badge} />}
        </Touch>
      );
    })}
  </View>
);

/**
 * Only cards after the first get the `rule` style, so the line stands between the cards and not at
 * the outer edge.
 */
export const FeatureCards = () => (
  <View style={[styles.panel, styles.cards]}>
    {CARDS.map(({ title, subtitle, picture, open }, index) => (
      <Touch key={title} style={[styles.card, index > 0 && styles.rule]} onPress={open}>
        <View>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.subtitle}>{subtitle}</Text>
        </View>
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </Touch>
    ))}
  </View>
);

export const OrganisationBanner = () => (
  <Touch
    style={[styles.panel, styles.banner]}
    onPress={() => openEntry({ to: { route: 'EnterpriseCourse' } })}
  >
    <ImageBackground
      source={images.mine.organisation_banner}
      imageStyle={layout.cover}
      style={styles.bannerPicture}
    >
      <Text style={[styles.title, styles.white]}>企业课程采购</Text>
      <Text style={[styles.subtitle, styles.white]}>为员工批量选购安全课程</Text>
    </ImageBackground>
  </Touch>
);

/**
 * Cells of 25% put four entries in a row. Icon, gap and label add up to 40 + 6 + 16 = 62, so
 * centred content begins 31 above the middle of the cell. The badge begins 37 above it and is 18
 * high, which places it 6 over the icon's top edge; 8 to the right of the middle, it overlaps the
 * icon's right corner at any cell width. Changing one of these sizes means adjusting the badge
 * margins.
 */
const styles = StyleSheet.create({
  panel: { marginTop: 12, marginHorizontal: 15, borderRadius: 12, backgroundColor: colors.white },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 4 },
  cell: { ...layout.centred, width: '25%', aspectRatio: 1, gap: 6 },
  icon: { width: 40, height: 40 },
  label: { fontSize: 12, lineHeight: 16 },
  badge: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    minWidth: 18,
    height: 18,
    marginTop: -37,
    marginLeft: 8,
    // Lets the text reach beyond a narrow cell instead of wrapping.
    marginRight: -10,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 9,
  },
  cards: { flexDirection: 'row', paddingVertical: 14 },
  card: { ...layout.row, flex: 1, justifyContent: 'space-between', paddingHorizontal: px2dp(13) },
  rule: { borderLeftWidth: 1, borderLeftColor: colors.line },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  subtitle: { marginTop: 3, fontSize: 12, color: colors.secondary },
  picture: { width: px2dp(44), height: px2dp(44) },
  banner: { overflow: 'hidden' },
  bannerPicture: { justifyContent: 'center', height: px2dp(64), paddingLeft: 16 },
  white: { color: colors.white },
});
