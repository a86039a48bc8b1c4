import { API_HOST, LIFE_HOST } from '@/base/config';
import { type Answer, request } from './request';

/** A query value. Left out, it travels as the text "undefined". */
export type Value = string | number | boolean | undefined;
type Values = Record<string, Value>;

/** Everything but letters, digits, "-", ".", "_", "~" and "," is encoded. */
const encode = (value: Value) =>
  encodeURIComponent(String(value))
    .replaceAll('%2C', ',')
    .replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

const withQuery = (path: string, query?: Values) =>
  query
    ? `${path}?${Object.entries(query)
        .map(([key, value]) => `${key}=${encode(value)}`)
        .join('&')}`
    : path;

/** What a service function sends and expects. The local backend's handlers are type-checked against it. */
export interface Endpoint<Route = string, Sent = unknown, Query = unknown, Data = unknown> {
  route: Route;
  body: Sent;
  query: Query;
  data: Data;
}

/** `endpoint` exists only in the type. */
type Reply<Route, Sent, Query, Data> = Promise<Answer<Data>> & {
  endpoint?: Endpoint<Route, Sent, Query, Data>;
};

// A method and not a type argument of `get`: naming one type argument would stop the path being inferred.
const typed = <Route, Sent, Query>(reply: Reply<Route, Sent, Query, unknown>) =>
  Object.assign(reply, {
    /** Declares the type of the answer's `data`. */
    returns: <Data>() => reply as Reply<Route, Sent, Query, Data>,
  });

const caller = (host: string) => ({
  get: <Path extends string, Query extends Values = {}>(path: Path, query?: Query) =>
    typed<`GET ${Path}`, undefined, Query>(request(host + withQuery(path, query), { method: 'GET' })),
  post: <Path extends string, Sent = undefined, Query extends Values = {}>(
    path: Path,
    body?: Sent,
    query?: Query,
  ) => typed<`POST ${Path}`, Sent, Query>(request(host + withQuery(path, query), { method: 'POST', body })),
});

export const { get, post } = caller(API_HOST);
export const { get: lifeGet, post: lifePost } = caller(LIFE_HOST);
