import { type Answer, type Page, RequestFailure } from '../services/request';

/** The rows of a paged answer; a refusal is a failure with the server's own words. */
export async function pageOf<Row>(call: Promise<Answer<Page<Row>>>) {
  const { returnCode, message, data } = await call;
  if (returnCode !== '0000') throw new RequestFailure(message);
  return data.rows;
}
