/*
 * Plays the guided battle up to a chosen step and holds there. step() builds one scene per step
 * from its index and the time to linger.
 */
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { wait } from '../../tools/look/views';
import { followFinger } from '../../tools/play/finger';

/** Follows the finger to a step of the tutorial, and looks at it for a moment. */
const step = (index: number, moment: number) => async () => {
  // Leaves a battle that may still run, so that the guide starts afresh.
  BattleCtrl.Inst().ExitBattle();
  BattleCtrl.Inst().EnterBattleGuide();
  while (!ViewManager.Inst().IsOpened('BattleGuideView')) await wait(0.2);
  await followFinger(wait, index);
  const guide = ViewManager.Inst().getView('BattleGuideView');
  // Waits out a fully transparent guide; without a guide view the loop ends at once.
  while (guide?.view.alpha === 0) await wait(0.1);
  await wait(moment);
};

export const swap = step(0, 0.5);
export const upright = step(1, 0.5);
export const four = step(2, 0.5);
export const five = step(3, 0.5);
export const drop = step(4, 0.5);
export const take = step(5, 1);
export const fight = step(6, 0.4);
export const speed = step(7, 0.3);
