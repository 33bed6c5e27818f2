/*
 * Plays attacks of plants on a simulated field and checks where their skill objects start, when
 * they leave, whom they hit and which effects last. Many tests go through setUp, which owns the
 * entries, sets down the zombies and stops the plant's own rhythm, so that its attacks come from
 * calls of Play. Time is moved on with wait, and damage is read as lost health, often divided by
 * the plant's attack. Tests about a plant's own rhythm, or about two sides, build their fields
 * themselves.
 */
import { expect, test } from 'vitest';
import { HeroId } from '../../../config/ids';
import type { HeroObj } from '../../../src/battle/board/HeroObj';
import type { HeroControl } from '../../../src/battle/fight/HeroControl';
import type { MonsterObj } from '../../../src/battle/fight/MonsterObj';
import type { SkillFunc } from '../../../src/battle/fight/SkillFunc';
import { HuoLongGuoControl } from '../../../src/battle/heroes/HuoLongGuoControl';
import { FIGHT_CELL_WIDTH as CELL } from '../../../src/battle/state/BattleConst';
import { HeroObjBuffType, MonsterObjBuffType as Buff } from '../../../src/battle/state/BattleEnums';
import { MonsterType } from '../../../src/core/enums/Battle';
import { cosDeg, sinDeg } from '../../../src/engine/math';
import { arena, cellAt, type Field, field, wait } from '../../../tools/play/fightField';
import { attack, lost, own, skillsOf, slow } from './plantCases';

type Entries = Record<number, number[]>;
/**
 * Row first, then column. The offsets in the tables below count from this cell.
 */
const AT = cellAt(2, 3);

/** A plant that attacks only when the test says so. */
function plant(there: Field, heroId: number, at = AT, stage = 1): { hero: HeroObj; ctrl: HeroControl } {
  const hero = there.hero(heroId, stage, at);
  const ctrl = hero.heroCtrl;
  if (!ctrl) throw new Error(`Hero ${heroId} has no control.`);
  // The value is the time between two attacks, so a smaller one means sooner. With Infinity no
  // attack comes due by itself.
  ctrl.GetTotalAttackSpeed = () => Infinity;
  return { hero, ctrl };
}

/** Zombies that hardly walk, at [columns, rows] from the plant; it has noticed them. */
function setUp(heroId: number, entries: Entries, places = [[0, 1]]) {
  const there = field();
  own(there, entries);
  const zombies = places.map(([dx = 0, dy = 0]) => slow(there, AT.x + dx * CELL, AT.y + dy * CELL));
  const made = plant(there, heroId);
  wait(0.3);
  // With an empty list of places, zombie is undefined in spite of its type, so a test that passes
  // [] must not read it.
  return { there, zombies, zombie: zombies[0] as MonsterObj, ...made };
}

/** Its piece becomes a seedling of another hero. */
const replace = ({ data }: Field, hero: HeroObj): void => hero.SetData(data.GetHeroBattleCfg(1, 0) ?? hero.data);

/** Every skill object of a name that has started since the last look. */
function watch(there: Field, name: string): () => SkillFunc[] {
  const seen = new Map<SkillFunc, number>();
  // An object counts as new when its use number differs from the one noted last, so an object that
  // is used again is found again. Map.set returns the map, which is truthy, so the filter notes
  // the number and keeps the object in one go. A second call right after the first therefore gives
  // an empty list.
  return () => skillsOf(there, name).filter((one) => seen.get(one) !== one.use && seen.set(one, one.use));
}

/**
 * Brings the angle into 0 to 359, so that -10 reads as 350.
 */
const turn = (skill: SkillFunc): number => (Math.round(skill.GetEulerAngle()) + 360) % 360;
/**
 * Adding 0 turns the -0 that rounding can give into 0; toEqual would tell the two apart.
 */
const dx = (skill: SkillFunc): number => Math.round(skill.node.worldX - AT.x) + 0;
const dy = (skill: SkillFunc): number => Math.round(skill.node.worldY - AT.y) + 0;

