import { existsSync } from 'node:fs';

const { env } = process;

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

/** On a Mac, Chrome is not on the PATH. */
const MAC_APPS = ['/Applications', `${env.HOME}/Applications`].flatMap((folder) =>
  ['Google Chrome', 'Chromium'].map((name) => `${folder}/${name}.app/Contents/MacOS/${name}`),
);

/** The path of an installed Chromium or Chrome, if there is one; `CHROME_PATH` overrides the search. */
export function findBrowser() {
  if (env.CHROME_PATH) return existsSync(env.CHROME_PATH) ? env.CHROME_PATH : undefined;
  const onPath = NAMES.flatMap((name) => env.PATH.split(':').map((folder) => `${folder}/${name}`));
  return [...onPath, ...MAC_APPS].find((file) => existsSync(file));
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
