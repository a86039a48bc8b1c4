import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { sameCode } from '@/base/codes';
import { isTeenMode, loginToken, useSession } from '@/base/session';
import { getRefresh } from '@/services/login';
import { dataOf } from '@/shell/dataOf';
import { go, navigator } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { updateiIsJuvenile } from '@/shell/user';
import { forgetWaiting } from './waiting';

const TEEN_ONLY: string[] = ['Adolescent', 'Pattern', 'CloseJuvenilePwd', 'Appeal'] satisfies RouteName[];
const IN_BOTH_MODES: string[] = ['PostVideo', 'YouthNews', 'TeenagerAgreement'] satisfies RouteName[];
/** All that is left of teen mode once its login has ended: `Login`, and what can be opened from there. */
const SIGNED_OUT_TEEN: string[] = [
  'Adolescent',
  'Login',
  'NewPwdLogin',
  'NewFindPwd',
  'NewPhoneLogin',
  'NewBindPhone',
  'ChooseLogin',
  'Agreement',
  'UrlPrivate',
] satisfies RouteName[];

/** Whether the route may be on the stack in the current mode. */
export function isAllowed(name: string) {
  if (isTeenMode() && !loginToken()) return SIGNED_OUT_TEEN.includes(name);
  return IN_BOTH_MODES.includes(name) || TEEN_ONLY.includes(name) === isTeenMode();
}

export const homeRoute = () => (isTeenMode() ? 'Adolescent' : 'TabNav');

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<Record<string, object | undefined>>,
  Action
>;

/** Ignores every action that would open a route of the other mode, such as a step in the browser's history. */
export const guardRouter = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    // A copy, so that the browser's address is set back too.
    return next?.routes.some(({ name }) => !isAllowed(name)) ? { ...state } : next;
  },
});

/** Enters teen mode if it was switched on elsewhere: on another device, or in another tab of the browser. */
export async function checkTeenMode() {
  const token = loginToken();
  if (!token || isTeenMode()) return;
  const record = await dataOf(getRefresh());
  if (sameCode(record?.isJuvenile, 1) && loginToken() === token) updateiIsJuvenile('1');
}

/** Starts over at the current mode's home if a page of another mode is open. */
export function leaveOtherMode() {
  const pages = navigator.current?.getRootState()?.routes ?? [];
  if (pages.every(({ name }) => isAllowed(name))) return;
  // What was tapped in one mode, such as the launch advert, mustn't open in the other.
  forgetWaiting();
  go.resetTo(homeRoute());
}

/** Follows the mode, which may change by its password, a login or a refresh of the user. */
export function useModeSwitch() {
  useEffect(() => useSession.subscribe(leaveOtherMode), []);

  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      // Before the first page, the start itself checks it, once the user has consented.
      if (state === 'active' && navigator.isReady()) void checkTeenMode();
    });
    return () => listener.remove();
  }, []);
}
