import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Empty } from '@/components/Empty';
import { NavBar } from '@/components/NavBar';
import { Answered } from '@/shell/Answered';
import type { AnswerState } from '@/shell/useAnswer';

/** Stands in for a page that is loading, refused or failed, and always offers a way back. */
export const Unloaded = <Value,>({ answer, title }: { answer: AnswerState<Value>; title?: string }) => (
  <View style={styles.page}>
    <NavBar title={title} />
    {answer.refused ? <Empty message={answer.refused} /> : <Answered answer={answer}>{() => null}</Answered>}
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.white } });
