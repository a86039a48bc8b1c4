import { useRef, useState } from 'react';
import { WebFrame, type WebPage } from '@/platform/WebFrame';
import { OWN_SCRIPT, PARSE_HTML, POLICY, toScript } from './foreignHtml';

/** Wraps the content in a page that fits pictures to its width, disables links and reports its height. */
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
  img, video, table { max-width: 100%; }
  img { height: auto; border-radius: 6px; vertical-align: bottom; }
</style></head>
<body><div id="content"></div><script ${OWN_SCRIPT}>${PARSE_HTML}
  addEventListener('click', (event) => event.target.closest('a, area') && event.preventDefault(), true);
  const reportHeight = () => {
    const height = String(Math.ceil(document.body.getBoundingClientRect().height));
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(height);
    else parent.postMessage(height, '*');
  };
  window.receiveMessage = reportHeight;
  document.getElementById('content').append(parseHtml(${toScript(content)}, 'iframe'));
  new ResizeObserver(reportHeight).observe(document.body);
</script></body></html>`;

/** A native web view of height 0 may never lay out its page. */
const MIN_HEIGHT = 1;

interface Props {
  content: string;
  color?: string;
  /** Font size. */
  size?: number;
  onLoadEnd?: () => void;
}

/** HTML from the server, as high as its content. */
export function AutoHeightWebView({ content, color = 'transparent', size = 15, onLoadEnd }: Props) {
  const [height, setHeight] = useState(MIN_HEIGHT);
  const frame = useRef<WebPage>(null);
  return (
    <WebFrame
      ref={frame}
      noScroll
      noPointerEvents={!/<(video|audio)\b/i.test(content)}
      source={{ html: page(content, color, size) }}
      style={{ height, backgroundColor: color }}
      onMessage={(text) => {
        const reported = Number(text);
        if (Number.isFinite(reported)) setHeight(Math.max(MIN_HEIGHT, reported));
      }}
      onLoad={() => {
        // A page that is not being painted gets no resize callbacks, so ask it.
        frame.current?.send('measure');
        onLoadEnd?.();
      }}
    />
  );
}
