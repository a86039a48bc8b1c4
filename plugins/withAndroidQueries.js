const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => [{ $: { 'android:name': name } }];

/** Since Android 11, `Linking.canOpenURL` only sees apps for the schemes that the manifest declares. */
module.exports = (config, schemes) =>
  withAndroidManifest(config, (mod) => {
    const [queries] = (mod.modResults.manifest.queries ??= [{}]);
    const intents = (queries.intent ??= []);
    for (const scheme of schemes) {
      if (intents.some(({ data }) => data?.[0].$['android:scheme'] === scheme)) continue;
      intents.push({
        action: named('android.intent.action.VIEW'),
        data: [{ $: { 'android:scheme': scheme } }],
      });
    }
    return mod;
  });
