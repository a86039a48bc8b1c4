/*
 * Shows fixed course titles with check marks, and a button that opens a dialog whatever is marked.
 * The marks stay within this screen. In the dialog one choice closes the screen, and the other
 * dismisses the dialog and leaves the marks as they were.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, px2dp } from '@/base/theme';
import { SetMealModal } from '@/components/dialogs/notices/notices';
import { Check } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import { Screen } from '@/components/Screen';
import { useClose } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { NextBar } from './parts';

/**
 * A title is the React key of its row and also the key of its mark, so a repeated title would be
 * marked together with its twin.
 */
const COURSES = [
  '厨房起火的第一分钟',
  '闻到燃气味该怎么做',
  '插座和插线板的安全用法',
  '孩子独自在家的五条约定',
  '给老人一个不会滑倒的浴室',
  '家庭药箱怎样存放',
  '全家一起画逃生路线图',
];

/** A static sample: nothing is sent. */
export default function TrySeeCourse() {
  const selection = useSelection(COURSES, (title) => title);
  // Null until the dialog is mounted, hence the optional calls below.
  const success = useRef<Dialog>(null);
  const close = useClose();
  return (
    <Screen title="试看课程">
      <ScrollView>
        {COURSES.map((title) => (
          <Check
            key={title}
            label={title}
            checked={selection.has(title)}
            style={styles.row}
            labelStyle={styles.title}
            onPress={() => selection.toggle(title)}
          />
        ))}
      </ScrollView>
      <NextBar title="确认试看" onPress={() => success.current?.show()} />
      <SetMealModal ref={success} cancelBtn={close} quiteBtn={() => success.current?.dismiss()} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 12,
    height: 54,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  title: { fontSize: 15, color: colors.title },
});
