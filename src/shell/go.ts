import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  StackActions,
  useRoute,
} from '@react-navigation/native';
import { loginToken } from '@/base/session';
import type { RouteName, Routes, Tab } from './routes';

type Plain = Record<string, string | number | boolean>;
interface Page {
  key?: string;
  name: string;
  params?: object;
}
type Arguments<Name extends RouteName> = undefined extends Routes[Name]
  ? []
  : object extends Routes[Name]
    ? [params?: Routes[Name]]
    : [params: Routes[Name]];

/** The one navigator. Until it stands, nothing opens. */
export const navigator = createNavigationContainerRef<Record<string, object | undefined>>();

const dispatch = (action: NavigationAction) => {
  if (navigator.isReady()) navigator.dispatch(action);
};
const stack = () => navigator.current?.getRootState();
const pages = (): Page[] => stack()?.routes ?? [];
// The same stack with other pages: else a browser wouldn't know how far back this is.
const show = (routes: Page[]) =>
  dispatch(CommonActions.reset({ ...stack(), routes, index: routes.length - 1 } as NavigationState));

/** The parameter that leads to the records and functions of a page, which can't stand in its address. */
export const BESIDE = '_';
const beside = new Map<string, object>();
let count = 0;

navigator.addListener('state', () => {
  const held = new Set(pages().map(({ params }) => (params as Plain | undefined)?.[BESIDE]));
  for (const number of beside.keys()) if (!held.has(number)) beside.delete(number);
});

function pack(params: object = {}): Plain {
  const given = Object.entries(params).filter(([, value]) => value != null);
  const token = loginToken();
  // Nor does anything stand there that holds the login.
  const isPlain = ([, value]: [string, unknown]) =>
    !['object', 'function'].includes(typeof value) && !(token && String(value).includes(token));
  const plain = Object.fromEntries(given.filter(isPlain));
  const rest = given.filter((entry) => !isPlain(entry));
  if (!rest.length) return plain;
  const number = String(++count);
  beside.set(number, Object.fromEntries(rest));
  return { ...plain, [BESIDE]: number };
}

const address = ({ name, params = {} }: Page) =>
  JSON.stringify([
    name,
    Object.entries(params)
      .filter(([key]) => key !== BESIDE)
      .map(([key, value]) => `${key}=${value}`)
      .sort(),
  ]);

export const go = {
  /** Goes back to the page with this very address, or opens a new one. */
  open<Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) {
    const page: Page = { name, params: pack(params) };
    const place = pages().findLastIndex((one) => address(one) === address(page));
    if (place < 0) dispatch(StackActions.push(name, page.params));
    else show([...pages().slice(0, place), { ...pages()[place]!, params: page.params }]);
  },
  /** Opens a new page in any case. */
  push: <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) =>
    dispatch(StackActions.push(name, pack(params))),
  replace: <Name extends RouteName>(name: Name, ...[params]: Arguments<Name>) =>
    dispatch(StackActions.replace(name, pack(params))),
  back: () => {
    if (pages().length > 1) dispatch(StackActions.pop());
  },
  /** Closes one page, wherever it is by now. */
  close: (key: string) => {
    const rest = pages().filter((page) => page.key !== key);
    if (rest.length && rest.length < pages().length) show(rest);
  },
  /** Closes these pages as far as they lie on top of each other in front. */
  leave: (names: RouteName[]) => {
    const rest = pages().slice(
      0,
      pages().findLastIndex(({ name }) => !names.includes(name as RouteName)) + 1,
    );
    if (rest.length && rest.length < pages().length) show(rest);
  },
  /** Starts again from the tab bar. */
  resetToTabs: (index?: number) => show([{ name: 'TabNav', params: pack({ index }) }]),
  /** Shows a tab, closing whatever lies above the tab bar. */
  tab: (screen: Tab) => dispatch(CommonActions.navigate('TabNav', { screen }, { pop: true })),
  /** The page in front. */
  current: () => pages().at(-1)?.name as RouteName | undefined,
  hasTabs: () => pages()[0]?.name === 'TabNav',
};

/** What this page was opened with. After a reload in a browser, records and functions are missing. */
export function useParams<Name extends RouteName>() {
  const params = (useRoute().params ?? {}) as Plain;
  return { ...params, ...beside.get(String(params[BESIDE])) } as NonNullable<Routes[Name]>;
}

/** Closes this very page. */
export function useClose() {
  const { key } = useRoute();
  return () => go.close(key);
}
