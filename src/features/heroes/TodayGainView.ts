/*
 * Shows the race that is favoured today, its heroes and the time left until tomorrow. InitData
 * sets up the board, the countdown and a watch on the data, while InitUI fills in what depends on
 * the day. A todayGainFlush runs InitUI again, so the content changes without restarting the
 * countdown. Tapping a tile opens the detail of its hero.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { Views } from '../../core/mod/Views';
import { HeroData } from '../../core/model/HeroData';
import { heroName, type HeroRow } from '../../core/model/heroRows';
import { todayGain } from '../../core/model/todayGain';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { UiList } from '../../uikit/UiList';
import { UiText } from '../../uikit/UiText';
import { showTodayGain } from './showTodayGain';

class TodayGainViewHeroItem extends BaseItemGB {
  /**
   * The tap handler is set once and reads this at the time of the tap, so a tile that is given
   * another row opens the right hero.
   */
  private heroId = 0;

  override readonly viewNode = nodes({ Icon: EGLoader });

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => Views.Inst().OpenView('HeroInfoView', this.heroId));
  }

  override SetData(row: HeroRow): void {
    this.heroId = row.hero_id;
    // The name goes in through the item's own text, which is why viewNode lists the icon alone.
    this.text = heroName(row);
    UH.SetIcon(this.viewNode.Icon, row.hero_id, ICON_TYPE.HEROSBIG);
  }
}

/** The race that is stronger today, and its heroes. */
@BaseView.registView
export class TodayGainView extends BaseView {
  override readonly viewRegcfg = popup('TodayGain');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    RaceIcon: EGLoader,
    RaceName: UiText,
    GainDesc: UiText,
    List: UiList,
    timer: TimeMeter,
  });
  override readonly extendsCfg = [{ ResName: 'HeroItem', ExtendsClass: TodayGainViewHeroItem }];

  override InitData(): void {
    const { Board, timer } = this.viewNode;
    Board.SetData(new BoardData(this));
    timer.UntilTomorrow(TimeFormatType.TYPE_TIME_0, Language.Hero.TodayGain.TimeShow);
    // Reuses InitUI for the refresh, so that method has to stay fit to run more than once.
    this.AddSmartDataCare(HeroData.Inst().ResultData, () => this.InitUI(), 'todayGainFlush');
  }

  override InitUI(): void {
    showTodayGain(this.viewNode);
    // On a day without a gain the list is asked for race 0.
    this.viewNode.List.SetData(HeroData.Inst().GetHeroListByRace(todayGain()?.race ?? 0));
  }

  override CloseCallBack(): void {
    // The countdown begun in InitData is ended here, so it does not run on behind a closed popup.
    this.viewNode.timer.CloseCountDownTime();
  }
}
