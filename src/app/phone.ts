import { useEffect, useState } from 'react';
import { WECHAT_APP } from '../base/config';
import { emit } from '../base/events';
import { UserDefaults } from '../base/storage';
import { orientation } from '../platform/orientation';
import { push } from '../platform/push';
import { wechat } from '../platform/wechat';
import { getIsTask } from '../services/userTask';
import { useUser } from '../shell/user';

async function tellOfTasks() {
  const answer = await getIsTask().catch(() => undefined);
  if (answer?.returnCode === '0000') emit('BottomGaryView', { task: answer.data });
}

/** What the app does with the phone once its tabs stand. */
export function usePhone() {
  const userId = useUser('userId');
  const [pushes, setPushes] = useState(false);

  useEffect(() => {
    wechat.register(WECHAT_APP);
    orientation.portrait();
    void tellOfTasks();
    void UserDefaults.objectForKey('urlState').then((agreed) => {
      if (agreed === 'yes') push.start();
      push.clear();
      setPushes(true);
    });
  }, []);
  // Whoever signs out gets no more messages here.
  useEffect(() => {
    if (pushes) push.setAlias(userId);
  }, [pushes, userId]);
}
