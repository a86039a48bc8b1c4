/*
 * Turns an `attestationStatus` into a named state and derives from it the label, the screen to
 * open and the reminder that is due. Only `openRealName` fetches the user again; the other
 * functions work on the values they are given.
 */
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { fetchUserInfo, user } from '@/shell/user';
import { type Jump, jump } from './jump';

/**
 * A status is made a number before the look-up. An empty one becomes 0, which has no entry here,
 * and so reads as unverified.
 */
const STATES = { 1: 'pending', 2: 'verified', 3: 'rejected' } as const;
const LABELS = { unverified: '未认证', pending: '申请中', verified: '已通过', rejected: '已拒绝' };

/** Names an `attestationStatus`. */
export const realNameState = (status: string): keyof typeof LABELS =>
  STATES[Number(status) as keyof typeof STATES] ?? 'unverified';

export const realNameLabel = (status: string) => LABELS[realNameState(status)];

/**
 * Pending and rejected share a screen, which gets the status as a parameter to tell them apart.
 */
function realNameJump(attestationStatus: string): Jump {
  const state = realNameState(attestationStatus);
  if (state === 'unverified') return { route: 'RealName' };
  return state === 'verified' ? { route: 'Certified' } : { route: 'Examine', params: { attestationStatus } };
}

/** Refreshes the user, since a review may have ended, and opens the screen for the state. */
export async function openRealName(isFocused: () => boolean) {
  const isFresh = await fetchUserInfo();
  // The user may have moved on during the fetch, and neither a jump nor a message should then
  // disturb another screen.
  if (!isFocused()) return;
  // A jump needs a fresh status. After a failed refresh the message appears only if there is still
  // a user id.
  if (isFresh) jump(realNameJump(user('attestationStatus')));
  else if (user('userId')) toast(UNEXPECTED_ANSWER);
}

/** Which reminder is due for a user, if any. */
export function realNameReminder(field: typeof user) {
  const isSet = (flag: Parameters<typeof user>[0]) => field(flag) === '1';
  const state = realNameState(field('attestationStatus'));
  if (state === 'unverified' && isSet('isAttestationRemind')) return 'first';
  if (state === 'rejected' && isSet('isAttestationFailRemind')) return 'rejected';
  // An empty, zero or non-numeric prize status counts as a reward still outstanding.
  const hasReward = state === 'verified' && !Number(field('attestationPrizeStatus'));
  return hasReward && isSet('isAttestationPrizeRemind') ? 'reward' : undefined;
}
