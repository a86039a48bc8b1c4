import { API_HOST, LIFE_HOST } from '@/base/config';
import { type Answer, request } from './request';

/** A query value. Left out it travels as the text "undefined". */
export type Value = string | number | boolean | undefined;
/** A body with these keys, all or some of them. */
export type Body<Key extends string = string> = { [key in Key]?: unknown };

/** Everything but letters, digits, "-", ".", "_", "~" and "," is encoded. */
const encoded = (value: Value) =>
  encodeURIComponent(String(value))
    .replaceAll('%2C', ',')
    .replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);

const address = (path: string, query?: Record<string, Value>) =>
  query
    ? `${path}?${Object.entries(query)
        .map(([key, value]) => `${key}=${encoded(value)}`)
        .join('&')}`
    : path;

const caller = (host: string) => ({
  get: <Data = unknown>(path: string, query?: Record<string, Value>) =>
    request<Answer<Data>>(host + address(path, query), { method: 'GET' }),
  post: <Data = unknown>(path: string, body?: unknown, query?: Record<string, Value>) =>
    request<Answer<Data>>(host + address(path, query), { method: 'POST', body }),
});

export const { get, post } = caller(API_HOST);
export const { get: lifeGet, post: lifePost } = caller(LIFE_HOST);
