import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Footer } from '@/components/lists/PagedList';
import { ContentCell } from './ContentCell';
import type { useComments } from './useComments';

interface Props {
  of: ReturnType<typeof useComments>;
}

/** The comments on something, below the rest of its page. */
export const Comments = ({ of: { state, more, writing } }: Props) => (
  <View style={styles.list}>
    {state.rows.map((thread) => (
      <ContentCell
        key={thread.id}
        item={thread}
        detailBtn={(comment) => writing.current?.reply(comment)}
        moreBtn={(comment) => writing.current?.openMenu(comment)}
        lookBtn={(comment) => writing.current?.showMedal(comment)}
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
