import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { isRewardOpen, useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { postAddUserLookRecord, postLookOver, type UserLookRecord } from '@/services/goodsLook';
import { user } from '@/shell/user';
import type { Medium } from './useMedia';

const INTERVAL = 10_000;

/** A position in a course's video or audio. Times are in seconds. */
export interface MediaPosition {
  courseId: Code;
  medium: Medium;
  position: number;
  duration: number;
}

function lookRecord({ courseId, medium, position, duration }: MediaPosition): UserLookRecord {
  const inUnit = (seconds: number) => String(medium === 'audio' ? Math.round(seconds * 100) : seconds);
  const type = medium === 'audio' ? 2 : 1;
  return { lookId: courseId, lookTime: inUnit(position), sumTime: inUnit(duration), lookType: 1, type };
}

/** Reports how far a signed-in user has got in the current course: every 10 s, on a seek and at the end. */
export function useProgress(courseId: Code | undefined, medium: Medium) {
  const reward = useReward();
  const isFocused = useIsFocused();
  const latest = useRef<MediaPosition>(undefined);
  const reported = useRef<MediaPosition>(undefined);

  const showTask = () => {
    if (!isRewardOpen()) reward({ task: TASK.watchCourse });
  };
  const report = async (place: MediaPosition) => {
    latest.current = place;
    // Position 0 would erase the stored progress.
    if (!user('userId') || !place.position) return;
    reported.current = place;
    const answer = await postAddUserLookRecord(lookRecord(place)).catch(() => undefined);
    if (answer?.returnCode === '0000') showTask();
  };

  const tick = useEffectEvent(() => {
    const place = latest.current;
    if (!place || !sameCode(place.courseId, courseId) || place.medium !== medium) return;
    if (isFocused || place.position !== reported.current?.position) void report(place);
    // The same course may get further on a screen above, so a paused page doesn't repeat its old position.
    if (!isFocused) latest.current = undefined;
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), INTERVAL);
    return () => clearInterval(timer);
  }, []);

  return {
    /** Keeps a position for the next report. */
    track: (place: MediaPosition) => {
      latest.current = place;
    },
    report: (place: MediaPosition) => void report(place),
    /** Reports the course as finished. `taskIf` names the answer after which the task's popup is asked for. */
    finish: async (place: MediaPosition, taskIf?: 'accepted' | 'refused') => {
      await report(place);
      if (!user('userId')) return;
      const answer = await postLookOver(lookRecord(place)).catch(() => undefined);
      if (!answer) return;
      const outcome = answer.returnCode === '0000' ? 'accepted' : 'refused';
      if (outcome === 'accepted' && answer.data?.medalUrl) reward({ medal: answer.data });
      else if (outcome === taskIf) showTask();
    },
  };
}
