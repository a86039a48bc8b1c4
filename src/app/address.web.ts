/*
 * Translates the navigation state into a browser path and a path back into a state. Writing keeps
 * only the innermost page in focus; reading puts the root route underneath again. A page asked for
 * during the guidance is parked in `waiting`, and an unknown or disallowed one leads to the root
 * alone.
 */
import { loginToken } from '@/base/session';
import { toast } from '@/shell/feedback';
import { navigator } from '@/shell/go';
import { type RouteName, type Tab, TABS } from '@/shell/routes';
import type * as phone from './address';
import { screens } from './screens';
import { homeRoute, isAllowed } from './teenMode';
import { fromQuery, toQuery } from './urlParams';
import { waiting } from './waiting';

/**
 * Any other path names a page, which `getStateFromPath` handles.
 */
export const startLink: typeof phone.startLink = async () =>
  location.pathname === '/' ? location.href : null;

interface State {
  index?: number;
  routes: { name: string; params?: object; state?: State }[];
}

function pathOf({ index, routes }: State): string {
  // A partial state may lack an index; its last route is then the one in front.
  const page = routes[index ?? routes.length - 1]!;
  // `TabNav` with `Watch` in focus gives `/Watch`, and with `Find` in focus `/`.
  if (page.state) return pathOf(page.state);
  if (['TabNav', 'Find'].includes(page.name)) return '/';
  const query = toQuery(page.params);
  return query ? `/${page.name}?${query}` : `/${page.name}`;
}

export const linking: typeof phone.linking = (startRoot) => ({
  prefixes: [],
  getPathFromState: (state) => pathOf(state as State),
  // A page opens above the root route, so that back leads there.
  getStateFromPath: (path) => {
    const { pathname, search } = new URL(path, location.origin);
    const name = pathname.slice(1);
    const root = startRoot === 'GuidanceScreen' ? startRoot : homeRoute();
    const first = { name: root as string };
    if (root === 'TabNav' && TABS.includes(name as Tab)) {
      // `Watch` is open to everyone; the personal tabs fall back to `Find` without a login.
      const open = name === 'Watch' || loginToken() ? name : 'Find';
      return { routes: [{ ...first, state: { routes: [{ name: open }] } }] };
    }
    if (['', root, 'TabNav', ...TABS].includes(name)) return { routes: [first] };
    // The browser's history may still hold pages from before a reload, such as the steps of a finished login.
    const current = navigator.current?.getRootState();
    // With nothing but the root open, such an entry leaves the state as it is. On the first load
    // there is no state yet, so the path is followed.
    if (current?.routes.length === 1) return { ...current } as never;
    const page = { name: name as RouteName, params: fromQuery(name as RouteName, search) };
    // `Object.hasOwn` also refuses inherited names such as `toString`. Unknown names are sorted
    // out first, so none is ever parked.
    if (!Object.hasOwn(screens, name)) toast('没有这个页面');
    else if (root === 'GuidanceScreen') waiting.page = page;
    else if (isAllowed(name)) return { routes: [first, page] };
    return { routes: [first] };
  },
});
