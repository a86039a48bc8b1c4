/** The addresses of pictures by their names. */
export const covers = (names: string) =>
  names
    .split(' ')
    .filter(Boolean)
    .map((name) => `/media/cover/${name}.jpg`);

const FILMS = {
  fire: 'kitchen extinguisher fireengine escape',
  road: 'traffic cycling bus',
  pulse: 'health firstaid',
  quake: 'earthquake',
};

/** The address of the film that goes best with a cover. */
export function film(cover: string) {
  const [name = 'sample'] =
    Object.entries(FILMS).find(([, fitting]) => fitting.split(' ').includes(cover)) ?? [];
  return `/media/video/${name}.mp4`;
}

/** A count that looks grown and is the same at every start. */
export function count(id: string, from: number, to: number) {
  let mixed = 7;
  for (const sign of id) mixed = (Math.imul(mixed, 31) + sign.charCodeAt(0)) >>> 0;
  return from + ((Math.imul(mixed, 0x9e3779b1) >>> 8) % (to - from));
}

const HOUR = 3_600_000;

/** A moment as people in China read it. */
export const timeText = (time: number) =>
  new Date(time + 8 * HOUR).toISOString().slice(0, 19).replace('T', ' ');

const DAY = 24 * HOUR;

/** Some moment of the last two years, the same for the same item on any one day. */
export const dayOf = (id: string) => {
  const today = Date.now() - (Date.now() % DAY);
  return timeText(today - count(id, 1, 640) * DAY + count(`${id} at`, 0, 36_000) * 1000);
};

const PICTURE = /^@(\w+) (.+)$/;

/** The pictures in such a text; none at all are null. */
export const picturesOf = (text: string) => {
  const names = text.split('\n').flatMap((line) => PICTURE.exec(line)?.[1] ?? []);
  return names.length ? covers(names.join(' ')) : null;
};

/** Lines into a page: "# " heads a section, "- " and "+ " list things and steps, "@kitchen …" is a picture. */
export function htmlOf(text: string) {
  const rows = text.trim().split('\n').filter(Boolean);
  return rows
    .map((row, i) => {
      const [, name, words] = PICTURE.exec(row) ?? [];
      if (name) {
        return `<p><img src="/media/cover/${name}.jpg" alt="" width="690" height="388"><br><small style="color:#999">${words}</small></p>`;
      }
      const [mark, rest] = [row.slice(0, 2), row.slice(2)];
      if (mark === '# ') return `<h3>${rest}</h3>`;
      const list = { '- ': 'ul', '+ ': 'ol' }[mark];
      if (!list) return `<p>${row}</p>`;
      const begins = !rows[i - 1]?.startsWith(mark);
      const ends = !rows[i + 1]?.startsWith(mark);
      return `${begins ? `<${list}>` : ''}<li>${rest}</li>${ends ? `</${list}>` : ''}`;
    })
    .join('');
}
