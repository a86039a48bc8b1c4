import { useState } from 'react';
import { sameCode } from '@/base/codes';
import { trialOver, trialOverlay } from '@/components/player/trial';
import type { Media } from '@/components/player/useMedia';
import type { CourseDetail } from '@/services/course';
import { getCourseTrialNum, getsSveUserTryRecord } from '@/services/user';
import { passes } from '@/shell/access';
import { dataOf } from '@/shell/dataOf';
import { go } from '@/shell/go';
import { isLoading, useAnswer } from '@/shell/useAnswer';
import { useUser } from '@/shell/user';
import { type CourseState, hasBothMedia, hasFullAccess } from '../parts/useCourse';

/** The trials that the user has left; not read while signed out. */
export function useTrialCount() {
  const userId = useUser('userId');
  return useAnswer(getCourseTrialNum, {
    key: userId,
    enabled: !!userId,
    reloadOn: ['NewsRefresh'],
    keepOnError: true,
  });
}

export type TrialCount = ReturnType<typeof useTrialCount>;

/** Offers, starts and ends the trial of a paid course. */
export function useTrial(course: CourseDetail, detail: CourseState, trials: TrialCount, media: Media) {
  const [phase, setPhase] = useState<'unstarted' | 'running' | 'interrupted' | 'over'>('unstarted');
  const [isRepeat, setRepeat] = useState(false);
  const count = Number(trials.value ?? 0);
  const isOver = (position: number) => !hasFullAccess(course) && trialOver(position, course.tryTime);

  return {
    count,
    isCountLoaded: !isLoading(trials),
    offer: trialOverlay({
      lookAuthority: course.lookAuthority,
      // The server counts a trial as used once it has started, but this page once it is over.
      tryStatus: phase === 'interrupted' && !isRepeat ? 0 : course.tryStatus,
      count,
      isAudioChosen: media.medium === 'audio' && hasBothMedia(course),
      wasStarted: phase !== 'unstarted',
      isRunning: phase === 'running',
    }),
    isOver,
    start: () => {
      void dataOf(getsSveUserTryRecord(course.courseId));
      setRepeat(sameCode(course.tryStatus, 1));
      setPhase('running');
    },
    /** The user has switched to the audio. */
    interrupt: () => setPhase(phase === 'running' ? 'interrupted' : phase),
    cutOff: () => {
      detail.change({ tryStatus: 1 });
      setPhase('over');
      media.stop();
    },
    openTasks: () => {
      if (passes('signedIn')) go.open('NewMyMission', { callBack: () => void trials.reload() });
    },
  };
}
