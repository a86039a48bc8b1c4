import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { useReward } from '@/components/rewards/rewards';
import { track } from '@/platform/analytics';
import type { Comment } from '@/services/comment';
import { postShare } from '@/services/userShare';
import type { Content } from '@/shell/content';
import type { Dialog } from '@/shell/Overlay';
import type { Routes } from '@/shell/routes';
import { user } from '@/shell/user';
import { SHARE_KINDS } from './kinds';
import { sendShare } from './sendShare';
import type { ShareTarget } from './ShareSheet';
import { ForwardShareModal, ShareModal, ShareModal1 } from './sheets';

export interface ShareSubject {
  kind: Content;
  id: Code;
  title: string;
  description: string;
  /** The thumbnail; the app's logo when empty. */
  cover: string;
  link: string;
}

/** The handle of `Share`. */
export interface Sharing {
  /** `event` replaces the kind's analytics event, for a page with a second opener. */
  show: (event?: string) => void;
  /** Shares a comment on the subject. */
  forward: (comment: Comment) => void;
}

/** `event` is the analytics event of opening the sheet. */
const KINDS: Record<Content, { word: '课程' | '套餐' | '文章'; event?: string }> = {
  course: { word: '课程', event: 'coursepage_share' },
  package: { word: '套餐', event: 'packpage_share' },
  article: { word: '文章', event: 'articlepag_share' },
  video: { word: '文章' },
};

interface Props {
  ref?: Ref<Sharing>;
  subject: ShareSubject;
  /** The server has counted a share. */
  onCounted?: () => void;
}

/** The share sheets of a content page, with what each target does. */
export function Share({ ref, subject, onCounted }: Props) {
  const { kind, id, title, link } = subject;
  const { word } = KINDS[kind];
  const { code: shareType, task } = SHARE_KINDS[word];
  const [event, setEvent] = useState<string>();
  const reward = useReward();
  const sheet = useRef<Dialog>(null);
  const forwardSheet = useRef<Dialog>(null);
  const [comment, setComment] = useState<Comment>();

  useImperativeHandle(ref, () => ({
    show: (opener = KINDS[kind].event) => {
      setEvent(opener);
      if (opener) track(opener);
      sheet.current?.show();
    },
    forward: (chosen) => {
      setComment(chosen);
      forwardSheet.current?.show();
    },
  }));

  const send = (target: ShareTarget, what: Routes['ShareFriends']) => sendShare(target, what, subject);

  const count = async () => {
    if (kind === 'video' || !user('userId')) return undefined;
    const { returnCode, data: medal } = await postShare({ objId: id, shareType });
    if (returnCode !== '0000') return undefined;
    onCounted?.();
    return { medal, task };
  };

  const share = async (target: ShareTarget) => {
    if (event && target === 'wechat') track(`${event}_wx`);
    if (event && target === 'moments') track(`${event}_wxpyq`);
    // Counted up front: the other app doesn't reliably report whether it was sent.
    const isExternal = ['wechat', 'moments', 'weibo'].includes(target);
    const counting = isExternal ? count().catch(() => undefined) : undefined;
    await send(target, { type: word, id, shareLink: link, title });
    const earned = await counting;
    if (earned) reward(earned);
  };

  const forward = (target: ShareTarget) => {
    if (!comment) return;
    void send(target, {
      type: kind === 'course' ? '课程评论' : '文章评论',
      id,
      shareLink: link,
      title: comment.content,
      contentObj: comment,
      nickname: user('nickname'),
    });
  };

  // A Watch video can only be shared to WeChat.
  const Sheet = kind === 'video' ? ShareModal1 : ShareModal;
  return (
    <>
      <Sheet ref={sheet} onPress={(target) => void share(target)} />
      <ForwardShareModal ref={forwardSheet} onPress={forward} />
    </>
  );
}
