/*
 * Lists the comments on one topic page by page, above a bar for writing new ones. Two refs tie the
 * parts together: a cell's detail button reaches the bar's reply through actions, and the bar's
 * reload reaches the list through list.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { CommentBar } from '@/components/comments/CommentBar';
import { ContentCell } from '@/components/comments/ContentCell';
import type { CommentActions } from '@/components/comments/useComments';
import { AutoFlatList, type List } from '@/components/lists/PagedList';
import { Screen } from '@/components/Screen';
import { getListPageComment, type Thread } from '@/services/comment';
import { useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';

/** All comments on a course or a Watch video. */
export default function ContentListView() {
  const { objId, commentType, courseName, callBack } = useParams<'ContentListView'>();
  const list = useRef<List<Thread>>(null);
  const actions = useRef<CommentActions>(null);
  // The opening page hears of the change as well, if it passed a callback; the route may leave it
  // out.
  const reload = () => {
    void list.current?.loadDataRef();
    callBack?.();
  };
  // Whatever isn't 1 counts as a video, so a commentType of 4 gives 'video'.
  const kind = sameCode(commentType, 1) ? 'course' : 'video';
  return (
    <Screen title="评论">
      <AutoFlatList
        ref={list}
        fetchData={(page) => pageOf(getListPageComment(10, page, objId, commentType))}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <ContentCell item={item} detailBtn={(comment) => actions.current?.reply(comment)} />
        )}
        style={styles.list}
        contentContainerStyle={styles.rows}
      />
      <CommentBar plain of={{ topic: { kind, id: objId, name: courseName }, actions, reload }} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  rows: { paddingHorizontal: 15 },
});
