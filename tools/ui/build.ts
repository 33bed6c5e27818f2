import { readdirSync, rmSync } from 'node:fs';
import type { PackageFile } from '../../src/uikit/PackageFile';
import { BUILD, filesUnder, hashOf, whenChanged, writeFile } from '../cache';
import { Art, atlases } from './art';
import { Compiler } from './compile';
import { FONTS } from './fonts';
import { LANGS, STRINGS } from './languages';
import { Library } from './library';
import { type Bundle, bundleOf, packagesOf } from './load';
import { Problems } from './problems';
import { Strings } from './strings';
import type { Source } from './words/node';

const OUT = `${BUILD}/assets/resources`;
/** A fault inside a common part is reported where a package uses the part, not in the part's own file. */
const isPart = (at: Source) => at.file.includes('tools/ui/words/');

export interface Compiled {
  packages: PackageFile[];
  strings: Strings;
}

/** Compiles packages, also those with faults, and adds what is wrong in them to `problems`. */
export async function compile(bundle: Bundle, art: Art, problems: Problems): Promise<Compiled> {
  const strings = new Strings();
  const sources = await packagesOf(bundle);
  const library = new Library(sources, art, problems, strings, isPart);
  const compiler = new Compiler(library);
  const packages = sources.map((source) => compiler.compile(source));
  library.checkCircles();
  return { packages, strings };
}

/**
 * Writes all UI packages of the game and the string file of each language; does nothing when no input has changed. Throws
 * with all faults, after it has written what there is: one faulty screen keeps nobody from the others.
 */
async function buildUi(): Promise<void> {
  const problems = new Problems();
  const files = filesUnder('src').filter((file) => file.endsWith('.ui.tsx'));
  const bundle = await bundleOf(files, problems);
  const inputs = [`=${hashOf(bundle.script)}`, 'tools/ui', 'src/uikit/text', 'art/theme.ts', FONTS, ...atlases()];
  await whenChanged('ui', inputs, [`${OUT}/ui`, `${OUT}/localization`], async () => {
    const { packages, strings } = await compile(bundle, new Art(), problems);
    for (const one of packages) writeFile(`${OUT}/ui/${one.name}/${one.name}.json`, JSON.stringify(one));
    for (const lang of LANGS) writeFile(`${OUT}/localization/${STRINGS[lang]}.xml`, strings.write(lang));
    const names = new Set(packages.map((one) => one.name));
    for (const old of readdirSync(`${OUT}/ui`)) if (!names.has(old)) rmSync(`${OUT}/ui/${old}`, { recursive: true });
    problems.check();
  });
  problems.check();
}

/** The name by which the build runs it. */
export const makeUi = buildUi;
