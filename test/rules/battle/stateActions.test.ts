import { PB_CSBattleRet, PB_SCBattleReport, PB_SCBattleRevive } from '#proto';
import { beforeEach, expect, test } from 'vitest';
import { BattleAction } from '../../../src/battle/state/BattleAction';
import { START_ACTIONS, type StartData } from '../../../src/battle/state/battleClasses';
import { BattleCtrl } from '../../../src/battle/state/BattleCtrl';
import { BattleData } from '../../../src/battle/state/BattleData';
import { BattleModel, BattleState, OfferType } from '../../../src/battle/state/BattleEnums';
import { BattleEventType } from '../../../src/battle/state/BattleEvents';
import { BattleRoundReport } from '../../../src/battle/state/BattleRoundReport';
import { RandomSkillListAction } from '../../../src/battle/state/RandomSkillListAction';
import { SelectSkillAction } from '../../../src/battle/state/SelectSkillAction';
import { EventCtrl } from '../../../src/core/base/EventCtrl';
import type { CfgSkillData } from '../../../src/core/config/rows';
import { SceneType } from '../../../src/core/enums/Battle';
import { BagData } from '../../../src/core/model/BagData';
import { Outside } from '../../../src/core/model/Outside';
import { LanguageSC } from '../../../src/core/text/LanguageSC';
import { type Battle, putScene, startBattle } from '../../../tools/play/battleState';

let battle: Battle;
let pauses: boolean[];

/** Loads for ever, and takes its stage as every start does. */
class Loading extends BattleAction {
  constructor(readonly data: StartData) {
    super();
  }

  override Execute(): void {
    // The stage is copied at once, but isDone is not set, so the action remains the current one
    // and a test can act while the battle loads.
    Object.assign(BattleData.Inst().battleInfo, this.data);
  }
}

beforeEach(() => {
  battle = startBattle();
  START_ACTIONS.set(BattleModel.Normal, Loading);
  START_ACTIONS.set(BattleModel.Arena, Loading);
  pauses = [];
  EventCtrl.Inst().on(BattleEventType.Pause, (pause) => void pauses.push(pause));
});

const entry = (id: number): CfgSkillData => battle.data.GetSkillCfg(id) as CfgSkillData;

test('an offer pauses the battle until an entry is picked; one that is empty is none', () => {
  const ctrl = BattleCtrl.Inst();
  const calls = putScene();
  ctrl.PushAction(RandomSkillListAction.Create([]));
  expect([pauses, RandomSkillListAction.param]).toEqual([[], undefined]);
  ctrl.PushAction(RandomSkillListAction.Create([entry(1), entry(2), entry(3)]));
  expect(battle.data.GetSelectSkillList()).toHaveLength(3);
  ctrl.PushAction(SelectSkillAction.Create(entry(2)));
  expect([pauses, battle.data.GetSelectSkillList()]).toEqual([[true, false], undefined]);
  // A box leaves a hole in the board; the shuffle fills it itself.
  ctrl.PushAction(SelectSkillAction.Create(entry(529)));
  // One mending and one shuffle for the two picks: a needless second mending would appear here as
  // a third call.
  expect(calls).toEqual(['MendMapCell', 'SwapAllHero']);
});

test('a full level offers entries, and the pick begins the next one', () => {
  const calls = putScene();
  const { battleInfo } = battle.data;
  const full = battleInfo.ExpCfg()?.battle_exp ?? 0;
  // Experience beyond what the level needs is cut off: full + 30 reads as full. The next level
  // then begins at 1, so the 30 are not carried over.
  battleInfo.AddExp(full + 30);
  expect([battleInfo.exp, RandomSkillListAction.param]).toEqual([full, OfferType.Level]);
  const [offered] = battle.data.GetSelectSkillList() ?? [];
  BattleCtrl.Inst().PushAction(SelectSkillAction.Create(offered as CfgSkillData));
  expect([battleInfo.exp, battleInfo.level, calls.includes('MendMapCell')]).toEqual([1, 1, false]);
});

test('what is pushed while the last action runs runs once, and an offer stays', () => {
  const ran: string[] = [];
  class Named extends BattleAction {
    constructor(
      private readonly name: string,
      private readonly then?: BattleAction,
    ) {
      super();
    }

    override Execute(): void {
      ran.push(this.name);
      // The next action is pushed before isDone is set, so it arrives while this one still counts
      // as running. If it were started both by the push and by the end of this action, its name
      // would be in the list twice.
      if (this.then) BattleCtrl.Inst().PushAction(this.then);
      this.isDone = true;
    }
  }
  BattleCtrl.Inst().StartAction(new Named('a', new Named('b', new Named('c'))));
  BattleCtrl.Inst().PushAction(new Named('d'));
  expect(ran).toEqual(['a', 'b', 'c', 'd']);
});

