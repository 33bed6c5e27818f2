import { build, type BuildOptions, type Plugin } from 'esbuild';
import { readFile } from 'node:fs/promises';
import { BUILD, whenChanged, writeFile } from './cache';

const OUT = `${BUILD}/client`;

/** From the word `class` to the brace that opens its body. */
const CLASS = /^(?:export )?(?:abstract )?class (\w+)[^;]*? \{(?=\}?$)/gm;

/**
 * Classes are found by their names, so each of ours is told its own. The bundler could keep names, but only those of all
 * functions: that costs a call for each at the start, and for each closure in every frame.
 */
const classNames: Plugin = {
  name: 'class names',
  setup: (bundler) =>
    bundler.onLoad({ filter: /\.ts$/ }, async ({ path }) => ({
      contents: (await readFile(path, 'utf8')).replace(CLASS, "$& static name = '$1';"),
      loader: 'ts',
    })),
};

/** The renderer's own touch events and page elements. We use neither, and they would search the tree at every move. */
const bareRenderer: Plugin = {
  name: 'bare renderer',
  setup(bundler) {
    bundler.onLoad({ filter: /(browser|webworker)All\.mjs$/ }, () => ({ contents: '' }));
  },
};

export const PROGRAM = {
  bundle: true,
  format: 'esm',
  // Safari 16.0 cannot read all of ES2022.
  target: ['es2022', 'safari16'],
  charset: 'utf8',
  minify: true,
  plugins: [classNames, bareRenderer],
  logLevel: 'error',
} satisfies BuildOptions;

/** The game's program. Maps lie beside it; browsers fetch them only when somebody looks for a fault. */
export async function makeClient(): Promise<void> {
  const inputs = [
    'src',
    'package.json',
    'package-lock.json',
    'tsconfig.json',
    `${BUILD}/proto`,
    `${BUILD}/lists`,
    'tools/client.ts',
  ];
  await whenChanged('client', inputs, [OUT], async () => {
    const result = await build({
      ...PROGRAM,
      entryPoints: { game: 'src/main.ts' },
      outdir: OUT,
      write: false,
      sourcemap: 'external',
      metafile: true,
    });
    for (const file of result.outputFiles) writeFile(file.path, file.contents);
    writeFile(`${OUT}/meta.json`, JSON.stringify(result.metafile));
  });
}
