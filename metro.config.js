const { getDefaultConfig } = require('expo/metro-config');
const { deferSharedChunk } = require('./tools/deferSharedChunk.cjs');

const config = getDefaultConfig(__dirname);
// Settings are inlined into cached modules, so a build would otherwise keep the previous build's server.
config.cacheVersion += Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort((a, b) => a.localeCompare(b))
  .join();

module.exports = deferSharedChunk(config);
