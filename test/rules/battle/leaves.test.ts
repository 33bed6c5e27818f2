/*
 * Fights with each hero that promises a lasting wound and compares the shortest time its hits
 * leave with the promised seconds. A spy on AddBuff collects the times while the real method still
 * runs.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ENTRIES } from '../../../config/entry/all';
import { HEROES } from '../../../config/hero/roster';
import { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import { MonsterObjBuffType as Buff } from '../../../src/battle/state/BattleEnums';
import { entriesOf } from '../../../tools/play/entries';
import { field } from '../../../tools/play/fightField';
import { type Piece, Skirmish } from '../../../tools/play/Skirmish';

const KINDS = {
  burn: [Buff.ZhuoShao],
  bleed: [Buff.LiuXue],
  poison: [Buff.ZhongDu, Buff.FuBai],
  stun: [Buff.XuanYun],
};

// Otherwise the next row would wrap the spy of the last one.
afterEach(() => vi.restoreAllMocks());

const promised = HEROES.flatMap(({ id, en, leaves = {} }) =>
  Object.entries(KINDS).flatMap(([name, kinds]) => {
    const seconds = leaves[name as keyof typeof KINDS];
    return seconds === undefined ? [] : [[en, name, seconds, id, kinds] as const];
  }),
);

test.each(promised)('%s: the %s on its page, %d s, is what its hits leave', (_, __, seconds, hero, kinds) => {
  const times: number[] = [];
  const add = MonsterObj.prototype.AddBuff;
  // A plain function, since an arrow would not receive the monster as this.
  vi.spyOn(MonsterObj.prototype, 'AddBuff').mockImplementation(function (this: MonsterObj, buff) {
    if (buff.hero?.data.hero_id === hero && kinds.includes(buff.buffType)) times.push(buff.time ?? 0);
    return add.call(this, buff);
  });
  for (const id of entriesOf(hero)) {
    const there = field();
    const pieces = [1, 2, 3, 4].map((column): Piece => [hero, 1, 4, column]);
    const fight = new Skirmish(there, { pieces, entries: [...neededFor(id), id], hp: 50_000 });
    for (let second = 0; second < 10; second++) {
      fight.run(1);
      // Some wounds come only to those who bleed already.
      for (const one of there.dynamic.monsters.values()) one.AddBuff({ buffType: Buff.LiuXue, time: 1, p1: 1 });
    }
    fight.end();
  }
  // Without an entry that makes it last longer.
  expect(Math.min(...times)).toBeCloseTo(seconds);
});

function neededFor(id: number): number[] {
  // Puts what an entry needs before it, at any depth; empty parts are dropped, as Number would
  // make them 0. The needs must not form a circle.
  const before = ENTRIES.get(id)?.row.appear.split('|').filter(Boolean).map(Number) ?? [];
  return [...new Set(before.flatMap((one) => [...neededFor(one), one]))];
}
