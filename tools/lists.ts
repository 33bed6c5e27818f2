/*
 * Writes modules that import whatever the game looks up by name or number. The sources are read as
 * text and searched with patterns, so none of them has to be loaded for it. Most lists are written
 * anew on each run, while the costlier translation waits for a change.
 */
import { readFileSync } from 'node:fs';
import { traditional } from '../config/traditional';
import { LanguageSC } from '../src/core/text/LanguageSC';
import { BUILD, filesUnder, IMPORTED, whenChanged, writeFile } from './cache';

const OUT = `${BUILD}/lists`;

/**
 * The decorator has to stand directly above an exported class, with nothing but white space
 * between. The g flag is there for matchAll, which throws without it.
 */
const VIEW = /^@BaseView\.registView\s+export class (\w+)/gm;
/**
 * Used with test, so it has no g flag: with one, the pattern would remember its place from one
 * file to the next and miss matches.
 */
const WIDGET = /^@widget\(/m;
const CONTROLLER = /^export class (\w+) extends \w+Ctrl\b/gm;
const FEATURE = /^export const feature\b/m;
const PLANT = /\bregisterHeroControl\(/;

interface Source {
  /** How a list imports the file. */
  readonly path: string;
  readonly text: string;
}

/**
 * Views, controllers, plants and the server's features are found by a name or a number, so no import would bring them
 * into the game. These lists do: `#views`, `#controllers`, `#plants` and `#features`.
 */
export async function writeLists(): Promise<void> {
  const sources = sourcesIn('src');

  const views = classesIn(sources, VIEW);
  const withWidgets = sources.filter(({ text }) => WIDGET.test(text));
  // A file with both a view and a widget is imported once, as importsOf drops repeats. The
  // interface gives each view's name its class as a type.
  write('views', [
    ...importsOf([...views, ...withWidgets]),
    'export interface ViewsByName {',
    ...views.map(({ name, path }) => `  ${name}: import('${path}').${name};`),
    '}',
  ]);

  const controllers = classesIn(sources, CONTROLLER);
  write('controllers', [
    "import '../../src/battle';",
    "import '../../src/modes';",
    ...controllers.map(({ name, path }) => `import { ${name} } from '${path}';`),
    `export const controllers = { ${controllers.map(({ name }) => name).join(', ')} };`,
  ]);

  write('plants', importsOf(sources.filter(({ text }) => PLANT.test(text))));

  const features = sourcesIn('server/features').filter(({ text }) => FEATURE.test(text));
  // Every such file exports the same name, so each gets one by its place: f0, f1 and so on.
  write('features', [
    ...features.map(({ path }, at) => `import { feature as f${at} } from '${path}';`),
    `export const FEATURES = [${features.map((_, at) => `f${at}`).join(', ')}];`,
  ]);

  await whenChanged('traditional', [IMPORTED], [`${OUT}/traditional.ts`], writeTraditional);
}

/** `#traditional`: the texts that the code shows, in traditional Chinese. */
function writeTraditional(): void {
  // The replacer also reaches nested values. Keys stay as they are, so the table keeps its shape.
  const texts = JSON.stringify(LanguageSC, (_, value: unknown) =>
    typeof value === 'string' ? traditional(value) : value,
  );
  write('traditional', [
    "import type { LanguageTable } from '../../src/core/text/LanguageTable';",
    `export const LanguageTC: LanguageTable = ${texts};`,
  ]);
}

function sourcesIn(folder: string): Source[] {
  // The lists lie two folders deep, so src/a/B.ts becomes ../../src/a/B.
  return filesUnder(folder)
    .filter((file) => file.endsWith('.ts'))
    .map((file) => ({ path: `../../${file.replace(/\.ts$/, '')}`, text: readFileSync(file, 'utf8') }));
}

function classesIn(sources: readonly Source[], pattern: RegExp): { name: string; path: string }[] {
  return sources.flatMap(({ path, text }) => [...text.matchAll(pattern)].map(([, name = '']) => ({ name, path })));
}

function importsOf(files: readonly { path: string }[]): string[] {
  // Sorted, so the text doesn't depend on the order in which the files were found.
  return [...new Set(files.map(({ path }) => `import '${path}';`))].sort();
}

function write(name: string, lines: readonly string[]): void {
  writeFile(`${OUT}/${name}.ts`, `// Written by tools/lists.ts.\n${lines.join('\n')}\n`);
}
