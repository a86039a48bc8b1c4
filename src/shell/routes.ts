/*
 * Types what a caller has to pass to each screen, and holds the two values that exist at run time:
 * the tab names and `ITEM_PARAMS`. The rest, imports included, is gone once compiled. `Routes`
 * maps a route's name to its parameters, with `undefined` for a route that takes none. `RouteName`
 * and the parameter names allowed in `ITEM_PARAMS` are derived from it, so renaming `courseId` in
 * `VideoDetail` alone fails the type check. Functions, records and lists are declared optional
 * throughout, which makes a screen handle their absence after a reload.
 */
import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import type { Video } from '@/platform/mediaPicker';
import type { AdvertItem } from '@/services/advert';
import type { RecommendedArticle } from '@/services/articles';
import type { PurchaseOrderLine } from '@/services/cart';
import type { ComboTemplate, MarkedCourse } from '@/services/comboDraft';
import type { Comment } from '@/services/comment';
import type { Course, QuizDraft } from '@/services/course';
import type { ProfileUpdate } from '@/services/user';
import type { AccountRecord } from '@/services/userAccount';
import type { BankCardRecord } from '@/services/userBank';
import type { DistributorRecord } from '@/services/userShare';

/**
 * `as const` keeps the four names as literal types. Without it, `Tab` would be plain `string` and
 * a misspelt tab would compile. A name added here joins `Tab` by itself.
 */
export const TABS = ['Find', 'Watch', 'CreationCenter', 'Mine'] as const;
export type Tab = (typeof TABS)[number];

/**
 * Convert before calculating: '9.9' + 1 gives '9.91', and between strings '10' < '9' is true.
 */
type Amount = number | string;
/**
 * The signal carries no value; routes that report one declare their own `callBack`. It may be
 * absent, so it has to be called as `callBack?.()`.
 */
type WithCallBack = { callBack?: () => void };

type Registration = {
  xianjinType: Code;
  invitationCode?: string;
  taskCode?: string;
  registerProtocolId?: Code;
  taskProtocolId?: Code;
};

/**
 * Id and name arrive together, so the caller needs no second lookup to show the choice.
 * `FocusCategory` reports a different shape, with `id` in place of `categoryId`.
 */
type CategoryPicker = { callBack?: (category: { categoryId: Code; categoryName: string }) => void };

/**
 * Shared by the three search routes of the package wizard, so a field added here reaches all of
 * them. The type doesn't tie the counts to `pageName`: with '必修', the elective counts may be
 * present too, or all four may be missing.
 */
type WizardSearch = {
  type: Code;
  pageName: '必修' | '选修';
  comboId: Code;
  selectedRequiredCount?: Code;
  requiredCount?: Code;
  selectedElectiveCount?: Code;
  electiveCount?: Code;
};

/**
 * Nothing is required, so `{}` is valid and an editor has to work without an id as well.
 */
type NoteEditor = { id?: Code; goodsId?: Code; goodsType?: Code };

type MessageList = WithCallBack & { type: Code };

/**
 * Both sharing routes take the same parameters. The type doesn't tie `contentObj` to the two
 * comment kinds, so '文章评论' without a comment compiles. After a reload that is also what remains:
 * the link, the title and the id are kept, the comment isn't.
 */
type ShareToFriend = {
  type: '文章' | '课程' | '套餐' | '文章评论' | '课程评论';
  id: Code;
  shareLink: string;
  title: string;
  contentObj?: Comment;
  nickname?: string;
};

type MarketingOrder = { orderNo: Code; title?: string; type?: '综合' };

/**
 * Complete here, but most routes below take it as `Partial`, where one coordinate can be present
 * without the other. Check both before using either.
 */
type Position = { latitude: Code; longitude: Code };

/** The parameters of each route. A browser reload loses functions, objects and arrays. */
export interface Routes {
  // Start, web pages and leftovers
  TabNav: { index?: number };
  GuidanceScreen: undefined;
  Agreement: { protocolId?: Code };
  MyWebView: { url: string; item?: AdvertItem };
  UrlPrivate: undefined;
  ShareUrl: { activUrl: string };
  MyWebView1: undefined;
  UrlLogout: undefined;
  WeixinWebView: { callBack?: (result: Code) => void };
  PaySuccess: undefined;
  CeshiVideo: undefined;
  Template: undefined;
  CollectionRecord: undefined;
  WatchNews: undefined;
  AnimatedPage: undefined;
  SeckillDetail: undefined;
  PublishNotes: undefined;
  RichText: undefined;
  ABC: undefined;

