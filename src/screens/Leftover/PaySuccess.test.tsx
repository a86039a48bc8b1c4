import { pass, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { go } from '@/shell/go';

test('what was written is gone when the reply box opens again', async () => {
  withBackend().records.adverts = [];
  await startApp(SECOND_START);
  await run(() => go.open('PaySuccess'));
  const press = async (name: string) => {
    fireEvent.press(screen.getByText(name));
    await pass(500);
  };
  await press('完成');
  fireEvent.changeText(screen.getByPlaceholderText('请输入回复内容'), '谢谢');
  await press('发送');
  expect(screen.queryByPlaceholderText('请输入回复内容')).toBeNull();
  await press('完成');
  expect(screen.getByPlaceholderText('请输入回复内容').props.value).toBe('');
});
