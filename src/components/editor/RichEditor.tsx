/*
 * Wraps a web page that does the actual editing, and draws the native toolbar under it. Commands
 * go to the page as JSON pairs; the page answers with messages that carry its HTML, its focus or
 * the formats at the caret. The HTML is kept in a ref and handed to `onChange`, while focus and
 * formats are state, because the toolbar depends on them. If the page has to restart, it is built
 * anew from the HTML in the ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, Keyboard, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { KeepFocus } from '@/components/forms/KeepFocus';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import { WebFrame, type WebPage } from '@/platform/WebFrame';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useBottomInset } from '@/shell/useBottomInset';
import { editorPage } from './editorPage';

const { articles: icons } = images;

/** Formats are named after their editing commands. */
const TOOLS = {
  picture: ['插入图片', icons.tool_picture],
  bold: ['加粗', icons.tool_bold],
  italic: ['斜体', icons.tool_italic],
  underline: ['下划线', icons.tool_underline],
  h1: ['标题'],
  justifyLeft: ['左对齐', icons.tool_left],
  justifyCenter: ['居中', icons.tool_centre],
  justifyRight: ['右对齐', icons.tool_right],
  keyboard: ['收起键盘', icons.tool_keyboard],
} satisfies Record<string, [label: string, icon?: ImageSourcePropType]>;

/**
 * The names of formats are sent to the page as they are and come back in `formats`, so renaming a
 * key here breaks the command as well as the highlight.
 */
export type Tool = keyof typeof TOOLS;

/** The handle that the editor gives through `ref`. */
export interface Editor {
  /** At the caret, followed by the HTML in `after`. */
  insertPicture: (picture: { address: string; style?: string; after?: string }) => void;
  blur: () => void;
}

interface Props {
  ref?: Ref<Editor>;
  /** Read once. Scripts, event handlers and script links are removed from it. */
  initialHtml?: string;
  placeholder?: string;
  tools: Tool[];
  /** Shows the toolbar also while the editor doesn't have the focus. */
  fixedToolbar?: boolean;
  /**
   * The picture button only calls this. The caller gets the picture and hands it over with
   * `insertPicture`.
   */
  onPicture: () => void;
  onChange?: (html: string) => void;
}

/** An editor for formatted text with pictures. It fills its parent and has its toolbar at the bottom. */
export function RichEditor({
  ref,
  initialHtml = '',
  placeholder = '',
  tools,
  fixedToolbar,
  onPicture,
  onChange,
}: Props) {
  const page = useRef<WebPage>(null);
  // A ref and not state, so that typing doesn't render the toolbar again. Only `restore` reads it.
  const latest = useRef(initialHtml);
  // A new source would reload the page and lose what was typed.
  const [source, setSource] = useState(() => ({ html: editorPage({ html: initialHtml, placeholder }) }));
  const [isFocused, setFocused] = useState(false);
  const [formats, setFormats] = useState<Tool[]>([]);
  const inset = useBottomInset();

  // Does nothing while there is no page. The page takes the pair apart and looks the command up by
  // its name.
  const send = (command: string, value?: unknown) => page.current?.send(JSON.stringify([command, value]));
  useImperativeHandle(ref, () => ({
    insertPicture: (picture) => send('insertPicture', picture),
    blur: () => send('blur'),
  }));

  const endEditing = () => {
    // The keyboard may hide for another field; without this check the page would then scroll to
    // its top. `isFocused` turns false only when the page reports its blur.
    if (!isFocused) return;
    send('blur');
    send('scrollToTop');
    Keyboard.dismiss();
  };
  useKeyboardHide(endEditing);

  const apply = (tool: Tool) => {
    if (tool === 'picture') onPicture();
    else if (tool === 'keyboard') endEditing();
    else send('format', tool);
  };
  // A message holds only what has changed, so each part is looked at separately.
  const onMessage = (text: string) => {
    const message: { html?: string; isFocused?: boolean; formats?: Tool[] } = JSON.parse(text);
    // Compared with undefined because an emptied text arrives as '', which must also be stored and
    // reported.
    if (message.html !== undefined) {
      latest.current = message.html;
      onChange?.(message.html);
    }
    if (message.isFocused !== undefined) setFocused(message.isFocused);
    // Parsing makes a new array for each message, and the page posts one at every move of the
    // caret. Comparing the joined names, such as "bold,h1", avoids a render when nothing changed.
    if (message.formats && String(message.formats) !== String(formats)) setFormats(message.formats);
  };

  const restore = () => {
    // The ended page can't report a blur any more, and the toolbar would stay open for it.
    setFocused(false);
    setSource({ html: editorPage({ html: latest.current, placeholder }) });
  };

  return (
    <View style={[layout.fill, { paddingBottom: inset }]}>
      <WebFrame
        editable
        ref={page}
        source={source}
        style={styles.frame}
        onMessage={onMessage}
        onRestart={restore}
      />
      {(fixedToolbar || isFocused) && (
        <KeepFocus role="toolbar" style={styles.toolbar}>
          {tools.map((tool) => {
            // Only `h1` has no icon; it is drawn as the text "H1" below.
            const [label, icon] = TOOLS[tool];
            // `picture` and `keyboard` are actions that the page never reports as formats, so they
            // are never highlighted.
            const isActive = formats.includes(tool);
            const color = isActive ? colors.blue : colors.text;
            return (
              <Touch
                key={tool}
                aria-label={label}
                aria-selected={isActive}
                style={styles.tool}
                onPress={() => apply(tool)}
              >
                {icon ? (
                  <Image source={icon} tintColor={color} style={styles.icon} />
                ) : (
                  <Text style={{ fontSize: 17, color }}>H1</Text>
                )}
              </Touch>
            );
          })}
        </KeepFocus>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, minHeight: 0 },
  toolbar: {
    flexDirection: 'row',
    height: 44,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.ground,
  },
  tool: { ...layout.centred, flex: 1 },
  icon: { width: 24, height: 24 },
});
