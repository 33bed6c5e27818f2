/*
 * Checks the drawn pictures against the config tables, and the names of garden effects against
 * each other. The atlases are flattened into one map from path to picture, which the first two
 * tests share. Each test gathers its offenders in a list and expects it empty, so a failure names
 * them all at once.
 */
import { expect, test } from 'vitest';
import { atlases } from '../../../art/atlases';
import type { Picture } from '../../../art/Picture';
import { subjects } from '../../../art/subjects';
import { ENTRIES } from '../../../config/entry/all';
import { allTexts } from '../../../config/text';

const drawn = new Map<string, Picture>(
  atlases.flatMap((atlas) =>
    Object.entries(atlas.pictures).flatMap(([path, picture]) =>
      [path, ...(picture.also ?? [])].map((name) => [name, picture] as const),
    ),
  ),
);

test('every picture that a table names is drawn', () => {
  const missing = subjects().filter(({ path }) => !drawn.has(path));
  expect(
    missing.map(({ path, of }) => `${path} (${of})`),
    'art/README.md says where to draw them',
  ).toEqual([]);
});

/** All that one sees of it; a zombie is told by its head and its body together. */
const lookOf = (path: string): string =>
  [path, path.replace('zombie/head', 'zombie/body')]
    .map((part) => JSON.stringify({ ...drawn.get(part), also: undefined, size: undefined }))
    .join();

test('no two things of a folder look the same', () => {
  const first = new Map<string, string>();
  const twins: string[] = [];
  for (const { path } of subjects()) {
    // The folder is part of the key, so equal pictures in different folders are no twins.
    const look = path.slice(0, path.lastIndexOf('/')) + lookOf(path);
    const other = first.get(look) ?? path;
    // A path that subjects lists twice meets itself here and is not reported.
    if (other !== path) {
      twins.push(`${other} = ${path}`);
    }
    first.set(look, other);
  }
  expect(twins).toEqual([]);
});

test('no two effects of the garden share a name, in any language', () => {
  const kinds = new Map<string, Set<number>>();
  for (const { row } of ENTRIES.values()) {
    if (row.hero_id) continue;
    const words = allTexts().get(row.name);
    // A missing text becomes an empty name, which is reported below. Entries of one skill_type may
    // share a name.
    for (const name of [words?.sc ?? '', words?.en ?? ''])
      kinds.set(name, (kinds.get(name) ?? new Set()).add(row.skill_type));
  }
  expect([...kinds].filter(([name, { size }]) => name === '' || size > 1)).toEqual([]);
});