// Each row names what is read from the skill objects and the values it must have, in the order in
// which the field lists them. No time passes between Play and the reading, so these are the
// positions and angles at the start.
test.each<[string, number, Entries, string, (skill: SkillFunc) => number, number[]]>([
  ['crayon, side by side', HeroId.LaBi, { 276: [3] }, 'labi_1', dx, [-40, 0, 40]],
  ['crayon, fanned', HeroId.LaBi, { 280: [] }, 'labi_1', turn, [0, 10, 350]],
  ['mic, four whirls', HeroId.LianOuMaiKeFeng, { 178: [2], 370: [4] }, 'lianoumaikefeng_1', dx, [-50, 50, -100, 100]],
  ['mic, three whirls', HeroId.LianOuMaiKeFeng, { 178: [3] }, 'lianoumaikefeng_1', dx, [0, 50, -50]],
  ['dahlia', HeroId.DaLiHua, { 236: [] }, 'dalihua_1', dx, [0, 20, -20]],
  ['magnet, stacked', HeroId.XiTieHua, { 114: [3] }, 'xitiehua_1', dy, [25, -5, -35]],
  ['magnet, four ways', HeroId.XiTieHua, { 108: [], 112: [] }, 'xitiehua_1', turn, [0, 180, 90, 270]],
  ['captain', HeroId.XJChuanZhang, { 292: [], 294: [] }, 'xjchanzhang_1', turn, [90, 270, 0, 180]],
  ['coconut', HeroId.YeZiBaoLei, { 87: [], 419: [] }, 'yezibaolei_1', turn, [0, 180, 90, 270]],
  ['cactus', HeroId.XianRenZhang, { 206: [] }, 'xianrenzhang_1', turn, [0, 90, 270, 180]],
  ['boomerang', HeroId.HuiXuanHua, { 159: [], 161: [100] }, 'huixuanhua_1', turn, [0, 10, 350, 270, 90]],
  ['cabbage', HeroId.CaiSen, { 105: [0], 348: [] }, 'caisen_qigong', turn, [0, 180, 270, 90]],
  ['squash', HeroId.WoGua, { 396: [1] }, 'ChongJiBo', turn, [0, 90, 180, 270]],
])('one attack: %s', (_, heroId, entries, name, of, expected) => {
  const { there, ctrl } = setUp(heroId, entries, [[0, 2]]);
  ctrl.Play();
  expect(skillsOf(there, name).map(of)).toEqual(expected);
});

// Two ways of counting occur here. Cabbage, jester and orchid let pram1 attacks pass and answer
// with the next one: 3 gives attacks 4 and 8. Crystal and squash answer with attack number pram1
// itself: 3 gives 3, 6 and 9. The crayon owns two entries of 4 and answers with every second
// attack, twice as often as one entry of 4 would on that count.
test.each<[string, number, Entries, string, number[]]>([
  ['the wave of the cabbage', HeroId.CaiSen, { 105: [3] }, 'caisen_qigong', [4, 8]],
  ['the knives of the jester', HeroId.CanDouXiaoChou, { 213: [2] }, 'cdxiaochou_bombfeidao', [3, 6, 9]],
  ['the pillar of the orchid', HeroId.TieChuiLan, { 465: [3] }, 'ShengGuangZhiLi', [4, 8]],
  ['the ray of the crystal', HeroId.LingJing, { 406: [3] }, 'lingjing_ray', [3, 6, 9]],
  ['two jets on one count', HeroId.LaBi, { 395: [4], 625: [4] }, 'labi_penhuo', [2, 4, 6, 8, 10]],
  ['the shock waves', HeroId.WoGua, { 396: [4] }, 'ChongJiBo', [4, 8]],
])('%s: with which attacks', (_, heroId, entries, name, expected) => {
  const { there, ctrl } = setUp(heroId, entries);
  const started = watch(there, name);
  // The filter plays the ten attacks as its side effect and keeps the numbers of those that
  // started something. Asking the watcher after each attack is what separates one attack's objects
  // from the next one's.
  const attacks = Array.from({ length: 10 }, (__, i) => i + 1).filter(() => {
    ctrl.Play();
    return started().length > 0;
  });
  expect(attacks).toEqual(expected);
});

