/*
 * Brings the defence mode to a wanted moment, by one of two ways. `enter` starts the battle in the
 * ordinary manner, waits for it to load and puts down some heroes. `play` lets a DefenceRun play
 * the battle while time is stepped by hand, until a condition on the battle data or the monsters
 * holds. Both leave the current battle first, so a scene does not continue the one before.
 */
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { SceneType } from '../../src/core/enums/Battle';
import { HeroData } from '../../src/core/model/HeroData';
import { Time } from '../../src/engine/Time';
import { BattleDefGuideView } from '../../src/modes/defence/BattleDefGuideView';
import { defenceScene } from '../../src/modes/defence/DefBattleScene';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';
import { DefenceRun } from '../../tools/play/DefenceRun';

export const lateGame = true;

const info = () => BattleData.Inst().battleInfo;
const monsters = () => [...(defenceScene()?.dynamic.monsters.values() ?? [])];

async function enter(heroes: number, list = false): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  BattleCtrl.Inst().EnterBattle(1, SceneType.Defense);
  // Heroes can be put down only on a loaded scene, so this polls five times a second.
  while (!defenceScene()?.isLoaded) await wait(0.2);
  await wait(1.3);
  for (const hero of HeroData.Inst().HeroList.slice(0, heroes)) defenceScene()?.PutHero(hero);
  if (list) ViewManager.Inst().getView('BattleDefView')?.view.getChild('HeroBtn')?.click();
  await wait(0.7);
}

async function play(seen: () => boolean, level = 8, further = 0): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  // Levels are set on the shared heroes before the run is created; a higher level helps it reach
  // later days.
  for (const hero of HeroData.Inst().HeroList) hero.heroLevel = level;
  const run = new DefenceRun(1);
  // Stops at the wanted moment or once the run is decided, whichever comes first. The condition is
  // not asked before loading is done.
  for (let i = 0; !(run.isLoaded && seen()) && run.won === undefined; i++) {
    Time.I.step();
    // Steps run without a pause, so control goes back to the event loop now and then: after each
    // step while loading, which needs it to proceed, and later once in 60 steps.
    if (i % 60 === 0 || !run.isLoaded) await wait(0);
  }
  run.end();
  await wait(further);
}

/**
 * True on the given day in the SanXiao state, once no place is left to put a hero and the board
 * can be controlled. It returns a function because `play` asks again after each step.
 */
const placing = (day: number) => () =>
  info().roundProgerss === day &&
  info().battleState === BattleState.SanXiao &&
  defenceScene()?.GetCanPutIJ() === undefined &&
  defenceScene()?.isCanCtrl === true;

export const empty = () => enter(0);
export const list = () => enter(5, true);
export const lesson = async () => {
  await enter(2, true);
  await open(BattleDefGuideView, { onEnd: () => {} });
};
/**
 * Both limits are strict: the earliest match is round 6 with 8 monsters present.
 */
export const fight = () => play(() => info().roundProgerss > 5 && monsters().length > 7, 3);
export const boss = () => play(() => monsters().some(({ data, node }) => data.monster_type === 2 && node.y < 250), 5);
export const secondYard = () => play(placing(12), 12, 0.5);
export const thirdYard = () => play(placing(30), 15, 0.5);
/**
 * The heroes stay at level 1 so that the yard falls; the further 2.8 seconds let what follows the
 * defeat play out.
 */
export const ruins = () => play(() => info().hp <= 0, 1, 2.8);
