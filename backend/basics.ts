import type { Handlers } from './call';

/** Negative when the first version is the older one. */
const compare = (a: string, b: string) => a.localeCompare(b, 'en', { numeric: true });

// Where the app may show its way to the medals.
const MEDAL_PAGES = [
  ...['Find', 'Watch', 'CreationCenter', 'Mine', 'ShareMoney', 'MyMission', 'PurchaseOrder', 'MarketOrder'],
  ...['AdvertisingOrder', 'PromotionOrder', 'MyOrder', 'PurchasedCourses', 'ActivityCenter', 'NewBalance'],
  ...['Collection', 'MyFriends', 'MyNote', 'Signin'],
];

export const basics: Handlers = {
  'GET /basics/forceUpdate': ({ records: { release }, headers }) => ({
    forceUpdate: compare(headers.get('versions') ?? release.newest, release.oldest) < 0 ? 1 : 0,
    describes: release.describes,
    downloadUrl: release.downloadUrl,
    newVersions: release.newest,
  }),

  'GET /pageInlet/detailsList': () => MEDAL_PAGES.map((pageCode) => ({ pageCode, isShow: '1' })),
};
