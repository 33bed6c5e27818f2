import { build } from 'esbuild';
import { BUILD, whenChanged, writeFile } from './cache';

const OUT = `${BUILD}/client`;

/** The game's program. Maps lie beside it; browsers fetch them only when somebody looks for a fault. */
export async function makeClient(): Promise<void> {
  const inputs = ['src', 'package.json', 'package-lock.json', 'tsconfig.json', `${BUILD}/proto`, 'tools/client.ts'];
  await whenChanged('client', inputs, [OUT], async () => {
    const result = await build({
      entryPoints: { game: 'src/main.ts' },
      outdir: OUT,
      bundle: true,
      write: false,
      format: 'esm',
      target: 'es2022',
      minify: true,
      // Classes are found by their names.
      keepNames: true,
      sourcemap: 'external',
      metafile: true,
      logLevel: 'error',
    });
    for (const file of result.outputFiles) writeFile(file.path, file.contents);
    writeFile(`${OUT}/meta.json`, JSON.stringify(result.metafile));
  });
}
