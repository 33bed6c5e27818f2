/*
 * Takes battle entries one kind at a time and compares what changes with what the entry's own row
 * promises. Tables pair a way of seeing a value with the amount expected and the kinds it holds
 * for; one test walks the tables of numbers, another the table of board changes. Entries stay in
 * force within a battle, so each measurement starts from a value read just before. Healing,
 * swapping, shuffling and the offer before a last garden are checked apart, and a closing test
 * compares the kinds covered with the handlers that exist.
 */
import { expect, test, vi } from 'vitest';
import type { HeroObj } from '../../src/battle/board/HeroObj';
import type { HeroControl } from '../../src/battle/fight/HeroControl';
import { IceControl } from '../../src/battle/heroes/IceControl';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { MonsterObjBuffType } from '../../src/battle/state/BattleEnums';
import type { BattleHeroAttriBuff } from '../../src/battle/state/BattleHeroAttriBuff';
import type { BattleInfo } from '../../src/battle/state/BattleInfo';
import type { BattleSkillAttriData } from '../../src/battle/state/BattleSkillAttriData';
import { BattleSkillType as Kind } from '../../src/battle/state/BattleSkillType';
import { BattleSkillHandle } from '../../src/battle/state/entryHandlers';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import type { CfgSkillData } from '../../src/core/config/rows';
import { SceneType } from '../../src/core/enums/Battle';
import { Time } from '../../src/engine/Time';
import type { Client } from '../support/client';
import { playing } from '../support/playing';

const data = (): BattleData => BattleData.Inst();
const info = (): BattleInfo => data().battleInfo;
const scene = (): BattleScene => BattleCtrl.Inst().battleScene as BattleScene;

/** A battle of a new player, with the board at rest. */
async function battle(stage = 1): Promise<Client> {
  const game = await playing();
  BattleCtrl.Inst().EnterBattle(stage, SceneType.Main);
  await game.until(() => {
    const running = BattleCtrl.Inst().battleScene;
    const there = running instanceof BattleScene && running.isLoaded;
    const [entry] = data().GetSelectSkillList() ?? [];
    // Whatever is offered at the start is taken at once, so that no choice stays open while the
    // board is awaited. Its effect remains, which is why the tests measure differences.
    if (there && entry) take(entry);
    return there && running.board.acceptsMove;
  }, 'the board is at rest');
  return game;
}

const take = (entry: CfgSkillData): void => BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));

/** The first hero's. */
const RACE = 1;

/** The game's own entry of a kind; some kinds wait for heroes that will bring them. */
function entryOf(kind: number): CfgSkillData {
  if (kind === Kind.ShuXingShangHaiTiSheng) return data().MakeSkill(kind, RACE) as CfgSkillData;
  // Rows are searched by ids 1 to 790, and the first of the kind is used. If there is none, the
  // first row is copied with hero 1, pram1 3 and pram2 4; percent then expects 0.03 and plain
  // expects 3.
  const rows = Array.from({ length: 790 }, (_, i) => data().GetSkillCfg(i + 1));
  const found = rows.find((row) => row?.skill_type === kind);
  return found ?? { ...(rows[0] as CfgSkillData), skill_id: 9999, skill_type: kind, hero_id: 1, pram1: 3, pram2: 4 };
}

/** A grown piece of a hero; what stood in its corner makes room. */
function plant(heroId: number): HeroControl {
  const piece = scene().GetHero(5, 5) as HeroObj;
  // A piece that is already of this hero is kept as it is, so repeated readings use the same
  // plant. Otherwise the cell gets new data, and one step of game time passes before heroCtrl is
  // read.
  if (piece.data.hero_id !== heroId) {
    piece.SetData(data().GetHeroBattleCfg(heroId, 4) as HeroObj['data']);
    Time.I.step();
  }
  return piece.heroCtrl as HeroControl;
}

/** What a zombie loses by a blow of 10,000. */
function blow(type: number, suffers?: MonsterObjBuffType): number {
  const ctrl = { ctrl_type: 1, move_type: 0, spwan: [], param: '', speed: 10000 };
  const zombie = scene().dynamic.CreateMonster(MonsterCreateInfo.Create(0, 1, 0, { x: 400, y: 1400 }, 8, 0, ctrl));
  zombie.data = { ...zombie.data, monster_type: type };
  // With 1,000,000 hp the zombie outlives the blow, so the whole loss can be read. A pram1 of 20
  // means 20 percent of 10,000, which is 2,000 more; hence the factor of 100 in ADDING.
  zombie.hp = 1e6;
  if (suffers) zombie.AddBuff({ buffType: suffers, time: 1 }, true);
  zombie.DeductHp(plant(4).hero, 10000);
  const loss = 1e6 - zombie.hp;
  scene().dynamic.RemoveMonster(zombie);
  return loss;
}

