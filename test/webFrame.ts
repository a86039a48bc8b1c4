import { act } from '@testing-library/react-native';
import { useEffect, useImperativeHandle } from 'react';
import type { WebFrameProps } from '@/platform/WebFrame';

/** The mocked web page: the messages it received, how often it was loaded, and its props. */
export const page = { received: [] as unknown[], loads: 0, props: {} as WebFrameProps };

/** Use it with `jest.mock('@/platform/WebFrame', () => jest.requireActual('@test/webFrame'))`. */
export function WebFrame(props: WebFrameProps) {
  useEffect(() => {
    page.loads++;
  }, []);
  useEffect(() => {
    page.props = props;
  });
  const receive = (message: unknown) => void page.received.push(message);
  useImperativeHandle(props.ref, () => ({ send: receive, post: receive }));
  return null;
}

/** Sends the app a message from the page: a text as it is, anything else as JSON. */
export const postMessage = (message: unknown) =>
  act(async () => {
    page.props.onMessage?.(typeof message === 'string' ? message : JSON.stringify(message));
    await jest.advanceTimersByTimeAsync(0);
  });
