/*
 * Builds the pieces that show a shop: its joined address, its opening hours, a line of distance
 * and address, and a row that pairs the name with ways to reach the shop. ShopRow shows how they
 * fit: it formats the distance with setMorKm and the address with addressOf, hands both to
 * PlaceLine, and places that line inside ContactRow. Navigation is left to the caller through
 * route.onPress, while the phone control dials by itself.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { dial } from '@/components/dial';
import type { ShopRecord } from '@/services/life';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { setMorKm } from './distance';

/**
 * Absent parts leave no gap, because join writes null and undefined as empty text: ['A',
 * undefined, 'C', 'D'] gives 'ACD'.
 */
export const addressOf = ({ province, city, counties, address }: ShopRecord) =>
  [province, city, counties, address].join('');

export const OpeningHours = ({ shop }: { shop: Pick<ShopRecord, 'startTime' | 'endTime'> }) => (
  <Text style={styles.note}>
    营业时间：{shop.startTime}~{shop.endTime}
  </Text>
);

interface PlaceLineProps {
  /**
   * Finished text, not metres, so that ShopRow can put a sign before it: 1500 metres arrive here
   * as "<1.50km".
   */
  distance: string;
  address: string;
  /**
   * Left out, the address wraps over as many lines as it needs; ShopRow passes 1 to keep its rows
   * equally high.
   */
  lines?: number;
}

export const PlaceLine = ({ distance, address, lines }: PlaceLineProps) => (
  <View style={styles.place}>
    <Image source={images.car.place_icon} style={styles.pin} />
    <Text style={styles.distance}>{distance}</Text>
    <Text numberOfLines={lines} style={[styles.note, layout.fill]}>
      {address}
    </Text>
  </View>
);

interface ControlProps {
  icon: ImageSourcePropType;
  text: string;
  /**
   * What a screen reader announces instead of the visible text, which may be a bare distance such
   * as "250m".
   */
  label: string;
  onPress: () => void;
}

const Control = ({ icon, text, label, onPress }: ControlProps) => (
  <Touch aria-label={label} style={styles.control} onPress={onPress}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.caption}>{text}</Text>
  </Touch>
);

interface ContactRowProps {
  shop: Pick<ShopRecord, 'shopName' | 'shopPhone'>;
  /** Makes the name the page's heading. */
  isHeading?: boolean;
  /** Adds the navigation control. */
  route?: { distance?: number | null; onPress: () => void };
  /** The line below the name. */
  children: ReactNode;
}

/** A shop's name with the controls that reach it. */
export const ContactRow = ({
  shop: { shopName, shopPhone },
  isHeading,
  route,
  children,
}: ContactRowProps) => (
  <View style={styles.contact}>
    <View style={styles.about}>
      <Text role={isHeading ? 'heading' : undefined} style={[styles.name, isHeading && styles.heading]}>
        {shopName}
      </Text>
      {children}
    </View>
    {route && (
      <Control
        icon={images.car.icon_daohang}
        text={setMorKm(route.distance)}
        label="导航"
        onPress={route.onPress}
      />
    )}
    <View style={styles.divider} />
    <Control
      icon={images.car.icon_phone}
      text="电话"
      label={`电话：${shopName ?? ''}`}
      onPress={() => dial(shopPhone, 'tel: ')}
    />
  </View>
);

/** One of a merchant's shops. */
export const ShopRow = ({ shop }: { shop: ShopRecord }) => (
  <View style={styles.shop}>
    <ContactRow shop={shop}>
      <PlaceLine distance={`<${setMorKm(shop.distance)}`} address={addressOf(shop)} lines={1} />
    </ContactRow>
  </View>
);

/**
 * The pin is centred on the first line of text: 2 of margin, 13 of icon and 2 left over make the
 * line height of 17 that note and distance share.
 */
const styles = StyleSheet.create({
  note: { fontSize: 12, lineHeight: 17, color: colors.secondary },
  place: { flexDirection: 'row', gap: 4 },
  pin: { width: 13, height: 13, marginTop: 2 },
  distance: { fontSize: 12, lineHeight: 17 },
  control: { ...layout.centred, gap: 3, minWidth: 32, minHeight: 44 },
  icon: { width: 22, height: 22 },
  caption: { fontSize: 11, color: colors.secondary },
  contact: { ...layout.row, gap: 10, paddingVertical: 10 },
  about: { flex: 1, gap: 6 },
  name: { fontSize: 15, color: colors.title },
  heading: { ...Theme.Semibold, fontSize: 18, lineHeight: 25 },
  divider: { width: 1, height: 28, backgroundColor: colors.line },
  shop: { marginHorizontal: px2dp(15), borderTopWidth: 1, borderTopColor: colors.line },
});
