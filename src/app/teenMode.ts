import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { sameCode } from '@/base/codes';
import { loginToken, useSession } from '@/base/session';
import { getRefresh } from '@/services/login';
import { dataOf } from '@/shell/dataOf';
import { go } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { isTeenMode, updateiIsJuvenile } from '@/shell/user';
import { forgetWaiting } from './waiting';

const TEEN_ONLY: string[] = ['Adolescent', 'Pattern', 'CloseJuvenilePwd', 'Appeal'] satisfies RouteName[];
const IN_BOTH_MODES: string[] = ['PostVideo', 'YouthNews', 'TeenagerAgreement'] satisfies RouteName[];

/** Whether the route may be on the stack in the current mode. */
export const isAllowed = (name: string) =>
  IN_BOTH_MODES.includes(name) || TEEN_ONLY.includes(name) === isTeenMode();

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

/** Starts over at the mode's home when the mode changes: by its password, a login or a refresh of the user. */
export function useModeSwitch() {
  useEffect(() => {
    let home: RouteName = homeRoute();
    return useSession.subscribe(() => {
      if (home === homeRoute()) return;
      home = homeRoute();
      // What was tapped in one mode, such as the launch advert, mustn't open in the other.
      forgetWaiting();
      go.resetTo(home);
    });
  }, []);

  useEffect(() => {
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'active') void checkTeenMode();
    });
    return () => listener.remove();
  }, []);
}
