/*
 * Tests the video page as a signed-in learner, starting from video 4001. The cases follow the
 * player through a switch to a recommended video and through a visit to the comment page, and
 * check what the share sheet offers. Playback is read from the latest entry in the mocked
 * `videos`, and stored effects from the backend's records.
 */
import { type Backend, openApp, pass, press, run, type, withBackend } from '@test/app';
import { videos } from '@test/video';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(async () => {
  backend = withBackend();
  backend.records.adverts = [];
  await openApp({ as: 'learner', at: () => go.push('VideoListView', { comboId: '4001' }) });
});

/**
 * Matches part of the text, as the title may stand among other words in its row.
 */
const choose = (id: string) => run(() => fireEvent.press(screen.getByText(titleOf(id), { exact: false })));
const titleOf = (id: string) =>
  backend.records.information.find(({ informationId }) => informationId === id)!.informationName;
const title = () => screen.getByRole('heading');

test('a recommended video replaces the current one completely, or not at all', async () => {
  // A copy, so that collections added later do not slip into the expected value.
  const before = [...backend.records.collections];
  await press('播放');
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });

  // The refused video must leave the title of 4001 in place.
  backend.faults.set('/information/details', { refuse: '该视频已下架', once: true });
  await choose('4002');
  expect(screen.getByText('该视频已下架')).toBeOnTheScreen();
  expect(title()).toHaveTextContent(titleOf('4001'));

  // The earlier choice is answered last.
  backend.faults.set('/information/details', { late: 3000, once: true });
  // This request is held for 3000 ms while the next is not, so the answer for 4002 arrives after
  // 4003 is chosen. Waiting 5000 ms makes sure it has come and been ignored.
  await choose('4002');
  await choose('4003');
  await pass(5000);
  expect(title()).toHaveTextContent(titleOf('4003'));
  // Collecting shows which id the page really works with: the new record must name 4003, not just
  // the heading.
  await press('收藏');
  expect(backend.records.collections).toEqual([
    ...before,
    { userId: '10001', collectType: '4', objId: '4003', createTime: expect.any(String) },
  ]);
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });
});

test('the video pauses under the comment page, and its count includes new comments', async () => {
  const count = () => screen.getByRole('button', { name: '评论' });
  // Counts the stored comments on 4001, so the test does not rely on a fixed number.
  const before = backend.records.comments.filter(({ objId }) => objId === '4001').length;
  expect(count()).toHaveTextContent(String(before));
  await press('播放');
  await press('评论');
  expect(videos.at(-1)).toMatchObject({ isPlaying: false });
  await press('写评论…');
  type('请输入回复内容', '原来是这样');
  await press('发送');
  await run(go.back);
  // Playback was running before the comment page opened, so it resumes on return without another
  // press.
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });
  expect(count()).toHaveTextContent(String(before + 1));
});

test('the share sheet offers only the two WeChat targets', async () => {
  await press('分享', 300);
  screen.getByText('微信');
  screen.getByText('朋友圈');
  // The pattern is anchored at both ends, so it matches these labels as whole texts and not as
  // parts of longer ones.
  expect(screen.queryByText(/^(微博|通讯录|好友|生成海报|复制链接)$/)).toBeNull();
});
