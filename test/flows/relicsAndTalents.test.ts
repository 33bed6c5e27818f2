/*
 * Holds relics and talents to their own texts. The text picks a gauge, the gauge reads a number
 * off the running game before and after the relic or talent is taken, and the rise must match the
 * number in the text. Many gauges enter a temple battle for their reading and leave it again;
 * others work in the cave or the tavern. Two further tests carry this to the arena, where a talent
 * may help its own side only and a researched skill joins the pool.
 */
import { expect, test } from 'vitest';
import { RESEARCHED } from '../../config/entry/all';
import { hero as heroTable } from '../../config/hero';
import { HeroId, ItemId } from '../../config/ids';
import { institute } from '../../config/institute';
import { lost_temple } from '../../config/lost_temple';
import { range } from '../../config/row';
import { templeWaves } from '../../config/wave/modes';
import { PICKAXE_SECONDS } from '../../server/settings';
import { RandomHeroId } from '../../src/battle/board/newPieces';
import { HeroControl } from '../../src/battle/fight/HeroControl';
import { MonsterObj } from '../../src/battle/fight/MonsterObj';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { MonsterCreateInfo } from '../../src/battle/state/MonsterCreateInfo';
import { Cfg } from '../../src/core/config/Cfg';
import { MonsterType, SceneType } from '../../src/core/enums/Battle';
import { Item } from '../../src/core/model/Item';
import { LH } from '../../src/core/text/LH';
import { TimeCtrl } from '../../src/core/time/TimeCtrl';
import { Chance } from '../../src/engine/Random';
import { Time } from '../../src/engine/Time';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { MiningReqType } from '../../src/features/cave/mining/caveRules';
import { MiningCtrl } from '../../src/features/cave/mining/MiningCtrl';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { LoseTempleCtrl } from '../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { arenaSides } from '../../src/modes/arena/battle/ArenaBattleScene';
import { ArenaRun, arrange } from '../../tools/play/ArenaRun';
import { playOut } from '../../tools/play/BattleRun';
import { adventuring, answered, hold, setTalent, skip } from '../support/adventurer';
import { Client, hours } from '../support/client';
import { closeAll } from '../support/closeAll';
import { command } from '../support/command';

/** Reads one number off the running game. */
type Gauge = (game: Client) => Promise<number>;

/** The first of the temple's battles that has a boss. */
const STAGE = 5;

/** Begins a battle, reads it once its board is laid, and leaves it. */
const inBattle =
  (read: (scene: BattleScene) => number): Gauge =>
  async (game) => {
    // A gauge runs twice in a test, so it enters a battle of its own for a reading and must not
    // leave one open.
    const battles = BattleCtrl.Inst();
    battles.EnterBattle(STAGE, SceneType.ShenDian);
    // Asked anew at each call, since the scene appears and loads some time after EnterBattle.
    const scene = () =>
      battles.battleScene instanceof BattleScene && battles.battleScene.isLoaded ? battles.battleScene : undefined;
    await game.until(() => (scene()?.board.all().length ?? 0) > 0, 'the board is laid');
    const laid = scene();
    // NaN is close to no number, so a battle without a scene fails the comparison instead of
    // counting as zero.
    const value = laid ? read(laid) : NaN;
    battles.ExitBattle(false);
    await game.wait(0.2);
    return value;
  };

/**
 * Reads the first hero of one kind on the board after growing it to stage 3. A board without that
 * hero gives NaN, which fails the test.
 */
const ofHero = (read: (hero: HeroControl) => number): Gauge =>
  inBattle(({ board }) => {
    const [piece] = board.all(({ data }) => data.hero_id === HeroId.TouDanShou);
    // A new piece is a seedling, which does not fight yet.
    const grown = heroTable.battle_info.find((row) => row.hero_id === HeroId.TouDanShou && row.stage === 3);
    if (grown) piece?.SetData(grown);
    // Its control comes to life with the next step.
    Time.I.step();
    return piece?.heroCtrl ? read(piece.heroCtrl) : NaN;
  });

/**
 * Puts one more zombie into the battle and reads it at once. Its id comes from the stage's own
 * waves, which is why the stage must have a boss for the boss texts to be measured.
 */
