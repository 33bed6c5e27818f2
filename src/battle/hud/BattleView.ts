/*
 * Ties the nodes of the battle HUD to the shared records in BattleData and redraws a part when its
 * field changes. InitData registers the HUD with BattleCtrl, builds the helpers for speed and
 * monster tips and sets the watches; OpenCallBack draws the first state, and CloseCallBack takes
 * the registration back. Health, experience and the offer of entries come from EntryHud, whose
 * hooks are extended here. Player input goes back to the battle through its scene.
 */
import { EventCtrl } from '../../core/base/EventCtrl';
import type { CfgSkillData } from '../../core/config/rows';
import { SceneType } from '../../core/enums/Battle';
import { BehaveType } from '../../core/enums/BehaveType';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { DialogTipsToggle } from '../../ui/popup/DialogTipsToggle';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { UiPackages } from '../../uikit/UiPackages';
import { BattleScene } from '../scene/BattleScene';
import { BattleCtrl, type BattleHud } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleState } from '../state/BattleEnums';
import { BattleEventType } from '../state/BattleEvents';
import { PauseReason } from '../state/BattlePause';
import { BattleOutside } from '../state/outside';
import { BattleActBtn } from './BattleActBtn';
import { BattleFreeBoxAnim } from './BattleFreeBoxAnim';
import { BattleFreeSpeedBtn } from './BattleFreeSpeedBtn';
import { type BattleNodes, battleNodes } from './battleNodes';
import { BattleRountInfoItem, BattleRountProgressItem } from './BattleRountInfoItem';
import { BattleRountItem } from './BattleRountItem';
import { BattleStepAddTipItem } from './BattleStepAddTipItem';
import { CARDS, ENTRY_EXTENSIONS, EntryHud, toggleView } from './EntryHud';
import { MonsterDescItem } from './MonsterDescItem';
import { MonsterTips } from './MonsterTips';
import { SpeedOffers } from './SpeedOffers';

/** So few steps are worth a warning. */
const FEW_STEPS = 5;

/** The HUD of the match-3 battle. It follows the battle's records and keeps nothing of its own that matters. */
@BaseView.registView
export class BattleView extends EntryHud implements BattleHud {
  override readonly viewRegcfg = { UIPackName: 'Battle', ViewName: 'BattleView', LayerType: ViewLayer.Normal };
  override readonly viewNode: BattleNodes = battleNodes();
  override readonly extendsCfg = [
    ...ENTRY_EXTENSIONS,
    { ResName: 'StepTip', ExtendsClass: BattleStepAddTipItem },
    { ResName: 'RoundInfo', ExtendsClass: BattleRountInfoItem },
    { ResName: 'RoundProgress', ExtendsClass: BattleRountProgressItem },
    { ResName: 'RoundItem', ExtendsClass: BattleRountItem },
    { ResName: 'MonsterDesc', ExtendsClass: MonsterDescItem },
    { ResName: 'ActBtn', ExtendsClass: BattleActBtn },
    { ResName: 'FreeBoxAnim', ExtendsClass: BattleFreeBoxAnim },
    { ResName: 'FreeSpeedBtn', ExtendsClass: BattleFreeSpeedBtn },
  ];
  /**
   * Created in InitData together with tips, since both need the nodes; the watches and hooks use
   * them without a check.
   */
  private speed!: SpeedOffers;
  private tips!: MonsterTips;
  /**
   * What FlushFreeBox saw last, so that the box is announced for a new entry and not again for the
   * same one.
   */
  private lastFree: CfgSkillData | undefined;
  /** The strip of days comes after the tip of an entry, which stands in the same place. */
  private daysWait = false;

  /** The tutorial borrows some of them. */
  GetViewNode(): BattleNodes {
    return this.viewNode;
  }

  override InitData(): void {
    super.InitData();
    const { viewNode } = this;
    const ctrl = BattleCtrl.Inst();
    ctrl.hud = this;
    this.speed = new SpeedOffers(viewNode);
    this.tips = new MonsterTips(viewNode, this.view.getTransition('monster_tip'));
    const scene = ctrl.GetBattleScene();
    // No scene and an empty list both count as 0 and hide the button, as its popup would have
    // nothing to list.
    viewNode.SpCellBtn.visible = (scene?.data.spe_block?.length ?? 0) > 0;
    this.watch();
    this.bindButtons();
  }

  override OpenCallBack(): void {
    super.OpenCallBack();
    // The parts that EntryHud does not know are drawn after its own.
    this.FlushStep();
    this.FlushFreeBox();
    this.tips.ShowMonsterTip();
    ChannelAgent.Inst().reportAdvert(AdType.battle_flush_skill);
  }

  override CloseCallBack(): void {
    const ctrl = BattleCtrl.Inst();
    // Another HUD may have taken the place by now, and that one must stay registered.
    if (ctrl.hud === this) ctrl.hud = undefined;
    super.CloseCallBack();
    this.speed.end();
    // Mirrors the registration in watch, with the same method and the same owner.
    EventCtrl.Inst().off(BattleEventType.FigthAimation, this.onFightAnimation, this);
    BattleData.Inst().SetGuideBattle(false);
  }

