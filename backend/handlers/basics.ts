import { type Handlers, refuse } from '../core/call';
import { agreements } from '../records/agreements';
import { aboutUs, privacy } from '../records/platform';
import { rules } from '../records/rules';

/** Negative when the first version is the older one. */
const compare = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });

// Where the app may show its way to the medals.
const MEDAL_PAGES = [
  ...['Find', 'Watch', 'CreationCenter', 'Mine', 'ShareMoney', 'MyMission', 'PurchaseOrder', 'MarketOrder'],
  ...['AdvertisingOrder', 'PromotionOrder', 'MyOrder', 'PurchasedCourses', 'ActivityCenter', 'NewBalance'],
  ...['Collection', 'MyFriends', 'MyNote', 'Signin'],
];

const agreement = (id: string) => agreements.find((one) => one.id === id) ?? refuse('没有找到这份协议');

export const basics: Handlers = {
  // Each kind has one agreement, known by the same number.
  'GET /basics/apiProtocol': ({ text }) => agreement(text('protocolType')),
  'GET /basics/apiProtocolContent': ({ text }) => agreement(text('id')),

  'GET /basics/sysIntro': ({ text }) => ({ content: rules[text('introType')] ?? refuse('没有找到这份说明') }),

  'GET /basics/info': () => ({ content: aboutUs }),

  'GET /basics/getPrivacyProtocol': () => ({
    id: privacy.id,
    title: privacy.title,
    protocolList: privacy.items.map(({ id, title }) => ({ id, title })),
  }),
  'GET /basics/getPrivacyDetailsContent': ({ text }) =>
    privacy.items.find(({ id }) => id === text('id'))?.content ?? refuse('没有找到这项说明'),

  // Beside the balance, WeChat and Alipay are open.
  'GET /basics/payIsOpen': () => 1,

  'GET /basics/getUpgradeInfo': ({ records: { release }, headers }) => ({
    upgrade: compare(headers.get('versions') ?? release.newest, release.newest) < 0 ? 1 : 0,
    versions: release.newest,
    downloadUrl: release.downloadUrl,
  }),

  'GET /basics/forceUpdate': ({ records: { release }, headers }) => ({
    forceUpdate: compare(headers.get('versions') ?? release.newest, release.oldest) < 0 ? 1 : 0,
    describes: release.describes,
    downloadUrl: release.downloadUrl,
    newVersions: release.newest,
  }),

  'GET /pageInlet/detailsList': () => MEDAL_PAGES.map((pageCode) => ({ pageCode, isShow: '1' })),

  // Sent by the page on which somebody lets the app publish to an official account.
  'POST /agreement/officialWechat': ({ records, text }) => {
    const userId = text('userId');
    const account = {
      thirdId: `official-${userId}`,
      thirdType: '11',
      thirdKey: '',
      thirdName: '安全小讲堂',
      userId,
    };
    const others = records.outsideAccounts.filter(({ thirdId }) => thirdId !== account.thirdId);
    records.outsideAccounts = [...others, account];
  },
};
