/*
 * Lets single heroes fight slow zombies and checks what their entries change, then compares the
 * tables of all heroes with each other. The fights follow one pattern: place a hero, give the
 * field some entries, wait, and compare the health lost with the hero's attack. Whole multiples of
 * the attack show how many hits landed. Entries can be given before the hero comes or in the
 * middle of a fight, and both ways are used. The last two tests fight nobody and go through
 * heroes, controls, entries and templates.
 */
import { expect, test } from 'vitest';
import { templates } from '../../../art/templates';
import { entry } from '../../../config/entry';
import { HeroId } from '../../../config/ids';
import { SkillRotate } from '../../../src/battle/fight/motions/SkillRotate';
import { HeroSkillId } from '../../../src/battle/heroes/HeroSkillId';
import { HeroCtrlMap } from '../../../src/battle/state/battleClasses';
import { FIGHT_CELL_WIDTH as CELL } from '../../../src/battle/state/BattleConst';
import { BattleState, MonsterObjBuffType as Buff } from '../../../src/battle/state/BattleEnums';
import { stagesOf } from '../../../tools/play/entries';
import { field, wait } from '../../../tools/play/fightField';
import { attack, lost, own, skillsOf, slow } from './plantCases';

test('frost: a hit slows anew instead of more; a freeze chills all around and ends in shards', () => {
  const there = field();
  const hero = there.hero(HeroId.BingShuang);
  const above = slow(there, 400, 700);
  wait(1);
  const slower = above.speedScale;
  // Exactly one attack lost means that one shot has landed, so slower is the effect of a single
  // hit.
  expect([lost(above), above.HasBuff(Buff.JianSu)]).toEqual([attack(hero), true]);
  expect(slower).toBeLessThan(1);
  for (let i = 0; i < 5; i++) {
    wait(1);
    // Further hits land during these seconds. If their slowing multiplied, the scale would fall
    // below that of the first hit.
    expect(above.speedScale).toBeGreaterThanOrEqual(slower);
  }

  own(there, { 54: [100], 57: [2], 58: [], 337: [] });
  // One stands 60 to the side and the other 220; the chill must reach the first and not the
  // second.
  const near = slow(there, 460, 700);
  const far = slow(there, 620, 700);
  const weak = slow(there, 400, 690, attack(hero));
  wait(2);
  expect(weak.IsDied()).toBe(true);
  expect([near.HasBuff(Buff.JianSu), far.HasBuff(Buff.JianSu)]).toEqual([true, false]);
  // Only the shards can have hurt it.
  expect(lost(near) % attack(hero)).toBe(0);
  // Needed beside the remainder, which is 0 for no damage as well.
  expect(lost(near)).toBeGreaterThan(0);
});

test('ember: bolts explode and burn; those for which nobody is near wait, but not for the next fight', () => {
  const there = field();
  const hero = there.hero(HeroId.ErMo);
  const [one, beside] = [slow(there, 400, 560), slow(there, 440, 570)];
  wait(0.8);
  expect([lost(one), lost(beside)]).toEqual([attack(hero), attack(hero)]);

  own(there, { 64: [2, 50], 338: [3], 416: [4], 68: [100], 66: [50] });
  // Frozen for 2.4 seconds, it stays so during the whole wait of 2.
  one.AddBuff({ buffType: Buff.BingDong, time: 2.4 });
  const before = lost(one);
  wait(2);
  expect(one.GetBuffCountByHero(Buff.ZhuoShao, hero)).toBeGreaterThanOrEqual(3);
  expect(skillsOf(there, 'DianRang').length).toBeGreaterThan(0);
  // Four blasts, harder on the frozen one.
  expect(lost(one) - before).toBeGreaterThan(4 * attack(hero) * 1.4);

  for (const monster of [one, beside]) there.dynamic.RemoveMonster(monster);
  // Attacks with nobody on the field, so its bolts have to wait. Leaving the fight and returning
  // must drop them.
  hero.heroCtrl?.Play();
  there.data.battleInfo.SetBattleState(BattleState.SanXiao);
  wait(1);
  there.dynamic.StopAllSkill();
  wait(0.2);
  there.data.battleInfo.SetBattleState(BattleState.Figth);
  // It begins no new attack.
  if (hero.heroCtrl) hero.heroCtrl.IsHeroRest = () => true;
  const late = slow(there, 400, 560);
  wait(0.6);
  // With new attacks held back, any loss here could only come from a bolt kept from before.
  expect(lost(late)).toBe(0);
});

test('slime: blades all around, larger and twice around; stunned zombies with little health fall', () => {
  const there = field();
  own(there, { 72: [2], 73: [50], 417: [30], 76: [] });
  const hero = there.hero(HeroId.ShiLaiMu);
  const near = slow(there, 400, 590);
  wait(0.2);
  const blades = skillsOf(there, 'shilaimu_1');
  // Three blades share the circle evenly: 360 / 3 = 120 degrees apart.
  expect(blades.map((blade) => Math.round(blade.GetEulerAngle()))).toEqual([0, 120, 240]);
  expect(blades.map((blade) => [blade.playNode.scaleX, blade instanceof SkillRotate && blade.rotationValue])).toEqual(
    Array.from({ length: 3 }, () => [1.5, 720]),
  );
  expect(hero.heroCtrl?.attackRange.r).toBe(4.5);
  wait(1.4);
  // 720 degrees are two turns, and each of the three blades hits once a turn: 3 * 2 = 6.
  expect(lost(near)).toBe(6 * attack(hero));

  own(there, { 75: [30] });
  near.hp = near.maxHp * 0.2;
  near.AddBuff({ buffType: Buff.XuanYun, time: 2.4 });
  wait(1.5);
  expect(near.IsDied()).toBe(true);
});

