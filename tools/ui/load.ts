import { build, type BuildFailure } from 'esbuild';
import { createHash } from 'node:crypto';
import { basename, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { BUILD, writeFile } from '../cache';
import type { SourcePackage } from './library';
import type { Problems } from './problems';
import type { UiNode } from './words/node';

/** The packages of some files as one script. */
export interface Bundle {
  files: readonly string[];
  script: string;
}

/**
 * Bundles all packages into one script, so that a component is the same function wherever it is named. A file that cannot
 * be read is told and left out: the others are of use without it.
 */
export async function bundleOf(files: readonly string[], problems: Problems): Promise<Bundle> {
  const lines = files.map((file, i) => `export * as p${i} from ${JSON.stringify(`./${file}`)};`);
  try {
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
      logLevel: 'silent',
    });
    return { files, script: outputFiles.map((file) => file.text).join('') };
  } catch (error) {
    if (!isBuildFailure(error)) throw error;
    const bad = new Set<string>();
    for (const { text, location } of error.errors) {
      const { file = '', line = 0 } = location ?? {};
      problems.add({ file, line }, basename(file, '.ui.tsx'), text);
      bad.add(file);
    }
    const good = files.filter((file) => !bad.has(file));
    if (good.length === files.length) problems.check();
    return bundleOf(good, problems);
  }
}

const isBuildFailure = (error: unknown): error is BuildFailure => error instanceof Error && 'errors' in error;

/** Runs the bundle. A package has the name of its file; each exported function is a component. */
export async function packagesOf({ files, script }: Bundle): Promise<SourcePackage[]> {
  const hash = createHash('sha256').update(script).digest('hex').slice(0, 16);
  const path = resolve(BUILD, 'cache/ui', `${hash}.mjs`);
  writeFile(path, script);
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
