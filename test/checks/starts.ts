import { HeroId } from '../../config/ids';
import { heroGene } from '../../config/item/gene';
import { lost_temple } from '../../config/lost_temple';
import { SCREENS } from '../../src/core/mod/Screens';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { RandomSkillListAction } from '../../src/battle/state/RandomSkillListAction';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import type { ViewName } from '../../src/core/mod/ViewName';
import { LoseTempleCtrl } from '../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { cellsOfStorey, isStep, LostEventType } from '../../src/features/temple/templeRules';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { lineUp } from '../../tools/play/ArenaRun';
import { atRest } from '../support/atRest';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { openShop } from '../support/shopper';
import { numbersOf } from './operations';

/** A screen from which a search begins. */
export interface Start {
  name: string;
  /** Much has been done, and waits to be claimed. */
  isBusy: boolean;
  /** Brings about its moment on the server. */
  prepare?(game: Client): unknown;
  /** The spots that this moment is about, where the rest of the screen has a search of its own. */
  first?: RegExp;
  /** Opens it from the home screen. */
  enter(game: Client): unknown;
}

const CAST = 'FishPanel/BtnFish';

/** Gives each tap the time that its animation takes. */
async function tapOn(game: Client, ...paths: string[]): Promise<void> {
  for (const path of paths) {
    await game.wait(1.5);
    await game.tap(path);
  }
  await game.wait(paths.includes(CAST) ? 7.5 : 1.5);
}

const behind = (name: string, first: RegExp, view: ViewName, ...paths: string[]): Start => ({
  name,
  first,
  isBusy: true,
  prepare: (game) => lineUp((met, what) => game.until(met, what), [1, 2, 3]),
  async enter(game) {
    await game.open(view);
    await tapOn(game, ...paths);
  },
});

/** A hero wears a gene that can be raised, and its window is open. */
const WORN_GENE: Start = {
  name: 'heroes, a worn gene',
  isBusy: true,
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

/** The board is at rest, three cards are offered, and something else is asked. */
const inBattle = (view: ViewName): Start => ({
  name: `battle, ${view}`,
  isBusy: true,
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

/** The victory is reported as the battle itself does it. */
const won = (scene: SceneType): Start => ({
  name: `${SceneType[scene]} won`,
  isBusy: true,
  first: /^Battle/,
  async enter(game) {
    BattleCtrl.Inst().SendBattleRet(true, scene, 10, [1]);
    await game.wait(1);
  },
});

/** The line-up enters a cell with this event. */
function templeEvent(type: LostEventType): Start {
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
  return {
    name: `temple, ${LostEventType[type]}`,
    first: /^(?!LoseTempleView)/,
    isBusy: true,
    prepare() {
      LoseTempleCtrl.Inst().SendLoseStart(1);
      command('GMRALTSet', before?.line ?? 1, before?.block ?? 1);
    },
    async enter(game) {
      LoseTempleData.Inst().openView();
      await tapOn(game, `MapList/0/Cells/Cell${cell?.line}_${cell?.block}/BtnMapItem`);
    },
  };
}

const KEYS = SCREENS.filter(({ modKey }, at) => SCREENS.findIndex((one) => one.modKey === modKey) === at);

const behindKeys = (isBusy: boolean): Start[] =>
  KEYS.map(({ modKey, vClass }) => ({
    name: vClass,
    isBusy,
    enter: () => ViewManager.Inst().OpenViewByKey(modKey),
  }));

/** The shop opens where it has something to claim, so each of its long list's parts is looked up. */
const shopAt = (entry: number): Start => ({
  name: `shop, entry ${entry}`,
  isBusy: true,
  first: /ShopViewMainPanel/,
  enter: (game) => openShop(game, 0, entry),
});

/** Screens without a key that stand behind several others. */
const deepOnes = (isBusy: boolean): Start[] =>
  (['ZombieRushPassView', 'DevilWarorderView', 'AssessScoreView'] as const).map((name) => ({
    name,
    isBusy,
    enter: (game) => game.open(name),
  }));

/** So that `npm test` is short. */
export const A_FEW = behindKeys(true).filter((_, at) => at % 11 === 8);

export const STARTS: readonly Start[] = [
  ...behindKeys(true),
  { name: 'LoseTempleView', isBusy: true, enter: () => LoseTempleData.Inst().openView() },
  ...[
    LostEventType.Battle,
    LostEventType.Merchant,
    LostEventType.Relics,
    LostEventType.Bonfire,
    LostEventType.Tavern,
    LostEventType.EndBox,
  ].map(templeEvent),
  behind('arena, a line-up', /HeroPage/, 'ArenaReadyView', 'HeroPage/UpBtn'),
  behind('arena, skills', /SkillPage/, 'ArenaReadyView', 'HeroPage/UpBtn', 'HeroPage/OkBtn', 'TabList/1'),
  behind('arena, a match', /MatchBtn|SetAutoBtn/, 'ArenaMainView'),
  behind('fishing, a catch', /FishGetView/, 'FishView', CAST),
  ...(['BattleView', 'BattleFreeBoxView', 'BattleFreeSpeedView', 'BattleReliveView'] as const).map(inBattle),
  ...numbersOf(SceneType).map(won),
  WORN_GENE,
  ...[2, 3, 4, 5].map(shopAt),
  ...deepOnes(true),
  ...deepOnes(false),
  ...behindKeys(false),
];