type Numbers<T> = { [K in keyof T]: T[K] extends number | boolean ? K : never }[keyof T];
type See = (entry: CfgSkillData) => number;
type By = (entry: CfgSkillData) => number;

const side =
  (field: Numbers<BattleSkillAttriData>): See =>
  () =>
    Number(info().skillAttri[field]);
const hero =
  (field: Numbers<BattleHeroAttriBuff>): See =>
  ({ hero_id }) =>
    info().skillAttri.GetHeroAttriBuff(hero_id)[field];
/** The share of its plain attack with which a plant hits. */
const harm: See = ({ hero_id }) => plant(hero_id || 1).attackValue / plant(hero_id || 1).baseAttackValue;
/** The share of its plain interval that a plant does not wait. */
const haste: See = ({ hero_id }) => 1 - plant(hero_id || 1).attackSpeed / plant(hero_id || 1).baseSpeedValue;
/**
 * The cast is unchecked, so this fits only entries whose hero is run by IceControl.
 */
const ice = (of: (control: IceControl) => number): See => {
  return ({ hero_id }) => of(plant(hero_id) as IceControl);
};
/** With the base in some state. */
const withBase =
  (hp: number, maxHp: number, see: See): See =>
  (entry) => {
    // Set before each reading, so that the values before and after an entry are compared at the
    // same hp. At 400 of 1,000 ChengBao1 is to add 0.4 to the share of attack; at 1,250 of 1,250
    // ChengBao2 is to add 0.2.
    Object.assign(info(), { hp, maxHp });
    return see(entry);
  };

/**
 * Rows give whole percent, while the readings are shares: 20 becomes 0.2.
 */
const percent: By = ({ pram1 }) => pram1 / 100;
const plain: By = ({ pram1 }) => pram1;
/**
 * For switches, which go from 0 to 1. In ADDING it also serves isMeiRiAddStep, which counts on to
 * 2.
 */
const one: By = () => 1;

/** What entries change and by how much; each further one does it again. */
const ADDING: readonly [see: See, by: By, ...kinds: Kind[]][] = [
  [() => blow(2), ({ pram1 }) => 100 * pram1, Kind.ZhiWUDuiBossJiaShang],
  [() => blow(0, MonsterObjBuffType.JianSu), ({ pram1 }) => 100 * pram1, Kind.BingShuang7],
  [harm, percent, Kind.AddHarm, Kind.ComGongJi, Kind.TouDanShou8, Kind.ShiLaiMu3, Kind.HuiXuanHua6],
  [
    harm,
    percent,
    Kind.ShuXingShangHaiTiSheng,
    Kind.JianGuoQiang4,
    Kind.XianRenZhang6,
    Kind.XiangPuMao3,
    Kind.XiangPuMao6,
  ],
  [haste, percent, Kind.AddAttackSpeed, Kind.ComGongSu, Kind.TouDanShou4, Kind.ShiLaiMu6, Kind.BingDongGu5],
  [haste, percent, Kind.HuiXuanHua4, Kind.JianGuoQiang3, Kind.XianRenZhang4, Kind.CanDouXiaoChou6, Kind.XiangPuMao4],
  [ice((one) => one.GetJianSuTime()), plain, Kind.BingShuang3],
  [ice((one) => one.GetJianSuValue()), percent, Kind.BingShuang8, Kind.BingDongGu3],
  [({ hero_id }) => plant(hero_id).hero.zhongji, plain, Kind.ComZhongJi],
  [({ hero_id }) => plant(hero_id).hero.baoji, plain, Kind.ComBaoJi],
  [({ hero_id }) => plant(hero_id).hero.baojiScale, plain, Kind.ComBaoJiAdd],
  [side('monsterExpPercent'), percent, Kind.AddExp],
  [side('monsterMoveParcent'), (entry) => 0 - percent(entry), Kind.MonsterSubMove],
  [side('isMeiRiAddStep'), one, Kind.MeiRiAddStep],
  [side('stageHeroCount'), plain, Kind.AddStageHeroCount],
  [() => info().stepNum, plain, Kind.AddStep],
  [() => info().maxHp, plain, Kind.AddMapHp],
  [hero('slowDown'), plain, Kind.ComJianSuValue],
  [hero('jiansutime'), plain, Kind.ComJianSuTime],
  [hero('zuoshaotime'), plain, Kind.ErMo4, Kind.ComZhuoShaoTime],
  [hero('xuanyuanTime'), plain, Kind.YuMiJiQi4, Kind.ComXuanYunTime],
  [hero('meihuoTime'), plain, Kind.ComMeiHuoTime],
  [hero('tansheshuliang'), plain, Kind.ComTanSheShuLiang],
  [hero('fubaiScale'), percent, Kind.ComFuBaiJiaShang],
  [hero('zhongduScale'), percent, Kind.ComZhongDuJiaShang],
  [hero('yishangHarmScale'), percent, Kind.ComYiShang],
  [hero('zuoshaoScale'), percent, Kind.ErMo2, Kind.ComZhuoShaoJiaShang],
  [hero('lixueScale'), percent, Kind.TouDanShou6, Kind.ComLiuXueJiaShang],
  [hero('attackRangeScale'), percent, Kind.YuMiJiQi1, Kind.ComRangeScale],
  [hero('bingdonggailv'), plain, Kind.BingShuang2],
  [hero('jianseHarmScale'), percent, Kind.BingShuang6],
  [hero('dianranHarmScale'), percent, Kind.ErMo6],
  [hero('dianranRange'), ({ pram1 }) => pram1 - 1, Kind.ErMo7],
  [hero('jianseRange'), percent, Kind.ErMo8],
  [hero('otherValue'), plain, Kind.ShiLaiMu8],
  [hero('LiuXueCount'), plain, Kind.HuiMieGu4],
  [hero('BatCount'), plain, Kind.HuiMieGu5],
  [hero('chongDian'), plain, Kind.YuMiJiQi3],
  [hero('JiTuiCount'), plain, Kind.ShuiLian3],
  [hero('HaiLangGaiLv'), plain, Kind.ShuiLian4],
  [hero('yishangcengshumax'), plain, Kind.CanDouXiaoChou4],
];

