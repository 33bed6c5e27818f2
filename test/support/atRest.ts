/*
 * Starts a battle and lets the client's time run until the scene is loaded, its view is open and
 * the board accepts a move, taking skill offers on the way, so that a test can make its first move
 * at once.
 */
import { BattleView } from '../../src/battle/hud/BattleView';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { SelectSkillAction } from '../../src/battle/state/SelectSkillAction';
import { SceneType } from '../../src/core/enums/Battle';
import type { Client } from './client';

/** A new player's battle, with the board at rest. */
export async function atRest(game: Client, stage = 1, kind = SceneType.Main): Promise<BattleScene> {
  BattleCtrl.Inst().EnterBattle(stage, kind);
  let scene: BattleScene | undefined;
  await game.until(() => {
    const running = BattleCtrl.Inst().battleScene;
    const there = running instanceof BattleScene && running.isLoaded && game.views.IsOpened(BattleView);
    // The first board may have opened a box.
    const [entry] = BattleData.Inst().GetSelectSkillList() ?? [];
    // This runs on every pass that still finds an offer, so several in a row are answered too.
    if (there && entry) BattleCtrl.Inst().PushAction(SelectSkillAction.Create(entry));
    if (there && running.board.acceptsMove) scene = running;
    return scene !== undefined;
  }, 'the board is at rest');
  return scene as BattleScene;
}
