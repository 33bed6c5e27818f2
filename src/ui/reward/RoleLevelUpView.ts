/*
 * Runs the level-up screen from loading to the hand-over when it closes. `InitData` fills the
 * number and the presents and prepares the reveal, but `OpenCallBack` starts it, once the
 * background has loaded or the wait has run out. The collect button and the list's touch stay off
 * until the reveal ends. Closing stops the reveal, clears the level-up flag and may lead on to the
 * view for newly opened functions.
 */
import { FunOpen } from '../../core/mod/FunOpen';
import { counted, type ItemRecord } from '../../core/model/Item';
import { RoleData } from '../../core/model/RoleData';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { AudioTag } from '../audio/AudioTag';
import { UIEffectShow } from '../effect/UIEffectShow';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { BaseView } from '../view/BaseView';
import { nodes } from '../view/nodes';
import { ViewLayer, ViewMask } from '../view/ViewLayer';
import { CommonBoard4 } from '../widget/board/CommonBoard4';
import { ItemCell } from '../widget/cell/ItemCell';
import { type GridShape, gridSize } from './grid';
import { PopItem } from './PopItem';
import { Reveal } from './Reveal';

/**
 * Five cells of 120 with four gaps of 10 make the width of 640. Three rows would need 390, so the
 * height stops at 380 and the rest is reached by scrolling.
 */
const GRID: GridShape = { cell: 120, row: 130, width: 640, height: 380 };
/** Between the presents and the button. */
const GAP = 44;
/** A burst of stars, and paper that goes on falling. */
const PARTY = [1208008, 1208075];

/** One of the presents for a new level. */
export class RoleLevelUpViewShowItem extends PopItem {
  override readonly viewNode = nodes({ GpShow: UiObject, CellShow: ItemCell });

  override SetData(reward: ItemRecord): void {
    super.SetData(reward);
    this.viewNode.CellShow.SetData(counted(reward));
  }
}

/** The player has reached a new level. */
@BaseView.registView
export class RoleLevelUpView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'RoleLevelUp',
    ViewName: 'RoleLevelUpView',
    LayerType: ViewLayer.Normal,
    ViewMask: ViewMask.BgBlock,
    ShowAnim: true,
    NotHideAnim: true,
    OpenAudio: AudioTag.HuoDeDaoJu,
    IsNotice: true,
  };
  override readonly viewNode = nodes({
    fullscreen: UiComponent,
    Board: CommonBoard4,
    bg: EGLoader,
    BtnGet: UiButton,
    LevelShow: UiText,
    ShowList: UiList,
    Party: UIEffectShow,
  });
  /**
   * `ResName` must match the component exported by the layout. The base class binds it before it
   * creates the view.
   */
  override readonly extendsCfg = [{ ResName: 'ItemShow', ExtendsClass: RoleLevelUpViewShowItem }];
  private reveal: Reveal | undefined;

  /** `level` is the one that the player has left. */
  override InitData({ level }: { level: number }): void {
    const { BtnGet, LevelShow, ShowList } = this.viewNode;
    BtnGet.onClick(() => this.closeView());
    const role = RoleData.Inst();
    // The number shown is the player's present level, while the presents are looked up by the
    // level left behind.
    UH.SetText(LevelShow, role.InfoRoleLevel);
    const rewards = role.GetLevelUpRewards(level);
    // Three presents give 3 * 120 + 2 * 10 = 380 by 130; seven give the full 640 by 260.
    const { width, height } = gridSize(rewards.length, GRID);
    ShowList.setSize(width, height);
    ShowList.SetData(rewards);
    // Keeps the player from scrolling while the presents are still appearing; `onEnd` gives the
    // touch back.
    ShowList.touchable = false;
    this.reveal = new Reveal(ShowList, {
      onEnd: () => {
        BtnGet.visible = true;
        ShowList.touchable = true;
      },
    });
  }

  override DoOpenWaitHandle(): void {
    const { Board, bg } = this.viewNode;
    const loadBG = this.createWaitHandle('loadBG');
    // Holds the opening back until the picture's callback completes the handle, but for five
    // seconds at most.
    this.AddWaitHandle(loadBG);
    Board.FlushShow(undefined, false, 'mat_level_up_view');
    bg.SetIcon('loader/level_up/ZheZhao', () => {
      loadBG.complete = true;
      this.refreshBgSize(bg);
    });
  }

  override OpenCallBack(): void {
    for (const effect of PARTY) this.viewNode.Party.PlayEff(effect);
    // Started only now, so that no present appears while the view is still waiting out of sight.
    this.reveal?.start();
  }

  override WindowSizeChange(): void {
    const { bg, ShowList, BtnGet } = this.viewNode;
    this.refreshBgSize(bg);
    ShowList.x = (this.view.width - ShowList.width) / 2;
    // Takes the smaller of the list's height and its content, so the button follows the rows
    // really shown. A list at y 1020 showing 120 puts it at 1184. Without a scroll pane the
    // content counts as 0.
    const shown = Math.min(ShowList.height, ShowList.scrollPane?.contentHeight ?? 0);
    BtnGet.y = ShowList.y + shown + GAP;
  }

  override CloseCallBack(): void {
    // The reveal is missing if the view closes before `InitData` has made it.
    this.reveal?.stop();
    const role = RoleData.Inst();
    // Cleared before the next call, so whatever that opens already finds the level-up finished.
    role.ShowLevelUp = false;
    if (role.ShowFunOpen) FunOpen.Inst().OnFunOpenViewShow();
  }
}
