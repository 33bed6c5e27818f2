/*
 * Checks the life of a monster: its way to the base, pushes, buffs, damage and death. Tests place
 * monsters on a field, run the time and read their position, hit points, buffs or what the scene
 * was told. The usual speed of 60 units a second and the length of the waits are matched, so that
 * a buff is looked at shortly before and after it should end. Objects of dead monsters are used
 * again, so several tests also watch that nothing of the old life is left.
 */
import { expect, test } from 'vitest';
import type { HeroObj } from '../../../src/battle/board/HeroObj';
import { BattleHarmShowIconType } from '../../../src/battle/fight/BattleHarmShowIconType';
import { XuanYunBuff } from '../../../src/battle/fight/monsterBuffs/holds';
import { JiTuiBuff } from '../../../src/battle/fight/monsterBuffs/JiTuiBuff';
import { KongJuBuff } from '../../../src/battle/fight/monsterBuffs/KongJuBuff';
import { YiShangBuff } from '../../../src/battle/fight/monsterBuffs/marks';
import { HuoJuJianSuBuff, RuoHuaSuBuff } from '../../../src/battle/fight/monsterBuffs/strongest';
import { FuBaiBuff, ZuoShaoBuff } from '../../../src/battle/fight/monsterBuffs/wounds';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import { MonterBuff } from '../../../src/battle/fight/MonterBuff';
import { FIGHT_CELL_WIDTH } from '../../../src/battle/state/BattleConst';
import { MonsterObjBuffType } from '../../../src/battle/state/BattleEnums';
import { BattleEventType, MonsterEventType } from '../../../src/battle/state/BattleEvents';
import { PauseReason } from '../../../src/battle/state/BattlePause';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import { Timer } from '../../../src/core/base/Timer';
import { Chance } from '../../../src/engine/Random';
import { Tweens } from '../../../src/engine/Tween';
import { field, HOME, TOP, wait } from '../../../tools/play/fightField';

const { JianSu, BingDong, RuoHua } = MonsterObjBuffType;
/** How far it walks down in some seconds. */
const walk = (monster: MonsterObj, seconds: number): number => {
  // Read before the wait; the result is positive on the way down and would be negative on the way
  // up.
  const { y } = monster.worldPosition;
  wait(seconds);
  return y - monster.worldPosition.y;
};

test('it walks down its column and strikes the base, and nobody gains by it', () => {
  const { monster, told, data, dynamic } = field();
  const one = monster({ x: 100, y: HOME + 120 });
  const { kill_monster } = data.battleInfo;
  expect(one.isMoved).toBe(false);
  // At 60 units a second one second takes it halfway through the 120; the next 1.2 seconds are
  // just enough for the rest.
  wait(1);
  expect(one.worldPosition.x).toBe(100);
  expect(one.worldPosition.y).toBeCloseTo(HOME + 60, -1);
  wait(1.2);
  expect(told).toEqual([`struck ${one.objId}`]);
  // Reaching the base is no kill, so the counter must not move.
  expect(data.battleInfo.kill_monster).toBe(kill_monster);
  expect(dynamic.monsters.size).toBe(0);
});

test.each([
  [1, '4', 5],
  [2, '', 2],
  [3, '2,-1', 1],
  [4, '', 2],
  [5, '', 3],
])('way %i leads to the base', (move_type, param, legs) => {
  const { monster, told } = field();
  // Some ways may draw random numbers, and the seed makes them the same in every run.
  Chance.I.rules.seed(move_type);
  const one = monster({ x: 300, y: 1100 }, { speed_min: 800, speed_max: 800 }, { move_type, param });
  // The list of targets is read after one step, when the monster has begun to move.
  wait(1 / 60);
  expect(one.monsterCtrl.moveFunc?.data.targetPosList).toHaveLength(legs);
  expect(one.monsterCtrl.moveFunc?.data.targetPosList.at(-1)?.pos.y).toBe(HOME);
  wait(12);
  expect(told).toEqual([`struck ${one.objId}`]);
});

