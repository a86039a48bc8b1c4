/*
 * Draws the bar at the foot of a package page from a ready-made description: an optional strip of
 * text on top, then prices or the group shortcut, then the buttons. The kind selects the layout
 * and colours, and the buttons carry the actions. The bar sends no requests itself; it passes the
 * pressed button's action to its parent, which reports back through busy.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useCountdown } from '@/shell/useNow';
import type { Bar, BarAction, BarButton, BarKind } from './bars';
import { clockParts } from './clock';
import { CoinAmount } from './parts';
import type { PackageDetails } from './usePackage';

/**
 * A component of its own, so the countdown hook runs only for a flash sale and its updates redraw
 * this text alone, not the whole bar.
 */
const SaleClock = ({ until }: { until: number }) => (
  <Text style={[styles.stripText, styles.clock]}>{clockParts(useCountdown(until)).join(':')}</Text>
);

interface ButtonProps extends BarButton {
  /**
   * Selects white on a filled ground instead of the tinted look.
   */
  isMain: boolean;
  onPress: () => void;
}

const PricedButton = ({ label, price, isMain, onPress }: ButtonProps) => (
  <Touch style={[styles.priced, isMain && styles.pricedMain]} onPress={onPress}>
    <CoinAmount amount={price} size={14} color={isMain ? colors.white : colors.money} />
    <Text style={[styles.pricedLabel, isMain && { color: colors.white }]}>{label}</Text>
  </Touch>
);

interface Props extends Bar {
  kind: BarKind;
  details: PackageDetails;
  /** The action whose request is running. */
  busy?: BarAction['type'];
  /**
   * Receives the action exactly as the button description holds it.
   */
  onAction: (action: BarAction) => void;
  onMyGroups: () => void;
}

/**
 * The two callbacks stay together in handlers, while the other props are taken apart by name.
 */
export function PurchaseBar({ kind, details, strip, hidesBasePrice, buttons, busy, ...handlers }: Props) {
  // Applies to the ordinary buttons; priced buttons of a group set their own colours.
  const color = kind === 'buy' || kind === 'enterprise' ? colors.blue : colors.money;
  return (
    <View>
      {!!strip && (
        <View style={styles.strip}>
          <Text numberOfLines={1} style={styles.stripText}>
            {strip}
          </Text>
          {kind === 'flash' && <SaleClock until={details.saleEndsAt} />}
        </View>
      )}
      <BottomBar style={styles.bar}>
        {kind === 'group' ? (
          <Touch style={styles.myGroups} onPress={handlers.onMyGroups}>
            <Image source={images.base.group} style={styles.icon} />
            <Text style={styles.myGroupsText}>我的拼团</Text>
          </Touch>
        ) : (
          <View style={styles.prices}>
            <CoinAmount amount={details.goodsMoney} size={20} unit={kind === 'flash'} />
            {!hidesBasePrice && (
              <Text numberOfLines={1} style={styles.base}>
                <Text style={[styles.base, styles.struck]}>{details.basePrice}</Text> Quoricoin
              </Text>
            )}
          </View>
        )}
        {buttons.map((button, index) => {
          // The last button is the main one, so the order of the list matters. A single button has
          // index 0 and length 1, which makes it the main one too.
          const isMain = index === buttons.length - 1;
          const onPress = () => handlers.onAction(button.action);
          // Busy is matched by action type, so just the button whose request is running shows it.
          // With two or more buttons each is at least 27% of the screen wide, 108 on a width of
          // 400; a lone one gets 140. Labels serve as keys and must differ within a bar.
          return kind === 'group' ? (
            <PricedButton key={button.label} {...button} isMain={isMain} onPress={onPress} />
          ) : (
            <Button
              key={button.label}
              title={button.label}
              variant={isMain ? 'filled' : 'outline'}
              color={color}
              busy={busy === button.action.type}
              style={{ minWidth: buttons.length > 1 ? Theme.screenWidth * 0.27 : 140 }}
              titleStyle={styles.label}
              onPress={onPress}
            />
          );
        })}
      </BottomBar>
    </View>
  );
}

/**
 * Shared by the strip and the secondary priced button, so both change together.
 */
const TINT = '#FFF3EC';

/**
 * The clock uses tabular digits, which are equally wide, so the text doesn't shift as the seconds
 * change.
 */
const styles = StyleSheet.create({
  strip: {
    ...layout.row,
    justifyContent: 'center',
    gap: 8,
    height: 28,
    paddingHorizontal: 15,
    backgroundColor: TINT,
  },
  stripText: { flexShrink: 1, fontSize: 12, color: colors.money },
  clock: { ...Theme.Semibold, fontSize: 14, fontVariant: ['tabular-nums'] },
  bar: { gap: 8 },
  prices: { flex: 1, justifyContent: 'center', height: 44 },
  base: { fontSize: 11, color: colors.secondary },
  struck: { textDecorationLine: 'line-through' },
  label: { fontSize: 14 },
  myGroups: { alignItems: 'center', marginRight: 6 },
  icon: { width: 22, height: 22 },
  myGroupsText: { marginTop: 2, fontSize: 11 },
  priced: { ...layout.centred, flex: 1, height: 44, borderRadius: 22, backgroundColor: TINT },
  pricedMain: { backgroundColor: colors.money },
  pricedLabel: { fontSize: 12, lineHeight: 16, color: colors.money },
});
