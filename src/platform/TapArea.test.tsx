import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { TapArea } from './TapArea';

const Space = () => <View testID="touched" />;
const Control = () => <View testID="touched" onStartShouldSetResponder={() => true} />;
const InnerArea = () => <TapArea testID="touched" />;

/** Sends an event from the touched view up through those around it, until one takes or stops it. */
function send(handler: string, pageY: number) {
  let isStopped = false;
  let isTaken = false;
  const event = { nativeEvent: { pageX: 5, pageY }, stopPropagation: () => (isStopped = true) };
  for (let view = screen.getByTestId('touched'); view && !isTaken && !isStopped; view = view.parent!)
    if (typeof view.type === 'string') isTaken = view.props[handler]?.(event) === true;
  return isTaken;
}

test.each([
  ['a tap beside the controls counts', Space, 0, 1],
  ['a drag does not', Space, 80, 0],
  ['a tap on a control does not', Control, 0, 0],
  ['a tap in an inner area does not', InnerArea, 0, 0],
])('%s', (_, Touched, distance, presses) => {
  const onPress = jest.fn();
  render(
    <TapArea onPress={onPress}>
      <Touched />
    </TapArea>,
  );
  send('onTouchStart', 100);
  // Taking the touch would keep the scroll views inside from scrolling.
  expect(send('onStartShouldSetResponder', 100)).toBe(Touched === Control);
  send('onTouchEnd', 100 + distance);
  expect(onPress).toHaveBeenCalledTimes(presses);
});
