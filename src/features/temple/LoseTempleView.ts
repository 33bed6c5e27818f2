/*
 * Runs the main screen of the temple: the map, the line-up, the shortcuts and the countdown.
 * InitData binds the buttons and watches before it calls Enter, so the data which that brings
 * finds its listeners in place. FlushData then redraws everything, while changes to activities or
 * heroes redraw just their own list. Two things happen without a tap: the map scrolls to the
 * line-up when it reports a move, and the shop of a newly met merchant opens.
 */
import { BattleEventType } from '../../battle/state/BattleEvents';
import { EventCtrl } from '../../core/base/EventCtrl';
import { FrameTimerHandle } from '../../core/base/TimerHandles';
import { CommonId } from '../../core/enums/Items';
import { HeroData } from '../../core/model/HeroData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ViewManager } from '../../ui/view/ViewManager';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';
import { BtnItem } from './BtnItem';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData, TempleShopKind } from './LoseTempleData';
import { LoseTempleMap, scrollFor } from './LoseTempleMap';
import { LoseTempleMerchantView } from './LoseTempleMerchantView';
import { LoseTempleRemainsView } from './LoseTempleRemainsView';
import { LoseTempleTeamView } from './LoseTempleTeamView';
import { MapItem } from './MapItem';

/** The map of the storey, with the line-up below it and the ways to the shops and quests above. */
@BaseView.registView
export class LoseTempleView extends BaseView {
  override readonly viewRegcfg = wholeScreen('LoseTemple');
  override readonly viewNode = nodes({
    bg: EGLoader,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
    Currency4: CurrencyShow,
    Energy: UiText,
    TierNum: UiText,
    GpDone: UiObject,
    timer: TimeMeter,
    BtnList: UiList,
    HeroList: UiList,
    MapList: UiList,
    BtnTeam: UiButton,
    BtnRemains: UiButton,
    BtnClose: UiButton,
  });
  /**
   * These pair each component name with the class that drives it; the map renderer below relies on
   * the first pair for its instanceof test.
   */
  override readonly extendsCfg = [
    { ResName: 'LoseTempleMap', ExtendsClass: LoseTempleMap },
    { ResName: 'MapItem', ExtendsClass: MapItem },
    { ResName: 'BtnItem', ExtendsClass: BtnItem },
  ];
  /** The merchant that the player knows of; the shop of a new one opens by itself. */
  private knownShop: number | undefined;

  override InitData(): void {
    const { Currency1, Currency2, Currency3, Currency4, BtnTeam, BtnRemains, BtnClose, MapList } = this.viewNode;
    const views = ViewManager.Inst();
    Currency1.SetCurrency(CommonId.Gold);
    Currency2.SetCurrency(CommonId.Diamond);
    Currency3.SetCurrency(CommonId.TempleIntegral);
    Currency4.SetCurrency(CommonId.WeekIntegral);
    BtnClose.onClick(() => this.closeView());
    BtnTeam.onClick(() => views.OpenView(LoseTempleTeamView));
    BtnRemains.onClick(() => views.OpenView(LoseTempleRemainsView));
    // The renderer must be in place before FlushData sets numItems. It hands the map its callback
    // before SetData, so a move reported from within SetData would already reach this view.
    MapList.itemRenderer = (_, map) => {
      if (!(map instanceof LoseTempleMap)) return;
      map.onMoved = (glide) => this.scrollToLineUp(glide);
      map.SetData();
    };
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushData(), 'FlushInfo');
    this.AddSmartDataCare(ActivityData.Inst().ResuleData, () => this.FlushButtons(), 'is_activity_status_change');
    // The line-up can change through the heroes themselves, without any change to the run, so it
    // has a watch of its own.
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.FlushHeroes(), 'heroInfoFlush');
    // Leaving a battle brings the home screen's music.
    EventCtrl.Inst().on(BattleEventType.BattleExit, this.playMusic, this);
    // Noted before Enter, so a merchant already open at this point does not pop up again at the
    // first redraw.
    this.knownShop = this.openShop();
    LoseTempleCtrl.Inst().Enter();
  }

  override InitUI(): void {
    this.FlushData();
    // The first scroll jumps straight to the place; later ones glide if the map asks for it.
    this.scrollToLineUp(false);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/LoseTemple/LoseTempleBg');
  }

  override OpenCallBack(): void {
    this.playMusic();
  }

  override CloseCallBack(): void {
    // The event, function and context repeat those given to on(), as the listener is found by
    // them. Left in place, it would start the temple's music after a battle even with this view
    // closed.
    EventCtrl.Inst().off(BattleEventType.BattleExit, this.playMusic, this);
    AudioManager.Inst().PlayBg(AudioTag.ZhuJieMian);
  }

  /**
   * A frame timer starts the music instead of a direct call, so the other handlers of the same
   * event run first and this track is the one that stays.
   */
  private playMusic(): void {
    this.handleCollector.KeyAdd(
      'music',
      FrameTimerHandle.Create(() => AudioManager.Inst().PlayBg(AudioTag.MoWang), 1, 1),
    );
  }

  private FlushData(): void {
    const { Energy, TierNum, GpDone, MapList, timer } = this.viewNode;
    const data = LoseTempleData.Inst();
    // Numbers without an entry in the language table are written as digits.
    const spelled = (count: number) => Language.DataHelper.DaXie[count] ?? count;
    UH.SetText(Energy, data.GetEnergyNum());
    UH.SetText(TierNum, Format(Language.LoseTemple.TierNum, spelled(data.Storey), spelled(data.GetMaxStorey())));
    GpDone.visible = data.IsMaxStorey();
    timer.Until(data.EndStamp, TimeFormatType.TYPE_TIME_7, Language.UiTimeMeter.TimeLimit2);
    // The whole map is the list's single cell, so setting the count to 1 has the renderer draw the
    // map.
    MapList.numItems = 1;
    this.FlushButtons();
    this.FlushHeroes();
    const shop = this.openShop();
    // With no shop known, index 3 opens the view; on the next update 3 equals 3 and nothing opens.
    // The test is against undefined, so an index of 0 counts as a shop too.
    if (shop !== undefined && shop !== this.knownShop)
      ViewManager.Inst().OpenView(LoseTempleMerchantView, TempleShopKind.Mysterious);
    // Stored even when undefined: once a merchant has gone, a later one with the same index counts
    // as new.
    this.knownShop = shop;
  }

  private FlushButtons(): void {
    // Kept apart from FlushData because a change in an activity's status should not redraw the
    // map.
    this.viewNode.BtnList.SetData(LoseTempleData.Inst().getActList());
  }

  private FlushHeroes(): void {
    this.viewNode.HeroList.SetData(LoseTempleData.Inst().GetInBattleHeros());
  }

  /**
   * Gives undefined while no merchant is open, so one value tells both whether there is a shop and
   * which one.
   */
  private openShop(): number | undefined {
    const data = LoseTempleData.Inst();
    return data.isMysteriousOpen() ? data.GetMysteriousShopIndex() : undefined;
  }

  private scrollToLineUp(glide: boolean): void {
    // Without a scroll pane nothing happens. The content height is read at each call, as it
    // depends on the map drawn at that time.
    const pane = this.viewNode.MapList.scrollPane;
    // Two lines ahead stay clear of the buttons.
    pane?.scrollTo(0, scrollFor(pane.contentHeight, LoseTempleData.Inst().GetMyLine() + 1), glide, 1);
  }
}
