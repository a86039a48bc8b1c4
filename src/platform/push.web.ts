import type { push as Push } from './push';

const note = (what: string) => console.debug('推送', what);

export const push: typeof Push = {
  start: () => note('start'),
  clear: () => note('clear'),
  setAlias: (userId) => note(`alias ${userId}`),
};
