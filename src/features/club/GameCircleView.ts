/*
 * Drives the game club popup: the newcomer's reward and the rewards for days signed in. Opening
 * the view fills what stays fixed, subscribes to the club data and asks the server for its state;
 * the answer lands in GameCircleData, whose flush runs InitUI and through it the sign-in panel.
 * Claims go out through GameCircleCtrl and change nothing on screen by themselves. The state is
 * asked for again at TIME_ZERO and shortly after ON_SHOW.
 */
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { Cfg } from '../../core/config/Cfg';
import { Item } from '../../core/model/Item';
import { RoleCtrl } from '../../core/model/RoleCtrl';
import { Language } from '../../core/text/Language';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { GameCircleCtrl } from './GameCircleCtrl';
import { GameCircleData, type SignInRow } from './GameCircleData';

/** Seconds after the player's return from the club until the server is asked what it has heard of that. */
const AFTER_RETURN = 3;

class SignInItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, GpDay: UiObject, Day: UiText, RedPoint, Mask: UiObject });

  /**
   * The row must be the very object from the config table, since the first day is recognised by
   * identity and not by its number.
   */
  override SetData(row: SignInRow): void {
    super.SetData(row);
    const data = GameCircleData.Inst();
    const { Cell, GpDay, Day, RedPoint: dot, Mask } = this.viewNode;
    // A reward waits once enough days are signed and it has not been fetched. With 5 days signed,
    // the row for day 3 waits until its ceq is marked as fetched, while the row for day 7 does not
    // wait yet.
    const waits = data.InfoSignCount >= row.day && !data.GetSignFetch(row.ceq);
    // While the reward waits, is_click is off for the cell, and the tap is left to the list's
    // clickItem, which sends the claim.
    Cell.SetData(row.item[0] && Item.Create(row.item[0], { is_num: true, is_click: !waits }));
    UH.SetText(Day, row.day);
    // The first day stands at the start of the bars.
    GpDay.visible = row !== Cfg.CfgGameCircle?.sign_in[0];
    dot.SetNum(Number(waits));
    Mask.visible = data.GetSignFetch(row.ceq);
  }
}

/** The milestones of days, with a bar from each to the next. */
class SignInPanel extends BaseItem {
  override readonly viewNode = nodes({
    List: UiList,
    Day: UiText,
    BarMinDay: UiText,
    ProgressBar1: UiProgressBar,
    ProgressBar2: UiProgressBar,
    ProgressBar3: UiProgressBar,
    ProgressBar4: UiProgressBar,
  });

  /**
   * The index of the tapped item finds the row because FlushShow fills the list from the same
   * table in the same order. What is sent is the row's ceq, not the index.
   */
  override onConstruct(): void {
    super.onConstruct();
    const { List } = this.viewNode;
    List.events.on('clickItem', (item) => {
      const row = Cfg.CfgGameCircle?.sign_in[List.indexOf(item)];
      if (row) GameCircleCtrl.Inst().SendSignIn(row.ceq);
    });
  }

  FlushShow(): void {
    const rows = Cfg.CfgGameCircle?.sign_in ?? [];
    const days = GameCircleData.Inst().InfoSignCount;
    this.viewNode.List.SetData(rows);
    UH.SetText(this.viewNode.BarMinDay, rows[0]?.day);
    UH.SetText(this.viewNode.Day, Language.GameCircle.day + days);
    // Bar n runs from milestone n to the next, and all four get the same total of days. With
    // milestones at 1, 3 and 7 and 4 days signed, bar 2 spans 3 to 7 and stands at a quarter. A
    // missing row counts as day 0.
    for (const n of [1, 2, 3, 4] as const) {
      const bar = this.viewNode[`ProgressBar${n}`];
      bar.min = rows[n - 1]?.day ?? 0;
      bar.max = rows[n]?.day ?? 0;
      bar.value = days;
    }
  }
}

class ButtonTab extends BaseItemGB {
  override SetData(title: string): void {
    super.SetData(title);
    this.text = title;
  }
}

/** The host's club of the game: a reward for newcomers, and others for days signed in. */
@BaseView.registView
export class GameCircleView extends BaseView {
  override readonly viewRegcfg = popup('GameCircle');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TabList: UiList,
    RewardList: UiList,
    BtnReward: UiButton,
    SignIn: SignInPanel,
  });
  /**
   * The names must match the components exported by the popup's layout, or the classes here are
   * not tied to them.
   */
  override readonly extendsCfg = [
    { ResName: 'SignInPanel', ExtendsClass: SignInPanel },
    { ResName: 'SignInItem', ExtendsClass: SignInItem },
    { ResName: 'ButtonTab', ExtendsClass: ButtonTab },
  ];

  override InitData(): void {
    const data = GameCircleData.Inst();
    const { Board, TabList, RewardList, BtnReward } = this.viewNode;
    Board.SetData(new BoardData(this));
    TabList.SetData(Language.GameCircle.Title, () => this.view.setPage('stateShow', TabList.selectedIndex));
    RewardList.SetData(Item.DefaultCreateListItem(Cfg.CfgGameCircle?.new[0]?.item ?? []));
    // The condition is checked at the moment of the tap, so nothing is sent before the second like
    // or after the claim.
    BtnReward.onClick(() => data.CanClaimNewReward && GameCircleCtrl.Inst().SendNewReward());
    this.AddSmartDataCare(data.FlushData, () => this.InitUI());
    EventCtrl.Inst().on(CommonEvent.TIME_ZERO, this.ask);
    EventCtrl.Inst().on(CommonEvent.ON_SHOW, this.askSoon);
    // Comes last, when the care for FlushData is already in place to receive the answer.
    this.ask();
  }

  override InitUI(): void {
    const data = GameCircleData.Inst();
    const { BtnReward, SignIn } = this.viewNode;
    BtnReward.grayed = !data.CanClaimNewReward;
    // The button is grey both before the likes are reached and after the claim; the caption tells
    // the two cases apart.
    BtnReward.text = data.InfoNewReward ? Language.ActCommon.YiLingQu : Language.ActCommon.LingQu1;
    SignIn.FlushShow();
  }

  override OpenCallBack(): void {
    RoleCtrl.Inst().checkWxGameData(1);
  }

  override CloseCallBack(): void {
    // Removal needs the same function objects that were registered, which is why ask and askSoon
    // are fields and not closures made in InitData.
    EventCtrl.Inst().off(CommonEvent.TIME_ZERO, this.ask);
    EventCtrl.Inst().off(CommonEvent.ON_SHOW, this.askSoon);
  }

  private readonly ask = (): void => GameCircleCtrl.Inst().SendGameCircleReqInfo();
  private readonly askSoon = (): void =>
    this.handleCollector.KeyAdd('return', RunTimerHandle.Create(this.ask, AFTER_RETURN));
}
