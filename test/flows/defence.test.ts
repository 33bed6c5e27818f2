/*
 * Plays the yard defence by finger and, for whole battles, through DefenceRun. enter opens a
 * battle, fresh or from a save, and waits until it can be touched; heroes are arranged on pots
 * while the state is SanXiao, and the round is fought in Figth. BattleData holds the state that
 * the battle and the checks share, so info reads it again at each call. Saves taken from
 * BattleCtrl are handed to a new client, which has to carry the battle on.
 */
import { expect, test } from 'vitest';
import { MemoryStore } from '../../server/host/Store';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState, MonsterObjBuffType } from '../../src/battle/state/BattleEnums';
import type { BattleSaveData } from '../../src/battle/state/BattleSave';
import { SceneType } from '../../src/core/enums/Battle';
import { ROLE_SETTING_TYPE } from '../../src/core/enums/Role';
import { HeroData } from '../../src/core/model/HeroData';
import { RoleData } from '../../src/core/model/RoleData';
import { Language } from '../../src/core/text/Language';
import type { Vec } from '../../src/engine/geometry';
import { Stage } from '../../src/engine/Stage';
import { cellCentre } from '../../src/modes/defence/cells';
import { type DefBattleScene, defenceScene } from '../../src/modes/defence/DefBattleScene';
import { GuideCtrl } from '../../src/ui/guide/GuideCtrl';
import { UiList } from '../../src/uikit/UiList';
import { playOut, stateHash } from '../../tools/play/BattleRun';
import { DefenceRun } from '../../tools/play/DefenceRun';
import { living } from '../../tools/play/living';
import type { Client } from '../support/client';
import { closeAll } from '../support/closeAll';
import { FaultyDoor } from '../support/FaultyDoor';
import { playing, playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { overhear } from '../support/tester';

const info = () => BattleData.Inst().battleInfo;

async function enter(game: Client, save?: BattleSaveData): Promise<DefBattleScene> {
  BattleCtrl.Inst().EnterBattle(1, SceneType.Defense, save);
  // The scene and its window are awaited together, since a finger needs both: the pots lie in the
  // one and the list in the other.
  await game.until(() => defenceScene()?.isLoaded === true && game.views.IsOpened('BattleDefView'), 'the yard');
  await game.wait(1.3);
  const scene = defenceScene();
  if (!scene) throw new Error('The battle is over.');
  return scene;
}

/**
 * Without a target the finger goes down and up on the same spot, which takes a hero off its pot.
 */
async function drag(game: Client, from: Vec, to = from): Promise<void> {
  await game.drag(from, to);
  await game.wait(0.3);
}

/**
 * An unknown cell gives the point 0, 0 and no error.
 */
const potOf = (scene: DefBattleScene, cell: number): Vec => scene.heroes.blockMap.get(cell)?.PutPos() ?? { x: 0, y: 0 };
const standing = (scene: DefBattleScene) =>
  Object.fromEntries([...scene.heroMap].map(([cell, hero]) => [cell, hero.data.hero_id]));
/**
 * Writes to the HeroData of the moment, so it is called again after each new client and before the
 * battle begins.
 */
const grown = (level: number): void => HeroData.Inst().HeroList.forEach((hero) => (hero.heroLevel = level));

test('heroes are put on pots, moved, swapped and taken back, and then the round begins', async () => {
  const game = await playing();
  const told = overhear();
  const scene = await enter(game);
  const drawer = (): number => game.see('Drawer').y;
  const closed = drawer();
  // Nobody stands in the yard yet, so the start is refused with a tip and the state stays.
  await game.tap('StartGameBtn');
  expect([told, info().battleState]).toEqual([[Language.DefenseHome.Tip3], BattleState.SanXiao]);

  await game.tap('HeroBtn');
  await game.wait(0.6);
  // A placed hero leaves the list, so entry 0 is the next hero each time.
  for (let i = 0; i < 3; i++) await game.tap('List/0');
  expect(standing(scene)).toEqual({ 9: 1, 10: 2, 11: 3 });
  // From 9, 10, 11 holding 1, 2, 3: the first drag swaps 1 and 3, the second moves 2 to the empty
  // 19, and the third ends beside the pots, so 2 goes back to 19.
  await drag(game, potOf(scene, 9), potOf(scene, 11));
  await drag(game, potOf(scene, 10), potOf(scene, 19));
  await drag(game, potOf(scene, 19), { x: 20, y: 1400 });
  expect(standing(scene)).toEqual({ 9: 3, 11: 1, 19: 2 });
  expect(scene.GetHero2(19)?.worldPosition).toEqual(potOf(scene, 19));
  // The player has four heroes: two stay in the yard, and hero 3 goes back to the list as one of
  // two.
  await drag(game, potOf(scene, 9));
  expect([standing(scene), game.see('List', UiList).numItems]).toEqual([{ 11: 1, 19: 2 }, 2]);

  const opened = drawer();
  // The drawer is open here, so the first tap closes it and the second opens it.
  for (const y of [closed, opened]) {
    await game.tap('HeroBtn');
    await game.wait(0.6);
    expect(drawer()).toBeCloseTo(y);
  }
  expect(opened).toBeLessThan(closed);

  await game.tap('StartGameBtn');
  await game.wait(0.6);
  expect([info().battleState, [...info().in_battle_heros].sort(), scene.node.y, drawer()]).toEqual([
    BattleState.Figth,
    [1, 2],
    0,
    closed,
  ]);
  // During the fight the same touch takes nobody away.
  await drag(game, potOf(scene, 11));
  expect([scene.heroBattleCount, game.see('StartGameBtn').visible]).toEqual([2, false]);
});

test('no more heroes are placed than there are pots', async () => {
  const game = await playingLate();
  const told = overhear();
  const scene = await enter(game);
  await game.tap('HeroBtn');
  await game.wait(0.6);
  // There are seven pots, so the eighth tap brings the tip and no hero.
  for (let i = 0; i < 8; i++) await game.tap('List/0');
  expect([scene.heroBattleCount, told]).toEqual([7, [Language.DefenseHome.Tip4]]);
});

/** Taps for the finger so often. */
async function follow(game: Client, steps: number): Promise<void> {
  for (let i = 0; i < steps; i++) {
    // The tap goes to a fixed point, wherever the finger points; waiting for the finger keeps a
    // tap from being spent between two steps.
    await game.until(() => game.see('Finger').visible, 'the finger shows');
    await game.wait(0.3);
    await game.tapAt(400, 800);
  }
}

/** The lesson and the guides around it are still to come. */
function forget(): void {
  // Zero stands for not yet seen. The settings of guides 10 to 12 lie at SettingGuideStart plus
  // the id.
  const { SettingBattleDefGuide, SettingGuideStart } = ROLE_SETTING_TYPE;
  for (const setting of [SettingBattleDefGuide, ...[10, 11, 12].map((id) => SettingGuideStart + id)])
    RoleData.Inst().ChangeRoleSystemSetInfo(setting, 0);
}

test('the first time, guides lead to the list, and the lesson teaches swapping and removing, once', async () => {
  const at = '2027-03-01 12:00';
  const door = new FaultyDoor(serverFor(at, undefined, true).handle);
  const game = await playing({ at, server: door.open });
  forget();
  await game.open('GuideView');
  const scene = await enter(game);
  // The server's word that it has begun comes after its end.
  Object.assign(door, { chance: 1, kinds: ['late'] });
  await follow(game, 3);
  await game.until(() => game.views.IsOpened('BattleDefGuideView'), 'the lesson');

  // While the lesson asks for a swap, a drag to an empty pot and a touch that would remove a hero
  // are both ignored; swapping 9 and 10 moves it on to its second tip.
  await drag(game, potOf(scene, 9), potOf(scene, 11));
  await drag(game, potOf(scene, 9));
  expect(standing(scene)).toEqual({ 9: 1, 10: 2 });
  await drag(game, potOf(scene, 9), potOf(scene, 10));
  expect(game.see('Word').text).toBe(Language.DefenseHome.GuideTip2);
  // After the swap hero 2 stands on 9, so removing it leaves hero 1 on 10.
  await drag(game, potOf(scene, 9));
  expect(standing(scene)).toEqual({ 10: 1 });

  await follow(game, 1);
  expect([GuideCtrl.Inst().IsGuiding(), info().battleState]).toEqual([false, BattleState.SanXiao]);
  await game.tap('List/0');
  expect([scene.heroBattleCount, game.views.IsOpen('BattleDefGuideView'), BattleData.Inst().IsGuide()]).toEqual([
    2,
    false,
    false,
  ]);
});

test.each([1, 2])('who leaves after tap %i for the finger is led to the lesson at the next visit', async (taps) => {
  // The store outlives the clients, so the next one finds the forgotten settings and whatever the
  // guide has noted. The first visit stops after one or two taps; the second must still need all
  // three.
  const data = new MemoryStore();
  let game = await playing({ data });
  forget();
  for (const steps of [taps, 3]) {
    game = await playing({ data });
    await game.open('GuideView');
    await enter(game);
    await follow(game, steps);
    await game.wait(1);
  }
  expect(game.views.IsOpened('BattleDefGuideView')).toBe(true);
});

test.each([
  ['a saved fight goes on before the lesson comes', BattleState.Figth, false],
  ['where two heroes of a save stand, the lesson comes at once', BattleState.SanXiao, true],
])('%s', async (_, state, comes) => {
  const scene = await enter(await playing());
  for (const heroId of [1, 2]) scene.PutHero({ heroId, heroLevel: 1 });
  if (state === BattleState.Figth) scene.StartGame();
  // The save is made in one client and given by hand to another, which has a store of its own.
  // Heroes 1 and 2 already stand in it, so no guide has to lead to the list first.
  BattleCtrl.Inst().SaveBattleDef();
  const save = BattleCtrl.Inst().GetSaveData();
  const game = await playing();
  forget();
  await game.open('GuideView');
  await enter(game, save);
  const { battleState } = info();
  expect([battleState, GuideCtrl.Inst().IsGuiding(), game.views.IsOpened('BattleDefGuideView')]).toEqual([
    state,
    false,
    comes,
  ]);
});

test('who has left in the lesson is still shown where the round begins', async () => {
  const game = await playing();
  // Guides 10 and 11 still count as done; with 12 open, the step points at the start button.
  RoleData.Inst().ChangeRoleSystemSetInfo(ROLE_SETTING_TYPE.SettingGuideStart + 12, 0);
  await game.open('GuideView');
  await enter(game);
  expect(GuideCtrl.Inst().CurStepCfg()?.step_param_1).toBe('BattleDefViewStartGameBtn');
});

test('strong heroes hold all three yards; the battle goes the same way again and leaves nothing behind', async () => {
  const game = await playingLate();
  const after: unknown[] = [];
  // The same battle at two frame rates must end with equal figures. living is read after the
  // battle is left and the windows are closed, so anything that piles up from one pass to the next
  // makes the two differ.
  for (const fps of [60, 30]) {
    grown(15);
    const run = new DefenceRun(2);
    await playOut(run, { fps });
    const end = [run.won, info().roundProgerss, info().kill_monster, info().hp];
    expect(end.slice(0, 2)).toEqual([true, 30]);
    await game.until(() => game.views.IsOpened('BattleFinishView'), 'the result');
    expect(BattleCtrl.Inst().GetSaveData()).toBeUndefined();
    BattleCtrl.Inst().ExitBattle();
    await closeAll(game);
    after.push([end, living()]);
  }
  expect(after[1]).toEqual(after[0]);
});

test.each([
  ['between two rounds', BattleState.SanXiao],
  ['in a fight', BattleState.Figth],
])('a battle that is left %s goes on from its save to the same end', async (_, state) => {
  const ends: string[] = [];
  let save: BattleSaveData | undefined;
  // The first pass plays from the beginning and keeps a save on the way; the second starts from
  // that save. Rounds, kills and state hash differ at the end if the save drops something the rest
  // of the battle depends on.
  for (let i = 0; i < 2; i++) {
    await playing();
    grown(3);
    const run = new DefenceRun(5, save);
    const keep = (): boolean => {
      // The first save of round 3 in the wanted state is kept, also through the second pass, and
      // returning false lets the battle run to its end.
      if (info().roundProgerss === 3 && info().battleState === state) save ??= BattleCtrl.Inst().GetSaveData();
      return false;
    };
    await playOut(run, { until: keep });
    ends.push(`${info().roundProgerss} ${info().kill_monster} ${stateHash()}`);
  }
  expect(save?.battleState).toBe(state);
  expect(ends[1]).toBe(ends[0]);
});

test('heroes of a save are not offered in the list again', async () => {
  await playing();
  await playOut(new DefenceRun(1), { until: () => info().roundProgerss === 2 });
  const save = BattleCtrl.Inst().GetSaveData();
  const game = await playing();
  const scene = await enter(game, save);
  // All four heroes stand in the yard, so the list is empty.
  expect([scene.heroBattleCount, game.see('List', UiList).numItems]).toEqual([4, 0]);
  expect(game.see('RoundNum').text).toBe('2/30');
});

test('a fallen base is revived once; zombies keep to their path through fear and a change of the window', async () => {
  const game = await playingLate();
  const scene = await enter(game);
  scene.PutHero({ heroId: 1, heroLevel: 1 });
  await game.tap('StartGameBtn');
  const [hero] = scene.heroes.all();
  // The hero is held still, so that it does not kill the zombie that is followed below.
  hero?.heroCtrl?.addPauseNum(true);
  await game.wait(9);
  const [first] = scene.dynamic.monsters.values();
  if (!hero || !first) throw new Error('Nobody has come.');
  Stage.I.resize(1200, 1600);
  await game.wait(2);
  const route = scene.dataModel.GetMonsterRoute(1)?.IJList.map(cellCentre) ?? [];
  // The distance is the sum of both offsets, so a zombie passes if it is near the centre of at
  // least one cell of its route, also after the window has changed.
  for (const { node } of scene.dynamic.monsters.values())
    expect(route.some(({ x, y }) => Math.abs(x - node.x) + Math.abs(y - node.y) <= 42.01)).toBe(true);
  const left = first.monsterCtrl.GetRoute().targetPosList.length;
  first.AddBuff({ buffType: MonsterObjBuffType.KonJu, hero, time: 0.5 });
  await game.wait(0.6);
  // Fear must not make the route start over: the number of targets ahead stays as it was. The
  // second value makes sure that more than four cells were already behind, without which a restart
  // could go unnoticed.
  expect([first.monsterCtrl.moveFunc?.data.targetPosList.length, left < route.length - 4]).toEqual([left, true]);

  // With one point left, the next zombie to arrive brings the base down.
  info().SetHP(1);
  while (!game.views.IsOpened('BattleReliveView')) await game.wait(1);
  await game.wait(0.7);
  await game.tap('BtnDiamond');
  await game.until(() => !game.views.IsOpen('BattleReliveView'), 'the revival');
  expect([info().hp > 1, info().remainResurgence]).toEqual([true, 0]);
});

test.each([
  [3, 4],
  [30, 30],
])('who is revived on day %i prepares for day %i: the last one must be won', async (day, next) => {
  const game = await playingLate();
  grown(15);
  const run = new DefenceRun(2);
  const fights = (): boolean => info().roundProgerss === day && info().battleState === BattleState.Figth;
  await playOut(run, { until: () => fights() && (defenceScene()?.dynamic.monsters.size ?? 0) > 0 });
  run.end();
  // Holds or releases every hero. The hold lets the zombies through to the base; without the
  // release nobody would fight after the revival.
  const rest = (on: boolean) =>
    defenceScene()
      ?.heroes.all()
      .forEach(({ heroCtrl }) => heroCtrl?.addPauseNum(on));
  rest(true);
  info().skillAttri.monsterExpPercent = 0;
  info().remainResurgence = 1;
  info().SetHP(1);
  // The limit of 60 turns ends the wait even if the base does not fall.
  for (let i = 0; i < 60 && !game.views.IsOpened('BattleReliveView'); i++) await game.wait(1);
  await game.wait(0.7);
  await game.tap('BtnDiamond');
  await game.until(() => !game.views.IsOpen('BattleReliveView'), 'the revival');
  rest(false);
  for (let i = 0; i < 60 && info().battleState === BattleState.Figth; i++) await game.wait(1);
  // Day 3 leads to day 4, but day 30 is prepared again, since being revived does not count as
  // winning it.
  expect([info().battleState, info().roundProgerss]).toEqual([BattleState.SanXiao, next]);

  // A new client plays this save on, and the battle must still end in a win on day 30.
  const save = BattleCtrl.Inst().GetSaveData();
  await playingLate();
  grown(15);
  await playOut(new DefenceRun(2, save));
  expect([info().battleState, info().roundProgerss]).toEqual([BattleState.Win, 30]);
});
