import { type Body, get, post } from './call';

export const getUserAttestationList = () => get('/prizePool/userAttestation/list');
export const postUserAttestationReceivePrize = (body: Body<'prizeId'>) =>
  post('/prizePool/userAttestation/receivePrize', body);
