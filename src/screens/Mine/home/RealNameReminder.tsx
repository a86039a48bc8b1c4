/*
 * Decides whether a real-name reminder is due and shows the matching dialog. `check` runs on each
 * focus and on each 'ModalOpen' event, and combines the user's fields with two marks: a stored key
 * and a ref that lasts as long as the mount. The dialogs save their mute switch through
 * `saveSwitch` and leave for another page through `open`.
 */
import { useRef } from 'react';
import { useEvent } from '@/base/events';
import { UserDefaults } from '@/base/storage';
import {
  RealNameFailModal,
  RealNameFirstModal,
  RealNameSuccessModal,
} from '@/components/dialogs/notices/notices';
import { realNameReminder } from '@/components/realName';
import { postPersonalization } from '@/services/user';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { OverTabBar } from '@/shell/OverTabBar';
import { useOnFocus } from '@/shell/useOnFocus';
import { usePresence } from '@/shell/usePresence';
import { fetchUserInfo, patchUser, user, useUser } from '@/shell/user';

/** The user's field that mutes each reminder, by the `kind` of its dialog. */
const SWITCHES = { 1: 'isAttestationRemind', 2: 'isAttestationPrizeRemind', 3: 'isAttestationFailRemind' };

/**
 * Muting kind 2 sends `isAttestationPrizeRemind: 0` and then patches the user with '0', since user
 * fields are kept as strings. A failed request becomes undefined and, like any code but '0000',
 * changes nothing locally. The owner is compared after the wait so that the answer can't alter the
 * record of someone who logged in meanwhile.
 */
async function saveSwitch(kind: keyof typeof SWITCHES, isMuted: boolean) {
  const owner = user('userId');
  const value = isMuted ? 0 : 1;
  const answer = await postPersonalization({ [SWITCHES[kind]]: value }).catch(() => undefined);
  if (answer?.returnCode !== '0000' || user('userId') !== owner) return;
  patchUser({ [SWITCHES[kind]]: String(value) });
  await fetchUserInfo();
}

/** Shows one of three reminders, at most once per login. */
export function RealNameReminder() {
  const first = useRef<Dialog>(null);
  const reward = useRef<Dialog>(null);
  const rejected = useRef<Dialog>(null);
  const hasReminded = useRef(false);
  const reason = useUser('attestationAuditReason');
  const presence = usePresence();

  const check = async () => {
    const wasShown = await UserDefaults.objectForKey('first');
    // Read after the wait for storage, so it judges the user as they are now. Focus is checked
    // this late for the same reason: the user may have moved to another tab.
    const due = realNameReminder(user);
    if (!due || wasShown || hasReminded.current || !presence.isFocused()) return;
    // Checks overlap, and the stored key comes too late for the second one.
    hasReminded.current = true;
    void UserDefaults.setObject('first', { first: '1' });
    // The result of `realNameReminder` doubles as the key here, so its names must match those of
    // the three refs.
    ({ first, reward, rejected })[due].current?.show();
  };
  useEvent('ModalOpen', () => void check());
  useOnFocus(() => void check());

  const open = (route: 'RealName' | 'RealNameActivityReward') => {
    // Closes the dialog before leaving; otherwise it would be there again on coming back to the
    // tab.
    for (const reminder of [first, reward, rejected]) reminder.current?.dismiss();
    go.open(route);
  };
  return (
    <OverTabBar>
      <RealNameFirstModal ref={first} remindBtn={saveSwitch} goRealName={() => open('RealName')} />
      <RealNameSuccessModal
        ref={reward}
        remindBtn={saveSwitch}
        goCourse={() => open('RealNameActivityReward')}
      />
      <RealNameFailModal
        ref={rejected}
        attestationAuditReason={reason}
        remindBtn={saveSwitch}
        goRealName={() => open('RealName')}
      />
    </OverTabBar>
  );
}
