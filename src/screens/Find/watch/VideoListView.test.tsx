import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { videos } from '@test/video';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

let backend: ReturnType<typeof withBackend>;
beforeEach(async () => {
  backend = withBackend();
  backend.records.adverts = [];
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  await run(() => go.push('VideoListView', { comboId: '4001' }));
  await pass();
});

const press = (name: string) => run(() => fireEvent.press(screen.getByRole('button', { name })));
const choose = (id: string) => run(() => fireEvent.press(screen.getByText(titleOf(id), { exact: false })));
const titleOf = (id: string) =>
  backend.records.information.find(({ informationId }) => informationId === id)!.informationName;
const title = () => screen.getByRole('heading');

test('another video takes the place of the first one as a whole, or not at all', async () => {
  await press('播放');
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });

  backend.faults.set('/information/details', { refuse: '该视频已下架', once: true });
  await choose('4002');
  expect(screen.getByText('该视频已下架')).toBeOnTheScreen();
  expect(title()).toHaveTextContent(titleOf('4001'));

  // The answer to an earlier choice comes last.
  backend.faults.set('/information/details', { late: 3000, once: true });
  await choose('4002');
  await choose('4003');
  await pass(5000);
  expect(title()).toHaveTextContent(titleOf('4003'));
  await press('收藏');
  expect(backend.records.collections).toEqual([{ userId: '10001', collectType: '4', objId: '4003' }]);
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });
});

test('a video rests under the page of its comments, and counts what is written there', async () => {
  const count = () => screen.getByRole('button', { name: '评论' });
  const before = backend.records.comments.filter(({ objId }) => objId === '4001').length;
  expect(count()).toHaveTextContent(String(before));
  await press('播放');
  await press('评论');
  expect(videos.at(-1)).toMatchObject({ isPlaying: false });
  await run(() => fireEvent.press(screen.getByText('写评论…')));
  fireEvent.changeText(screen.getByPlaceholderText('请输入回复内容'), '原来是这样');
  await press('发送');
  await run(go.back);
  expect(videos.at(-1)).toMatchObject({ isPlaying: true });
  expect(count()).toHaveTextContent(String(before + 1));
});
