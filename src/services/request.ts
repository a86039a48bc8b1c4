import { APP_VERSION } from '@/base/config';
import { emit } from '@/base/events';
import { clearUser, loginToken, useSession, userId } from '@/base/session';
import { connection } from '@/platform/connection';
import { device } from '@/platform/device';
import { noCache } from '@/platform/noCache';
import { masked } from './masked';

/** The backends' response envelope: "0000" is success, any other code is a refusal that `message` explains. */
export interface Answer<Data = unknown> {
  returnCode: string;
  message: string;
  data: Data;
}

/** One page of a list. */
export interface Page<Row = unknown> {
  rows: Row[];
}

interface Options {
  method: 'GET' | 'POST';
  body?: unknown;
  timeout?: number;
}

/** A failed request, with a message for the user. */
export class RequestFailure extends Error {
  constructor(
    message: string,
    readonly status?: number,
    /** The login that it was sent with has ended, and the user has already been told. */
    readonly ended = false,
  ) {
    super(message);
  }
}

const STATUS_TEXTS: Record<number, string> = {
  400: '发出的请求有错误，服务器没有进行新建或修改数据的操作。',
  401: '用户没有权限（令牌、用户名、密码错误）。',
  403: '用户得到授权，但是访问是被禁止的。',
  404: '发出的请求针对的是不存在的记录，服务器没有进行操作。',
  406: '请求的格式不可得。',
  410: '请求的资源被永久删除，且不会再得到的。',
  422: '当创建一个对象时，发生一个验证错误。',
  500: '服务器发生错误，请检查服务器。',
  502: '网关错误。',
  503: '服务不可用，服务器暂时过载或维护。',
  504: '网关超时。',
};

/** Sends a request; an HTTP error status or a time-out throws. */
export async function send<T>(
  url: string,
  init: RequestInit,
  read: (response: Response) => Promise<T>,
  timeout = 20_000,
) {
  let timer: ReturnType<typeof setTimeout>;
  const timedOut = new Promise<never>((_, reject) => {
    timer = setTimeout(() => {
      connection.lost();
      reject(new RequestFailure(STATUS_TEXTS[504]!, 504));
    }, timeout);
  });
  // A late reply is still read: it may say that the login has ended.
  const reply = async () => {
    const response = await fetch(url, init).catch((error) => {
      connection.lost();
      throw error;
    });
    connection.works();
    console.debug('response', masked(url), response.status);
    if (!response.ok) {
      throw new RequestFailure(STATUS_TEXTS[response.status] ?? response.statusText, response.status);
    }
    return read(response);
  };
  try {
    return await Promise.race([reply(), timedOut]);
  } catch (error) {
    console.debug('失败', masked(url), error);
    throw error;
  } finally {
    clearTimeout(timer!);
  }
}

/** Calls a backend. Refusals are returned like any answer; only "1016" (login expired) throws. */
export async function request<T>(url: string, { method, body, timeout }: Options): Promise<T> {
  const equipmentCode = await device.id();
  const token = loginToken();
  const sender = userId();
  const headers = {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    token,
    userId: useSession.getState().isQiye === '1' ? userId() : '',
    versions: APP_VERSION,
    appType: device.os,
    sourceType: device.os,
    equipmentCode,
  };
  const read = async (response: Response) => {
    const answer = response.status === 204 ? await response.text() : await response.json();
    console.debug('成功', masked(url), masked(answer));
    if (answer?.returnCode === '1016' && !url.includes('/ossUpload/getSign')) {
      // Only the login that the request was sent with can end, and only once.
      if (token === loginToken()) {
        clearUser();
        emit('loginEnded', { message: answer.message });
      }
      throw new RequestFailure(answer.message, undefined, true);
    }
    // An answer for one user must never be shown to, or stored for, the next.
    if (sender && userId() && userId() !== sender) throw new RequestFailure('', undefined, true);
    // Backends send null for an empty page of rows.
    if (answer?.data?.rows === null) answer.data.rows = [];
    return answer as T;
  };
  return send(
    url,
    { ...noCache, method, headers, body: body === undefined ? undefined : JSON.stringify(body) },
    read,
    timeout,
  );
}
