import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { WebView } from 'react-native-webview';

/** The handle of an embedded page. */
export interface WebPage {
  /** Passes a text to the page's `receiveMessage` function. */
  send: (text: string) => void;
  /** Delivers an object as a message event on the page's window. */
  post: (message: object) => void;
}

export interface WebFrameProps {
  ref?: Ref<WebPage>;
  source: { uri: string } | { html: string };
  style?: StyleProp<ViewStyle>;
  /** For a page that is as high as its content and scrolls with its parent. */
  noScroll?: boolean;
  /** For a page without controls: in a browser, the mouse then reaches the scroll view around it. */
  noPointerEvents?: boolean;
  /** For an editor, which opens the keyboard itself and has its own toolbar above it. */
  editable?: boolean;
  onMessage?: (text: string) => void;
  onLoad?: () => void;
}

/** Embeds a web page, which has no access to the app's storage. */
export function WebFrame({ ref, source, style, noScroll, editable, onMessage, onLoad }: WebFrameProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    send: (text) =>
      view.current?.injectJavaScript(
        `window.receiveMessage && receiveMessage(${JSON.stringify(text)}); true;`,
      ),
    post: (message) =>
      view.current?.injectJavaScript(`window.postMessage(${JSON.stringify(message)}, '*'); true;`),
  }));
  return (
    <WebView
      ref={view}
      source={source}
      containerStyle={[styles.container, style]}
      style={'html' in source && styles.transparent}
      scrollEnabled={!noScroll}
      showsVerticalScrollIndicator={!noScroll}
      hideKeyboardAccessoryView={editable}
      keyboardDisplayRequiresUserAction={!editable}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      onLoadEnd={onLoad}
    />
  );
}

const styles = StyleSheet.create({
  // The library's own `flex: 1` would override a given height.
  container: { flex: 0, width: '100%' },
  transparent: { backgroundColor: 'transparent' },
});
