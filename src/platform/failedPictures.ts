/** On a phone, icons are part of the app, and `RemoteImage` loads the others again. */
export const reloadFailedPictures = () => {};
