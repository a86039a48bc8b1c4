import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type EventName, listen } from '@/base/events';
import { type Answer, RequestFailure } from '@/services/request';

/** The user has changed his mind, of which nobody needs to tell him. */
export class Cancelled extends Error {}

/** What to tell the user of a failure; "" when he knows already. */
export function failureText(error: unknown) {
  if (error instanceof Cancelled || (error instanceof RequestFailure && error.ended)) return '';
  // What the platform says of its own failures is for developers.
  return (error instanceof RequestFailure && error.message) || '网络无连接，请检查网络设置';
}

export type Loaded<Data> = {
  /** The newest value; it stays while another one loads. */
  value?: Data;
  /** Why there is no value: the server's own words, or those of the failure. */
  refused?: string;
  failed?: string;
};

interface Options {
  reloadOn?: EventName[];
  /** Loads anew when this changes, as when another item is shown. */
  key?: string | number;
  /** A value stays when a later load brings none. */
  keeps?: boolean;
}

/** Loads one value when the screen opens. The newest call wins. */
export function useAnswer<Data>(
  call: () => Promise<Answer<Data>>,
  { reloadOn = [], key, keeps }: Options = {},
) {
  const [state, setState] = useState<Loaded<Data> & { key?: string | number }>({ key });
  const newest = useRef(0);

  const load = async () => {
    const number = ++newest.current;
    const next = await call().then(
      ({ returnCode, message, data }): Loaded<Data> =>
        returnCode === '0000' ? { value: data } : { refused: message },
      (error): Loaded<Data> => ({ failed: failureText(error) }),
    );
    if (number !== newest.current) return;
    setState((before) =>
      keeps && next.value === undefined && before.value !== undefined && before.key === key
        ? before
        : { ...next, key },
    );
  };

  const reload = useEffectEvent(load);
  const drop = useEffectEvent(() => {
    newest.current++;
  });
  const events = reloadOn.join(' ');
  useEffect(() => {
    void reload();
    const names = events.split(' ').filter(Boolean) as EventName[];
    const stops = names.map((name) => listen(name, () => void reload()));
    return () => {
      drop();
      for (const stop of stops) stop();
    };
  }, [key, events]);

  const current: Loaded<Data> = state.key === key ? state : {};
  return { ...current, reload: load };
}
