import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const { env, platform } = process;

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** Where Chrome is installed without being on the PATH. */
const FOLDERS = {
  darwin: ['/Applications', `${env.HOME}/Applications`].flatMap((folder) =>
    ['Google Chrome', 'Chromium'].map((name) => `${folder}/${name}.app/Contents/MacOS/${name}`),
  ),
  win32: [env.PROGRAMFILES, env['PROGRAMFILES(X86)'], env.LOCALAPPDATA].map(
    (folder) => `${folder}\\Google\\Chrome\\Application\\chrome.exe`,
  ),
};

/** The path of an installed Chromium or Chrome, if there is one; `CHROME_PATH` overrides the search. */
export function findBrowser() {
  if (env.CHROME_PATH) return existsSync(env.CHROME_PATH) ? env.CHROME_PATH : undefined;
  const onPath = NAMES.flatMap((name) => env.PATH.split(delimiter).map((folder) => join(folder, name)));
  return [...onPath, ...(FOLDERS[platform] ?? [])].find((file) => existsSync(file));
}

export function requireBrowser() {
  const path = findBrowser();
  if (path) return path;
  throw new Error(
    env.CHROME_PATH
      ? `There is no file at CHROME_PATH, ${env.CHROME_PATH}`
      : 'The tests need Chrome or Chromium: install one, or set CHROME_PATH to the path of its program.',
  );
}
