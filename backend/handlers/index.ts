import type { Call } from '../core/call';
import { merge } from '../core/merge';
import { activity } from './activity';
import { advert } from './advert';
import { basics } from './basics';
import { collect } from './collect';
import { combo } from './combo';
import { comment } from './comment';
import { course } from './course';
import { goods } from './goods';
import { homePage } from './homePage';
import { information } from './information';
import { label } from './label';
import { login } from './login';
import { media } from './media';
import { prizePool } from './prizePool';
import { subsidy } from './subsidy';
import { unchecked } from './unchecked';
import { user } from './user';
import { userMedal } from './userMedal';
import { userShare } from './userShare';
import { userTask } from './userTask';

/** By method and path. `never` fits every handler's body type: nothing checks what a client really sends. */
export const handlers: Partial<Record<string, (call: Call<string, never>) => unknown>> = merge(
  activity,
  advert,
  basics,
  collect,
  combo,
  comment,
  course,
  goods,
  homePage,
  information,
  label,
  login,
  media,
  prizePool,
  subsidy,
  unchecked,
  user,
  userMedal,
  userShare,
  userTask,
);
