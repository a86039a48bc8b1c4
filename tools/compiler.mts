// Fails when React Compiler skips a component or hook, which it does silently in a build.
// Usage: tsx tools/compiler.mts [path prefix ...]
import { readdirSync } from 'node:fs';
import { transformFileSync } from '@babel/core';
import type { LoggerEvent } from 'babel-plugin-react-compiler';

const prefixes = process.argv.slice(2);
/**
 * The lookbehind drops tests and declarations: `src/a.tsx` stays, `src/a.test.tsx` and
 * `src/a.d.ts` go. Prefixes are compared with the path including `src/`.
 */
const files = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .map((path) => `src/${path}`)
  .filter((path) => /(?<!\.test|\.d)\.tsx?$/.test(path))
  .filter((path) => !prefixes.length || prefixes.some((prefix) => path.startsWith(prefix)));

/**
 * A set, so a problem reported twice for the same line prints once.
 */
const problems = new Set<string>();
let compiled = 0;

function logEvent(file: string, event: LoggerEvent) {
  const report = (reason: string, line?: number) => problems.add(`${file}:${line ?? 1} ${reason}`);
  if (event.kind === 'CompileSuccess') compiled++;
  if (event.kind === 'CompileSkip') report(event.reason, event.fnLoc?.start.line);
  if (event.kind === 'PipelineError') report(event.data, event.fnLoc?.start.line);
  if (event.kind === 'CompileError') {
    const location = event.detail.primaryLocation();
    report(
      event.detail.reason,
      (location && typeof location === 'object' ? location : event.fnLoc)?.start.line,
    );
  }
}

for (const file of files) {
  const logger = { logEvent: (_: string, event: LoggerEvent) => logEvent(file, event) };
  // No code is generated; the transform runs only for the events it logs. With `panicThreshold` at
  // `none`, a component that can't be compiled is logged instead of throwing.
  transformFileSync(file, {
    babelrc: false,
    configFile: false,
    code: false,
    parserOpts: { plugins: file.endsWith('x') ? ['typescript', 'jsx'] : ['typescript'] },
    plugins: [['babel-plugin-react-compiler', { target: '19', panicThreshold: 'none', logger }]],
  });
}

for (const problem of problems) console.log(problem);
console.log(`${compiled} components and hooks compiled, ${problems.size} problems`);
// Compiling nothing also fails, for example when a prefix matches no file.
process.exit(problems.size || !compiled ? 1 : 0);
