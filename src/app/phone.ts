/*
 * Connects the running app with WeChat and push messages and asks once for the user's tasks. The
 * push alias waits until the stored consent has been read, then follows the user id.
 */
import { useEffect, useState } from 'react';
import { WECHAT_APP } from '@/base/config';
import { emit } from '@/base/events';
import { UserDefaults } from '@/base/storage';
import { push } from '@/platform/push';
import { wechat } from '@/platform/wechat';
import { getIsTask } from '@/services/userTask';
import { dataOf } from '@/shell/dataOf';
import { useUser } from '@/shell/user';

async function tellOfTasks() {
  const task = await dataOf(getIsTask());
  // Without an answer no event is sent, so listeners keep what they have.
  if (task !== undefined) emit('BottomGaryView', { task });
}

/** What the app does with the phone once its tabs stand. */
export function usePhone() {
  const userId = useUser('userId');
  const [pushes, setPushes] = useState(false);

  useEffect(() => {
    wechat.register(WECHAT_APP);
    void tellOfTasks();
    void UserDefaults.objectForKey('urlState').then((agreed) => {
      if (agreed === 'yes') push.start();
      push.clear();
      // Means that the consent has been read, not that it was given. The alias must not be set
      // before `push.start` had its turn.
      setPushes(true);
    });
  }, []);
  // Whoever signs out gets no more messages here.
  useEffect(() => {
    if (pushes) push.setAlias(userId);
  }, [pushes, userId]);
}
