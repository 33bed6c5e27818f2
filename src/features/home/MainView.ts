/*
 * Runs the home screen: the heroes, the two battle pages, the activity buttons and the advert
 * offer. InitData wires buttons, data watchers and red dots; after that the Flush methods redraw
 * their parts from the shared data singletons. The chosen page is kept in MainData as FightIndex
 * and not in the view. Buttons only write it, and the watcher on it calls FlushFight, which
 * changes page, light and heroes together.
 */
import { BattleCtrl } from '../../battle/state/BattleCtrl';
import { SceneType } from '../../core/enums/Battle';
import { AdType } from '../../core/enums/Role';
import { ChannelAgent } from '../../core/host/ChannelAgent';
import { playAdvert } from '../../core/host/watchAdvert';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { Mod, type ModGroup } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { CocSpriteGradient } from '../../ui/effect/CocSpriteGradient';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { leadsHome } from '../../ui/view/battleSwitch';
import { nodes, slots } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { UiButton } from '../../uikit/UiButton';
import { UiGroup } from '../../uikit/UiGroup';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';
import {
  MainViewChallenge,
  MainViewChallengeAttrItem,
  MainViewChallengeRewardButton,
} from '../challenge/MainViewChallenge';
import { MainFBData } from '../mainline/MainFBData';
import { MainViewTask } from '../mainline/MainViewTask';
import { MainViewTaskRewardButton1, MainViewTaskRewardButton2 } from '../mainline/MainViewTaskButtons';
import { FightPage, MainData } from '../menu/MainData';
import {
  MainViewAdItem,
  MainViewListGButton,
  MainViewRoleInfoButton,
  MainViewSignButton,
} from '../menu/MainViewButtons';
import { PlaceReturnsData } from '../returns/PlaceReturnsData';
import { ActColumns } from './ActColumns';
import { MainViewActItem } from './MainViewActItem';
import { MainViewHeroItem, MainViewHeroProgress } from './MainViewHeroItem';

/** The light over the garden. */
const LIGHT: Readonly<Record<FightPage, string>> = {
  [FightPage.Stage]: 'mat_mainview',
  [FightPage.Challenge]: 'mat_challenge',
};

