/*
 * Shows an activity's web page and carries out what that page asks for through messages. The
 * address comes from the route or, without one, from the activity's own details. Two share paths
 * run side by side: the title button shares the activity after reporting it, and a message from
 * the page shares a package fetched for it. Both check the focus after waiting, so that nothing
 * opens over another screen.
 */
import { useRef, useState } from 'react';
import type { Code } from '@/base/codes';
import { useEvent } from '@/base/events';
import { images } from '@/base/images';
import { IconButton } from '@/components/IconButton';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { Screen } from '@/components/Screen';
import { sharePage } from '@/components/sharing/sharePage';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import { ActivityShareModal, ShareModal2 } from '@/components/sharing/sheets';
import { messageOf } from '@/components/web/messageOf';
import { Page } from '@/components/web/Page';
import type { WebPage } from '@/platform/WebFrame';
import {
  type ActivityShare,
  getActivManageActiveInfo,
  getHitShareInfo,
  getShareActiv,
  getShareActivInfo,
} from '@/services/activity';
import { passes } from '@/shell/access';
import { Answered } from '@/shell/Answered';
import { dataOf } from '@/shell/dataOf';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { useOnMount } from '@/shell/useOnMount';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { openActivityGoods } from './openActivityGoods';

/**
 * Returns the address itself as the test, so an empty one fails just like a missing one.
 */
const hasPage = ({ styleUrl }: Pick<ActivityShare, 'styleUrl'>) => styleUrl;

const send = (target: ShareTarget, page: ActivityShare) =>
  sharePage(target, {
    title: page.shareTheme,
    description: page.shareRemarks,
    thumbImageUrl: page.shareThumbnail,
    webpageUrl: page.styleUrl,
  });

/** An activity's web page, whose messages open the app's own screens. */
export default function ActivityCenterDetail() {
  const { activId, styleUrl, callBack } = useParams<'ActivityCenterDetail'>();
  const page = useRef<WebPage>(null);
  const activitySheet = useRef<Dialog>(null);
  const packageSheet = useRef<Dialog>(null);
  // Serves as the key of the page, so raising it mounts the page anew.
  const [loadCount, setLoadCount] = useState(1);
  const [packageShare, setPackageShare] = useState<ActivityShare>();
  const [isSharing, setIsSharing] = useState(false);
  // Loaded ahead of any tap, so that sharing can usually start without a wait.
  const activityShare = useAnswer(() => getShareActivInfo(activId), { key: activId, requires: hasPage });
  // An address alone, as a shared page has it, doesn't tell the activity's page who the user is.
  const own = useAnswer(() => getActivManageActiveInfo(activId), {
    key: activId,
    enabled: !styleUrl,
    requires: hasPage,
    reloadOn: ['NewsRefresh'],
  });
  useOnMount(() => {
    if (!styleUrl) passes('signedIn');
  });
  const submit = useSubmit();
  const reward = useReward();
  const { isFocused } = usePresence();

  // Asks the running page to reload by a message, which keeps it mounted, unlike raising
  // `loadCount`.
  useEvent('Count', () => page.current?.post({ type: 'reload' }));
  useOnLeave(() => callBack?.('1'));

  // Loads the share data if it isn't there yet, reports the share, then sends it. The user may
  // leave during either wait, so the focus is checked before each of the last two steps.
  const reportAndSend = async (target: ShareTarget) => {
    // The result is taken from what `reload` returns, because `activityShare` in this closure
    // still holds the answer from before.
    const loaded = activityShare.value ? activityShare : await activityShare.reload();
    const { value } = loaded;
    if (!value) return toast(errorOf(loaded) ?? '分享失败');
    if (isFocused()) await dataOf(getShareActiv(activId));
    if (isFocused()) void send(target, value);
  };
  // The button is busy from the choice of a target until the attempt ends, and `finally` frees it
  // after a failure too.
  const shareActivity = (target: ShareTarget) => {
    setIsSharing(true);
    void reportAndSend(target).finally(() => setIsSharing(false));
  };

  // Both ids come from the page's message and may be missing.
  const sharePackage = (message: Partial<Record<string, Code>>) =>
    submit(() => getHitShareInfo(message.activId, message.comboId), {
      requires: hasPage,
      // The package is stored before its sheet opens, since the sheet's `onPress` sends nothing
      // without it.
      onSuccessIfMounted: (info) => {
        setPackageShare(info);
        if (isFocused()) packageSheet.current?.show();
      },
    });

  const onMessage = (text: string) => {
    // A covered page keeps running, but must not steer the app.
    if (!isFocused()) return;
    // Three types are handled here. Any other message goes to `openActivityGoods`, along with a
    // callback that mounts the page anew.
    const message = messageOf(text);
    if (message.type === 'clickshare') void sharePackage(message);
    else if (message.type === 'questionnaire') reward({ task: TASK.answerSurvey });
    else if (message.type === 'shopcart')
      go.open('ShoppingCart', { ids: message.ids as Code[] | string | undefined });
    else openActivityGoods(message, () => setLoadCount((count) => count + 1));
  };

  // An empty address from the route counts as none, in line with the `enabled` condition of `own`.
  const url = styleUrl || own.value?.styleUrl;
  // Until there is an address, `Answered` shows the state of the request. Its content is null
  // because an accepted answer has an address and so leads past this branch.
  if (!url) {
    return (
      <Screen title="活动详情">
        <Answered answer={own}>{() => null}</Answered>
      </Screen>
    );
  }
  // The sheets differ in what a tap does: the first goes through `shareActivity` with its report,
  // while the second sends the stored package at once.
  return (
    <Page
      // Remounting loads `styleUrl` again, even if the page has navigated elsewhere.
      key={loadCount}
      ref={page}
      title="活动详情"
      url={url}
      button={
        <IconButton
          icon={images.my.icon_share_blue}
          label="分享"
          busy={isSharing}
          onPress={() => activitySheet.current?.show()}
        />
      }
      onMessage={onMessage}
    >
      <ShareModal2 ref={activitySheet} onPress={shareActivity} />
      <ActivityShareModal
        ref={packageSheet}
        onPress={(target) => packageShare && void send(target, packageShare)}
      />
    </Page>
  );
}
