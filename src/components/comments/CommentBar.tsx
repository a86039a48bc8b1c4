import { type ReactNode, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors } from '@/base/theme';
import { COMMENT_ACTION, ContentModal } from '@/components/dialogs/choices/sheets';
import { InputLayer } from '@/components/dialogs/entry/InputLayer';
import { RealNameGuideModal } from '@/components/dialogs/notices/notices';
import { BottomBar } from '@/components/forms/BottomBar';
import { realNameState } from '@/components/realName';
import { OtherMedalModal } from '@/components/rewards/dialogs';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { copyText } from '@/components/sharing/copyText';
import { track } from '@/platform/analytics';
import { type Comment, postAddComment, postCommentDel } from '@/services/comment';
import { getOtherMedalCategoryDetails, type Medal } from '@/services/userMedal';
import { passes } from '@/shell/access';
import { Cancelled } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { fetchUserInfo, user } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { validateComment } from './rules';
import { COMMENT_TYPES, type Topic, type CommentActions } from './useComments';

/** Per topic: the analytics event, and the task that a comment may complete. */
const KINDS: Record<Topic['kind'], { event?: string; task?: number }> = {
  course: { event: 'coursepage_writereview', task: TASK.commentCourse },
  article: { event: 'articlepag_writereview' },
  video: {},
};

interface Props {
  /** The result of `useComments`, or these fields for another comment list. */
  of: {
    topic: Topic;
    actions: RefObject<CommentActions | null>;
    /** Called after a comment is posted or deleted. */
    reload: () => void;
  };
  forward?: (comment: Comment) => void;
  /** Lets visitors comment too, and skips rewards and the real-name prompt. */
  plain?: boolean;
  /** Lets visitors comment too, with rewards. */
  allowsVisitors?: boolean;
  /** Hides the bar, but not its dialogs. */
  hidden?: boolean;
  /** Rendered beside the field. */
  children?: ReactNode;
}

/** The bottom bar of a page with comments; owns the composer, the comment menu and their dialogs. */
export function CommentBar({
  of: { topic, actions, reload },
  forward,
  plain,
  allowsVisitors,
  hidden,
  children,
}: Props) {
  const { kind } = topic;
  const { event, task } = KINDS[kind];
  const need = plain || allowsVisitors ? 'signedIn' : 'member';
  const composer = useRef<Dialog<[hint: string, draft?: string]>>(null);
  const menu = useRef<Dialog<[isOwn: boolean]>>(null);
  const guide = useRef<Dialog>(null);
  const medals = useRef<Dialog<[medal?: Medal]>>(null);
  const submit = useSubmit();
  const loadMedals = useSubmit();
  const reward = useReward();
  /** Set while the composer is open. It keeps its topic, even if a player moves on to the next course. */
  const [composing, setComposing] = useState<{ topic: Topic; replyTo?: Comment }>();
  /** What was being written when the keyboard closed, by the topic's id: a player comes back to a course. */
  const [drafts, setDrafts] = useState<Record<string, { replyTo?: Comment; text: string } | undefined>>({});
  const [menuComment, setMenuComment] = useState<Comment>();

  const write = (replyTo?: Comment, text?: string) => {
    setComposing({ topic, replyTo });
    setDrafts({ ...drafts, [topic.id]: undefined });
    composer.current?.show(replyTo ? `回复@${replyTo.userName ?? '匿名用户'}` : '请输入回复内容', text);
  };
  const suspend = (text: string) => {
    // The keyboard also hides after a dismissal, and under the spinner.
    if (!composing || submit.busy) return;
    const { replyTo } = composing;
    setDrafts({ ...drafts, [composing.topic.id]: text || replyTo ? { replyTo, text } : undefined });
    composer.current?.dismiss();
  };
  const showMedal = ({ medalCategory, userId }: Comment) =>
    void loadMedals(() => getOtherMedalCategoryDetails(medalCategory, userId), {
      onSuccessIfMounted: (family) =>
        medals.current?.show(family?.findLast(({ isWear }) => sameCode(isWear, 1))),
    });
  useImperativeHandle(actions, () => ({
    reply: (comment) => write(comment),
    openMenu: (comment) => {
      setMenuComment(comment);
      menu.current?.show(sameCode(comment.userId, user('userId')));
    },
    showMedal,
  }));

  const post = async (content: string) => {
    // The real-name status decides what is shown afterwards, and may have changed on another device.
    if (need === 'member' && !(await fetchUserInfo())) throw user('token') ? new Error() : new Cancelled();
    const { pid, id: toCommentId } = composing?.replyTo ?? { pid: '0', id: '' };
    const { id, name } = composing?.topic ?? topic;
    const body = { commentType: COMMENT_TYPES[kind], content, objId: id, objName: name, pid, toCommentId };
    return postAddComment(body);
  };
  const send = (content: string, close: () => void) => {
    if (!passes(need)) return;
    const problem = validateComment(content);
    if (problem) return toast(problem);
    void submit(() => post(content), {
      spinner: true,
      keepKeyboard: true,
      onSuccess: reload,
      onSuccessIfMounted: (medal) => {
        close();
        const isUnverified = ['unverified', 'rejected'].includes(realNameState(user('attestationStatus')));
        if (!plain && !medal?.medalUrl && isUnverified) return guide.current?.show();
        toast('评论成功');
        if (!plain) reward({ medal, task });
      },
    });
  };

  const onMenuItem = (code: string) => {
    if (!menuComment) return;
    if (code === COMMENT_ACTION.report) {
      if (!passes('signedIn')) return;
      go.open('Report', { objId: menuComment.id, objType: COMMENT_TYPES[kind] });
    }
    menu.current?.dismiss();
    if (code === COMMENT_ACTION.delete)
      void submit(() => postCommentDel({ id: menuComment.id }), {
        done: '删除成功',
        onSuccess: reload,
      });
    if (code === COMMENT_ACTION.forward) forward?.(menuComment);
    if (code === COMMENT_ACTION.copy) void copyText(menuComment.content);
  };

  const begin = () => {
    if (event && !plain) track(event);
    const draft = drafts[topic.id];
    if (passes(need)) write(draft?.replyTo, draft?.text);
  };
  return (
    <>
      {!hidden && (
        <BottomBar style={styles.bar}>
          <Touch style={styles.field} onPress={begin}>
            <Text style={styles.hint}>写评论…</Text>
          </Touch>
          {children}
        </BottomBar>
      )}
      <InputLayer
        ref={composer}
        onSend={send}
        onKeyboardHide={suspend}
        onClose={() => setComposing(undefined)}
      />
      <ContentModal ref={menu} modalBtn={onMenuItem} />
      <RealNameGuideModal
        ref={guide}
        goRealName={() => {
          guide.current?.dismiss();
          go.open('RealName');
        }}
      />
      <OtherMedalModal ref={medals} />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 20 },
  field: {
    flex: 1,
    height: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: colors.ground,
  },
  hint: { fontSize: 14, color: colors.secondary },
});
