import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { WebFrameProps } from './WebFrame';

export type { WebPage } from './WebFrame';

export function WebFrame({ ref, source, style, still, idle, onMessage, onLoad }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useImperativeHandle(ref, () => ({
    tell: (text) => frame.current?.contentWindow?.postMessage(text, '*'),
  }));
  const hear = useEffectEvent((event: MessageEvent) => {
    // Any window can send messages; only this page's count.
    if (event.source === frame.current?.contentWindow && typeof event.data === 'string')
      onMessage?.(event.data);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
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
      scrolling={still ? 'no' : undefined}
      style={{
        border: 0,
        width: '100%',
        // It would keep to itself what a mouse does over it, such as dragging what it scrolls with.
        pointerEvents: idle ? 'none' : undefined,
        ...(StyleSheet.flatten(style) as object),
      }}
      onLoad={onLoad}
    />
  );
}
