/*
 * Shows the zombie rush window and keeps it in step with ActivityCombatData. InitData runs the
 * one-time wiring: board, spine, buttons, red dot and the subscription to FlushZombieInfo. InitUI
 * holds what changes, and each flush runs it again, so it must stay repeatable and must not add
 * handlers of its own. Claims go out through ActivityCombatCtrl, and this view doesn't alter the
 * data itself: a chest changes its look when the next flush is drawn.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { SceneType } from '../../core/enums/Battle';
import { COLORS } from '../../core/enums/Colors';
import { RANK_TYPE } from '../../core/enums/Rank';
import { maySell } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { ChestButton } from '../../ui/quest/ChestButton';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { showRace } from '../../ui/widget/cell/heroLook';
import { UiButton } from '../../uikit/UiButton';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';
import { ActivityCombatCtrl } from './ActivityCombatCtrl';
import { ActivityCombatData } from './ActivityCombatData';

class ZombieBox extends ChestButton {
  protected override readonly closed = 'Zombie/BaoXiang';
  protected override readonly open = 'Zombie/BaoXiangKai';
}

/** The zombie rush: a few fights a day, whose kills add up to three chests. */
@BaseView.registView
export class ZombieView extends BaseView {
  override readonly viewRegcfg = popup('Zombie');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    SpineShow: UISpineShow,
    timer: TimeMeter,
    ButtonRank: UiButton,
    ButtonMod: UiButton,
    redPoint: RedPoint,
    AttrIcon: EGLoader,
    AttrName: UiText,
    Num: UiText,
    Time: UiText,
    BtnStart: UiButton,
    ButtonBox1: ZombieBox,
    ButtonBox2: ZombieBox,
    ButtonBox3: ZombieBox,
    ProgressBar1: UiProgressBar,
    ProgressBar2: UiProgressBar,
    ProgressBar3: UiProgressBar,
  });
  override readonly extendsCfg = [{ ResName: 'ButtonBox', ExtendsClass: ZombieBox }];

  override InitData(): void {
    const { Board, SpineShow, ButtonRank, ButtonMod, redPoint, BtnStart } = this.viewNode;
    Board.SetData(new BoardData(this));
    SpineShow.LoadSpine(ResPath.Spine('jiangshichongchongchong/jiangshichongchongchong'));
    BtnStart.onClick(() => this.start());
    ButtonRank.onClick(() => Views.Inst().OpenView('RankView', { type: RANK_TYPE.Zombie }));
    ButtonMod.onClick(() => Views.Inst().OpenView('ZombieRushPassView'));
    // One answer from maySell decides both, so the dot can't be left hanging beside a hidden
    // button.
    ButtonMod.visible = redPoint.visible = maySell();
    // The number is read anew on each call, so the monitor needs to pass nothing along. The handle
    // goes to handleCollector together with the view's other handles.
    const passDot = (): void => redPoint.SetNum(RemindCtrl.Inst().GetRemindNum(Mod.ZombieRushPass.View));
    this.handleCollector.Add(RemindGroupMonitor.Create(Mod.ZombieRushPass, passDot));
    this.AddSmartDataCare(ActivityCombatData.Inst().FlushData, () => this.InitUI(), 'FlushZombieInfo');
  }

  override InitUI(): void {
    const data = ActivityCombatData.Inst();
    const { Num, Time, timer } = this.viewNode;
    const rows = data.GetZombieBoxCfg();
    // The literal tuple lets the node names below be checked by the compiler. Nodes count from 1
    // and rows from 0, hence n - 1; a chest without a row is skipped and keeps the state it had.
    for (const n of [1, 2, 3] as const) {
      const row = rows[n - 1];
      if (!row) continue;
      // The claim is sent with the row's own seq, while the chest's state is looked up by its
      // position in the list.
      const claim = (): void => ActivityCombatCtrl.Inst().SendMission(row.seq);
      this.viewNode[`ButtonBox${n}`].SetData({
        needed: row.kill_num,
        state: data.GetZombieBoxState(n - 1),
        rewards: row.win,
        claim,
      });
      const bar = this.viewNode[`ProgressBar${n}`];
      // Each bar covers only the stretch from the previous chest to its own. With chests at 10, 30
      // and 60 kills and 20 kills made, the second bar runs from 10 to 30 and stands half way. For
      // the first bar rows[-1] is undefined, which gives 0. The total is handed over unclamped, so
      // it can lie outside a bar's range.
      bar.min = rows[n - 2]?.kill_num ?? 0;
      bar.max = row.kill_num;
      bar.value = data.ZombieInfoKillNum;
    }
    UH.SetText(Num, data.ZombieInfoKillNum);
    UH.SetText(Time, Language.ActivityCombat.surplusNum1 + data.getZombieFightNum());
    timer.Until(ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.ZombieGoGoGo), TimeFormatType.TYPE_TIME_7);
    // The search turns a plain number into one of the known races, or into undefined when there is
    // no info yet or the number is outside 1 to 7.
    this.showWeakness(RACES.find((race) => race === data.ZombieInfo?.dailyWeakness));
  }

  private showWeakness(race: (typeof RACES)[number] | undefined): void {
    // Without a known race the icon and the name stay as they are.
    if (!race) return;
    showRace(this.viewNode.AttrIcon, race);
    UH.SetText(this.viewNode.AttrName, Language.Hero.Race[race], COLORS[`HeroRace${race}`]);
  }

  private start(): void {
    // The count is read at the moment of the tap, so fights used up since the window opened are
    // taken into account. With none left, a message takes the place of the battle.
    if (ActivityCombatData.Inst().getZombieFightNum() > 0) BattleCtrl.Inst().EnterBattle(1, SceneType.RunRunRun);
    else Views.Inst().Center(Language.ActivityCombat.countNotHasTip);
  }
}

/**
 * The literal types make the keys Race[race] and HeroRace1 to HeroRace7 checkable. It may stand
 * below the class because InitUI reads it only when it runs, after the module has been evaluated.
 */
const RACES = [1, 2, 3, 4, 5, 6, 7] as const;
