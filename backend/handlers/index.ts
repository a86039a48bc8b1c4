import type { Call } from '../core/call';
import { merge } from '../core/merge';
import { activity } from './activity';
import { advert } from './advert';
import { airlines } from './airlines';
import { articles } from './articles';
import { basics } from './basics';
import { cart } from './cart';
import { collect } from './collect';
import { combo } from './combo';
import { comboPlay } from './comboPlay';
import { comment } from './comment';
import { course } from './course';
import { goods } from './goods';
import { goodsLook } from './goodsLook';
import { goodsOrder } from './goodsOrder';
import { goodsNote } from './goodsNote';
import { homePage } from './homePage';
import { information } from './information';
import { label } from './label';
import { login } from './login';
import { media } from './media';
import { message } from './message';
import { packagePage } from './packagePage';
import { prizePool } from './prizePool';
import { publications } from './publications';
import { sales } from './sales';
import { subsidy } from './subsidy';
import { topUp } from './topUp';
import { unchecked } from './unchecked';
import { user } from './user';
import { userAccount } from './userAccount';
import { userAnswer } from './userAnswer';
import { userMedal } from './userMedal';
import { userShare } from './userShare';
import { userTask } from './userTask';

/** By method and path. `never` fits every handler's body type: nothing checks what a client really sends. */
export const handlers: Partial<Record<string, (call: Call<string, never>) => unknown>> = merge(
  activity,
  advert,
  airlines,
  articles,
  basics,
  cart,
  collect,
  combo,
  comboPlay,
  comment,
  course,
  goods,
  goodsOrder,
  goodsLook,
  goodsNote,
  homePage,
  information,
  label,
  login,
  media,
  message,
  packagePage,
  prizePool,
  publications,
  sales,
  subsidy,
  topUp,
  unchecked,
  user,
  userAccount,
  userAnswer,
  userMedal,
  userShare,
  userTask,
);
