import { type Ref, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

/** What a screen can ask of the page that it shows. */
export interface WebPage {
  /** Hands a text to the page's own `receiveMessage`. */
  tell: (text: string) => void;
}

export interface WebFrameProps {
  ref?: Ref<WebPage>;
  /** The address of a page, or a page itself. */
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  /** For a page as high as its content, which scrolls with what is around it. */
  still?: boolean;
  /** For a page on which nothing can be pressed. */
  idle?: boolean;
  onMessage?: (text: string) => void;
  onLoad?: () => void;
}

/** Shows a page that is nobody's but its own: it never reaches what the app has stored. */
export function WebFrame({ ref, source, style, still, onMessage, onLoad }: WebFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    tell: (text) =>
      view.current?.injectJavaScript(
        `window.receiveMessage && receiveMessage(${JSON.stringify(text)}); true;`,
      ),
  }));
  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      scrollEnabled={!still}
      showsVerticalScrollIndicator={!still}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadEnd={onLoad}
    />
  );
}
