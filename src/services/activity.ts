import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { PayableOrder } from './goodsOrder';
import type { Page } from './request';

/** An activity's state when the server answered. Times are seconds of the server's clock. */
export interface Activity {
  id: Code;
  activTypeId: Code;
  /** Its page. */
  styleUrl: string;
  activCover: string;
  activTheme: string;
  /** 0 not begun, 1 running, 2 over, 3 taken off. */
  status: Code;
  startActivTime: number;
  endActivTime: number;
  nowTime: number;
  isJoin?: Code;
  isHot?: Code;
  joinUserNum?: Code;
}

export interface QuestionOption {
  content: string;
  /** Follows the content. */
  sort?: Code;
  /** 1 chosen by the user. */
  isChecked?: Code;
  /** 1 correct; known once the user has answered. */
  isValidity?: Code;
  voteCnt?: number;
}

export interface Question {
  questionName: string;
  /** 1 one choice, 2 several, 3 text. */
  questionType: Code;
  /** Points in a quiz. */
  grade?: Code;
  /** The choices; a text question has a single one that holds the text. */
  questionDetailsList: QuestionOption[];
  voteTotalCnt?: number;
}

/** The set of questions attached to an article. */
export interface QuestionSet {
  questionTemplateId: Code;
  /** Empty when there is none. */
  questionTemplateName: string;
  questionTemplateDesc: string;
  questionList: Question[];
  /** 1 quiz, 2 vote, 3 just questions. */
  contentType: Code;
  userIsAnswer: Code;
  /** Sent back with the answers. */
  openTime: Code;
}

export interface Score {
  score: Code;
  speakContent: string;
}

export interface GroupMember {
  headUrl: string | null;
  userNic?: string;
}

/** Times are seconds of the server's clock. */
interface GroupState {
  /** 2 members are missing, 3 the last one is paying, 4 complete. */
  status: Code;
  surplusPeopleNum: Code;
  endTime: Code;
  nowTime: Code;
}

export interface CollageGroup extends GroupState {
  collageGroupId: Code;
  userList: GroupMember[] | null;
}

export interface GroupDetails extends GroupState {
  list: GroupMember[] | null;
}

/** A web page to share. */
export interface ActivityShare {
  shareTheme: string;
  shareRemarks: string;
  shareThumbnail: string;
  styleUrl: string;
}

/** The activity that gave a package away. */
export interface GiftActivity {
  activName: string;
  themePicUrl: string | null;
  activSynopsis: string;
}

export interface NewbieTasks {
  activGoodsList: { picUrl: string; taskName: string; isComplete: Code; skipUrl: string }[] | null;
  /** 0 the reward isn't earned yet, 1 claimed, 2 waiting. */
  isPrize: Code;
  /** How many prizes may be chosen. */
  prizeSize: Code;
}

export interface PrizeItem {
  prizeInfoId: Code;
  prizeName: string;
  prizePicUrlList: string[] | null;
}

/** Sent back with a claim. */
export type PrizePool = Record<'prizePoolType' | 'prizePoolName' | 'prizePoolId' | 'activId', Code>;

export interface SaleOrderForm {
  activGoodsId?: Code;
  /** The group to join; empty founds one. */
  collageId: Code;
  electiveIds: Code[] | null;
  goodsCount: number;
  reservationOrderId?: Code;
}

export const getActivManageActiveInfo = (activeId: Value) =>
  get('/activ/manage/activeInfo', { activeId }).returns<Activity>();
export const postAddActivGoodsOrder = (body: SaleOrderForm) =>
  post('/activ/manage/addActivGoodsOrder', body).returns<PayableOrder>();
export const getCollageGroupDetails = (collageGroupId: Value) =>
  get('/activ/manage/collageGroupDetails', { collageGroupId }).returns<GroupDetails>();
export const getNewbieTask = () => get('/activ/manage/getNewbieTask').returns<NewbieTasks>();
export const getUserAnswerRecord = (id: Value, type: Value) =>
  get('/activ/manage/getUserAnswerRecord', { id, type }).returns<QuestionSet>();
export const postGiveItAGoodHit = (body: { activId: Code; goodsId: Code }) =>
  post('/activ/manage/giveItAGoodHit', body).returns<{ hitPrice: Code }>();
export const getHitShareInfo = (activId: Value, comboId: Value) =>
  get('/activ/manage/hitShareInfo', { activId, comboId }).returns<ActivityShare>();
export const getListByActivGoodsId = (activGoodsId: Value) =>
  get('/activ/manage/listByActivGoodsId', { activGoodsId }).returns<CollageGroup[]>();
export const getListPageToApp = (limit: number, page: number) =>
  get('/activ/manage/listPageToApp', { limit, page }).returns<Page<Activity>>();
export const getSearchListPageToApp = (limit: number, page: number, name: Value) =>
  get('/activ/manage/listPageToApp', { limit, page, name }).returns<Page<Activity>>();
export const getMyCollageGroups = (activGoodsId: Value) =>
  get('/activ/manage/myCollageGroups', { activGoodsId }).returns<CollageGroup[]>();
export const getNewbieTaskLoad = () =>
  get('/activ/manage/newbieTaskLoad').returns<{ completedTask: Code; totalTask: Code }>();
export const getNewbieTaskRecord = () =>
  get('/activ/manage/newbieTaskRecord').returns<{ taskName: string; completedTime: string }[]>();
export const getPrizePool = (limit: number, page: number) =>
  get('/activ/manage/pagePrizePool', { limit, page }).returns<
    PrizePool & { prizePageInfo: Page<PrizeItem> | null }
  >();
export const postReceivePrize = (body: PrizePool & { prizeList: PrizeItem[] }) =>
  post('/activ/manage/receivePrize', body);
export const getShareActiv = (activId: Value) => get('/activ/manage/shareActiv', { activId });
export const getShareActivInfo = (activId: Value) =>
  get('/activ/manage/shareActivInfo', { activId }).returns<ActivityShare>();
export const getShareCollageInfo = (collageGroupId: Value) =>
  get('/activ/manage/shareCollageInfo', { collageGroupId }).returns<ActivityShare>();
export const postActivManageUserAnswer = (
  body: Pick<QuestionSet, 'questionList' | 'questionTemplateId' | 'openTime' | 'contentType'>,
) => post('/activ/manage/userAnswer', body).returns<Score>();
export const getActivId = (activId: Value) => get('/activi/details', { activId }).returns<GiftActivity>();