  // Signing in, phones and passwords
  Login: undefined;
  /**
   * An option with a single literal works as a flag: leaving it out is the other case, and no
   * other text compiles.
   */
  PhoneLogin: { type?: 'login' };
  PhoneRegister: undefined;
  AccountRegister: Registration;
  PhoneCode: { phone: string; type?: 'pwd' };
  AccountLogin: { type?: 'login' };
  ForgetPwd: undefined;
  /**
   * `phone` is optional for all three types, since the compiler doesn't link it to any of them.
   */
  NewPwd: { type: 'forgetPwd' | 'pwd' | 'paymentPwd'; phone?: string };
  ChangePhone: undefined;
  SafetyInspection: { type: 'pwd' | 'paymentPwd' | 'phone' };
  NewBindPhone: { thirdId: Code; registerProtocolId?: Code };
  BindPhone: undefined;
  NewPwdLogin: undefined;
  NewPhoneLogin: undefined;
  NewPhoneRegister: undefined;
  NewAccountRegister: Registration;
  NewFindPwd: undefined;
  NewSettingPwd: { phone: string };
  TouristNewBindPhone: undefined;
  TypeLogin: undefined;
  AccountBinding: undefined;
  YouKeNewBindPhone: { type?: 'phone'; thirdId?: Code };
  ChooseLogin: { data?: UserRecord };

  // Discovering and searching
  Category: undefined;
  /**
   * Has no entry in `ITEM_PARAMS`, so its text is compared: searches for 'a' and for 'b' are two
   * items to `go.open`.
   */
  Search: { searchContent?: string };
  ArticleDetail: { comboId: Code };
  Setmeal: undefined;
  CourseListView: { categoryId: Code; categoryName: string };
  VideoListView: { comboId: Code };
  RelevantSetmeal: { courseId?: Code };
  SearchListView: { name: string };
  MoreCourses: { type: Code };
  RelatedCourses: { type: Code; goodsId: Code };
  RelatedInformation: undefined;

  // Courses and packages
  VideoDetail: { courseId: Code; playStatus?: Code; tryAndTime?: Code };
  ContentListView: WithCallBack & { objId: Code; commentType: Code; courseName: string };
  SecurityTest: { courseId: Code };
  /**
   * Recognised by `comboId` alone. Package 7 opened with `courseId` 1 and again with `courseId` 2
   * is the same item to `go.open`, whatever the other parameters say.
   */
  PackageDetail: {
    comboId: Code;
    courseId?: Code;
    type?: 'lianxue';
    auditStatus?: Code;
    /**
     * Compare the text: '1' and '2' are both truthy, so a plain `if (collected)` can't tell them
     * apart.
     */
    callBack?: (collected: '1' | '2') => void;
  };
  GiftBag: { comboId: Code };
  PlayContinuouslyDetail: { courseId: Code; name?: string; goodsPicUrl?: string };
  PostVideo: { courseId: Code };