const ofZombie = (type: MonsterType, read: (zombie: MonsterObj) => number): Gauge =>
  inBattle(({ dynamic, battleBG }) => {
    const { monster_id = 0 } = templeWaves(STAGE).monster_page.find((row) => row.monster_type === type) ?? {};
    const info = MonsterCreateInfo.Create(
      0,
      monster_id,
      0,
      battleBG.GetTopMonsterPos(0, 6),
      8,
      0,
      Cfg.CfgMonsterCtrl?.ctrl_list[0],
    );
    return read(dynamic.CreateMonster(info));
  });

const moves = inBattle(({ battleInfo }) => battleInfo.stepNum);
/** What acts on a hero in every mode. */
const HERO_READINGS: readonly (readonly [words: RegExp, read: (hero: HeroControl) => number])[] = [
  [/attack \+/, (hero) => hero.baseAttackValue],
  [/attack \d+% faster/, (hero) => 100 - (100 * hero.attackSpeed) / hero.baseSpeedValue],
  [/harder|more damage/, (hero) => (100 * hero.attackValue) / hero.baseAttackValue],
  [/critical damage/, ({ hero }) => 100 * hero.baojiScale],
];
/** These two in percent. */
const heavy = ofHero(({ hero }) => hero.zhongji);
/**
 * Health missing from the table's value: a zombie with 200 in its row and 190 in the battle reads
 * 5.
 */
const frailty = (type: MonsterType) => ofZombie(type, (zombie) => 100 - (100 * zombie.maxHp) / zombie.data.hp);

/**
 * Counts the boxes lying on a freshly laid board, so a text that promises one more must raise it
 * by 1.
 */
const boxes = (stage: number) =>
  inBattle(({ board }) => board.all((piece) => piece.IsItem() && piece.stage === stage).length);

/**
 * A skill that can be added counts as 1 and any other as 0, so a newly researched one raises the
 * gauge by exactly 1.
 */
const offered = (place: number) =>
  inBattle(() => Number(BattleData.Inst().IsCanAddSkill(BattleData.Inst().GetSkillCfg(RESEARCHED[place]?.[0] ?? 0))));

/** Of a hundred new pieces. */
const coins = inBattle(({ battleInfo }) => {
  // Both readings draw from the same seed, so the difference between them comes from the changed
  // chance and not from luck. Dividing the hits among 20,000 draws by 200 gives percent: 500 hits
  // read 2.5.
  Chance.I.rules.seed(1);
  return range(1, 20_000).filter(() => RandomHeroId(battleInfo) === 0).length / 200;
});

/** The heroes that a tavern lends before it lets the line-up go on. */
const helpers: Gauge = async (game) => {
  command('GMRALTSet', 2, 1);
  LoseTempleCtrl.Inst().SendLoseMove(2);
  await answered(game);
  await game.open('LoseTempleTavernView', 1);
  // The tavern closes by itself after the last helper, so the number of taps until then is the
  // number of helpers.
  let picks = 0;
  for (; game.views.IsOpen('LoseTempleTavernView'); picks++) {
    await game.wait(0.4);
    await game.tap('BtnSelect');
  }
  expect(LoseTempleData.Inst().BlockPass).toBe(1);
  await game.wait(0.4);
  return picks;
};

/** Where the server stops giving pickaxes; the screen must say the same. */
const pickaxes: Gauge = async (game) => {
  // Starts from none and lets ten hours pass, which must be long enough to reach the limit; the
  // comparison below would fail if it were not.
  await hold(game, ItemId.Pickaxe, 0);
  await skip(game, 1);
  await skip(game, hours(10));
  expect(MiningData.Inst().GetExcavateNumLimit()).toBe(Item.GetNum(ItemId.Pickaxe));
  return Item.GetNum(ItemId.Pickaxe);
};

/**
 * The time left is taken for the whole wait, so it has to be read just after a countdown has
 * begun. If nine tenths of PICKAXE_SECONDS are left, the gauge reads 10.
 */
const soonerPickaxe: Gauge = async (game) => {
  await hold(game, ItemId.Pickaxe, 99);
  await hold(game, ItemId.Pickaxe, 0);
  MiningCtrl.Inst().ReqInfo();
  await answered(game);
  return 100 - (100 * (MiningData.Inst().GetExcavateFlushTime() - TimeCtrl.Inst().ServerTime)) / PICKAXE_SECONDS;
};

