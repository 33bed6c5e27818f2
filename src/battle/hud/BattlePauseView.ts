/*
 * Holds the battle while the dialog is open and lists the entries the player owns. InitData takes
 * the hold and CloseCallBack releases it, so both buttons go through closeView. A tap on an entry
 * fills the one shared bubble and moves it beside that entry; a tap on the bubble hides it again.
 */
import { Highlight, highlighted } from '../../core/text/highlight';
import { BaseItem } from '../../ui/list/BaseItem';
import { fitToList } from '../../ui/popup/fitToList';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import type { HeroSkillCell } from '../../ui/widget/cell/HeroSkillCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { PauseReason } from '../state/BattlePause';
import { ownedCells } from './entryCells';

/** From the middle of the entry that was tapped. */
const ASIDE = { x: 50, y: 20 };

/** What an entry does. */
export class BattleSkillInfoItem extends BaseItem {
  override SetData(cell: HeroSkillCell): void {
    super.SetData(cell);
    // An empty name stays an empty string, so the text starts with the description and not with a
    // blank line.
    const name = cell.name && `<color=#ffd24a>${cell.name}</color>\n`;
    UH.SetText(this, name + highlighted(cell.desc, Highlight.OnDark));
  }

  /**
   * The item and the bubble have different parents, so the item's middle goes through world
   * coordinates into those of the bubble's parent. The result is limited to the right and at the
   * bottom: in a parent 800 wide, a bubble of 360 gets an x of 440 at most.
   */
  ShowAt(item: UiObject): void {
    const { parent } = this;
    if (!parent) return;
    const world = item.toWorld(item.width / 2, item.height / 2);
    const at = parent.fromWorld(world.x + ASIDE.x, world.y - ASIDE.y);
    // It stays on the screen beside the last entry of a row, too.
    this.setPosition(Math.min(at.x, parent.width - this.width), Math.min(at.y, parent.height - this.height));
    this.visible = true;
    this.getTransition('show')?.play();
  }
}

/** Stops the battle, and shows what the player has gathered in it. */
@BaseView.registView
export class BattlePauseView extends BaseView {
  override readonly viewRegcfg = popup('BattlePause', 'BattlePause', { ViewMask: ViewMask.BgBlock, NotHideAnim: true });
  override readonly viewNode = nodes({
    List: UiList,
    EmptyShow: UiObject,
    SkillDesc: BattleSkillInfoItem,
    BtnExit: UiButton,
    BtnContinue: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'SkillDesc', ExtendsClass: BattleSkillInfoItem }];

  override InitData(): void {
    const { List, EmptyShow, SkillDesc, BtnExit, BtnContinue } = this.viewNode;
    BtnContinue.onClick(() => this.closeView());
    BtnExit.onClick(() => this.giveUp());
    SkillDesc.onClick(() => (SkillDesc.visible = false));
    // The list and the tap handler share this array, so an item's index in the list is also that
    // of its cell. Sorting or filtering one alone would show the wrong description.
    const cells = ownedCells();
    List.SetData(cells);
    EmptyShow.visible = cells.length === 0;
    fitToList(this.view, List, 340);
    List.events.on('clickItem', (item) => {
      const cell = cells[List.indexOf(item)];
      if (!cell) return;
      SkillDesc.SetData(cell);
      SkillDesc.ShowAt(item);
    });
    // CloseCallBack has to release this same reason, or the hold would outlast the dialog.
    BattleData.Inst().battleInfo.pause.hold(PauseReason.Dialog);
  }

  override CloseCallBack(): void {
    BattleData.Inst().battleInfo.pause.release(PauseReason.Dialog);
  }

  /** Whoever gives up keeps no entry for the next battle. */
  private giveUp(): void {
    this.closeView();
    // Cleared before the scene is told of the defeat, so that what follows from it already finds
    // the flag unset. Without a scene the last call is skipped.
    BattleData.Inst().battleInfo.isSaveSkill = false;
    BattleCtrl.Inst().GetBattleScene()?.FailFightAnimation();
  }
}