  // Orders and checkout
  ChooseCourse: WithCallBack & {
    type: '购买课程' | '赠送课程';
    url: string;
    comboTemplatePrice: Amount;
    comboId: Code;
  };
  Orders: undefined;
  AllOrder: undefined;
  /**
   * Tell the two forms apart before searching them: ['12'].includes('1') is false, but
   * '12'.includes('1') is true. They also differ for `go.open`, which compares a string but not an
   * array.
   */
  ShoppingCart: { ids?: Code[] | string };
  MyOrder: undefined;
  /**
   * `unlockTime` isn't part of the order's identity, so opening the same order with a newer time
   * still means the same item.
   */
  MyOrderDetail: WithCallBack & { orderId: Code; unlockTime: number };
  /**
   * `top` is the text 'false', which is truthy. Test for it with `top === 'false'`, not with
   * `!top`.
   */
  PaymentResult: { type: Code; top?: 'false'; success?: 'success' };
  /**
   * Both `comboId` and `activId` have to match, so the same package in another activity is a
   * separate item.
   */
  CollageDetail: WithCallBack & { comboId: Code; activTypeId: Code; activGoodsId?: Code; activId: Code };
  ChooseCollage: {
    url: string;
    activPrice: Amount;
    comboId: Code;
    activGoodsId: Code;
    collageGroupId?: Code;
    activTypeId: Code;
    /**
     * This limit and the stock are plain numbers and can be compared directly, unlike
     * `activPrice`, which may be a string.
     */
    purchaseQuantityMax: number;
    surplusStock: number;
    callBack?: (outcome: { collageGroupId: Code; status?: Code }) => void;
  };
  /**
   * Without an entry in `ITEM_PARAMS`, each primitive parameter counts, so the same package with
   * `sumNumber` 1 and with 2 makes two items. The course lists and the ids are arrays: they aren't
   * compared, and after a reload the prices and `comboId` are there without them.
   */
  CourseConfirmationOrder: {
    url: string;
    comboName: string;
    comboTemplatePrice: Amount;
    comboTemplatePrice1: Amount;
    newArray?: Course[];
    type: Code;
    sumNumber: Amount;
    requiredList?: Course[];
    requiredIds?: Code[];
    electiveIds?: Code[];
    comboId: Code;
    kanjiaStatus: boolean;
    /** The group to join; without it, a group buy founds a new one. */
    collageId?: Code;
    activGoodsId?: Code;
    rukouSource?: '满减' | '砍价' | '拼团' | '秒杀';
    activId?: Code;
    subsidyId?: Code;
    subsidyRecordId?: Code;
    source: '立即购买' | '原价购买';
    /**
     * May be called without an argument, or with a payment that belongs to no group. Read the id
     * as `payment?.collageGroupId`.
     */
    callBack?: (payment?: { collageGroupId?: Code }) => void;
  };
  BargainPriceDetail: WithCallBack & {
    comboId: Code;
    activGoodsId: Code;
    activId: Code;
    type: '砍价' | '满减';
    activTypeId: Code;
  };
  MyCoupon: undefined;

  // Wallet
  Balance: undefined;
  BalanceDetail: undefined;
  BankCard: { callBack?: (card: BankCardRecord) => void };
  AddBankCard: WithCallBack & { datas?: BankCardRecord[] };
  Withdrawal: undefined;
  ResultDetail: { info?: string; orderNo?: Code; receiveAmount?: Amount; bankName?: string; bankNo?: string };
  TransactionDetail: { orderNo: Code };
  TransactionResult: { item?: AccountRecord };
  SetPwd: { text?: '修改支付密码' | '修改登录密码' };
  Recharge: WithCallBack;
  PurchaseDetail: undefined;
  GoldCoin: WithCallBack;
  GoldCoinDetail: undefined;
  IncomeTransferOut: WithCallBack;
  Exchange: WithCallBack;
  NewBalance: undefined;
  AssetDetail: undefined;
  TransferOut: WithCallBack;
  BalancePay: WithCallBack;
  NewAssetDetail: undefined;
  GoldCoinDetails: undefined;
  CorporateTransfer: WithCallBack;
  EnterpriseRecharge: WithCallBack;

  // Publishing courses
  MyPost: { initialPage?: number };
  Combination: undefined;
  SearchCombination: { item?: ComboTemplate };
  SeleteCombination: { items?: Course[]; modal?: ComboTemplate };
  /**
   * Of these three, `comboId` alone outlasts a reload; the marked courses and the template are
   * objects.
   */
  LaunchPackage: { comboId?: Code; items?: MarkedCourse[]; modal?: ComboTemplate };
  TrySeeCourse: undefined;
  ReleaseCourse: undefined;
  TestQuestion: { tmpDic?: QuizDraft };
  EditQuestion: { courseId: Code };
  SearchCoures: { keyword?: string; callBack?: (picked: { ids: Code[]; items: Course[] }) => void };
  ReleaseCourse1: { courseId?: Code };
  NewReleaseCourse: { courseId?: Code; video?: Video };
  CourseCategary: CategoryPicker;

