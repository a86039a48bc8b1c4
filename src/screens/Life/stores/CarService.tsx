/*
 * Shows banners and the stores near a place, which comes from the device or from the city picker.
 * `useDevicePlace` reports the position to `nearby.loadWhenKnown`, while a picked city goes to
 * `nearby.load`; both feed the one result in `shown`. The city in the header, the rows and the
 * coordinates passed on to a store are read from that result, so they belong together.
 */
import { ActivityIndicator, Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Carousel } from '@/components/adverts/Carousel';
import { EmptyList } from '@/components/lists/EmptyList';
import { Picture } from '@/components/Picture';
import { getBannerList } from '@/services/homePage';
import type { CityRecord, ShopRecord } from '@/services/life';
import { Button } from '@/shell/Button';
import { Failure } from '@/shell/Failure';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isLoading, useAnswer } from '@/shell/useAnswer';
import { setMorKm } from './distance';
import { addressOf, OpeningHours } from './parts';
import { useDevicePlace } from './useDevicePlace';
import { useNearbyShops } from './useNearbyShops';

const BANNER_LOCATION = '3';
const BANNER_HEIGHT = px2dp(107);

function Banners() {
  const banners = useAnswer(() => getBannerList(BANNER_LOCATION), { fallback: [] });
  // Keeps the banner's height free while loading, so that the stores below do not jump when it
  // arrives. With no banners, or after a failure without a value, the space is given up.
  if (isLoading(banners)) return <View style={{ height: BANNER_HEIGHT }} />;
  if (!banners.value?.length) return null;
  return (
    <Carousel items={banners.value} keyOf={({ bannerPicUrl }) => bannerPicUrl} height={BANNER_HEIGHT}>
      {({ bannerPicUrl, bannerContent }) => (
        <Touch noFeedback aria-label="活动" onPress={() => go.open('MyWebView', { url: bannerContent })}>
          <Picture url={bannerPicUrl} style={styles.banner} />
        </Touch>
      )}
    </Carousel>
  );
}

/**
 * `from` is the place these shops were loaded for, and it travels on to the store's page. A
 * missing distance counts as 0, and 1234 reads "<1.23km".
 */
function NearbyShop({ shop, from: { city, latitude, longitude } }: { shop: ShopRecord; from: CityRecord }) {
  const distance = shop.distance ?? 0;
  return (
    <Touch
      style={styles.shop}
      onPress={() => go.open('StoreDetail', { city, id: shop.shopId, distance, latitude, longitude })}
    >
      <Picture url={shop.headImage} style={styles.photo} />
      <View style={styles.about}>
        <Text numberOfLines={1} style={styles.name}>
          {shop.shopName}
        </Text>
        <OpeningHours shop={shop} />
        <View style={styles.place}>
          <Text numberOfLines={2} style={[styles.note, layout.fill]}>
            {addressOf(shop)}
          </Text>
          <Text style={[styles.note, styles.distance]}>{`<${setMorKm(distance)}`}</Text>
        </View>
      </View>
    </Touch>
  );
}

/** The home of the local services: the stores near the user, or in a chosen city. */
export default function CarService() {
  const nearby = useNearbyShops();
  // Loading starts from this hook's callback, not from an effect here. `note` is rendered outside
  // the scroll view, so it does not scroll with the content.
  const { isLocating, note } = useDevicePlace(nearby.loadWhenKnown);
  const { shown, failure } = nearby;
  // Empty until a first result is shown; the header then offers the picker without a name.
  const city = shown?.place.city ?? '';
  // The header changes only when `shown` does, so if the chosen city's shops fail to load, the
  // previous city and its list remain together.
  const chooseCity = () =>
    go.open('CityMyMap', { city, callBack: (chosen) => void nearby.load(chosen, true) });

  // The order of the checks matters. A result comes first, so stores already on screen stay during
  // a later load or failure; an empty result shows the empty list. Only without a result do the
  // spinner, the failure and the button get their turn.
  const renderShops = () => {
    if (shown?.shops.length) {
      return shown.shops.map((shop) => <NearbyShop key={shop.shopId} shop={shop} from={shown.place} />);
    }
    if (shown) return <EmptyList />;
    if (isLocating || nearby.isLoading) return <ActivityIndicator color={colors.blue} style={layout.fill} />;
    // Retries the place that failed, which need not be the device's position.
    if (failure) return <Failure text={failure.text} retry={() => void nearby.load(failure.place)} />;
    // Reached when nothing is shown, running or failed, for example after location was denied.
    // Choosing a city by hand is then the way on.
    return <Button title="选择城市" variant="outline" style={styles.choose} onPress={chooseCity} />;
  };

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <Touch aria-label={`切换城市 ${city}`} style={styles.header} onPress={chooseCity}>
          <Image source={images.car.place} style={styles.pin} />
          <Text style={styles.city}>{city}</Text>
          <Image source={images.base.icon_down} style={styles.arrow} />
        </Touch>
        <Banners />
        <Text role="heading" style={styles.title}>
          附近门店
        </Text>
        {renderShops()}
      </ScrollView>
      {note}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, paddingTop: Theme.statusBarHeight, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: Theme.bottomBarHeight + 10 },
  header: { ...layout.row, alignSelf: 'flex-start', gap: 4, height: 54, paddingHorizontal: 20 },
  pin: { width: 22, height: 22 },
  city: { ...Theme.Semibold, fontSize: 22, color: colors.title },
  arrow: { width: 14, height: 14 },
  banner: { height: BANNER_HEIGHT, marginHorizontal: 20, borderRadius: 6 },
  title: {
    ...Theme.Semibold,
    marginTop: 20,
    marginBottom: 4,
    marginLeft: 20,
    fontSize: 18,
    color: colors.title,
  },
  shop: { ...layout.row, gap: 12, paddingVertical: 10, paddingHorizontal: 20 },
  photo: { width: 80, height: 80, borderRadius: 6 },
  about: { flex: 1, gap: 4 },
  name: { ...Theme.Semibold, fontSize: 15, color: colors.title },
  place: { flexDirection: 'row', gap: 10 },
  note: { fontSize: 12, lineHeight: 17, color: colors.secondary },
  distance: { color: colors.text },
  choose: { alignSelf: 'center', width: 140, marginTop: 80 },
});
