/*
 * Runs the project's checks as shell commands and exits with 1 if any fails. `passes` runs one
 * command and resolves to whether it succeeded; the quick ones run together, and `runLane` then
 * works through each slow lane in turn. All outcomes end up in `results`, from which the last
 * lines derive the counts.
 */
import { spawn } from 'node:child_process';

interface Check {
  name: string;
  command: string;
}

const bundle = (platform: string) => `expo export --platform ${platform} --output-dir dist/${platform}`;

/** These take seconds, and are all that `npm run check` does; the slow checks start only if all of them pass. */
const QUICK: Check[] = [
  { name: 'types', command: 'tsc --noEmit' },
  { name: 'lint', command: 'oxlint --type-aware' },
  { name: 'format', command: 'oxfmt --check .' },
  { name: 'unused code', command: 'knip' },
  { name: 'native settings', command: 'node --import tsx --test plugins/nativeSettings.test.ts' },
];

/** Lanes run side by side; within a lane, a failure skips the remaining checks. */
const SLOW: Check[][] = [
  [{ name: 'tests as iOS', command: 'jest --maxWorkers=40%' }],
  [{ name: 'tests as Android', command: 'TEST_OS=android jest --maxWorkers=40%' }],
  [
    { name: 'web app', command: bundle('web') },
    { name: 'end-to-end tests', command: 'node --import tsx --test --test-concurrency=4 e2e/*.test.ts' },
  ],
  [
    { name: 'React Compiler', command: 'tsx tools/compiler.mts' },
    { name: 'Android bundle', command: bundle('android') },
    { name: 'iOS bundle', command: bundle('ios') },
  ],
];

const lanes = process.argv[2] === 'quick' ? [] : SLOW;

/**
 * Shared by all checks under way: `passes` adds and removes names, and the reminder prints what is
 * left.
 */
const running = new Set<string>();
const reportRunning = () => console.log(`Running: ${[...running].join(', ')}`);

// A developer's `.env` must not change what is tested.
const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };

async function passes({ name, command }: Check) {
  const begin = Date.now();
  running.add(name);
  const child = spawn(command, { shell: true, env });
  // Collected and printed only on failure, so checks that run side by side don't mix their output.
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  // `close` comes after both streams have ended, so `output` is complete. A child killed by a
  // signal gives null, which counts as failed.
  const code = await new Promise((resolve) => child.on('close', resolve));
  running.delete(name);
  const time = `${((Date.now() - begin) / 1000).toFixed(1)} s`;
  console.log(code === 0 ? `✓ ${name} (${time})` : `✗ ${name} (${time}): ${command}\n${output}`);
  return code === 0;
}

const results = await Promise.all(QUICK.map(passes));

async function runLane(lane: Check[]) {
  for (const check of lane) {
    const passed = await passes(check);
    results.push(passed);
    if (!passed) return;
  }
}

if (lanes.length && results.every(Boolean)) {
  const work = lanes.map(runLane);
  reportRunning();
  // The interval would keep the process alive, so the script has to end with `process.exit`.
  setInterval(reportRunning, 60_000);
  await Promise.all(work);
}
const failed = results.filter((passed) => !passed).length;
/**
 * If the web app fails, its end-to-end tests never add a result: 5 + 7 - 11 leaves 1 skipped.
 */
const skipped = QUICK.length + lanes.flat().length - results.length;
console.log(`${results.length - failed} passed, ${failed} failed, ${skipped} skipped`);
process.exit(failed ? 1 : 0);
