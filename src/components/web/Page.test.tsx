/*
 * Checks that `Page` recovers from a failed load, and which addresses it refuses to open.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Page } from './Page';

test('a page that fails to load can be opened again', () => {
  render(<Page url="https://a.cn/rules.html" />);
  // Looked up anew on each call, because the failure removes the web view and the retry mounts
  // another.
  const page = () => screen.UNSAFE_queryByType('WebView' as never);
  fireEvent(page()!, 'error', { nativeEvent: { description: 'net::ERR_INTERNET_DISCONNECTED' } });
  expect(page()).toBeNull();
  screen.getByText('网页打开失败，请检查网络设置');
  fireEvent.press(screen.getByText('刷新'));
  expect(page()).toHaveProp('source', { uri: 'https://a.cn/rules.html' });
});

// The number is how often the expired notice appears.
test.each([
  ['https://example.com/a.html', 0],
  ['/pages/fire-drill.html', 0],
  ['javascript:alert(1)', 1],
  ['data:text/html,<b>1</b>', 1],
  [undefined, 1],
])('the address %s is refused %i times', (url, count) => {
  render(<Page url={url} />);
  expect(screen.queryAllByText(/页面已失效/)).toHaveLength(count);
});