test.each<[string, number, Entries, string, number[]]>([
  ['the mummy', HeroId.MuNaiLi, { 129: [], 356: [4] }, 'munaili_1', [0, 0.4, 0.8, 1.2]],
  ['the grape', HeroId.PuTaoQiu, { 283: [2], 451: [2] }, 'putaoqiu_1', [0, 0.4, 0.8]],
  ['the ivy', HeroId.MuBei, { 427: [] }, 'mubei_normal1', [0, 0.1, 0.2]],
  ['the thorns', HeroId.JingJiCao, { 171: [3] }, 'jingjicao_1', [0, 1, 2]],
  ['the waves of the cat', HeroId.XiangPuMao, { 261: [100], 391: [3] }, 'xiangpumao_julang', [0, 1, 2]],
  ['the reed, with one zombie for three bolts', HeroId.LuWei, { 476: [3] }, 'LuWei_1', [0, 0.2, 0.4]],
])('%s: when the shots of one attack leave', (_, heroId, entries, name, expected) => {
  const { there, ctrl } = setUp(heroId, entries);
  const started = watch(there, name);
  const times: number[] = [];
  ctrl.Play();
  // The look comes before the step, so what leaves with Play itself is noted at 0. Step 24 is 0.4
  // seconds: round(24 / 6) / 10. The 150 steps cover 2.5 seconds, which is past the last expected
  // shot at 2.
  for (let step = 0; step < 150; step++) {
    times.push(...started().map(() => Math.round(step / 6) / 10));
    wait(1 / 60);
  }
  expect(times).toEqual(expected);
});

// The expected numbers are the damage of successive attacks, in units of the plant's attack. For
// the lotus with [3, 200], attacks 4 and 7 count double: the doubled hit is itself the first of
// the next three. The boomerang's 8 is two hits, out and back, of 4 each, which is the plain hit
// plus 300 percent.
test.each<[string, number, Entries, number[]]>([
  ['the lotus hits harder each time', HeroId.DiShuiBingLian, { 510: [10] }, [1, 1.1, 1.2]],
  ['and hardest after every third hit', HeroId.DiShuiBingLian, { 517: [3, 200] }, [1, 1, 1, 2, 1, 1, 2]],
  ['a boomerang hits out and back, the third time with a big one', HeroId.HuiXuanHua, { 157: [0, 300] }, [2, 2, 8]],
  ['two bats, and a third on a wider circle', HeroId.HuiMieGu, { 95: [2], 96: [] }, [3]],
  ['giant cherries', HeroId.YingTaoZhaDan, { 342: [], 83: [100] }, [6]],
])('%s', (_, heroId, entries, expected) => {
  const { hero, ctrl, zombie } = setUp(heroId, entries);
  // No wounds: only the hits count.
  zombie.BuffDeductHp = () => {};
  // The map plays the attacks one after another. Two seconds between them let everything that an
  // attack started land before its damage is taken.
  const hits = expected.map(() => {
    const before = lost(zombie);
    ctrl.Play();
    wait(2);
    return (lost(zombie) - before) / attack(hero);
  });
  // One digit leaves 0.05 of room, because damage is cut to whole numbers.
  expect(hits).toEqual(expected.map((times) => expect.closeTo(times, 1)));
});

// The fourth column is the share of full health at which the entry's percentage is tried. With an
// entry of 10, cabbage and mummy already fell a zombie that has exactly a tenth left. The grape
// needs less than a tenth: 0.1 stands and 0.09 falls.
test.each<[string, number, Entries, number, boolean]>([
  ['the cabbage', HeroId.CaiSen, { 349: [10] }, 0.1, true],
  ['the mummy', HeroId.MuNaiLi, { 135: [10] }, 0.1, true],
  ['the grape', HeroId.PuTaoQiu, { 289: [10] }, 0.1, false],
  ['the grape', HeroId.PuTaoQiu, { 289: [10] }, 0.09, true],
  ['a judgement', HeroId.TieChuiLan, { 471: [1], 475: [20] }, 0.2, true],
])('%s knocks out, or does not (%#)', (_, heroId, entries, health, falls) => {
  const { ctrl, zombie } = setUp(heroId, entries);
  zombie.hp = zombie.maxHp * health;
  ctrl.Play();
  wait(0.7);
  expect(zombie.IsDied()).toBe(falls);
});

test.each<[string, number, Entries, string]>([
  ['the giant rocket', HeroId.GongChengShi, { 122: [100], 355: [4] }, 'gongchengshi_hedan'],
  ['the sword of light', HeroId.LingJing, { 400: [100, 1], 449: [4] }, 'lingjing_guangjian'],
])('%s: the copies of a side count together, and the other side for itself', (_, heroId, entries, name) => {
  const sides = arena();
  const copies = sides.map((there) => {
    slow(there, AT.x, AT.y + CELL);
    return [2, 3].map((column) => plant(there, heroId, cellAt(2, column)).ctrl);
  });
  own(sides[0], entries);
  // The helper counts the entries for the one side it is given, so the same rows are counted for
  // the other side here.
  for (const row of sides[0].battleInfo.skillListMap.keys()) sides[0].data.CountSkill(row, 1, sides[1].battleInfo);
  wait(0.3);
  const fired = (): number[] => sides.map((there) => skillsOf(there, name).length);
  // The entry asks for 4 attacks. This round brings each side to 2, so nothing may fire; a count
  // shared by both sides would already be at 4. The second round brings one side alone to 4 with
  // its two copies, while a count kept by each plant would stand at 2.
  for (const ctrl of copies.flat()) ctrl.Play();
  expect(fired()).toEqual([0, 0]);
  for (const ctrl of copies[1] ?? []) ctrl.Play();
  expect(fired()).toEqual([0, 1]);
});

