/*
 * Describes the guides for the tests that walk through them. LESSONS tells, by a guide's number,
 * how to see that its aim is reached and how to reach it without the guide. ROADS puts guides that
 * follow one another together with the account, the screen and the ways in and out. Both act on
 * the running client through its controllers and data, so they need a game that is logged in. The
 * helpers above each table only save repeating what several entries share.
 */
import { function_guide } from '../../config/function_guide';
import { FIRST_NEW_HERO, ItemId } from '../../config/ids';
import { VETERAN } from '../../server/features/lateGame';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { Mod } from '../../src/core/mod/Mod';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroData } from '../../src/core/model/HeroData';
import { Item } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { InstituteData } from '../../src/features/cave/institute/InstituteData';
import { indexOf, MiningBlockType } from '../../src/features/cave/mining/caveRules';
import { MiningData } from '../../src/features/cave/mining/MiningData';
import { TabPlace } from '../../src/features/menu/MainData';
import { ShopCtrl } from '../../src/features/shop/ShopCtrl';
import { TerritoryCtrl } from '../../src/features/territory/TerritoryCtrl';
import { TerritoryData } from '../../src/features/territory/TerritoryData';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import type { StepRow } from '../../src/ui/guide/GuideData';
import { lineUp } from '../../tools/play/ArenaRun';
import type { Client } from '../support/client';
import { command } from '../support/command';
import { childOf } from '../support/tester';

/** What a guide teaches. */
interface Lesson {
  /** Who has done it needs the guide no more. */
  isLearnt?(): boolean;
  /** Does it, or a part of it, without the guide. */
  learn?(): void;
}

/**
 * Returns a function, so the request goes out when learn is called and not while the table is
 * built.
 */
const raise = (hero: number) => (): void => HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_UP, [hero]);
const placing: Lesson = { isLearnt: () => !RoleData.Inst().IsBattleDefGuide() };
/**
 * The waiting function handed to lineUp resolves at once, so no condition is waited for, and
 * nobody waits for the end of it either. The result shows in isLearnt once the data has changed.
 */
const liningUp: Lesson = {
  isLearnt: () => ArenaData.Inst().heroLength > 0,
  learn: () => void lineUp(() => Promise.resolve(), [1, 2, 3]),
};

/**
 * An entry may be missing, as for 9, 12 and 16, or lack learn, as for 4, 5 and 6. Whoever reads
 * the table has to allow for both; a guide without isLearnt cannot be excused as learnt.
 */
export const LESSONS: Readonly<Partial<Record<number, Lesson>>> = {
  1: { isLearnt: () => HeroData.Inst().IsHeroLevel(2), learn: raise(1) },
  2: { isLearnt: () => Item.GetNum(ItemId.GreenKey) === 0, learn: () => ShopCtrl.Inst().SendShopBoxReqOpen(0) },
  3: { isLearnt: () => HeroData.Inst().GetHeroLevel(FIRST_NEW_HERO) > 0, learn: raise(FIRST_NEW_HERO) },
  4: { isLearnt: () => MiningData.Inst().GetBlockList()[indexOf(2, 2)]?.coldType === MiningBlockType.None },
  // Any way home will do.
  5: { isLearnt: () => true },
  6: { isLearnt: () => InstituteData.Inst().GetTimestamp() > 0 },
  7: {
    isLearnt: () => TerritoryData.Inst().InfoBotRunNum > 0,
    learn: () => TerritoryCtrl.Inst().SendTerritoryReqFetchItem(RoleData.Inst().InfoRoleId, 2, 1),
  },
  8: { isLearnt: () => TerritoryData.Inst().InfoBotNum > 2, learn: () => TerritoryCtrl.Inst().SendTerritoryReqBuy() },
  10: placing,
  11: placing,
  13: liningUp,
  14: liningUp,
  15: liningUp,
};

/** Those that wait for a tap. */
export const stepsOf = (guide: number): readonly StepRow[] =>
  function_guide.guide.filter(({ step_id, step_type }) => step_id === guide && step_type === 2);

/** Guides that follow one another. */
export interface Road {
  /**
   * In the order in which they come, since an undisturbed run is compared with their steps in just
   * this order.
   */
  guides: readonly number[];
  account: string;
  /** The screen on which they begin. */
  place: ViewName;
  /**
   * Like leave, it may return a promise or nothing of interest, so a caller should await the
   * result.
   */
  enter(game: Client): unknown;
  /**
   * Has to bring the player off the screen, because the next visit is to be a new one.
   */
  leave(game: Client): unknown;
  /** What else makes a role new to them. */
  prepare?(): void;
}

/**
 * The value of TabPlace is used as the child's index in the menu's list, so the two orders must
 * agree.
 */
const tab =
  (place: TabPlace) =>
  (game: Client): Promise<void> =>
    game.tap(childOf(game, 'MainMenu', 'List', place));

/**
 * The screen is opened by its module's key but closed by its name, so both arguments must mean the
 * same view.
 */
const behindKey = (modKey: number, place: ViewName): Omit<Road, 'guides'> => ({
  account: VETERAN,
  place,
  enter: ({ views }) => views.OpenViewByKey(modKey),
  leave: ({ views }) => views.CloseView(place),
});

const home: Omit<Road, 'guides'> = {
  account: 'anna',
  place: 'MainView',
  enter: tab(TabPlace.Home),
  leave: tab(TabPlace.Heroes),
};

/**
 * The order matters for guides that appear twice: the steps of guide 2 are disturbed on the first
 * road that has it. A new road with known guides therefore adds no such cases if it stands further
 * down.
 */
export const ROADS: readonly Road[] = [
  { ...home, guides: [1, 2, 3] },
  {
    ...home,
    guides: [2, 5],
    // Who has the new hero already is only led home.
    prepare: () => {
      // The command comes first and the setting is cleared after it, so whatever the command does
      // to that setting, it ends at 0.
      command('raised');
      RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + 3, 0);
    },
  },
  {
    account: VETERAN,
    guides: [7, 8, 9],
    place: 'TerritoryView',
    enter: tab(TabPlace.Land),
    leave: tab(TabPlace.Home),
  },
  { ...behindKey(Mod.Mining.View, 'MiningView'), guides: [4] },
  { ...behindKey(Mod.Institute.View, 'InstituteView'), guides: [6] },
  {
    account: VETERAN,
    guides: [10, 11, 12],
    place: 'BattleDefView',
    // This screen belongs to a battle, so the way in and out leads through the battle's
    // controller, not through a tab or a module's key.
    enter: () => BattleCtrl.Inst().EnterBattle(1, SceneType.Defense),
    leave: () => BattleCtrl.Inst().ExitBattle(),
    // Without this reset, a role whose setting is already used up would not count as new to these
    // guides.
    prepare: () => RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingBattleDefGuide, 0),
  },
  { ...behindKey(Mod.Arena.View, 'ArenaMainView'), guides: [13, 14, 15, 16] },
];
