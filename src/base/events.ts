import { useEffect, useEffectEvent } from 'react';

/** What screens tell each other, with what travels along. */
interface Events {
  BottomGaryView: { task: unknown };
  ChangeInitialPage: void;
  ChangeLooks: void;
  ChangeRefresh: void;
  ChangeReload: void;
  Count: void;
  ModalOpen: void;
  NOTE: void;
  NewsRefresh: void;
  'NewsRefresh-tab': void;
  PackageDetail: void;
  Push: void;
  ReloadCourse: void;
  ReloadPackage: void;
  auditOpen: { auditReason: string };
  clear: void;
  couponOpen: void;
  getApiGoodsRecomdListFetch: void;
  hiddenBottom: { hidden: boolean };
  orderNumber: void;
  reload: void;
  searchReload: { count: number };
  shoppingReload: void;
  watchList: { id: string | number };
  /** The server has ended the login, or refuses to answer somebody who isn't signed in. */
  loginEnded: { message: string };
}

export type EventName = keyof Events;
type Handler<Name extends EventName> = (payload: Events[Name]) => void;

const handlers = new Map<EventName, Set<Handler<never>>>();

export function listen<Name extends EventName>(name: Name, handler: Handler<Name>) {
  const all = handlers.get(name) ?? new Set();
  handlers.set(name, all.add(handler));
  return () => void all.delete(handler);
}

/** Tells every listener at once, in the order in which they began to listen. */
export function emit<Name extends EventName>(
  name: Name,
  ...[payload]: Events[Name] extends void ? [] : [Events[Name]]
) {
  for (const handler of [...(handlers.get(name) ?? [])]) handler(payload as never);
}

/** Listens while the component is mounted. */
export function useEvent<Name extends EventName>(name: Name, handler: Handler<Name>) {
  const latest = useEffectEvent(handler);
  useEffect(() => listen(name, (payload) => latest(payload)), [name]);
}
