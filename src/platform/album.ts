const library = () => import('expo-media-library');

/** The photo album, to which the app only adds. */
export const album = {
  /** Whether it may; newer phones let every app add pictures of its own. */
  allowed: async () => (await (await library()).getPermissionsAsync(true)).granted,
  /** Lets the system ask the user. */
  ask: async () => (await (await library()).requestPermissionsAsync(true)).granted,
  /** Adds a picture or a video of this device. */
  save: async (path: string) => {
    await (await library()).Asset.create(path);
  },
};