test('slime: a whirl at once when it is learned, then as often as it says; weak zombies take five-fold', () => {
  const there = field();
  const hero = there.hero(HeroId.ShiLaiMu);
  const far = slow(there, 400, 500 + 1.5 * CELL + 30);
  wait(0.2);
  own(there, { 341: [1, 200] });
  hero.heroCtrl?.OnSkillChange();
  const begun: number[] = [];
  // 130 steps are a little over two seconds, enough for a second whirl one second after the first.
  // A whirl is noted at the step where the number of running ones rises.
  for (let step = 0, was = 0; step < 130; step++) {
    wait(1 / 60);
    const now = skillsOf(there, 'JianRenXuanFeng').length;
    if (now > was) begun.push(step);
    was = now;
  }
  expect(begun[0]).toBeLessThan(3);
  // A precision of -0.7 allows a difference of about 2.5 steps, since the limit is half of 10 to
  // the power 0.7.
  expect((begun[1] ?? 0) - (begun[0] ?? 0)).toBeCloseTo(60, -0.7);
  there.dynamic.RemoveMonster(far);

  own(there, { 79: [50] });
  hero.GetSkillAttri().otherValue = 101;
  const weak = slow(there, 400, 590);
  weak.hp = weak.maxHp * 0.4;
  const before = weak.hp;
  wait(2.4);
  expect((before - weak.hp) % attack(hero)).toBe(0);
  expect(before - weak.hp).toBeGreaterThanOrEqual(5 * attack(hero));
});

test('frost mushrooms count their shots together, and a better blizzard may come early', () => {
  const there = field();
  const copies = [there.hero(HeroId.BingDongGu), there.hero(HeroId.BingDongGu)];
  const monster = slow(there, 400, 1000);
  wait(0.05);
  own(there, { 142: [10] });
  const froze: number[] = [];
  const cold = (): boolean => monster.HasBuff(Buff.BingDong) || monster.HasBuff(Buff.JianSu);
  const shoot = (times: number): void => {
    for (let i = 0; i < times; i++) {
      // Cleared before each shot, so that cold tells of this shot alone.
      monster.ClearBuff();
      copies[i % 2]?.heroCtrl?.DefaultSkillAction();
      if (cold()) froze.push(i + 1);
    }
  };
  shoot(20);
  // The copies shoot in turn, so the tenth shot in all is only the fifth of its mushroom. Counted
  // apart, they would freeze at 19 and 20.
  expect(froze).toEqual([10, 20]);
  froze.length = 0;
  shoot(7);
  own(there, { 570: [5] });
  shoot(6);
  // Seven shots were already counted. The better entry lowers the need from 10 to 5, so the very
  // next shot freezes, and then the fifth after it: 1 and 6.
  expect(froze).toEqual([1, 6]);
});

/**
 * Gives a loading function for each path; the modules are loaded only when the test calls them.
 */
const files = import.meta.glob<Record<string, unknown>>('../../../src/battle/heroes/*.ts');

test('each hero has a control of its own, which looks up entries of its own', async () => {
  const rows = entry.public_entry;
  const plants = Object.entries<object>(HeroSkillId);
  for (const [file, load] of Object.entries(files))
    for (const [name, made] of Object.entries(await load()))
      if (/Skill(IdType|Ids)$/.test(name)) plants.push([file, Object(made)]);
  const owners = plants.map(([plant, ids]) => {
    // A numeric enum also maps its numbers back to names; the filter drops those strings.
    const numbers = Object.values<unknown>({ ...ids }).filter((id) => typeof id === 'number');
    // Ids count from 1 and rows from 0, hence id - 1.
    const heroes = new Set(numbers.map((id) => rows[id - 1]?.hero_id));
    // The name stands on both sides so that a failure tells which plant it was.
    expect([plant, heroes.size]).toEqual([plant, 1]);
    return [...heroes][0];
  });
  // Two tables that belong to the same hero would make this set smaller than the list.
  expect(new Set(owners).size).toBe(plants.length);
  const controls = new Set(Object.values(HeroId).map((hero) => HeroCtrlMap.get(hero)));
  expect(controls.size).toBe(Object.values(HeroId).length);
});

test('every skill object that a plant may need has its template', () => {
  const there = field();
  const plants = Object.values(HeroId).flatMap((id) => stagesOf(id).map((stage) => there.hero(id, stage)));
  wait(0.1);
  const missing = plants.flatMap(({ heroCtrl, data }) => {
    if (!heroCtrl) throw new Error(`Hero ${data.hero_id} has no control.`);
    const named = Object.keys(heroCtrl.skillFuncRes ?? {}).map((key) => heroCtrl.skillAssetPath(key));
    // The path of the shot counts only for heroes with a bullet; a null path is passed over below.
    const paths = [data.bullet_res_id ? heroCtrl.shootEffectPath : null, heroCtrl.hitEffectPath, ...named];
    return paths.flatMap((path) => (path === null || path in templates ? [] : [`${path} of hero ${data.hero_id}`]));
  });
  expect([...new Set(missing)], 'they belong in art/plants/').toEqual([]);
});
