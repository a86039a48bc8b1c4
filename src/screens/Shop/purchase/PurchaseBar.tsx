/*
 * Draws the bar at the bottom of a package page: an optional banner, then prices or the group
 * shortcut, then the buttons. It decides nothing about the sale itself, as texts and actions
 * arrive ready-made in the Bar props and a press goes back through onAction. `kind` selects the
 * look, with a group bar getting buttons that carry their own prices.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Price } from '@/components/Price';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useCountdown } from '@/shell/useNow';
import type { PackageDetails } from '../package/usePackage';
import { clockParts } from '../sales/clock';
import type { Bar, BarAction, BarButton, BarKind } from './bars';

/**
 * A component of its own, so each tick of the countdown redraws this text and not the whole bar.
 */
const SaleClock = ({ until }: { until: number }) => (
  <Text style={[styles.bannerText, styles.clock]}>{clockParts(useCountdown(until)).join(':')}</Text>
);

/**
 * The font size is 120 divided by the number of characters, at most 20. A price of 19.9 would give
 * 30 and is held at 20, while 12345.67 with its eight characters gets 15.
 */
function Prices({ details, hidesBasePrice, showsUnit }: Omit<Bar, 'buttons'> & Pick<Props, 'details'>) {
  const { goodsMoney, basePrice } = details;
  // Beside two buttons, a narrow phone has room for six large characters.
  const fontSize = Math.min(20, Math.floor(120 / String(goodsMoney).length));
  return (
    <View style={styles.prices}>
      <View style={layout.row}>
        <Price fontSize={fontSize}>{goodsMoney}</Price>
        {showsUnit && (
          <Text numberOfLines={1} style={styles.unit}>
            Quoricoin
          </Text>
        )}
      </View>
      {!hidesBasePrice && (
        <Text numberOfLines={1} style={styles.base}>
          <Text style={[styles.base, styles.struck]}>{basePrice}</Text> Quoricoin
        </Text>
      )}
    </View>
  );
}

/**
 * What purchaseBar supplies for a button, plus what its place in the bar adds.
 */
interface ButtonProps extends BarButton {
  isMain: boolean;
  onPress: () => void;
}

/**
 * The group bar's button, with the price above the label so that two offers can be compared. The
 * main one is filled and therefore turns its texts white.
 */
const PricedButton = ({ label, price, isMain, onPress }: ButtonProps) => (
  <Touch style={[styles.priced, isMain && styles.pricedMain]} onPress={onPress}>
    <Price size={13} color={isMain ? colors.white : colors.money}>
      {price}
    </Price>
    <Text style={[styles.pricedLabel, isMain && { color: colors.white }]}>{label}</Text>
  </Touch>
);

interface Props extends Bar {
  kind: BarKind;
  details: PackageDetails;
  /** The action whose request is running. */
  busy?: BarAction['type'];
  /**
   * Receives the pressed button's action unchanged; carrying it out is the parent's task.
   */
  onAction: (action: BarAction) => void;
  onMyGroups: () => void;
}

/**
 * Bar fields not named here collect in `prices` and go to Prices, so a new price option needs no
 * change in this list.
 */
export function PurchaseBar({
  kind,
  details,
  banner,
  buttons,
  busy,
  onAction,
  onMyGroups,
  ...prices
}: Props) {
  // Used by the plain buttons; the priced ones of a group bar have their own colours.
  const color = kind === 'buy' || kind === 'enterprise' ? colors.blue : colors.money;
  return (
    <View>
      {!!banner && (
        <View style={styles.banner}>
          <Text numberOfLines={1} style={styles.bannerText}>
            {banner}
          </Text>
          {kind === 'flash' && <SaleClock until={details.saleEndsAt} />}
        </View>
      )}
      <BottomBar style={styles.bar}>
        {kind === 'group' ? (
          <Touch style={styles.myGroups} onPress={onMyGroups}>
            <Image source={images.base.group} style={styles.icon} />
            <Text style={styles.myGroupsText}>我的拼团</Text>
          </Touch>
        ) : (
          <Prices details={details} {...prices} />
        )}
        {buttons.map((button, index) => {
          // The last button is the main one, and a single button is main too. Purchase relies on
          // the same order when it takes the last button's action for joining a group.
          const isMain = index === buttons.length - 1;
          // Passes the action alone. Handing onAction over directly would add the press event as a
          // second argument, which `run` would take for a group id.
          const onPress = () => onAction(button.action);
          // Labels serve as keys, so they must differ within a bar. Beside another button, a plain
          // one is at least 27% of the screen wide, about 101 on a width of 375; alone it is at
          // least 140.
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
 * Shared by the banner and the group bar's secondary button.
 */
const TINT = '#FFF3EC';

/**
 * Digits of equal width keep the clock from shifting as it counts. The priced button's radius of
 * 22 is half its height of 44, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  banner: {
    ...layout.row,
    justifyContent: 'center',
    gap: 8,
    height: 28,
    paddingHorizontal: 15,
    backgroundColor: TINT,
  },
  bannerText: { flexShrink: 1, fontSize: 12, color: colors.money },
  clock: { ...Theme.Semibold, fontSize: 14, fontVariant: ['tabular-nums'] },
  bar: { gap: 8 },
  prices: { flex: 1, justifyContent: 'center', height: 44 },
  unit: { flexShrink: 1, marginTop: 4, marginLeft: 4, fontSize: 11, color: colors.money },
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
