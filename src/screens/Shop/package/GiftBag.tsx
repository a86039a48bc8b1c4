/*
 * Shows the activity behind a gifted package above the list of its elective courses. Header and
 * courses are loaded by separate requests, so the top of the page stays in place whatever state
 * the list is in. Pressing a row plays the course, while its "more" button opens a shared menu
 * whose choice is carried out on that course. Collecting a course changes it on the server first
 * and then in the loaded list, without fetching the list again.
 */
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import { DetailModal } from '@/components/dialogs/choices/sheets';
import { NavBar } from '@/components/NavBar';
import { Picture } from '@/components/Picture';
import { getActivId } from '@/services/activity';
import { postCollectAdd } from '@/services/collect';
import { getComboCourse, type PackageCourse } from '@/services/combo';
import { passes } from '@/shell/access';
import { Answered } from '@/shell/Answered';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useAnswer } from '@/shell/useAnswer';
import { useSubmit } from '@/shell/useSubmit';
import { useToast } from '@/shell/useToast';
import { CourseRow, ListHeading } from './CourseRow';

/**
 * Used both by a press on the row and by the menu's fallback, so the two open the same page.
 */
const play = ({ courseId }: PackageCourse) => go.push('VideoDetail', { courseId });

/** A package that an activity gave to the user, with the progress in its electives. */
export default function GiftBag() {
  const { comboId } = useParams<'GiftBag'>();
  const header = useAnswer(() => getActivId(comboId), { key: comboId });
  const activity = header.value;
  // The progress shown in the rows can change while the user is on other pages, hence the reload
  // on events. A reload that fails is meant to leave the list on screen.
  const courses = useAnswer(() => getComboCourse(comboId), {
    key: comboId,
    reloadOn: ['PackageDetail', 'NewsRefresh'],
    keepOnError: true,
  });
  // The header has no panel of its own for a refusal, so a toast is where the user learns of it.
  useToast(header.refused);
  useToast(courses.refused);
  // One menu serves all rows. The course is passed to show and comes back as the third argument of
  // the menu's onPress, so no selected course has to be kept in state.
  const menu = useRef<Dialog<[PackageCourse]>>(null);
  const submit = useSubmit();

  // Flips the collected state of one course: isCollect '1' gives collects = false, sends type 2,
  // reports 取消成功 and stores 0 in the row. A missing value or '0' takes the other way, with type 1
  // and a stored 1. Users who don't pass the sign-in check send nothing.
  const toggleCollected = ({ courseId, isCollect }: PackageCourse) => {
    if (!passes('signedIn')) return;
    const collects = !Number(isCollect);
    // Rows are matched by courseId rather than by position, so the right one is marked even if the
    // list was reloaded while the request ran.
    const mark = (row: PackageCourse) =>
      row.courseId === courseId ? { ...row, isCollect: Number(collects) } : row;
    // The key is the course's own id, which keeps requests for different courses apart.
    void submit(() => postCollectAdd({ collectType: '1', objId: courseId, type: collects ? 1 : 2 }), {
      key: String(courseId),
      done: collects ? '收藏成功' : '取消成功',
      // The list is changed only after success. The next opening of the menu then passes the
      // updated row, so a second tap undoes the first.
      onSuccessIfMounted: () =>
        courses.update((old) => ({ ...old, electiveList: old.electiveList?.map(mark) })),
    });
  };
  // The menu reports its choice by the option's name, so these strings must match the names it
  // offers. Any other name plays the course.
  const choose = (option: string, course: PackageCourse) => {
    if (option === '收藏') toggleCollected(course);
    else if (option === '评论') {
      go.open('ContentListView', { objId: course.courseId, commentType: 1, courseName: course.courseName });
    } else play(course);
  };

  return (
    <View style={styles.page}>
      <View>
        <Picture url={activity?.themePicUrl} style={[layout.cover, styles.background]}>
          <View style={[layout.cover, { backgroundColor: Theme.black70 }]} />
        </Picture>
        <NavBar whiteBack color="transparent" leftIcon={images.base.white_back} />
        <View style={styles.summary}>
          <Cover url={activity?.themePicUrl} style={styles.cover} />
          <View style={layout.fill}>
            <Text role="heading" numberOfLines={1} style={styles.name}>
              {activity?.activName}
            </Text>
            <Text numberOfLines={3} style={styles.synopsis}>
              {activity?.activSynopsis}
            </Text>
          </View>
        </View>
      </View>
      <Answered answer={courses}>
        {({ courseCount, electiveList }) => (
          <ScrollView contentContainerStyle={styles.list}>
            <ListHeading title="课程目录" note={`${courseCount ?? 0}节`} />
            {electiveList?.map((course) => (
              <View key={course.courseId}>
                <CourseRow course={course} progressWidth={140} onPress={() => play(course)}>
                  <Touch
                    aria-label={`${course.courseName ?? ''}的更多操作`}
                    hitSlop={10}
                    style={styles.more}
                    onPress={() => menu.current?.show(course)}
                  >
                    <Image source={images.base.more_icon} style={styles.moreIcon} />
                  </Touch>
                </CourseRow>
                {!!course.courseCommen && <Text style={styles.remark}>{course.courseCommen}</Text>}
              </View>
            ))}
          </ScrollView>
        )}
      </Answered>
      <DetailModal ref={menu} type={1} onPress={({ name }, _, course) => choose(name, course)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  background: { borderRadius: 0 },
  summary: { flexDirection: 'row', gap: 12, padding: px2dp(15), paddingTop: 8, paddingBottom: 24 },
  cover: { width: px2dp(134), height: px2dp(84) },
  name: { ...Theme.Semibold, fontSize: 16, lineHeight: 22, color: colors.white },
  synopsis: { marginTop: 6, fontSize: 12, lineHeight: 18, color: colors.disabled },
  list: { paddingBottom: 15 + Theme.bottomBarHeight },
  more: { paddingVertical: 12, paddingLeft: 8 },
  moreIcon: { width: 20, height: 20 },
  remark: {
    marginHorizontal: px2dp(15),
    marginBottom: 8,
    padding: 10,
    borderRadius: 6,
    fontSize: 12,
    lineHeight: 18,
    backgroundColor: colors.ground,
  },
});
