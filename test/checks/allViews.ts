import { readFileSync } from 'node:fs';
import { filesUnder } from '../../tools/cache';

/** The name of every view of the game. */
export const ALL_VIEWS = filesUnder('src')
  .filter((file) => file.endsWith('.ts'))
  .flatMap((file) => [...readFileSync(file, 'utf8').matchAll(/^@BaseView\.registView\s+export class (\w+)/gm)])
  .map(([, name = '']) => name);
