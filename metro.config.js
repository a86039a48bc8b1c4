const { getDefaultConfig } = require('expo/metro-config');
const { deferSharedChunk } = require('./tools/deferSharedChunk.cjs');

// Android Studio and Xcode run the first of these commands.
const isPhoneBuild = process.argv.some((one) => ['export:embed', 'run:android', 'run:ios'].includes(one));
if (isPhoneBuild && !process.env.EXPO_PUBLIC_SERVER)
  throw new Error('Name the server in EXPO_PUBLIC_SERVER, best in .env: a phone has none of its own.');

const config = getDefaultConfig(__dirname);
// Settings are inlined into cached modules, so a build would otherwise keep the previous build's server.
config.cacheVersion += Object.entries(process.env)
  .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
  .map(([name, value]) => `${name}=${value}`)
  .sort((a, b) => a.localeCompare(b))
  .join();

module.exports = deferSharedChunk(config);
