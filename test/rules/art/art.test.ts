/*
 * Holds the names used by tables, rigs, effects, clips and source code against the art that
 * exists. The atlases are flattened once, when the module loads, into `drawn` and `pictures`. Most
 * tests then collect the names they want and pass them to `missing`, which returns those without a
 * match, so a failure lists exactly what has to be drawn or renamed. The last two tests look for
 * the opposite trouble: two names with the same drawing, and one name used twice.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { atlases } from '../../../art/atlases';
import { effects } from '../../../art/effects';
import { music } from '../../../art/music';
import { rigs } from '../../../art/rigs';
import { sounds } from '../../../art/sounds';
import { Changjing } from '../../../config/Changjing';
import { entry } from '../../../config/entry';
import { fish } from '../../../config/fish';
import { hero } from '../../../config/hero';
import { debris } from '../../../config/item/debris';
import { fish as fishItems } from '../../../config/item/fish';
import { gene } from '../../../config/item/gene';
import { gift } from '../../../config/item/gift';
import { other } from '../../../config/item/other';
import { random_dna } from '../../../config/item/random_dna';
import { ShowType } from '../../../config/item/row';
import { monster } from '../../../config/monster';
import { AudioTag } from '../../../src/ui/audio/AudioTag';
import { pictureSvg } from '../../../tools/art/draw';

/**
 * A picture without a size of its own takes that of its atlas. The size is kept with it because
 * `pictureSvg` needs width and height.
 */
const drawn = atlases.flatMap((atlas) =>
  Object.entries(atlas.pictures).map(([name, picture]) => ({ name, picture, size: picture.size ?? atlas.size })),
);
/**
 * A picture can be asked for by its own name or by any name in `also`; skins are known under the
 * prefix `skin/`.
 */
const pictures = new Set([
  ...drawn.flatMap(({ name, picture }) => [name, ...(picture.also ?? [])]),
  ...atlases.flatMap((atlas) => (atlas.skins ?? []).map((skin) => `skin/${skin}`)),
]);
/**
 * Names wanted several times are reported once. `there` can be any set of names, so the same check
 * serves pictures, rigs, effects and sounds.
 */
const missing = (wanted: Iterable<string>, there: { has(name: string): boolean } = pictures): string[] =>
  [...new Set(wanted)].filter((name) => !there.has(name));

test('all that the tables show has a picture', () => {
  const items = [debris, fishItems, gene, gift, other, random_dna].flatMap((table) => Object.values(table));
  // The prefix depends on the column: things around the board lie under `adorn/`, road and grid
  // under `cell/`. Arenas differ in that their upper and battle pictures lie under `arena/`.
  const scenes = Changjing.changjing.flatMap((row) => [
    ...[row.up_res_id, row.down_res_id, row.left_res_id, row.right_res_id, row.small_res_id, row.def_id].map(
      (id) => `adorn/${id}`,
    ),
    ...[row.road_id, row.gezi1_id, row.gezi2_id, row.gezi3_id].map((id) => `cell/${id}`),
  ]);
  const arenas = Changjing.changjing_arena.flatMap((row) => [
    ...[`arena/${row.up_res_id}`, `arena/${row.battle_res_id}`, `adorn/${row.down_res_id}`, `adorn/${row.def_id}`],
    ...[row.gezi1_id, row.gezi2_id, row.gezi3_id].map((id) => `cell/${id}`),
  ]);
  // Items shown as hero pieces are left out, and so are public entries whose superposition is not
  // above 0; these rows may name an icon that has no picture.
  expect(
    missing([
      ...[...hero.battle_info, ...hero.hero_att].map((row) => `loader/icon/role/${row.res_id}`),
      ...items.filter((row) => row.show_type !== ShowType.HeroPiece).map((row) => `loader/icon/item/${row.icon_id}`),
      ...entry.public_entry.filter((row) => row.superposition > 0).map((row) => `loader/icon/skill/${row.icon_res_id}`),
      ...entry.other_entry.map((row) => `loader/icon/skill/${row.icon_res_id}`),
      ...[...scenes, ...arenas].map((name) => `loader/scene/${name}`),
    ]),
  ).toEqual([]);
});

