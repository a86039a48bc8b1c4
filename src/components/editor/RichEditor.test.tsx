/*
 * Checks that losing the web page's process, under either platform's event, costs no text: a new
 * view must open with the last HTML that the old one posted.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { RichEditor } from './RichEditor';

test.each(['renderProcessGone', 'contentProcessDidTerminate'])(
  'the editor comes back with its latest text after %s',
  (event) => {
    render(<RichEditor initialHtml="<p>旧稿</p>" tools={[]} onPicture={() => {}} />);
    const page = () => screen.UNSAFE_getByType('WebView' as never);
    const ended = page();
    // Has the form in which the page reports its text.
    fireEvent(ended, 'message', { nativeEvent: { data: JSON.stringify({ html: '用手背试温度' }) } });
    fireEvent(ended, event);
    // Android can't load anything into the old view any more.
    expect(page()).not.toBe(ended);
    expect(page().props.source.html).toContain('用手背试温度');
  },
);
