/*
 * Lists the courses of one category and lets the user switch to another in a drop-down panel. The
 * category is held in the route's params, not in state: a choice writes it there, and the next
 * render takes the name in the bar, the query and the reload key from it. A counter in that key
 * covers the case where the same category is chosen again.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { CategoryColumns } from '@/components/categories/CategoryColumns';
import { DropDown } from '@/components/categories/DropDown';
import { CourseCell } from '@/components/cells/cards';
import { IconButton } from '@/components/IconButton';
import { ListScreen } from '@/components/lists/ListScreen';
import { track } from '@/platform/analytics';
import { getCourseListPage } from '@/services/course';
import { getApiThreeSubsetList } from '@/services/homePage';
import { Answered } from '@/shell/Answered';
import { openContent } from '@/shell/content';
import { go, useParams } from '@/shell/go';
import type { Routes } from '@/shell/routes';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';

export default function CourseListView() {
  // Requested by the screen itself and apart from the list, so the courses don't have to wait for
  // the tree.
  const tree = useAnswer(() => getApiThreeSubsetList(''));
  const { categoryId, categoryName } = useParams<'CourseListView'>();
  // Typed for this route, so `setParams` is checked against its params.
  const navigation = useNavigation<NavigationProp<Routes, 'CourseListView'>>();
  const [open, setOpen] = useState(false);
  // Choosing the current category again reloads it too.
  const [choiceCount, setChoiceCount] = useState(0);

  // Serves the bar and the backdrop alike; as the backdrop is pressed while the panel is open,
  // toggling closes it. Closing is therefore tracked as well.
  const togglePanel = () => {
    track('courselist_type');
    setOpen(!open);
  };
  const search = () => {
    track('courselist_search');
    // Otherwise the panel would still be open on coming back from the search.
    setOpen(false);
    go.open('Search');
  };
  return (
    <ListScreen
      title="课程列表"
      grid={20}
      reloadKey={`${categoryId} ${choiceCount}`}
      fetch={(page) => getCourseListPage(10, page, categoryId, false)}
      cell={(item) => (
        <CourseCell
          item={item}
          onPress={({ courseId }) => {
            // Counts taps on a course, before its page opens.
            track('courselist_click');
            openContent('course', courseId);
          }}
        />
      )}
      right={<IconButton label="搜索" icon={images.base.search} size={20} onPress={search} />}
      bar={
        <Touch noFeedback style={styles.bar} onPress={togglePanel}>
          <Text numberOfLines={1} style={styles.name}>
            {categoryName}
          </Text>
          <Image source={open ? images.base.icon_up_bg : images.base.icon_down_bg} style={styles.arrow} />
        </Touch>
      }
      panel={
        <DropDown open={open} backdropOpacity={0.3} onBackdropPress={togglePanel}>
          <View style={styles.columns}>
            <Answered answer={tree}>
              {(categories) => (
                <CategoryColumns
                  withAll
                  marksLast
                  tree={categories}
                  onTap={() => track('courselist_choicetype')}
                  onChoose={(category) => {
                    // Keeps the route's address in step with the list.
                    navigation.setParams(category);
                    // Choosing category 5 twice turns the key from `5 1` into `5 2`; the params
                    // alone would leave it unchanged and nothing would reload.
                    setChoiceCount(choiceCount + 1);
                    // Closes the panel directly, because `togglePanel` would track a tap on the
                    // bar.
                    setOpen(false);
                  }}
                />
              )}
            </Answered>
          </View>
        </DropDown>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    justifyContent: 'center',
    gap: 6,
    height: px2dp(50),
    paddingHorizontal: 20,
    backgroundColor: colors.white,
  },
  name: { ...Theme.Medium, flexShrink: 1, fontSize: 15, color: colors.title },
  arrow: { width: 12, height: 12 },
  columns: { height: px2dp(301) },
});