test('who overtakes another or is pushed behind it is drawn so', () => {
  const { monster } = field();
  const slow = monster({ y: 900 }, { speed_min: 20, speed_max: 20 });
  const fast = monster({ y: 930 }, { speed_min: 200, speed_max: 200 });
  // The last of the drawn children lies on top. Inactive nodes are left out, as they are not seen.
  const front = (): unknown => slow.node.parent?.drawnChildren.filter(({ active }) => active).at(-1);
  expect(front()).toBe(slow.node);
  // The slow one comes down by 10 to about 890, the fast one by 100 to about 830. The lower one is
  // nearer and is drawn in front.
  wait(0.5);
  expect(front()).toBe(fast.node);
  fast.backYByCell(2);
  wait(0.2);
  expect(front()).toBe(slow.node);
});

test('it stands as long as anybody holds it, also after a push', () => {
  const { monster, hero } = field();
  const by = hero(1, 0);
  const one = monster();
  wait(0.1);
  const held: [number, number][] = [
    [0.5, 1],
    [1, 2],
  ];
  for (const [time] of held)
    one.AddBuff({ buffType: time < 1 ? BingDong : MonsterObjBuffType.XuanYun, time, hero: by });
  const { y } = one.worldPosition;
  one.AddBuff(JiTuiBuff.CreateData(by));
  wait(0.2);
  // The push works although the monster is held, by one cell and without any walking mixed in.
  expect(one.worldPosition.y - y).toBeCloseTo(FIGHT_CELL_WIDTH, 3);
  // From 0.2 to 0.8 seconds: the freeze ends in between, but the stun still holds it.
  expect(walk(one, 0.6)).toBe(0);
  // From 0.8 to 1.4 seconds: free again after 1, so it walks for about 0.4 seconds or 24 units.
  expect(walk(one, 0.6)).toBeGreaterThan(10);

  // Held, pushed and let go in the middle of the push.
  one.Pause(true);
  one.backYByCell(1, 400);
  wait(0.05);
  // The hold ends while the push is still going on. Afterwards it must walk at its plain pace, 30
  // units in half a second.
  one.Pause(false);
  wait(0.3);
  expect(walk(one, 0.5)).toBeCloseTo(30, 0);
});

test('a push ends above the scene, and never at the base', () => {
  const { monster } = field();
  const low = monster({ y: HOME + 100 });
  const high = monster({ y: TOP });
  wait(0.1);
  const { y } = low.worldPosition;
  // This push would carry it past the base, 100 units below. It may not: what it covers in 0.1
  // seconds is its own walk of about 6.
  low.backY(-150);
  high.backYByCell(5);
  wait(0.1);
  expect(y - low.worldPosition.y).toBeLessThan(10);
  expect(high.worldPosition.y).toBeGreaterThan(TOP + 60);
  // Five cells are cut off at a height that lies 60 to 70 above the top.
  expect(high.worldPosition.y).toBeLessThanOrEqual(TOP + 70);
});

