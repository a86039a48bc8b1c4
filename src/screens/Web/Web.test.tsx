/*
 * Tests the web screens inside the opened app, with a fake web frame in place of the platform's.
 * The tests act as the web page through `postMessage`, then check the current route, what the fake
 * `page` received and how often it was loaded. Each test starts with an emptied record, a backend
 * and a newly opened app, in that order.
 */
import { openApp, pass, press, run, withBackend } from '@test/app';
import { page, postMessage } from '@test/webFrame';
import { screen } from '@testing-library/react-native';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';

// jest.mock is hoisted above the imports, so the factory loads the fake itself. It gets the same
// module instance as the import above, hence the `page` used here is the one the screens act on.
jest.mock('@/platform/WebFrame', () => jest.requireActual('@test/webFrame'));

beforeEach(async () => {
  // Reset in place, because the fake frame and the tests share this one object.
  Object.assign(page, { received: [], loads: 0 });
  withBackend();
  await openApp();
});
// Otherwise the spies on `go` and `wechat` would outlive their test.
afterEach(() => jest.restoreAllMocks());

const url = 'http://localhost/pages/activity/goods.html';

describe('an advert', () => {
  const goods = { comboId: 12, activGoodsId: '', activId: '7' };

  // The type may be text or number. Staying on MyWebView means the message was ignored: an unknown
  // type, a missing `comboId`, a text that is not JSON, and JSON that holds no record.
  test.each([
    [{ ...goods, activTypeId: '4' }, 'CollageDetail'],
    [{ ...goods, activTypeId: 5 }, 'CollageDetail'],
    [{ ...goods, activTypeId: 7 }, 'MyWebView'],
    [{ activTypeId: 4 }, 'MyWebView'],
    ['activTypeId=4', 'MyWebView'],
    ['null', 'MyWebView'],
  ])('%j leads to %s', async (message, route) => {
    await run(() => go.open('MyWebView', { url }));
    await postMessage(message);
    expect(go.current()).toBe(route);
  });

  test('reloads after a flash sale, not after a group buy', async () => {
    const open = jest.spyOn(go, 'open');
    await run(() => go.open('MyWebView', { url }));
    // The count runs on through the loop: after type 4 it is still the 1 of the first load, and
    // type 5 raises it to 2.
    for (const [activTypeId, loads] of [
      [4, 1],
      [5, 2],
    ]) {
      await postMessage({ ...goods, activTypeId });
      // The callback is taken from the navigation call and run by hand, in place of the detail
      // screen.
      const [, { callBack }] = open.mock.lastCall as unknown as [string, { callBack: () => void }];
      await run(callBack);
      expect(page.loads).toBe(loads);
    }
  });

  test('is shared with its own title, cover and link, and its page is notified', async () => {
    // Keeps the screen's listener, so the test decides when WeChat answers. It answers 'failed',
    // since the page is notified whatever the result.
    let answer = () => {};
    jest.spyOn(wechat, 'onShared').mockImplementation((listener) => {
      answer = () => listener('failed');
      return () => {};
    });
    const share = jest.spyOn(wechat, 'sharePage').mockResolvedValue('failed');
    const item = {
      advertId: 1,
      advertType: 5,
      objId: '',
      title: '演练月',
      cover: 'a.jpg',
      link: 'https://a.cn',
    };
    await run(() => go.open('MyWebView', { url, item }));
    // The load event is fired by hand and brings the first 'app'.
    await run(() => page.props.onLoad?.());
    expect(page.received).toEqual(['app']);

    await press('分享', 300);
    await press('朋友圈');
    expect(share).toHaveBeenCalledWith({
      title: '演练月',
      description: 'Quorilex客户端',
      thumbImageUrl: 'a.jpg',
      webpageUrl: 'https://a.cn',
      scene: 1,
    });
    await run(answer);
    // The second 'app' waits for the screen's 100 ms timer.
    await pass(100);
    expect(page.received).toEqual(['app', 'shared', 'app']);
  });
});

describe('the binding of an official account', () => {
  const bound = jest.fn();
  beforeEach(async () => {
    bound.mockClear();
    // Lies beneath the binding screen, so that closing has a known place to return to.
    await run(() => go.push('ArticleDetail', { comboId: 1 }));
    await run(() => go.push('WeixinWebView', { callBack: bound }));
  });

  test('calls back and closes', async () => {
    // A success of another type must be ignored; the next message shows that the text '1' counts
    // like the number.
    await postMessage({ type: '其他', result: 1 });
    expect(go.current()).toBe('WeixinWebView');
    await postMessage({ type: '公众号', result: '1' });
    expect(bound).toHaveBeenCalledTimes(1);
    expect(go.current()).toBe('ArticleDetail');
  });

  test('shows why it failed, and closes nothing but itself', async () => {
    await postMessage({ type: '公众号', result: 0, msg: '该公众号已绑定其他账号' });
    // Leaves before the screen's one-second delay is over and opens Search, so the late close
    // meets a screen that is not its own. The message must still appear.
    await run(go.back);
    await run(() => go.push('Search', {}));
    await pass(1000);
    screen.getByText('该公众号已绑定其他账号');
    expect(go.current()).toBe('Search');
    // Shows that the late close did not remove the article from beneath Search either.
    await run(go.back);
    expect(go.current()).toBe('ArticleDetail');
    expect(bound).not.toHaveBeenCalled();
  });
});

// The missing-text message must appear for an empty id instead of an agreement.
test('an agreement without an id shows a message', async () => {
  await run(() => go.open('Agreement', { protocolId: '' }));
  screen.getByText('没有找到这份协议');
});
