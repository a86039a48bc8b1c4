import { useState } from 'react';
import { WebFrame } from '../platform/WebFrame';

/** Pictures stay within the text, links are dead, and the page tells how high it is. */
const page = (content: string, color: string) => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
  body { margin: 0; padding: 0; overflow: hidden; background: ${color}; color: #4a4a4a;
    font: 15px/1.7 -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif; overflow-wrap: break-word; }
  #content { display: flow-root; }
  img, video, table { max-width: 100%; }
  img { height: auto; }
</style></head>
<body><div id="content">${content}</div>
<script>
  addEventListener('click', (event) => event.preventDefault(), true);
  addEventListener('submit', (event) => event.preventDefault(), true);
  const content = document.getElementById('content');
  const tell = () => {
    const height = String(Math.ceil(content.getBoundingClientRect().height));
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(height);
    else parent.postMessage(height, '*');
  };
  new ResizeObserver(tell).observe(content);
</script></body></html>`;

interface Props {
  content: string;
  color?: string;
  onLoadEnd?: () => void;
}

/** HTML from the server, as high as its content. */
export function AutoHeightWebView({ content, color = 'transparent', onLoadEnd }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <WebFrame
      still
      source={{ html: page(content, color) }}
      style={{ height, backgroundColor: color }}
      onMessage={(text) => setHeight(Number(text) || 0)}
      onLoad={onLoadEnd}
    />
  );
}
