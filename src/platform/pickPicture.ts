import { launchImageLibraryAsync } from 'expo-image-picker';

/** Opens the photo picker; resolves to undefined if the user cancels. */
export async function pickPicture() {
  const { assets } = await launchImageLibraryAsync({ base64: true });
  const picture = assets?.[0];
  return picture && { mime: picture.mimeType ?? 'image/jpeg', base64: picture.base64 ?? '' };
}
