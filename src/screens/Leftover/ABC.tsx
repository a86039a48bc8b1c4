/*
 * Loads a fixed page into a web frame; selecting and copying are done by the page's own script,
 * without messages to the app.
 */
import { StyleSheet } from 'react-native';
import { layout } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { WebFrame } from '@/platform/WebFrame';

/**
 * A context menu without selected text keeps its default behaviour. For the highlight, the
 * selected nodes are taken out, put into a yellow span and inserted at the same place, which also
 * works across element borders.
 */
const PAGE = `<!doctype html>
<html><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1.0"></head>
<body><p>Abcd efgh ijkl mnop qrst uvwx yz. Zyxw vuts rqpo nmlk jihg fedc ba. Abcd efgh ijkl mnop qrst uvwx yz.</p>
<script>
  addEventListener('contextmenu', (event) => {
    if (!String(getSelection()).trim()) return;
    document.execCommand('copy');
    event.preventDefault();
  });
  addEventListener('pointerup', () => {
    const selection = getSelection();
    if (selection.isCollapsed) return;
    const range = selection.getRangeAt(0);
    const mark = document.createElement('span');
    mark.style.background = 'yellow';
    mark.append(range.extractContents());
    range.insertNode(mark);
  });
</script></body></html>`;

/** Highlights selected text and copies it on a long press. */
export default function ABC() {
  return (
    <Screen style={styles.top}>
      <WebFrame source={{ html: PAGE }} style={layout.fill} />
    </Screen>
  );
}

const styles = StyleSheet.create({ top: { minHeight: 100 } });
