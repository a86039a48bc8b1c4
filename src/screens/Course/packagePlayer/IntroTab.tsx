/*
 * Shows the details of the course being played, its actions, and a grid of recommended packages.
 * The course and the media belong to the parent, which also opens the share sheet; the tab itself
 * fetches just the recommendations. Actions that lead away from the player get the media as well,
 * so that playback can be halted on the way.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { px2dp, Theme } from '@/base/theme';
import { SetmealItem } from '@/components/cells/cards';
import { SectionHead } from '@/components/cells/SectionHead';
import type { Media } from '@/components/player/useMedia';
import { type Combo, getComboCourseRecommendListPage } from '@/services/combo';
import type { CourseDetail } from '@/services/course';
import { openContent } from '@/shell/content';
import { useAnswer } from '@/shell/useAnswer';
import {
  Action,
  Actions,
  AuthorRow,
  CollectAction,
  CourseTitle,
  Description,
  Divider,
} from '../parts/CourseInfo';
import { openQuiz } from '../parts/openQuiz';
import { hasQuiz, originText } from '../parts/useCourse';

interface Props {
  /** The recommendations are for the course that is current when the tab mounts. */
  courseId?: Code;
  /**
   * Undefined until the detail has loaded; the tab is blank until then.
   */
  course?: CourseDetail;
  media: Media;
  onShare: () => void;
}

/** The current course, and recommended packages. */
export function IntroTab({ courseId, course, media, onShare }: Props) {
  // Has to stay above the early return, since hooks must run in the same order on every render. It
  // also lets the recommendations load while the course is still pending.
  const recommended = useAnswer(() => getComboCourseRecommendListPage(6, 1, courseId, false));
  if (!course) return null;

  // A video is stopped before the other package opens, while audio is left as it is.
  const openPackage = ({ comboId }: Combo) => {
    if (media.medium === 'video') media.stop();
    openContent('package', comboId);
  };
  // The counts fall back to 0 when the server sends none, and the quiz action is left out for a
  // course without a quiz. A failed or pending recommendation request leaves the grid empty under
  // its heading.
  return (
    <ScrollView>
      <CourseTitle
        name={course.courseName}
        facts={`观看次数：${course.watchCount ?? 0}　${originText(course)}`}
      />
      <Actions>
        <CollectAction course={course} beforeLogin={media.pauseVideo} />
        <Action
          icon={images.base.share_icon}
          name="分享"
          label={String(course.shareCount ?? 0)}
          onPress={onShare}
        />
        {hasQuiz(course) && (
          <Action
            icon={images.base.edit_icon}
            label="测一测"
            onPress={() => openQuiz(course.courseId, media)}
          />
        )}
      </Actions>
      <AuthorRow course={course} note={course.createTime} />
      <Divider />
      <SectionHead title="课程简介" />
      <Description>{course.describes}</Description>
      <Divider />
      <SectionHead title="套餐推荐" />
      <View style={styles.grid}>
        {recommended.value?.rows?.map((item) => (
          <SetmealItem key={item.comboId} item={item} hidden={false} onPress={openPackage} />
        ))}
      </View>
    </ScrollView>
  );
}

/**
 * The bottom padding keeps the last packages clear of the bottom bar.
 */
const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    paddingHorizontal: px2dp(15),
    paddingBottom: Theme.bottomBarHeight,
  },
});
