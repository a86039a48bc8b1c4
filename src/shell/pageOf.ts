import { type Answer, type Page, RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from './failureText';

/** The data of a call; a refusal throws with the server's message. */
export async function dataOrThrow<Data>(call: Promise<Answer<Data>>) {
  const { returnCode, message, data } = await call;
  if (returnCode !== '0000') throw new RequestFailure(message || UNEXPECTED_ANSWER);
  return data;
}

/** The rows of one page, for a list's `fetchData`; a null page or list is empty. */
export const pageOf = async <Row>(call: Promise<Answer<Page<Row> | null>>) =>
  (await dataOrThrow(call))?.rows ?? [];

/** An answer that holds a whole list, as the only page of a `ServiceList`. */
export async function asPage<Row>(call: Promise<Answer<Row[] | null>>): Promise<Answer<Page<Row>>> {
  const answer = await call;
  return { ...answer, data: { rows: answer.data ?? [] } };
}
