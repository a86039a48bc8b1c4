/*
 * Searches for a word in three tabs: packages and courses, articles, and activities. The word in
 * the route is the one searched for, while the field holds a draft. Leaving the field writes the
 * draft to the route and raises a counter; both form the reloadKey that all three tabs receive.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { images } from '../../base/images';
import { colors } from '../../base/theme';
import { VideoCell3 } from '../../components';
import { AdvertRow } from '../../components/adverts/AdvertRow';
import { InformationRow } from '../../components/cells/collected';
import { ActivityList } from '../../components/search/ActivityList';
import { GoodsTile, openFound } from '../../components/search/GoodsTile';
import { BarButton, SearchBar } from '../../components/search/SearchBar';
import { isAdvert, SearchResults } from '../../components/search/SearchResults';
import { BadgeTabBar } from '../../components/tabs/TabBars';
import { TabView } from '../../components/tabs/TabView';
import type { Mixed } from '../../services/advert';
import { getCourseGuessWantToSee, getGoodsListPage } from '../../services/goods';
import {
  getGuessWantToSee,
  getInformationInforListPage,
  type InformationItem,
} from '../../services/information';
import { informationKind, openContent } from '../../shell/content';
import { toast } from '../../shell/feedback';
import { go, useParams } from '../../shell/go';
import { pageOf } from '../../shell/pageOf';
import type { Routes } from '../../shell/routes';
import { Touch } from '../../shell/Touch';

/**
 * Draws a row for the found articles and for the suggested ones alike. The hide callback serves
 * adverts alone; an article ignores it.
 */
function informationCell(row: Mixed<InformationItem>, hide: () => void) {
  if (isAdvert(row)) {
    return (
      <View style={styles.row}>
        <AdvertRow advert={row} onHide={hide} />
      </View>
    );
  }
  // The advert case has returned above, so the cast holds. Besides the four fields taken out,
  // author keeps all the others of the item, and InformationRow receives them as of.
  const { informationType, goodsId, goodsName, goodsPicUrl, ...author } = row as InformationItem;
  return (
    <Touch calm style={styles.row} onPress={() => openContent(informationKind(informationType), goodsId)}>
      <InformationRow title={goodsName} of={author} picture={goodsPicUrl} />
    </Touch>
  );
}

export default function SearchListView() {
  // Changes with setParams below, so a new search renders this same screen again with the new
  // word.
  const { name } = useParams<'SearchListView'>();
  const navigation = useNavigation<NavigationProp<Pick<Routes, 'SearchListView'>>>();
  // The route's word is just the starting value; later typing changes the draft and leaves the
  // lists alone.
  const [text, setText] = useState(name);
  // Counts the accepted searches, so that searching again for the same word still changes
  // reloadKey.
  const [count, setCount] = useState(0);

  // Runs when the field loses focus. An empty field keeps the last word and its results. The focus
  // check matters because going to another screen can blur the field as well, and the hint would
  // then appear over that screen.
  const leave = () => {
    if (text) {
      // The page is known by what it shows: whoever searches for the same again comes back to it.
      navigation.setParams({ name: text });
      setCount(count + 1);
    } else if (navigation.isFocused()) toast('请输入要搜索的内容');
  };

  // A screen opened with "yoga" starts at "0 yoga"; leaving the field unchanged gives "1 yoga",
  // and changing it to "tea" after that gives "2 tea".
  const reloadKey = `${count} ${name}`;
  // The requests take name and not text, so that a further page still belongs to the word searched
  // for, even while another is being typed.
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
  // The field gets no submit handler here, so a search starts from its blur and from nothing else.
  return (
    <View style={styles.page}>
      <SearchBar clearable text={text} onChange={setText} returnKeyType="search" onBlur={leave}>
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
