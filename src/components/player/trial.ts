import { type Code, sameCode } from '@/base/codes';
import { ACCESS } from '@/services/course';

export interface CourseTrialState {
  lookAuthority: Code;
  /** 1 the trial of this course is used. */
  tryStatus: Code;
  /** The trials that the user has left. */
  count: number;
  /** The user has switched from the video to the audio. */
  isAudioChosen: boolean;
  /** A trial was started on this visit. */
  wasStarted: boolean;
  /** From a trial's start until its cut-off or the switch to audio. */
  isRunning: boolean;
}

export type TrialOffer = 'buy' | 'start' | 'task' | 'repeat';

/** What covers the media, if anything. */
export function trialOverlay(state: CourseTrialState): TrialOffer | undefined {
  const { lookAuthority, tryStatus, count, isAudioChosen, wasStarted, isRunning } = state;
  if (sameCode(lookAuthority, ACCESS.closed)) return 'buy';
  if (!sameCode(lookAuthority, ACCESS.trial) || isRunning) return undefined;
  if (sameCode(tryStatus, 1)) return isAudioChosen ? 'buy' : 'repeat';
  if (isAudioChosen) return wasStarted ? undefined : 'buy';
  if (!count) return 'task';
  return wasStarted ? undefined : 'start';
}

/** Compares whole seconds. A limit that is no number never ends a trial. */
export const trialOver = (position: number, limit?: Code | null) =>
  Math.trunc(position) >= parseInt(String(limit), 10);
