/*
 * Shows server HTML in a web frame that grows to fit it. `page` wraps the content in a document
 * whose script measures it and posts the height as text; the component stores that height and
 * gives it to the frame. The script observes the content and not the window, so pictures that load
 * late are counted, and resizing the frame doesn't start another round by itself.
 */
import { useState } from 'react';
import { WebFrame } from '@/platform/WebFrame';

/** Pictures stay within the text, links are dead, and the page tells how high it is. */
const page = (content: string, color: string, size: number) => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0">
<style>
  body { margin: 0; padding: 0; overflow: hidden; background: ${color}; color: #4a4a4a;
    font: ${size}px/1.75 -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif;
    text-align: justify; overflow-wrap: break-word; }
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
<body><div id="content">${content}</div>
<script>
  addEventListener('click', (event) => event.target.closest('a, area') && event.preventDefault(), true);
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
  /**
   * Must be HTML and not plain text, as it goes into the page unchanged: a bare `<` may start a
   * tag.
   */
  content: string;
  /**
   * Used in the page's CSS and in the frame's style, so it has to be a colour that both
   * understand.
   */
  color?: string;
  /** Of the letters. */
  size?: number;
  /**
   * Follows the frame's load event, not the height message, so it doesn't tell that the final
   * height is set.
   */
  onLoadEnd?: () => void;
}

/** HTML from the server, as high as its content. */
export function AutoHeightWebView({ content, color = 'transparent', size = 15, onLoadEnd }: Props) {
  // Stays 0 until the page reports. Heights arrive rounded up, 120.4 as 121, so that the last line
  // isn't cut.
  const [height, setHeight] = useState(0);
  return (
    <WebFrame
      still
      idle={!/<(video|audio|iframe)\b/i.test(content)}
      source={{ html: page(content, color, size) }}
      style={{ height, backgroundColor: color }}
      onMessage={(text) => setHeight(Number(text) || 0)}
      onLoad={onLoadEnd}
    />
  );
}
