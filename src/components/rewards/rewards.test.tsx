/*
 * Checks which dialog the function from `useReward` brings up, using a fake backend and a page
 * that is really mounted. `Page` hands the hook's result out through the module variable `reward`,
 * and the setup before each test replaces the backend and opens that page again. A test first
 * records completions or sets a fault, then calls `reward` inside `run`, and lastly looks at the
 * screen, the route or the requests. The poster tests go one step further, opening the poster from
 * the medal dialog with the album replaced by mocks.
 */
import { type Backend, pass, press, requestsTo, run, withBackend } from '@test/app';
import { openScreen } from '@test/openScreen';
import { fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Image } from 'react-native';
import { album } from '@/platform/album';
import { wechat } from '@/platform/wechat';
import { go, navigator } from '@/shell/go';
import { useReward } from './rewards';

// The fixed path lets the tests compare exactly what reaches the album and WeChat.
jest.mock('@/platform/capture', () => ({ capture: async () => 'file:///poster.jpg' }));
// These bare mocks return undefined, so a test that saves the poster has to give them results
// first.
jest.mock('@/platform/album', () => ({ album: { allowed: jest.fn(), ask: jest.fn(), save: jest.fn() } }));

/**
 * Returns an empty array when nothing matches, where a `getAll` query would throw, so absence can
 * be asserted.
 */
const shown = (role: string) => screen.UNSAFE_queryAllByProps({ role });

let backend: Backend;
let reward: ReturnType<typeof useReward>;

/**
 * A hook needs a component to run in. The effect has no dependency list, so `reward` is replaced
 * after each render and a test calls the latest function.
 */
function Page() {
  const current = useReward();
  useEffect(() => {
    reward = current;
  });
  return null;
}

beforeEach(async () => {
  backend = withBackend();
  await openScreen(Page);
});

/**
 * Lets a test tell "no request was sent" from "a request was sent and showed nothing".
 */
const asked = () => requestsTo('/user/task/completePopup').length;
/**
 * In these tests type 1 brings the subsidy card, 2 the message that the limit is reached, and 3
 * the message that the subsidies have run out.
 */
const complete = (taskType: string, popupType: 1 | 2 | 3) =>
  backend.records.completions.push({ userId: '10001', taskType, popupType, isSeen: false, time: Date.now() });

describe('after an action', () => {
  test('subsidies are shown, and lead to the courses', async () => {
    complete('18', 1);
    await run(() => reward({ task: 18 }));
    screen.getByText('评论课程任务已完成');
    screen.getByText('满50 Quoricoin可用');
    await press('去使用');
    // `toMatchObject` also compares the length of an array, so `TabNav` must be the only route
    // left.
    expect(navigator.getRootState()!.routes).toMatchObject([{ name: 'TabNav', params: { index: 1 } }]);
    await pass(200);
    expect(screen.queryByText('评论课程任务已完成')).toBeNull();
  });

  test.each([
    [2, '您已达到该任务的补贴领取上限。'],
    [3, '很遗憾，该任务的补贴已发放完毕。'],
  ] as const)('without subsidies (%i) the button leads to other tasks', async (popupType, reason) => {
    complete('14', popupType);
    await run(() => reward({ task: 14 }));
    screen.getByText(reason);
    await press('去完成');
    expect(go.current()).toBe('NewMyMission');
  });

  test('a medal is shown instead of the task', async () => {
    complete('18', 1);
    await run(() =>
      reward({ medal: { medalUrl: '/m.png', medalName: '热心学友', haveTime: '一句话' }, task: 18 }),
    );
    screen.getByText('恭喜您获得一枚新勋章');
    // A completion for task 18 is waiting, yet the medal branch returns without asking for it.
    expect(asked()).toBe(0);
    await press('分享勋章');
    await screen.findByText('林小安');
    // This text comes from `haveTime`, which stands in because the medal has no `medalDesc2`.
    screen.getByText('一句话');
  });

  test('nothing is shown when nothing was earned or the request fails', async () => {
    // An empty `medalUrl` counts as no medal, so this call goes on to task 9 as well. That is why
    // three calls make three requests below.
    await run(() => reward({ medal: { medalUrl: '' }, task: 9 }));
    backend.faults.set('/user/task/completePopup', { refuse: '系统繁忙' });
    await run(() => reward({ task: 9 }));
    backend.faults.set('/user/task/completePopup', { status: 500 });
    await run(() => reward({ task: 9 }));
    expect(asked()).toBe(3);
    expect([...shown('dialog'), ...shown('alert')]).toEqual([]);
  });

  test.each([
    ['closed', go.back],
    ['covered', () => go.push('Search')],
  ])('a late reward is not shown once its screen is %s', async (_, leave) => {
    // Two guards are tested here. The medal call after leaving is dropped at once, while the task
    // popup is dropped when its answer arrives 3000 ms later, because focus is checked again after
    // the await.
    complete('18', 1);
    backend.faults.set('/user/task/completePopup', { late: 3000 });
    await run(() => reward({ task: 18 }));
    await run(leave);
    await run(() => reward({ medal: { medalUrl: '/m.png' } }));
    await pass(3000);
    expect(shown('dialog')).toEqual([]);
  });

  test('the popup closes with its screen', async () => {
    complete('18', 1);
    await run(() => reward({ task: 18 }));
    await run(go.back);
    await pass(200);
    expect(screen.queryByText('评论课程任务已完成')).toBeNull();

    // The poster is opened from the medal dialog and registers no blur callback itself. It still
    // closes, because the callback registered for the medal dismisses all three dialogs.
    await run(() => go.push('ABC'));
    await run(() => reward({ medal: { medalUrl: '/m.png' } }));
    await press('分享勋章');
    await screen.findByText('分享给好友');
    await run(go.back);
    await pass(200);
    expect(shown('dialog')).toEqual([]);
  });
});

