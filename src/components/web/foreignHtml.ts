/** For a page that shows HTML from others: runs only its scripts with this nonce, and loads no other page. */
export const OWN_SCRIPT = 'nonce="own"';
export const POLICY =
  '<meta http-equiv="Content-Security-Policy" content="' +
  "script-src 'nonce-own'; frame-src 'none'; object-src 'none'; form-action 'none'; base-uri 'none'" +
  '">';

/** A value as JavaScript that can't end the script element around it. */
export const toScript = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * The page's function `parseHtml(html, unwanted)`: the nodes of somebody's HTML without scripts, and without the
 * elements of the selector `unwanted`. A policy doesn't stop a `meta` refresh, or a link in a `template`'s shadow root.
 */
export const PARSE_HTML = String.raw`
  // A field named like a property or method of its form hides it, so both are taken from the prototype.
  const attributesOf = Object.getOwnPropertyDescriptor(Element.prototype, 'attributes').get;
  const parseHtml = (html, unwanted) => {
    // Nothing in a template runs or loads.
    const template = document.createElement('template');
    template.innerHTML = html;
    const all = (selector) => template.content.querySelectorAll(selector);
    all('script, noscript, template, meta, base, object, embed, ' + unwanted).forEach((node) => Element.prototype.remove.call(node));
    for (const node of all('*')) {
      for (const { name, value } of [...attributesOf.call(node)]) {
        const isScriptLink = /^(javascript:|vbscript:|data:text)/i.test(value.replace(/[\0- ]/g, ''));
        if (isScriptLink || /^(on|srcdoc)/.test(name)) Element.prototype.removeAttribute.call(node, name);
      }
    }
    return document.importNode(template.content, true);
  };`;
