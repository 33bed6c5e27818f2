/*
 * Checks what skills and relics do to the state of a battle. Each test starts its own battle,
 * hands it entries built in place and reads battleInfo back. Entries of the first table stay owned
 * and change numbers; those of the second ask the scene to change the board, so there the calls
 * that putScene records are compared too. The last two tests read the damage bonus and the relic
 * handlers directly.
 */
import { expect, test } from 'vitest';
import { MonsterObjBuffType } from '../../../src/battle/state/BattleEnums';
import { BattleSkillType as Kind } from '../../../src/battle/state/BattleSkillType';
import { BattleOtherSkillHandle } from '../../../src/battle/state/startBonuses';
import type { CfgSkillData } from '../../../src/core/config/rows';
import { putScene, startBattle } from '../../../tools/play/battleState';

const HERO = 3;

/** What a side says of itself after an entry. */
type Look = (info: ReturnType<typeof startBattle>['data']['battleInfo']) => unknown;

const entryOf = (skill_type: Kind, pram1 = 0, pram2 = 0): CfgSkillData => ({
  skill_id: 900,
  skill_type,
  pram1,
  pram2,
  pram3: 0,
  pram4: 0,
  hero_id: HERO,
  color: 1,
  name: '',
  word: '',
  appear: '',
  icon_num: '',
  icon_res_id: 0,
  hero_link: '',
  needless_with: '',
  superposition: 9,
  entry_source: 0,
});

const hero = (info: Parameters<Look>[0]) => info.skillAttri.GetHeroAttriBuff(HERO);

// Expected values hold the sum of two gains: AddExp gives 1 + 0.5 + 0.5 = 2, MonsterSubMove 1 -
// 0.1 - 0.1 = 0.8. isMeiRiAddStep ends at 2 although the parameter is 7, so it counts gains.
test.each<[name: keyof typeof Kind, prams: [number, number?], look: Look, after: unknown]>([
  ['AddExp', [50], ({ skillAttri }) => skillAttri.monsterExpPercent, 2],
  ['AddHp', [300], ({ hp }) => hp, 1000],
  ['AddMapHp', [250], ({ hp, maxHp }) => [hp, maxHp], [1150, 1250]],
  ['AddStageHeroCount', [2], ({ skillAttri }) => skillAttri.stageHeroCount, 10],
  ['MeiRiAddStep', [7], ({ skillAttri }) => skillAttri.isMeiRiAddStep, 2],
  ['MonsterSubMove', [10], ({ skillAttri }) => skillAttri.monsterMoveParcent, 0.8],
  ['WuXiaoJiaBuShu', [3], ({ skillAttri }) => skillAttri.wuXiaoJiaBuShu, 3],
  ['ComGongSu', [10], (info) => hero(info).attackSpeed, 0.2],
  ['ComBaoJiAdd', [0.5], (info) => hero(info).baojiScale, 1],
  ['ErMo7', [3], (info) => hero(info).dianranRange, 5],
  ['XiangPuMao3', [20, 30], (info) => [hero(info).harmScale, hero(info).attackRangeScale], [0.4, 1.6]],
  ['BingShuang7', [25], ({ skillAttri }) => skillAttri.GetMonsterBuffHarmScale(MonsterObjBuffType.JianSu), 0.5],
  ['TouDanShou1', [5], (info) => hero(info).harmScale, 0],
])('%s, gained twice, is owned and works', (name, [pram1, pram2], look, after) => {
  const { data } = startBattle();
  // Below the maximum of 1000, so that AddHp shows its cap: 900 + 300 + 300 would be 1500, but
  // 1000 is expected.
  data.battleInfo.hp = 900;
  const entry = entryOf(Kind[name], pram1, pram2);
  data.AddSkill(entry);
  // Health and what raises it at once were worth a look after the first.
  if (name !== 'AddMapHp') data.AddSkill(entry);
  const seen = look(data.battleInfo);
  // Sums of fractions need not be exact, so a single number is compared with a tolerance.
  if (typeof after === 'number') expect(seen).toBeCloseTo(after);
  else expect(seen).toEqual(after);
  expect(data.GetSkillCount(entry)).toBe(name === 'AddMapHp' ? 1 : 2);
});

test.each<[name: keyof typeof Kind, prams: [number, number?], asked: string[]]>([
  ['HeroRandomUp', [2], ['HeroUpRandom 2']],
  ['UpHero', [4], ['HeroUpById 4 0']],
  ['MapAddRow', [1], ['MapAddRow']],
  ['DaLuanShunXu', [0], ['SwapAllHero']],
])('%s changes the board once and is not owned', (name, prams, asked) => {
  const { data } = startBattle();
  const entry = entryOf(Kind[name], ...prams);
  // No scene has been put yet, and this gain must leave mapRow at 6; the one after putScene
  // reaches the board.
  data.AddSkill(entry);
  expect(data.battleInfo.mapRow).toBe(6);
  const calls = putScene();
  data.AddSkill(entry);
  expect(calls).toEqual([...asked, `SanSuoHero ${HERO}`]);
  expect([data.IsHasSkillByData(entry), data.battleInfo.mapRow]).toEqual([false, name === 'MapAddRow' ? 7 : 6]);
});

test('a strong base makes strong heroes, a weak one too', () => {
  const { battleInfo } = startBattle().data;
  const { skillAttri } = battleInfo;
  Object.assign(skillAttri, { isChengBao1: true, isChengBao2: true });
  const harm = [1199, 1250].map((maxHp) => {
    Object.assign(battleInfo, { maxHp, hp: maxHp });
    return skillAttri.GetHarmPercent();
  });
  // maxHp is still 1250 from the last pass above, so the loss of health alone lifts the bonus from
  // 0.2 to 0.6.
  battleInfo.hp = 600;
  expect([...harm, skillAttri.GetHarmPercent()].map((one) => Math.round(one * 10))).toEqual([1, 2, 6]);
});

// The handlers get a count of 2 with pram1 10: the first two values double to 0.2 and -0.2, while
// monster speed drops by 10 percent just once, to 0.9.
test('relics of one kind add up, but for slower monsters', () => {
  const { battleInfo } = startBattle().data;
  for (const skill_type of [2, 5, 9])
    BattleOtherSkillHandle[skill_type]?.({ skill_id: 1, skill_type, pram1: 10, pram2: 0 }, undefined, battleInfo, 2);
  const { attackSpeedPercent, xiaoguaiHpPercent, monsterMoveParcent } = battleInfo.skillAttri;
  expect([attackSpeedPercent, xiaoguaiHpPercent, monsterMoveParcent]).toEqual([0.2, -0.2, 0.9]);
});
