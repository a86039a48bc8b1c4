/*
 * Checks which screen each advert type opens, with which parameters, and that the tap is reported
 * to the backend. The type codes come as numbers and as strings, since both must match.
 */
import { recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { openAdvert } from './content';
import { navigator } from './go';

const advert = { advertId: '7', objId: 5, cover: '' };
const page = { ...advert, advertType: '4', objType: 8, link: 'https://a.cn/?id=5' };

// With type 3, `objType` decides: '2' opens the video list, and a missing one falls back to the
// article. Type 6 matches no branch, so the tab bar stays on top, yet the tap is still reported.
test.each([
  [{ ...advert, advertType: 1 }, 'VideoDetail', { courseId: 5 }],
  [{ ...advert, advertType: '2' }, 'PackageDetail', { comboId: 5 }],
  [{ ...advert, advertType: 3, objType: '2' }, 'VideoListView', { comboId: 5 }],
  [{ ...advert, advertType: 3 }, 'ArticleDetail', { comboId: 5 }],
  [page, 'ActivityCenterDetail', { activId: 5, activTypeId: 8, styleUrl: page.link }],
  [{ ...page, advertType: 5 }, 'MyWebView', { url: page.link }],
  [{ ...advert, advertType: 6 }, 'TabNav', {}],
])('%j opens %s', async (tapped, name, params) => {
  const backend = withBackend();
  backend.records.adverts = [];
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  await run(() => openAdvert(tapped));
  // A partial match, because the web view's `item` is an object and is replaced in the route by a
  // reference key.
  expect(navigator.getRootState()!.routes.at(-1)).toMatchObject({ name, params });
  expect(backend.requests.find(({ path }) => path === '/advert/triggerAdvert')?.body).toEqual({
    advertId: '7',
    operationMatter: 2,
  });
});

test('signed out, the page of an activity asks for a login', async () => {
  withBackend().records.adverts = [];
  await startApp(SECOND_START);
  await run(() => openAdvert(page));
  expect(navigator.getCurrentRoute()!.name).toBe('PhoneLogin');
});
