import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { SHARE_LOGO_URL } from '@/base/config';
import { reward } from '@/components/rewards/rewards';
import { track } from '@/platform/analytics';
import { copy } from '@/platform/clipboard';
import { wechat } from '@/platform/wechat';
import { weibo } from '@/platform/weibo';
import type { Comment } from '@/services/comment';
import { postShare } from '@/services/userShare';
import type { Content } from '@/shell/content';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import type { Routes } from '@/shell/routes';
import { user } from '@/shell/user';
import { ForwardShareModal, ShareModal } from './sheets';

export interface ShareSubject {
  kind: Content;
  id: Code;
  title: string;
  description: string;
  /** A picture; without one the app's logo stands beside the link. */
  cover: string;
  link: string;
}

/** What a page holds of its sharing. */
export interface Sharing {
  show: () => void;
  /** Sends on what somebody has said about the subject. */
  forward: (comment: Comment) => void;
}

interface Kind {
  word: '课程' | '套餐' | '文章';
  /** What the operator counts. */
  event?: string;
  /** What the server counts, and the tasks that this may complete. */
  shareType?: number;
  task?: number;
}

const KINDS: Record<Content, Kind> = {
  course: { word: '课程', event: 'coursepage_share', shareType: 1, task: 9 },
  package: { word: '套餐', event: 'packpage_share', shareType: 2, task: 10 },
  article: { word: '文章', event: 'articlepag_share', shareType: 3 },
  video: { word: '文章' },
};

interface Props {
  ref?: Ref<Sharing>;
  subject: ShareSubject;
  /** The server has counted a share. */
  onCounted?: () => void;
}

/** Shares what a page shows, wherever the user wants it. */
export function Share({ ref, subject, onCounted }: Props) {
  const { kind, id, title, description, cover, link } = subject;
  const { word, event, shareType, task } = KINDS[kind];
  const sheet = useRef<Dialog>(null);
  const forwardSheet = useRef<Dialog>(null);
  const [comment, setComment] = useState<Comment>();

  useImperativeHandle(ref, () => ({
    show: () => {
      if (event) track(event);
      sheet.current?.show();
    },
    forward: (said) => {
      setComment(said);
      forwardSheet.current?.show();
    },
  }));

  /** To somebody the user knows, or into another company's app. */
  const send = async (target: string, what: Routes['ShareFriends']) => {
    if (target === '通讯录') return go.open('ShareMailListView', what);
    if (target === '好友') return go.open('ShareFriends', what);
    const thumbImageUrl = cover || SHARE_LOGO_URL;
    const page = { title: what.title, description, thumbImageUrl, webpageUrl: link };
    const outcome =
      target === '微博'
        ? await weibo.share(page)
        : await wechat.sharePage({ ...page, scene: target === '1' ? 0 : 1 });
    return toast(outcome === 'done' ? '分享成功' : '分享失败');
  };

  const count = async () => {
    if (!shareType || !user('userId')) return undefined;
    const { returnCode, data: medal } = await postShare({ objId: id, shareType });
    if (returnCode !== '0000') return undefined;
    onCounted?.();
    return { medal, task };
  };

  const share = async (target: string) => {
    if (target === '3') return go.open('PosterCover', { shareLink: link, coverUrl: cover, title });
    if (target === '4') return link && (await copy(link)) && toast('复制成功');
    if (event && target === '1') track(`${event}_wx`);
    if (event && target === '2') track(`${event}_wxpyq`);
    // Counted at once: whether the user then really sends it over there can't be known for sure.
    const isOutside = ['1', '2', '微博'].includes(target);
    const counting = isOutside ? count().catch(() => undefined) : undefined;
    await send(target, { type: word, id, shareLink: link, title });
    const deed = await counting;
    return deed && reward(deed);
  };

  const forward = (target: string) => {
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

  return (
    <>
      <ShareModal ref={sheet} onPress={(target) => void share(target)} />
      <ForwardShareModal ref={forwardSheet} onPress={forward} />
    </>
  );
}
