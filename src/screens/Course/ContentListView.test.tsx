import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

test('a comment on a video stands in the list at once, and the page below hears of it', async () => {
  const backend = withBackend();
  backend.records.adverts = [];
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  const callBack = jest.fn();
  await run(() =>
    go.open('ContentListView', { objId: '4001', commentType: 4, courseName: '慢镜头看厨房爆燃', callBack }),
  );
  await run(() => fireEvent.press(screen.getByText('写评论…')));
  fireEvent.changeText(screen.getByPlaceholderText('请输入回复内容'), '看完不敢泼水了');
  await run(() => fireEvent.press(screen.getByText('发送')));
  await pass(300);
  screen.getByText('看完不敢泼水了');
  expect(callBack).toHaveBeenCalledTimes(1);
  expect(backend.records.comments.at(-1)).toMatchObject({ commentType: '4', objId: '4001' });
});