test('all that moves has its rig, and all parts of rigs and effects have pictures', () => {
  const models = monster.monster_page.map((row) => `actors/monster/${row.res_id}`);
  const swimmers = fish.fish_info.map((row) => `spine/fish/${row.res_id}`);
  expect(missing([...models, ...swimmers], new Set(Object.keys(rigs.rigs)))).toEqual([]);

  // A row without a bullet or a hit has an empty id. Dropping it keeps the bare prefix
  // `skill_asset/` from being reported as missing.
  const shots = hero.battle_info.flatMap((row) => [row.bullet_res_id, row.bullet_hit_id]).filter(Boolean);
  expect(
    missing(
      shots.map((name) => `skill_asset/${name}`),
      new Set(Object.keys(effects)),
    ),
  ).toEqual([]);

  const parts = Object.values(rigs.models).flatMap((model) => model.parts.flatMap((part) => part.picture ?? []));
  const own = Object.values(rigs.rigs).flatMap((rig) => Object.values(rig.pictures ?? {}));
  // Parts of an effect are of several kinds and not all have a picture, hence the check with `in`
  // before it is read.
  const flying = Object.values(effects).flatMap((effect) =>
    effect.parts.flatMap((part) => ('picture' in part && part.picture ? [part.picture] : [])),
  );
  expect(missing([...parts, ...own, ...flying])).toEqual([]);
  // A part of the kind `figure` points to a rig, so it is looked up among the rigs and not among
  // the pictures.
  const figures = Object.values(effects).flatMap((effect) =>
    effect.parts.flatMap((part) => (part.is === 'figure' ? [part.rig] : [])),
  );
  expect(missing(figures, new Set(Object.keys(rigs.rigs)))).toEqual([]);
});

test('every figure and effect that code names is there', () => {
  // The path is relative to the working directory, so the tests have to run from the root of the
  // project.
  const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.ts'));
  const code = files.map((name) => readFileSync(join('src', name), 'utf8')).join('\n');
  // Finds calls with a plain text in single quotes: ResPath.Spine('a/b') gives a/b. A name put
  // together at run time, or written in other quotes, is not seen here.
  const named = (place: string): string[] =>
    [...code.matchAll(new RegExp(`ResPath\\.${place}\\('([^']+)'\\)`, 'g'))].map(([, name = '']) => name);
  const figures = named('Spine').map((name) => `spine/${name}`);
  // If the helper were renamed, the search would find nothing and the check below would pass on an
  // empty list.
  expect(figures.length).toBeGreaterThan(0);
  expect(missing(figures, new Set(Object.keys(rigs.rigs)))).toEqual([]);
  const shown = named('UIEffect').map((name) => `effect/ui/${name}`);
  // A UI effect may be made either as an effect or as a rig, so both sets of names count.
  expect(missing(shown, new Set([...Object.keys(effects), ...Object.keys(rigs.rigs)]))).toEqual([]);
});

test('every sound that code names can be heard', () => {
  expect(missing(Object.values(AudioTag), new Set([...Object.keys(sounds), ...Object.keys(music)]))).toEqual([]);
});

test('clips move only parts that their rig has', () => {
  for (const [name, model] of Object.entries(rigs.models)) {
    // Built anew for each model, since a clip moves the parts of its own model; a part of the same
    // name in another one does not help.
    const parts = new Set(model.parts.map((part) => part.name));
    const moved = Object.values(model.clips).flatMap((clip) => clip.tracks.map((track) => track.part));
    expect(missing(moved, parts), name).toEqual([]);
  }
});

test.each([
  'loader/icon/item/',
  'loader/icon/role/',
  'loader/icon/skill/',
  'loader/icon/act/',
  'loader/icon/task/',
  'loader/icon/yiwu/',
  'zombie/body',
])('no two of %s look the same', (folder) => {
  const seen = new Map<string, string>();
  const alike: string[] = [];
  for (const { name, picture, size } of drawn.filter((one) => one.name.startsWith(folder))) {
    // Compares the drawn markup as text, size included. Pictures that merely resemble each other
    // but are written differently pass.
    const svg = pictureSvg(picture, ...size);
    const first = seen.get(svg);
    if (first) alike.push(`${first} = ${name}`);
    // Stored even when the drawing was known already, so three alike named a, b and c are reported
    // as "a = b" and "b = c".
    seen.set(svg, name);
  }
  expect(alike).toEqual([]);
});

test('a name stands for one picture', () => {
  // Collected again as a list, because the set `pictures` has already merged the repeats that this
  // test looks for. `indexOf` finds the first place of a name, so each later one is reported.
  const names = drawn.flatMap(({ name, picture }) => [name, ...(picture.also ?? [])]);
  expect(names.filter((name, at) => names.indexOf(name) !== at)).toEqual([]);
});
