/*
 * Builds the page that holds the editable text, with its style, its script and its first content
 * in one string. The script fills `#text` from `initial`, then posts the HTML after each input,
 * and the focus and formats as they change. Commands arrive as a JSON pair of name and value,
 * either through `window.receiveMessage` or as a message from the parent frame. The order in the
 * page matters: the script looks up `#text` as it runs, so it stands after that element, and
 * `SCRIPT` follows the declaration of `initial`, which it reads.
 */
import { OWN_SCRIPT, PARSE_HTML, POLICY, toScript } from '@/components/web/foreignHtml';

/**
 * `html` is given the full height so that a tap below a short text still lands on it and reaches
 * the script's click listener. The placeholder is drawn by `.empty`, a class that `postHtml`
 * switches; it is positioned absolutely to take no room from the text, and it ignores the pointer
 * so that a tap goes through to the text.
 */
const STYLE = `
  html { height: 100%; }
  body { margin: 0; color: #4a4a4a; font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", sans-serif; }
  #text { position: relative; padding: 12px 15px 40px; outline: 0; font-size: 16px; line-height: 1.75; overflow-wrap: break-word; }
  #text.empty::before { position: absolute; color: #ccc; content: attr(aria-placeholder); pointer-events: none; }
  #text > :first-child { margin-top: 0; }
  h1 { margin: 0; font-size: 22px; }
  img, video, iframe, table { max-width: 100%; }
  img { height: auto; border-radius: 6px; vertical-align: bottom; }`;

/**
 * `caret` is a copy of the last selection inside the text, which `format` and `insertPicture`
 * return to when the selection has moved elsewhere. `composition` is undefined until the first
 * composed word, so awaiting it then holds nothing up. A successful `insertHTML` fires `input`,
 * which posts the HTML; the fallback changes the document directly and must call `postHtml`
 * itself. A lone `<div><br></div>` still counts as empty, two sibling lines don't. `formats` keeps
 * the order of `STATES`, which lets the receiver compare lists as strings. Applying `h1` where it
 * is already on turns the block back into a `div`.
 */
const SCRIPT = String.raw`
  const text = document.getElementById('text');
  const selection = getSelection();
  const STATES = ['bold', 'italic', 'underline', 'justifyLeft', 'justifyCenter', 'justifyRight', 'h1'];
  let caret;
  let composition;

  const post = (message) => {
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(JSON.stringify(message));
    else parent.postMessage(JSON.stringify(message), '*');
  };
  const isOn = (name) =>
    name === 'h1' ? document.queryCommandValue('formatBlock') === name : document.queryCommandState(name);
  const postFormats = () => post({ formats: STATES.filter(isOn) });
  const postHtml = () => {
    text.classList.toggle('empty', !text.textContent && !text.querySelector('img, video, audio, iframe, br ~ br, div ~ div'));
    post({ html: text.innerHTML });
  };

  const select = (range) => {
    selection.removeAllRanges();
    selection.addRange(range);
  };
  const endOfText = () => {
    const range = document.createRange();
    range.selectNodeContents(text);
    range.collapse();
    return range;
  };
  const commands = {
    format: (name) => {
      text.focus();
      if (caret && !text.contains(selection.anchorNode)) select(caret);
      if (name === 'h1') document.execCommand('formatBlock', false, isOn(name) ? 'div' : name);
      else document.execCommand(name);
      postFormats();
    },
    insertPicture: async ({ address, style, after = '' }) => {
      // An upload may end while a word is being composed.
      await composition;
      const picture = new Image();
      picture.src = address;
      picture.style = style;
      const html = picture.outerHTML + after;
      // Leaves the focus where it is: the user may have gone elsewhere meanwhile.
      if (!text.contains(selection.anchorNode)) select(caret || endOfText());
      // The command would replace selected text.
      selection.collapseToEnd();
      if (document.execCommand('insertHTML', false, html)) return;
      // A phone may refuse the command while the text doesn't have the focus.
      const place = selection.getRangeAt(0);
      place.insertNode(place.createContextualFragment(html));
      postHtml();
    },
    blur: () => text.blur(),
    scrollToTop: () => scrollTo({ top: 0, behavior: 'smooth' }),
  };
  window.receiveMessage = (message) => {
    const [command, value] = JSON.parse(message);
    commands[command](value);
  };
  addEventListener('message', ({ source, data }) => source === parent && receiveMessage(data));

  document.addEventListener('selectionchange', () => {
    if (!text.contains(selection.anchorNode)) return;
    caret = selection.getRangeAt(0).cloneRange();
    postFormats();
  });
  text.addEventListener('compositionstart', () => {
    composition = new Promise((resolve) => text.addEventListener('compositionend', () => setTimeout(resolve), { once: true }));
  });
  text.addEventListener('input', postHtml);
  text.addEventListener('focus', () => post({ isFocused: true }));
  text.addEventListener('blur', () => post({ isFocused: false }));
  text.addEventListener('drop', (event) => event.preventDefault());
  text.addEventListener('paste', (event) => {
    event.preventDefault();
    document.execCommand('insertText', false, event.clipboardData.getData('text/plain'));
  });
  // A tap below the text continues it.
  document.documentElement.addEventListener('click', ({ target }) => {
    if (text.contains(target)) return;
    text.focus();
    select(endOfText());
  });

  text.setAttribute('aria-placeholder', initial.placeholder);
  text.append(parseHtml(initial.html, 'style, link, form, svg, math'));
  postHtml();`;

/** The editor is a web page, because a native input can't hold inline pictures. */
export const editorPage = (initial: { html: string; placeholder: string }) => `<!doctype html>
<html lang="zh-CN"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1.0, maximum-scale=1.0">
${POLICY}
<style>${STYLE}</style></head>
<body><div id="text" role="textbox" aria-label="正文" aria-multiline="true" enterkeyhint="done" contenteditable></div>
<script ${OWN_SCRIPT}>
  const initial = ${toScript(initial)};${PARSE_HTML}${SCRIPT}
</script></body></html>`;
