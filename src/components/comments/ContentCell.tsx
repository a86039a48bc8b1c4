/*
 * Draws a thread as a flat run of rows, the comment first and its replies after it, with one row
 * component for both. Taps go to the callbacks of the parent, except that the author's page and
 * likes are handled here. A like is stored per record object outside the rows, so it outlasts a
 * row but applies only while the same object is passed in.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Avatar } from '@/components/Avatar';
import { MedalBadge } from '@/components/rewards/MedalBadge';
import { type Comment, postCommentLikeComment, type Thread } from '@/services/comment';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useSubmit } from '@/shell/useSubmit';

interface LikeProps {
  comment: Comment;
  readOnly: boolean;
}

/** Likes made since the record was fetched; kept outside the row, which the list may unmount. */
const localLikes = new WeakMap<Comment, boolean>();

function Like({ comment, readOnly }: LikeProps) {
  const { id, isLike, likeCount } = comment;
  // The fetched count already includes the user's own fetched like, so that is taken out before
  // the current one is added. With a count of 5 and a fetched like, unliking shows 5 + 0 - 1 = 4;
  // without a fetched like, liking shows 5 + 1 - 0 = 6.
  const before = sameCode(isLike, 1);
  const [liked, setLiked] = useState(localLikes.get(comment) ?? before);
  const submit = useSubmit();
  const change = () =>
    submit(() => postCommentLikeComment({ commentId: id, status: liked ? 2 : 1 }), {
      done: liked ? '取消成功' : '点赞成功',
      // Runs even if the row was unmounted during the request, so that a new row for this record
      // starts with the right heart. The state below is set just for a row that is still there.
      onSuccess: () => void localLikes.set(comment, !liked),
      onSuccessIfMounted: () => setLiked(!liked),
    });
  const { fabulous, fabulous_selete } = images.base;
  return (
    <Touch
      aria-label={liked ? '取消点赞' : '点赞'}
      style={styles.like}
      onPress={readOnly ? undefined : () => void change()}
    >
      <Image source={liked ? fabulous_selete : fabulous} style={styles.heart} />
      <Text style={styles.small}>{Number(likeCount) + Number(liked) - Number(before)}</Text>
    </Touch>
  );
}

interface Callbacks {
  /** A tap on the text of a comment or reply. */
  detailBtn?: (tapped: Comment, thread: Thread) => void;
  /**
   * Without it, the "更多" button isn't rendered; without one of the other two, the tap does
   * nothing.
   */
  moreBtn?: (tapped: Comment) => void;
  /** A tap on the author's medal. */
  lookBtn?: (tapped: Comment) => void;
}

interface CommentRowProps extends Callbacks {
  comment: Comment;
  thread: Thread;
  readOnly: boolean;
}

/** A top-level comment, or a reply in a smaller layout. */
function CommentRow({ comment, thread, readOnly, detailBtn, moreBtn, lookBtn }: CommentRowProps) {
  // `isLike` and `likeCount` are also part of the key of `Like`, so changed figures remount it.
  // Otherwise its old state would be counted against the new record: liked on another device, 5
  // becomes 6, but an unliked heart would show 6 + 0 - 1 = 5.
  const { id, pid, toCommentId, toUserName, userId, userName, picurl, medalUrl, isLike, likeCount } = comment;
  // Compares objects, not ids: `ContentCell` has to pass the very same object as `comment` and
  // `thread`. A copy would be laid out as a reply.
  const isTopLevel = comment === thread;
  // Also the width of the blank that replaces the avatar of a reply without a picture, which keeps
  // the names aligned.
  const size = isTopLevel ? px2dp(40) : 22;
  // With `pid` 7, a reply whose `toCommentId` is 9 starts with "回复" and the name, while one whose
  // `toCommentId` is 7 has no prefix.
  const repliesToReply = !isTopLevel && !sameCode(toCommentId, pid);
  return (
    <View style={[styles.row, !isTopLevel && styles.reply]}>
      <Touch
        aria-label={`${userName ?? '匿名用户'}的主页`}
        onPress={readOnly ? undefined : () => go.open('UserInformation', { userId })}
      >
        {isTopLevel || picurl ? <Avatar url={picurl} size={size} /> : <View style={{ width: size }} />}
      </Touch>
      <View style={styles.body}>
        <View style={[layout.row, { minHeight: size }]}>
          <Text numberOfLines={1} style={styles.name}>
            {userName ?? (isTopLevel ? '匿名用户' : '')}
          </Text>
          {medalUrl && (
            <Touch onPress={readOnly ? undefined : lookBtn && (() => lookBtn(comment))}>
              <MedalBadge of={comment} />
            </Touch>
          )}
          <View style={layout.fill} />
          <Like key={`${id} ${isLike} ${likeCount}`} comment={comment} readOnly={readOnly} />
        </View>
        <Touch noFeedback onPress={readOnly ? undefined : detailBtn && (() => detailBtn(comment, thread))}>
          <Text style={styles.content}>
            {repliesToReply && `回复${toUserName ?? ''}：`}
            {comment.content}
          </Text>
        </Touch>
        <View style={[layout.row, styles.info]}>
          <Text style={styles.small}>{comment.createTime}</Text>
          {isTopLevel && sameCode(thread.isTop, 1) && <Text style={styles.tag}>置顶</Text>}
          {isTopLevel && sameCode(thread.isChoiceness, 1) && <Text style={styles.tag}>精选</Text>}
          <View style={layout.fill} />
          {!readOnly && moreBtn && (
            <Touch aria-label="更多" style={styles.more} onPress={() => moreBtn(comment)}>
              <Image source={images.mine.more_icon} style={styles.moreIcon} />
            </Touch>
          )}
        </View>
      </View>
    </View>
  );
}

interface Props extends Callbacks {
  item?: Thread;
  /** "纯展示" is read-only. */
  type?: '纯展示';
}

/** A comment with its replies. */
export function ContentCell({ item, type, ...callbacks }: Props) {
  // An empty `childList` passes and shows the comment alone; without the list, not even the
  // comment is drawn.
  if (!item?.childList) return null;
  const readOnly = type === '纯展示';
  // The ids are the keys, so they must be unique across the comment and its replies.
  return (
    <View>
      {[item, ...item.childList].map((comment) => (
        <CommentRow key={comment.id} comment={comment} thread={item} readOnly={readOnly} {...callbacks} />
      ))}
    </View>
  );
}

/**
 * The indent of a reply, 50, is about the large avatar's 40 plus the row's gap of 10, so replies
 * start roughly below the text of the comment. Change these together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingVertical: 10 },
  reply: { marginLeft: px2dp(50), paddingVertical: 6, gap: 8 },
  body: { flex: 1 },
  name: { ...Theme.Medium, flexShrink: 1, fontSize: 13, color: colors.title },
  like: { ...layout.row, gap: 4, paddingLeft: 12, paddingVertical: 4 },
  heart: { width: 18, height: 18 },
  content: { fontSize: 14, lineHeight: 21, color: colors.text },
  info: { gap: 8, minHeight: 26 },
  small: { fontSize: 11, color: colors.secondary },
  tag: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: colors.deepBlue,
    fontSize: 10,
    lineHeight: 14,
    color: colors.deepBlue,
  },
  more: { paddingLeft: 12, paddingVertical: 4 },
  moreIcon: { width: 18, height: 18 },
});
