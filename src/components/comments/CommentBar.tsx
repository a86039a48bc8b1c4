import { type ReactNode, type RefObject, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { ContentModal } from '@/components/dialogs/choices/sheets';
import { RealNameGuideModal } from '@/components/dialogs/notices/notices';
import { InputLayer } from '@/components/InputLayer';
import { OtherMedalModal } from '@/components/rewards/dialogs';
import { reward } from '@/components/rewards/rewards';
import { track } from '@/platform/analytics';
import { copy } from '@/platform/clipboard';
import { type Comment, postAddComment, postCommentDel } from '@/services/comment';
import { getOtherMedalCategoryDetails, type Medal } from '@/services/userMedal';
import { passes } from '@/shell/access';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Cancelled } from '@/shell/useAnswer';
import { fetchUserInfo, user } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { problemOf } from './rules';
import { COMMENT_TYPES, type Topic, type Writing } from './useComments';

/** What the operator counts, and the tasks that a comment may complete. */
const KINDS: Record<Topic['kind'], { event?: string; task?: number }> = {
  course: { event: 'coursepage_writereview', task: 18 },
  article: { event: 'articlepag_writereview' },
  video: {},
};

interface Props {
  /** What `useComments` gives, or the same for another list of comments. */
  of: {
    topic: Topic;
    writing: RefObject<Writing | null>;
    /** Comments were written or deleted. */
    reload: () => void;
  };
  forward?: (comment: Comment) => void;
  /** Any login will do, and a toast is all that follows a comment. */
  plain?: boolean;
  /** Stands beside the field. */
  children?: ReactNode;
}

/** Stands at the foot of a page with comments and holds all that one can do about them. */
export function CommentBar({ of: { topic, writing, reload }, forward, plain, children }: Props) {
  const { kind, id, name } = topic;
  const { event, task } = KINDS[kind];
  const need = plain ? 'signedIn' : 'member';
  const composer = useRef<Dialog<[hint: string]>>(null);
  const menu = useRef<Dialog<[isOwn: boolean]>>(null);
  const guide = useRef<Dialog>(null);
  const medals = useRef<Dialog<[medal?: Medal]>>(null);
  const submit = useSubmit();
  /** What is being answered, and whose menu is open. */
  const [answered, setAnswered] = useState<Comment>();
  const [chosen, setChosen] = useState<Comment>();

  const write = (comment?: Comment) => {
    setAnswered(comment);
    composer.current?.show(comment ? `回复@${comment.userName ?? '匿名用户'}` : '请输入回复内容');
  };
  const showMedal = async ({ medalCategory, userId }: Comment) => {
    const family = await dataOf(getOtherMedalCategoryDetails(medalCategory, userId));
    medals.current?.show(family?.findLast(({ isWear }) => sameCode(isWear, 1)));
  };
  useImperativeHandle(writing, () => ({
    reply: write,
    openMenu: (comment) => {
      setChosen(comment);
      menu.current?.show(sameCode(comment.userId, user('userId')));
    },
    showMedal: (comment) => void showMedal(comment),
  }));

  const post = async (content: string) => {
    // What follows depends on how far the user has proved who he is, perhaps on another phone.
    if (!plain && !(await fetchUserInfo())) throw user('token') ? new Error() : new Cancelled();
    const { pid, id: toCommentId } = answered ?? { pid: '0', id: '' };
    const body = { commentType: COMMENT_TYPES[kind], content, objId: id, objName: name, pid, toCommentId };
    return postAddComment(body);
  };
  const send = (content: string) => {
    if (!passes(need)) return;
    const problem = problemOf(content);
    if (problem) return toast(problem);
    void submit(() => post(content), {
      spinner: true,
      then: (medal) => {
        composer.current?.dismiss();
        reload();
        const isUnproved = ['', '0', '3'].includes(user('attestationStatus'));
        if (!plain && !medal?.medalUrl && isUnproved) return guide.current?.show();
        toast('评论成功');
        if (!plain) reward({ medal, task });
      },
    });
  };

  const act = async (code: string) => {
    if (!chosen) return;
    if (code === '4') {
      if (!passes('signedIn')) return;
      go.open('Report', { objId: chosen.id, objType: COMMENT_TYPES[kind] });
    }
    menu.current?.dismiss();
    if (code === '1')
      void submit(() => postCommentDel({ id: chosen.id }), { done: '删除成功', then: reload });
    if (code === '2') forward?.(chosen);
    if (code === '3' && (await copy(chosen.content))) toast('复制成功');
  };

  const begin = () => {
    if (event && !plain) track(event);
    if (passes(need)) write();
  };
  return (
    <>
      <View style={styles.bar}>
        <Touch style={styles.field} onPress={begin}>
          <Text style={styles.hint}>写评论…</Text>
        </Touch>
        {children}
      </View>
      <InputLayer ref={composer} onSend={send} />
      <ContentModal ref={menu} modalBtn={(code) => void act(code)} />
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
  bar: {
    ...layout.row,
    gap: 20,
    paddingTop: 8,
    paddingBottom: 8 + Theme.bottomBarHeight,
    paddingHorizontal: 15,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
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
