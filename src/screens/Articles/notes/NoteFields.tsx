/*
 * Lays out a limited title input and a limited content input, with slots for what an editor adds
 * above the title or between the two. It holds no text itself: the inputs start from initial and
 * report edits through change.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { Form } from '../editor/Form';
import { LimitedInput, TitleInput } from '../editor/LimitedInput';
import type { Writing } from '../editor/useWriting';

interface Props {
  /**
   * An edit brings one field, so change has to keep the other.
   */
  writing: { initial: Writing; change: (part: Partial<Writing>) => void };
  /** Above the title. */
  header?: ReactNode;
  /** Between the title and the content. */
  children?: ReactNode;
}

/** The body of every note editor. */
export const NoteFields = ({ writing: { initial, change }, header, children }: Props) => (
  <Form>
    {header}
    <TitleInput initial={initial.title} limit={20} onChange={(title) => change({ title })} />
    {children}
    <LimitedInput
      initial={initial.content}
      limit={200}
      placeholder="请输入笔记内容，不超过200个文字！"
      style={styles.content}
      onChange={(content) => change({ content })}
    />
  </Form>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, minHeight: 160, fontSize: 16, lineHeight: 27, color: colors.text },
});
