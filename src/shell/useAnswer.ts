import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type EventName, useEvents } from '@/base/events';
import type { Answer } from '@/services/request';
import { failureText, UNEXPECTED_ANSWER } from './failureText';
import { useOnLogin } from './useOnLogin';

/** The outcome of one load: exactly one field is set. */
export interface Loaded<Value> {
  value?: Value;
  /** The server's message, if it refused. */
  refused?: string;
  /** The error's message, if the request failed or its data was missing. */
  failed?: string;
}

/** True until the first load has an outcome. */
export const isLoading = ({ value, refused, failed }: Loaded<unknown>) =>
  value === undefined && refused === undefined && failed === undefined;

/** The message of a load that was refused or has failed. */
export const errorOf = ({ refused, failed }: Loaded<unknown>) => refused ?? failed;

export interface AnswerState<Value> extends Loaded<Value> {
  /** Loads again; the current value stays meanwhile. Never rejects. */
  reload: () => Promise<Loaded<Value>>;
  /** Changes the loaded value locally, until the next load. */
  update: (change: (value: Value) => Value) => void;
}

type Key = string | number | undefined;

interface Options<Data, Fallback> {
  /** Identifies what is loaded: a new key drops the value and loads again. */
  key?: Key;
  reloadOn?: EventName[];
  /** The value when the data is null: `[]` for a list, `null` if it is optional. Without it, null is a failure. */
  fallback?: Fallback;
  /** What the data must contain: a "0000" for which this is falsy counts as a failure. */
  requires?: (data: NonNullable<Data>) => unknown;
  /** While false there is no value and nothing is loaded, as when signed out. */
  enabled?: boolean;
  /** No automatic first load: the caller starts it with `reload`. */
  manual?: boolean;
  /** A reload that fails or is refused changes nothing. */
  keepOnError?: boolean;
  /** After a key change, the previous value stays until a new one has loaded. */
  keepPrevious?: boolean;
}

async function fetchValue<Data, Fallback>(
  call: () => Promise<Answer<Data>>,
  { fallback, requires }: Options<Data, Fallback>,
): Promise<Loaded<NonNullable<Data> | Fallback>> {
  try {
    const { returnCode, message, data } = await call();
    if (returnCode !== '0000') return { refused: message || UNEXPECTED_ANSWER };
    if (data != null && requires && !requires(data)) return { failed: UNEXPECTED_ANSWER };
    const value = data ?? fallback;
    return value === undefined ? { failed: UNEXPECTED_ANSWER } : { value };
  } catch (error) {
    return { failed: failureText(error) };
  }
}

/** Loads one value on mount. The latest request wins, whichever is answered last. */
export function useAnswer<Data, Fallback extends Data | null = never>(
  call: () => Promise<Answer<Data>>,
  options: Options<Data, Fallback> = {},
): AnswerState<NonNullable<Data> | (null extends Fallback ? null : never)> {
  type Value = NonNullable<Data> | (null extends Fallback ? null : never);
  const { key, reloadOn = [], enabled = true, manual, keepOnError, keepPrevious } = options;
  const [state, setState] = useState<{ key: Key; loaded: Loaded<Value>; lastValue?: Value }>();
  const requestCount = useRef(0);
  const isPending = useRef(false);
  // Forget the value while disabled, so that the next user never sees the last one's.
  if (!enabled && state) setState(undefined);

  const load = async (): Promise<Loaded<Value>> => {
    if (!enabled) return {};
    requestCount.current += 1;
    const request = requestCount.current;
    isPending.current = true;
    const loaded = (await fetchValue(call, options)) as Loaded<Value>;
    if (request !== requestCount.current) return loaded;
    isPending.current = false;
    setState((before) => {
      if (loaded.value !== undefined) return { key, loaded, lastValue: loaded.value };
      const hasValue = before?.key === key && before?.loaded.value !== undefined;
      return keepOnError && hasValue ? before : { key, loaded, lastValue: before?.lastValue };
    });
    return loaded;
  };

  // A `reload` handed out earlier, say as another screen's callback, must load the current key.
  const latestLoad = useRef(load);
  useEffect(() => {
    latestLoad.current = load;
  });
  const reload = () => latestLoad.current();

  const dropPending = useEffectEvent(() => {
    requestCount.current += 1;
    isPending.current = false;
  });
  useEffect(() => {
    if (!manual) void latestLoad.current();
    return () => dropPending();
  }, [key, enabled, manual]);

  useEvents(reloadOn, () => void reload());
  useOnLogin(() => {
    const hasFailed = state && errorOf(state.loaded) !== undefined;
    // The message of a failure, such as "请先登录", is no longer true.
    if (hasFailed) setState({ ...state, loaded: {} });
    // What is still on its way may yet be refused for want of the login.
    if (hasFailed || isPending.current) void reload();
  });

  const update = (change: (value: Value) => Value) =>
    setState((before) => {
      if (before?.loaded.value === undefined) return before;
      const value = change(before.loaded.value);
      return { key: before.key, loaded: { value }, lastValue: value };
    });

  const loaded = state && state.key === key ? state.loaded : {};
  return { ...loaded, value: keepPrevious ? state?.lastValue : loaded.value, reload, update };
}