  private watch(): void {
    const { battleInfo, otherInfo } = BattleData.Inst();
    this.AddSmartDataCare(battleInfo, () => this.FlushStep(), 'stepNum');
    this.AddSmartDataCare(otherInfo, () => this.tips.ShowMonsterTip(), 'monsterTipList');
    this.AddSmartDataCare(otherInfo, () => this.FlushFreeBox(), 'freeSkill');
    this.AddSmartDataCare(otherInfo, () => this.showNewPlayerTip(), 'newPlayerTip');
    this.AddSmartDataCare(otherInfo, () => this.CenterStepTip(), 'stepTipList');
    this.AddSmartDataCare(otherInfo, () => this.CenterSkillAddStep(), 'skillAddStep');
    this.AddSmartDataCare(otherInfo, () => this.RoundInfoShow(), 'rountInfoTip');
    // There may be no card record to follow; the buttons then go without this watch.
    const card = BattleOutside.Inst().SupplyCardChanges();
    if (card) this.AddSmartDataCare(card, () => this.speed.FlushActBtn());
    EventCtrl.Inst().on(BattleEventType.FigthAimation, this.onFightAnimation, this);
  }

  private bindButtons(): void {
    const { StepInfo, SpCellBtn, FreeBoxAnim } = this.viewNode;
    StepInfo.getChild('JumpStepBtn')?.onClick(() => this.OnJumpStepClick());
    SpCellBtn.onClick(() => toggleView('BattleSpCellInfoView2'));
    FreeBoxAnim.viewNode.BoxBtn.onClick(() => Views.Inst().OpenView('BattleFreeBoxView'));
  }

  protected override FlushSpeedScale(): void {
    super.FlushSpeedScale();
    this.speed.FlushSpeedScale();
  }

  /** The server has granted triple speed for this battle. */
  PlayFreeSpeed(): void {
    this.speed.PlayFreeSpeed();
  }

  // The offer of entries

  protected override FlushSelectSkillList(): void {
    const data = BattleData.Inst();
    const list = data.GetSelectSkillList() ?? [];
    const [first] = list;
    // Reported only for a full offer of three during the guide battle, not for a single kept entry
    // or an emptied list.
    if (list.length === CARDS && data.IsGuideBattle())
      ChannelAgent.Inst().Behaveious(BehaveType.battleTermTutor, [], true);
    super.FlushSelectSkillList();
    // EntryHud hides the cards for an empty list and fills them for three, but does nothing for
    // one, so that case is handled here.
    if (list.length === 1 && first) this.showKept(first);
    if (first) this.tips.interrupt();
  }

  /** The entry that the player has kept of a lost battle is shown, not offered. */
  private showKept(entry: CfgSkillData): void {
    const { SkillSelect } = this.viewNode;
    // Taps are off while the entry is merely shown; the next offer of three sets this and the page
    // back in EntryHud.
    SkillSelect.isCanClick = false;
    SkillSelect.setPage('kind', 1);
    SkillSelect.ShowOnceItem(entry);
    this.view.getTransition('show_save_skill')?.play(() => {
      // The battle goes on from the transition's callback: the offer is reset first, then its
      // pause is released, and only then does the board handle its boxes.
      BattleData.Inst().SetSelectSkillList();
      BattleData.Inst().battleInfo.pause.release(PauseReason.Offer);
      const scene = BattleCtrl.Inst().battleScene;
      if (scene instanceof BattleScene) scene.board.HandleBoxList();
    });
  }

  override OnSkillSelectClick(entry: CfgSkillData): void {
    super.OnSkillSelectClick(entry);
    // A strip of days that is still running gives way to the tip that super has just started in
    // the same place.
    this.view.getTransition('round_info')?.stop();
    this.viewNode.RoundInfo.visible = false;
  }

  protected override afterPickTip(): void {
    // Makes up for a strip that RoundInfoShow put off while the tip was visible.
    if (this.daysWait) this.RoundInfoShow();
    this.tips.ShowMonsterTip();
  }

  // Steps and days

  private FlushStep(): void {
    const { StepInfo, RemainStepTip } = this.viewNode;
    const { stepNum, battleState } = BattleData.Inst().battleInfo;
    UH.SetText(StepInfo, stepNum);
    // With 5 steps or 1 left the warning shows, with 6 or 0 it does not, nor in any state but
    // SanXiao.
    const few = stepNum > 0 && stepNum <= FEW_STEPS && battleState === BattleState.SanXiao;
    RemainStepTip.visible = few;
    const warning = this.view.getTransition('remain_step_tip');
    if (!few) {
      warning?.stop();
      return;
    }
    UH.SetText(RemainStepTip, Format(Language.Battle.Text4, stepNum));
    warning?.play();
  }

  protected FlushRound(): void {
    const { roundProgerss, roundProgerssMax } = BattleData.Inst().battleInfo;
    UH.SetText(this.viewNode.RoundNum, roundProgerss);
    // A maximum of 0 leaves the text empty; a maximum of 10 gives "/ 10".
    UH.SetText(this.viewNode.RoundMax, roundProgerssMax > 0 ? `/ ${roundProgerssMax}` : '');
  }

