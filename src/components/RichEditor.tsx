/*
 * Wraps an editable web page as a React component and adds a toolbar for it. Commands go in
 * through the `ref` handle as JSON pairs, and the page answers with JSON objects that hold either
 * its height or the formats at the cursor. The toolbar and the editor don't know each other: the
 * parent keeps the formats from `onFormats`, passes them to `RichToolbar`, and calls `format` when
 * a tool is pressed.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { WebFrame, type WebPage } from '@/platform/WebFrame';
import { Text } from '@/shell/Text';

/** The editor is a web page, because a native input can't hold inline pictures. */
const PAGE = `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
  body { margin: 0; color: #4a4a4a; font: 16px/1.7 -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif; }
  #text { display: flow-root; min-height: 1.7em; padding: 0 15px; outline: 0; overflow-wrap: break-word; }
  h1 { margin: 0; font-size: 22px; }
  img { max-width: 100%; }
</style></head>
<body><div id="text" contenteditable></div>
<script>
  const text = document.getElementById('text');
  const selection = getSelection();
  let range;

  const post = (message) => {
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(JSON.stringify(message));
    else parent.postMessage(JSON.stringify(message), '*');
  };
  const isOn = (name) =>
    name === 'h1' ? document.queryCommandValue('formatBlock') === name : document.queryCommandState(name);

  const postFormats = () => post({ formats: ['bold', 'italic', 'underline', 'h1'].filter(isOn) });

  // The toolbar takes the focus, so commands restore the last selection first.
  const restoreSelection = () => {
    text.focus();
    if (range && !text.contains(selection.anchorNode)) {
      selection.removeAllRanges();
      selection.addRange(range);
    }
  };
  const commands = {
    format: (name) => {
      if (name === 'h1') document.execCommand('formatBlock', false, isOn(name) ? 'div' : name);
      else document.execCommand(name);
    },
    insertPicture: ({ address, style }) => {
      const picture = new Image();
      picture.src = address;
      picture.style = style;
      document.execCommand('insertHTML', false, picture.outerHTML);
    },
  };
  function receiveMessage(message) {
    const [command, value] = JSON.parse(message);
    restoreSelection();
    commands[command](value);
    postFormats();
  }
  addEventListener('message', ({ data }) => receiveMessage(data));

  document.addEventListener('selectionchange', () => {
    if (!text.contains(selection.anchorNode)) return;
    range = selection.getRangeAt(0);
    postFormats();
  });
  // Pastes as plain text.
  text.addEventListener('paste', (event) => {
    event.preventDefault();
    document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
  });
  document.documentElement.addEventListener('click', ({ target }) => {
    if (text.contains(target)) return;
    text.focus();
    selection.selectAllChildren(text);
    selection.collapseToEnd();
  });
  new ResizeObserver(() => post({ height: text.offsetHeight })).observe(text);
</script></body></html>`;

/**
 * Apart from 'h1', which becomes a block format, these names go to the page's `execCommand`
 * unchanged, so a new one must be a command name it knows or get its own branch in the page.
 */
export type Format = 'bold' | 'italic' | 'underline' | 'h1';

/** The handle that the editor gives through `ref`. Commands apply at the cursor. */
export interface Editor {
  /** Toggles a format. */
  format: (format: Format) => void;
  /**
   * `address` becomes the image's `src`, and `style` is inline CSS text rather than a React Native
   * style.
   */
  insertPicture: (picture: { address: string; style?: string }) => void;
}

interface Props {
  ref?: Ref<Editor>;
  style?: StyleProp<ViewStyle>;
  /** Called with the formats active at the cursor. */
  onFormats?: (formats: Format[]) => void;
}

/** An editor for text with pictures; it grows with its content. */
export function RichEditor({ ref, style, onFormats }: Props) {
  const page = useRef<WebPage>(null);
  // The frame has no height until the page reports one; its observer does so when it starts and
  // after each change in size.
  const [height, setHeight] = useState(0);
  // `format('bold')` sends `["format","bold"]`, and the page uses the first item as a key of its
  // `commands`, so the names here must match those there. Without a mounted frame, the command is
  // dropped.
  const send = (command: string, value: unknown) => page.current?.send(JSON.stringify([command, value]));
  useImperativeHandle(ref, () => ({
    format: (format) => send('format', format),
    insertPicture: (picture) => send('insertPicture', picture),
  }));
  // A message holds one of the two keys. An empty list of formats is truthy, so it is still passed
  // on and clears the toolbar's highlights; a height of 0 is ignored and the last one stays.
  const onMessage = (text: string) => {
    const message = JSON.parse(text);
    if (message.formats) onFormats?.(message.formats);
    if (message.height) setHeight(message.height);
  };
  // `style` comes after the measured height, so a height set by the parent would stop the editor
  // from growing with its text.
  return (
    <WebFrame noScroll ref={page} source={{ html: PAGE }} style={[{ height }, style]} onMessage={onMessage} />
  );
}

/**
 * Each label is drawn in the format that it toggles, except for the heading; `name` is what a
 * screen reader says.
 */
const TOOLS: { format: Format; name: string; label: string; textStyle?: object }[] = [
  { format: 'bold', name: '加粗', label: 'B', textStyle: Theme.Semibold },
  { format: 'italic', name: '斜体', label: 'I', textStyle: { fontStyle: 'italic' } },
  { format: 'underline', name: '下划线', label: 'U', textStyle: { textDecorationLine: 'underline' } },
  { format: 'h1', name: '标题', label: 'H1' },
];

interface ToolbarProps {
  /** The formats active at the cursor. */
  formats: Format[];
  onFormat: (format: Format) => void;
  /**
   * Only reports the press; the parent picks the picture and passes it to `insertPicture`.
   */
  onPicture: () => void;
}

/**
 * The toolbar keeps no state of its own: a tool lights up only when the page has reported its
 * format and the parent has passed it back in `formats`.
 */
export const RichToolbar = ({ formats, onFormat, onPicture }: ToolbarProps) => (
  <View role="toolbar" style={styles.toolbar}>
    <Pressable role="button" aria-label="插入图片" style={styles.tool} onPress={onPicture}>
      <Text>图片</Text>
    </Pressable>
    {TOOLS.map(({ format, name, label, textStyle }) => (
      <Pressable
        key={format}
        role="button"
        aria-label={name}
        aria-selected={formats.includes(format)}
        style={styles.tool}
        onPress={() => onFormat(format)}
      >
        <Text style={[styles.label, textStyle, formats.includes(format) && styles.active]}>{label}</Text>
      </Pressable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  toolbar: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
  tool: { ...layout.centred, flex: 1, height: 44 },
  label: { fontSize: 17 },
  active: { color: colors.blue },
});
