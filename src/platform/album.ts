const library = () => import('expo-media-library');

/** The library adds only what lies on this device. */
async function fetched(address: string) {
  if (!/^https?:/.test(address)) return address;
  const { File, Paths } = await import('expo-file-system');
  const file = await File.downloadFileAsync(address, Paths.cache, { idempotent: true });
  return file.uri;
}

/** The photo album, to which the app only adds. */
export const album = {
  /** Whether it may; newer phones let every app add pictures of its own. */
  allowed: async () => (await (await library()).getPermissionsAsync(true)).granted,
  /** Lets the system ask the user. */
  ask: async () => (await (await library()).requestPermissionsAsync(true)).granted,
  /** Adds a picture or a video. */
  save: async (address: string) => {
    await (await library()).Asset.create(await fetched(address));
  },
};
