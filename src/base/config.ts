/** In a browser the app talks to the server it came from; a phone is told at build time. */
const server =
  process.env.EXPO_PUBLIC_SERVER ??
  (typeof document === 'undefined' ? 'http://localhost:8080' : location.origin);

export const API_HOST = `${server}/course/api`;
export const LIFE_HOST = server;

const pages = `${server}/pages`;
export const PRIVACY_PAGE_URL = `${pages}/private.html`;
export const REGISTER_AGREEMENT_URL = `${pages}/agreement/register.html`;
export const LOGOUT_NOTICE_URL = `${pages}/logout.html`;
export const OFFICIAL_ACCOUNT_URL = `${pages}/agreement/officialWechat.html`;
export const TEST_ACTIVITY_URL = `${pages}/activity/test-app.html`;
export const SAMPLE_VIDEO_URL = `${server}/media/video/sample.mp4`;

export const APP_VERSION = { android: '1.5.4', ios: '1.5.4' };
