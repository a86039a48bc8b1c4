/*
 * Shows one paged comment list in two variants, fetching real pages through the comment service
 * and toasting what each cell callback receives.
 */
import { AutoFlatList, ContentCell } from '@/components';
import { getListPageComment } from '@/services/comment';
import { pageOf } from '@/shell/pageOf';
import { toastCall } from '../opened';
import { signedIn } from '../signedIn';

/**
 * Returns a component, not an element, so list() and list('纯展示') can be used directly as samples.
 * Without an argument, type reaches ContentCell as undefined.
 */
const list = (type?: '纯展示') => () => (
  <AutoFlatList
    fetchData={(page) => pageOf(getListPageComment(10, page, '3001', 3))}
    keyExtractor={({ id }) => String(id)}
    contentContainerStyle={{ padding: 15 }}
    renderItem={({ item }) => (
      <ContentCell
        item={item}
        type={type}
        detailBtn={({ id }, thread) => toastCall('detailBtn')(id, thread.id)}
        moreBtn={({ id }) => toastCall('moreBtn')(id)}
        lookBtn={({ medalCategory }) => toastCall('lookBtn')(medalCategory)}
      />
    )}
  />
);

export const comments = { ContentCell: signedIn(list()), 只看评论: list('纯展示') };
