/*
 * Shows search results in three tabs: goods, information and activities. The text in the field is
 * a draft, while the route's `name` holds the words being searched, and the tabs fetch by `name`
 * alone. Leaving the field copies the draft into the route and raises a counter. Both feed one
 * reloadKey, which makes the tabs start again together.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { ActivityList } from '@/components/adverts/ActivityList';
import { AdvertRow } from '@/components/adverts/AdvertRow';
import { Reading } from '@/components/cells/Reading';
import { VideoCell3 } from '@/components/cells/tiles';
import { GoodsTile, openFound } from '@/components/search/GoodsTile';
import { BarButton, SearchBar } from '@/components/search/SearchBar';
import { isSearchAdvert, SearchResults } from '@/components/search/SearchResults';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import type { Mixed } from '@/services/advert';
import { getCourseGuessWantToSee, getGoodsListPage } from '@/services/goods';
import { getGuessWantToSee, getInformationInforListPage, type InformationItem } from '@/services/information';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import type { Routes } from '@/shell/routes';

/**
 * Draws result rows and suggestions alike, since both lists can mix adverts with articles. Only
 * the advert branch receives `hide`.
 */
const informationCell = (row: Mixed<InformationItem>, hide: () => void) => (
  <View style={styles.row}>
    {isSearchAdvert(row) ? (
      <AdvertRow advert={row} onHide={hide} />
    ) : (
      <Reading item={row as InformationItem} />
    )}
  </View>
);

export default function SearchListView() {
  const { name } = useParams<'SearchListView'>();
  const navigation = useNavigation<NavigationProp<Pick<Routes, 'SearchListView'>>>();
  // Starts from the route's name and then follows the typing without touching the results.
  const [text, setText] = useState(name);
  const [searchCount, setSearchCount] = useState(0);

  // Runs on blur. An empty field leaves the route and the results as they are. Leaving the page
  // can blur the field too, so the hint appears only while this page is in front.
  const search = () => {
    if (text) {
      // Keeps the route's address in step, so that `go.open` finds this page by its query.
      navigation.setParams({ name: text });
      // Counts searches, so that searching the same words again still reloads although the name
      // stays the same.
      setSearchCount(searchCount + 1);
    } else if (navigation.isFocused()) toast('请输入要搜索的内容');
  };

  // For example, '0 火' becomes '1 急救' after a search, and '2 急救' when it is repeated. Including
  // the name also covers a change of the route that did not come from the field.
  const reloadKey = `${searchCount} ${name}`;
  const tabs = [
    {
      label: '套餐/课程',
      page: (
        <SearchResults
          reloadKey={reloadKey}
          columns={2}
          fetch={(page) => pageOf(getGoodsListPage(10, page, name, false))}
          cell={(item, hide) => <GoodsTile item={item} onHide={hide} />}
          guess={getCourseGuessWantToSee}
          guessCell={(item, hide, index) => (
            <VideoCell3 item={item} index={index} onPress={() => openFound(item)} hiddenBtn={hide} />
          )}
        />
      ),
    },
    {
      label: '资讯',
      page: (
        <SearchResults
          reloadKey={reloadKey}
          fetch={(page) => pageOf(getInformationInforListPage(10, page, name))}
          cell={informationCell}
          guess={getGuessWantToSee}
          guessCell={informationCell}
        />
      ),
    },
    { label: '活动', page: <ActivityList name={name} reloadKey={reloadKey} /> },
  ];
  return (
    <View style={styles.page}>
      <SearchBar clearable text={text} onChange={setText} returnKeyType="search" onBlur={search}>
        <BarButton label="分类" icon={images.base.category_icon} onPress={() => go.open('Category')} />
      </SearchBar>
      <TabView fixed eager Bar={BadgeTabBar} tabs={tabs} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: { paddingBottom: 18, paddingHorizontal: 15 },
});
