/*
 * Shows the threads of a comment list with a footer, or a spinner during the first load. It keeps
 * no state: rows and paging come from `of`, and taps go out through the `actions` ref, which
 * `CommentBar` fills. Both components therefore need the same `of`, and until the bar has mounted
 * a tap does nothing.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { EmptyList } from '@/components/lists/EmptyList';
import { ListFooter } from '@/components/lists/PagedList';
import { Failure } from '@/shell/Failure';
import { ContentCell } from './ContentCell';
import type { useComments } from './useComments';

interface Props {
  of: ReturnType<typeof useComments>;
  /** The list has a tab to itself, with room for the empty and the failure view. */
  fillsTab?: boolean;
}

/** The comment list, rendered at the end of a page's own scroll view. */
export function Comments({ of: { state, more, actions }, fillsTab }: Props) {
  if (state.loading === 'first') return <ActivityIndicator color={colors.secondary} style={styles.loading} />;
  // Without a tab to itself, a failed first load falls through to the list, where `ListFooter`
  // gets the failed state.
  if (fillsTab && state.failed === 'first') {
    return (
      <View style={styles.failure}>
        <Failure text={state.reason!} retry={more} />
      </View>
    );
  }
  return (
    <View style={styles.list}>
      {state.rows.map((thread) => (
        <ContentCell
          key={thread.id}
          item={thread}
          detailBtn={(comment) => actions.current?.reply(comment)}
          moreBtn={(comment) => actions.current?.openMenu(comment)}
          lookBtn={(comment) => actions.current?.showMedal(comment)}
        />
      ))}
      {fillsTab && state.empty && <EmptyList compact />}
      <ListFooter state={state} more={more} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15, backgroundColor: colors.white },
  loading: { height: 60 },
  failure: { height: 320 },
});
