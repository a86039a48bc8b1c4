import type { Code } from '@/base/codes';
import { get, post } from './call';

/** A course that a verified user may choose as a reward. */
export interface RealNamePrize {
  prizeId: Code;
  prizeName: string;
  prizePicUrlList?: string[] | null;
}

export const getUserAttestationList = () =>
  get('/prizePool/userAttestation/list').returns<RealNamePrize[] | null>();
export const postUserAttestationReceivePrize = (body: { prizeId: Code }) =>
  post('/prizePool/userAttestation/receivePrize', body);
