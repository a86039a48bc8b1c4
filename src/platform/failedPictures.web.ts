// @ts-expect-error The library has no types.
import ImageLoader from 'react-native-web/dist/modules/ImageLoader';
import { connection } from './connection';

/** Loads the icons and backgrounds that have failed again when the connection returns, as no browser does. */
export function reloadFailedPictures() {
  addEventListener('online', connection.returned);

  const failed = new Set<HTMLImageElement>();
  const { load } = ImageLoader;
  ImageLoader.load = (url: string, onLoad: unknown, onError: (event: Event) => void) =>
    load(url, onLoad, (event: Event) => {
      failed.add(event.target as HTMLImageElement);
      onError(event);
    });

  connection.onAnswer((hasReturned) => {
    if (!hasReturned) return;
    for (const image of failed) {
      const { src } = image;
      image.src = src;
    }
    failed.clear();
    // Setting the same value again loads a failed background, and takes a loaded one from the cache.
    for (const { style } of document.querySelectorAll<HTMLElement>('[style*="url("]')) {
      const { backgroundImage } = style;
      style.backgroundImage = '';
      style.backgroundImage = backgroundImage;
    }
  });
}
