import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { expect, test } from 'vitest';
import { filesUnder } from '../../../tools/cache';

/** These two are shown on one screen, and may go on needing each other. */
const TOGETHER = ['src/features/genes', 'src/features/heroes'];

/** A folder directly below `features/` or `modes/`; a file that stands there by itself is its own. */
const folderOf = (path: string): string => path.split('/').slice(0, 3).join('/');

test('features build on each other in one direction', () => {
  const needs = new Map<string, Set<string>>();
  for (const file of [...filesUnder('src/features'), ...filesUnder('src/modes')]) {
    const own = folderOf(file);
    const needed = needs.get(own) ?? new Set();
    needs.set(own, needed);
    for (const [, path = ''] of readFileSync(file, 'utf8').matchAll(/(?:from|import|import\()\s*'(\.[^']+)'/g)) {
      const folder = folderOf(join(dirname(file), path));
      if (folder !== own && /^src\/(features|modes)\//.test(folder)) needed.add(folder);
    }
  }
  expect(needs.size).toBeGreaterThan(20);

  /** The way from a folder back to itself, if there is one. */
  const circle = (start: string): string[] => {
    const ways = [[start]];
    const seen = new Set<string>();
    for (const way of ways) {
      for (const next of needs.get(way.at(-1) ?? '') ?? []) {
        if (next === start) return way;
        if (seen.has(next)) continue;
        seen.add(next);
        ways.push([...way, next]);
      }
    }
    return [];
  };
  const circles = [...needs.keys()].map(circle).filter((way) => way.length > 0);
  expect(circles.filter((way) => way.some((folder) => !TOGETHER.includes(folder)))).toEqual([]);
});
