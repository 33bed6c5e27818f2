import { type Fields, PB_CSBattleRet } from '#proto';
import { SceneType } from '../../src/core/enums/Battle';
import { Notice } from '../../src/core/enums/Notice';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Views } from '../../src/core/mod/Views';
import { NetManager } from '../../src/core/net/NetManager';
import { Language, textOf } from '../../src/core/text/Language';
import { PublicPopupCtrl } from '../../src/ui/popup/PublicPopupCtrl';
import { BaseView } from '../../src/ui/view/BaseView';
import { ViewLayer } from '../../src/ui/view/ViewLayer';
import { UiObject } from '../../src/uikit/UiObject';
import { below } from '../../tools/play/child';
import type { Client } from './client';

/** From now on, what floats over the screen ends up in the answer instead. */
export function overhear(): string[] {
  const told: string[] = [];
  PublicPopupCtrl.Inst().Center = Views.Inst().Center = (text) => void told.push(text);
  return told;
}

/** What is said when the server refuses for these reasons. */
export const refusals = (...reasons: Notice[]): string[] => reasons.map((why) => textOf(Language.ErrorInfo, why));

/** Tells the server of a battle that nobody has fought, and closes the report that comes. */
export async function report(
  game: Client,
  scene: SceneType,
  stage: number,
  fields: Fields<PB_CSBattleRet>,
): Promise<void> {
  NetManager.Inst().SendProtoBuf(PB_CSBattleRet.create({ battleMode: scene, battleParam: [stage], ...fields }));
  await game.wait(0.3);
  game.views.CloseView('BattleFinishView');
  await game.closeRewards();
}

/** The home screen with its tabs, at rest. */
export async function atHome(game: Client): Promise<Client> {
  await game.open('TopLayerView');
  await game.open('MainMenu');
  await game.until(() => game.views.IsOpened('MainView') && !BaseView.InitShowReady, 'the home screen opens');
  await settle(game);
  return game;
}

/** Closes every popup, also those that come up when another one has gone. */
export async function settle(game: Client): Promise<void> {
  for (let calm = 0; calm < 2;) {
    await game.wait(0.4);
    const popups = [...game.views._views.values()].filter((view) => view.viewRegcfg.LayerType === ViewLayer.Normal);
    calm = popups.length > 0 ? 0 : calm + 1;
    for (const view of popups) view.closeView();
  }
}

/** Waits until a view that something has opened stands still. */
export async function shown(game: Client, view: ViewName): Promise<void> {
  await game.until(() => game.views.IsOpened(view), `${view} opens`);
  await game.wait(0.4);
}

/** Taps something, and waits until the view that this opens stands still. */
export async function tapInto(game: Client, target: string | UiObject, view: ViewName): Promise<void> {
  await game.tap(target);
  await shown(game, view);
}

/** A child of one view, where several show something of that name. */
export function childOf(game: Client, view: ViewName, ...path: (string | number)[]): UiObject {
  const found = below(game.views.getView(view)?.view, path);
  if (!found) throw new Error(`${view} does not show ${path.join('/')}`);
  return found;
}
