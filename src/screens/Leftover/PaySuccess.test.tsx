/*
 * Sends a reply, then opens the box a second time to make sure that the earlier text doesn't come
 * back.
 */
import { openApp, press, type, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

test('the reply box is empty when it opens again', async () => {
  withBackend();
  await openApp({ at: () => go.open('PaySuccess') });
  await press('完成', 500);
  type('请输入回复内容', '谢谢');
  await press('发送', 500);
  expect(screen.queryByPlaceholderText('请输入回复内容')).toBeNull();
  await press('完成', 500);
  expect(screen.getByPlaceholderText('请输入回复内容').props.value).toBe('');
});
