import { readFileSync } from 'node:fs';
import { filesUnder, writeFile } from './cache';

const OUT = 'src/views.ts';
/** What makes a class known by its name, or for a component of the common packages. */
const REGISTERS = /^@(BaseView\.registView|widget\()/m;

/** Lists the files whose classes are found by name, since nothing else would bring them into the game. */
export function writeViews(): void {
  const found = filesUnder('src').filter((file) => file.endsWith('.ts') && REGISTERS.test(readFileSync(file, 'utf8')));
  const imports = found.map((file) => `import '${file.replace(/^src/, '.').replace(/\.ts$/, '')}';`).sort();
  writeFile(
    OUT,
    `// Written by the build: every view, and every class of a common component.\n${imports.join('\n')}\n`,
  );
}