test('slows add up to a tenth of the pace and pass; the strongest weakness counts', () => {
  const { monster, hero } = field();
  const by = hero(1, 0);
  const one = monster();
  wait(0.1);
  const slow = (time: number, p1: number) => one.AddBuff({ buffType: JianSu, time, p1, hero: by });
  slow(1, 0.3);
  slow(2, 0.3);
  // Two slows of 0.3 leave 0.4 of the pace. A third of 0.9 would bring it below zero, so it stops
  // at 0.1.
  expect(one.speedScale).toBeCloseTo(0.4);
  slow(1, 0.9);
  expect(one.speedScale).toBe(0.1);
  wait(1.2);
  // The two slows of one second are over, the one of two seconds is left.
  expect(one.speedScale).toBeCloseTo(0.7);
  wait(1);
  expect(one.speedScale).toBeCloseTo(1);

  one.AddBuff(RuoHuaSuBuff.CreateData(by, 2, 30));
  one.AddBuff(RuoHuaSuBuff.CreateData(by, 1, 50));
  // Weaknesses do not add up: 50 percent of an attack of 10 leaves 5. When that ends, the 30 that
  // ran beneath it shows and leaves 7.
  expect(one.attackHarm).toBeCloseTo(5);
  wait(1.2);
  expect(one.attackHarm).toBeCloseTo(7);
  wait(1);
  expect(one.attackHarm).toBeCloseTo(10);

  const torch = hero(1, 0);
  HuoJuJianSuBuff.FlushData(one, by, 20);
  // One slow is kept for each torch and the strongest counts: 35 beats 20, then the first torch
  // renewed at 40 beats 35, and without it 35 counts again.
  HuoJuJianSuBuff.FlushData(one, torch, 35);
  expect(one.speedScale).toBeCloseTo(0.65);
  HuoJuJianSuBuff.FlushData(one, by, 40);
  expect(one.speedScale).toBeCloseTo(0.6);
  one.RemoveBuffByHero(by, MonsterObjBuffType.HuoJuJianSu);
  expect(one.speedScale).toBeCloseTo(0.65);
});

test('heroes of a kind renew their slow; it never piles up, however strong the next one is', () => {
  const { monster, hero } = field();
  const one = monster();
  wait(0.1);
  one.RenewBuff({ buffType: JianSu, time: 1, p1: 0.2, hero: hero(2, 0) });
  wait(0.6);
  one.RenewBuff({ buffType: JianSu, time: 1, p1: 0.5, hero: hero(2, 0) });
  // 0.5 and not 0.3, because the second hero's slow takes the place of the first instead of being
  // added.
  expect(one.speedScale).toBeCloseTo(0.5);
  wait(0.6);
  // 1.2 seconds after the first slow, whose end at 1 must not cut the renewed one short; that one
  // lasts until 1.6.
  expect(one.speedScale).toBeCloseTo(0.5);
  wait(0.6);
  expect(one.speedScale).toBeCloseTo(1);
});

test('a buff lasts 2.5 seconds at most, less for who resists it, and counts the battle’s time', () => {
  const { monster, data } = field();
  // Resistance is given in ten-thousandths for each kind: 5000 halves the time of a slow, 10000
  // keeps a freeze off altogether.
  const one = monster({}, { control_def: `${JianSu},5000|${BingDong},10000` });
  one.AddBuff({ buffType: RuoHua, p1: 0.5 });
  expect(one.IsBuffed()).toBe(false);
  wait(0.1);
  one.AddBuff({ buffType: BingDong, time: 2 });
  one.AddBuff({ buffType: JianSu, time: 2, p1: 0.5 });
  one.AddBuff({ buffType: RuoHua, time: 9, p1: 0.5 });
  expect([...one.buffs.kinds()]).toEqual([JianSu, RuoHua]);
  // The slow of two seconds was halved to one and has just ended.
  wait(1.15);
  expect([...one.buffs.kinds()]).toEqual([RuoHua]);
  // Three seconds pass while the battle is paused, more than the buff has left, and none of them
  // count.
  data.battleInfo.pause.hold(PauseReason.RoundEnd);
  wait(3);
  expect(one.HasBuff(RuoHua)).toBe(true);
  data.battleInfo.pause.release(PauseReason.RoundEnd);
  // At triple speed 0.8 seconds count as 2.4. With the 1.15 from before that passes the limit of
  // 2.5, which cut the 9 seconds asked for; at normal speed it would be 1.95 and the buff still
  // there.
  data.battleInfo.globalTimeScaleShow = 3;
  wait(0.8);
  expect(one.HasBuff(RuoHua)).toBe(false);
});

