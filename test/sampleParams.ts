/*
 * Builds the navigation parameters with which a test can open each route that needs some. Most
 * values are literal ids that have to match the backend's sample data, while order, withdrawal and
 * message ids are read from the records passed in. Values that several routes share are built
 * first and then spread or reused in the returned object. A route without an entry is opened with
 * no parameters by a caller that looks it up by name.
 */
import type { RouteName, Routes } from '@/shell/routes';
import type { Backend } from '../backend';

/**
 * Maps each route to its own name or to `never`, then indexes by `RouteName` to get the union of
 * the names that remain. Parameters of `undefined` drop out, and so do those that `{}` satisfies:
 * `{ id?: string }` is left out, `{ id: string }` is kept.
 */
type RoutesWithRequiredParams = {
  [Name in RouteName]: Routes[Name] extends undefined ? never : {} extends Routes[Name] ? never : Name;
}[RouteName];

/** The type check asks for every route that has a required parameter. */
type Samples = Pick<Routes, RoutesWithRequiredParams> & Partial<Routes>;

/** Parameters that name real records of the local backend. */
export function sampleParams({ companyOrders, withdrawals, messages }: Backend['records']): Samples {
  const course = { courseId: '2101' };
  const cover = '/media/cover/home.jpg';
  // The title also serves as the `informationName` of `ArticleData`, and `MineRelatedCourses` adds
  // an id to the pair.
  const text = { title: '开门之前先摸门把手', content: '<p>用手背试温度，烫手就不要开门。</p>' };
  // `as const` keeps `type` as the literal text instead of widening it to `string`, which a
  // parameter limited to certain values would reject.
  const shared = {
    type: '课程',
    id: '2101',
    shareLink: 'https://example.com/2101',
    title: '家庭火灾逃生与自救',
  } as const;
  const wizard = { type: 1, pageName: '必修', comboId: '5901' } as const;
  const position = { latitude: 31.3, longitude: 120.62 };
  // Orders are picked by position, so the first five in `companyOrders` must stay in this
  // sequence: the second opens as the advertising order, the fourth as the promotion order. Each
  // is cut down to its number and its status, renamed to `orderStatus`. With fewer than five
  // orders the later names are undefined, and the `!` marks below only quiet the type check.
  const [purchase, advertising, keyword, promotion, composite] = companyOrders.map(({ orderNo, status }) => ({
    orderNo,
    orderStatus: status,
  }));
  // `withdrawals` and `messages` each need at least one entry, as reading a field of a missing
  // first entry throws and no route would get its parameters.
  return {
    Agreement: { protocolId: '1' },
    MyWebView: { url: '/pages/fire-drill.html' },
    ShareUrl: { activUrl: '/pages/fire-drill.html' },
    AccountRegister: { xianjinType: 1 },
    NewAccountRegister: { xianjinType: 1 },
    PhoneCode: { phone: '13800000001' },
    NewPwd: { type: 'pwd' },
    SafetyInspection: { type: 'pwd' },
    NewBindPhone: { thirdId: '1' },
    NewSettingPwd: { phone: '13800000001' },

    ArticleDetail: { comboId: '3001' },
    CourseListView: { categoryId: '211', categoryName: '消防安全' },
    VideoListView: { comboId: '4008' },
    RelevantSetmeal: course,
    SearchListView: { name: '火' },
    MoreCourses: { type: 1 },
    RelatedCourses: { type: 1, goodsId: '2101' },

    VideoDetail: course,
    ContentListView: { objId: '2101', commentType: 1, courseName: '家庭火灾逃生与自救' },
    SecurityTest: course,
    PackageDetail: { comboId: '5004' },
    GiftBag: { comboId: '5017' },
    PlayContinuouslyDetail: { courseId: '5002' },
    PostVideo: course,

    ChooseCourse: { type: '购买课程', url: cover, comboTemplatePrice: 39.9, comboId: '5001' },
    MyOrderDetail: { orderId: '6001', unlockTime: 0 },
    PaymentResult: { type: 2 },
    CollageDetail: { comboId: '5001', activTypeId: 4, activGoodsId: '3', activId: '3' },
    ChooseCollage: {
      url: cover,
      activPrice: 29.9,
      comboId: '5001',
      activGoodsId: '3',
      activTypeId: 4,
      purchaseQuantityMax: 1,
      surplusStock: 20,
    },
    CourseConfirmationOrder: {
      url: cover,
      comboName: '平安之家必修套餐',
      comboTemplatePrice: 39.9,
      comboTemplatePrice1: 39.9,
      type: 1,
      sumNumber: '39.90',
      comboId: '5001',
      kanjiaStatus: false,
      source: '立即购买',
      requiredList: [],
    },
    BargainPriceDetail: { comboId: '5013', activGoodsId: '5', activId: '5', type: '砍价', activTypeId: 8 },
    TransactionDetail: { orderNo: withdrawals[0]!.payNo },

    ReleaseCourse1: { courseId: '2901' },
    NewReleaseCourse: { courseId: '2901' },
    SelectTemplate: { comboId: '5901' },
    EditQuestion: { courseId: '2301' },
    CombinedSearch: wizard,
    CombinedPackageSearch: wizard,
    CombinedSearchResult: { ...wizard, name: '火' },

    EditWatch: { id: '4901' },
    MineRelatedCourses: { ...text, id: '7004' },
    NewEditNote: { id: '7004' },
    EditNote: { id: '7004' },
    EditArticle: { type: '普通', id: '3901' },
    Preview: text,
    SendArticle: text,
    OrdinaryDetail: { id: '6001' },
    ArticleData: { comboId: '3011', informationName: text.title, createTime: '2025-10-27 11:50:48' },

    Examine: { attestationStatus: 1 },
    NewsCenterDetail: { type: 3 },
    SystemNotification: { type: 1 },
    WatchPush: { type: 5 },
    Notice: { noticeId: '901', title: '平台公告' },
    UserInformation: { userId: '10002' },
    Report: { objId: '300101', objType: 3 },
    MessageDetail: { id: messages[0]!.id, isRead: 0 },

    MyCalendar: { signInCount: 6 },
    SignCourse: { type: 1, title: '已领取奖励' },
    VotingActivit: { url: '/pages/activity/event.html?activId=1' },
    ActivityCenterDetail: { styleUrl: '/pages/activity/event.html?activId=4', activId: '4' },
    OtherPeopleMedal: { userId: '10002' },

    MailListView: { giveType: 1, id: '6004' },
    PosterCover: { ...shared, coverUrl: cover },
    ShareFriends: shared,
    ShareMailListView: shared,

    PurchaseDetails: purchase!,
    AdvertisingOrderDetail: advertising!,
    MarketOrderDetail: keyword!,
    PromotionOrderDetail: { ...promotion!, orderType: 1 },
    OrderManagementDetail: composite!,
    OrderManagementSeondDetail: purchase!,
    ConfirmOrder: { type: '套餐详情', goodsId: '5011', goodsCount: 5, sumNumber: 0 },

    CarOrderDetail: { ...position, orderId: '7501' },
    StoreDetail: { ...position, id: '7101', distance: 1820 },
    StoreList: position,
    CityMyMap: { city: '苏州市' },
  };
}
