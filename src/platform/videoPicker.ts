import { launchImageLibraryAsync } from 'expo-image-picker';

/** Opens the album's videos; resolves to undefined if the user cancels. */
export async function pickVideo() {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: ['videos'] });
  const asset = assets?.[0];
  return asset && { path: asset.uri, name: asset.fileName ?? asset.uri, size: asset.fileSize };
}
