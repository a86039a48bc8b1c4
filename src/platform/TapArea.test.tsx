import { render, screen } from '@testing-library/react-native';
import { TapArea } from './TapArea';

test.each([
  ['a tap beside the controls counts', true, 0, 1],
  ['a drag does not', true, 80, 0],
  ['a tap that a control has taken does not', false, 0, 0],
])('%s', (_, isUntaken, distance, presses) => {
  const onPress = jest.fn();
  render(<TapArea onPress={onPress} />);
  const { onStartShouldSetResponder, onTouchStart, onTouchEnd } = screen.root.props;
  // Taking the touch would keep the scroll views inside from scrolling.
  if (isUntaken) expect(onStartShouldSetResponder()).toBe(false);
  onTouchStart({ nativeEvent: { pageX: 5, pageY: 100 } });
  onTouchEnd({ nativeEvent: { pageX: 5, pageY: 100 + distance } });
  expect(onPress).toHaveBeenCalledTimes(presses);
});