/** Percent saved on the first level of the first talent; the screen must promise what the server then takes. */
const quickerResearch: Gauge = async (game) => {
  const data = InstituteData.Inst();
  // Back to level 0, so that both readings time the same step of the same talent.
  await setTalent(game, 1, 0);
  const promised = data.GetItemData(1)?.GetUpTime() ?? 0;
  MiningCtrl.Inst().SendReq(MiningReqType.InstituteUpLevel, 1);
  await answered(game);
  // The answer takes a moment to arrive, hence the two seconds of tolerance.
  expect(Math.abs(data.GetTimestamp() - TimeCtrl.Inst().ServerTime - promised)).toBeLessThan(2);
  // Lets the research end, so that the next reading can begin one of its own.
  await skip(game, promised);
  // A promise of 300 seconds reads 0, one of 270 reads 10.
  return 100 - (100 * promised) / 300;
};

/** Percent more than the 8 gems of the vein at the cave's entrance. Only a new player has that vein. */
const gems: Gauge = async () => {
  // Has to be read before the fresh player exists, because from then on the data belongs to him.
  // The level is then handed on to him.
  const level = InstituteData.Inst().GetItemLevel(SIEVE);
  const fresh = await adventuring();
  await setTalent(fresh, SIEVE, level);
  const before = Item.GetNum(ItemId.RedGem);
  MiningCtrl.Inst().SendReq(MiningReqType.Excvate, 2, 2);
  await answered(fresh);
  // With 8 gems this reads 0, with 10 it reads 25.
  return (100 * (Item.GetNum(ItemId.RedGem) - before)) / 8 - 100;
};
/**
 * The talent whose level gems carries over. It may stand below its use, since a gauge runs only
 * after the whole module has loaded.
 */
const SIEVE = 10;

/** What a text speaks of. The gauge must rise by the text's number, or by 1 for a new skill and without a number. */
const GAUGES: readonly (readonly [words: RegExp, gauge: Gauge])[] = [
  [/New skill.*harder/, offered(0)],
  [/New skill.*faster/, offered(1)],
  [/New skill.*moves/, offered(2)],
  [/New skill.*plants/, offered(3)],
  [/moves/, moves],
  ...HERO_READINGS.map(([words, read]) => [words, ofHero(read)] as const),
  [/Heavy hits/, heavy],
  [/Plain zombies/, frailty(MonsterType.Normal)],
  [/Bosses/, frailty(MonsterType.Boss)],
  [/slower/, ofZombie(MonsterType.Normal, (zombie) => -100 * zombie.speedScale)],
  [/green box/, boxes(1)],
  [/purple box/, boxes(3)],
  [/one more row/, inBattle(({ battleBG }) => battleBG.Row)],
  [/second helper/, helpers],
  [/battle experience/, inBattle(({ battleInfo }) => 100 * battleInfo.skillAttri.monsterExpPercent)],
  [/chance of coins/, coins],
  [/more pickaxes/, pickaxes],
  [/sooner/, soonerPickaxe],
  [/less time/, quickerResearch],
  [/red gems/, gems],
];

/**
 * Gives relics the same shape as talents, so that one test can measure both.
 */
const relics = lost_temple.remains.map(({ remains_id, remains_effect }) => ({
  what: `relic ${remains_id}`,
  textId: remains_effect,
  async take(game: Client) {
    command('relic', remains_id);
    await answered(game);
  },
}));

/**
 * Keeps a row when the next one belongs to another talent, that is, the last level listed. With
 * talent ids 1, 1, 1, 2, 2 the third and the fifth row stay. This needs the rows of a talent to
 * stand together.
 */
const talents = institute.talent
  .filter((row, at, rows) => rows[at + 1]?.talent_id !== row.talent_id)
  .map(({ talent_id, level, describe }) => ({
    what: `talent ${talent_id} at level ${level}`,
    textId: describe,
    take: (game: Client) => setTalent(game, talent_id, level),
  }));

