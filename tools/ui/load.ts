import { createHash } from 'node:crypto';
import { basename, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'esbuild';
import { BUILD, writeFile } from '../cache';
import type { SourcePackage } from './library';
import type { UiNode } from './words/node';

/** All packages in one script, so that a component is the same function wherever it is named. */
export async function bundleOf(files: readonly string[]): Promise<string> {
  const lines = files.map((file, i) => `export * as p${i} from ${JSON.stringify(`./${file}`)};`);
  const { outputFiles } = await build({
    stdin: { contents: lines.join('\n'), resolveDir: process.cwd(), sourcefile: 'packages.ts' },
    bundle: true,
    write: false,
    platform: 'node',
    format: 'esm',
    target: 'node20',
    jsx: 'automatic',
    // Elements then know their file and line.
    jsxDev: true,
    jsxImportSource: '#uic',
    keepNames: true,
    logLevel: 'error',
  });
  return outputFiles.map((file) => file.text).join('');
}

/** Runs the bundle. A package has the name of its file; each exported function is a component. */
export async function packagesOf(files: readonly string[], bundle: string): Promise<SourcePackage[]> {
  const hash = createHash('sha256').update(bundle).digest('hex').slice(0, 16);
  const path = resolve(BUILD, 'cache/ui', `${hash}.mjs`);
  writeFile(path, bundle);
  const modules = (await import(pathToFileURL(path).href)) as Record<string, Record<string, unknown>>;
  return files.map((file, i) => {
    const source: SourcePackage = { name: basename(file, '.ui.tsx'), file, components: new Map() };
    for (const [name, value] of Object.entries(modules[`p${i}`] ?? {})) {
      if (typeof value === 'function') source.components.set(name, value as () => UiNode);
      else if (name === 'sounds') source.sounds = value as Record<string, string>;
    }
    return source;
  });
}
