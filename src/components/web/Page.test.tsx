import { render, screen } from '@testing-library/react-native';
import { Page } from './Page';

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
