/*
 * Samples of the advert and activity components, filled by the app's own services, with callbacks
 * that go to toastCall or openContent. Banner and related build components that fetch their data
 * when they are shown, while the list fetches page by page through activities.
 */
import { ScrollView, View } from 'react-native';
import { layout } from '@/base/theme';
import { ActivityCell, AutoFlatList, BannerView, CodeInput, CountDown, RelatedView } from '@/components';
import { withLocalTimes } from '@/components/adverts/activities';
import { useRelated } from '@/components/adverts/useRelated';
import { getListPageToApp } from '@/services/activity';
import { getadvertRotateAd } from '@/services/advert';
import { openContent } from '@/shell/content';
import { pageOf } from '@/shell/pageOf';
import { useAnswer } from '@/shell/useAnswer';
import { toastCall } from '../opened';
import { signedIn } from '../signedIn';

/**
 * Shows three cases at once: the full set of banners, a single one, and none. Until the answer
 * arrives value is undefined, so all three start out empty.
 */
function Banner() {
  const { value } = useAnswer(() => getadvertRotateAd('2'));
  return (
    <View style={layout.fill}>
      <BannerView top={60} banners={value?.adverts ?? []} />
      <BannerView banners={value?.adverts?.slice(0, 1) ?? []} />
      <BannerView banners={[]} />
    </View>
  );
}

/**
 * Returns a component instead of an element, because useRelated is a hook and must run while a
 * component renders. The arguments stay fixed for each sample, and nothing appears inside the
 * ScrollView until there is a value.
 */
const related = (source: '资讯' | '推荐' | '简介', id: string, type: 1 | 2 | 3) =>
  function Sample() {
    const value = useRelated(id, type);
    return <ScrollView style={layout.fill}>{value && <RelatedView source={source} {...value} />}</ScrollView>;
  };

/**
 * Loads ten activities per page and passes each through withLocalTimes before the list sees it.
 */
const activities = async (page: number) => (await pageOf(getListPageToApp(10, page))).map(withLocalTimes);

export const adverts = {
  BannerView: Banner,
  RelatedView: related('资讯', '3001', 3),
  已登录: signedIn(related('资讯', '3001', 3)),
  推荐: related('推荐', '2601', 1),
  简介: related('简介', '5001', 2),
  ActivityCell: () => (
    <AutoFlatList
      fetchData={activities}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <ActivityCell
          item={item}
          detailBtn={({ id, activTypeId, styleUrl }) =>
            openContent('activity', id, { activTypeId, styleUrl })
          }
        />
      )}
    />
  ),
  CodeInput: () => (
    <View style={[layout.fill, layout.centred]}>
      <CodeInput maxLength={6} onEnd={toastCall('onEnd')} />
    </View>
  ),
  CountDown: () => (
    <View style={[layout.fill, layout.centred]}>
      <CountDown shouldStartCountdown={() => true} onCountdownOver={toastCall('onCountdownOver')} />
    </View>
  ),
};
