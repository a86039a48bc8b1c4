import { emit } from '@/base/events';
import { go } from '@/shell/go';
import type { RouteName } from '@/shell/routes';

const reloadLists = () => emit('NOTE');

/** An article may have been stored even if the answer got lost. */
export const RELOAD_LISTS = { onSuccess: reloadLists, onUnknownOutcome: reloadLists };

/**
 * The submit options for sending something to review. Success closes these screens: the form and the editor below
 * it, to which the user may have gone back meanwhile.
 */
export const forReview = (...screens: RouteName[]) => ({
  spinner: true,
  done: '发布成功，等待审核',
  ...RELOAD_LISTS,
  onSuccess: () => {
    reloadLists();
    go.leave(screens);
  },
});
