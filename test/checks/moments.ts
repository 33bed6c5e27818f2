import { PB_SCBattleReport } from '#proto';
import { HeroId } from '../../config/ids';
import { heroGene } from '../../config/item/gene';
import { skinItem } from '../../config/item/species';
import { lost_temple } from '../../config/lost_temple';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { RandomSkillListAction } from '../../src/battle/state/RandomSkillListAction';
import { ACTIVITY_TYPE } from '../../src/core/enums/Activity';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { AdType } from '../../src/core/enums/Role';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { RoleCtrl } from '../../src/core/model/RoleCtrl';
import { RoleData } from '../../src/core/model/RoleData';
import { WeaponItemModel } from '../../src/core/model/WeaponItemModel';
import { Time } from '../../src/engine/Time';
import { FishState } from '../../src/features/fishing/FishConfig';
import { FishData } from '../../src/features/fishing/FishData';
import { MainFBData } from '../../src/features/mainline/MainFBData';
import { LoseTempleCtrl } from '../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { cellsOfStorey, isStep, LostEventType, type TempleCell } from '../../src/features/temple/templeRules';
import { findMatch, lineUp } from '../../tools/play/ArenaRun';
import { atRest } from '../support/atRest';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { openShop } from '../support/shopper';
import { numbersOf } from './operations';
import type { Start } from './starts';

/** Most come on a busy day. */
type Moment = Omit<Start, 'day'> & Partial<Pick<Start, 'day'>>;

const CAST = 'FishPanel/BtnFish';

/** Gives each tap the time that its animation takes. */
async function tapOn(game: Client, ...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.wait(1.5);
    await game.tap(path);
  }
  await game.wait(paths.includes(CAST) ? 7.5 : 1.5);
}

const behind = (name: string, first: RegExp, view: ViewName, ...paths: string[]): Moment => ({
  name,
  first,
  prepare: (game) => lineUp((met, what) => game.until(met, what), [1, 2, 3]),
  async enter(game) {
    await game.open(view);
    await tapOn(game, ...paths);
  },
});

/** A hero wears a gene that can be raised, and its window is open. */
const WORN_GENE: Moment = {
  name: 'heroes, a worn gene',
  first: /Gene(?!Panel)/,
  async prepare(game) {
    command('additem', heroGene(HeroId.HuiMieGu, 2, 1), 1);
    await game.wait(0.2);
    HeroCtrl.Inst().SendHeroGeneWear(HeroId.HuiMieGu, 1, HeroData.Inst().GeneList.at(-1)?.geneIndex ?? 0);
  },
  async enter(game) {
    await game.open('HeroInfoView', HeroId.HuiMieGu);
    await tapOn(game, 'TabList/1', 'GenePanel/Gene1', 'BtnDetails');
  },
};

/** A weapon can be woken, then raised, and at its step's cap it can break through. */
const weapon = (improved: number): Moment => {
  const shown = (): WeaponItemModel | undefined => WeaponItemModel.Create(HeroId.HuiMieGu);
  return {
    name: `heroes, a weapon improved ${improved} times`,
    first: /^WeaponView/,
    async prepare(game) {
      for (let at = 0; at < improved; at++) {
        const request = at === 0 ? HeroReqType.WEAPON_ACTIVE : HeroReqType.WEAPON_UP;
        HeroCtrl.Inst().SendHeroReq(request, [shown()?.id ?? 0]);
        await game.wait(0.1);
      }
    },
    async enter(game) {
      await game.open('WeaponView', shown());
      await tapOn(game, 'TabList/1');
    },
  };
};

/** While the angler still moves from an earlier try, a tap casts nothing. */
const CAST_AT_REST: Moment = {
  name: 'fishing, a cast',
  first: /BtnFish$/,
  async enter(game) {
    await game.open('FishView');
    await game.until(() => FishData.Inst().FlushData.FishState === FishState.idle, 'the angler rests');
  },
};

const SPARE_SKIN: Moment = {
  name: 'fishing, a spare skin',
  prepare: () => command('additem', skinItem(1), 2),
  enter: (game) => game.open('FishGetFashionView', { reward_data: { itemId: skinItem(1) } }),
};

/** The board is at rest, three cards are offered, and something else is asked. */
const inBattle = (view: ViewName): Moment => ({
  name: `battle, ${view}`,
  first: new RegExp(`^${view}/`),
  async enter(game) {
    await atRest(game);
    const data = BattleData.Inst();
    const cards = data.RandomSkillList([1, 1, 1], 1);
    BattleCtrl.Inst().PushAction(RandomSkillListAction.Create(cards));
    [data.otherInfo.freeSkill] = cards;
    if (view !== 'BattleView') await game.open(view);
    await game.wait(1);
  },
});

/** It offers a box. */
const VICTORY: Moment = {
  name: 'battle, the report of a victory',
  enter(game) {
    BattleData.Inst().SetFinishInfo(PB_SCBattleReport.create({ battleResult: 1, battleRound: 10, battleParam: [1] }));
    return game.open('BattleFinishView');
  },
};

