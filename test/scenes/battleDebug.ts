/*
 * Enters a battle, waits until the scene can be controlled, and then opens the debug view and
 * clicks its button.
 */
import { BattleDebugView } from '../../src/battle/debug/BattleDebugView';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { open, wait } from '../../tools/look/views';

/** The testers' panel over a battle. */
export const debug = async () => {
  BattleCtrl.Inst().EnterBattle();
  while (!BattleCtrl.Inst().battleScene?.isCanCtrl) await wait(0.2);
  const view = await open(BattleDebugView);
  view.viewNode.OpenBtn.click();
};
