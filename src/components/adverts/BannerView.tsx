/*
 * Shows banner adverts in a carousel, each opening its advert when tapped. Before the banners
 * arrive it holds their place, and when there are none it shrinks to a small gap.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Picture } from '@/components/Picture';
import type { AdvertItem } from '@/services/advert';
import { openAdvert } from '@/shell/content';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Carousel } from './Carousel';

/**
 * Shared by the placeholder, the carousel and the pictures, so that they stay equally tall.
 */
const HEIGHT = 110;

interface Props {
  /** Undefined while loading, which reserves the space. */
  banners?: AdvertItem[];
  /** Margins. */
  top?: number;
  bottom?: number;
  /** Leaves out the "广告" tag. */
  noTag?: boolean;
}

export function BannerView({ banners, top = 0, bottom = 20, noTag }: Props) {
  // With the default margins this is 0 + 110 + 20 = 130, the same space the loaded banners take,
  // so content below does not jump.
  if (!banners) return <View style={{ height: top + HEIGHT + bottom }} />;
  // An empty list stops here, so `Carousel` always gets at least one item from this component.
  if (!banners.length) return <View style={styles.gap} />;
  return (
    <View style={{ marginTop: top, marginBottom: bottom }}>
      <Carousel items={banners} keyOf={({ advertId }) => String(advertId)} height={HEIGHT}>
        {(advert) => (
          <Touch
            noFeedback
            aria-label={advert.title ?? '广告'}
            style={styles.page}
            onPress={() => openAdvert(advert)}
          >
            <Picture url={advert.cover} style={styles.picture} />
            {!noTag && (
              <View style={styles.tag}>
                <Text style={styles.tagText}>广告</Text>
              </View>
            )}
          </Touch>
        )}
      </Carousel>
    </View>
  );
}

/**
 * The tag's `right` of 25 is the page's padding of 15 plus 10, which puts it 10 inside the
 * picture, as far as from the top.
 */
const styles = StyleSheet.create({
  gap: { height: 10 },
  page: { paddingHorizontal: 15 },
  picture: { height: HEIGHT, borderRadius: 16 },
  tag: {
    ...layout.centred,
    position: 'absolute',
    top: 10,
    right: 25,
    width: 28,
    height: 15,
    borderRadius: 2,
    backgroundColor: 'rgba(152,153,153,0.7)',
  },
  tagText: { fontSize: 11, lineHeight: 15, color: colors.white },
});