/** The home screen: the garden with the heroes of the line-up, the next battle, and the way to everything else. */
@BaseView.registView
export class MainView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'Main',
    ViewName: 'MainView',
    LayerType: ViewLayer.ButtomMain,
    ViewCache: true,
  };
  override readonly viewNode = nodes({
    BgShow: EGLoader,
    Life: slots(UISpineShow, 11),
    GpDamage: UiGroup,
    DamageShow: UiText,
    HeroList: UiList,
    ActListL: UiList,
    ActListR: UiList,
    ActListR2: UiList,
    BtnActL: MainViewListGButton,
    BtnActR: MainViewListGButton,
    BtnRoleInfo: MainViewRoleInfoButton,
    GoldShow: CurrencyShow,
    EnergyShow: CurrencyShow,
    DiamondShow: CurrencyShow,
    BtnTask: MainViewSignButton,
    BtnOther: MainViewSignButton,
    BtnStart: UiButton,
    BtnBlueL: MainViewSignButton,
    BtnBlueR: MainViewSignButton,
    BtnAd: UiButton,
    AdShow: MainViewAdItem,
  });
  /**
   * Ties the names of the layout's components to the classes that drive them; one class may serve
   * several names. The click handler of HeroList relies on `ItemHero` being a MainViewHeroItem, as
   * it ignores items of another class.
   */
  override readonly extendsCfg = [
    { ResName: 'MainViewTask', ExtendsClass: MainViewTask },
    { ResName: 'ButtonTaskReward1', ExtendsClass: MainViewTaskRewardButton1 },
    { ResName: 'ButtonTaskReward2', ExtendsClass: MainViewTaskRewardButton2 },
    { ResName: 'MainViewChallenge', ExtendsClass: MainViewChallenge },
    { ResName: 'ButtonChallengeReward', ExtendsClass: MainViewChallengeRewardButton },
    { ResName: 'ItemChallengeAttr', ExtendsClass: MainViewChallengeAttrItem },
    { ResName: 'ItemActL', ExtendsClass: MainViewActItem },
    { ResName: 'ItemActR', ExtendsClass: MainViewActItem },
    { ResName: 'ButtonActL', ExtendsClass: MainViewListGButton },
    { ResName: 'ButtonActR', ExtendsClass: MainViewListGButton },
    { ResName: 'ButtonTask', ExtendsClass: MainViewSignButton },
    { ResName: 'ButtonOther', ExtendsClass: MainViewSignButton },
    { ResName: 'ButtonStagePage', ExtendsClass: MainViewSignButton },
    { ResName: 'ButtonChallengePage', ExtendsClass: MainViewSignButton },
    { ResName: 'ButtonRoleInfo', ExtendsClass: MainViewRoleInfoButton },
    { ResName: 'ItemHero', ExtendsClass: MainViewHeroItem },
    { ResName: 'ProgressHero', ExtendsClass: MainViewHeroProgress },
    { ResName: 'ItemAd', ExtendsClass: MainViewAdItem },
  ];
  /**
   * Undefined until bindButtons has run, hence the `?.` wherever it is flushed.
   */
  private columns: ActColumns | undefined;

  /** Once: the view is kept. */
  override DoOpenWaitHandle(): void {
    const { BgShow, Life } = this.viewNode;
    this.refreshBgSize(BgShow);
    BgShow.SetIcon('loader/main/YingXiongTian');
    // Each figure names its own spine in the customData of its node, so this loop needs no list of
    // names. A node added to `Life` must carry that value too.
    for (const one of Life) one.LoadSpine(ResPath.Spine(one.customData));
    if (!ViewManager.Inst().mainViewLoaded) MainData.Inst().FlushMainStart();
  }

  override InitData(): void {
    // Goes first because it creates the columns that the activity watcher flushes. As that call
    // uses `?.`, a flush before this point would be skipped without an error.
    this.bindButtons();
    this.watchData();
    this.watchRed();
    const { GoldShow, EnergyShow, DiamondShow } = this.viewNode;
    setPurses(GoldShow, EnergyShow, DiamondShow);
  }

  override InitUI(): void {
    ChannelAgent.FPS = PackageData.Inst().g_UserInfo.gameFPS.main;
    this.viewNode.AdShow.FlushShow();
    // Page and light are taken from the FightIndex stored at this moment, so the view opens on
    // whichever page MainData holds.
    this.FlushFight();
    this.FlushShow();
    // The unlock notices end with it.
    const isAnnouncing = ViewManager.Inst().IsOpen('FunUnlockView') || RoleData.Inst().ShowFunOpen;
    // The tip about returns would compete with an unlock notice. One that is open and one that is
    // still due each hold it back.
    if (!isAnnouncing && leadsHome(ViewManager.Inst())) PlaceReturnsData.Inst().PlaceReturnsTipsShow();
  }

  override OpenCallBack(): void {
    ChannelAgent.Inst().showDouYinKfBtn();
    ChannelAgent.Inst().reportAdvert(AdType.main_ad);
  }

  /**
   * Counterpart of OpenCallBack, which shows the same button; the two have to stay a pair.
   */
  override CloseCallBack(): void {
    ChannelAgent.Inst().hideDouYinKfBtn(false);
  }

  private bindButtons(): void {
    const { BtnTask, BtnOther, BtnRoleInfo, BtnStart, BtnBlueL, BtnBlueR, BtnAd, HeroList } = this.viewNode;
    BtnTask.onClick(() => Views.Inst().OpenView('TaskView'));
    BtnOther.onFreeClick(() => Views.Inst().OpenView('MainOtherView'));
    BtnRoleInfo.onClick(() => Views.Inst().OpenView('RoleInfoView'));
    BtnStart.onClick(() => this.start());
    // Writing the page is enough, the watcher on FightIndex does the redrawing. The stage page has
    // no lock to test, while the challenge page goes through toChallenge for that reason.
    BtnBlueL.onClick(() => (MainData.Inst().FightIndex = FightPage.Stage));
    BtnBlueR.onClick(() => this.toChallenge());
    BtnAd.onClick(() => playAdvert(AdType.main_ad));
    HeroList.events.on('clickItem', (item) => {
      // The event hands over a general list item; this test narrows it so that Hello and heroModel
      // can be used.
      if (!(item instanceof MainViewHeroItem)) return;
      item.Hello();
      Views.Inst().OpenView('HeroInfoView', item.heroModel);
    });
    const { ActListL, ActListR, ActListR2, BtnActL, BtnActR } = this.viewNode;
    // Only the right column has a second list, `rest`. The `state` names differ per side, and both
    // columns share the view's own handleCollector for their handles.
    const columns = [
      { number: 1, state: 'ActStateLeft', list: ActListL, button: BtnActL },
      { number: 2, state: 'ActStateRight', list: ActListR, rest: ActListR2, button: BtnActR },
    ] as const;
    this.columns = new ActColumns(this.view, columns, this.handleCollector);
    this.columns.Bind();
  }

  /**
   * `FlushRoleInfo` redraws nearly everything through FlushShow, the other keys just their own
   * part. Two parts have two sources each: the advert button depends on the role's advert record
   * and on the reward in MainFBData, the heroes on their own data and on the bag, which holds
   * things that the bars count.
   */
  private watchData(): void {
    const role = RoleData.Inst().FlushData;
    this.AddSmartDataCare(role, () => this.FlushShow(), 'FlushRoleInfo');
    this.AddSmartDataCare(role, () => this.viewNode.BtnRoleInfo.FlushShow(), 'FlushRoleAvater');
    this.AddSmartDataCare(role, () => this.FlushAdvert(), 'FlushAdInfo');
    this.AddSmartDataCare(MainFBData.Inst().FlushData, () => this.FlushAdvert(), 'FlushInfo');
    const activities = ActivityData.Inst().ResuleData;
    this.AddSmartDataCare(activities, () => this.columns?.Flush(), 'is_activity_status_change');
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.FlushHeroes(), 'heroInfoFlush');
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushHeroes(), 'OtherChange');
    this.AddSmartDataCare(MainData.Inst().FlushData, () => this.FlushFight(), 'FightIndex');
  }

  private watchRed(): void {
    const { BtnTask, BtnOther, BtnBlueR } = this.viewNode;
    const dots: readonly (readonly [ModGroup, MainViewSignButton])[] = [
      [Mod.Task, BtnTask],
      [Mod.MainOther, BtnOther],
      [Mod.Main, BtnBlueR],
    ];
    // Follow returns a handle, and handing it to the collector ties the dot's life to that of the
    // view. The button of the stage page gets no dot here.
    for (const [group, button] of dots) this.handleCollector.Add(button.viewNode.RedPoint.Follow(group));
  }

  private FlushShow(): void {
    this.viewNode.BtnTask.visible = isModOpen(Mod.Task.View);
    // Page 0 of `lock` is the open look, 1 the locked one. The button stays in sight either way,
    // so that a tap can explain the lock; the task button above disappears instead.
    this.viewNode.BtnBlueR.setPage('lock', isModOpen(Mod.Main.EverydayFB) ? 0 : 1);
    this.viewNode.BtnRoleInfo.FlushShow();
    this.FlushHeroes();
    this.columns?.Flush();
    this.FlushAdvert();
  }

  /** Those who will fight: the line-up, or the heroes that are lent for the challenge. */
  private FlushHeroes(): void {
    const { GpDamage, DamageShow, HeroList } = this.viewNode;
    const owned = HeroData.Inst();
    GpDamage.visible = owned.GetDamageOpen();
    // The damage comes in hundredths of a percent: 1250 is shown as `+12.5%`.
    UH.SetText(DamageShow, `+${owned.GetAllHeroDamage() / 100}%`);
    const isStage = MainData.Inst().FightIndex === FightPage.Stage;
    const heroes = isStage ? RoleData.Inst().InfoRoleFightList : MainFBData.Inst().GetDailyChallengeHeroList();
    // The index becomes the hero's `place`, which decides page and background in the item. An
    // empty place stays in the list as 0 and is hidden there; filtering it out here would move the
    // later heroes up.
    HeroList.SetData(heroes.map((hero, place) => ({ place, hero })));
  }

  /** The button goes when the day's adverts are used up, or while the next battle pays more already. */
  private FlushAdvert(): void {
    const role = RoleData.Inst();
    const most = role.CfgAdTypeSeq(AdType.main_ad)?.ad_param ?? 0;
    const seen = role.GetAdvertisementInfoBySeq(AdType.main_ad);
    const { InfoAdReward } = MainFBData.Inst();
    // With a limit of 5, a count of 4 still leaves the button and 5 takes it away. A player
    // without a record hasn't seen any advert, so the limit isn't consulted. With a record but no
    // config row the limit is 0 and the button goes.
    const hasLeft = role.IsCanAD(AdType.main_ad, false) && (!seen || seen.todayCount < most);
    this.viewNode.BtnAd.visible = hasLeft && !InfoAdReward;
    // The reward display and the button exclude each other, but both are hidden when no reward is
    // set and no advert is left.
    this.viewNode.AdShow.visible = InfoAdReward;
  }

  private FlushFight(): void {
    const page = MainData.Inst().FightIndex;
    // The FightPage value serves directly as the controller's page and as the key into LIGHT, so a
    // new page needs its counterpart in the layout as well as a light.
    this.view.setPage('FightState', page);
    const { node } = this.viewNode.BgShow;
    // This runs at every change of page. Taking the component that the node already has keeps a
    // new gradient from being added each time.
    (node.get(CocSpriteGradient) ?? node.add(CocSpriteGradient)).setMaterialName(LIGHT[page]);
    // The page also decides whether the line-up or the challenge's heroes are listed.
    this.FlushHeroes();
  }

  /**
   * FightIndex changes only when the module is open. Otherwise the page stays as it is and a text
   * names the stage taken from stageOf.
   */
  private toChallenge(): void {
    const isOpen = isModOpen(Mod.Main.EverydayFB);
    if (isOpen) MainData.Inst().FightIndex = FightPage.Challenge;
    else Views.Inst().Center(Format(Language.MainFB.LockShow, stageOf(Mod.Main.EverydayFB)));
  }

  /** The battle tells the player itself why it can't begin. */
  private start(): void {
    const data = MainFBData.Inst();
    if (MainData.Inst().FightIndex === FightPage.Stage) {
      // Stage battles start from the selected id, challenges from the barrier of their boss; the
      // scene type has to match the kind of id.
      BattleCtrl.Inst().EnterBattle(data.SelId, SceneType.Main);
      return;
    }
    const boss = data.CfgDailyChallengeDataChallengeBossInfo();
    // Without boss data there is no barrier to enter, and the tap does nothing.
    if (boss) BattleCtrl.Inst().EnterBattle(boss.barrier_id, SceneType.DayChallenge);
  }
}
