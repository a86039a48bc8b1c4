/*
 * Shows HTML in a web frame that grows to the height of its content. The page built here parses
 * the content, fits what is too wide, and posts the height of its body as text: whenever the body
 * is resized, and whenever it is asked. The component takes each finite number as the frame's
 * height. When the page has loaded, it is asked to measure once more, and reports from then on
 * also call `onLoadEnd`.
 */
import { useRef, useState } from 'react';
import { WebFrame, type WebPage } from '@/platform/WebFrame';
import { OWN_SCRIPT, PARSE_HTML, POLICY, toScript } from './foreignHtml';

/** Wraps the content in a page that fits it to the width, disables links and reports the height. */
const page = (content: string, color: string, size: number) => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">${POLICY}
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
  body { margin: 0; padding: 0; overflow: hidden; background: ${color}; color: #4a4a4a;
    font: ${size}px/1.75 -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif;
    overflow-wrap: break-word; }
  #content { display: flow-root; }
  #content > :first-child { margin-top: 0; }
  #content > :last-child { margin-bottom: 0; }
  h1, h2, h3, h4 { margin: 1.6em 0 0.7em; color: #101010; font-size: 1.15em; line-height: 1.4; }
  ul, ol { padding-left: 1.5em; }
  li + li { margin-top: 0.5em; }
  a { color: inherit; text-decoration: none; }
  img, video { max-width: 100%; }
  pre { white-space: pre-wrap; }
  .fit-wrap, table.fit-wrap * { box-sizing: border-box !important; min-width: 0 !important;
    max-width: 100% !important; flex-shrink: 1 !important; white-space: normal !important; }
  table.fit-wrap, .fit-wrap :is(table, col, td, th) { width: auto !important; table-layout: auto !important; }
  pre.fit-wrap, .fit-wrap pre { white-space: pre-wrap !important; }
  svg.fit-wrap { max-width: none !important; }
  .fit-break, .fit-break * { overflow-wrap: anywhere !important; }
  .fit-scale { transform: scale(var(--fit)); transform-origin: 0 0; margin-bottom: var(--fit-margin) !important; }
  img { height: auto; border-radius: 6px; vertical-align: bottom; }
</style></head>
<body><div id="content"></div><script ${OWN_SCRIPT}>${PARSE_HTML}
  addEventListener('click', (event) => event.target.closest('a, area') && event.preventDefault(), true);
  const content = document.getElementById('content');
  // The frame doesn't scroll sideways, so what is wider wraps, and is drawn smaller if that isn't enough.
  const scaleOf = (node) => {
    const { left, width } = node.getBoundingClientRect();
    return (content.clientWidth - left) / Math.max(width, node.scrollWidth);
  };
  const fit = (node) => {
    if (scaleOf(node) > 0.99) return;
    node.classList.add('fit-wrap');
    if (!node.matches('table, svg')) [...node.children].forEach(fit);
    // Before it gets too small to read, its words break.
    if (scaleOf(node) < 0.6) node.classList.add('fit-break');
    if (scaleOf(node) > 0.99) return;
    // What begins in the middle is left to its parent, so that columns stay equally large.
    const begin = node.getBoundingClientRect().left / content.clientWidth;
    if (begin > (node.parentNode === content ? 0.7 : 0.25)) return;
    // Its parts aren't drawn smaller twice.
    for (const part of node.querySelectorAll('.fit-scale')) part.classList.remove('fit-scale');
    const scale = scaleOf(node);
    node.style.setProperty('--fit', scale);
    node.style.setProperty('--fit-margin', (scale - 1) * node.getBoundingClientRect().height + 'px');
    node.classList.add('fit-scale');
  };
  const reportHeight = () => {
    // The width may have changed.
    for (const node of content.querySelectorAll('.fit-wrap')) node.classList.remove('fit-wrap', 'fit-break', 'fit-scale');
    [...content.children].forEach(fit);
    const height = String(Math.ceil(document.body.getBoundingClientRect().height));
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(height);
    else parent.postMessage(height, '*');
  };
  window.receiveMessage = reportHeight;
  // In a browser the app can only ask by a message.
  addEventListener('message', reportHeight);
  content.append(parseHtml(${toScript(content)}, 'iframe'));
  // The frame grows with its content, so heights in vh, which are parts of the frame's, become parts of the screen's.
  const inPixels = (css) =>
    css.replace(/([\\s:,(*]-?)([0-9.]+)[sld]?v(?:h|b|max)\\b/gi, (_, start, part) => start + (part * screen.height) / 100 + 'px');
  for (const node of content.querySelectorAll('style')) node.textContent = inPixels(node.textContent);
  for (const node of content.querySelectorAll('[style]')) node.style.cssText = inPixels(node.style.cssText);
  new ResizeObserver(reportHeight).observe(document.body);
</script></body></html>`;

/** A native web view of height 0 may never lay out its page. */
const MIN_HEIGHT = 1;

interface Props {
  /**
   * Reaches the page as a JavaScript string and is parsed there, not written into the page's
   * markup. Its heights in vh are converted first: on a screen 800 high, 50vh becomes 400px. Left
   * as parts of the frame's height, they would grow with every report.
   */
  content: string;
  /**
   * The background of both the page and the frame, not the colour of the text.
   */
  color?: string;
  /** Font size. */
  size?: number;
  /** Called once the page has loaded and has its height. */
  onLoadEnd?: () => void;
}

/** HTML from the server, as high as its content. */
export function AutoHeightWebView({ content, color = 'transparent', size = 15, onLoadEnd }: Props) {
  // Reports already allow for content drawn smaller. On a page 300 wide, a table that still needs
  // 400 after wrapping gets the scale 0.75; if it is 200 high, its bottom margin becomes -50px, so
  // that it counts as 150.
  const [height, setHeight] = useState(MIN_HEIGHT);
  // Needed to send the page a message from `onLoad`.
  const frame = useRef<WebPage>(null);
  // A ref, because it only steers `onMessage` and needs no render. It is never reset, so
  // `onLoadEnd` runs again with each later numeric report and must bear being repeated.
  const isLoaded = useRef(false);
  // Without a video or audio tag in the content there is nothing to operate, so the frame gets
  // `noPointerEvents`.
  return (
    <WebFrame
      ref={frame}
      noScroll
      noPointerEvents={!/<(video|audio)\b/i.test(content)}
      source={{ html: page(content, color, size) }}
      style={{ height, backgroundColor: color }}
      onMessage={(text) => {
        const reported = Number(text);
        // Scripts within the page can post messages too. Text that is no number gives NaN and is
        // dropped: the last height stays, and `onLoadEnd` isn't called.
        if (!Number.isFinite(reported)) return;
        setHeight(Math.max(MIN_HEIGHT, reported));
        // An earlier report, made while pictures may still be missing, sets the height but doesn't
        // count as the end of loading.
        if (isLoaded.current) onLoadEnd?.();
      }}
      onLoad={() => {
        // A page that is not being painted gets no resize callbacks, so ask it.
        frame.current?.send('measure');
        // Set only on loading, so that the answer to the request above can call `onLoadEnd`.
        isLoaded.current = true;
      }}
    />
  );
}
