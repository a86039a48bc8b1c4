/*
 * Draws a course choice screen from constants: the search text, the entry rows and the course
 * titles are all fixed in the code. Its state is two values. The active tab moves the underline
 * and leaves the content below as it is, and the mark on "全选" flips by itself without reaching the
 * course cells. The search bar is read only, and neither "已选" nor the button at the bottom is
 * given a handler here.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { CombinationCell } from '@/components/cells/CombinationCell';
import { Check } from '@/components/forms/Check';
import { Screen } from '@/components/Screen';
import { BarAction, SearchBar } from '@/components/search/SearchBar';
import { HomeUnderlineTabBar } from '@/components/tabs/TabBars';
import { Text } from '@/shell/Text';
import { TITLE } from '../title';
import { ListHead, NextBar } from './parts';

const TABS = ['标签', '交通', '野外生存', '安全旅行', '儿童'];
/**
 * The label is also the React key of its row, so two entries must not share one.
 */
const ENTRIES = [
  { label: '已购课程', icon: images.creation.publish_package },
  { label: '我的收藏', icon: images.base.modal_collect },
  { label: '我发布的', icon: images.creation.publish_course },
];
/**
 * Each title doubles as its own courseId and as the React key of its cell, so the titles must
 * differ from one another.
 */
const COURSES = ['野外迷路以后怎么办', '怎样寻找和净化饮用水', '露营选址与用火安全'];

/** A static sample: every tab shows the same content, and nothing is sent. */
export default function Combination() {
  // An index into TABS, counted from 0.
  const [tab, setTab] = useState(0);
  const [isAllMarked, setAllMarked] = useState(false);
  return (
    <Screen title={TITLE}>
      <SearchBar belowTitle readOnly text="野外生存常识">
        <BarAction title="已选" />
      </SearchBar>
      <View style={styles.tabs}>
        <View style={layout.fill}>
          <HomeUnderlineTabBar labels={TABS} active={tab} goToPage={setTab} />
        </View>
        <Image source={images.base.none_add_icon} style={styles.add} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled">
        {ENTRIES.map(({ label, icon }) => (
          <View key={label} style={styles.entry}>
            <Image source={icon} style={styles.icon} />
            <Text style={styles.label}>{label}</Text>
            <Arrow />
          </View>
        ))}
        <ListHead>
          <Text style={styles.heading}>推荐课程</Text>
          <Check label="全选" checked={isAllMarked} onPress={() => setAllMarked(!isAllMarked)} />
        </ListHead>
        {COURSES.map((courseName) => (
          <CombinationCell key={courseName} item={{ courseId: courseName, courseName }} electiveIds={[]} />
        ))}
      </ScrollView>
      <NextBar />
    </Screen>
  );
}

/**
 * `label` takes the free width of an entry, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  tabs: { ...layout.row, paddingVertical: 8 },
  add: { width: 18, height: 18, marginLeft: 8, marginRight: px2dp(15) },
  entry: {
    ...layout.row,
    gap: 10,
    height: 52,
    marginHorizontal: px2dp(25),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  icon: { width: 28, height: 28 },
  label: { flex: 1, fontSize: 15, color: colors.title },
  heading: { ...Theme.Semibold, fontSize: 16, color: colors.title },
});
