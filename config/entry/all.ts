import { HEROES } from '../hero/roster';
import { WEAPONS } from '../hero/weapons';
import { general } from './general';
import { type Entry, type EntrySource, Green, type PlantSource, Purple, makeEntry } from './plant';
import { plants1 } from './plants1';
import { plants2 } from './plants2';
import { plants3 } from './plants3';
import { plants4 } from './plants4';

export const PLANTS: readonly PlantSource[] = [...plants1, ...plants2, ...plants3, ...plants4];

/** Offered only after the institute has found it. */
export const RESEARCHED: readonly EntrySource[] = [
  [33, Purple, '研究成果：所有英雄攻击力+{0}%', 'Research: all heroes hit {0}% harder', [60], { kind: 2, times: 2 }],
  [34, Purple, '研究成果：所有英雄攻击速度+{0}%', 'Research: all heroes attack {0}% faster', [20], { kind: 3 }],
  [35, Purple, '研究成果：立刻获得{0}步', 'Research: {0} more moves right now', [12], { kind: 4, times: 99 }],
  [
    36,
    Purple,
    '研究成果：随机{0}株植物升一阶',
    'Research: {0} random plants grow one stage',
    [7],
    { kind: 6, times: 99 },
  ],
];

function exclusive(hero: number, id: number): Entry[] {
  const more = 60;
  // Its first number names the attribute that must reach the second one; a hundredth of the third is added to the attack.
  const prams = [1, 400, 100 * more];
  const sc = `专属武器共鸣：攻击力达到{1}后，再+${more}`;
  return makeEntry([id, Purple, sc, `At {1} attack or more: +${more} attack`, prams], hero);
}

/** What stands large on its card, such as "+10%": the first number of its text. */
function valueOf([, , sc, , prams]: EntrySource): string {
  const [, sign = '', per = ''] = /([+-]?)\{0\}(%?)/.exec(sc) ?? [];
  return prams?.[0] === undefined ? '' : `${sign || '+'}${prams[0]}${per}`;
}

function all(): ReadonlyMap<number, Entry> {
  const found = new Map<number, Entry>();
  const add = (entries: readonly Entry[]): void => {
    for (const entry of entries) {
      const id = entry.row.skill_id;
      if (found.has(id)) throw new Error(`Two entries have the id ${id}`);
      found.set(id, entry);
    }
  };
  for (const source of general) add(makeEntry(source, 0, valueOf(source)));
  for (const source of RESEARCHED)
    add(makeEntry(source, 0, valueOf(source)).map((entry) => ({ ...entry, row: { ...entry.row, entry_source: 1 } })));
  for (const plant of PLANTS) {
    const hero = HEROES.find((one) => one.id === plant.hero);
    if (hero === undefined) throw new Error(`No hero ${plant.hero}`);
    const prefix = { sc: `${hero.sc}：`, en: `${hero.en}: ` };
    for (const source of [...plant.own, ...(plant.hidden ?? []), ...plant.genes])
      add(makeEntry(source, plant.hero, undefined, prefix));
  }
  for (const [hero, id] of WEAPONS) add(exclusive(hero, id));
  return found;
}

/** Every entry that means something, by id. */
export const ENTRIES = all();

/** A place that no entry takes; it keeps the later ones at their ids and is never offered. */
const free = makeEntry([0, Green, '尚未长成', 'Not grown yet']);

/** The table: an entry's id is its place there. */
export function entryRows(): Entry['row'][] {
  const [gap] = free;
  if (gap === undefined) throw new Error('No row for gaps');
  return Array.from({ length: Math.max(...ENTRIES.keys()) }, (_, i) => {
    const entry = ENTRIES.get(i + 1);
    return entry?.row ?? { ...gap.row, skill_id: i + 1, superposition: 0 };
  });
}
