import { useEffect, useState } from 'react';
import { WECHAT_APP } from '@/base/config';
import { emit } from '@/base/events';
import { UserDefaults } from '@/base/storage';
import { push } from '@/platform/push';
import { wechat } from '@/platform/wechat';
import { getIsTask } from '@/services/userTask';
import { dataOf } from '@/shell/dataOf';
import { useUser } from '@/shell/user';

async function announceTasks() {
  const task = await dataOf(getIsTask());
  if (task !== undefined) emit('BottomGaryView', { task });
}

/** Starts WeChat and push notifications when the tab bar mounts. */
export function useDeviceServices() {
  const userId = useUser('userId');
  const [isPushReady, setPushReady] = useState(false);

  useEffect(() => {
    wechat.register(WECHAT_APP);
    void announceTasks();
    void UserDefaults.objectForKey('urlState').then((agreed) => {
      if (agreed === 'yes') push.start();
      push.clear();
      setPushReady(true);
    });
  }, []);
  // Signing out clears the alias, which stops that user's notifications on this device.
  useEffect(() => {
    if (isPushReady) push.setAlias(userId);
  }, [isPushReady, userId]);
}
