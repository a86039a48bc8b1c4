import type { Endpoint } from '@/services/call';
import type { Records } from '../records';
import type { User } from '../records/users';

/** What the rules in `domain` work with. */
export interface Context {
  records: Records;
  /** Milliseconds. */
  now: number;
  /** Like `Math.random`. */
  random: () => number;
  /** A numeric id, higher than every earlier one and never reused after a deletion. */
  newId: () => string;
  /** The id of the calling device. */
  device: string;
  /** The address at which the caller reaches this server. */
  origin: string;
  /** Undefined when signed out. */
  signedIn?: User;
  /** The user is signed in with the enterprise identity. */
  enterprise: boolean;
}

/**
 * A `Body` that nobody has checked: any value may be missing or have another type. So the compiler accepts
 * a value only through `textOf`, `String` or `Number`, and a list only through `listOf`.
 */
export type Sent<Body> = Body extends undefined | null
  ? undefined
  : Body extends (infer Item)[]
    ? { readonly [index: number]: Sent<Item> }
    : Body extends object
      ? { readonly [Key in keyof Body]?: Sent<Body[Key]> }
      : unknown;

/** One request, as a handler sees it. */
export interface Call<Key = string, Body = unknown> extends Context {
  /** A value of the body or the query as text; empty when it was left out. */
  text(key: Key): string;
  /** The body as sent, for lists and nested records; `textOf` and `listOf` read it. */
  body: Sent<Body>;
  headers: Headers;

  /** The signed-in user; refuses the request when there is none. */
  user: () => User;
  /** The rows that `limit` and `page` ask for. */
  page: <Row>(rows: Row[]) => { rows: Row[]; total: number };
}

type EndpointOf<Service> = Service extends (...args: never[]) => { endpoint?: infer Declared }
  ? Extract<Declared, Endpoint>
  : never;
type KeyOf<Values> = Values extends object ? Extract<keyof Values, string> : never;
type Handler<Of extends Endpoint> = (call: Call<KeyOf<Of['body'] | Of['query']>, Of['body']>) => Of['data'];
type ByRoute<All extends Endpoint> = {
  [Route in All['route']]?: Handler<Extract<All, { route: Route }>>;
};

/**
 * The handlers for one file of `src/services`; what a handler returns becomes the answer's `data`.
 * Routes, request keys, bodies and answers are checked against that file's service functions.
 */
export type Handlers<Services> = ByRoute<EndpointOf<Services[keyof Services]>>;

/** Handlers that no service function describes. A returned `Response` is sent as it is. */
export type UncheckedHandlers = Record<`${'GET' | 'POST'} /${string}`, (call: Call) => unknown>;

export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: string,
  ) {
    super(message);
  }
}

/** Ends the request with a refusal; the user reads the message. */
export function refuse(message: string, code = '9999'): never {
  throw new Refusal(message, code);
}

/** A text in a body; empty when it was left out or is no simple value. */
export const textOf = (sent: unknown) => (['undefined', 'object'].includes(typeof sent) ? '' : String(sent));

/** A list in a body, without its empty places; empty when something else was sent. */
export const listOf = <Item>(sent?: { readonly [index: number]: Item }): NonNullable<Item>[] =>
  Array.isArray(sent) ? sent.filter((item) => item !== null) : [];

/** A table's entry for a code that was sent, which may be a word like "constructor". */
export const entryOf = <Value>(table: { readonly [code: string]: Value }, code: string) =>
  Object.hasOwn(table, code) ? table[code] : undefined;

/** The rows of one page, counted from 1. */
export const pageOf = <Row>(rows: Row[], limit: number, page: number) => ({
  rows: rows.slice((page - 1) * limit, page * limit),
  total: rows.length,
});