test('each side has one storm, cast by its highest durian, and stronger for each of them', () => {
  const [player, robot] = arena();
  own(player, { 486: [100], 488: [20] });
  for (const row of player.battleInfo.skillListMap.keys()) player.data.CountSkill(row, 1, robot.battleInfo);
  const zombie = slow(robot, AT.x, 1100);
  plant(player, HeroId.LiuLian);
  const durians = [2, 3].map((stage) => plant(robot, HeroId.LiuLian, cellAt(0, stage), stage).hero);
  wait(2);
  expect([player, robot].map((there) => skillsOf(there, 'LiuLianFengBao').length)).toEqual([1, 1]);
  // The robot's side has two durians at 20 percent each, which makes the factor 1.4, and the
  // attack is that of the one at stage 3. Each of the two hits is cut to a whole number before
  // they are added, so the floor stands inside the product.
  expect(lost(zombie)).toBe(2 * Math.floor(attack(durians[1] as HeroObj) * 1.4));
});

test('one captain answers a death, also when the first has left the board', () => {
  const { there, hero } = setUp(HeroId.XJChuanZhang, { 398: [100] }, []);
  const others = [4, 5].map((column) => plant(there, HeroId.XJChuanZhang, cellAt(2, column)).hero);
  const anchors = watch(there, 'xjchuanzhang_chuanmao');
  const dieInFear = (): number => {
    const zombie = slow(there, 400, 900);
    wait(0.1);
    // The buff has to be on the zombie before it is killed. The kill is credited to a captain
    // other than the first one, so the answer cannot depend on who struck.
    zombie.AddBuff({ buffType: Buff.KonJu, hero: others[0] });
    zombie.ZhanSha(others[0] as HeroObj);
    return anchors().length;
  };
  // Three captains stand on the board, yet one death may start only one object. When the first
  // piece has become another hero, one of the remaining two has to take over, and again only one.
  expect(dieInFear()).toBe(1);
  replace(there, hero);
  expect(dieInFear()).toBe(1);
});

test('a shot ends with its piece, and a wound stays that of the hero who gave it', () => {
  const { there, hero, ctrl, zombie } = setUp(HeroId.LaBi, {}, [[0, 4]]);
  ctrl.Play();
  wait(0.5);
  ctrl.Play();
  const hit = lost(zombie);
  // The first shot has had half a second to land, and the second has only just left. If the second
  // still landed, a whole further hit would be lost. All that may follow is the wound, a tenth of
  // the first hit cut to a whole number.
  replace(there, hero);
  wait(2);
  expect(lost(zombie) - hit).toBe(Math.floor(hit / 10));
  // The record has a single line: the wound's damage is booked to the first hero although its
  // piece has changed by then.
  expect([...there.battleInfo.attackValueRecord]).toEqual([[HeroId.LaBi, lost(zombie)]]);
});

test('a wrench bounces to as many zombies as its entries say, each once', () => {
  // The zombies stand by turns one column to the left and one to the right, each a row further on:
  // (-1, 1), (1, 2), (-1, 3) and so on.
  const places = [0, 1, 2, 3, 4].map((k) => [(k % 2) * 2 - 1, 1 + k]);
  const { hero, ctrl, zombies } = setUp(HeroId.GongChengShi, { 125: [1] }, places);
  ctrl.Play();
  wait(2);
  // Sorting leaves open which three of the five are hit. A zombie that was hit twice would show up
  // as 2.
  expect(zombies.map((one) => lost(one) / attack(hero)).sort()).toEqual([0, 0, 1, 1, 1]);
});

test('a lash frightens as many as it may, and hurts nobody', () => {
  const { ctrl, zombies } = setUp(HeroId.HaiDaiEMo, { 199: [100], 204: [1] }, [
    [0, 2],
    [2, 2],
    [2, 5],
  ]);
  // The ordinary attack is emptied, so that lost health could come only from the lash.
  ctrl.DefaultSkillAction = () => {};
  ctrl.Play();
  wait(1);
  expect(zombies.map((one) => [one.HasBuff(Buff.KonJu), lost(one)])).toEqual([true, true, false].map((is) => [is, 0]));
});

