/*
 * Plays the page's part with hand-made events, to check how reports and loading together set the
 * height and call `onLoadEnd`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { AutoHeightWebView } from './AutoHeightWebView';

test('has its height by the time it reports that it has loaded', () => {
  const onLoadEnd = jest.fn();
  render(<AutoHeightWebView content="<img src='/late.jpg'>" onLoadEnd={onLoadEnd} />);
  const report = (data: string) => fireEvent(screen.root, 'message', { nativeEvent: { data } });
  // This height comes before the load has ended, so it must not count as the final one.
  report('20');
  fireEvent(screen.root, 'loadEnd');
  expect(onLoadEnd).not.toHaveBeenCalled();
  report('300');
  expect(onLoadEnd).toHaveBeenCalled();
});

test('takes the height that its page reports, and never collapses to 0', () => {
  render(<AutoHeightWebView content="<p>安全</p>" />);
  const height = () => StyleSheet.flatten(screen.root.props.containerStyle).height;
  const report = (data: string) => {
    fireEvent(screen.root, 'message', { nativeEvent: { data } });
    return height();
  };
  // The script's text is no number, so 480 stays; 0 is raised to 1.
  expect([height(), report('480'), report('from an embedded script'), report('0')]).toEqual([1, 480, 480, 1]);
});
