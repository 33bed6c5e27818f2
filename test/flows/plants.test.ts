/*
 * Puts each hero of the roster through simulated skirmishes: at two stages with and without
 * entries, on the second side of an arena, and in trials with and without an entry. The checks
 * look first at what a fight does and then at what it leaves, comparing the counts of living()
 * with those of a field that saw no fight. The last tests take the plants four at a time through
 * whole battles and expect a save to lead to the same end.
 */
import { describe, expect, test } from 'vitest';
import { ENTRIES, PLANTS } from '../../config/entry/all';
import { HEROES } from '../../config/hero/roster';
import { HeroId } from '../../config/ids';
import { BattleHeroAttriBuff } from '../../src/battle/state/BattleHeroAttriBuff';
import { Time } from '../../src/engine/Time';
import { anyBattle } from '../../tools/play/anyBattle';
import { entriesOf, topStage } from '../../tools/play/entries';
import { differ, neededFor, piecesOf } from '../../tools/play/entryTrials';
import { arena, cellAt, field } from '../../tools/play/fightField';
import { living } from '../../tools/play/living';
import { Skirmish } from '../../tools/play/Skirmish';
import { playingWithoutViews } from '../support/playing';

describe.each(HEROES.map(({ en, id }) => [en, id] as const))('%s', (_, hero) => {
  const top = topStage(hero);
  const all = entriesOf(hero);

  test.each([
    ['at stage 1', 1, []],
    ['at stage 1 with all entries', 1, all],
    ['at its top stage', top, []],
    ['at its top stage with all entries', top, all],
  ])('fights %s, and leaves nothing behind', (__, stage, entries) => {
    const there = field();
    // The zombies' health grows with the cube of the stage, 300 at stage 1 and 2400 at stage 2, so
    // that stronger plants still have something to shoot at.
    const fight = new Skirmish(there, { pieces: piecesOf(hero, stage), entries, hp: 300 * stage ** 3, zombies: 14 });
    fight.run(12);
    const neighbour = there.pieces[3]?.LocalAttriBuff;
    // HuoJu is measured by the harmValue it gives to the piece at index 3, the others by the
    // damage recorded under their own id.
    const done = hero === HeroId.HuoJu ? neighbour?.harmValue : there.battleInfo.attackValueRecord.get(hero);
    expect(done).toBeGreaterThan(0);

    fight.end();
    // Time runs on after the end, so that whatever expires by itself is gone before the checks.
    Time.I.run(4);
    expect(there.dynamic.GetAllSkill()).toEqual([]);
    for (const { LocalAttriBuff } of there.pieces)
      expect([LocalAttriBuff.harmValue, LocalAttriBuff.harmScale, LocalAttriBuff.attackSpeed]).toEqual(
        [0, 0, 0].map((none) => expect.closeTo(none)),
      );
    const afterFight = living();
    // Beside a field whose plants never fought. Spare nodes of the pools are no leftovers.
    const idle = new Skirmish(field(), { pieces: piecesOf(hero, stage), entries, hp: 1, zombies: 0 });
    // The idle field is built with the same pieces and entries and ended the same way, so a
    // difference in the counts can come only from the fighting.
    idle.end();
    const { watchers, timers, delayed, tweens } = living();
    expect(afterFight).toMatchObject({ watchers, timers, delayed, tweens });
  });

  test('on the second side of an arena it fights as alone, and touches nothing of the first', () => {
    const plan = { pieces: piecesOf(hero, 2), entries: all, hp: 900, zombies: 14, afflicted: true };
    const [player, robot] = arena();
    const bystander = player.hero(hero, 0, cellAt(3, 3));
    const zombies = [2, 3, 4].map((column) => player.monster(cellAt(4, column), { speed_min: 2, speed_max: 2 }));
    const fight = new Skirmish(robot, plan);
    // Checked after every second, because an effect that reaches the wrong side and wears off
    // again would not show at the end.
    for (let second = 0; second < 12; second++) {
      fight.run(1);
      expect(zombies.map((one) => [one.hp, one.IsBuffed(), one.damgeScale])).toEqual(
        zombies.map(() => [1000, false, 0]),
      );
      expect(player.dynamic.GetAllSkill()).toEqual([]);
    }
    expect(bystander.buffMap.size).toBe(0);
    expect(player.battleInfo.attackValueRecord.size).toBe(0);
    expect(player.battleInfo.skillAttri.GetHeroAttriBuff(hero)).toEqual(new BattleHeroAttriBuff());

    const first = new Skirmish(arena()[0], plan);
    first.run(12);
    expect(fight.taken).toBeGreaterThan(0);
    // The same plan on the first side must take exactly the same, so the side makes no difference
    // to the outcome.
    expect(fight.taken).toBe(first.taken);
  });

  test('each of its entries changes some fight', () => {
    const rows = [...ENTRIES.values()].map(({ row }) => row).filter((row) => isOffered(hero, row.icon_res_id));
    const idle = rows.filter(({ skill_id, icon_res_id: firstForm }) => {
      const needed = neededFor(skill_id);
      // A later form must do better than the first one, in whose place it is offered.
      return !differ(hero, [...needed, skill_id], firstForm === skill_id ? needed : [...needed, firstForm]);
    });
    // Without this lower bound an empty list of rows would pass the next check.
    expect(rows.length).toBeGreaterThanOrEqual(10);
    expect(idle.map((row) => row.skill_id)).toEqual([]);
  });
});

const isOffered = (hero: number, firstForm: number): boolean => entriesOf(hero).includes(firstForm);

/**
 * The last line-up is filled from the start of the list: ten plants would give three line-ups, the
 * third with plants 8, 9, 0 and 1.
 */
const LINE_UPS = Array.from({ length: Math.ceil(PLANTS.length / 4) }, (_, i) =>
  [0, 1, 2, 3].map((place) => PLANTS[(4 * i + place) % PLANTS.length]?.hero ?? 0),
);

test.each(LINE_UPS)('heroes %i, %i, %i and %i with all entries: a save leads to the same end', async (...heroes) => {
  const [end, again] = await anyBattle(
    { stage: 10, seed: 3, heroes, entries: heroes.flatMap(entriesOf) },
    playingWithoutViews,
  );
  expect(again).toBe(end);
});
