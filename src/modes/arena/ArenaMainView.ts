/*
 * Runs the arena's hub. On opening it asks the server for the player's arena info, subscribes to
 * the shared data and wires the buttons; from then on a change in that data redraws the part it
 * concerns. Clicks open other screens or send requests, and the switch for quick fights shows a
 * new state when the data says so, not at the click. `isMatching` in `ArenaData` is the state to
 * watch: it greys the match button and blocks further clicks while a quick fight is under way.
 */
import { RunTimerHandle } from '../../core/base/TimerHandles';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ArenaReq } from '../../core/enums/Arena';
import { ICON_TYPE } from '../../core/enums/Icons';
import { CommonId } from '../../core/enums/Items';
import { RANK_TYPE } from '../../core/enums/Rank';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { Prefskey } from '../../core/storage/Prefskey';
import { Language } from '../../core/text/Language';
import { LanguageToType, LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { ActivityData } from '../../features/activity/ActivityData';
import { MainViewRoleInfoButton } from '../../features/menu/MainViewButtons';
import { ArenaPassData } from '../../features/passes/arenaPass/ArenaPassData';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { PublicPopupCtrl } from '../../ui/popup/PublicPopupCtrl';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ViewMask } from '../../ui/view/ViewLayer';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { ArenaCtrl } from './ArenaCtrl';
import { ArenaData, MatchState } from './ArenaData';
import { ArenaScreen, arenaScreen, countToSeasonEnd, SCREEN_NODES } from './ArenaScreen';
import { ArenaMainViewGuideId, ArenaMatchGuideId, endLineUpGuides } from './guides';

const HELP = 30;

/** Seconds for which the match button waits for a quick fight's answer. */
const QUICK_WAIT = 2;

/**
 * It just displays: the view handles the click, and the tick follows the stored `isQuickFight` at
 * the next `FlushInfo`.
 */
export class ArenaMianSetAutoBtn extends BaseItemGB {
  override readonly viewNode = nodes({ SelImg: UiObject });

  override SetData({ isSel }: { isSel: boolean }): void {
    this.viewNode.SelImg.visible = isSel;
  }
}