test('wounds hurt again and again, twice as often for two of them', () => {
  const { monster, hero } = field();
  const by = hero(1, 0);
  const lost = (entries: Parameters<MonsterObj['AddBuff']>[0][]): number => {
    const one = monster({}, { hp: 10000 });
    wait(0.1);
    for (const entry of entries) one.AddBuff(entry);
    // Longer than the longest buff, so that every hit has fallen.
    wait(2.7);
    return one.maxHp - one.hp;
  };
  // Hits every half second make four within the buff's time. Two wounds at the default pace below
  // reach the same sum with two hits each.
  expect(lost([ZuoShaoBuff.CreateData(by, 2.5, 100, 0.5)])).toBe(400);
  expect(lost([ZuoShaoBuff.CreateData(by, 2.5, 100), ZuoShaoBuff.CreateData(by, 2.5, 100)])).toBe(400);
  // Corrosion makes its own damage greater, too.
  expect(lost([FuBaiBuff.CrateData(by, 2.5, 100, 50)])).toBe(300);
  // Without a hero to answer for it a wound does no damage.
  expect(lost([{ ...ZuoShaoBuff.CreateData(by, 2.5, 100), hero: undefined }])).toBe(0);
});

test('fear sends it up in a zigzag, and it comes back when the last one ends', () => {
  const { monster, hero } = field();
  // It starts 60 below the top, and a second later it must be higher than it was.
  const one = monster({ x: 300, y: TOP - 60 });
  wait(0.1);
  one.AddBuff(KongJuBuff.CrateData(hero(1, 0), 2.4));
  wait(1);
  expect(one.worldPosition.y).toBeGreaterThan(TOP - 50);
  wait(1.6);
  const { x } = one.worldPosition;
  // The fear has ended at 2.4 seconds. The zigzag may have moved it sideways, and from here it
  // goes straight down at its old pace, without returning to its column.
  expect(x).toBeGreaterThanOrEqual(300);
  expect(walk(one, 1)).toBeCloseTo(60, 0);
  expect(one.worldPosition.x).toBe(x);
});

const luck = (by: HeroObj, baoji: number, scale: number, zhongji: number): void =>
  void Object.assign(by.battleInfo.skillAttri, { baoji, baojiScale: scale - 1.5, zhongji });

// Each hit starts from 100. Armour of 3000 takes 30 percent off; broken by 40 it falls to -10 and
// the hit grows to 110. With both chances at 100, a critical hit of factor 2.5 stays at 250, while
// one of 1.5 turns heavy and does 300.
test.each([
  ['a plain hit', {}, [0, 1.5, 0], 0, 100, undefined],
  ['armour', { physics_def: 3000 }, [0, 1.5, 0], 0, 70, 'dunpai'],
  ['broken armour', { physics_def: 3000 }, [0, 1.5, 0], 40, 110, 'pojia'],
  ['a strong critical hit is never heavy', {}, [100, 2.5, 100], 0, 250, 'baoji'],
  ['a weak one may be', {}, [100, 1.5, 100], 0, 300, 'zhongji'],
] as const)('damage: %s', (_, row, [baoji, scale, zhongji], defDown, damage, icon) => {
  const { monster, hero, data } = field();
  const by = hero(1, 0);
  luck(by, baoji, scale, zhongji);
  const one = monster({}, row);
  wait(0.1);
  if (defDown) one.AddBuff(YiShangBuff.CrateData(by, 2, 0, defDown));
  one.DeductHp(by, 100);
  expect(one.maxHp - one.hp).toBe(damage);
  // The newest tip carries the number shown over the monster; a plain hit has no icon.
  expect(data.otherInfo.harmTipList.at(-1)).toMatchObject({
    num: damage,
    iconType: icon && BattleHarmShowIconType[icon],
  });
  expect(data.GetRecordAttackValue(1)).toBe(damage);
  expect(one.report).toMatchObject({ hp: one.hp, attackList: [{ damage }] });
});

