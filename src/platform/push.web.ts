/*
 * Writes each push call to the console's debug output and does nothing else.
 */
import type { push as Push } from './push';

const log = (message: string) => console.debug('推送', message);

export const push: typeof Push = {
  start: () => log('start'),
  clear: () => log('clear'),
  setAlias: (userId) => log(`alias ${userId}`),
};
