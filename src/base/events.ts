import { useEffect, useEffectEvent } from 'react';

/** App-wide events and their payloads. */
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
  ReloadCourse: void;
  ReloadPackage: void;
  /** An item was collected, or taken out of the collection, on its own page. */
  collectionChanged: void;
  couponOpen: void;
  /** A copy of a package was bought, given away or claimed. */
  giftsChanged: void;
  hiddenBottom: { hidden: boolean };
  orderNumber: void;
  /** A goods order was paid or cancelled, or has expired. */
  ordersChanged: void;
  /** An order with the local services was created, or may have been paid. */
  serviceOrdersChanged: void;
  reload: void;
  searchReload: { count: number };
  shoppingReload: void;
  /** A withdrawal was, or may have been, accepted. */
  withdrawalSent: void;
  watchList: { id: string | number; page: 1 };
  /** The server has ended the login, or requires one for a call made while signed out. */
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

/** Calls the listeners synchronously, in the order in which they subscribed. */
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

/** Calls the handler on any of these events while the component is mounted. */
export function useEvents(names: EventName[], handler: () => void) {
  const latest = useEffectEvent(handler);
  // As text, because callers pass a new array on every render.
  const key = names.join(' ');
  useEffect(() => {
    const stops = (key.split(' ').filter(Boolean) as EventName[]).map((name) => listen(name, () => latest()));
    return () => stops.forEach((stop) => stop());
  }, [key]);
}
