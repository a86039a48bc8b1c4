import type { ImagePickerAsset } from 'expo-image-picker';
import { Platform } from 'react-native';
import { device } from './device';
import type { Picture } from './picture';

export type Source = 'camera' | 'album';

export interface Size {
  width: number;
  height: number;
}

export interface PictureOptions {
  /** In layout units: the result has this ratio, and enough pixels for the densest screens. */
  crop?: Size;
  /** JPEG quality, 0 to 1. */
  quality?: number;
}

/** A video from the album. */
export interface Video {
  path: string;
  name: string;
  /** Bytes, if the device reports them. */
  size?: number;
}

const picker = () => import('expo-image-picker');

const DENSITY = 3;
/** Without a crop. Only the width is limited, so that the text of a long picture stays readable. */
const WIDEST = 1536;

/** The largest centred rectangle of a picture that has this ratio. */
export function centreCrop(picture: Size, ratio: Size) {
  const scale = Math.min(picture.width / ratio.width, picture.height / ratio.height);
  const width = Math.round(ratio.width * scale);
  const height = Math.round(ratio.height * scale);
  const originX = Math.floor((picture.width - width) / 2);
  return { originX, originY: Math.floor((picture.height - height) / 2), width, height };
}

/** The system's cropper exists only on phones, and on iOS only for squares, so the ratio is enforced here. */
async function prepare(
  { uri, mimeType = '' }: ImagePickerAsset,
  { crop, quality = 0.9 }: PictureOptions,
): Promise<Picture> {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  const original = await ImageManipulator.manipulate(uri).renderAsync();
  const area = centreCrop(original, crop ?? original);
  const widest = crop ? crop.width * DENSITY : WIDEST;
  // Transparent parts would turn black in a JPEG. Only a browser can paint them white; a phone keeps them.
  const isBrowser = Platform.OS === 'web';
  const isPng = !isBrowser && /png|gif|webp/.test(mimeType);
  const picture = ImageManipulator.manipulate(uri);
  const cut = isBrowser ? picture.extent({ ...area, backgroundColor: 'white' }) : picture.crop(area);
  const image = await cut.resize({ width: Math.round(Math.min(area.width, widest)) }).renderAsync();
  const saved = await image.saveAsync({
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
    compress: quality,
  });
  return isPng
    ? { path: saved.uri, name: 'picture.png', mime: 'image/png' }
    : { path: saved.uri, name: 'picture.jpg', mime: 'image/jpeg' };
}

/** The camera and the album. Picks resolve to undefined if the user cancels. */
export const mediaPicker = {
  allowed: async (source: Source) => {
    const { getCameraPermissionsAsync, getMediaLibraryPermissionsAsync } = await picker();
    return (await (source === 'camera' ? getCameraPermissionsAsync() : getMediaLibraryPermissionsAsync()))
      .granted;
  },
  /** Shows the system permission prompt. */
  ask: async (source: Source) => {
    const { requestCameraPermissionsAsync: camera, requestMediaLibraryPermissionsAsync: album } =
      await picker();
    return (await (source === 'camera' ? camera() : album())).granted;
  },
  /** `onChosen` runs before the picture is cropped and scaled. */
  picture: async (
    source: Source,
    options: PictureOptions,
    onChosen?: () => void,
  ): Promise<Picture | undefined> => {
    const { launchCameraAsync, launchImageLibraryAsync } = await picker();
    const { crop, quality } = options;
    const { assets } = await (source === 'camera' ? launchCameraAsync : launchImageLibraryAsync)({
      allowsEditing: !!crop && (device.os === 'android' || crop.width === crop.height),
      aspect: crop && [crop.width, crop.height],
    });
    const asset = assets?.[0];
    if (!asset) return undefined;
    onChosen?.();
    // An iPhone's own format can't be shown in most browsers.
    const isHeic = /hei[cf]/.test(asset.mimeType ?? '');
    if (crop || quality || isHeic) return prepare(asset, options);
    return { path: asset.uri, name: asset.fileName ?? undefined, mime: asset.mimeType };
  },
  video: async (): Promise<Video | undefined> => (await import('./videoPicker')).pickVideo(),
};
