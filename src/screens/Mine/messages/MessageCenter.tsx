/*
 * Shows the user's messages in five tabs with unread badges, and marks a message read before
 * following it. The counts come from one request that runs again on 'NewsRefresh', an event this
 * screen also sends after reading, after loading pages and when it is left. Rows read during the
 * visit are remembered locally, so they change colour without their list being fetched again.
 */
import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { emit } from '@/base/events';
import { jump } from '@/components/jump';
import { openRealName } from '@/components/realName';
import { Screen } from '@/components/Screen';
import { TabbedLists } from '@/components/tabs/TabbedLists';
import {
  getNewListPage,
  getNoReadMsgCount,
  getOneClickRead,
  getUserMsgRead,
  type UserMessage,
} from '@/services/message';
import { useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { usePresence } from '@/shell/usePresence';
import { useSubmit } from '@/shell/useSubmit';
import { ActivityCell, InteractionCell, MoneyCell, SystemCell, WatchCell } from './cells';
import { ReadAllPill } from './parts';
import type { MessageTarget } from './targets';
import { useReply } from './useReply';

/**
 * `as const` keeps the numbers as literal types, so `type${type}` below is checked against the
 * keys of the counts: 3 reads `type3`.
 */
const TABS = [
  { type: 1, label: '互动', Cell: InteractionCell },
  { type: 2, label: '动账', Cell: MoneyCell },
  { type: 3, label: '活动', Cell: ActivityCell },
  { type: 4, label: '看点', Cell: WatchCell },
  { type: 5, label: '系统', Cell: SystemCell },
] as const;

const refreshBadges = () => emit('NewsRefresh');

/**
 * Kept outside the component, so all tabs share one pending timer.
 */
let refreshTimer: ReturnType<typeof setTimeout> | undefined;

/** The five first pages arrive together, and each broadcast makes several screens reload. */
function refreshBadgesSoon() {
  // Each page restarts the wait. Pages landing at 0, 40 and 90 ms cause a single broadcast at 190
  // ms.
  clearTimeout(refreshTimer);
  refreshTimer = setTimeout(refreshBadges, 100);
}

function useOpenMessage() {
  const [readIds, setReadIds] = useState<Code[]>([]);
  // A ref changes at once, whereas state would let a second press through before the next render.
  const isOpening = useRef(false);
  const { isFocused } = usePresence();

  const open = async ({ recordId }: UserMessage, target: MessageTarget) => {
    if (isOpening.current) return;
    isOpening.current = true;
    // A failure to mark the message read is swallowed, because the target should open regardless;
    // only the row's colour and the badges then stay as they were.
    const answer = await getUserMsgRead(recordId).catch(() => undefined);
    if (answer?.returnCode === '0000') {
      setReadIds((ids) => [...ids, recordId]);
      refreshBadges();
    }
    // The user may have left during the request, so focus is asked for after the wait and not
    // before. Real-name verification receives the check itself and can ask at its own time.
    if (target === 'realName') await openRealName(isFocused);
    else if (isFocused()) jump(target);
    isOpening.current = false;
  };
  return {
    open,
    // The record holds the state as of its fetch; `readIds` adds what was read since then.
    isRead: ({ isRead, recordId }: UserMessage) => sameCode(isRead, 1) || readIds.includes(recordId),
  };
}

export default function MessageCenter() {
  const counts = useAnswer(getNoReadMsgCount, { reloadOn: ['NewsRefresh'], keepOnError: true });
  const { open, isRead } = useOpenMessage();
  const { reply, replyBox } = useReply();
  const submit = useSubmit();
  // Tells other listeners to refresh their counts once the user leaves.
  useOnLeave(refreshBadges);

  // Refreshes only the counts; the loaded pages stay as they are.
  const readAll = () => void submit(getOneClickRead, { onSuccess: refreshBadges });
  return (
    <Screen title="消息中心" rightElement={<ReadAllPill busy={submit.busy} onPress={readAll} />}>
      <TabbedLists<UserMessage>
        fixed
        eager
        badges={Object.fromEntries(
          TABS.map(({ label, type }) => [label, counts.value?.[`type${type}`] ?? 0]),
        )}
        tabs={TABS.map(({ label, type, Cell }) => ({
          label,
          cover: true,
          fetch: (page) => getNewListPage(10, page, type),
          onPage: refreshBadgesSoon,
          // The second argument to `reply` names the commenter, for instance 回复@林小安, and a missing
          // name leaves just the 回复@ part.
          cell: (message) => (
            <Cell
              message={message}
              isRead={isRead(message)}
              open={(target) => void open(message, target)}
              reply={() => reply(message, `回复@${message.createUserName ?? ''}`)}
            />
          ),
        }))}
      />
      {replyBox}
    </Screen>
  );
}
