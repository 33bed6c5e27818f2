import type { ViewName } from '../../core/mod/ViewName';
import { Assets } from '../../engine/assets/Assets';
import { dawn, endDawn } from './motion';
import { ViewLayer } from './ViewLayer';
import type { ViewManager } from './ViewManager';
import { ViewRegistry } from './ViewRegistry';

/** Battles leave these alone. */
const VIEW_NAME_STATIC: readonly ViewName[] = ['GuideView', 'MaskView', 'TopLayerView', 'FillView'];
/** Seen only in a battle. */
const SHOW_BATTLE_VIEW: readonly ViewName[] = ['BattleView', 'BattlePauseView'];
/** Screens of modes: the player comes back to them from their battles, and not to the home screen. */
const MODE_VIEW: readonly ViewName[] = ['LoseTempleView', 'HeroTrialView', 'ArenaMainView'];
/** Hidden during a battle, and there again after it. */
const BATTLE_CACHE_VIEW: readonly ViewName[] = ['FillView', ...MODE_VIEW];

/** Seconds for which a screen waits for its pictures. */
const MOST_WAIT = 1;

/** Behind and around the screens; by themselves they are nothing to look at. */
const AROUND: readonly ViewName[] = [...VIEW_NAME_STATIC, 'MainMenu'];

/** Whether the battle that ends leads to the home screen. */
export const leadsHome = (manager: ViewManager): boolean => !MODE_VIEW.some((key) => manager.IsOpen(key));

export function showForBattle(manager: ViewManager, inBattle: boolean): void {
  Assets.I.sheets.keepAll(inBattle);
  for (const [key, view] of [...manager._views]) {
    const cached = BATTLE_CACHE_VIEW.includes(key);
    if (VIEW_NAME_STATIC.includes(key) && !cached) continue;
    if (SHOW_BATTLE_VIEW.includes(key)) manager.ShowView(key, inBattle);
    else if (cached || view.ViewRegCfg().LayerType === ViewLayer.ButtomMain) {
      if (view.isBuilt) manager.ShowView(key, !inBattle);
      else manager.CloseView(key);
    } else if (inBattle) manager.CloseView(key);
  }
  if (inBattle) return endDawn();
  // It opens as soon as the menu has come; its pictures can come meanwhile.
  void ViewRegistry.Inst().find('MainView')?.view?.WakePictures();
  const isWhole = bringBack(manager);
  dawn((waited) => (isWhole() || waited > MOST_WAIT) && [...manager._opens].some((key) => !AROUND.includes(key)));
}

/** The pictures of a mode's screen have left the graphics card during the battle. Answers whether they are back. */
function bringBack(manager: ViewManager): () => boolean {
  const missing = MODE_VIEW.flatMap((key) => manager.getView(key)?.WakePictures() ?? []);
  let isWhole = missing.length === 0;
  void Promise.all(missing).then(() => (isWhole = true));
  return () => isWhole;
}
