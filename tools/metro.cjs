const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** For an app of its own in a folder of this project, which uses the sources beside it. */
module.exports = (folder) => {
  const config = getDefaultConfig(folder);
  config.watchFolders = [resolve(folder, '..')];
  return config;
};