test('the cross of the ghost pepper spares its corners, and the star does not', () => {
  const cornerLoses = (entries: Entries): number[] => {
    const { ctrl, zombies } = setUp(HeroId.YouLingLaJiao, { 185: [], ...entries }, [
      [1.8, 1.5],
      [1.8, 3.3],
    ]);
    ctrl.Play();
    wait(1);
    return zombies.map((one) => Math.sign(lost(one)));
  };
  // Both zombies stand off the axes of the cross, one nearer and one further away. Entry 185 alone
  // reaches neither, 189 on top of it reaches the nearer one, and 191 reaches both. Each call sets
  // up a field of its own, so the three results do not mix.
  expect([cornerLoses({}), cornerLoses({ 189: [] }), cornerLoses({ 191: [] })]).toEqual([
    [0, 0],
    [1, 0],
    [1, 1],
  ]);
});

test('the bigmouth swallows, digests for three seconds, and only bites a boss', () => {
  const { there, hero, ctrl, zombies } = setUp(HeroId.DaZuiHua, { 248: [100] }, [
    [0, 1],
    [1, 1],
  ]);
  ctrl.Play();
  // At 2.8 seconds the first meal is still being digested, and the second Play must do nothing. At
  // 3.2 seconds the same call swallows the neighbour, so the end of the digestion lies between the
  // two.
  wait(2.8);
  ctrl.Play();
  expect(zombies.map((one) => one.IsDied())).toEqual([true, false]);
  wait(0.4);
  ctrl.Play();
  expect(zombies[1]?.IsDied()).toBe(true);
  const boss = there.monster(cellAt(3, 3), { hp: 1e6, speed_min: 2, speed_max: 2, monster_type: MonsterType.Boss });
  // The second meal has to be digested as well before the boss can be bitten. The boss then loses
  // exactly one attack.
  wait(3.2);
  ctrl.Play();
  expect(lost(boss)).toBe(attack(hero));
});

test('the cactus fires for a second and rests for two, or for one after a kill', () => {
  const restAfter = (hp: number): number => {
    const there = field();
    slow(there, AT.x, AT.y + CELL, hp);
    slow(there, AT.x, AT.y + 3 * CELL);
    // The hero is set down without the plant helper, so it fires in its own rhythm. The zombie
    // further off keeps a target on the field when the near one, with a health of 1, has died.
    const hero = there.hero(HeroId.XianRenZhang, 1, AT);
    wait(1.1);
    let steps = 0;
    // The rest is over when the buff is gone. About a tenth of a second of it has passed before
    // the counting starts, and rounding to whole seconds makes up for that.
    for (; hero.HasBuff(HeroObjBuffType.TimeProgress); steps++) wait(1 / 60);
    return Math.round(steps / 60);
  };
  expect([restAfter(1e6), restAfter(1)]).toEqual([2, 1]);
});

test.each([
  [0, [1, 0]],
  [22.4, [1, 0]],
  [22.6, [1, 1]],
  [180, [-1, 0]],
  [290, [0, -1]],
  [337.4, [1, -1]],
  [337.6, [1, 0]],
])('the dragon fruit lights the cells towards bearing %d', (bearing, [rows = 0, columns = 0]) => {
  const { ctrl } = setUp(HeroId.HuoLongGuo, {}, []);
  const to = { x: AT.x + 100 * sinDeg(bearing), y: AT.y + 100 * cosDeg(bearing) };
  // A control of another class gives false here, which fails the comparison below.
  const cells = ctrl instanceof HuoLongGuoControl && ctrl.GetPlayPosList(to, 3);
  expect(cells).toEqual([1, 2, 3].map((k) => cellAt(2 + k * rows, 3 + k * columns)));
});

