import type * as phone from './capture';

/** Pixels for each unit of layout, as on a good phone. */
const SCALE = 3;

/** A browser draws elements once more as part of a picture, if that holds all they are made of. */
export const capture: typeof phone.capture = async (view) => {
  const node = view as unknown as HTMLElement;
  const { offsetWidth: width, offsetHeight: height } = node;
  const copy = node.cloneNode(true) as HTMLElement;
  await Promise.all([copy, ...copy.querySelectorAll<HTMLElement>('*')].map(packed));
  const rules = [...document.styleSheets].flatMap(({ cssRules }) => [...cssRules]);
  const style = document.createElement('style');
  style.textContent = rules.map(({ cssText }) => cssText).join('\n');
  copy.prepend(style);

  const picture = await load(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width * SCALE}" height="${height * SCALE}" viewBox="0 0 ${width} ${height}">` +
      `<foreignObject width="${width}" height="${height}">${new XMLSerializer().serializeToString(copy)}</foreignObject></svg>`,
  );
  const canvas = document.createElement('canvas');
  canvas.width = picture.width;
  canvas.height = picture.height;
  canvas.getContext('2d')!.drawImage(picture, 0, 0);
  return canvas.toDataURL('image/jpeg', 0.9);
};

async function load(svg: string) {
  const picture = new Image();
  picture.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await picture.decode();
  return picture;
}

/** Puts the pictures of an element into itself. */
async function packed(element: HTMLElement) {
  const { backgroundImage } = element.style;
  const [, url] = /^url\("(.*)"\)$/.exec(backgroundImage) ?? [];
  if (url) element.style.backgroundImage = `url("${await contentOf(url)}")`;
  if (element instanceof HTMLImageElement) element.src = await contentOf(element.src);
}

/** Hosts decide whether their pictures may be read; one that may not be stays empty. */
async function contentOf(url: string) {
  try {
    // What the page itself has loaded may be kept without that permission.
    const answer = await fetch(url).catch(() => fetch(url, { cache: 'reload' }));
    const reader = new FileReader();
    reader.readAsDataURL(await answer.blob());
    await new Promise((resolve) => (reader.onload = resolve));
    return reader.result as string;
  } catch {
    return '';
  }
}