/** The arena's hub: the season, the player's tier, and the ways to all its screens. */
@BaseView.registView
export class ArenaMainView extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaMain', 'ArenaMainView', ViewMask.None);
  /**
   * The keys have to equal the node names in the layout. `SCREEN_NODES` must stay in, since the
   * base class uses its nodes for the background, the rays and the close button.
   */
  override readonly viewNode = nodes({
    ...SCREEN_NODES,
    RoleInfo: MainViewRoleInfoButton,
    Curr2: CurrencyShow,
    Curr3: CurrencyShow,
    TimeInfo: UiComponent,
    timer: TimeMeter,
    TipBtn: UiButton,
    RankIcon: EGLoader,
    RankName: UiText,
    Progress: UiProgressBar,
    RewardBtn: UiButton,
    RankBtn: UiButton,
    ReportBtn: UiButton,
    ShopBtn: UiButton,
    MapBtn: UiButton,
    ZhanLingBtn: UiButton,
    GiftBtn: UiButton,
    ArrayBtn: UiButton,
    MatchBtn: UiButton,
    SetAutoBtn: ArenaMianSetAutoBtn,
  });
  /**
   * The resource names are those under which the layout exports these two components. The pairing
   * gives the nodes the methods called below, `FlushShow` and `SetData`.
   */
  override readonly extendsCfg = [
    { ResName: 'RoleInfo', ExtendsClass: MainViewRoleInfoButton },
    { ResName: 'SetAutoBtn', ExtendsClass: ArenaMianSetAutoBtn },
  ];
  /**
   * `FlushInfo` runs many times during a visit; this keeps it from starting the main guide again.
   */
  private isTriggedGuide = false;

  override InitData(): void {
    const data = ArenaData.Inst();
    const { RoleInfo, Curr2, Curr3, ZhanLingBtn, GiftBtn } = this.viewNode;
    askForInfo();
    // Must be reset here: left over from an earlier fight, the flag would keep the button grey and
    // make `OnMatchClick` return at once.
    data.isMatching = false;
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => RoleInfo.FlushShow(), 'FlushRoleAvater');
    this.AddSmartDataCare(data.smdData, () => this.FlushInfo(), 'mainInfo');
    // `FlushInfo` redraws the match button as well; this subscription covers the case where
    // nothing but the matching flag has changed.
    this.AddSmartDataCare(data.smdData, () => this.FlushMatchBtn(), 'isMatching');
    this.AddSmartDataCare(ArenaPassData.Inst().FlushData, () => this.FlushPass(), 'FlushInfo');
    Curr2.SetCurrency(CommonId.ArenaItemId, true, undefined, 1);
    Curr2.BtnAddShow(true);
    Curr3.SetCurrency(CommonId.ArenaPassItemId, true, undefined, 1);
    // These two are decided once, in this method. A sale that starts or ends while the hub is open
    // does not change them.
    ZhanLingBtn.visible = ActivityData.Inst().IsOnSale(ACTIVITY_TYPE.ArenaPass);
    GiftBtn.visible = ActivityData.Inst().IsOnSale(ACTIVITY_TYPE.ArenaGift);
    // `getChild` promises no particular class, so the check both narrows the type and skips a
    // missing node.
    const gift = GiftBtn.getChild('Gift');
    if (gift instanceof UISpineShow) gift.LoadSpine(ResPath.Spine('PVP/PVP_libao'));
    this.bindButtons();
  }

  override OpenCallBack(): void {
    this.viewNode.RoleInfo.FlushShow();
    // Only at home does it lead to the profile.
    this.viewNode.RoleInfo.touchable = false;
    // Draws from what is already in memory, so the screen has content before the answer to the
    // request arrives.
    this.FlushInfo();
    this.FlushPass();
  }

  override CloseCallBack(): void {
    // Until there is a line-up, each visit begins with the way to it.
    if (ArenaData.Inst().heroLength > 0) endLineUpGuides();
    // The mark is stored at the first close under this key. Later closes find it and stop here, so
    // the reminder is not worked out again.
    const key = Prefskey.GetArenaRemindKey();
    if (Prefskey.GetValue(key)) return;
    Prefskey.SetValue(key, '1');
    // Has to follow the line that stores the mark, so that the new count can take it into account.
    ArenaData.Inst().FlushRemind();
  }

  private bindButtons(): void {
    const { viewNode } = this;
    const views = Views.Inst();
    const guide = GuideCtrl.Inst();
    viewNode.ArrayBtn.onClick(() => views.OpenView('ArenaReadyView'));
    viewNode.RewardBtn.onClick(() => views.OpenView('ArenaRankReward2'));
    viewNode.ZhanLingBtn.onClick(() => views.OpenView('ArenaPassView'));
    viewNode.GiftBtn.onClick(() => views.OpenView('ArenaGiftView'));
    viewNode.TipBtn.onClick(() => PublicPopupCtrl.Inst().HelpTip(HELP, Language.Arena.title1));
    viewNode.SetAutoBtn.onClick(() => this.OnSetAutoClick());
    guide.AddGuideUi('ArenaMainViewArrayBtn', viewNode.ArrayBtn);
    guide.AddGuideUi('ArenaMainTimeInfo', viewNode.TimeInfo);

    // Handed to the ranking screen, from which the rewards for places are reached. The reward
    // button above opens the other list, the one for tiers.
    const rewardFunc = (): void => views.OpenView('ArenaRankReward');
    // A guide only points at these.
    const shown: readonly (readonly [key: string, UiButton, () => void])[] = [
      ['ArenaMainReportBtn', viewNode.ReportBtn, () => views.OpenView('ArenaReportView')],
      ['ArenaMainShopBtn', viewNode.ShopBtn, () => views.OpenView('ArenaShopView')],
      ['ArenaMainSkinBtn', viewNode.MapBtn, () => views.OpenView('ArenaSkinView')],
      ['ArenaMainRankBtn', viewNode.RankBtn, () => views.OpenView('RankView', { type: RANK_TYPE.Arena, rewardFunc })],
      ['ArenaMainMatchBtn', viewNode.MatchBtn, () => this.OnMatchClick()],
    ];
    for (const [key, button, act] of shown) {
      guide.AddGuideUi(key, button);
      // While a guide is running, `IsGuiding` is true and `||` skips the action, so the click has
      // no effect. The line-up button is bound outside this loop and does work during a guide.
      button.onClick(() => guide.IsGuiding() || act());
    }
  }

  /**
   * Redraws everything but the pass. It may run before the info has arrived, so it copes with a
   * missing season, tier or `mainInfo`.
   */
  private FlushInfo(): void {
    const data = ArenaData.Inst();
    const { TimeInfo, timer, RankIcon, RankName, Progress, RewardBtn, SetAutoBtn } = this.viewNode;
    const season = data.GetCurTimeCfg();
    const tier = data.GetCurRankCfg();
    this.FlushMatchBtn();
    // At zero the info is asked for again. The season itself is looked up by server time, so the
    // next run of this method finds the following one and restarts the countdown.
    countToSeasonEnd(timer, askForInfo);
    UH.SetText(TimeInfo, season ? Format(Language.Arena.title2, season.time_seq) : Language.Rank.Arena);
    UH.SetText(RankName, tier && LH.GetLangCfgStrById(tier.rank_describe));
    // The emblem waits for `mainInfo`, so that no tier is pictured before the player's own is
    // known.
    if (data.mainInfo) UH.SetIcon(RankIcon, tier?.rank_icon, ICON_TYPE.ARENA_RANK);
    Progress.max = tier?.rank_points ?? 0;
    Progress.value = data.score;
    setDot(RewardBtn.getChild('redPoint'), data.RankRewardRemind());
    SetAutoBtn.SetData({ isSel: data.isQuickFight });
    if (data.GetIsNeedMatchGuide()) GuideCtrl.Inst().StartOnce(ArenaMatchGuideId, 'ArenaMainView');
    // Ends the method on nearly all refreshes. Whatever has to be redrawn belongs above this line.
    if (this.isTriggedGuide || !data.GetIsNeedGuide()) return;
    // Set before the guide starts, so a refresh set off by the start itself cannot start it twice.
    this.isTriggedGuide = true;
    GuideCtrl.Inst().Start(ArenaMainViewGuideId);
  }

  private FlushMatchBtn(): void {
    const data = ArenaData.Inst();
    // The button is greyed but not disabled: a click still reaches `OnMatchClick`, which tells the
    // player what is lacking.
    this.viewNode.MatchBtn.grayed = data.IsCanMatch() !== MatchState.Ready || data.isMatching;
  }

  private FlushPass(): void {
    const pass = ArenaPassData.Inst();
    const { ZhanLingBtn } = this.viewNode;
    setDot(ZhanLingBtn.getChild('ArenaPassRed'), pass.IsRewardCanGet());
    const ribbon = ZhanLingBtn.getChild('Ribbon');
    if (ribbon) ribbon.visible = LH.LangType === LanguageToType.en;
    const bar = ZhanLingBtn.getChild('ProgressBar');
    // The dot and the ribbon are set before this exit because they do not depend on the pass being
    // open; the bar does.
    if (!(bar instanceof UiProgressBar) || !ActivityData.Inst().IsOpen(ACTIVITY_TYPE.ArenaPass)) return;
    // The bar measures progress within the current level. A level without a row gives a maximum of
    // 0.
    bar.max = pass.GetPasscheckLevelCfg(pass.GetLevel())?.up_exp ?? 0;
    bar.value = pass.getPasscheckExp();
  }

  /**
   * The order of the checks decides which notice appears. A running match is ignored silently, a
   * closed arena comes before a missing line-up, and that before a missing ticket. When all is
   * well, the quick fight setting chooses between fighting at once and the search screen.
   */
  private OnMatchClick(): void {
    const data = ArenaData.Inst();
    const views = Views.Inst();
    const state = data.IsCanMatch();
    if (data.isMatching) return;
    if (!ActivityData.Inst().IsOpen(ACTIVITY_TYPE.Arena)) views.Center(Language.FunOpen.ActivityTip);
    else if (state === MatchState.NoHeroes) views.Center(Language.Arena.tips2);
    else if (state === MatchState.NoTicket) views.ItemNotEnoughNotice(CommonId.ArenaItemId);
    else if (state === MatchState.Ready && data.isQuickFight) this.fightQuickly();
    else if (state === MatchState.Ready) views.OpenView('ArenaMatching');
  }

  private fightQuickly(): void {
    const data = ArenaData.Inst();
    // Set before the request goes out, so a second click cannot send another one.
    data.isMatching = true;
    const giveUp = (): void => {
      // Frees the button if no result has come up in time. With the result on screen the flag
      // stays as it is, and the next opening of the hub clears it.
      if (!Views.Inst().IsOpen('ArenaResultView')) data.isMatching = false;
    };
    this.handleCollector.KeyAdd('quick', RunTimerHandle.Create(giveUp, QUICK_WAIT));
    ArenaCtrl.Inst().SendReq(ArenaReq.Match);
  }

  private OnSetAutoClick(): void {
    const data = ArenaData.Inst();
    // With 10 fights needed and 7 fought, 3 are lacking and the notice names that 3. Switching off
    // is allowed at any count.
    const lacking = data.unlockQuickFightNum - data.totalFightCount;
    // Sends 1 to switch on and 0 to switch off. The tick is not touched here.
    if (!data.isQuickFight && lacking > 0) Views.Inst().Center(Format(Language.Arena.tips16, lacking));
    else ArenaCtrl.Inst().SendReq(ArenaReq.SetQuickFight, [Number(!data.isQuickFight)]);
  }
}

/**
 * A constant below the class: methods may use it, but a static initialiser of the class could not,
 * as it would run before this line.
 */
const askForInfo = (): void => ArenaCtrl.Inst().SendReq(ArenaReq.Info);

/**
 * A child that is absent or of another class is passed over without an error, so a dot renamed in
 * the layout simply stops changing.
 */
function setDot(dot: UiObject | undefined, count: number): void {
  if (dot instanceof RedPoint) dot.SetNum(count);
}
