const library = () => import('expo-media-library');

/** The media library only accepts local files. */
async function toLocalFile(uri: string) {
  if (!/^https?:/.test(uri)) return uri;
  const { File, Paths } = await import('expo-file-system');
  const file = await File.downloadFileAsync(uri, Paths.cache, { idempotent: true });
  return file.uri;
}

/** Write-only access to the photo album. */
export const album = {
  /** Whether saving is permitted; newer Android versions always permit it. */
  allowed: async () => (await (await library()).getPermissionsAsync(true)).granted,
  /** Shows the system permission prompt. */
  ask: async () => (await (await library()).requestPermissionsAsync(true)).granted,
  /** Saves a picture or a video. */
  save: async (uri: string) => {
    await (await library()).Asset.create(await toLocalFile(uri));
  },
};