test('a death is told to the monster’s own listeners, the scene and the battle, once and in this order', () => {
  const { monster, hero, told, data } = field();
  const by = hero(1, 0);
  const one = monster({}, { hp: 50 });
  wait(0.1);
  const stay = one.OnEvent(MonsterEventType.Die, (dead) => {
    told.push('own');
    // A further blow from within the death itself, which must not start a second death.
    dead.DeductHp(by, 10);
  });
  // Taken off again at once by its handle, so it fails the test if it is ever called.
  one.OffEvent(one.OnEvent(MonsterEventType.Die, () => expect.unreachable()));
  EventCtrl.Inst().on(BattleEventType.MonsterDieByHero, (dead, killer) => {
    told.push(`by ${killer === by} ${dead.IsDied()}`);
  });
  one.AddBuff(ZuoShaoBuff.CreateData(by, 2, 100));
  one.DeductHp(by, 60);
  // Already dead from the first blow of 60 against 50 hit points. This blow and the Die after it
  // must change nothing.
  one.DeductHp(by, 60);
  one.Die();
  expect(told).toEqual(['own', 'died 1', 'by true true']);
  expect(data.battleInfo.kill_monster).toBe(1);
  expect(one.HasBuff(MonsterObjBuffType.ZhuoShao)).toBe(false);

  // Its node is the next monster, which has nothing to do with it.
  const next = monster({}, { hp: 5000 });
  // The same object comes back for the next monster, so the listeners and wounds of the first must
  // not reach it.
  expect(next).toBe(one);
  // Long enough for the first monster's burn to strike again, if it had survived.
  wait(2);
  expect(next.hp).toBe(5000);
  // A handle from the earlier life is handed to the reused monster, whose own death must still be
  // told in full.
  next.OffEvent(stay);
  next.ZhanSha(by);
  expect(told.slice(3)).toEqual(['died 2', 'by true true']);
});

test('a wound that kills ends its own buff, and nothing of a field is left over', () => {
  const { monster, hero, told, dynamic } = field();
  const by = hero(1, 0);
  // Counted before any monster exists, to be compared with what is left at the end.
  const before = [Timer.Inst().count, Tweens.I.count];
  const all = [monster({}, { hp: 150 }), monster({ x: 200 })];
  wait(0.1);
  // Two hits of 100 kill it after one second, the second from within the very buff that the death
  // removes. The stun on the same monster is still running then.
  all[0]?.AddBuff(ZuoShaoBuff.CreateData(by, 2.4, 100, 0.5));
  all[0]?.AddBuff(XuanYunBuff.CreateData(by, 2.4));
  all[1]?.AddBuff({ buffType: JianSu, hero: by, time: MonterBuff.DefaultTime, p1: 0.4 });
  wait(1.5);
  expect(told).toEqual(['died 1']);
  dynamic.Delete();
  wait(0.1);
  // Deleting the battlefield must also end what still ran on the survivor; a forgotten timer or
  // tween would show as a higher number.
  expect([Timer.Inst().count, Tweens.I.count]).toEqual(before);
});

test.each([
  ['frozen', MonsterObjBuffType.BingDong],
  ['frightened', MonsterObjBuffType.KonJu],
  ['pushed back', MonsterObjBuffType.JiTui],
])('one that is %s again and again arrives in the end', (_, buffType) => {
  const { monster, hero, told } = field();
  const by = hero(1, 0);
  const one = monster({ y: 1100 });
  for (let second = 0; second < 240 && told.length === 0; second++) {
    // 1.5 seconds, renewed every second, would leave no gap if each buff took full effect, and the
    // monster would never arrive.
    one.AddBuff({ buffType, hero: by, time: 1.5, p1: 1 });
    wait(1);
    // The 800 units to the base take about 13 seconds undisturbed. Still being on the way after
    // 100 shows that the buffs do hold it back.
    if (second === 100) expect(told).toEqual([]);
  }
  expect(told).toEqual([`struck ${one.objId}`]);
});
