/*
 * Chooses a single next action from what the game shows now, and keeps nothing between calls, so a
 * caller asks again after each one. The order of the checks matters: buttons of finished battles
 * and the home screen, then the way in, then skill cards, and the board last.
 */
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { CELL_WIDTH } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { DIRECTIONS } from '../../src/battle/board/SanXiaoLogic';
import { BattleSkillSelectItem } from '../../src/battle/hud/BattleSkillSelectItem';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import type { UiObject } from '../../src/uikit/UiObject';
import type { Shown } from './finger';
import { nextMove as enter, onPage, tap } from './playerInPage';

/** What a player does next who sees only the screen, in the page's pixels: from the login through a battle and home. */
export async function nextMove(): Promise<Shown | 'wait' | 'fight'> {
  const views = ViewManager.Inst();
  const scene = BattleCtrl.Inst().battleScene;
  for (const [view, button] of [
    ['BattleFinishView', 'ContinueBtn'],
    ['MainView', 'BtnStart'],
  ] as const) {
    const found =
      views.IsOpened(view) && !views.IsOpen('WaitView') ? views.getView(view)?.view.getChild(button) : undefined;
    // The start button counts only while there is no battle scene; otherwise the battle's own
    // checks decide.
    if (found?.visible && (view !== 'MainView' || !scene)) return tap(found);
  }
  if (!(scene instanceof BattleScene)) return enter();
  if (!scene.isLoaded) return 'wait';
  if (BattleData.Inst().GetSelectSkillList()?.length) {
    const card = firstCard(views.getView('BattleView')?.view);
    // An offer may be there before its cards are on the screen.
    return card ? tap(card) : 'wait';
  }
  const hint = scene.board.acceptsMove && scene.battleInfo.HasStep() ? scene.board.sanxiao.GetRemindCell() : undefined;
  // Without a hint, a round that has ended is waited out; otherwise it is time to fight.
  if (!hint) return scene.waves.IsRoundEnd() ? 'wait' : 'fight';
  // The offset is row first, then column: [0, 1] drags from x to x + CELL_WIDTH and leaves y as it
  // is.
  const [row = 0, column = 0] = DIRECTIONS[hint.dir] ?? [];
  const { worldX: x, worldY: y } = hint.hero.node;
  return { from: onPage({ x, y }), to: onPage({ x: x + column * CELL_WIDTH, y: y + row * CELL_WIDTH }) };
}

/**
 * Searches depth first, in the children's order, and passes over hidden components with all that
 * they contain.
 */
function firstCard(below: UiObject | undefined): UiObject | undefined {
  if (below instanceof BattleSkillSelectItem) return below;
  if (!(below instanceof UiComponent) || !below.visible) return undefined;
  for (const child of below.children) {
    const found = firstCard(child);
    if (found) return found;
  }
  return undefined;
}
