/*
 * Merges the handlers of each area into one table keyed by method and path. Should two areas
 * define the same key, the one spread later wins, so the order matters then.
 */
import { activity } from './activity';
import { advert } from './advert';
import { basics } from './basics';
import type { Handlers } from './call';
import { comment } from './comment';
import { goods } from './goods';
import { homePage } from './homePage';
import { login } from './login';
import { media } from './media';
import { prizePool } from './prizePool';
import { user } from './user';
import { userMedal } from './userMedal';
import { userTask } from './userTask';

export const handlers: Handlers = {
  ...activity,
  ...advert,
  ...basics,
  ...comment,
  ...goods,
  ...homePage,
  ...login,
  ...media,
  ...prizePool,
  ...user,
  ...userMedal,
  ...userTask,
};
