import type { Call } from '../core/call';
import { merge } from '../core/merge';
import { activity } from './activity';
import { advert } from './advert';
import { airlines } from './airlines';
import { basics } from './basics';
import { cart } from './cart';
import { collect } from './collect';
import { combo } from './combo';
import { comment } from './comment';
import { companyContract } from './companyContract';
import { companyOrder } from './companyOrder';
import { course } from './course';
import { give } from './give';
import { goods } from './goods';
import { goodsLook } from './goodsLook';
import { goodsNote } from './goodsNote';
import { goodsOrder } from './goodsOrder';
import { homePage } from './homePage';
import { information } from './information';
import { label } from './label';
import { life } from './life';
import { login } from './login';
import { media } from './media';
import { message } from './message';
import { prizePool } from './prizePool';
import { purchaseOrder } from './purchaseOrder';
import { signIn } from './signIn';
import { subsidy } from './subsidy';
import { topUp } from './topUp';
import { unchecked } from './unchecked';
import { user } from './user';
import { userAccount } from './userAccount';
import { userAnswer } from './userAnswer';
import { userBank } from './userBank';
import { userCompany } from './userCompany';
import { userMedal } from './userMedal';
import { userShare } from './userShare';
import { userTask } from './userTask';
import { userWithdraw } from './userWithdraw';

/** By method and path. `never` fits every handler's body type: nothing checks what a client really sends. */
export const handlers: Partial<Record<string, (call: Call<string, never>) => unknown>> = merge(
  activity,
  advert,
  airlines,
  basics,
  cart,
  collect,
  combo,
  comment,
  companyContract,
  companyOrder,
  course,
  give,
  goods,
  goodsLook,
  goodsNote,
  goodsOrder,
  homePage,
  information,
  label,
  life,
  login,
  media,
  message,
  prizePool,
  purchaseOrder,
  signIn,
  subsidy,
  topUp,
  unchecked,
  user,
  userAccount,
  userAnswer,
  userBank,
  userCompany,
  userMedal,
  userShare,
  userTask,
  userWithdraw,
);
