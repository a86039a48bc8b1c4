/*
 * Splits the gathered courses into required and elective ones and selects those that go into the
 * package. Every course starts as an elective and unfolds no limit until it is selected: a cell
 * can flip its kind, but only selected rows are counted. When both counts fit the template, the
 * selected rows go on to LaunchPackage with it. NothingChosen takes over if the params lack the
 * items or the template.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { CombinationCell } from '@/components/cells/CombinationCell';
import { Check } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import { Screen } from '@/components/Screen';
import type { ComboTemplate, MarkedCourse } from '@/services/comboDraft';
import type { Course } from '@/services/course';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { COURSE_TYPES, ruleFor } from '../courseRules';
import { NothingChosen } from '../NothingChosen';
import { TITLE } from '../title';
import { ListHead, NextBar } from './parts';

/**
 * Writes the kind twice: `type` is the boolean that this screen reads, and courseType is the code,
 * 1 for true and 2 for false. The result is a copy, so the given course stays unchanged.
 */
const mark = (course: Course, isRequired: boolean): MarkedCourse => ({
  ...course,
  type: isRequired,
  courseType: COURSE_TYPES[isRequired ? '必修' : '选修'],
  isTryAndSee: 0,
});

function Choice({ items, template }: { items: Course[]; template: ComboTemplate }) {
  const [rows, setRows] = useState(() => items.map((course) => mark(course, false)));
  // Rows are identified by courseId because a change of kind replaces the row object.
  const { selected, ids, allSelected, toggle, toggleAll } = useSelection(rows, (row) => row.courseId);
  const requiredCount = selected.filter(({ type }) => type).length;
  const required = ruleFor('必修', template);
  const electives = ruleFor('选修', template);

  // With 3 required and 2~5 electives asked for, seven selected rows with three required ones
  // leave 4 electives and pass. With only two required ones, the second check stops them.
  const next = () => {
    if (!selected.length) toast('请选择要发布课程');
    else if (!required.allows(requiredCount)) toast(`请选择${required.range}门必修课程`);
    else if (!electives.allows(selected.length - requiredCount)) toast(electives.problem);
    else go.open('LaunchPackage', { items: selected, modal: template });
  };

  return (
    <Screen title={TITLE}>
      <Text
        style={styles.heading}
      >{`您已选择${rows.length}节课，需从中选出${required.range}节做为必修`}</Text>
      <ListHead>
        <Check label="全选" checked={allSelected} onPress={toggleAll} />
        <Text>
          已选必修课<Text style={styles.count}>{requiredCount}</Text>节
        </Text>
      </ListHead>
      <ScrollView>
        {rows.map((row) => (
          <CombinationCell
            key={row.courseId}
            type="change"
            item={row}
            electiveIds={ids}
            onPress={() => toggle(row)}
            changeType={() => setRows(rows.map((one) => (one === row ? mark(row, !row.type) : one)))}
          />
        ))}
      </ScrollView>
      <NextBar onPress={next} />
    </Screen>
  );
}

export default function SeleteCombination() {
  const { items, modal } = useParams<'SeleteCombination'>();
  return Array.isArray(items) && modal ? <Choice items={items} template={modal} /> : <NothingChosen />;
}

const styles = StyleSheet.create({
  heading: {
    paddingVertical: 12,
    paddingHorizontal: px2dp(25),
    color: colors.blue,
    backgroundColor: `${colors.blue}14`,
  },
  count: { ...Theme.Semibold, color: colors.blue },
});
