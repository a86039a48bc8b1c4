const { resolve } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

/** Metro's settings for the gallery and the benchmark: apps in a subfolder that use the project's sources. */
module.exports = (folder) => {
  const config = getDefaultConfig(folder);
  config.watchFolders = [resolve(folder, '..')];
  config.resolver.resolveRequest = (context, name, platform) =>
    context.resolveRequest(context, name.replace(/^@\//, `${resolve(folder, '../src')}/`), platform);
  return config;
};