describe('the poster', () => {
  const { allowed, ask, save } = jest.mocked(album);
  // Goes through the medal dialog as a user would. Unless `isLoaded` is false, it reports
  // `loadEnd` for every picture, since the poster is not captured before that.
  const openPoster = async (isLoaded = true) => {
    const medal = { medalUrl: '/m.png', medalName: '热心学友', medalDesc2: '' };
    await run(() => reward({ medal }));
    await press('分享勋章');
    await screen.findByText('林小安');
    if (isLoaded) for (const picture of screen.UNSAFE_getAllByType(Image)) fireEvent(picture, 'loadEnd');
  };

  test.each([
    ['held', { allowed: true }, '图片已保存至相册'],
    ['granted', { allowed: false, granted: true }, '图片已保存至相册'],
    ['refused', { allowed: false, granted: false }, '相册权限没打开'],
    ['held, but the album is full', { allowed: true, full: true }, '保存失败'],
  ])('is saved when the permission is %s', async (_, given, message) => {
    allowed.mockResolvedValue(given.allowed);
    // The rows without `granted` resolve to false here, so a save in those rows rests on `allowed`
    // alone.
    ask.mockResolvedValue('granted' in given && given.granted);
    // The reset drops the calls of earlier rows, so that `save.mock.calls` below holds just those
    // of this row.
    save.mockReset().mockImplementation(async () => {
      if ('full' in given) throw new Error();
    });
    await openPoster();
    await press('保存图片');
    await screen.findByText(message);
    const isRefused = message === '相册权限没打开';
    if (isRefused) await press('确定');
    expect(save.mock.calls).toEqual(isRefused ? [] : [['file:///poster.jpg']]);
    // It can be shared all the same.
    screen.getByText('分享给好友');
  });

  test('waits for the pictures in it', async () => {
    const share = jest.spyOn(wechat, 'sharePicture').mockResolvedValue('cancelled');
    await openPoster(false);
    await press('朋友圈');
    expect(share).not.toHaveBeenCalled();
    for (const picture of screen.UNSAFE_getAllByType(Image)) fireEvent(picture, 'loadEnd');
    await press('朋友圈');
    // Exactly one call means that the press made before the pictures had loaded was ignored, not
    // kept and carried out later.
    expect(share.mock.calls).toEqual([[{ path: 'file:///poster.jpg', scene: 1 }]]);
  });
});
