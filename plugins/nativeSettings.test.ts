/*
 * Checks the native settings that Expo generates from the app config, without building a phone
 * project. The config is read once, when the module loads, and most tests inspect the Android
 * manifest or the iOS property list inside it. One test instead runs the bundler and expects it to
 * refuse. A failure in the initial command stops every test here.
 */
import assert from 'node:assert/strict';
import { execSync } from 'node:child_process';
import { test } from 'node:test';
import type { AndroidConfig, InfoPlist } from 'expo/config-plugins';

// The manifest and Info.plist that `expo prebuild` would generate, before the libraries' own manifests are merged in.
const config = JSON.parse(execSync('npx expo config --type introspect --json').toString());
const { android, ios } = config._internal.modResults;
const { manifest }: AndroidConfig.Manifest.AndroidManifest = android.manifest;
const plist: InfoPlist = ios.infoPlist;

void test('Android asks for no permission beyond those the app needs', () => {
  // Entries marked 'remove' tell the manifest merger to drop a permission, so they are not
  // requests. The prefix is cut off to keep the expected list short.
  const requested = (manifest['uses-permission'] ?? [])
    .filter(({ $ }) => $['tools:node'] !== 'remove')
    .map(({ $ }) => $['android:name'].replace('android.permission.', ''));
  // Compares the whole sorted list, so an extra permission fails just as a missing one does. New
  // entries must go in alphabetical order.
  assert.deepEqual(requested.sort(), [
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'INTERNET',
    'READ_CONTACTS',
    'READ_EXTERNAL_STORAGE',
    'WRITE_EXTERNAL_STORAGE',
  ]);
});

void test('Android keeps the app data out of backups', () => {
  assert.equal(manifest.application?.[0]?.$['android:allowBackup'], 'false');
});

void test('each build for a store has a higher number than the one before', () => {
  // The build number is the count of minutes since the Unix epoch, so a build made an hour later
  // is 60 higher.
  const minutes = Number(plist.CFBundleVersion);
  // Allows five minutes between generating the config and reaching this line.
  assert.ok(Math.abs(minutes - Date.now() / 60_000) < 5);
  assert.equal(config.android.versionCode, minutes);
});

void test('a phone build without a server fails', () => {
  const build = 'npx expo export:embed --platform android --entry-file index.ts --bundle-output dist/none.js';
  // Both settings are needed: the empty value fails the check in metro.config.js, and
  // EXPO_NO_DOTENV stops a local .env file from supplying a server.
  const env = { ...process.env, EXPO_NO_DOTENV: '1', EXPO_PUBLIC_SERVER: '' };
  // With piped output, execSync adds the command's stderr to the error message. The command itself
  // never mentions the variable, so a match has to come from the bundler's own error.
  assert.throws(() => execSync(build, { env, stdio: 'pipe' }), /EXPO_PUBLIC_SERVER/);
});

void test('every iOS permission prompt is in Chinese', () => {
  const prompts = Object.keys(plist).filter((key) => key.endsWith('UsageDescription'));
  // Proves that the filter found something; with an empty list the loop below would pass without
  // checking anything.
  assert.ok(prompts.includes('NSPhotoLibraryAddUsageDescription'));
  for (const key of prompts) assert.match(plist[key] as string, /\p{Script=Han}/u, key);
});

void test('the dialler, SMS and the map apps can be detected', () => {
  // Reads the scheme of the first data element in each intent. Intents without data give
  // undefined, which matches no expected scheme.
  const androidSchemes = manifest.queries
    .flatMap(({ intent = [] }) => intent)
    .map(({ data }) => data?.[0]?.$['android:scheme']);
  for (const scheme of ['https', 'tel', 'smsto', 'amapuri', 'baidumap', 'qqmap'])
    assert.ok(androidSchemes.includes(scheme), scheme);
  // The names differ by platform: SMS is 'smsto' on Android but 'sms' here, and 'amapuri' becomes
  // 'iosamap'.
  for (const scheme of ['tel', 'sms', 'iosamap', 'baidumap', 'qqmap'])
    assert.ok((plist.LSApplicationQueriesSchemes as string[]).includes(scheme), scheme);
});

void test('the app starts upright, since it measures the system bars only once', () => {
  const [activity] = manifest.application?.[0]?.activity ?? [];
  assert.equal(activity?.$['android:screenOrientation'], 'portrait');
  // String joins the list of orientations with commas, so one pattern covers both landscape
  // directions.
  assert.doesNotMatch(String(plist.UISupportedInterfaceOrientations), /Landscape/);
});
