import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
  useRoute,
} from '@react-navigation/native';
import { emit } from '@/base/events';
import { loginToken } from '@/base/session';
import { ITEM_PARAMS, type RouteName, type Routes, type Tab } from './routes';

interface Route {
  key?: string;
  name: string;
  params?: object;
  state?: { index?: number; routes: { name: string }[] };
}
type Params = Record<string, unknown>;
type Arguments<Name extends RouteName> = undefined extends Routes[Name]
  ? []
  : object extends Routes[Name]
    ? [params?: Routes[Name]]
    : [params: Routes[Name]];

/** The root navigator. Navigation is ignored until it is ready. */
export const navigator = createNavigationContainerRef<Record<string, object | undefined>>();

const dispatch = (action: NavigationAction) => {
  if (navigator.isReady()) navigator.dispatch(action);
};
const rootState = () => navigator.current?.getRootState();
const stack = (): Route[] => rootState()?.routes ?? [];
// Keeps the state's key, which the browser history needs to work out how far back to go.
const setStack = (routes: Route[]) =>
  dispatch(CommonActions.reset({ ...rootState(), routes, index: routes.length - 1 } as NavigationState));

/** Objects, functions, long texts and the login token must stay out of the URL; this parameter refers to them. */
export const HIDDEN_PARAMS_KEY = '_';
const hiddenParams = new Map<unknown, Params>();
let hiddenCount = 0;
/** Servers refuse URLs of more than about 16 KB, and a Chinese character takes nine bytes there. */
const LONGEST_URL_VALUE = 1000;

navigator.addListener('state', () => {
  const inUse = new Set(stack().map(({ params }) => (params as Params | undefined)?.[HIDDEN_PARAMS_KEY]));
  for (const key of hiddenParams.keys()) if (!inUse.has(key)) hiddenParams.delete(key);
});

const isPrimitive = (value: unknown) => !['object', 'function'].includes(typeof value);

function pack(params: object = {}): Params {
  const given = Object.entries(params).filter(([, value]) => value != null);
  const token = loginToken();
  const fitsUrl = ([, value]: [string, unknown]) =>
    isPrimitive(value) &&
    String(value).length <= LONGEST_URL_VALUE &&
    !(token && String(value).includes(token));
  const visible = Object.fromEntries(given.filter(fitsUrl));
  const hidden = given.filter((entry) => !fitsUrl(entry));
  if (!hidden.length) return visible;
  const key = String(++hiddenCount);
  hiddenParams.set(key, Object.fromEntries(hidden));
  return { ...visible, [HIDDEN_PARAMS_KEY]: key };
}

function unpack(params: object = {}): Params {
  const { [HIDDEN_PARAMS_KEY]: key, ...visible } = params as Params;
  return { ...visible, ...hiddenParams.get(key) };
}

/** Equal for two routes that show the same item. */
function itemOf({ name, params }: Route) {
  const ids: string[] | undefined = ITEM_PARAMS[name as RouteName];
  const entries = Object.entries(unpack(params)).filter(
    ([key, value]) => ids?.includes(key) ?? isPrimitive(value),
  );
  return JSON.stringify([name, entries.map(([key, value]) => `${key}=${String(value)}`).sort()]);
}

let discarded: string[] = [];
let isForced = false;

/** Runs a navigation that no leave guard may stop. */
export function force(navigate: () => void) {
  isForced = true;
  try {
    navigate();
  } finally {
    isForced = false;
  }
}
export const isNavigationForced = () => isForced;

export const go = {
  /** Goes back to the route that shows the same item, giving it these parameters; else pushes a new one. */
  open<Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) {
    const route: Route = { name, params: pack(params) };
    const index = stack().findLastIndex((other) => itemOf(other) === itemOf(route));
    if (index < 0) dispatch(StackActions.push(name, route.params));
    else setStack([...stack().slice(0, index), { ...stack()[index]!, params: route.params }]);
  },
  /** Always pushes a new route. */
  push: <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) =>
    dispatch(StackActions.push(name, pack(params))),
  replace: <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) =>
    dispatch(StackActions.replace(name, pack(params))),
  back: () => {
    if (stack().length > 1) dispatch(StackActions.pop());
  },
  /** Pops every route above the first. */
  toRoot: () => setStack(stack().slice(0, 1)),
  /** Removes one route, wherever it is in the stack. */
  close: (key: string) => {
    const rest = stack().filter((route) => route.key !== key);
    if (rest.length && rest.length < stack().length) setStack(rest);
  },
  /** Pops routes with these names off the top of the stack, editors included: their work is done. */
  leave: (names: RouteName[]) => {
    const length = stack().findLastIndex(({ name }) => !names.includes(name as RouteName)) + 1;
    if (length && length < stack().length) force(() => setStack(stack().slice(0, length)));
  },
  /** Pops every route above this one. */
  uncover: (key: string) => {
    const length = stack().findIndex((route) => route.key === key) + 1;
    if (length && length < stack().length) force(() => setStack(stack().slice(0, length)));
  },
  /** Removes these routes, without `useOnLeave`; a root among them starts afresh, at its current tab. */
  discard: (keys: string[]) => {
    discarded = keys;
    const [root, ...rest] = stack();
    if (!root) return;
    const isKept = ({ key }: Route) => !keys.includes(key!);
    const { name, state: tabs } = root;
    const fresh = { name, params: tabs && { screen: tabs.routes[tabs.index ?? 0]?.name } };
    force(() => setStack([isKept(root) ? root : fresh, ...rest.filter(isKept)]));
  },
  /** Replaces the whole stack with a new route, and asks nobody. */
  resetTo: (name: RouteName) => force(() => setStack([{ name }])),
  /** Replaces the whole stack with a new tab bar, at 发现; or, by `index`, at 0 看点, 1 安全课堂, 2 创作中心. */
  resetToTabs: (index?: number) => setStack([{ name: 'TabNav', params: pack({ index }) }]),
  /** Shows a tab, popping every route above the tab bar. */
  tab: (screen: Tab) => dispatch(CommonActions.navigate('TabNav', { screen }, { pop: true })),
  /** Loads a route's code ahead, so that the route opens even if the connection is lost before. */
  preload: (route: RouteName) => emit('opensSoon', { route }),
  /** The name of the top route. */
  current: () => stack().at(-1)?.name as RouteName | undefined,
  hasTabs: () => stack()[0]?.name === 'TabNav',
  openKeys: () => stack().map(({ key }) => key!),
  isDiscarded: (key: string) => discarded.includes(key),
  isOpen: (key: string) => stack().some((route) => route.key === key),
};

/** Identifies the focused screen or tab. */
const focusedRouteKey = () => navigator.current?.getCurrentRoute()?.key;

/** Calls back once, when the screen that is focused now loses the focus. Returns a function that cancels this. */
export function onceBlurred(callback: () => void) {
  const key = focusedRouteKey();
  const listener = () => {
    if (focusedRouteKey() === key) return;
    cancel();
    callback();
  };
  const cancel = navigator.addListener('state', listener);
  return cancel;
}

/** This screen's parameters. After a browser reload, objects and functions are missing. */
export const useParams = <Name extends RouteName>() => unpack(useRoute().params) as NonNullable<Routes[Name]>;

/** Returns a function that closes this screen, even if another has opened above it. */
export function useClose() {
  const { key } = useRoute();
  return () => go.close(key);
}
