import { loginToken } from '@/base/session';
import { toast } from '@/shell/feedback';
import { BESIDE } from '@/shell/go';
import { type RouteName, type Tab, TABS } from '@/shell/routes';
import type * as phone from './address';
import { screens } from './screens';
import { waiting } from './waiting';

/** All that an address may open in teen mode. */
const TEEN_PAGES = ['PostVideo', 'Pattern', 'Appeal', 'TeenagerAgreement', 'CloseJuvenilePwd', 'YouthNews'];

export const startLink: typeof phone.startLink = async () =>
  location.pathname === '/' ? location.href : null;

interface State {
  index?: number;
  routes: { name: string; params?: object; state?: State }[];
}

function pathOf({ index, routes }: State): string {
  const page = routes[index ?? routes.length - 1]!;
  if (page.state) return pathOf(page.state);
  if (['TabNav', 'Find'].includes(page.name)) return '/';
  const given = Object.entries(page.params ?? {}).filter(([key]) => key !== BESIDE);
  const query = new URLSearchParams(given.map(([key, value]) => [key, String(value)]));
  return given.length ? `/${page.name}?${query}` : `/${page.name}`;
}

export const linking: typeof phone.linking = (root) => ({
  prefixes: [],
  getPathFromState: (state) => pathOf(state as State),
  /** A page opens above the first screen, where "back" leads. */
  getStateFromPath: (path) => {
    const { pathname, searchParams } = new URL(path, location.origin);
    const name = pathname.slice(1);
    const first = { name: root as string };
    if (root === 'TabNav' && TABS.includes(name as Tab)) {
      const open = name === 'Watch' || loginToken() ? name : 'Find';
      return { routes: [{ ...first, state: { routes: [{ name: open }] } }] };
    }
    if (['', root, 'TabNav', ...TABS].includes(name)) return { routes: [first] };
    const params = Object.fromEntries(searchParams);
    const page = { name: name as RouteName, params };
    if (!(name in screens)) toast('没有这个页面');
    else if (root === 'GuidanceScreen') waiting.page = page;
    else if (root === 'TabNav' || TEEN_PAGES.includes(name)) return { routes: [first, page] };
    return { routes: [first] };
  },
});
