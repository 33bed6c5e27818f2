/*
 * Fills and runs the screen at the end of a battle, reading nearly everything from the finish info
 * and battle record in BattleData. InitData chooses the pages, wires the buttons and starts the
 * win or loss show; OpenCallBack writes the figures and then reveals the rewards through a chain
 * of timers. One timer field holds the pending link of that chain, and closing cancels it. The
 * continue button either opens a choice of entries to keep or leaves the battle and closes the
 * view.
 */
import { SceneType } from '../../core/enums/Battle';
import { BehaveType } from '../../core/enums/BehaveType';
import { ICON_TYPE } from '../../core/enums/Icons';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { playAdvert } from '../../core/host/watchAdvert';
import { FunOpen } from '../../core/mod/FunOpen';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { PackageData } from '../../core/start/PackageData';
import { DataHelper } from '../../core/text/DataHelper';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeCtrl } from '../../core/time/TimeCtrl';
import { MathHelper } from '../../core/util/MathHelper';
import { Time } from '../../engine/Time';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { BattleCtrl } from '../state/BattleCtrl';
import { BattleData } from '../state/BattleData';
import { BattleModel } from '../state/BattleEnums';
import { BattleSkillType } from '../state/BattleSkillType';
import { BattleOutside } from '../state/outside';
import { BattleAttackInfoItem, GetInfoList, GetMvpInfo } from './BattleAttackInfoItem';
import { FinishGetShowItem } from './FinishGetShowItem';

/**
 * Serves both as the package the view is registered under and as the source of its sprites, the
 * flag and the hint icons.
 */
const PACK = 'BattleFinish';
const TOP_LIGHT = 1208019;
const BACK_LIGHT = 1208018;
/** Seconds between two rewards, and after the last one. */
const NEXT = 0.15;
const REST = 0.4;
/** So many entries make it worth to keep one of them. */
const ENOUGH_ENTRIES = 5;
/** The module of what is for sale, which a host's review may hide. */
const SALE = 2;

/** What the server says about the battle that has ended, and the way home. */
@BaseView.registView
export class BattleFinishView extends BaseView {
  override readonly viewRegcfg = popup(PACK, 'BattleFinishView', { ViewMask: ViewMask.BgBlock, NotHideAnim: true });
  override readonly viewNode = nodes({
    RoundNum: UiText,
    MaxScoreFlag: UiObject,
    ContinueBtn: UiButton,
    ContinueBtnDouYin: UiButton,
    SumScore: UiText,
    List: UiList,
    RewardTitle: UiText,
    RewardList: UiList,
    Cheer: UiText,
    WinTopEffect: UIEffectShow,
    WinEffect: UIEffectShow,
    WinBox: UiObject,
    WinBoxGet: UiButton,
    HintIcon: EGLoader,
    HintTitle: UiText,
    GongLueBtn: UiButton,
    PassTime: UiText,
    KillCount: UiText,
    Flag: EGLoader,
    MvpHero: EGLoader,
    MvpInfo: BattleAttackInfoItem,
    gp_tip: UiObject,
    WinTitle: UiComponent,
  });
  /**
   * Binds the layout's items to their classes. Without the second entry the instanceof test in
   * EffectShow would fail and the rewards would stay unrevealed.
   */
  override readonly extendsCfg = [
    { ResName: 'AttackInfoItem', ExtendsClass: BattleAttackInfoItem },
    { ResName: 'GetShowItem', ExtendsClass: FinishGetShowItem },
  ];
  /**
   * Handle of the latest timer in the reward chain. One field is enough, since a new timer is set
   * only once the previous one has fired.
   */
  private timer = 0;

