import { HandleCollector } from '../../core/base/HandleCollector';
import { COLORS } from '../../core/enums/Colors';
import { ICON_TYPE } from '../../core/enums/Icons';
import { ModManger } from '../../core/mod/ModManger';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { RemindGroupMonitor } from '../../core/remind/RemindGroupMonitor';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { ActivityAdvertisingData } from '../activity/ActivityAdvertisingData';
import { ActivityData, type ActRow } from '../activity/ActivityData';

const NO_ICON = 'TuBiaoLiBao';

/** The keys whose counts the red dot of a button sums up: a folder's are those of its members. */
const keysOf = (row: ActRow): number[] => {
  const members = row.param ? ActivityData.Inst().GetMainActList(row.param, 0) : [];
  return members.length > 0 ? members.map(({ mod_key }) => mod_key) : [row.mod_key];
};

/** How much waits for the player behind some buttons. */
export function redOf(rows: readonly ActRow[]): number {
  const groups = new Set(rows.flatMap(keysOf).map((key) => ModManger.TabMod(key)));
  return [...groups].reduce((sum, group) => sum + RemindCtrl.Inst().GetGroupNum(group), 0);
}

/** The button of an activity, an offer or a folder of them. */
export class MainViewActItem extends BaseItemGB {
  override readonly viewNode = nodes({ IconShow: EGLoader, SpineShow: UISpineShow, TimeShow: TimeMeter, RedPoint });
  /** Renewed with every row: lists give an item one after the other. */
  private readonly watchers = HandleCollector.Create();
  private row: ActRow | undefined;

  override SetData(row: ActRow): void {
    super.SetData(row);
    this.row = row;
    this.watchers.RemoveAll();
    this.FlushIcon(row);
    this.FlushTime(row);
    const count = (): void => this.viewNode.RedPoint.SetNum(redOf([row]));
    for (const key of keysOf(row)) this.watchers.Add(RemindGroupMonitor.Create(ModManger.TabMod(key), count));
  }

  ModKey(): number {
    return this.row?.mod_key ?? 0;
  }

  /** What the view behind the button is opened with. */
  get param(): { pos: { x: number; y: number }; data: number; index: number | undefined } {
    return { pos: this.toWorld(0, 0), data: this.row?.param ?? 0, index: this.row?.index };
  }

  override onDestroy(): void {
    HandleCollector.Destory(this.watchers);
    this.viewNode.TimeShow.CloseCountDownTime();
    super.onDestroy();
  }

  private FlushIcon({ act_id, over_special_effect_id, icon }: ActRow): void {
    const { IconShow, SpineShow } = this.viewNode;
    const { main_icon } = ActivityAdvertisingData.Inst().GetTimeStampData(act_id) ?? {};
    const figure = main_icon ? `xianshihuodong_TB/${main_icon}/${main_icon}` : over_special_effect_id;
    IconShow.visible = !figure;
    SpineShow.visible = Boolean(figure);
    if (figure) SpineShow.LoadSpine(ResPath.Spine(figure));
    else UH.SetIcon(IconShow, icon || NO_ICON, ICON_TYPE.ACT);
  }

  private FlushTime({ mod_key, index }: ActRow): void {
    const { TimeShow } = this.viewNode;
    TimeShow.CloseCountDownTime();
    const data = ActivityData.Inst();
    const left = index === undefined ? (data.GetCountDown(mod_key)?.() ?? 0) : data.GeneOfferLeft(index);
    TimeShow.visible = left > 0;
    if (left <= 0) return;
    TimeShow.SetOutline(true, COLORS.Brown, 3);
    TimeShow.SetCallBack(() => data.CheckRandOpenData());
    TimeShow.TotalTime(left, TimeFormatType.TYPE_TIME_7);
  }
}
