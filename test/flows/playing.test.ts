/*
 * Opens a screen by its key for a new player, first refused with a message and then forced
 * through. A small view registered in the test stands for the screen and notes the tabs it is sent
 * to.
 */
import { expect, test } from 'vitest';
import { Mod } from '../../src/core/mod/Mod';
import { Views } from '../../src/core/mod/Views';
import { RoleData } from '../../src/core/model/RoleData';
import { BaseView } from '../../src/ui/view/BaseView';
import { ViewLayer } from '../../src/ui/view/ViewLayer';
import { playing } from '../support/playing';

test('a new player is told what opens a screen, and is let in without the question', async () => {
  @BaseView.registView
  class TerritoryView extends BaseView {
    override readonly viewRegcfg = { UIPackName: 'Fill', ViewName: 'FillView', LayerType: ViewLayer.ButtomMain };
    readonly tabs: number[] = [];

    override SelectTabbar(modKey: number): void {
      this.tabs.push(modKey);
    }
  }
  const game = await playing();
  expect(RoleData.Inst().InfoRoleLevel).toBe(1);
  const told: string[] = [];
  Views.Inst().Center = (text) => told.push(text);
  expect(game.views.OpenViewByKey(Mod.Territory.View)).toBe(false);
  // The message must hold a digit; its wording is left open.
  expect(told).toEqual([expect.stringMatching(/\d/)]);
  // The third argument skips the check that has just refused; the key is accepted as a string too.
  expect(game.views.OpenViewByKey(String(Mod.Territory.View), undefined, 1)).toBe(true);
  await game.until(() => game.views.IsOpened(TerritoryView));
  expect(game.views.getView(TerritoryView)?.ViewParams()).toEqual({ modkey: Mod.Territory.View });
  // Asked for again, it only goes to the tab.
  game.views.OpenViewByKey(Mod.Territory.View, undefined, true);
  // One entry after two openings: the first handed the key over as a parameter and did not call
  // SelectTabbar.
  expect(game.views.getView(TerritoryView)?.tabs).toEqual([Mod.Territory.View]);
});
