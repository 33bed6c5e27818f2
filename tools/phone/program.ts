import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { Mod } from '../../src/core/mod/Mod';
import { SCREENS } from '../../src/core/mod/Screens';
import { start as startGame } from '../../src/main';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { look } from '../play/finger';
import { fixChance, nextMove as moveAtHome } from '../play/screenReader';
import { nextMove as firstMove, wait } from '../play/newcomer';
import { count, held } from './inPage';
import type { ViewName } from '../../src/core/mod/ViewName';
import { BaseView } from '../../src/ui/view/BaseView';
import { HOME } from '../play/homeViews';

/** Seconds after which the renderer has let go of what is no longer shown. The game's, which never pass faster. */
const SETTLED = 7;

const away = (): ViewName[] => [...ViewManager.Inst()._views.keys()].filter((name) => !HOME.includes(name));
const closeAll = (): void => away().forEach((name) => ViewManager.Inst().CloseView(name));

/** Closes what comes up by itself, until only the home screen has been there for a while. */
async function settle(): Promise<void> {
  for (let calm = 0; calm < SETTLED;) {
    calm = away().length === 0 ? calm + 0.5 : 0;
    if (!BaseView.InitShowReady) closeAll();
    await wait(0.5);
  }
}

/** Opens and closes each screen that has a module key, and ends at home. */
async function openEveryWindow(): Promise<void> {
  const views = ViewManager.Inst();
  for (const { modKey, vClass } of SCREENS.filter((one) => !HOME.includes(one.vClass))) {
    views.OpenViewByKey(modKey, undefined, true);
    do await wait(0.5);
    while (views.IsOpen(vClass) && !views.IsOpened(vClass));
    closeAll();
  }
  // The screens of the other tabs have taken its place.
  views.OpenViewByKey(Mod.Main.View);
  await settle();
}

/** The tutorial's finger shows a move, and the board takes it. */
function canBeTouched(): boolean {
  const scene = BattleCtrl.Inst().battleScene;
  return look() !== undefined && scene instanceof BattleScene && scene.board.acceptsMove;
}

const hooks = {
  openEveryWindow,
  settle,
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
