/*
 * Shows a page in a sandboxed iframe and exchanges messages with it. Texts and objects from the
 * parent go out through the handle as message events on the frame's window, and strings the page
 * posts back reach `onMessage`.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebFrameProps } from './WebFrame';

export type { WebPage } from './WebFrame';

export function WebFrame({
  ref,
  source,
  style,
  noScroll,
  noPointerEvents,
  onMessage,
  onLoad,
}: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    // The sandbox leaves out `allow-same-origin`, so the page has an opaque origin that no
    // specific target could match; hence '*'.
    send: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
    post: (message) => frame.current?.contentWindow?.postMessage(message, '*'),
  }));
  const handleMessage = useEffectEvent((event: MessageEvent) => {
    // Any window can send messages; accept only this frame's.
    if (event.source === frame.current?.contentWindow && typeof event.data === 'string')
      onMessage?.(event.data);
  });
  // Registered once per mount; the effect event still calls the `onMessage` of the latest render.
  useEffect(() => {
    const listener = (event: MessageEvent) => handleMessage(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);

  return (
    <iframe
      ref={frame}
      title="网页"
      sandbox="allow-scripts allow-forms"
      src={'uri' in source ? source.uri : undefined}
      srcDoc={'html' in source ? source.html : undefined}
      scrolling={noScroll ? 'no' : undefined}
      style={{
        border: 0,
        width: '100%',
        // An iframe swallows mouse events, so the scroll view around it couldn't be dragged.
        pointerEvents: noPointerEvents ? 'none' : undefined,
        ...(StyleSheet.flatten(style) as object),
      }}
      onLoad={onLoad}
    />
  );
}
