/*
 * Draws an account card in two parts: a coloured head with the label, total, buttons and note, and
 * a plain foot for the figures. The variant picks the head's image and colours, and the caller
 * supplies texts that are already formatted. `Figure` is made for the foot: its half width is what
 * puts two in a row, and it can hold a button of its own.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Panel } from './WalletPage';

/**
 * `textColor` is for text on the background image, `accent` for button titles on white.
 * `Props.variant` is derived from these keys, so a new entry here is at once a valid variant.
 */
const VARIANTS = {
  cash: { background: images.video.bg_asset, textColor: colors.white, accent: '#2F7DF0' },
  coins: { background: images.video.bg_coin, textColor: '#6B3D08', accent: '#A85E08' },
  company: { background: images.mine.bg_company, textColor: colors.white, accent: '#21406F' },
};

interface Props {
  variant: keyof typeof VARIANTS;
  label: string;
  /**
   * Its length sets the type size: "¥1234.56" has 8 characters and keeps the large type,
   * "¥12345.67" has 9 and gets the smaller one. Any currency sign counts towards the length.
   */
  amount: string;
  /**
   * Null, undefined and an empty string all leave the line out.
   */
  note?: string | null;
  /** Buttons by their titles. */
  actions?: Record<string, () => void>;
  /** The foot of the card; `Figure`s go two to a row. */
  children?: ReactNode;
}

/** An account's total, above the figures that belong to it. */
export function BalanceCard({ variant, label, amount, note, actions, children }: Props) {
  const { background, textColor, accent } = VARIANTS[variant];
  // The image is the head's first child so that the text and buttons are painted over it. Action
  // titles serve as React keys too, and the buttons follow the order in which the caller wrote
  // them.
  return (
    <Panel flush>
      <View style={styles.head}>
        <Image source={background} style={layout.cover} />
        <Text style={[styles.label, { color: textColor }]}>{label}</Text>
        <View style={styles.total}>
          {variant === 'coins' && <Image source={images.mine.coin_large} style={styles.coin} />}
          <Text
            numberOfLines={1}
            style={[styles.amount, amount.length > 8 && styles.long, { color: textColor }]}
          >
            {amount}
          </Text>
          {Object.entries(actions ?? {}).map(([title, onPress]) => (
            <Button
              key={title}
              title={title}
              size="small"
              color={colors.white}
              titleStyle={{ color: accent }}
              onPress={onPress}
            />
          ))}
        </View>
        {!!note && (
          <Text numberOfLines={2} style={[styles.note, { color: textColor }]}>
            {note}
          </Text>
        )}
      </View>
      {children && <View style={styles.figures}>{children}</View>}
    </Panel>
  );
}

interface FigureProps {
  label: string;
  /**
   * A node, not just a string, so a field that hasn't loaded can be passed as undefined and leaves
   * the amount blank.
   */
  amount: ReactNode;
  /**
   * Placed beside the amount, and wraps below it when the half-width column is too narrow.
   */
  children?: ReactNode;
}

export const Figure = ({ label, amount, children }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={styles.figureLabel}>{label}</Text>
    <View style={styles.figureRow}>
      <Text style={styles.figureAmount}>{amount}</Text>
      {children}
    </View>
  </View>
);

/**
 * `figure` and `figures` belong together: 50% width in a wrapping row gives two columns, so three
 * figures take two rows. The `minHeight` of `figureRow` holds the line open while an amount is
 * blank.
 */
const styles = StyleSheet.create({
  head: { justifyContent: 'center', gap: 6, minHeight: 104, padding: px2dp(15) },
  label: { fontSize: 13 },
  total: { ...layout.row, gap: 8 },
  coin: { width: 24, height: 24 },
  amount: { ...Theme.Semibold, flex: 1, fontSize: px2dp(30), lineHeight: 40 },
  long: { fontSize: px2dp(24) },
  note: { fontSize: 12, lineHeight: 18, opacity: 0.9 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 6 },
  figure: { width: '50%', paddingVertical: 7, paddingLeft: px2dp(15) },
  figureLabel: { fontSize: 12, color: colors.secondary },
  figureRow: { ...layout.row, flexWrap: 'wrap', columnGap: 8, minHeight: 28, marginTop: 3 },
  figureAmount: { ...Theme.Semibold, fontSize: 17, color: colors.title },
});
