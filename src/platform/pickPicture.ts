import { launchImageLibraryAsync } from 'expo-image-picker';

/** Lets the user choose a picture of his album; nothing when he changes his mind. */
export async function pickPicture() {
  const { assets } = await launchImageLibraryAsync({ base64: true });
  const picture = assets?.[0];
  return picture && { mime: picture.mimeType ?? 'image/jpeg', base64: picture.base64 ?? '' };
}
