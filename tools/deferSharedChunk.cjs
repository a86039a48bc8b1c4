/** Runs in the browser: a lazy chunk requires modules of the shared one, so both are loaded, side by side. */
const loadWithShared = (path) => `
{
  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = (chunk) => Promise.all([load(${JSON.stringify(path)}), load(chunk)]);
}`;

/**
 * Expo's web export collects every module that two lazy screens use in one chunk, and loads that before the app
 * starts. With this config it is loaded with the first lazy screen instead, so the start doesn't pay for it.
 */
exports.deferSharedChunk = (config) => {
  const serialize = config.serializer.customSerializer;
  const serializeDeferred = async (...args) => {
    const output = await serialize(...args);
    const shared = output.artifacts?.find(({ filename }) => filename.includes('/__common-'));
    if (!shared) return output;
    const entry = output.artifacts.find(({ metadata }) => metadata.requires?.includes(shared.filename));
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
