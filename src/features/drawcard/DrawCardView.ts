/*
 * Opens the hero draw as a full screen with three tabs. The class itself only sets the background
 * and the configuration: the board takes the tabs from boardCfg, and each panel fills its own
 * content.
 */
import { Mod } from '../../core/mod/Mod';
import { Language, textOf } from '../../core/text/Language';
import { EGLoader } from '../../ui/res/EGLoader';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import type { BoardCfg } from '../../ui/view/ViewCfg';
import { DrawCardViewGiftPanel } from './DrawCardViewGiftPanel';
import { DrawCardViewMainPanel } from './DrawCardViewMainPanel';
import { DrawCardViewTaskPanel } from './DrawCardViewTaskPanel';
import { SceneBoard, SceneTab } from './SceneBoard';

/** The hero draw: the draw itself, its tasks and its packs. */
@BaseView.registView
export class DrawCardView extends BaseView {
  override readonly viewRegcfg = wholeScreen('DrawCard');
  override readonly viewNode = nodes({ bg: EGLoader });
  /**
   * ResName must equal the name of the exported component in the layout.
   */
  override readonly extendsCfg = [
    { ResName: 'DrawCardBoard', ExtendsClass: SceneBoard },
    { ResName: 'ButtonTab', ExtendsClass: SceneTab },
  ];
  /**
   * Titles are assigned by position, so the order of the tabs must follow Language.DrawCard.Title;
   * a tab moved here needs its title moved too. The pack tab has no isRemind, in line with
   * DrawCardCtrl, which registers reminders for the draw and the tasks but none for the packs.
   */
  override readonly boardCfg: BoardCfg = {
    TabberCfg: [
      {
        panel: DrawCardViewMainPanel,
        viewName: 'DrawCardViewMainPanel',
        param: 'DrawCard/ChouJiang',
        modKey: Mod.DrawCard.Draw,
        isRemind: true,
      },
      {
        panel: DrawCardViewTaskPanel,
        viewName: 'DrawCardViewTaskPanel',
        param: 'DrawCard/RenWu',
        modKey: Mod.DrawCard.Task,
        isRemind: true,
      },
      {
        panel: DrawCardViewGiftPanel,
        viewName: 'DrawCardViewGiftPanel',
        param: 'DrawCard/LiBao',
        modKey: Mod.DrawCard.Gift,
      },
    ].map((tab, at) => ({ ...tab, titleName: textOf(Language.DrawCard.Title, at) })),
  };

  /** The frame opens the tab that `modkey` names. */
  override InitData(_param?: { modkey: number }): void {}

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/ui_bg/DrawCardBg');
  }
}
