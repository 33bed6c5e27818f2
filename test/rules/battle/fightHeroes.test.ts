/*
 * Checks how plants fight: when they attack, how strong they are, what entries and buffs change,
 * and how shots and assets are chosen. Tests build a field, put heroes and monsters on it, run the
 * time and read the hero's control, its attributes or the flying shots. Many monsters get a
 * million hit points or a speed of 1, so that they neither die nor walk away while something else
 * is measured.
 */
import { expect, test } from 'vitest';
import type { HeroObj } from '../../../src/battle/board/HeroObj';
import { H_HuoJuBuff, H_ShiXueBuff } from '../../../src/battle/fight/heroBuffs/boosts';
import { H_SleepBuff } from '../../../src/battle/fight/heroBuffs/pauses';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import { SkillBulletTrack } from '../../../src/battle/fight/motions/SkillBulletTrack';
import { SkillFuncLocker } from '../../../src/battle/fight/SkillFuncLocker';
import { SkillFuncResUnlock } from '../../../src/battle/fight/SkillFuncRes';
import { BattleState, HeroObjBuffType, MonsterObjBuffType } from '../../../src/battle/state/BattleEnums';
import { Templates } from '../../../src/engine/Templates';
import { type Field, field, wait } from '../../../tools/play/fightField';

/** The steps in which a hero attacks. */
function attacks(hero: HeroObj, seconds: number): number[] {
  // The control may be missing, and without it an empty list would look like a hero that merely
  // holds its fire.
  const control = hero.heroCtrl;
  if (!control) throw new Error('It does not fight.');
  const at: number[] = [];
  let step = 0;
  const play = control.Play.bind(control);
  // Wraps Play on this one control: the step is noted and the real attack still happens. The
  // original is bound first, as it would lose its `this` when called on its own.
  control.Play = () => {
    at.push(step);
    play();
  };
  // One round is one sixtieth of a second, so the notes count sixtieths from the start of this
  // call.
  for (; step < seconds * 60; step++) wait(1 / 60);
  return at;
}

const own = ({ data }: Field, ...entries: number[]): void => {
  for (const id of entries) {
    // Entries are keyed by their row of the tables, each owned once. An id without a row is passed
    // over.
    const row = data.GetSkillCfg(id);
    if (row) data.battleInfo.skillListMap.set(row, 1);
  }
};

test('a plant attacks right after its first look around, then at its own pace, at most twice as fast', () => {
  const there = field();
  const hero = there.hero();
  const far = there.monster({ y: 1200 });
  far.speed = 1;
  // `att_speed` is the pause between two attacks in seconds, turned here into steps of a sixtieth.
  const interval = (hero.attriCfg?.att_speed ?? 0) * 60;
  const [first = 0, second = 0] = attacks(hero, 4);
  expect(first).toBeLessThan(4);
  // A precision of -0.5 allows about 1.6 steps of difference, since half of 10 to the power of 0.5
  // is 1.58.
  expect(second - first).toBeCloseTo(interval, -0.5);
  // A bonus of 0.8 would go beyond the limit, so the pause stops at one half.
  hero.GetSkillAttri().attackSpeed = 0.8;
  const [a = 0, b = 0, c = 0] = attacks(hero, 4);
  // Measured between the second and the third attack, because the wait for the second may have
  // begun at the old pace.
  expect(c - b).toBeCloseTo(interval / 2, -0.5);
  expect(b - a).toBeGreaterThan(0);
});

test('it looks only for what it can hurt, and rests between the fights', () => {
  const there = field();
  const hero = there.hero();
  const one = there.monster({ x: 400, y: 1100 }, { hp: 1e6 });
  // Some stand at the gate for a while and send others.
  one.Pause(true);
  expect(attacks(hero, 2)).toEqual([]);
  one.Pause(false);
  wait(0.1);
  // It cannot be hurt for 2.4 seconds, which covers the two seconds watched next. After one second
  // more the buff is over and the hero sees an enemy again.
  one.AddBuff({ buffType: MonsterObjBuffType.WuDi, time: 2.4 });
  expect(attacks(hero, 2)).toEqual([]);
  wait(1);
  expect(hero.heroCtrl?.isMonsterEnter).toBe(true);
  // The enemy is still there, so it is the state alone that stops the attacks.
  there.data.battleInfo.SetBattleState(BattleState.SanXiao);
  expect(attacks(hero, 2)).toEqual([]);
});

