import { type Answer, type Page, RequestFailure } from '@/services/request';

/** What a call has brought; a refusal is a failure with the server's own words. */
export async function granted<Data>(call: Promise<Answer<Data>>) {
  const { returnCode, message, data } = await call;
  if (returnCode !== '0000') throw new RequestFailure(message);
  return data;
}

/** The same for a page of rows. */
export const pageOf = async <Row>(call: Promise<Answer<Page<Row>>>) => (await granted(call)).rows;
