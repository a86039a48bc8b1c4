/*
 * Installs the packages when the lock file is newer than the last installation and, with `test`,
 * sees to a browser and a Chinese font. It moves to the project root first, because the paths
 * after that are relative.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { findBrowser, requireBrowser } from './browser.mjs';

// node tools/setup.mjs         what the app needs to run
// node tools/setup.mjs test    and what its tests need
process.chdir(fileURLToPath(new URL('..', import.meta.url)));

/**
 * A missing file counts as 0, older than any real one, so a fresh checkout triggers the
 * installation.
 */
const modifiedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);
const run = (command, ...args) => execFileSync(command, args, { stdio: 'inherit' });

// npm writes this file last.
const installed = 'node_modules/.package-lock.json';
if (modifiedAt(installed) < modifiedAt('package-lock.json')) {
  console.log('Installing the packages…');
  run('npm', 'ci', '--no-audit', '--no-fund');
}

const onPath = (name) => process.env.PATH.split(':').some((dir) => existsSync(`${dir}/${name}`));

if (process.argv[2] === 'test') {
  const hasChineseFont = onPath('fc-list') && execFileSync('fc-list', [':lang=zh', 'family']).length > 0;
  // A set `CHROME_PATH` prevents installing Chromium even if it points nowhere; `requireBrowser`
  // then reports the wrong path.
  const missing = [
    ...(findBrowser() || process.env.CHROME_PATH ? [] : ['chromium']),
    ...(hasChineseFont || process.platform !== 'linux' ? [] : ['fonts-noto-cjk']),
  ];
  if (missing.length && process.getuid?.() === 0 && onPath('apt-get')) {
    console.log(`Installing ${missing.join(' and ')}…`);
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...missing);
  } else if (missing.includes('fonts-noto-cjk')) {
    console.log('The tests in a browser need a Chinese font, like fonts-noto-cjk.');
  }
  // A missing browser ends the setup with 1, while a missing font only prints a hint.
  try {
    requireBrowser();
  } catch ({ message }) {
    console.error(message);
    process.exit(1);
  }
}
