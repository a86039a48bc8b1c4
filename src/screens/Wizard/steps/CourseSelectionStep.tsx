/*
 * Runs the step of the wizard in which courses of one kind are added to a draft package. The kind
 * selects the rule, the server code and the starting count; the tabs select the source that the
 * list is fetched from. The count from useDraftCourses feeds the hint, the check before the next
 * step and the params of the search screens. The list reloads after a tab change, after a removal
 * in the sheet and on the event that search results emit.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { PICKER_OPTIONS } from '@/components/publishing/sheets';
import { BadgeTabBar } from '@/components/tabs/TabBars';
import type { ComboDraft } from '@/services/comboDraft';
import { getAddComboCourseListPage } from '@/services/course';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { type Dialog, dialog } from '@/shell/Overlay';
import { pageOf } from '@/shell/pageOf';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { CourseList } from '../CourseList';
import { COURSE_TYPES, type CourseKind, ruleFor, SOURCES } from '../courseRules';
import { useDraftCourses } from '../useDraftCourses';
import type { SelectedCoursesProps } from './SelectedCourses';
import { StepBar } from './StepBar';

/**
 * The sheet's module is behind a dynamic import, so it is loaded when the loader runs.
 */
const SelectedCourseSheet = dialog<SelectedCoursesProps>(() => import('./SelectedCourses'), PICKER_OPTIONS);

interface Props {
  draft: ComboDraft;
  kind: CourseKind;
  onBack: () => void;
  onNext: () => void;
}

export function CourseSelectionStep({ draft, kind, onBack, onNext }: Props) {
  const { comboId } = draft;
  const isRequired = kind === '必修';
  const rule = ruleFor(kind, draft);
  const courseType = COURSE_TYPES[kind];
  const initialCount = isRequired ? draft.selectedRequiredCount : draft.selectedElectiveCount;
  // One object describes the selection to the hook, the list and the sheet, so that all three work
  // with the same draft, kind and limit.
  const courses = { comboId, kind, courseType, initialCount, limit: rule.most };
  const { count } = useDraftCourses(courses);
  // The server's number of the source, one above its index in SOURCES: the first tab is 1, so the
  // tab bar gets 0.
  const [source, setSource] = useState(1);
  const [reloads, setReloads] = useState(0);
  // The updater form counts from the latest value, even when an older render's `reload` is called.
  const reload = () => setReloads((before) => before + 1);
  const sheet = useRef<Dialog>(null);

  // Sends the current count, not the draft's starting one, so the results go on from what is
  // selected now. The names of the two fields depend on the kind, as the result screen reads a
  // different pair for each.
  const search = (route: 'CombinedSearch' | 'CombinedPackageSearch') =>
    go.open(route, {
      type: source,
      pageName: kind,
      comboId,
      ...(isRequired
        ? { selectedRequiredCount: count, requiredCount: rule.most }
        : { selectedElectiveCount: count, electiveCount: rule.most }),
    });
  // Shared by the step and the sheet, so both show the same count and apply the same check. With
  // at most 5 electives and 3 selected, the hint is "可选2节".
  const bar = {
    count,
    hint: rule.hint(count),
    onBack,
    // Required courses must match their number exactly, while electives may lie anywhere in the
    // range, both ends included.
    onNext: () => (rule.allows(count) ? onNext() : toast(rule.problem)),
  };

  return (
    <>
      <Text style={styles.requirement}>
        您需要选择<Text style={styles.range}>{rule.range}</Text>节{kind}课程
      </Text>
      <BadgeTabBar
        labels={SOURCES}
        active={source - 1}
        goToPage={(index) => {
          // The tab bar counts from 0 and the server from 1. The reload goes with it, because
          // reloadKey doesn't contain the source.
          setSource(index + 1);
          reload();
        }}
      />
      <View style={styles.searchRow}>
        <Touch style={styles.field} onPress={() => search('CombinedSearch')}>
          <Image source={images.base.search_icon} style={styles.searchIcon} />
          <Text style={styles.placeholder}>没找到合适的课程？点我搜一下</Text>
        </Touch>
        <Touch
          aria-label="课程类目"
          style={styles.categories}
          onPress={() => search('CombinedPackageSearch')}
        >
          <Image source={images.base.category_icon} style={styles.categoryIcon} />
        </Touch>
      </View>
      <CourseList
        courses={courses}
        reloadKey={reloads}
        reloadOn={['searchReload']}
        fetchData={(page) => pageOf(getAddComboCourseListPage(10, page, '', comboId, courseType, '', source))}
      />
      <StepBar {...bar} onCountPress={() => sheet.current?.show()} />
      <SelectedCourseSheet ref={sheet} courses={courses} bar={bar} onRemoved={reload} />
    </>
  );
}

const styles = StyleSheet.create({
  requirement: { marginBottom: 2, fontSize: 15, textAlign: 'center', color: colors.title },
  range: { ...Theme.Semibold, fontSize: 18, color: colors.blue },
  searchRow: { ...layout.row, marginVertical: 6, paddingLeft: px2dp(15) },
  field: {
    ...layout.row,
    flex: 1,
    gap: 8,
    height: 34,
    paddingHorizontal: 12,
    borderRadius: 17,
    backgroundColor: colors.ground,
  },
  searchIcon: { width: 16, height: 16 },
  placeholder: { fontSize: 13, color: colors.secondary },
  categories: { ...layout.centred, height: 44, paddingHorizontal: px2dp(15) },
  categoryIcon: { width: 22, height: 22 },
});
