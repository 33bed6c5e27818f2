/*
 * Shows how both sides of an arena battle stand: names, health and kills, with battleInfo on the
 * left and robotBattleInfo on the right. InitData writes the names once and watches the two infos;
 * a change then runs the small Flush method for that side and value. OpenCallBack runs the same
 * methods once, so the first picture and later updates take the same path.
 */
import { FIGHT_EXTENSIONS, FIGHT_NODES, FightHud, showHealth } from '../../../battle/hud/FightHud';
import { BattleData } from '../../../battle/state/BattleData';
import { RoleData } from '../../../core/model/RoleData';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { wholeScreen } from '../../../ui/view/popup';
import { playerName } from '../../../ui/widget/cell/avatars';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { ArenaData } from '../ArenaData';

/** The HUD of an arena: who fights, and how each side stands. */
@BaseView.registView
export class BattleArenaView extends FightHud {
  override readonly viewRegcfg = wholeScreen('Battle', 'BattleArenaView');
  override readonly viewNode = nodes({
    ...FIGHT_NODES,
    LeftName: UiText,
    LeftKill: UiText,
    HpNumL: UiText,
    HpProgerssBarA: UiProgressBar,
    RightName: UiText,
    RightKill: UiText,
    HpNumR: UiText,
    HpProgerssBarB: UiProgressBar,
  });
  override readonly extendsCfg = FIGHT_EXTENSIONS;

  /**
   * Health and kills have separate watchers, so a kill redraws no health bar. hp and maxHp share
   * one, as a change of either calls for the same redraw.
   */
  override InitData(): void {
    super.InitData();
    const { LeftName, RightName } = this.viewNode;
    const { battleInfo, robotBattleInfo } = BattleData.Inst();
    UH.SetText(LeftName, RoleData.Inst().InfoRoleName);
    // Without a matchInfo, playerName gets undefined and the line does not throw.
    UH.SetText(RightName, playerName(ArenaData.Inst().matchInfo?.roleInfo));
    this.AddSmartDataCare(battleInfo, () => this.FlushHpL(), 'hp', 'maxHp');
    this.AddSmartDataCare(robotBattleInfo, () => this.FlushHpR(), 'hp', 'maxHp');
    this.AddSmartDataCare(battleInfo, () => this.FlushKillL(), 'killCount');
    this.AddSmartDataCare(robotBattleInfo, () => this.FlushKillR(), 'killCount');
  }

  /**
   * Draws the starting values, so that they need not wait for a first change in the data.
   */
  override OpenCallBack(): void {
    this.FlushHpL();
    this.FlushHpR();
    this.FlushKillL();
    this.FlushKillR();
    this.FlushSpeedScale();
  }

  private FlushHpL(): void {
    showHealth(BattleData.Inst().battleInfo, this.viewNode.HpProgerssBarA, this.viewNode.HpNumL);
  }

  private FlushHpR(): void {
    showHealth(BattleData.Inst().robotBattleInfo, this.viewNode.HpProgerssBarB, this.viewNode.HpNumR);
  }

  private FlushKillL(): void {
    UH.SetText(this.viewNode.LeftKill, BattleData.Inst().battleInfo.killCount);
  }

  private FlushKillR(): void {
    UH.SetText(this.viewNode.RightKill, BattleData.Inst().robotBattleInfo.killCount);
  }
}
