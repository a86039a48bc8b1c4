import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { getAddUseTime } from '@/services/user';
import { go, navigator } from '@/shell/go';

const REPORT_SECONDS = 60;
const INTERVAL = REPORT_SECONDS * 1000;

/** By the codes with which the server refuses more use. */
const LOCK_TEXTS: Partial<Record<string, string>> = {
  4420: '您今天的使用时长已累计40分钟，如继续使用请退出青少年模式',
  4421: '青少年模式下本应用的开放时间为次日6：00，如需继续使用请退出青少年模式',
};

export const reportUse = () => getAddUseTime(String(REPORT_SECONDS));

const closeCourse = () => go.leave(['PostVideo']);

/** Reports use now, on returning to the app, and every minute in it. Returns the lock's text once a limit is reached. */
export function useUsageLock() {
  const [lockText, setLockText] = useState<string>();

  useEffect(() => {
    /** The pages that were open when use was last allowed. */
    let allowedPages: string[] = [];
    let reportedAt = 0;
    let timer: ReturnType<typeof setInterval>;
    const report = async () => {
      reportedAt = Date.now();
      // Restarted, because on the return to the app Android also runs the timer that fell due meanwhile.
      clearInterval(timer);
      timer = setInterval(tick, INTERVAL);
      const answer = await reportUse().catch(() => undefined);
      if (answer?.returnCode === '0000') allowedPages = go.openKeys();
      const text = LOCK_TEXTS[answer?.returnCode ?? ''];
      if (!text) return;
      setLockText(text);
      // Only a course that began within the limits plays on.
      if (!go.openKeys().every((key) => allowedPages.includes(key))) closeCourse();
    };
    const tick = () => {
      if (!['background', 'inactive'].includes(AppState.currentState)) void report();
    };
    void report();
    const listener = AppState.addEventListener('change', (state) => {
      // A short look at another app doesn't count as another minute.
      if (state !== 'active' || Date.now() - reportedAt < INTERVAL) return;
      allowedPages = [];
      void report();
    });
    return () => {
      clearInterval(timer);
      listener.remove();
    };
  }, []);

  // The lock doesn't cover the browser's forward button.
  useEffect(() => (lockText ? navigator.addListener('state', closeCourse) : undefined), [lockText]);

  return lockText;
}