const lineUp = (count: number): void => {
  BattleData.Inst().FightHeroCount = () => count;
};

// An empty last column means that entering is allowed. The arena with two heroes and no stamina
// lets the player in for one ticket, while three heroes are refused elsewhere even with a stamina
// of 9.
test.each<[what: string, type: SceneType, energy: number, heroes: number, tickets: number, shown: string[]]>([
  ['no stamina', SceneType.Coin, 4, 4, 0, ['体力不足']],
  ['a mode without stamina', SceneType.RunRunRun, 0, 4, 0, []],
  ['three heroes', SceneType.ShenDian, 9, 3, 0, [LanguageSC.Battle.Tip2]],
  ['an arena with two heroes', SceneType.Arena, 0, 2, 1, []],
  ['no ticket', SceneType.Arena, 9, 4, 0, ['lacking 40075']],
])('entering with %s', (_, type, energy, heroes, tickets, shown) => {
  // Clears the scene, so that the state is that of a player who is not in a battle yet.
  battle.data.battleInfo.sceneId = undefined;
  BagData.Inst().GetItemNum = () => energy;
  lineUp(heroes);
  Outside.Inst().ArenaTickets = () => tickets;
  expect(BattleCtrl.Inst().EnterBattle(1, type)).toBe(shown.length === 0);
  expect(battle.shown).toEqual(shown);
  // A second tap does nothing while the first battle loads.
  if (shown.length === 0) expect([BattleCtrl.Inst().EnterBattle(1, type), battle.shown]).toEqual([false, []]);
});

test('who leaves while the battle still loads can enter another one', () => {
  battle.data.battleInfo.sceneId = undefined;
  BagData.Inst().GetItemNum = () => 10;
  expect(BattleCtrl.Inst().EnterBattle()).toBe(true);
  // The loading action does not finish by itself, so the next entering can succeed only if leaving
  // has dropped it.
  BattleCtrl.Inst().ExitBattle();
  expect(BattleCtrl.Inst().EnterBattle()).toBe(true);
});

test('the result is sent once; the report closes the save and is shown', () => {
  const ctrl = BattleCtrl.Inst();
  const { battleInfo } = battle.data;
  const healed: (number | undefined)[] = [];
  putScene({ battleInfo, Resurgence: (hp) => void healed.push(hp) }, { pieces: () => new Map() });
  ctrl.SaveBattle();
  ctrl.SCBattleRevive(PB_SCBattleRevive.create({ reviveHp: 50 }));
  ctrl.FightEnd();
  ctrl.SCBattleReportCallback(PB_SCBattleReport.create());
  // The battle is not decided at this point, so ending it sends nothing and the report opens no
  // view. Only the revival takes effect, and its 50 reaches the scene as 500.
  expect([battle.sent, battle.shown, healed]).toEqual([[], [], [500]]);

  battle.data.AddRecordAttackValue(1, 7.5);
  // These numbers need the right field types to arrive whole: 0.5 and 1.25 have fractions, and
  // 3e10 is larger than a 32-bit integer can hold.
  const monsterList = [{ id: 2, hp: 0.5, attackList: [{ heroIndex: 35, attackerTime: 1.25, damage: 3e10 }] }];
  battleInfo.AddReport(Object.assign(new BattleRoundReport(), { buffId: [26, 1], monsterList }));
  battleInfo.SetInFightHeros([{ heroId: 1, heroLevel: 2 }]);
  // A failure at progress 7 is reported as round 6.
  Object.assign(battleInfo, { roundProgerss: 7, battleState: BattleState.Fail });
  ctrl.FightEnd();
  ctrl.FightEnd();
  expect(battle.sent).toHaveLength(1);
  // Rounds that were survived.
  expect(battle.sent[0]).toMatchObject({ battleResult: 0, battleRound: 6, battleParam: [1] });
  const none = { heroId: 0, heroDamage: 0, heroLevel: 1 };
  // Goes through the bytes and back, because a plain object would keep values that its message
  // type cannot carry.
  const arrived = PB_CSBattleRet.decode(PB_CSBattleRet.encode(battle.sent[0] as PB_CSBattleRet));
  expect(arrived.roundList).toMatchObject([{ buffId: [26, 1], monsterList }]);
  // One hero has fought, and the list is filled up to four places with hero 0 at level 1.
  expect(arrived.heroList).toMatchObject([{ heroId: 1, heroDamage: 7.5, heroLevel: 2 }, none, none, none]);

  ctrl.SCBattleReportCallback(PB_SCBattleReport.create({ battleRound: 6 }));
  expect([battle.shown, ctrl.GetSaveData()]).toEqual([['BattleFinishView'], undefined]);
});
