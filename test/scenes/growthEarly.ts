/*
 * Each exported function brings up one hero or gene window for a picture. The list scene first
 * changes the player's items and line-up, then opens the menu on the heroes tab and taps an item,
 * while the other three open their window directly with the argument it needs.
 */
import { HeroId, pieceOf } from '../../config/ids';
import { HeroReqType } from '../../src/core/enums/Heroes';
import { HeroCtrl } from '../../src/core/model/HeroCtrl';
import { HeroGeneBagView } from '../../src/features/genes/HeroGeneBagView';
import { HeroInfoView } from '../../src/features/heroes/HeroInfoView';
import { HeroView } from '../../src/features/heroes/HeroView';
import { MainMenu } from '../../src/features/home/MainMenu';
import { TabPlace } from '../../src/features/menu/MainData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { open, wait } from '../../tools/look/views';
import { child } from '../../tools/play/child';
import { command } from '../support/command';

/** A new player's heroes: one place of the line-up is free, and a fifth hero can be summoned. */
export const listEarly = async () => {
  command('additem', pieceOf(HeroId.YingTaoZhaDan), 10);
  HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_BATTLE, [0, 2]);
  await open(MainMenu, { tabIndex: TabPlace.Heroes });
  await wait(1);
  const view = ViewManager.Inst().getView(HeroView);
  // Both lookups may find nothing; the tap is then skipped without an error and the list stays as
  // it opened.
  if (view) child(view, 'HeroItem2', 'BtnItem')?.click();
};

export const detailLocked = () => open(HeroInfoView, HeroId.ELi);
export const detailPoor = () => open(HeroInfoView, HeroId.ErMo);
export const geneBagEmpty = () => open(HeroGeneBagView, { type: 2, geneIndex: 0 });