/** Leads the line-up to where a cell with this event comes next; answers that cell. */
function leadTo(type: LostEventType): TempleCell | undefined {
  const cells = cellsOfStorey(lost_temple.temple_difficulty, 1, 1);
  // Nothing ever happens on the first line.
  const steps = cells
    .slice(cells.findIndex(({ line }) => line > 1))
    .flatMap((before) =>
      cells.flatMap((cell) =>
        cell.event_type === type && cell.line === before.line + 1 && isStep(before.block, cell.line, cell.block)
          ? { before, cell }
          : [],
      ),
    );
  const { before, cell } = steps[0] ?? {};
  LoseTempleCtrl.Inst().SendLoseStart(1);
  command('GMRALTSet', before?.line ?? 1, before?.block ?? 1);
  return cell;
}

/** The line-up enters a cell with this event. */
function templeEvent(type: LostEventType): Moment {
  let cell: TempleCell | undefined;
  return {
    name: `temple, ${LostEventType[type]}`,
    first: /^(?!LoseTempleView)/,
    prepare: () => void (cell = leadTo(type)),
    async enter(game) {
      LoseTempleData.Inst().openView();
      await tapOn(game, `MapList/0/Cells/Cell${cell?.line}_${cell?.block}/BtnMapItem`);
    },
  };
}

/** Lets a battle of this kind be fought, and answers at which stage; without an entry, the first stage is open. */
const BATTLES: Readonly<Partial<Record<SceneType, (game: Client) => unknown>>> = {
  [SceneType.DayChallenge]: () => MainFBData.Inst().CfgDailyChallengeDataChallengeBossInfo()?.barrier_id,
  // It opens every other day.
  [SceneType.Coin]: () => void Time.I.setWall(Time.I.wall + 86_400_000),
  [SceneType.RunRunRun]: () => command('ranextstate', ACTIVITY_TYPE.ZombieGoGoGo),
  async [SceneType.ShenDian](game) {
    const cell = leadTo(LostEventType.Battle);
    await game.wait(0.2);
    LoseTempleCtrl.Inst().SendLoseMove(cell?.block ?? 0);
    return lost_temple.temple_battle.find(({ event_id }) => event_id === cell?.event_id)?.barrier_id;
  },
  async [SceneType.Arena](game) {
    const until = (met: () => boolean, what: string): Promise<void> => game.until(met, what);
    await lineUp(until, [1, 2, 3]);
    await findMatch(until);
  },
};

/** The victory is reported as the battle itself does it. */
function won(scene: SceneType): Moment {
  let stage: unknown;
  return {
    name: `${SceneType[scene]} won`,
    day: 'quiet',
    first: /^Battle/,
    async prepare(game) {
      // The new day has begun with the last request.
      await game.wait(0.2);
      stage = await BATTLES[scene]?.(game);
    },
    async enter(game) {
      BattleData.Inst().battleInfo.kill_monster = 100;
      BattleCtrl.Inst().SendBattleRet(true, scene, 10, [Number(stage ?? 1)]);
      await game.wait(1);
    },
  };
}

/** The shop opens where it has something to claim, so each of its long lists' parts is looked up. */
const shopAt = (tab: number, entry: number): Moment => ({
  name: `shop, tab ${tab}, entry ${entry}`,
  first: /ShopView(Main|Sale)Panel/,
  enter: (game) => openShop(game, tab, entry),
});

/** What came for an advert costs diamonds now. */
const ADVERTS_WATCHED: Moment = {
  name: 'shop, adverts watched',
  first: /Flush$/,
  async prepare(game) {
    while (RoleData.Inst().IsCanAD(AdType.shop_dicount_flush)) {
      RoleCtrl.Inst().ReqAdverReward(AdType.shop_dicount_flush);
      Time.I.setWall(Time.I.wall + 120_000);
      await game.wait(1);
    }
  },
  enter: (game) => openShop(game, 0, 3),
};

/** What no screen shows by itself. */
export const MOMENTS: readonly Moment[] = [
  { name: 'LoseTempleView', enter: () => LoseTempleData.Inst().openView() },
  ...[
    LostEventType.Battle,
    LostEventType.Merchant,
    LostEventType.Relics,
    LostEventType.Bonfire,
    LostEventType.Tavern,
    LostEventType.EndBox,
  ].map(templeEvent),
  // What is saved is locked, until the player unlocks it.
  behind('arena, a line-up', /HeroPage/, 'ArenaReadyView', 'HeroPage/OkBtn'),
  behind('arena, skills', /SkillPage/, 'ArenaReadyView', 'TabList/1'),
  behind('arena, a match', /MatchBtn|SetAutoBtn/, 'ArenaMainView'),
  behind('fishing, a catch', /FishGetView/, 'FishView', CAST),
  // While orders are open, it can be handed in.
  { ...behind('fishing, a wanted catch', /FishGetView/, 'FishView', CAST), day: 'quiet' },
  CAST_AT_REST,
  SPARE_SKIN,
  ...(['BattleView', 'BattleFreeBoxView', 'BattleFreeSpeedView', 'BattleReliveView'] as const).map(inBattle),
  ...numbersOf(SceneType).map(won),
  VICTORY,
  WORN_GENE,
  ...[0, 1, 30].map(weapon),
  ...[1, 2, 3, 4, 5].map((entry) => shopAt(0, entry)),
  shopAt(1, 0),
  ADVERTS_WATCHED,
  behind('supply card, a chosen piece', /BtnGet$/, 'SevenDayHeroView', 'BtnReward', 'ShowList/0', 'BtnConfirm'),
];
