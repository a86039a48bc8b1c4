import { createHmac, randomBytes } from 'node:crypto';

const KEY = randomBytes(32);

/** A one-way hash that only this process can compute, for codes and signatures that nobody may forge. */
export const fingerprint = (text: string) =>
  createHmac('sha256', KEY).update(text).digest('hex').slice(0, 32);