  override InitData(): void {
    const { view, viewNode } = this;
    const { battleResult, battleMode } = BattleData.Inst().GetFinishInfo();
    const won = battleResult === 1;
    // Index into the layout's controller pages: 0 is win, 1 is loss. The two calls below follow
    // the same scheme.
    view.setPage('result', won ? 0 : 1);
    view.setPage('model', this.isArena ? 1 : 0);
    view.setPage('pingtai', PackageData.Inst().GAME_PLANT.DOUYIN ? 1 : 0);
    // Both buttons get the handler, as the pingtai page decides which of them is on screen.
    for (const button of [viewNode.ContinueBtn, viewNode.ContinueBtnDouYin])
      button.onClick(() => this.OnContinueClick());
    if (won) this.celebrate();
    else this.comfort();
    // Role data can change while the view is open, for instance the time of the next chest, so the
    // box is worked out again then; the direct call after this sets its first state.
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.FlushWinBoxShow(), 'FlushAdInfo');
    this.FlushWinBoxShow();
    viewNode.WinBoxGet.onClick(() => playAdvert(AdType.win_box));
    this.showGuideButton(battleMode === SceneType.Main);
  }

  override OpenCallBack(): void {
    // The list has to be filled before EffectShow, which fetches its items by index.
    this.FlushPanel();
    this.EffectShow();
    ChannelAgent.FPS = PackageData.Inst().g_UserInfo.gameFPS.main;
    ChannelAgent.Inst().reportAdvert(AdType.win_box);
  }

  override CloseCallBack(): void {
    // Otherwise a pending step would still reach for list items after the view has closed.
    Time.I.cancel(this.timer);
    BattleOutside.Inst().AskForRating();
  }

  private get isArena(): boolean {
    return BattleCtrl.Inst().battleModel === BattleModel.Arena;
  }

  private celebrate(): void {
    const { WinTopEffect, WinEffect, WinTitle } = this.viewNode;
    const data = BattleData.Inst();
    // Top damage dealers come first, then the rest of the line-up, and the set drops repeats:
    // dealers 7 and 3 with a line-up of 3, 9, 7 give 7, 3, 9 for Hero0 to Hero2.
    const fighters = new Set([...GetInfoList().map(({ heroId }) => heroId), ...data.battleInfo.in_battle_heros]);
    [...fighters].forEach((id, at) => {
      const icon = WinTitle.getChild(`Hero${at}`);
      // The empty object keeps the destructuring from throwing when a hero has no config for its
      // level.
      const { res_id } = HeroData.Inst().GetHeroLevelCfg(id, data.GetHeroLevel(id)) ?? {};
      // The layout has places 0 to 3, so a fifth fighter finds no loader and is passed over.
      if (icon instanceof EGLoader) UH.SetIcon(icon, res_id, ICON_TYPE.ROLE);
    });
    this.view.getTransition('win')?.play();
    WinTopEffect.PlayEff(TOP_LIGHT);
    WinEffect.PlayEff(BACK_LIGHT);
    AudioManager.Inst().Play(AudioTag.ZhanDouShengLi);
    const host = ChannelAgent.Inst();
    host.Behaveious(BehaveType.mainStageLevel, [{ k: 'stage', v: String(data.GetFinishInfo().battleParam[0] ?? 0) }]);
    if (data.IsGuideBattle()) host.Behaveious(BehaveType.battleDay10Win);
  }

  private comfort(): void {
    if (BattleData.Inst().IsGuideBattle()) ChannelAgent.Inst().Behaveious(BehaveType.failFirstBattle);
    this.view.getTransition('fail')?.play();
    AudioManager.Inst().Play(AudioTag.ZhanDouShiBai);
  }

  /**
   * Shown after battles of the main scene only; the stage just played goes along to the view it
   * opens.
   */
  private showGuideButton(show: boolean): void {
    const { GongLueBtn } = this.viewNode;
    GongLueBtn.visible = show;
    if (!show) return;
    const figure = GongLueBtn.getChild('SpineShow');
    if (figure instanceof UISpineShow) {
      figure.setScale(0.85);
      figure.LoadSpine(ResPath.Spine('zhujiemianshu/zhujiemianshu'));
    }
    const [stage] = BattleData.Inst().GetFinishInfo().battleParam;
    GongLueBtn.onClick(() => Views.Inst().OpenView('MainPlayerInfoView', stage));
  }

  /** After a win, unless the last one was opened a short while ago. */
  private FlushWinBoxShow(): void {
    const { WinBox, WinBoxGet } = this.viewNode;
    const role = RoleData.Inst();
    const record = role.GetAdvertisementInfoBySeq(AdType.win_box);
    const won = BattleData.Inst().GetFinishInfo().battleResult === 1;
    // Compared with server time, so the device clock has no say. Without a record the box stays
    // hidden.
    const due = record !== undefined && record.nextFetchTime <= TimeCtrl.Inst().ServerTime;
    // Box and button are siblings in the layout, hence both are set.
    WinBox.visible = WinBoxGet.visible = won && due && role.IsCanAD(AdType.win_box);
  }

  private FlushPanel(): void {
    const { viewNode } = this;
    const data = BattleData.Inst();
    const { battleResult, battleRound, rewardList } = data.GetFinishInfo();
    UH.SetText(viewNode.SumScore, DataHelper.ConverNum(data.GetRecordAttackValueSum()));
    if (this.isArena) {
      this.showArena();
    } else {
      viewNode.List.SetData(GetInfoList());
      UH.SetText(viewNode.RoundNum, battleRound);
      viewNode.MaxScoreFlag.visible = data.isRecord;
    }
    viewNode.RewardList.visible = viewNode.RewardTitle.visible = rewardList.length > 0;
    // Cheer shares its place with the reward list, so it appears only after a loss that brought
    // nothing.
    viewNode.Cheer.visible = battleResult !== 1 && rewardList.length === 0;
    viewNode.RewardList.SetData(rewardList);
    this.showHint();
  }

  private showArena(): void {
    const { PassTime, KillCount, MvpInfo, MvpHero, Flag } = this.viewNode;
    const data = BattleData.Inst();
    const seconds = Math.floor(BattleCtrl.Inst().GetBattleScene()?.passTime ?? 0);
    UH.SetText(PassTime, Format(Language.Common.Seconds, seconds));
    UH.SetText(KillCount, data.battleInfo.killCount);
    const best = GetMvpInfo();
    // GetMvpInfo returns undefined when no hero has dealt more than 0; the row is then hidden and
    // the portrait left alone.
    MvpInfo.visible = best !== undefined;
    if (best) {
      MvpInfo.SetData(best);
      UH.SetIcon(MvpHero, best.heroId, ICON_TYPE.HEROSBIG);
    }
    // The layout starts with the MVP sprite; a loss swaps it for SVP.
    UH.SpriteName(Flag, PACK, data.GetFinishInfo().battleResult === 1 ? 'MVP' : 'SVP');
  }

  /** How the player may grow stronger. */
  private showHint(): void {
    const { gp_tip, HintTitle, HintIcon } = this.viewNode;
    if (!FunOpen.Inst().checkAudit(SALE)) {
      gp_tip.visible = false;
      return;
    }
    const { HintTitle1, HintTitle2, HintTitle3 } = Language.Battle;
    // Players who have not recharged get hint 1, the others 2 or 3 at random. A further hint needs
    // its text in the map below and a sprite named HintIcon plus its number.
    const hint = BattleOutside.Inst().HasRecharged() ? MathHelper.GetRandomNum(2, 3) : 1;
    UH.SetText(HintTitle, { 1: HintTitle1, 2: HintTitle2, 3: HintTitle3 }[hint]);
    UH.SpriteName(HintIcon, PACK, `HintIcon${hint}`);
  }

  /** The rewards appear one after the other. */
  private EffectShow(): void {
    const { RewardList } = this.viewNode;
    const count = BattleData.Inst().GetFinishInfo().rewardList.length;
    if (count === 0) return;
    let shown = 0;
    // Reveals one reward and books the next step. With three rewards they come at 0.15, 0.30 and
    // 0.45 s, and the closing step runs at 0.85 s.
    const next = (): void => {
      const item = RewardList.itemAt(shown);
      if (item instanceof FinishGetShowItem) item.EffShow();
      AudioManager.Inst().Play(AudioTag.HuoDeDaoJu);
      shown += 1;
      this.timer = shown < count ? Time.I.after(NEXT, next) : Time.I.after(REST, () => this.allowToGo());
    };
    this.allowToGo();
    this.timer = Time.I.after(NEXT, next);
  }

  private allowToGo(): void {
    if (this.view.getPage('pingtai') === 0) this.viewNode.ContinueBtn.visible = true;
  }

  /** The next battle begins with a whole base, and with one entry alone: what heals or builds on another is no gain. */
  private OnContinueClick(): void {
    const data = BattleData.Inst();
    // Without isSaveSkill the list is empty, which leads straight to the exit below.
    const owned = data.battleInfo.isSaveSkill ? data.GetShowSkillListData(true) : [];
    const useful = owned.filter(({ cfg }) => cfg && !cfg.appear && cfg.skill_type !== BattleSkillType.AddHp);
    // Entries of little use are dropped only if enough remain: of 7 owned with 6 useful, the 6 are
    // offered; with 4 useful, all 7 are. With 4 owned there is no choice at all.
    const entries = useful.length >= ENOUGH_ENTRIES ? useful : owned;
    if (entries.length >= ENOUGH_ENTRIES) {
      // This view stays open beneath, and the battle is not left on this path.
      Views.Inst().OpenView('BattleSaveSkillView', entries);
      return;
    }
    BattleCtrl.Inst().ExitBattle();
    this.closeView();
    BattleOutside.Inst().ShowGeneGift();
  }
}
