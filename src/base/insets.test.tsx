/*
 * Mounts a root wrapped by `afterInsets`, sends it one insets event, and expects the bottom inset
 * of 48 to have reached `Theme`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { afterInsets } from '@/platform/safeArea';

jest.mock('react-native-safe-area-context', () => ({
  initialWindowMetrics: null,
  SafeAreaListener: 'SafeAreaListener',
}));

test('the app is loaded once the phone has told its insets', () => {
  const Root = afterInsets(() => {
    // Required here because `Theme` takes its heights on import: a static import would read them
    // before the event.
    const { Theme }: typeof import('./theme') = require('./theme');
    return () => <Text>{Theme.bottomBarHeight}</Text>;
  });
  render(<Root />);
  fireEvent(screen.root, 'change', { insets: { top: 24, bottom: 48 } });
  screen.getByText('48');
});
