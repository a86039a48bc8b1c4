/** Stores want a higher number for each upload: the minutes from 1970 until `expo prebuild` ran. */
module.exports = (config) => {
  const minutes = Math.floor(Date.now() / 60_000);
  return {
    ...config,
    ios: { ...config.ios, buildNumber: String(minutes) },
    android: { ...config.android, versionCode: minutes },
  };
};