test('its attack adds up from its level, its stage and all that strengthens it', () => {
  const { hero, data } = field();
  const one = hero(1, 2);
  wait(1 / 60);
  const base = (one.attriCfg?.att ?? 0) * one.data.coefficients;
  const control = one.heroCtrl;
  expect(control?.attackValue).toBe(Math.floor(base));
  one.GetSkillAttri().harmScale = 0.1;
  data.battleInfo.skillAttri.attackValue = 10;
  one.LocalAttriBuff.harmValue = 5;
  // The fixed bonuses are added first, 10 from the battle and 5 from the hero, then the scale
  // applies and the result is rounded down. A base of 100 would give 115 and then 126.
  expect(control?.attackValue).toBe(Math.floor((base + 15) * 1.1));
  // With 0.5 the result lies halfway between the full attack and the sum without the scale: 120.5
  // for a base of 100.
  expect(control?.CalculateAttackValue(1, 0.5)).toBeCloseTo((Math.floor((base + 15) * 1.1) + base + 15) / 2);
});

test('the thrower’s entries: more shots, that pierce, in several volleys; a kill makes all throwers faster', () => {
  const there = field();
  own(there, 41, 42, 45, 47);
  const hero = there.hero();
  there.monster({ y: 900 }, { hp: 1e6 });
  wait(0.1);
  // Taken from the tables, so the test follows when their numbers change.
  const [shots = 0, pierce = 0, volleys = 0] = [41, 42, 45].map((id) => there.data.GetSkillCfg(id)?.pram1 ?? 0);
  const flying = there.dynamic.GetAllSkill();
  // The shots fan out evenly around straight ahead, ten degrees apart: three would fly at -10, 0
  // and 10.
  expect(flying.map((shot) => Math.round(shot.GetEulerAngle()))).toEqual(
    Array.from({ length: shots }, (_, i) => 10 * (i - (shots - 1) / 2)),
  );
  // A shot's hit points say how many hits it survives, so piercing adds to the one it has anyway.
  expect(flying[0]?.hp).toBe(1 + pierce);
  wait(0.1 * volleys);
  // The list is a live one: fetched during the first volley, it has grown by the later ones.
  expect(flying).toHaveLength(shots * volleys);

  const weak = there.monster({ y: 800 }, { hp: 1 });
  wait(2);
  expect(weak.IsDied()).toBe(true);
  const { pram1 = 0, pram2 = 0 } = there.data.GetSkillCfg(47) ?? {};
  const attri = hero.GetSkillAttri();
  // The first value of the entry is a percentage and the second a time in seconds.
  expect(attri.attackSpeed).toBeCloseTo(pram1 / 100);
  // Merged before the time is up, its bonus still ends.
  hero.heroCtrl?.destroy();
  wait(pram2);
  expect(attri.attackSpeed).toBeCloseTo(0);
});

