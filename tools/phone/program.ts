import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { Mod } from '../../src/core/mod/Mod';
import { SCREENS } from '../../src/core/mod/Screens';
import { start as startGame } from '../../src/main';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { look } from '../../test/support/finger';
import { fixChance, nextMove as moveAtHome } from '../../test/support/playerAtHome';
import { nextMove as firstMove, wait } from '../../test/support/playerInPage';
import { count, held } from './inPage';

/** Opens and closes each screen that has a module key, and ends at home. */
async function openEveryWindow(): Promise<void> {
  const views = ViewManager.Inst();
  const home = new Set(views._views.keys());
  for (const { modKey, vClass } of SCREENS.filter((one) => !home.has(one.vClass))) {
    views.OpenViewByKey(modKey, undefined, true);
    do await wait(0.5);
    while (views.IsOpen(vClass) && !views.IsOpened(vClass));
    for (const name of [...views._views.keys()]) if (!home.has(name)) views.CloseView(name);
  }
  // The screens of the other tabs have taken its place.
  views.OpenViewByKey(Mod.Main.View);
}

/** The tutorial's finger shows a move, and the board takes it. */
function canBeTouched(): boolean {
  const scene = BattleCtrl.Inst().battleScene;
  return look() !== undefined && scene instanceof BattleScene && scene.board.acceptsMove;
}

const hooks = {
  openEveryWindow,
  held,
  wait,
  firstMove,
  moveAtHome,
  isTutorial: () => BattleData.Inst().IsGuide(),
  canBeTouched,
};

declare global {
  var phone: typeof hooks;
}

/** The game's own program, and a few questions that can be put to it. */
export async function start(): Promise<void> {
  count();
  await startGame();
  fixChance(13);
  globalThis.phone = hooks;
}
