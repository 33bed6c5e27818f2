/*
 * Shows the list of side battles with the arena below its own item, under the player's currencies.
 * InitData wires the buttons and subscribes to the sources that the posters depend on; nearly all
 * of them lead to the one handler FlushShow, which rebuilds the list and refreshes the arena.
 * CloseCallBack takes back the subscription to the midnight event, which was made directly on the
 * event controller.
 */
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { Mod } from '../../core/mod/Mod';
import { RoleData } from '../../core/model/RoleData';
import { ArenaData } from '../../modes/arena/ArenaData';
import { EGLoader } from '../../ui/res/EGLoader';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { ActivityData } from '../activity/ActivityData';
import { MainFBData } from '../mainline/MainFBData';
import { MainData, TabPlace } from '../menu/MainData';
import { ActCombatArenaItem } from './ActCombatArenaItem';
import { ActivityCombatData } from './ActivityCombatData';
import { PosterCell, RewardItemCell } from './PosterCell';
import { allPosters } from './posters';

/** The fifth tab: posters of the battles beside the main line, and the arena. */
@BaseView.registView
export class ActivityCombatView extends BaseView {
  override readonly viewRegcfg = {
    UIPackName: 'ActivityCombat',
    ViewName: 'ActivityCombatView',
    LayerType: ViewLayer.ButtomMain,
  };
  override readonly viewNode = nodes({
    bg: EGLoader,
    BtnMainChapter: UiButton,
    GoldShow: CurrencyShow,
    EnergyShow: CurrencyShow,
    DiamondShow: CurrencyShow,
    List: UiList,
    ArenaItem: ActCombatArenaItem,
  });
  /**
   * Ties each named list or component resource to the class that drives it. RewardItemCell serves
   * here under the name PosterReward, while the difficulty window uses the same class under its
   * own name.
   */
  override readonly extendsCfg = [
    { ResName: 'PosterCell', ExtendsClass: PosterCell },
    { ResName: 'PosterReward', ExtendsClass: RewardItemCell },
    { ResName: 'ArenaItem', ExtendsClass: ActCombatArenaItem },
  ];

  override InitData(): void {
    const { BtnMainChapter, GoldShow, EnergyShow, DiamondShow, ArenaItem } = this.viewNode;
    setPurses(GoldShow, EnergyShow, DiamondShow);
    BtnMainChapter.onClick(() => this.toMainLine());
    // Others than the tab bar open it, too.
    MainData.Inst().FlushSkip(TabPlace.Activity);

    // FlushShow is an arrow function held in a field, so it can be passed around without its
    // object and still finds this. It is also the same function each time, which lets
    // CloseCallBack remove exactly what was added here.
    const { FlushShow } = this;
    this.AddSmartDataCare(ActivityCombatData.Inst().FlushData, FlushShow, 'FlushDailyFBInfo', 'FlushZombieInfo');
    this.AddSmartDataCare(MainFBData.Inst().FlushData, FlushShow, 'FlushDailyChallengeInfo');
    this.AddSmartDataCare(RoleData.Inst().FlushData, FlushShow, 'FlushRoleInfo');
    this.AddSmartDataCare(ActivityData.Inst().ResuleData, FlushShow, 'is_activity_status_change');
    // News from the arena touches only its own item, so the posters are not rebuilt for it.
    this.AddSmartDataCare(ArenaData.Inst().smdData, () => ArenaItem.FlushInfo(), 'mainInfo');
    EventCtrl.Inst().on(CommonEvent.TIME_ZERO, FlushShow);
    this.handleCollector.Add(ArenaItem.viewNode.RedPoint.Follow(Mod.Arena));
  }

  override InitUI(): void {
    this.FlushShow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/ui_bg/combat_bg');
  }

  override CloseCallBack(): void {
    EventCtrl.Inst().off(CommonEvent.TIME_ZERO, this.FlushShow);
  }

  /** A tab that stays open past midnight has been seen on the new day, too. */
  private readonly FlushShow = (): void => {
    // The posters are collected again instead of being updated one by one, as a change of role,
    // activity or day can alter which of them belong in the list and what they show.
    this.viewNode.List.SetData(allPosters());
    this.viewNode.ArenaItem.FlushInfo();
    ActivityCombatData.Inst().ClearFirstRemind();
  };

  /**
   * Home is marked as the current tab first, then its view is opened, and this one closes last.
   */
  private toMainLine(): void {
    MainData.Inst().FlushSkip(TabPlace.Home);
    ViewManager.Inst().OpenViewByKey(Mod.Main.View);
    this.closeView();
  }
}
