import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSession } from '@/base/session';
import { go } from '@/shell/go';
import type { RouteName } from '@/shell/routes';
import { isTeenMode } from '@/shell/user';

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

/** Ignores every action that would cross the border of teen mode, such as a step in the browser's history. */
export const guardRouter = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction(state, action, options) {
    const next = router.getStateForAction(state, action, options);
    // A copy, so that the browser's address is set back too.
    return next?.routes.some(({ name }) => !isAllowed(name)) ? { ...state } : next;
  },
});

/** Starts over at the mode's home when the mode changes: by its password, a login or a refresh of the user. */
export function useModeSwitch() {
  useEffect(() => {
    let home: RouteName = homeRoute();
    return useSession.subscribe(() => {
      if (home === homeRoute()) return;
      home = homeRoute();
      go.resetTo(home);
    });
  }, []);
}
