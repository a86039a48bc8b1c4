import type { Answer } from '@/services/request';

/** What a call in the background has brought: nothing when it failed or was refused. */
export async function dataOf<Data>(call: Promise<Answer<Data>>) {
  const answer = await call.catch(() => undefined);
  return answer?.returnCode === '0000' ? (answer.data ?? undefined) : undefined;
}
