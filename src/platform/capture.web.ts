import type * as phone from './capture';

/** Pixel ratio of a high-density phone. */
const SCALE = 3;

/** Draws a self-contained copy of the element onto a canvas, through an SVG `foreignObject`. */
export const capture: typeof phone.capture = async (view) => {
  const node = view as unknown as HTMLElement;
  const { offsetWidth: width, offsetHeight: height } = node;
  const copy = node.cloneNode(true) as HTMLElement;
  await Promise.all([copy, ...copy.querySelectorAll<HTMLElement>('*')].map(inlineImages));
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

/** Replaces an element's image URLs with data URLs. */
async function inlineImages(element: HTMLElement) {
  const { backgroundImage } = element.style;
  const [, url] = /^url\("(.*)"\)$/.exec(backgroundImage) ?? [];
  if (url) element.style.backgroundImage = `url("${await toDataUrl(url)}")`;
  if (element instanceof HTMLImageElement) element.src = await toDataUrl(element.src);
}

/** An image whose host forbids cross-origin reads is left blank. */
async function toDataUrl(url: string) {
  try {
    // The cached response may lack the CORS headers.
    const response = await fetch(url).catch(() => fetch(url, { cache: 'reload' }));
    const reader = new FileReader();
    reader.readAsDataURL(await response.blob());
    await new Promise((resolve) => (reader.onload = resolve));
    return reader.result as string;
  } catch {
    return '';
  }
}
