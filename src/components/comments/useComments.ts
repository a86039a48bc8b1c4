import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Code } from '@/base/codes';
import { usePaging } from '@/components/lists/usePaging';
import { type Comment, getListPageComment } from '@/services/comment';
import { pageOf } from '@/shell/pageOf';

/** The item being commented on. */
export interface Topic {
  kind: 'course' | 'article' | 'video';
  id: Code;
  name: string;
}

export const COMMENT_TYPES = { course: 1, article: 3, video: 4 };
const PAGE = 10;

/** Actions on a comment, implemented by `CommentBar`. */
export interface CommentActions {
  reply: (comment: Comment) => void;
  openMenu: (comment: Comment) => void;
  showMedal: (comment: Comment) => void;
}

/** Paged comments for a page that renders them inside its own scroll view. */
export function useComments(topic: Topic) {
  const { state, reload, more } = usePaging({
    fetchData: (page) => pageOf(getListPageComment(PAGE, page, topic.id, COMMENT_TYPES[topic.kind])),
    identify: ({ id }) => String(id),
    judgeNoMoreData: (rows) => rows.length < PAGE,
    reloadKey: `${topic.kind} ${topic.id}`,
  });
  const actions = useRef<CommentActions>(null);
  const onEndReached = () => {
    if (!state.failed) more();
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
    const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
    if (below < layoutMeasurement.height) onEndReached();
  };
  return {
    topic,
    state,
    reload: (): void => void reload(),
    more,
    onEndReached,
    actions,
    /** Spread on the page's scroll view: loads more comments near its end. */
    scroll: { onScroll, scrollEventThrottle: 100 },
  };
}