/** What holds from the first one on, and a second does not raise. */
const ONCE: readonly [see: See, by: By, ...kinds: Kind[]][] = [
  [side('wuXiaoJiaBuShu'), plain, Kind.WuXiaoJiaBuShu],
  [withBase(400, 1000, harm), () => 0.4, Kind.ChengBao1],
  [withBase(1250, 1250, harm), () => 0.2, Kind.ChengBao2],
  [side('isChengBao3'), one, Kind.ChengBao3],
  [side('isWuXiaoBuff'), one, Kind.WuXiaoBuff],
  [side('isWuXiaoHuoDeJinBi'), one, Kind.WuXiaoHuoDeJinBi],
  [side('isMeiRiHeChengAdd'), one, Kind.MeiRiHeChengAdd],
  [side('isCanXieJiao'), one, Kind.XieJiao],
];

/** Heroes stand so that no line can form, whatever happens to their stages. */
function arrange(stage: number): void {
  for (const piece of pieces()) {
    // Along j the ids alternate, such as 1, 3, 1, 3, and along i they run 1, 2, 3, 4, so no two
    // neighbours are alike. On six rows of six each hero gets nine pieces, which is where the 9 in
    // BOARD comes from.
    const heroId = ((piece.i + 2 * piece.j) % 4) + 1;
    piece.SetData(data().GetHeroBattleCfg(heroId, stage) as HeroObj['data']);
  }
  Time.I.step();
}
/**
 * Goes through the cells row by row, six to a row, and drops the empty ones. mapRow is read at
 * each call, so added rows are included.
 */
const pieces = (): HeroObj[] =>
  Array.from({ length: info().mapRow * 6 }, (_, at) => scene().GetHero(Math.floor(at / 6), at % 6)).filter(
    (piece) => piece !== null,
  );
const stages = (heroId?: number): number =>
  pieces()
    .filter((piece) => heroId === undefined || piece.data.hero_id === heroId)
    .reduce((sum, piece) => sum + piece.stage, 0);
const heroes = (heroId: number): number => pieces().filter((piece) => piece.data.hero_id === heroId).length;
const order = (): string =>
  pieces()
    .map(({ data: row }) => row.hero_id)
    .join('');

/** What entries do to the board: the stage of all pieces before, and how much there is more after one and after two. */
const BOARD: readonly [kind: Kind, entry: () => CfgSkillData, stage: number, see: () => number, after: number[]][] = [
  [Kind.HeroRandomUp, () => ({ ...entryOf(Kind.HeroRandomUp), pram1: 2 }), 1, stages, [2, 4]],
  [Kind.UpHero, () => data().MakeSkill(26, 3) as CfgSkillData, 0, () => stages(3), [9, 9]],
  [Kind.ChuXianJiuShengJi, () => data().MakeSkill(27, 2) as CfgSkillData, 0, () => stages(2), [9, 9]],
  [Kind.ShengJiZuiGaoYingXiong, () => entryOf(Kind.ShengJiZuiGaoYingXiong), 1, stages, [1, 2]],
  [Kind.ShengJiSuoYou0, () => entryOf(Kind.ShengJiSuoYou0), 1, stages, [36, 36]],
  [Kind.AAToBB, () => ({ ...entryOf(Kind.AAToBB), pram1: 1, pram2: 2 }), 1, () => heroes(2), [9, 9]],
  [Kind.MapAddRow, () => entryOf(Kind.MapAddRow), 1, () => info().mapRow, [1, 2]],
];

