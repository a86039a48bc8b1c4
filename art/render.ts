// Renders art/table.ts to src/assets and src/base/images.ts.
// Usage: npm run art -- [group/ | group/entry | entry ...] [--sheet file.png]
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { writeContactSheets } from './contactSheet';
import { encode, encodeAppIcon } from './encode';
import { lock } from './lock';
import { logo } from './marks';
import { type Picture, svg } from './shapes';
import { splash } from './splash';

const ASSETS = 'src/assets';

/**
 * Group, then entry names, then picture. A key may hold several names separated by spaces, which
 * then share the picture.
 */
type Table = Record<string, Record<string, Picture>>;
type File = { path: string; picture: Picture; entries: string[] };

/** Entries with the same drawing share one file, named after the first of them. */
function collect(table: Table) {
  // Keyed by the finished SVG text of all frames together, size included, so equal drawings meet
  // even when they stand under different keys or groups. The first entry to arrive decides the
  // path.
  const byDrawing = new Map<string, File>();
  const pathOf = new Map<string, string>();
  for (const [group, drawings] of Object.entries(table))
    for (const [names, picture] of Object.entries(drawings))
      for (const name of names.split(' ')) {
        const entry = `${group}/${name}`;
        if (pathOf.has(entry)) throw new Error(`${entry} is in art/table.ts twice`);
        const drawing = svg(picture, picture.frames.join(''));
        const type = picture.frames.length > 1 ? 'gif' : 'png';
        const file = byDrawing.get(drawing) ?? { path: `${ASSETS}/${entry}.${type}`, picture, entries: [] };
        byDrawing.set(drawing, file);
        file.entries.push(entry);
        pathOf.set(entry, file.path);
      }
  return { files: [...byDrawing.values()], pathOf };
}

function select(files: File[], names: string[]) {
  const selected = names.flatMap((name) => {
    // A name ending in a slash picks a whole group. Otherwise it has to match complete parts of
    // the path: the added slashes let "car" find "stores/car" but not "stores/racecar".
    const matches = (entry: string) =>
      name.endsWith('/') ? entry.startsWith(name) : `/${entry}`.endsWith(`/${name}`);
    const found = files.filter(({ entries }) => entries.some(matches));
    if (!found.length) throw new Error(`${name} is not in art/table.ts`);
    return found;
  });
  // A file that was named twice, say by its group and by its entry, is kept once.
  return [...new Set(selected)];
}

function imagesModule(groups: string[], pathOf: Map<string, string>) {
  const blocks = groups.map((group) => {
    // Entries that share a drawing get the same path here. The generated module lies in src/base,
    // so "src/assets/a/b.png" becomes "../assets/a/b.png".
    const lines = [...pathOf]
      .filter(([entry]) => dirname(entry) === group)
      .map(([entry, path]) => `    ${entry.split('/')[1]}: require('${path.replace('src', '..')}'),\n`);
    return `  ${group}: {\n${lines.join('')}  },\n`;
  });
  return `import type { ImageSourcePropType } from 'react-native';

// Written by \`npm run art\` from art/table.ts.
const files = {
${blocks.join('')}};

type Groups = typeof files;

export const images: { [Group in keyof Groups]: Record<keyof Groups[Group], ImageSourcePropType> } = files;
`;
}

/** Writes only what changed, and by renaming, so that a running bundler never reads half a file. */
async function update(path: string, data: Buffer) {
  if (existsSync(path) && data.equals(await readFile(path))) return;
  await mkdir(dirname(path), { recursive: true });
  // The temporary file lies beside its target, so the rename stays within one file system and
  // replaces the old file in one step.
  await writeFile(`${path}.tmp`, data);
  await rename(`${path}.tmp`, path);
  console.log(`wrote ${path}`);
}

async function removeUnused(groups: string[], files: File[]) {
  const used = new Set(files.map(({ path }) => path));
  // Group folders belong to this program: a file in them that the table does not account for is
  // deleted. Folders not yet created are skipped, as `readdir` would throw. The app icon and the
  // splash picture lie one level higher and are not touched.
  for (const folder of groups.map((group) => `${ASSETS}/${group}`).filter(existsSync))
    for (const name of await readdir(folder))
      if (!used.has(`${folder}/${name}`)) await rm(`${folder}/${name}`);
}

async function render() {
  const { positionals: names, values } = parseArgs({
    allowPositionals: true,
    options: { sheet: { type: 'string', default: 'dist/art-sheet.png' } },
  });
  await lock('dist/art.lock');
  // Loaded under the lock, or a run that waited would write an outdated images.ts.
  const { table } = await import('./table');
  const groups = Object.keys(table);
  const { files, pathOf } = collect(table);
  const selected = names.length ? select(files, names) : files;

  // images.ts lists every entry, so a file that is missing is rendered whether it was named or not.
  const due = files.filter((file) => selected.includes(file) || !existsSync(file.path));
  // Encoding runs side by side. If one picture fails, the error ends the run here, before
  // images.ts is rewritten or old files are removed.
  await Promise.all(due.map(async ({ path, picture }) => update(path, await encode(picture))));
  if (!names.length) {
    await update(`${ASSETS}/app-icon.png`, await encodeAppIcon(logo(1024)));
    await update(`${ASSETS}/splash.png`, await encode(splash));
  }
  await update('src/base/images.ts', Buffer.from(imagesModule(groups, pathOf)));
  // Comes after images.ts is written, so that the module no longer names a file when it
  // disappears.
  await removeUnused(groups, files);

  const sheets = await writeContactSheets(selected, values.sheet);
  console.log(`${selected.length} pictures, shown in ${sheets.join(', ')}`);
}

void render();