  // Composing packages
  SelectTemplate: { comboId?: Code };
  CombinedSearch: WizardSearch;
  CombinedPackageSearch: WizardSearch;
  CombinedSearchResult: WizardSearch & { name?: string; categoryId?: Code };

  // Writing articles and notes
  FocusCategory: {
    id?: Code;
    type?: Code;
    /**
     * May be called with nothing, so the caller has to check for a category before reading its id.
     */
    callBack?: (category?: { id: Code; categoryName: string }) => void;
  };
  MyNote: { goodsId?: Code; goodsType?: Code; courseName?: string };
  EditWatch: { id: Code };
  NewEditNote: NoteEditor;
  EditNote: NoteEditor;
  SendEditNote: { auditStatus?: Code; id?: Code };
  MineRelatedCourses: { title: string; content: string; id: Code; goodsId?: Code; goodsName?: string };
  Preview: { title: string; content: string };
  MyDrafts: undefined;
  /**
   * Title and content are strings and thus survive a reload, but they also count when `go.open`
   * compares: after a change of one character, the same article is a different item.
   */
  SendArticle: {
    content: string;
    title: string;
    img?: string;
    source?: '草稿箱';
    id?: Code;
  };
  SendRecommended: undefined;
  /**
   * Its one parameter is an array, which isn't compared, so two openings with different rows are
   * the same item to `go.open`.
   */
  ReleaseArticle: { rows1?: RecommendedArticle[] };
  EditArticle: { type?: '普通'; id?: Code; source?: '草稿箱' };
  OrdinaryDetail: { id: Code };
  ArticleData: { comboId: Code; informationName: string; createTime: string };
  ArticleCategary: CategoryPicker;

  // The user's own things, settings and messages
  WatchRecently: undefined;
  PurchasedCourses: { messageType?: Code };
  Collection: undefined;
  Message: undefined;
  Setting: undefined;
  Personal: undefined;
  Opinion: undefined;
  About: undefined;
  MyCustomer: undefined;
  RealName: undefined;
  Authentication: undefined;
  Examine: { attestationStatus: Code };
  Certified: undefined;
  AboutDetail: undefined;
  Protection: undefined;
  ProtectionDetail: { id?: Code };
  NewsCenter: undefined;
  NewsCenterDetail: MessageList;
  SystemNotification: MessageList;
  MyCourse: undefined;
  WatchPush: MessageList;
  MessageCenter: undefined;
  Notice: { noticeId: Code; title: string };
  Logout: undefined;
  NikeName: { obj?: ProfileUpdate };
  RealNameActivityReward: undefined;
  UserInformation: { userId: Code };
  Report: { objId: Code; objType: Code };
  ComplaintRecord: undefined;

  // Tasks, activities and medals
  Signin: undefined;
  MyMission: undefined;
  TaskRecord: undefined;
  MyCalendar: { signInCount?: Code };
  SignCourse: { type: Code; title: string };
  ActivityCenter: undefined;
  ActivityReward: { prizeSize?: number };
  VotingActivit: { url: string };
  ActivityCenterDetail: {
    activTypeId?: Code;
    styleUrl: string;
    activId: Code;
    /**
     * '1' is the one possible value, so the call itself is the message.
     */
    callBack?: (closed: '1') => void;
  };
  PersonalTask: undefined;
  PersonTaskRecord: undefined;
  NewMyMission: WithCallBack;
  NewTaskRecord: undefined;
  MyMedal: undefined;
  OtherPeopleMedal: { userId?: Code };

  // Sharing, friends and gifts
  ShareMoney: undefined;
  InviteFriend: undefined;
  IncomeDetail: undefined;
  /** `giveType` selects the tab; by default, copies that were bought. */
  BlueShareMoney: { giveType?: Code };
  CourseNotes: undefined;
  FriendsList: undefined;
  MailListView: { giveType: Code; id: Code };
  FriendDetail: undefined;
  PersonDetail: WithCallBack & { item?: DistributorRecord };
  SharingCourses: undefined;
  NewFriendDetails: undefined;
  Ranking: undefined;
  /**
   * `coverUrl` can be null as well as missing. A default in destructuring replaces undefined but
   * not null, so use `??` for a fallback.
   */
  PosterCover: { shareLink: string; coverUrl?: string | null; title: string };
  Distribution: undefined;
  MyFriends: undefined;
  FriendMailListView: WithCallBack;
  ShareFriends: ShareToFriend;
  ShareMailListView: ShareToFriend;

