/*
 * Reads the app's source text to find the service functions it imports, works out their routes,
 * and checks that each has a handler. It depends on how imports and services are written.
 */
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { handlers } from '.';

const SRC = join(__dirname, '../../src');
const IMPORT = /import \{([^}]*)\} from '@\/services\/(\w+)'/g;
/**
 * `[^']*?` can't cross a quote, so a name is paired with the first path after it.
 */
const SERVICE = /export const (\w+) =[^']*?\b(?:life)?(get|post)\(\s*'([^']+)'/gis;

const read = (file: string) => readFileSync(join(SRC, file), 'utf8');

test('every service function that the app imports has a handler', () => {
  const imported = readdirSync(SRC, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => [...read(file).matchAll(IMPORT)])
    .flatMap(([, names = '', family]) => names.split(',').map((name) => `${family}.ts ${name.trim()}`));
  const routes = readdirSync(join(SRC, 'services')).flatMap((file) =>
    [...read(`services/${file}`).matchAll(SERVICE)]
      .filter(([, name]) => imported.includes(`${file} ${name}`))
      .map(([, , method = '', path]) => `${method.toUpperCase()} ${path}`),
  );
  // Without this, a pattern that matched nothing would let the next check pass on an empty list.
  expect(routes).toContain('POST /api/pay/payInfo');
  expect(routes.filter((route) => !handlers[route])).toEqual([]);
});
