/*
 * Renders a small label through both wrappers, to check how props and styles merge and that a
 * press reaches the surrounding area.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard, StyleSheet, Text, type TextProps } from 'react-native';
import { dismissKeyboard, setCustomProps } from './withProps';

// A test's press doesn't reach the phone's one, which follows the single touches.
jest.mock('@/platform/TapArea', () => jest.requireActual('@/platform/TapArea.web'));

const Label = (props: TextProps) => <Text {...props}>标签</Text>;

test('an instance overrides the default props, and its style the default style', () => {
  const Red = setCustomProps(Label, { style: { color: 'red', fontSize: 12 }, numberOfLines: 1 });
  render(<Red numberOfLines={2} style={{ fontSize: 14 }} />);
  const { numberOfLines, style } = screen.getByText('标签').props;
  // Flattening merges the style array from left to right: the instance's 14 replaces 12, while the
  // default's red stays.
  expect([numberOfLines, StyleSheet.flatten(style)]).toEqual([2, { color: 'red', fontSize: 14 }]);
});

test('a tap on free space hides the keyboard', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const Form = dismissKeyboard(Label);
  render(<Form />);
  // The label has no press handler, so the event climbs to the enclosing `TapArea`.
  fireEvent.press(screen.getByText('标签'));
  expect(dismiss).toHaveBeenCalled();
});
