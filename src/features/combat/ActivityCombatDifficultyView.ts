/*
 * Lets the player page through a dungeon's levels and then fight the chosen one or sweep it.
 * InitData takes the poster that was tapped, derives the dungeon type from it and starts at the
 * highest level on offer; from there type, level and highest are the state that the other methods
 * read. Each turn of a page, and each flush of the dungeon data, runs InitUI, which redraws
 * everything from that state. Both action buttons pass through mayGo, which asks refusal for an
 * obstacle before a battle starts or the sweep window opens.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { ICON_TYPE } from '../../core/enums/Icons';
import { CommonId } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { ActivityCombatData, DungeonType, sceneOf } from './ActivityCombatData';
import { RewardItemCell } from './PosterCell';
import { dungeonOf, type Poster } from './posters';

/** Chooses the level of a dungeon, to fight or to sweep it. */
@BaseView.registView
export class ActivityCombatDifficultyView extends BaseView {
  override readonly viewRegcfg = popup('ActivityCombatDifficulty');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TopIcon: EGLoader,
    DifficultyNum: UiText,
    ResidueNum: UiText,
    RewardList: UiList,
    BtnLeft: UiButton,
    BtnRight: UiButton,
    BtnStart: UiButton,
    BtnMopUp: UiButton,
  });
  override readonly extendsCfg = [{ ResName: 'RewardItemCell', ExtendsClass: RewardItemCell }];
  private type = DungeonType.Gold;
  private level = 1;
  private highest = 1;

  override InitData(poster: Poster): void {
    const data = ActivityCombatData.Inst();
    const { Board, TopIcon, BtnLeft, BtnRight, BtnStart, BtnMopUp } = this.viewNode;
    this.type = dungeonOf(poster);
    // The open level is clamped to the range from 1 to the last level of the type. With 10 levels,
    // an open level of 12 gives 10, and an open level of 0 gives 1. The window starts on that
    // level, and highest keeps it as the bound for paging right.
    this.highest = this.level = Math.max(1, Math.min(data.GetOpenLevel(this.type), data.GetLevelMaxNum(this.type)));
    Board.SetData(new BoardData(this, poster.title));
    UH.SetIcon(TopIcon, poster.background, ICON_TYPE.ACTIVITYCOMBAT);
    BtnLeft.onClick(() => this.turn(-1));
    BtnRight.onClick(() => this.turn(1));
    BtnStart.onClick(() => this.start());
    // Type, level and cost are read at the tap and not when the handler is set, so they belong to
    // the level then on show. The cost handed over is for one sweep; the next window multiplies
    // it.
    BtnMopUp.onClick(() => {
      const { type, level } = this;
      if (this.mayGo()) Views.Inst().OpenView('ActivityCombatMopUpView', { type, level, consume: this.cost });
    });
    this.AddSmartDataCare(data.FlushData, () => this.InitUI(), 'FlushDailyFBInfo');
  }

  override InitUI(): void {
    const data = ActivityCombatData.Inst();
    const { type, level } = this;
    const { DifficultyNum, ResidueNum, RewardList, BtnLeft, BtnRight, BtnStart, BtnMopUp } = this.viewNode;
    // Page 1 stands for a level below the open one. If 12 is open and only 10 levels exist, level
    // 10 counts as below it, too, so the last level can also reach page 1.
    this.view.setPage('CombatState', level < data.GetOpenLevel(type) ? 1 : 0);
    UH.SetText(DifficultyNum, level);
    UH.SetText(ResidueNum, Format(Language.ActivityCombat.surplusNum, data.getSurplusNum(type)));
    RewardList.SetData(data.GetlevelReward(type, level, true));
    BtnStart.text = BtnMopUp.text = `-${this.cost}`;
    // The arrows disappear at both ends, and this is what keeps level between 1 and highest, as
    // turn adds its step without a check of its own.
    BtnLeft.visible = level > 1;
    BtnRight.visible = level < this.highest;
  }

  /**
   * Looked up anew at each read, so it follows the level while the player turns pages.
   */
  private get cost(): number {
    return ActivityCombatData.Inst().getLevelConsumeCfg(this.type, this.level);
  }

  private turn(by: number): void {
    this.level += by;
    this.InitUI();
  }

  /**
   * The row is looked up first: if the level has none, nothing happens and no message appears. The
   * window closes only after the battle has been asked for, so a refusal leaves it open.
   */
  private start(): void {
    const row = ActivityCombatData.Inst().GetLevelCfg(this.type, this.level);
    if (!row || !this.mayGo()) return;
    BattleCtrl.Inst().EnterBattle(row.barrier_id, sceneOf(this.type));
    this.closeView();
  }

  /** Tells the player what stands in the way. */
  private mayGo(): boolean {
    const refusal = this.refusal();
    if (Item.IsGeneBagMax()) return false;
    if (refusal) Views.Inst().Center(refusal);
    return !refusal;
  }

  /**
   * Gives the first obstacle as a text, or undefined if there is none. The order decides what the
   * player reads: a dungeon closed today comes before too little energy, and that before used-up
   * runs. Energy equal to the cost is enough: with a cost of 5, 4 is refused and 5 passes.
   */
  private refusal(): string | undefined {
    const data = ActivityCombatData.Inst();
    // The window may have stayed open past midnight.
    if (data.GetOpenShow(this.type)) return data.GetOpenTimeStr(this.type);
    if (data.GetEnergyNum() < this.cost) return Item.GetName(CommonId.Energy) + Language.Common.NotHasTip;
    return data.getSurplusNum(this.type) > 0 ? undefined : Language.ActivityCombat.countNotHasTip;
  }
}
