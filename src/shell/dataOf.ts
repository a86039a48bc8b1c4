import type { Answer } from '@/services/request';

/** The data of a background call; undefined if it failed, was refused or has none. */
export async function dataOf<Data>(call: Promise<Answer<Data>>) {
  const answer = await call.catch(() => undefined);
  return answer?.returnCode === '0000' ? (answer.data ?? undefined) : undefined;
}
