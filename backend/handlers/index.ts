import type { Call } from '../core/call';
import { merge } from '../core/merge';
import { activity } from './activity';
import { activityPage } from './activityPage';
import { advert } from './advert';
import { airlines } from './airlines';
import { articles } from './articles';
import { basics } from './basics';
import { cart } from './cart';
import { collect } from './collect';
import { combo } from './combo';
import { comboPlay } from './comboPlay';
import { comment } from './comment';
import { companyAccount } from './companyAccount';
import { companyOrder } from './companyOrder';
import { course } from './course';
import { distribution } from './distribution';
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
import { packageAuthoring } from './packageAuthoring';
import { packagePage } from './packagePage';
import { prizePool } from './prizePool';
import { publications } from './publications';
import { purchaseOrder } from './purchaseOrder';
import { sales } from './sales';
import { signIn } from './signIn';
import { subsidy } from './subsidy';
import { topUp } from './topUp';
import { unchecked } from './unchecked';
import { user } from './user';
import { userAccount } from './userAccount';
import { userAnswer } from './userAnswer';
import { userMedal } from './userMedal';
import { userShare } from './userShare';
import { userTask } from './userTask';
import { wallet } from './wallet';

/** By method and path. `never` fits every handler's body type: nothing checks what a client really sends. */
export const handlers: Partial<Record<string, (call: Call<string, never>) => unknown>> = merge(
  activity,
  activityPage,
  advert,
  airlines,
  articles,
  basics,
  cart,
  collect,
  combo,
  comboPlay,
  comment,
  companyAccount,
  companyOrder,
  course,
  distribution,
  give,
  goods,
  goodsOrder,
  goodsLook,
  goodsNote,
  homePage,
  information,
  label,
  life,
  login,
  media,
  message,
  packageAuthoring,
  packagePage,
  prizePool,
  publications,
  purchaseOrder,
  sales,
  signIn,
  subsidy,
  topUp,
  unchecked,
  user,
  userAccount,
  userAnswer,
  userMedal,
  userShare,
  userTask,
  wallet,
);
