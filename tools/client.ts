import { build } from 'esbuild';
import { BUILD, whenChanged, writeFile } from './cache';

const OUT = `${BUILD}/client`;

export const PROGRAM = {
  bundle: true,
  format: 'esm',
  target: 'es2022',
  charset: 'utf8',
  minify: true,
  // Classes are found by their names.
  keepNames: true,
  logLevel: 'error',
} as const;

/** The game's program. Maps lie beside it; browsers fetch them only when somebody looks for a fault. */
export async function makeClient(): Promise<void> {
  const inputs = ['src', 'package.json', 'package-lock.json', 'tsconfig.json', `${BUILD}/proto`, 'tools/client.ts'];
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
