import type { Handlers } from '../core/call';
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
import { recommended } from './recommended';
import { subsidy } from './subsidy';
import { user } from './user';
import { userAnswer } from './userAnswer';
import { userMedal } from './userMedal';
import { userShare } from './userShare';
import { userTask } from './userTask';

export const handlers: Handlers = {
  ...activity,
  ...advert,
  ...basics,
  ...collect,
  ...combo,
  ...comment,
  ...course,
  ...goods,
  ...homePage,
  ...information,
  ...label,
  ...login,
  ...media,
  ...prizePool,
  ...recommended,
  ...subsidy,
  ...user,
  ...userAnswer,
  ...userMedal,
  ...userShare,
  ...userTask,
};
