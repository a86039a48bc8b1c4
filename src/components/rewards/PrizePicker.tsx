/*
 * Shows a page of prizes in two columns, lets the user select some and hands the selection to the
 * caller. ServiceList fetches the rows and draws each with tile, which reads and updates the
 * selected records held here. The claim button passes these records to onClaim; the claim itself,
 * the busy state and any check of the number selected are up to the caller.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { ServiceList, type ServiceListProps } from '@/components/lists/ServiceList';
import { Picture } from '@/components/Picture';
import { PicturePage } from '@/components/PicturePage';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * The least a row must offer to be drawn. Just the first picture is used, and a null or empty list
 * leaves the tile without a URL.
 */
interface Prize {
  prizeName: string;
  prizePicUrlList?: string[] | null;
}

/**
 * Row keeps the caller's own type, so onClaim returns full records and not merely the fields of
 * Prize.
 */
interface Props<Row> extends Pick<ServiceListProps<Row>, 'fetch'> {
  title: string;
  /** The number in the heading; it doesn't limit the selection. */
  count: Code;
  /**
   * The identity of a prize for the selection. It must differ between prizes: two with the same id
   * would be checked and unchecked together.
   */
  idOf: (prize: Row) => Code;
  /** A tap replaces the choice instead of toggling the prize. */
  single?: boolean;
  busy: boolean;
  /** Gets the prizes in the order in which they were selected; there may be none. */
  onClaim: (prizes: Row[]) => void;
}

/** A whole page on which prizes are selected and claimed. */
export function PrizePicker<Row extends Prize>({
  title,
  count,
  fetch,
  idOf,
  single,
  busy,
  onClaim,
}: Props<Row>) {
  // Whole records, because a refresh drops the later pages but not their selected prizes.
  const [selected, setSelected] = useState<Row[]>([]);

  // Draws one prize and works out what a tap on it does to the selection.
  const tile = (prize: Row) => {
    // Compares ids and not objects, because a refreshed list may bring new objects for prizes that
    // are already selected.
    const others = selected.filter((one) => !sameCode(idOf(one), idOf(prize)));
    // The prize is selected if leaving it out made the list shorter. With A and B selected, B
    // leaves [A], so 1 < 2 and a tap keeps just A; C leaves both, so a tap appends it. With single
    // set, a tap on the chosen prize keeps it.
    const checked = others.length < selected.length;
    return (
      <Touch
        noFeedback
        role={single ? 'radio' : 'checkbox'}
        aria-checked={checked}
        aria-label={prize.prizeName}
        style={styles.tile}
        onPress={() => setSelected(single ? [prize] : checked ? others : [...others, prize])}
      >
        <Picture url={prize.prizePicUrlList?.[0]} style={styles.cover}>
          {checked && <View style={[layout.cover, styles.veil]} />}
          <View style={[styles.ring, checked && styles.chosen]}>
            {checked && <Image source={images.base.selete_icon} style={styles.tick} />}
          </View>
        </Picture>
        <Text numberOfLines={1} style={styles.name}>
          {prize.prizeName}
        </Text>
      </Touch>
    );
  };

  // The button stays usable with nothing selected, so onClaim has to deal with an empty list. The
  // selection isn't cleared after a claim.
  return (
    <PicturePage
      title={title}
      picture={images.growth.prizes_header}
      height={px2dp(260)}
      background={colors.deepBlue}
    >
      <View style={styles.panel}>
        <Image source={images.growth.binder} style={[styles.binder, styles.left]} />
        <Image source={images.growth.binder} style={[styles.binder, styles.right]} />
        <View style={styles.heading}>
          <View style={styles.highlight} />
          <Text style={styles.headingText}>任选{count}个领取</Text>
        </View>
        <ServiceList twoColumns fetch={fetch} cell={tile} setType="none" style={styles.list} />
        <Button title="立即领取" size="large" busy={busy} onPress={() => onClaim(selected)} />
      </View>
    </PicturePage>
  );
}

/**
 * The 91 in the tile's width is the panel's margins and padding, 4 × 20, plus 11 between the
 * columns: on a screen 375 wide, two tiles of 142 fill 284 of the 295 available. Change these
 * values together.
 */
const styles = StyleSheet.create({
  panel: {
    ...layout.fill,
    marginTop: px2dp(88),
    marginHorizontal: 20,
    marginBottom: Theme.bottomBarHeight + 20,
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  binder: { position: 'absolute', top: -10, width: 14, height: 30 },
  left: { left: 22 },
  right: { right: 22 },
  heading: { alignSelf: 'center', marginBottom: 18 },
  highlight: { ...layout.cover, top: 17, borderRadius: 4, backgroundColor: '#FFE3A8' },
  headingText: { ...Theme.Semibold, paddingHorizontal: 4, fontSize: 18, lineHeight: 26, color: colors.title },
  list: { marginBottom: 12, backgroundColor: colors.white },
  tile: { width: (Theme.screenWidth - 91) / 2, paddingBottom: 14 },
  cover: { height: 82 },
  ring: {
    ...layout.centred,
    position: 'absolute',
    top: 6,
    right: 6,
    width: 22,
    height: 22,
    borderWidth: 1.5,
    borderColor: colors.white,
    borderRadius: 11,
    backgroundColor: Theme.black26,
  },
  /** Pales the chosen picture: on a blue one, the blue tick would be lost. */
  veil: { backgroundColor: 'rgba(255,255,255,0.6)' },
  chosen: { backgroundColor: colors.white },
  tick: { width: 22, height: 22 },
  name: { marginTop: 6, fontSize: 13, color: colors.title },
});