  protected override FlushGameState(): void {
    super.FlushGameState();
    const { battleState, sceneType } = BattleData.Inst().battleInfo;
    const pages = this.view.getController('battle_state');
    // A state of 0 has no page of its own here and falls back to that of SanXiao.
    if (pages) pages.selectedPage = String(battleState || BattleState.SanXiao);
    // Must follow super, which shows the experience bar in every fight.
    if (sceneType === SceneType.RunRunRun) this.viewNode.ExProgress.visible = false;
    // FlushStep is watched on stepNum alone, so a change of state has to hide the warning here.
    if (this.isFighting) this.viewNode.RemainStepTip.visible = false;
    this.refreshFreeBox();
  }

  // What the battle has to tell

  private CenterStepTip(): void {
    const data = BattleData.Inst();
    const { stepTipList } = data.otherInfo;
    if (stepTipList.length === 0) return;
    for (const tip of stepTipList) {
      const made = UiPackages.I.create('Battle/StepTip');
      // The tip needs its parent before SetData, which turns the world position into the parent's
      // coordinates and would otherwise start at 0, 0.
      if (made instanceof BattleStepAddTipItem) this.viewNode.HarmRoot.addChild(made).SetData(tip);
    }
    data.ClearCenterStepTip();
  }

  private CenterSkillAddStep(): void {
    const { otherInfo } = BattleData.Inst();
    // The reset at the end changes the watched field and may lead here again; the 0 then ends it.
    if (otherInfo.skillAddStep <= 0) return;
    const { StepInfo } = this.viewNode;
    UH.SetText(StepInfo.getChild('AddTip'), `+${otherInfo.skillAddStep}`);
    StepInfo.getTransition('tip_anim')?.play();
    otherInfo.skillAddStep = 0;
  }

  /** Not in a battle of fewer days than the strip has. */
  private RoundInfoShow(): void {
    const { otherInfo, battleInfo } = BattleData.Inst();
    const tip = otherInfo.rountInfoTip;
    // With a strip of 7 days, a battle of 5 shows nothing and one of 7 shows it.
    if (!tip || battleInfo.roundProgerssMax < tip.RoundList.length) return;
    const { RoundInfo, SkillGetTip } = this.viewNode;
    // Set anew on each call that gets this far, so the repeat from afterPickTip clears it once the
    // tip is gone.
    this.daysWait = SkillGetTip.visible;
    if (this.daysWait) return;
    RoundInfo.visible = true;
    RoundInfo.SetData(tip);
    this.view.getTransition('round_info')?.play();
  }

  private showNewPlayerTip(): void {
    if (BattleData.Inst().otherInfo.newPlayerTip) this.view.getTransition('new_player_tip')?.play();
  }

  // The free entry

  private FlushFreeBox(): void {
    const { freeSkill } = BattleData.Inst().otherInfo;
    this.refreshFreeBox();
    if (freeSkill && freeSkill !== this.lastFree) this.viewNode.FreeBoxAnim.Show();
    // An undefined entry is stored too, so the same entry is announced again if it comes back
    // after a gap.
    this.lastFree = freeSkill;
  }

  private refreshFreeBox(): void {
    const { battleInfo, otherInfo } = BattleData.Inst();
    const merges = battleInfo.GetBattleState() === BattleState.SanXiao;
    // Depends on the state and on the free entry, which is why FlushGameState and FlushFreeBox
    // both call it.
    this.viewNode.FreeBoxAnim.visible = merges && otherInfo.freeSkill !== undefined;
  }

  // Buttons and events

  /** Straight into the fight; the steps that are left stay. */
  private OnJumpStepClick(): void {
    // Asked here to spare the player a useless question, and once more after the answer.
    if (!this.mayJump) return;
    PublicPopupCtrl.Inst().DialogTipsAndToggle(
      Language.Battle.JumpStepTip,
      () => {
        const scene = BattleCtrl.Inst().battleScene;
        // The battle has gone on while the player was asked.
        if (this.mayJump && scene instanceof BattleScene) scene.CheckStep(0);
      },
      DialogTipsToggle.CreateDay('BattleJumpStep'),
    );
  }

  /**
   * True only outside the guide, unpaused, with steps left, in the SanXiao state, with no boxes on
   * the board and with the scene open to control.
   */
  private get mayJump(): boolean {
    const data = BattleData.Inst();
    const { battleInfo } = data;
    const scene = BattleCtrl.Inst().battleScene;
    if (data.IsGuide() || battleInfo.isPause || !battleInfo.HasStep()) return false;
    if (battleInfo.GetBattleState() !== BattleState.SanXiao || !(scene instanceof BattleScene)) return false;
    return scene.board.GetBoxCount() === 0 && scene.isCanCtrl;
  }

  /** The board moves: the box would cover it. */
  private onFightAnimation(running: boolean): void {
    // The end of the movement shows nothing by itself; refreshFreeBox decides at the next change
    // of state or free entry.
    if (running) this.viewNode.FreeBoxAnim.visible = false;
  }
}
