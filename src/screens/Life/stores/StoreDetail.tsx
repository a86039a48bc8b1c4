/*
 * Shows one store with its photos, contact row, branches and services, and orders the chosen
 * services. The basket is local state: `Services` toggles items in it, the bottom bar shows its
 * sum, and `order` checks the minimum before sending. The shop's details gate the page, whereas
 * the purchase notes are optional and appear when they arrive. A successful order announces itself
 * by an event and leads to the order list.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { NavBar } from '@/components/NavBar';
import { AutoHeightWebView } from '@/components/web/AutoHeightWebView';
import {
  getPurchaseNotesQuery,
  getServeOrderQueryPage,
  getShopDetail,
  postServeOrder,
  type ShopDetail,
} from '@/services/life';
import { Answered } from '@/shell/Answered';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { addedRow } from '@/shell/traces';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { useRouteSheet } from '../maps/useRouteSheet';
import { EMPTY_BASKET, toggleService } from './basket';
import { ContactRow, OpeningHours } from './parts';
import { Branches, Photos, Section, Services } from './sections';

const ANY_STATUS = -2;

/** An order needs at least one service, whatever the shop says. */
const minimumOf = ({ buyLimit }: ShopDetail) => Math.max(Number(buyLimit) || 0, 1);

export default function StoreDetail() {
  // The place is optional; empty strings stand in for it, and a map route then starts from a name
  // without coordinates.
  const { id, distance, city = '', latitude = '', longitude = '' } = useParams<'StoreDetail'>();
  // `merchantId` is required because both the branches and the services below are loaded by it.
  const answer = useAnswer(() => getShopDetail(id), { key: id, requires: ({ merchantId }) => merchantId });
  const notes = useAnswer(getPurchaseNotesQuery).value;
  // Toggles use the updater form of `setBasket`, so that two quick taps both count instead of the
  // second overwriting the first.
  const [basket, setBasket] = useState(EMPTY_BASKET);
  // Hooks must run on every render, so this one is called before the shop is known and takes
  // undefined until then.
  const routeSheet = useRouteSheet({ latitude, longitude }, answer.value);
  const submit = useSubmit();

  // `minimum` comes from `minimumOf`, which yields at least 1: a `buyLimit` of null becomes 0 and
  // is raised to 1, while 2 stays 2.
  const order = (minimum: number) => {
    if (basket.ids.length < minimum) return toast(`最少选择${minimum}项服务`);
    // Tells `sendOnce` how to recognise this order among the first ten if the answer to the save
    // gets lost: a row's id identifies it, and its amount must equal the basket's sum. Both go
    // through `toCents`, because as text 10.3 and 10.30 would differ.
    const newOrder = addedRow(
      () => pageOf(getServeOrderQueryPage(10, 1, false, ANY_STATUS)),
      ({ orderId }) => orderId,
      ({ amount, orderId }) => (toCents(amount) === toCents(basket.sum) ? orderId : undefined),
    );
    // The ids keep the order of choosing, such as "7305,7302,7306"; a service removed and added
    // again moves to the end.
    const body = { shopId: id, serviceIds: basket.ids.join(',') };
    // The event is tied to success alone, so that other screens can refresh even if the user has
    // left; opening the list also needs this screen to be mounted.
    void submit(() => sendOnce(postServeOrder, body, newOrder), {
      onSuccess: () => emit('serviceOrdersChanged'),
      onSuccessIfMounted: () => go.open('AllOrder'),
    });
  };

  // The plain `NavBar` offers the way back until the shop is there; after that the round button
  // over the photos takes its place. The route dialog comes last so that it lies above the page.
  return (
    <View style={styles.page}>
      {!answer.value && <NavBar />}
      <Answered answer={answer}>
        {(shop) => (
          <>
            <ScrollView>
              <Photos urls={shop.detailsImages ?? []} />
              <Touch aria-label="返回" hitSlop={8} style={styles.back} onPress={go.back}>
                <Image source={images.base.white_back} style={styles.backIcon} />
              </Touch>
              <View style={styles.header}>
                <ContactRow isHeading shop={shop} route={{ distance, onPress: routeSheet.show }}>
                  <OpeningHours shop={shop} />
                </ContactRow>
              </View>
              <Branches city={city} latitude={latitude} longitude={longitude} merchantId={shop.merchantId} />
              <Services
                merchantId={shop.merchantId}
                chosen={basket.ids}
                onToggle={(item) => setBasket((before) => toggleService(before, item))}
              />
              {notes && (
                <Section title={notes.title}>
                  <View style={styles.notes}>
                    <AutoHeightWebView content={notes.detail ?? ''} size={13} />
                  </View>
                </Section>
              )}
            </ScrollView>
            <BottomBar>
              <View>
                <Text style={styles.sum}>¥{basket.sum}</Text>
                <Text style={styles.minimum}>最少选择{minimumOf(shop)}项服务</Text>
              </View>
              <Button
                title="结算"
                busy={submit.busy}
                style={styles.order}
                onPress={() => order(minimumOf(shop))}
              />
            </BottomBar>
          </>
        )}
      </Answered>
      {routeSheet.dialog}
    </View>
  );
}

/**
 * `back` is positioned absolutely inside the scroll view, so it takes no room from the photos and
 * scrolls away with them. Its top adds the status bar's height because the photos begin at the
 * screen's edge.
 */
const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.white },
  header: { paddingVertical: 6, paddingHorizontal: px2dp(15) },
  notes: { paddingHorizontal: px2dp(15), paddingBottom: 20 },
  back: {
    ...layout.centred,
    position: 'absolute',
    top: Theme.statusBarHeight + 6,
    left: px2dp(12),
    width: 32,
    height: 32,
    borderRadius: 16,
    backgroundColor: Theme.black30,
  },
  backIcon: { width: 20, height: 20 },
  sum: { ...Theme.Semibold, fontSize: 20, color: colors.money },
  minimum: { fontSize: 11, color: colors.secondary },
  order: { width: 120 },
});
