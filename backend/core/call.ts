import type { Page } from '@/services/request';
import type { Records } from '../records';
import type { User } from '../records/users';

/** One request, as a handler sees it. */
export interface Call {
  records: Records;
  /** A value of the body or the query as text; empty when it was left out. */
  text: (key: string) => string;
  /** The body as sent, for lists and nested records. */
  body: unknown;
  headers: Headers;
  /** Where the caller reaches this server. */
  origin: string;
  /** The id of the calling device. */
  device: string;
  /** Milliseconds. */
  now: number;
  /** From 0 up to, but without, 1. */
  random: () => number;
  /** Nobody when signed out. */
  signedIn?: User;
  /** The signed-in user; anybody else is refused. */
  user: () => User;
  /** The user acts for the enterprise. */
  enterprise: boolean;
  /** The rows that `limit` and `page` ask for. */
  page: <Row>(rows: Row[]) => Page<Row> & { total: number };
}

/** What a handler returns becomes `data` of the answer; a `Response` goes out as it is. */
export type Handlers = Record<`${'GET' | 'POST'} /${string}`, (call: Call) => unknown>;

export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: string,
  ) {
    super(message);
  }
}

/** Ends a handler; the user reads the message. */
export function refuse(message: string, code = '9999'): never {
  throw new Refusal(message, code);
}

/** The rows of one page, counted from 1. */
export const pageOf = <Row>(rows: Row[], limit: number, page: number) => ({
  rows: rows.slice((page - 1) * limit, page * limit),
  total: rows.length,
});
