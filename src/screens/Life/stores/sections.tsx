/*
 * Supplies the blocks of a merchant's page: a photo carousel, a list of nearby branches and a
 * checklist of services. Branches and Services each fetch their own data by merchantId through
 * useAnswer and draw it inside Section, which adds the title bar. The choice of services is not
 * kept here: Services gets the chosen ids from its parent and reports a tap through onToggle, so a
 * tick changes when the parent passes new ids.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Carousel } from '@/components/adverts/Carousel';
import { Arrow } from '@/components/Arrow';
import { EmptyList } from '@/components/lists/EmptyList';
import { Picture } from '@/components/Picture';
import { type CityRecord, getNearbyListPage, getQueryListByMetId, type ServeItem } from '@/services/life';
import { Answered } from '@/shell/Answered';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { ShopRow } from './parts';

/**
 * Shared by the carousel and the photo style, which have to agree or the slides would be cut off
 * or leave a gap.
 */
const PHOTO_HEIGHT = 215;

export function Photos({ urls }: { urls: string[] }) {
  // With no urls a Picture without a url takes the place of the carousel, so the area keeps its
  // height.
  if (!urls.length) return <Picture style={styles.photo} />;
  // The label is both the visible counter and the carousel key. Three photos give "1/3", "2/3" and
  // "3/3", so keys stay distinct even when two urls are equal.
  const photos = urls.map((url, index) => ({ url, label: `${index + 1}/${urls.length}` }));
  return (
    <Carousel noDots items={photos} keyOf={({ label }) => label} height={PHOTO_HEIGHT}>
      {({ url, label }) => (
        <Picture url={url} style={styles.photo}>
          <View style={styles.counter}>
            <Text style={styles.count}>{label}</Text>
          </View>
        </Picture>
      )}
    </Carousel>
  );
}

interface SectionProps {
  /**
   * Section draws the title even when its children are empty.
   */
  title: string;
  /** Makes the title a link, with an arrow. */
  onPress?: () => void;
  children: ReactNode;
}

export const Section = ({ title, onPress, children }: SectionProps) => (
  <View style={styles.section}>
    <Touch style={styles.head} onPress={onPress}>
      <Text style={styles.title}>{title}</Text>
      {onPress && <Arrow />}
    </Touch>
    {children}
  </View>
);

/** The merchant's ten nearest shops. */
export function Branches(query: CityRecord & { merchantId: Code }) {
  // The query is also passed on whole as StoreList's route parameters, so the full list searches
  // around the same place.
  const { city, latitude, longitude, merchantId } = query;
  const { value } = useAnswer(() => getNearbyListPage(city, latitude, longitude, 1, 10, merchantId), {
    key: merchantId,
  });
  // The count is added once total is known. The test is for null or undefined rather than
  // falsiness, so a total of 0 still shows as "(0)".
  return (
    <Section
      title={value?.total == null ? '全部门店' : `全部门店(${value.total})`}
      onPress={() => go.open('StoreList', query)}
    >
      {value?.rows?.map((shop) => (
        <ShopRow key={shop.shopId} shop={shop} />
      ))}
    </Section>
  );
}

interface ServicesProps {
  merchantId: Code;
  /**
   * Holds ids exactly as the items carry them: includes compares strictly, so 5 would not match
   * '5'.
   */
  chosen: Code[];
  onToggle: (item: ServeItem) => void;
}

export function Services({ merchantId, chosen, onToggle }: ServicesProps) {
  // The merchantId is the key as well as the argument, which ties the answer to one merchant.
  const answer = useAnswer(() => getQueryListByMetId(merchantId), { key: merchantId, fallback: [] });
  const row = (item: ServeItem) => {
    const isChosen = chosen.includes(item.serveId);
    return (
      <Touch
        key={item.serveId}
        noFeedback
        role="checkbox"
        aria-checked={isChosen}
        style={styles.service}
        onPress={() => onToggle(item)}
      >
        <Image source={isChosen ? images.car.icon_yes : images.car.icon_no} style={styles.mark} />
        <Text style={styles.name}>{item.serveName}</Text>
        <Text style={styles.price}>¥ {item.price}</Text>
      </Touch>
    );
  };
  // Until there is a value the box is held at a height of 320, so that the page does not jump when
  // rows arrive. An empty list also releases it, since [] is truthy, and then EmptyList sets the
  // height.
  return (
    <Section title="服务项目">
      <View style={!answer.value && styles.reserved}>
        <Answered answer={answer}>
          {(items) => (items.length ? items.map(row) : <EmptyList compact />)}
        </Answered>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  photo: { height: PHOTO_HEIGHT, borderRadius: 0 },
  counter: {
    position: 'absolute',
    right: px2dp(15),
    bottom: 12,
    paddingHorizontal: 9,
    borderRadius: 10,
    backgroundColor: Theme.black56,
  },
  count: { fontSize: 11, lineHeight: 20, color: colors.white },
  section: { borderTopWidth: 8, borderTopColor: colors.ground },
  head: { ...layout.row, justifyContent: 'space-between', height: 50, paddingHorizontal: px2dp(15) },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  reserved: { height: 320 },
  service: { ...layout.row, gap: 10, paddingVertical: 14, paddingHorizontal: px2dp(15) },
  mark: { width: 20, height: 20 },
  name: { flex: 1, fontSize: 15, color: colors.title },
  price: { ...Theme.Semibold, fontSize: 15, color: colors.money },
});
