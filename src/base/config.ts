/** In a browser the app talks to the server it came from; a phone is told at build time. */
const server =
  process.env.EXPO_PUBLIC_SERVER ??
  (typeof document === 'undefined' ? 'http://localhost:8080' : location.origin);

export const API_HOST = `${server}/course/api`;
export const LIFE_HOST = server;
export const PRIVACY_PAGE_URL = `${server}/pages/private.html`;

export const APP_VERSION = { android: '1.5.4', ios: '1.5.4' };