test('torches: the strongest counts, corners need their entry, and the base heals for each two', () => {
  const there = field();
  own(there, { 267: [2, 50] });
  const [between, corner] = [cellAt(2, 3), cellAt(3, 3)].map((at) => plant(there, HeroId.TouDanShou, at).hero);
  // The torches stand in columns 2, 4 and 5 of row 2, the middle one a stage higher. One plant has
  // a torch on either side, the other touches two of them only at its corners, and the third torch
  // stands right beside the second.
  const torches = [1, 2, 1].map((stage, i) => plant(there, HeroId.HuoJu, cellAt(2, [2, 4, 5][i] ?? 0), stage));
  wait(0.1);
  // Two torches touch the plant, but the values do not add up: it gets that of the higher one
  // alone.
  const strongest = torches[1]?.ctrl.baseAttackValue ?? NaN;
  expect([between?.LocalAttriBuff.harmValue, between?.LocalAttriBuff.attackSpeed]).toEqual([
    expect.closeTo(strongest),
    expect.closeTo(0.33),
  ]);
  expect([corner?.buffMap.size, torches[2]?.hero.buffMap.size]).toEqual([0, 0]);
  // The entry arrives while the torches already stand, and has to reach the corner plant within a
  // tenth of a second. Entry 264 then raises the same value by half in the same way.
  own(there, { 263: [] });
  wait(0.1);
  expect(corner?.LocalAttriBuff.harmValue).toBeCloseTo(strongest);
  own(there, { 264: [50] });
  wait(0.1);
  expect(between?.LocalAttriBuff.harmValue).toBeCloseTo(1.5 * strongest);

  there.battleInfo.hp = 500;
  // Entry 267 holds 2 and 50. Three torches make one full pair, so the base gains 50 once,
  // although each of the three ends the fight.
  for (const { ctrl } of torches) ctrl.EndFight();
  expect(there.battleInfo.hp).toBe(550);
});

test.each([
  ['the glow of a torch', HeroId.HuoJu, 265],
  ['the mist', HeroId.YouYuMoGu, 225],
])('%s weakens who is inside, follows its entry, and takes all back', (_, heroId, id) => {
  const { there, hero, zombie } = setUp(heroId, { [id]: [10] }, [[0, -0.3]]);
  expect(zombie.damgeScale).toBeCloseTo(0.1);
  // A second copy of the entry has to show on the zombie that is already inside, raising 0.1 to
  // 0.2 without its leaving and entering again.
  for (const row of there.battleInfo.skillListMap.keys()) there.data.CountSkill(row, 1, there.battleInfo);
  wait(0.1);
  expect(zombie.damgeScale).toBeCloseTo(0.2);
  const stays = slow(there, AT.x, AT.y);
  // The push takes the first zombie five cells away, out of the area, and its weakening has to
  // return to 0. The one that stays keeps 0.2 until the plant's piece changes.
  zombie.backYByCell(5, 2000);
  wait(0.5);
  expect([zombie.damgeScale, stays.damgeScale]).toEqual([expect.closeTo(0), expect.closeTo(0.2)]);
  replace(there, hero);
  expect(stays.damgeScale).toBeCloseTo(0);
});

test('the fist of the podling comes again although entries have taken all of its cooldown', () => {
  const { there } = setUp(HeroId.LianXiaoPeng, { 541: [100, 2], 548: [3] });
  const fists = watch(there, 'LianXiaoPeng_QuanTou');
  let count = 0;
  // No Play is called, so the fists come by themselves. Twenty looks a tenth of a second apart
  // cover 2 seconds, and the watcher counts each start once.
  for (let i = 0; i < 20; i++, wait(0.1)) count += fists().length;
  expect(count).toBeGreaterThan(2);
});

test('kills make the squash stomp sooner, for a second', () => {
  const there = field();
  own(there, { 303: [1, 90] });
  slow(there, AT.x, AT.y + CELL, 1);
  const { heroCtrl } = there.hero(HeroId.WoGua, 1, AT);
  wait(0.5);
  // Entry 303 holds 1 and 90: after the kill the time between attacks is 0.9 shorter for one
  // second. The check below asks for exactly the old value, so no remainder may stay behind.
  expect(heroCtrl?.GetTotalAttackSpeed()).toBeCloseTo((heroCtrl?.attackSpeed ?? 0) - 0.9);
  wait(1);
  expect(heroCtrl?.GetTotalAttackSpeed()).toBe(heroCtrl?.attackSpeed);
});

test('the petals of many kills do not multiply without end', () => {
  const { there, ctrl } = setUp(HeroId.DaLiHua, { 234: [100, 20] }, [[0, 5]]);
  for (let i = 0; i < 8; i++) slow(there, AT.x, AT.y + CELL, 1);
  ctrl.Play();
  let most = 0;
  // Keeps the highest number of petals that are there at once, over 30 looks or 0.6 seconds. Eight
  // weak zombies in one spot provide the kills, and one sturdy zombie stands further off.
  for (let i = 0; i < 30; i++, wait(0.02)) most = Math.max(most, skillsOf(there, 'dalihua_fenlie_1').length);
  expect(most).toBe(40);
});
