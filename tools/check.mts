import { spawn } from 'node:child_process';

interface Check {
  name: string;
  command: string;
}

const bundle = (platform: string) => `expo export --platform ${platform} --output-dir dist/${platform}`;

/** Cheap ones first; those of one row run side by side. */
const ROWS: Check[][] = [
  [
    { name: 'types', command: 'tsc --noEmit' },
    { name: 'lint', command: 'oxlint --type-aware' },
    { name: 'format', command: 'oxfmt --check .' },
    { name: 'unused code', command: 'knip' },
  ],
  [{ name: 'tests', command: 'jest' }],
  [
    { name: 'web app', command: bundle('web') },
    { name: 'Android bundle', command: bundle('android') },
    { name: 'iOS bundle', command: bundle('ios') },
  ],
  [{ name: 'end-to-end tests', command: 'node --import tsx --test --test-concurrency=4 e2e/*.test.ts' }],
];

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

async function passes({ name, command }: Check) {
  const begin = Date.now();
  const child = spawn(command, { shell: true, env });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  const code = await new Promise((resolve) => child.on('close', resolve));
  const time = `${((Date.now() - begin) / 1000).toFixed(1)} s`;
  console.log(code === 0 ? `✓ ${name} (${time})` : `✗ ${name} (${time}): ${command}\n${output}`);
  return code === 0;
}

const done: boolean[] = [];
for (const row of ROWS) {
  // What follows stands on what came before.
  if (done.every(Boolean)) done.push(...(await Promise.all(row.map(passes))));
}
const failed = done.filter((fine) => !fine).length;
console.log(`${done.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
