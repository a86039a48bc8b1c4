/*
 * Posts a comment through the bar of the comment list, then checks the list, the opener's callback
 * and the stored record.
 */
import { openApp, pass, press, run, type, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

test('a new comment appears in the list and notifies the opening page', async () => {
  const backend = withBackend();
  backend.records.adverts = [];
  await openApp({ as: 'learner' });
  const callBack = jest.fn();
  await run(() =>
    go.open('ContentListView', { objId: '4001', commentType: 4, courseName: '慢镜头看厨房爆燃', callBack }),
  );
  await press('写评论…');
  type('请输入回复内容', '看完不敢泼水了');
  await press('发送');
  await pass(300);
  screen.getByText('看完不敢泼水了');
  expect(callBack).toHaveBeenCalledTimes(1);
  // The route passes commentType as the number 4, while the record holds it as a string.
  expect(backend.records.comments.at(-1)).toMatchObject({ commentType: '4', objId: '4001' });
});
