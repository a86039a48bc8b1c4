import { type Ref, useImperativeHandle, useRef, useState } from 'react';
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
  /** The page couldn't be loaded; nothing is drawn. A browser doesn't tell. */
  onError?: () => void;
  /** The system has ended the page's process, so it is about to load again: the time to update `source`. */
  onRestart?: () => void;
}

/** Embeds a web page, which has no access to the app's storage. */
export function WebFrame({ ref, source, style, noScroll, editable, ...events }: WebFrameProps) {
  const view = useRef<WebView>(null);
  const [restarts, setRestarts] = useState(0);
  const restart = () => {
    events.onRestart?.();
    setRestarts((before) => before + 1);
  };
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
      // On Android, a view whose process has ended can't load anything any more.
      key={restarts}
      ref={view}
      source={source}
      containerStyle={[styles.container, style]}
      style={'html' in source && styles.transparent}
      scrollEnabled={!noScroll}
      showsVerticalScrollIndicator={!noScroll}
      hideKeyboardAccessoryView={editable}
      keyboardDisplayRequiresUserAction={!editable}
      renderError={() => <></>}
      onMessage={({ nativeEvent }) => events.onMessage?.(nativeEvent.data)}
      onLoadEnd={events.onLoad}
      onError={events.onError}
      onRenderProcessGone={restart}
      onContentProcessDidTerminate={restart}
    />
  );
}

const styles = StyleSheet.create({
  // The library's own `flex: 1` would override a given height.
  container: { flex: 0, width: '100%' },
  transparent: { backgroundColor: 'transparent' },
});
