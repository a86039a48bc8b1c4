import { useEffect, useEffectEvent } from 'react';

/** App-wide events and their payloads. Some names are older than what they now mean. */
interface Events {
  /** The app has started with unfinished tasks: the bar above the tab bar invites to them. */
  BottomGaryView: { task: unknown };
  /** An article went to AI rewriting: the Creation Center shows its drafts. */
  ChangeInitialPage: void;
  /** A personal tab was pressed while signed in. */
  ChangeLooks: void;
  /** Some publication was changed, hidden or deleted. */
  ChangeRefresh: void;
  /** Tasks may have moved on, as after a daily sign-in, an activation code or a claimed prize. */
  ChangeReload: void;
  /** The contents of the shopping cart may have changed. */
  Count: void;
  /** The user record is fresh: the Mine tab checks whether to remind of the real name. */
  ModalOpen: void;
  /** An article or note was published, or an article was saved as a draft. */
  NOTE: void;
  /** Somebody signed in or out, or the counts on the badges changed. */
  NewsRefresh: void;
  /** As `NewsRefresh`, when the Discover or Mine tab is pressed or pulled to refresh. */
  'NewsRefresh-tab': void;
  /** A course page was closed: its package's progress may have changed. */
  PackageDetail: void;
  /** A course was published or saved. */
  ReloadCourse: void;
  /** A package was published or saved. */
  ReloadPackage: void;
  /** An item was collected, or taken out of the collection, on its own page. */
  collectionChanged: void;
  /** Somebody signed in: Discover looks for coupons to claim. */
  couponOpen: void;
  /** A copy of a package was bought, given away or claimed. */
  giftsChanged: void;
  /** The tab changed. Despite its name, `hidden` is true when the task bar (`BottomGaryView`) may show there. */
  hiddenBottom: { hidden: boolean };
  /** A page of orders was loaded: the count of unpaid ones is read again. */
  orderNumber: void;
  /** A goods order was paid or cancelled, or has expired. */
  ordersChanged: void;
  /** An order with the local services was created, or may have been paid. */
  serviceOrdersChanged: void;
  /** A note was saved or deleted. */
  reload: void;
  /** The number of courses chosen for a package changed in its course search. */
  searchReload: { count: number };
  /** An enterprise ordered from its cart. */
  shoppingReload: void;
  /** A withdrawal was, or may have been, accepted. */
  withdrawalSent: void;
  /** A label was chosen above the Watch feed. */
  watchList: { id: string | number; page: 1 };
  /** A route will open next: its code is loaded ahead. */
  opensSoon: { route: string };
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
