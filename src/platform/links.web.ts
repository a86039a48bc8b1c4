/*
 * Simulates opening dialler and map addresses: the scheme picks the app whose dialog is shown.
 */
import type { links as Links } from './links';

const AMAP = { app: '高德地图', color: '#0091FF', title: '规划路线' };
const APPS = {
  tel: { app: '电话', color: '#34C759', title: '呼叫' },
  amapuri: AMAP,
  iosamap: AMAP,
  baidumap: { app: '百度地图', color: '#E10602', title: '规划路线' },
  qqmap: { app: '腾讯地图', color: '#0062FF', title: '规划路线' },
};

/**
 * "tel:110" gives "tel".
 */
const schemeOf = (url: string) => url.split(':')[0] as keyof typeof APPS;

/** Shows the address that a phone would open. Every app counts as installed. */
export const links: typeof Links = {
  canOpen: async (url) => schemeOf(url) in APPS,
  open: async (url) => {
    const { simulateApp } = await import('./simulateApp.web');
    // An address with escapes is shown decoded, with the raw one alongside; "tel:110" decodes to
    // itself and is shown once.
    const readable = decodeURI(url);
    const isOpened = await simulateApp({
      ...APPS[schemeOf(url)],
      text: readable,
      address: readable === url ? undefined : url,
      answers: { 已打开: true, 没有安装: false },
    });
    // Rejects as on a phone, so callers can handle a missing app.
    if (!isOpened) throw new Error(`No app handles ${url}`);
  },
};
