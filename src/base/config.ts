import { expo } from '../../app.json';

/** In a browser the app talks to the server it came from; a phone is told at build time. */
const server =
  process.env.EXPO_PUBLIC_SERVER ??
  (typeof document === 'undefined' ? 'http://localhost:8080' : location.origin);

export const API_HOST = `${server}/course/api`;
export const LIFE_HOST = server;

/** The two addresses between which the hidden switch of the settings toggles. It only stores the choice. */
export const ENVIRONMENTS = {
  test: process.env.EXPO_PUBLIC_TEST_SERVER ?? 'http://localhost:8090',
  production: server,
};
/** The video storage, which takes a signed file as the body of a POST. */
export const VIDEO_UPLOAD_URL = `${server}/media/videos`;

/** The only origins whose pages may be given the login token; the setting lists further ones, comma-separated. */
export const OWN_ORIGINS = [server, ...(process.env.EXPO_PUBLIC_OWN_ORIGINS?.split(',') ?? [])].filter(
  Boolean,
);

const pages = `${server}/pages`;
export const PRIVACY_PAGE_URL = `${pages}/private.html`;
export const REGISTER_AGREEMENT_URL = `${pages}/agreement/register.html`;
export const LOGOUT_NOTICE_URL = `${pages}/logout.html`;
export const OFFICIAL_ACCOUNT_URL = `${pages}/agreement/officialWechat.html`;
export const TEST_ACTIVITY_URL = `${pages}/activity/test-app.html`;
/** The landing page of a shared Watch video. */
export const VIDEO_SHARE_URL = `${pages}/share`;
/** The landing page of a shared package; its `id` goes in the query. */
export const PACKAGE_SHARE_URL = `${pages}/appH5/share-combo`;
/** The landing page of an invitation; `shareUserId` goes in the query. */
export const INVITATION_URL = `${pages}/share-invite`;
export const DISTRIBUTION_AGREEMENT_URL = `${pages}/agreement/distribution`;
export const SAMPLE_VIDEO_URL = `${server}/media/video/sample.mp4`;
/** The thumbnail of a shared link without a picture. */
export const SHARE_LOGO_URL = `${server}/online/logo.png`;

/** The app's registration with WeChat. */
export const WECHAT_APP = {
  appId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
  universalLink: `${server}/app/`,
};

/** The app's key for the carriers' one-click login. */
export const ONE_CLICK_KEY = process.env.EXPO_PUBLIC_ONE_CLICK_KEY ?? '';

export const SLOGAN = '学安全，用安全，传安全';

export const COMPANY_NAME = 'Quorilex 安全教育科技有限公司';
export const RIGHTS_NOTICE = 'Copyright © Quorilex 保留所有权利';

export const APP_VERSION = expo.version;
