import { pass, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';
import type { WebFrameProps } from '@/platform/WebFrame';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';

// The page in front: what it was told, and how it talks.
const page = { told: [] as string[], visits: 0, props: {} as WebFrameProps };
function MockFrame(props: WebFrameProps) {
  useEffect(() => {
    page.visits++;
  }, []);
  useEffect(() => {
    page.props = props;
  });
  useImperativeHandle(props.ref, () => ({ tell: (text) => page.told.push(text) }));
  return null;
}
jest.mock('@/platform/WebFrame', () => ({ WebFrame: MockFrame }));

const say = (message: unknown) =>
  run(() => page.props.onMessage?.(typeof message === 'string' ? message : JSON.stringify(message)));

let backend: ReturnType<typeof withBackend>;
beforeEach(async () => {
  Object.assign(page, { told: [], visits: 0 });
  backend = withBackend();
  backend.records.adverts = [];
  await startApp(SECOND_START);
});
afterEach(() => jest.restoreAllMocks());

const url = 'http://localhost/pages/activity/goods.html';

describe('an advert', () => {
  const goods = { comboId: 12, activGoodsId: '', activId: '7' };

  test.each([
    [{ ...goods, activTypeId: '4' }, 'CollageDetail'],
    [{ ...goods, activTypeId: 5 }, 'CollageDetail'],
    [{ ...goods, activTypeId: 7 }, 'MyWebView'],
    [{ activTypeId: 4 }, 'MyWebView'],
    ['activTypeId=4', 'MyWebView'],
    ['null', 'MyWebView'],
  ])('%j leads to %s', async (message, route) => {
    await run(() => go.open('MyWebView', { url }));
    await say(message);
    expect(go.current()).toBe(route);
  });

  test('is loaded anew after a seckill, not after a group buy', async () => {
    const open = jest.spyOn(go, 'open');
    await run(() => go.open('MyWebView', { url }));
    for (const [activTypeId, visits] of [
      [4, 1],
      [5, 2],
    ]) {
      await say({ ...goods, activTypeId });
      const [, { callBack }] = open.mock.lastCall as unknown as [string, { callBack: () => void }];
      await run(callBack);
      expect(page.visits).toBe(visits);
    }
  });

  test('is shared as the advert it is, and its page hears of it', async () => {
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
    await run(() => page.props.onLoad?.());
    expect(page.told).toEqual(['app']);

    fireEvent.press(screen.getByLabelText('分享'));
    await pass(300);
    fireEvent.press(screen.getByText('朋友圈'));
    expect(share).toHaveBeenCalledWith({
      title: '演练月',
      description: 'Quorilex客户端',
      thumbImageUrl: 'a.jpg',
      webpageUrl: 'https://a.cn',
      scene: 1,
    });
    await run(answer);
    await pass(100);
    expect(page.told).toEqual(['app', 'shared', 'app']);
  });
});

describe('the binding of an official account', () => {
  const bound = jest.fn();
  beforeEach(async () => {
    bound.mockClear();
    await run(() => go.push('ArticleDetail', { comboId: 1 }));
    await run(() => go.push('WeixinWebView', { callBack: bound }));
  });

  test('tells its opener and closes', async () => {
    await say({ type: '其他', result: 1 });
    expect(go.current()).toBe('WeixinWebView');
    await say({ type: '公众号', result: '1' });
    expect(bound).toHaveBeenCalledTimes(1);
    expect(go.current()).toBe('ArticleDetail');
  });

  test('shows why it failed, and closes nothing but itself', async () => {
    await say({ type: '公众号', result: 0, msg: '该公众号已绑定其他账号' });
    await run(go.back);
    await run(() => go.push('Search', {}));
    await pass(1000);
    screen.getByText('该公众号已绑定其他账号');
    expect(go.current()).toBe('Search');
    await run(go.back);
    expect(go.current()).toBe('ArticleDetail');
    expect(bound).not.toHaveBeenCalled();
  });
});

test('an agreement that was not known yet when its link was tapped says so', async () => {
  await run(() => go.open('Agreement', { protocolId: '' }));
  screen.getByText('没有找到这份协议');
});
