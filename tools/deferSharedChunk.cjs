/**
 * Runs in the browser: a lazy chunk requires modules of the shared one. They are downloaded side by side, but the
 * lazy one runs last: a module that was required before what it needs stays broken.
 */
const loadWithShared = (path) => `
{
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = (chunk) => {
    document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href: chunk }));
    return load(${JSON.stringify(path)}).then(() => load(chunk));
  };
}`;

const EXPO_HAS_CHANGED =
  'Expo now splits the web app in another way, so tools/deferSharedChunk.cjs has no effect and the first download would grow by a third. Adapt it to @expo/metro-config/build/serializer/serializeChunks.js.';

/**
 * Expo's web export collects every module that two lazy screens use in one chunk, and loads that before the app
 * starts. With this config it is loaded with the first lazy screen instead, so the start doesn't pay for it.
 */
exports.deferSharedChunk = (config) => {
  const serialize = config.serializer.customSerializer;
  const serializeDeferred = async (...args) => {
    const output = await serialize(...args);
    const { dev, platform } = args[2].transformOptions;
    if (dev || ['ios', 'android'].includes(platform)) return output;
    const { artifacts = [] } = output;
    const shared = artifacts.find(({ filename }) => filename.includes('/__common-'));
    const entry = artifacts.find(({ metadata }) => shared && metadata.requires?.includes(shared.filename));
    const hasLazyChunks = artifacts.some(({ metadata }) => metadata.isAsync);
    if (!hasLazyChunks || !entry?.source.includes('__loadBundleAsync')) throw new Error(EXPO_HAS_CHANGED);
    shared.metadata.isAsync = true;
    entry.source += loadWithShared(`/${shared.filename}`);
    // The entry now names the shared chunk, so a cached copy must not outlive it.
    entry.filename = entry.filename.replace(/\.js$/, shared.filename.slice(-11));
    return output;
  };
  // Expo recognises its own serializer by these properties.
  config.serializer.customSerializer = Object.assign(serializeDeferred, serialize);
  return config;
};
