import { OWN_ORIGINS } from '@/base/config';
import { HIDDEN_PARAMS_KEY } from '@/shell/go';
import type { RouteName, Routes } from '@/shell/routes';

type Kind<Value> = [Value] extends [boolean] ? 'boolean' : [Value] extends [number] ? 'number' : never;
type Kinds<Params> = {
  [Key in keyof Params as [Kind<NonNullable<Params[Key]>>] extends [never] ? never : Key]-?: Kind<
    NonNullable<Params[Key]>
  >;
};
type RouteKinds<Name extends RouteName> = Routes[Name] extends object ? Kinds<Routes[Name]> : object;
type Table = { [Name in RouteName as keyof RouteKinds<Name> extends never ? never : Name]: RouteKinds<Name> };

/** Every parameter that isn't a string. The type check fails when `Routes` has one that is missing here. */
const NON_STRING_PARAMS: Partial<Record<RouteName, Record<string, 'boolean' | 'number'>>> = {
  TabNav: { index: 'number' },
  MyOrderDetail: { unlockTime: 'number' },
  ChooseCollage: { purchaseQuantityMax: 'number', surplusStock: 'number' },
  CourseConfirmationOrder: { kanjiaStatus: 'boolean' },
  MyPost: { initialPage: 'number' },
  ActivityReward: { prizeSize: 'number' },
  ConfirmOrder: { goodsCount: 'number' },
  StoreDetail: { distance: 'number' },
} satisfies Table;

/** The parameters that a screen opens as a web page. */
const PAGE_PARAMS: { [Name in RouteName]?: keyof Routes[Name] } = {
  MyWebView: 'url',
  ShareUrl: 'activUrl',
  VotingActivit: 'url',
  ActivityCenterDetail: 'styleUrl',
};

function isOwnPage(address: string) {
  try {
    return OWN_ORIGINS.includes(new URL(address, OWN_ORIGINS[0]).origin);
  } catch {
    return false;
  }
}

export function toQuery(params: object = {}) {
  const visible = Object.entries(params).filter(([key]) => key !== HIDDEN_PARAMS_KEY);
  return new URLSearchParams(visible.map(([key, value]) => [key, String(value)])).toString();
}

/** A route's parameters with their declared types. Ids stay strings. Anybody can write a link, so it opens only our own pages. */
export function fromQuery(name: RouteName, query: string) {
  const params: Record<string, string | number | boolean> = {};
  new URLSearchParams(query).forEach((text, key) => {
    const kind = NON_STRING_PARAMS[name]?.[key];
    if (kind === 'boolean') params[key] = text === 'true';
    else if (kind === 'number') params[key] = Number(text) || 0;
    else if (key === PAGE_PARAMS[name] && !isOwnPage(text)) return;
    else if (key !== HIDDEN_PARAMS_KEY) params[key] = text;
  });
  return params;
}
