/*
 * Exercises the list, web view and tab components with generated data, without a server. rows
 * produces delayed pages and one deliberate failure, and goods reshapes those rows into course
 * cards for the grid. Other samples replace the fetch function to reach the empty and failed
 * states. The tab samples share TabView and differ in the bar, the tabs and the badges.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { layout } from '@/base/theme';
import {
  AutoFlatList,
  AutoHeightWebView,
  CourseCell1,
  MoreAutoFlatList,
  NavBar,
  SearchAutoFlatList,
  SearchMoreAutoFlatList,
} from '@/components';
import type { List } from '@/components/lists/PagedList';
import { BadgeTabBar, HomeUnderlineTabBar, PlainTabBar, UnderlineTabBar } from '@/components/tabs/TabBars';
import { TabView } from '@/components/tabs/TabView';
import { Text } from '@/shell/Text';

/**
 * The pause in rows leaves time to see a list's loading state.
 */
const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** 25 rows; the second page fails at first. */
let failed = false;
/**
 * Pages count from 1. Page 2 starts at (2 − 1) × 10 + 0 + 1 = 11 and ends at 20; page 3 has 5
 * rows, 21 to 25, and so ends short of a full page.
 */
async function rows(page: number) {
  await wait(700);
  if (page === 2 && !failed) {
    // Set before the throw so that the next request for page 2 succeeds. The flag belongs to the
    // module, so the plain list and the grid share a single failure until the gallery is reloaded.
    failed = true;
    throw new Error();
  }
  return Array.from({ length: page < 3 ? 10 : 5 }, (_, row) => ({ id: `${(page - 1) * 10 + row + 1}` }));
}

const keyExtractor = ({ id }: { id: string }) => id;
const renderItem = ({ item }: { item: { id: string } }) => (
  <Text style={{ padding: 24 }}>第 {item.id} 行</Text>
);

const COVERS = ['home', 'kitchen', 'traffic', 'swimming', 'missing'];
/**
 * Derives each field from the row id: id 7 gets goodsType 7 % 2 + 1 = 2 and cover 7 % 5 = 2, which
 * is 'traffic'. The id in the query keeps picture addresses distinct although five covers repeat.
 * A failure in rows passes straight through.
 */
const goods = async (page: number) =>
  (await rows(page)).map(({ id }) => ({
    ...{ goodsId: id, goodsType: (Number(id) % 2) + 1, goodsName: `${id} 号`, watchCount: id },
    ...{ goodsPicUrl: `/media/cover/${COVERS[Number(id) % 5]}.jpg?${id}`, comboTemplatePrice: id },
  }));

/** Tapping a card removes it. */
function Grid() {
  // The row type is taken from what goods resolves to, so it follows any change to the fields
  // there. deleteData gets the same goodsId that keyExtractor returns.
  const list = useRef<List<Awaited<ReturnType<typeof goods>>[0]>>(null);
  return (
    <MoreAutoFlatList
      ref={list}
      fetchData={goods}
      keyExtractor={({ goodsId }) => goodsId}
      contentContainerStyle={{ padding: 15 }}
      renderItem={({ item }) => (
        <CourseCell1 item={item} onPress={() => list.current?.deleteData(item.goodsId)} />
      )}
    />
  );
}

const tabsOf = (...labels: string[]) => labels.map((label) => ({ label, page: <Text>{label}</Text> }));
const tabs = tabsOf('互动', '动账', '活动', '看点', '系统');
const many = tabsOf('标签', '交通', '野外生存', '安全旅行', '儿童', '居家安全', '消防');
const two = tabsOf('推荐', '安全课堂');

export const lists = {
  AutoFlatList: () => (
    <View style={layout.fill}>
      <NavBar title="分页列表" rightTitle="编辑" />
      <AutoFlatList fetchData={rows} keyExtractor={keyExtractor} renderItem={renderItem} />
    </View>
  ),
  MoreAutoFlatList: Grid,
  // An empty first page, with type set to see its effect on the empty state.
  空列表: () => (
    <AutoFlatList
      fetchData={async () => []}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      type="课程"
    />
  ),
  SearchAutoFlatList: () => (
    <SearchAutoFlatList fetchData={async () => []} keyExtractor={keyExtractor} renderItem={renderItem} />
  ),
  SearchMoreAutoFlatList: () => (
    <SearchMoreAutoFlatList fetchData={async () => []} keyExtractor={keyExtractor} renderItem={renderItem} />
  ),
  // Rejects on every request, so retrying never leaves the error state, and the error carries a
  // message, unlike the one thrown in rows.
  失败列表: () => (
    <AutoFlatList
      fetchData={() => Promise.reject(new Error('网络无连接，请检查网络设置'))}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
    />
  ),
  AutoHeightWebView: () => (
    <View>
      <AutoHeightWebView content="<h3>规则说明</h3><p>第一条：先学后考。<a href='https://example.com'>链接</a></p><img src='/media/cover/fireengine.jpg' width='1200'>" />
      <Text>下面的内容紧跟其后</Text>
    </View>
  ),
  UnderlineTabBar: () => <TabView tabs={two} Bar={UnderlineTabBar} />,
  HomeUnderlineTabBar: () => <TabView tabs={many} Bar={HomeUnderlineTabBar} />,
  PlainTabBar: () => <TabView tabs={two} Bar={PlainTabBar} />,
  // Badge keys must equal tab labels. One count is small and one has three digits, to show how the
  // bar fits both.
  BadgeTabBar: () => <TabView tabs={tabs} Bar={BadgeTabBar} badges={{ 互动: 5, 系统: 250 }} />,
};
