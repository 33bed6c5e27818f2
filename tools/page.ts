import { build as bundle } from 'esbuild';
import { readFileSync } from 'node:fs';
import { BUILD, writeFile } from './cache';
import { PROGRAM } from './client';

/** Puts a page of its own beside the game's, with a program that may import anything of the project. */
export async function buildPage(name: string, program: string): Promise<void> {
  await bundle({
    ...PROGRAM,
    stdin: { contents: program, resolveDir: '.', loader: 'ts' },
    outfile: `${BUILD}/site/${name}.js`,
    minify: false,
  });
  writeFile(
    `${BUILD}/site/${name}.html`,
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width"><link rel="icon" href="data:,"><style>body{margin:0;overflow:hidden}canvas{position:fixed}</style><canvas></canvas><script type="module" src="${name}.js"></script>`,
  );
}

/** The game's own page with another program, as small as the real one. It exports `start`, as `src/main.ts` does. */
export async function buildGamePage(name: string, entry: string): Promise<void> {
  await bundle({ ...PROGRAM, entryPoints: [entry], outfile: `${BUILD}/site/${name}.js` });
  const page = readFileSync(`${BUILD}/site/index.html`, 'utf8');
  writeFile(`${BUILD}/site/${name}.html`, page.replace(/remote\/main\/\w+\.js\b/g, `${name}.js`));
}
