import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { setTimeout } from 'node:timers/promises';

const codeOf = (error: unknown) => (error as NodeJS.ErrnoException).code;

function ownerHasDied(path: string) {
  try {
    // Signal 0 only tests whether the process exists.
    process.kill(Number(readFileSync(path, 'utf8')), 0);
    return false;
  } catch (error) {
    return codeOf(error) === 'ESRCH';
  }
}

/** Waits for the lock file and holds it until this process exits. */
export async function lock(path: string) {
  mkdirSync(dirname(path), { recursive: true });
  for (;;) {
    try {
      writeFileSync(path, String(process.pid), { flag: 'wx' });
      process.on('exit', () => rmSync(path, { force: true }));
      return;
    } catch (error) {
      if (codeOf(error) !== 'EEXIST') throw error;
      if (ownerHasDied(path)) rmSync(path, { force: true });
      else await setTimeout(100);
    }
  }
}
