import { type EventName, emit } from '@/base/events';
import { go } from '@/shell/go';
import type { RouteName, Routes, Tab } from '@/shell/routes';
import { user } from '@/shell/user';

type RouteJump = {
  [Name in RouteName]: { route: Name; params?: Routes[Name]; how?: 'open' | 'push' | 'replace' };
}[RouteName];

/** A destination as data, so that the server's codes can be mapped to screens in plain tables. */
export type Jump = (RouteJump | { tab: Tab } | { resetToTabs: number | undefined }) & {
  /** Emitted first. */
  emits?: Extract<EventName, 'ChangeRefresh'>;
};

/** Does nothing without a target, as for an unknown code. */
export function jump(target: Jump | undefined) {
  if (!target) return;
  if (target.emits) emit(target.emits);
  if ('tab' in target) go.tab(target.tab);
  else if ('resetToTabs' in target) go.resetToTabs(target.resetToTabs);
  else (go[target.how ?? 'open'] as (route: RouteName, params?: object) => void)(target.route, target.params);
}

/** Where the user earns by sharing: only distributors get the page itself, others the application. */
export const earningRoute = () => (Number(user('isDistributor')) ? 'ShareMoney' : 'Distribution');
