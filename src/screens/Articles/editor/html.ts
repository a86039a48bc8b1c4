const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };
const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' ' };

export const decodeEntities = (html: string) =>
  html.replace(/&(?:#(\d{1,6})|(\w+));/g, (entity, code?: string, name = '') =>
    code ? String.fromCodePoint(Number(code)) : Object.hasOwn(ENTITIES, name) ? ENTITIES[name]! : entity,
  );

/** Typed text as one paragraph that shows its line breaks and blanks. */
export function textToHtml(text: string) {
  const escaped = text
    .replace(/[&<>]/g, (sign) => ESCAPES[sign]!)
    .replace(/^ +| {2,}/gm, (blanks) => '&nbsp;'.repeat(blanks.length));
  return `<p>${escaped.replaceAll('\n', '<br>')}</p>`;
}

/** The inverse of `textToHtml`; other markup is dropped. */
export const htmlToText = (html: string) =>
  decodeEntities(
    html
      .replace(/(<\/\w+>)+$/, '')
      .replace(/<br\b[^>]*>|<\/(p|div|li|h\d)>/gi, '\n')
      .replace(/<\/?[a-z][^>]*>/gi, ''),
  );

/** Without text, picture, video, sound or frame. */
export const isBlankHtml = (html: string) =>
  !/<(img|video|audio|iframe)\b/i.test(html) && !htmlToText(html).trim();

/** The address of the first picture; empty when there is none. */
export const firstPicture = (html: string) =>
  decodeEntities(/<img\s(?:[^>]*?\s)?src\s*=\s*(["'])(.*?)\1/i.exec(html)?.[2] ?? '');
