import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { ModManger } from '../../core/mod/ModManger';
import type { ViewName } from '../../core/mod/ViewName';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { RoleData } from '../../core/model/RoleData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { GuideCtrl } from '../../ui/guide/GuideCtrl';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { ViewLayer } from '../../ui/view/ViewLayer';
import { ViewManager } from '../../ui/view/ViewManager';
import { UiList } from '../../uikit/UiList';
import { FightPage, MainData, TabPlace } from '../menu/MainData';
import { allTabs, type Tab } from '../menu/tabs';
import { MainMenuIconItem, MainMenuTabItem } from './MainMenuTabItem';

const WAIT = 'WaitViewReady';

/** Loaded once behind the home screen, so that they open at once later. */
const WARM_UP: readonly number[] = [Mod.Shop.View, Mod.Hero.View];

/** The bar of tabs below the home screens. It opens the screen of the chosen tab and closes those of the others. */
@BaseView.registView
export class MainMenu extends BaseView {
  override readonly viewRegcfg = { UIPackName: 'MainMenu', ViewName: 'MainMenu', LayerType: ViewLayer.Buttom };
  override readonly viewNode = nodes({ List: UiList });
  override readonly extendsCfg = [
    { ResName: 'TabItem', ExtendsClass: MainMenuTabItem },
    { ResName: 'IconItem', ExtendsClass: MainMenuIconItem },
  ];
  private readonly tabs = allTabs();
  private place = TabPlace.Home;

  override InitData({ tabIndex = TabPlace.Home }: { tabIndex?: TabPlace } = {}): void {
    const data = MainData.Inst();
    this.AddSmartDataCare(data.FlushData, () => this.followToShop(), 'MainMenuShopFlush');
    this.AddSmartDataCare(data.FlushData, () => this.arriveAt(data.GetFlushSkipIndex()), 'skip');
    this.AddSmartDataCare(data.FlushData, () => this.warmUp(), 'MainStart');
    const { List } = this.viewNode;
    List.SetData(this.tabs);
    List.events.on('clickItem', () => this.OnClickTab(List.selectedIndex));
    this.mark(tabIndex);
    const tab = this.tabs[tabIndex];
    if (tab) ViewManager.Inst().OpenViewByKey(tab.modKey);
    if (data.isWarmUpDue) this.warmUp();
  }

  override CloseCallBack(): void {
    BaseView.InitShowReady = false;
    this.closeScreens();
  }

  /** Changes nothing but the bar. */
  private mark(place: TabPlace): void {
    this.place = place;
    this.viewNode.List.selectedIndex = place;
  }

  /**
   * Something else has opened the shop. A tab that is still on its way would close it again when it comes. Otherwise the
   * screen below stays: popups greet who opens the home screen anew, and would end the guide that leads back there.
   */
  private followToShop(): void {
    if (this.viewNode.List.touchable) this.mark(TabPlace.Shop);
    else this.arriveAt(TabPlace.Shop);
  }

  private OnClickTab(place: TabPlace): void {
    const before = this.place;
    const tab = this.tabs[place];
    if (!tab || (place === before && !GuideCtrl.Inst().CurStepCfg())) return;
    BaseView.InitShowReady = false;
    if (!this.open(tab)) {
      this.mark(before);
      return;
    }
    this.arriveAt(place);
  }

  /** The tab's screen has been asked for: once it is there, those of the other tabs close. */
  private arriveAt(place: TabPlace): void {
    const before = this.place;
    const tab = this.tabs[place];
    if (!tab) return;
    this.mark(place);
    const view = viewOf(tab);
    if (!ViewManager.Inst().IsOpen(view)) return;
    BaseView.InitShowReady = false;
    const heroes = HeroData.Inst();
    if (tab.modKey !== Mod.Hero.View) {
      heroes.selectHeroId = 0;
      heroes.heroBattleid = 0;
    }
    if (tab.modKey === Mod.Main.View) MainData.Inst().FightIndex = FightPage.Stage;

    const { List } = this.viewNode;
    List.touchable = false;
    this.waitFor(() => {
      const isThere = ViewManager.Inst().IsOpened(view);
      if (!isThere && ViewManager.Inst().IsOpen(view)) return;
      List.touchable = true;
      this.handleCollector.KeyRemove(WAIT);
      // A screen that could not be loaded leaves the player where he was.
      if (isThere) this.closeScreens(tab);
      else this.mark(before);
    });
  }

  /** False when the screen does not open; the player has been told why. */
  private open({ locks, modKey }: Tab): boolean {
    if (locks && !isModOpen(modKey)) {
      Views.Inst().Center(Format(Language.MainFB.LockShow, stageOf(modKey)));
      return false;
    }
    return ViewManager.Inst().OpenViewByKey(modKey);
  }

  private closeScreens(but?: Tab): void {
    const views = ViewManager.Inst();
    for (const tab of this.tabs) if (tab !== but && views.IsOpenByKey(tab.modKey)) views.CloseViewByKey(tab.modKey);
  }

  private warmUp(): void {
    const views = ViewManager.Inst();
    views.mainViewLoaded = true;
    const [data, role] = [MainData.Inst(), RoleData.Inst()];
    // A new player's first battle needs the connection more. Until the role has arrived, everybody counts as new.
    data.isWarmUpDue = role.IsGuide();
    if (data.isWarmUpDue) return this.waitFor(() => role.IsGuide() || this.warmUp());
    BaseView.InitShowReady = true;
    const queue = [...WARM_UP];
    let current: number | undefined;
    this.waitFor(() => {
      if (current !== undefined && views.IsOpenByKey(current)) {
        if (views.IsOpened(viewOf({ modKey: current }))) views.CloseViewByKey(current);
        return;
      }
      current = queue.shift();
      if (current !== undefined) {
        views.OpenViewByKey(current, undefined, true, true);
        return;
      }
      BaseView.InitShowReady = false;
      this.handleCollector.KeyRemove(WAIT);
    });
  }

  /** Looks every frame, in place of what was looked for before. */
  private waitFor(look: () => void): void {
    this.handleCollector.KeyAdd(WAIT, FrameTimerHandle.Create(look, 1));
  }
}

const viewOf = ({ modKey }: Pick<Tab, 'modKey'>): ViewName => ModManger.Inst().GetView(modKey) ?? 'MainView';