  // Enterprise purchases and marketing orders
  QiyeCourse: undefined;
  EnterpriseCourse: undefined;
  PurchaseOrder: undefined;
  ReleaseRecord: undefined;
  PurchaseDetails: { orderNo: Code; orderStatus: Code; type?: '综合' };
  EnterpriseCourseListView: undefined;
  MarketOrder: undefined;
  MarketOrderDetail: MarketingOrder;
  AdvertisingOrder: undefined;
  AdvertisingOrderDetail: MarketingOrder;
  PromotionOrder: undefined;
  PromotionOrderDetail: { orderNo: Code; orderStatusText?: string; orderType: Code; type?: '综合' };
  /**
   * With all fields optional, the compiler accepts `{}` and can't tell which fields belong to
   * which `type`. After a reload, the sums may be present while `packages` is gone.
   */
  ConfirmOrder: {
    type?: '套餐详情' | '购物车';
    goodsId?: Code;
    goodsCount?: number;
    sumNumber?: Amount;
    packages?: PurchaseOrderLine[];
    orderPrice?: Amount;
    totalPurchasePrice?: Amount;
    discount?: Amount;
  };
  OrderManagement: undefined;
  OrderManagementDetail: { orderNo: Code };
  OrderManagementSeondDetail: { orderNo: Code; orderStatus: Code };

  // Teen mode
  MessageDetail: { id: Code; isRead: Code };
  Teenagers: undefined;
  JuvenilePwd: undefined;
  Pattern: undefined;
  Appeal: undefined;
  Adolescent: undefined;
  TeenagerAgreement: undefined;
  CloseJuvenilePwd: undefined;
  YouthNews: undefined;

  // Shops nearby
  MyMap: undefined;
  CarOrderDetail: Partial<Position> & { orderId: Code };
  StoreDetail: Partial<Position> & { id: Code; city?: string; distance?: number };
  CityListView: undefined;
  /**
   * Compared by all its parameters, coordinates included, because it has no entry in
   * `ITEM_PARAMS`. `StoreDetail` has one, so there a changed position or distance still means the
   * same shop.
   */
  StoreList: Partial<Position> & { city?: string; merchantId?: Code };
  /**
   * Unlike the routes that take a partial position, this one reports both coordinates along with
   * the city.
   */
  CityMyMap: { city?: string; callBack?: (city: Position & { city: string }) => void };
}
/**
 * A route added to `Routes` is a valid name at once. Give it an entry in `ITEM_PARAMS` if some of
 * its primitive parameters can change while the item stays the same.
 */
export type RouteName = keyof Routes;

/** The parameters by which `go.open` recognises the same item. Other routes compare all primitive parameters. */
export const ITEM_PARAMS: { [Name in RouteName]?: (keyof NonNullable<Routes[Name]> & string)[] } = {
  CourseListView: ['categoryId'],
  VideoDetail: ['courseId'],
  ContentListView: ['objId', 'commentType'],
  PackageDetail: ['comboId'],
  PlayContinuouslyDetail: ['courseId'],
  MyOrderDetail: ['orderId'],
  CollageDetail: ['comboId', 'activId'],
  BargainPriceDetail: ['comboId', 'activId'],
  MyNote: ['goodsId', 'goodsType'],
  ArticleData: ['comboId'],
  Notice: ['noticeId'],
  ActivityCenterDetail: ['activId'],
  PurchaseDetails: ['orderNo'],
  MarketOrderDetail: ['orderNo'],
  AdvertisingOrderDetail: ['orderNo'],
  PromotionOrderDetail: ['orderNo'],
  OrderManagementSeondDetail: ['orderNo'],
  MessageDetail: ['id'],
  CarOrderDetail: ['orderId'],
  StoreDetail: ['id'],
};
