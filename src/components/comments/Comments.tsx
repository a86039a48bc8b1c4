import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Footer } from '@/components/lists/PagedList';
import { ContentCell } from './ContentCell';
import type { useComments } from './useComments';

interface Props {
  of: ReturnType<typeof useComments>;
}

/** The comment list, rendered at the end of a page's own scroll view. */
export const Comments = ({ of: { state, more, actions } }: Props) => (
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
    {state.loading === 'first' ? (
      <ActivityIndicator color={colors.secondary} style={styles.loading} />
    ) : (
      <Footer state={state} more={more} />
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 15, backgroundColor: colors.white },
  loading: { height: 60 },
});