test('buffs of heroes: two pauses, strengths that add up, and of torches only the best', () => {
  const { hero } = field();
  const one = hero();
  wait(0.1);
  one.AddBuff(H_SleepBuff.CrateData(0.5));
  one.AddBuff({ buffType: HeroObjBuffType.Stop, time: 1 });
  // Each pause counts by itself. The sleep ends after 0.5 seconds and the stop after 1, so one is
  // left at 0.7 and none at 1.2; a plain flag would have been cleared by the first to end.
  expect(one.heroCtrl?.pause_num).toBe(2);
  wait(0.7);
  expect(one.heroCtrl?.pause_num).toBe(1);
  wait(0.5);
  expect(one.heroCtrl?.pause_num).toBe(0);

  for (const p1 of [0.1, 0.2]) one.AddBuff(H_ShiXueBuff.CrateData(9, p1));
  expect(one.LocalAttriBuff.harmScale).toBeCloseTo(0.3);

  // Torches of strength 10 and 20, which also give 0.1 and 0.2 of attack speed. Unlike the
  // strengths above they do not add up.
  const torches = [10, 20].map((p1) => H_HuoJuBuff.CrateData(p1, p1 / 100, one));
  for (const torch of torches) one.AddBuff(torch);
  const { LocalAttriBuff: attri } = one;
  expect([attri.harmValue, attri.attackSpeed]).toEqual([20, 0.2]);
  const [weak, strong] = torches as [H, H];
  // Raising the weaker torch to 30 does not push out the one that counts at the moment. Only when
  // that is removed does the best of the rest take over, with its new value.
  H_HuoJuBuff.FlushAttri(weak, 30, 0.3);
  expect(attri.harmValue).toBe(20);
  one.RemoveBuffByData(strong);
  expect(attri.harmValue).toBe(30);
  one.ClearBuff();
  // The scale was added and taken away in fractions, so a tiny remainder is allowed.
  expect([attri.harmValue, attri.harmScale]).toEqual([0, expect.closeTo(0)]);
});
type H = ReturnType<typeof H_HuoJuBuff.CrateData>;

test('a hero whom a boss took and who becomes another one is there again', () => {
  const one = field().hero();
  // This buff never runs out by itself; SetData has to remove it and show the node again.
  one.AddBuff({ buffType: HeroObjBuffType.WaitDie, time: Infinity });
  expect(one.node.active).toBe(false);
  one.SetData(one.data);
  expect([one.node.active, one.HasBuff(HeroObjBuffType.WaitDie)]).toEqual([true, false]);
});

test('assets change with the stage of the piece', () => {
  const res = SkillFuncResUnlock.Create(7, [
    { stage: 3, resName: 'X' },
    { stage: 5, resName: 'Y' },
  ]);
  // The entry with the highest stage already reached decides: X from 3, Y from 5, and the given
  // name K below the first.
  expect([1, 2, 3, 4, 5, 6].map((stage) => res.nameAt(stage, 'K')).join('')).toBe('KKXXYY');
  expect(res.skillId).toEqual([7]);
});

test('a homing shot finds its target, and another one when that dies', () => {
  const there = field();
  // A skill made for this test. Its key must begin with `skill_asset/`, as the field's `skill`
  // puts that in front of the name.
  Templates.I.add({
    'skill_asset/homing': {
      children: [{ name: 'play', size: [30, 30] }],
      parts: [{ is: 'SkillBulletTrack', playNode: 'play', colliderTrans: 'play' }],
    },
  });
  const by = there.hero(1, 0);
  const all = [there.monster({ x: 250, y: 900 }, { hp: 1e6 }), there.monster({ x: 600, y: 900 }, { hp: 1e6 })];
  for (const one of all) one.speed = 1;
  wait(0.1);
  const locker = new SkillFuncLocker();
  const hits: (MonsterObj | undefined)[] = [];
  const shot = there.skill(
    'homing',
    { y: 300 },
    (event) => hits.push(locker.OnHitEvent(event)),
    (one) => (one.playTime = 4),
  );
  locker.BeginLock(shot);
  // Which monster the shot picks is not fixed here, so the tracked one is sorted to the front.
  const [first, other] = all.sort((one) =>
    shot instanceof SkillBulletTrack && one.node === shot.GetTrackNode() ? -1 : 1,
  );
  wait(0.5);
  // Both targets stand well to the side, at 250 and 600 from a start at 400, so flying straight on
  // would mean that nothing is tracked.
  expect(Math.abs(shot.GetEulerAngle())).toBeGreaterThan(5);
  // Killed on the way; the shot must turn to the survivor within its playTime of 4 seconds.
  first?.ZhanSha(by);
  wait(1.5);
  expect(hits).toContain(other);
  locker.Destroy();
});
