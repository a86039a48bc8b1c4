import type { Answer } from '@/services/request';

/** A call's answer with its data converted on arrival; null stays null. */
export async function mapData<Data, Result>(
  call: Promise<Answer<Data>>,
  convert: (data: NonNullable<Data>) => Result,
): Promise<Answer<Result | null>> {
  const answer = await call;
  return { ...answer, data: answer.data == null ? null : convert(answer.data) };
}