test.each([...relics, ...talents])('$what does what its text says', async ({ textId, take }) => {
  const game = await adventuring();
  // Relics belong to a temple run, so one is begun before anything is measured.
  LoseTempleCtrl.Inst().SendLoseStart(1);
  await answered(game);
  const text = LH.GetLangCfgStrById(textId);
  // The first match wins, so the order of GAUGES matters: a new skill that hits harder also fits
  // the plain words for more damage, and its own entry must come earlier.
  const [, gauge] = GAUGES.find(([words]) => words.test(text)) ?? [];
  // A text that no gauge covers fails loudly, so a new relic or talent cannot slip through
  // unmeasured.
  if (!gauge) throw new Error(`Nothing measures "${text}"`);
  const promised = text.startsWith('New skill') ? 1 : Number(/\d+/.exec(text)?.[0] ?? 1);
  // The share of the promise that came true must be 1. The precision of 0.7 allows a difference of
  // half of 10 to the power of -0.7, about 0.1, so a promise of 20 may turn out between about 18
  // and 22.
  const before = await gauge(game);
  await take(game);
  // Damage is rounded down to whole points, and coins are drawn by chance.
  expect(((await gauge(game)) - before) / promised, text).toBeCloseTo(1, 0.7);
});

test.each([
  [1, 3],
  [2, 5],
  [4, 5],
  [8, 5],
])('in the arena, talent %i strengthens the side that has it, and not the other', async (id, level) => {
  const game = await adventuring();
  // Level 1 stands at index 0, so level 5 is read from index 4.
  const text = LH.GetLangCfgStrById(InstituteData.Inst().GetItemData(id)?.rows[level - 1]?.describe ?? '');
  const [, read] = HERO_READINGS.find(([words]) => words.test(text)) ?? [];
  if (!read) throw new Error(`Nothing measures "${text}"`);
  // Both sides field the same team, so talents are the one thing that can set them apart.
  const team = { heroes: [HeroId.TouDanShou], level: 8 };
  // Plays one arena fight up to the moment when fighting begins and returns a reading for the
  // heroes of both sides, the player's first.
  const fight = async (own: number, opponent: number): Promise<number[]> => {
    // An invented opponent has the talents that the player had when the two were matched.
    await setTalent(game, id, opponent);
    // Must stay between the two changes of the talent: the opponent takes his level from the
    // first, the player fights with the second.
    await arrange((met, what) => game.until(met, what), team, team);
    await setTalent(game, id, own);
    await playOut(new ArenaRun(1), { until: () => BattleData.Inst().battleInfo.battleState === BattleState.Figth });
    const values = arenaSides().flatMap(({ heroes }) =>
      heroes.all().flatMap(({ heroCtrl }) => (heroCtrl ? read(heroCtrl) : [])),
    );
    // Clears the battle and its windows away, because the test fights three times in the same
    // game.
    BattleCtrl.Inst().ExitBattle(false);
    await game.wait(1);
    await closeAll(game);
    return values;
  };
  // The yardstick for both sides, with the talent on neither.
  const plain = await fight(0, 0);
  const promised = Number(/\d+/.exec(text)?.[0]);
  // The rise as a share of the promise: from 100 to 120 with a promise of 20 gives 1, an unchanged
  // side 0.
  const shares = (values: number[]) => values.map((value, side) => (value - (plain[side] ?? NaN)) / promised);
  // The side without the talent must not move at all, hence a plain 0 without tolerance.
  expect(shares(await fight(level, 0)), text).toEqual([expect.closeTo(1, 0.7), 0]);
  expect(shares(await fight(0, level)), text).toEqual([0, expect.closeTo(1, 0.7)]);
});

test('the arena offers a skill of the institute once it is researched', async () => {
  const game = await adventuring();
  const skill = RESEARCHED[0]?.[0] ?? 0;
  const isOffered = () =>
    ArenaData.Inst()
      .GetFightSkillPool()
      .some(({ skill_id }) => skill_id === skill);
  // Without this check, a skill that is always in the pool would pass, too.
  expect(isOffered()).toBe(false);
  await setTalent(game, InstituteData.Inst().GetCfgBySkillId(skill)?.talent_id ?? 0, 1);
  expect(isOffered()).toBe(true);
});