test('entries change the battle as they say, and further ones of their kind change it more', async () => {
  await battle();
  // Results are collected by the name of the kind and compared once at the end, so a failure shows
  // each kind that differs.
  const seen: Record<string, number[]> = {};
  const said: Record<string, number[]> = {};
  const round = (value: number): number => Math.round(value * 100) / 100;
  for (const [cases, again] of [
    [ADDING, 2],
    [ONCE, 1],
  ] as const)
    for (const [see, by, ...kinds] of cases)
      for (const kind of kinds) {
        const entry = entryOf(kind);
        const before = see(entry);
        // Both readings are taken against the same start: an entry worth 0.2 gives 0.2 and 0.4 in
        // ADDING, but 0.2 twice in ONCE, where again is 1.
        const more = [1, 2].map(() => {
          take(entry);
          return round(see(entry) - before);
        });
        seen[Kind[kind]] = more;
        said[Kind[kind]] = [round(by(entry)), round(again * by(entry))];
      }
  expect(seen).toEqual(said);
});

test('an entry that heals stops at what the base can hold', async () => {
  await battle();
  info().hp = 400;
  const entry = { ...entryOf(Kind.AddHp), pram1: 250 };
  // From 400 the base goes to 650 and 900; a third 250 would make 1,150, so it stops at the
  // maximum of 1,000.
  const hp = [1, 2, 3].map(() => {
    take(entry);
    return info().hp;
  });
  expect(hp).toEqual([650, 900, 1000]);
});

test('entries change the board at once, and again when they are taken again', async () => {
  const game = await battle();
  // The cases share one battle, and added rows stay: with eight full rows a hero would have 12
  // pieces instead of 9, so MapAddRow comes last in the table.
  for (const [kind, entry, stage, see, after] of BOARD) {
    arrange(stage);
    const before = see();
    const more: number[] = [];
    for (const _ of after) {
      // The table is built when the module loads, so it holds functions, and the entry is made
      // here with a battle running.
      take(entry());
      await game.until(() => scene().board.acceptsMove, `${Kind[kind]} is done`);
      more.push(see() - before);
    }
    expect([Kind[kind], more]).toEqual([Kind[kind], after]);
  }
  arrange(1);
  // The first 18 pieces go to stage 2 and the others stay at 1. Swapping one of each then leaves
  // one of the 18 at stage 1 and the sum unchanged; the loop stops as soon as that has happened.
  const grown = pieces().slice(0, 18);
  for (const piece of grown) piece.SetData(data().GetHeroBattleCfg(piece.data.hero_id, 2) as HeroObj['data']);
  const sum = stages();
  // It may choose two that are alike.
  for (let i = 0; i < 20 && grown.every(({ stage }) => stage === 2); i++) take(entryOf(Kind.RandomSwapHero));
  expect([grown.filter(({ stage }) => stage === 1), stages()]).toEqual([[expect.anything()], sum]);

  const before = order();
  take(entryOf(Kind.DaLuanShunXu));
  await game.until(() => scene().board.acceptsMove, 'the board is shuffled');
  expect(order()).not.toBe(before);
});

test('more plants for the next garden are offered on the way into the last one, too', async () => {
  const game = await battle(6);
  // This has to be a row that the game itself holds, as toContain compares objects by identity.
  const more = entryOf(Kind.AddStageHeroCount);
  // Wherever it does something, it is drawn.
  vi.spyOn(data(), 'GetSkillGroupCfg').mockReturnValue([{ entry_group_type: 0, skill_id: more.skill_id, rate: 1 }]);
  scene().stageEnd.Start();
  await game.until(() => data().GetSelectSkillList()?.length === 3, 'the cards come');
  // Of two gardens, index 1 is already the last, so the offer has to come even though the index
  // has moved on by then.
  expect([info().stageIndex, scene().dataModel.stages.length]).toEqual([1, 2]);
  expect(data().GetSelectSkillList()).toContain(more);
});

test('no kind of entry is left out here', () => {
  const seen = [...ADDING, ...ONCE].flatMap(([, , ...kinds]) => kinds);
  const others = [Kind.AddHp, Kind.DaLuanShunXu, Kind.RandomSwapHero, ...BOARD.map(([kind]) => kind)];
  const all = Object.keys(BattleSkillHandle).map(Number);
  // Both lists are sorted as numbers and compared whole, so a handler that no list covers fails
  // here, and so does a kind that is listed twice.
  expect([...seen, ...others].sort((a, b) => a - b)).toEqual(all.sort((a, b) => a - b));
});
