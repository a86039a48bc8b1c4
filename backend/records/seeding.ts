import { DAY, formatTime } from '../core/time';

/** The addresses of cover pictures, from their names separated by spaces. */
export const covers = (names: string) =>
  names
    .split(' ')
    .filter(Boolean)
    .map((name) => `/media/cover/${name}.jpg`);

const VIDEOS = {
  fire: 'kitchen extinguisher fireengine escape gas dormitory',
  road: 'traffic cycling bus truck wetroad',
  pulse: 'health firstaid choking bandage heat',
  quake: 'earthquake',
};

/** The address of the sample video that best fits a cover. */
export function videoFor(cover: string) {
  const [name = 'sample'] =
    Object.entries(VIDEOS).find(([, fitting]) => fitting.split(' ').includes(cover)) ?? [];
  return `/media/video/${name}.mp4`;
}

/** The sound track of that video. */
export const audioFor = (cover: string) =>
  videoFor(cover).replace('/video/', '/audio/').replace('.mp4', '.mp3');

/** A number in the range that looks random but depends only on the id. */
export function stableNumber(id: string, from: number, to: number) {
  let hash = 7;
  for (const char of id) hash = (Math.imul(hash, 31) + char.charCodeAt(0)) >>> 0;
  return from + ((Math.imul(hash, 0x9e3779b1) >>> 8) % (to - from));
}

/** A time in the last two years that stays the same for an id throughout a day. */
export const pastTime = (id: string, now: number) => {
  const today = now - (now % DAY);
  return formatTime(today - stableNumber(id, 1, 640) * DAY + stableNumber(`${id} at`, 0, 36_000) * 1000);
};

const PICTURE = /^@(\w+) (.+)$/;

/** The pictures of an article's text (see `htmlOf`), or null when it has none. */
export const picturesOf = (text: string) => {
  const names = text.split('\n').flatMap((line) => PICTURE.exec(line)?.[1] ?? []);
  return names.length ? covers(names.join(' ')) : null;
};

/** Renders an article: "# " is a heading, "- " a bullet, "+ " a numbered step, "@kitchen caption" a picture. */
export function htmlOf(text: string) {
  const rows = text.trim().split('\n').filter(Boolean);
  return rows
    .map((row, i) => {
      const [, name, words] = PICTURE.exec(row) ?? [];
      if (name) {
        return `<p><img src="/media/cover/${name}.jpg" alt="" width="690" height="388"><br><small style="color:#999">${words}</small></p>`;
      }
      const mark = row.slice(0, 2);
      const rest = row.slice(2);
      if (mark === '# ') return `<h3>${rest}</h3>`;
      const list = { '- ': 'ul', '+ ': 'ol' }[mark];
      if (!list) return `<p>${row}</p>`;
      const begins = !rows[i - 1]?.startsWith(mark);
      const ends = !rows[i + 1]?.startsWith(mark);
      return `${begins ? `<${list}>` : ''}<li>${rest}</li>${ends ? `</${list}>` : ''}`;
    })
    .join('');
}
