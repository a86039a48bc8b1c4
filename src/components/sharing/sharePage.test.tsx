/*
 * Opens four screens that can share, taps through to the share choices of each, picks WeChat and
 * expects the toast that it can't be opened.
 */
import { openApp, press, toastText, withBackend } from '@test/app';
import { go } from '@/shell/go';

const item = { advertId: 1, advertType: 5, objId: '', title: '演练月', cover: 'a.jpg', link: 'https://a.cn' };
const bargain = { comboId: '5013', activGoodsId: '5', activId: '5', activTypeId: 8, type: '砍价' } as const;

// Jest runs the phone's side, which has no WeChat.
test.each<[route: string, open: () => void, taps: (string | RegExp)[]]>([
  ['MyCoupon', () => go.push('MyCoupon'), [/可转赠/]],
  ['MyWebView', () => go.push('MyWebView', { url: 'https://a.cn', item }), ['分享']],
  [
    'ActivityCenterDetail',
    () => go.push('ActivityCenterDetail', { activId: '4', styleUrl: 'https://a.cn' }),
    ['分享'],
  ],
  ['BargainPriceDetail', () => go.push('BargainPriceDetail', bargain), ['砍价', '找人一起砍']],
])('%s says that it cannot open WeChat', async (_, open, taps) => {
  withBackend();
  await openApp({ as: 'learner', at: open });
  // The order of `taps` matters, as each press is awaited before the next: the bargain screen gets
  // 砍价 first, then 找人一起砍.
  for (const control of taps) await press(control, 500);
  await press('微信', 500);
  expect(toastText()).toBe('暂时无法打开微信');
});
