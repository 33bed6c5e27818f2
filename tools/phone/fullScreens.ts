/*
 * Brings the game to crowded moments, each by an exported function that opens or plays what it
 * needs. Loading the module installs a draw call counter on the WebGL prototype, which
 * drawCalls.ts reads around a frame that it draws itself. That file picks the scenes by their
 * exported names, so these have to match its keys.
 */
import { HeroId } from '../../config/ids';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { HeroData } from '../../src/core/model/HeroData';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TopLayerView } from '../../src/features/home/top/TopLayerView';
import { defenceScene } from '../../src/modes/defence/DefBattleScene';
import { open, wait } from '../look/views';
import { addZombies } from '../play/crowd';
import { DefenceRun } from '../play/DefenceRun';
import { entriesOf, topStage } from '../play/entries';
import { startFullArena } from '../play/fullArena';
import type { Piece } from '../play/Skirmish';
import { stagedFight, until } from '../play/stagedFight';
import { countDrawCalls } from './inPage';

// Scenes that are as full as the game makes them, for counting their draw calls.

export const lateGame = true;

declare global {
  var takeDrawCalls: () => number;
}

// Reading also sets the count back to zero, so a reading just before a frame drops what was drawn
// earlier.
globalThis.takeDrawCalls = countDrawCalls();

export async function home(): Promise<void> {
  await open(MainMenu);
  await open(TopLayerView);
  await wait(2);
}

/** Sixty zombies, all of which flash from a knock, against twelve kinds of heroes with all their entries. */
export async function crowd(): Promise<void> {
  const heroes = Object.values(HeroId).filter((_, at) => at % 4 === 0);
  // Six to a row: the hero at 0 gets 5 and 0, the one at 7 gets 4 and 1.
  const pieces = heroes.map((id, at): Piece => [id, topStage(id), 5 - Math.floor(at / 6), at % 6]);
  const { scene } = await stagedFight(pieces, heroes.flatMap(entriesOf));
  addZombies(scene, 1e9);
  await wait(4);
  // The first knock only prepares the flash.
  for (const knock of [0.1, 0.2]) for (const zombie of scene.dynamic.monsters.values()) zombie.backYByCell(knock);
}

export async function arena(): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  await startFullArena();
  await wait(8);
}

export async function defence(): Promise<void> {
  BattleCtrl.Inst().ExitBattle(false);
  for (const hero of HeroData.Inst().HeroList) hero.heroLevel = 5;
  const run = new DefenceRun(1);
  // A day that has already been reached lets its wait pass, since the comparison is not for
  // equality.
  for (const day of [1, 2, 3]) await until(() => run.isLoaded && BattleData.Inst().battleInfo.roundProgerss >= day);
  // While there is no scene the count is 0, so this waits for a fight with at least four monsters.
  await until(() => (defenceScene()?.dynamic.monsters.size ?? 0) > 3);
  run.end();
}
