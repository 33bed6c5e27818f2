/*
 * Draws one activity button from its row: name, picture, time left, bubble and red dot. SetData
 * drops the watchers of the row before, registers new ones and fills each part. ModKey and `param`
 * read the stored row and tell what the button opens. The reminder keys come from groupOf, which
 * takes several rows so that one button can also speak for many.
 */
import { HandleCollector } from '../../core/base/HandleCollector';
import { SMDHandle } from '../../core/base/SMDHandle';
import { COLORS } from '../../core/enums/Colors';
import { ICON_TYPE } from '../../core/enums/Icons';
import { Mod } from '../../core/mod/Mod';
import { ModManger } from '../../core/mod/ModManger';
import type { RemindGroup } from '../../core/remind/RemindCtrl';
import { LH } from '../../core/text/LH';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes, optional } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiGroup } from '../../uikit/UiGroup';
import { UiText } from '../../uikit/UiText';
import { ActivityAdvertisingData } from '../activity/ActivityAdvertisingData';
import { ActivityData, type ActRow } from '../activity/ActivityData';
import { SavingPotData } from '../offers/savingPot/SavingPotData';

const NO_ICON = 'TuBiaoLiBao';

/** Everything whose red dots some buttons speak for: the groups of their modules, of a folder those of its members. */
export function groupOf(rows: readonly ActRow[]): RemindGroup {
  // A folder is replaced by its members, but one that has none at the moment falls back to its own
  // row, so its keys aren't lost.
  const shown = rows.flatMap((row) => {
    const members = row.param ? ActivityData.Inst().GetMainActList(row.param, 0) : [];
    return members.length > 0 ? members : [row];
  });
  const keys = shown.flatMap(({ mod_key }) => Object.values(ModManger.DotsOf(mod_key)));
  // Each key maps to itself, which also removes repeats: the keys 7, 7 and 9 give { 7: 7, 9: 9 }.
  return Object.fromEntries(keys.map((key) => [key, key]));
}

/** The button of an activity, an offer or a folder of them. */
export class MainViewActItem extends BaseItemGB {
  override readonly viewNode = nodes({
    IconShow: EGLoader,
    SpineShow: UISpineShow,
    TimeShow: TimeMeter,
    NameShow: optional(UiText),
    GpBubble: UiGroup,
    BubbleShow: UiText,
    RedPoint,
  });
  /** Renewed with every row: lists give an item one after the other. */
  private readonly watchers = HandleCollector.Create();
  private row: ActRow | undefined;

  override SetData(row: ActRow): void {
    super.SetData(row);
    this.row = row;
    // Has to come before the new watchers are added. Otherwise the callbacks of the row before
    // would go on writing their bubble and dot into this item.
    this.watchers.RemoveAll();
    const bubble = (): void => this.FlushBubble(row);
    this.watchers.Add(SMDHandle.Create(SavingPotData.Inst().ResultData, bubble, 'SavingPotInfoFlush'));
    bubble();
    UH.SetText(this.viewNode.NameShow, LH.GetLangCfgStrById(row.name));
    this.FlushIcon(row);
    this.FlushTime(row);
    this.watchers.Add(this.viewNode.RedPoint.Follow(groupOf([row])));
  }

  ModKey(): number {
    return this.row?.mod_key ?? 0;
  }

  /** What the view behind the button is opened with. */
  get param(): { pos: { x: number; y: number }; data: number; index: number | undefined } {
    // Worked out anew at each read, so the position is that of the button now, even if the list
    // has moved it since SetData. Before the first row, `data` is 0 and `index` undefined.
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
    // The advertised icon wins over the row's own effect; a main_icon `a` gives
    // `xianshihuodong_TB/a/a`. Only when both are missing does the flat icon show.
    const figure = main_icon ? `xianshihuodong_TB/${main_icon}/${main_icon}` : over_special_effect_id;
    IconShow.visible = !figure;
    SpineShow.visible = Boolean(figure);
    if (figure) SpineShow.LoadSpine(ResPath.Spine(figure));
    else UH.SetIcon(IconShow, icon || NO_ICON, ICON_TYPE.ACT);
  }

  /** The diamonds that wait in the saving pot. */
  private FlushBubble({ mod_key }: ActRow): void {
    // The text is written for every row, but only the button of the saving pot shows the bubble.
    this.viewNode.GpBubble.visible = mod_key === Mod.SavingPot.View;
    UH.SetText(this.viewNode.BubbleShow, SavingPotData.Inst().getDiamondShow());
  }

  private FlushTime({ mod_key, index }: ActRow): void {
    const { TimeShow } = this.viewNode;
    // The item may still be counting for the row before. Stopping comes first, because a row
    // without time left returns early below.
    TimeShow.CloseCountDownTime();
    const data = ActivityData.Inst();
    // The test is against undefined, since an index of 0 must also take the offer's way. A module
    // without a countdown has 0 left, which hides the meter.
    const left = index === undefined ? (data.GetCountDown(mod_key)?.() ?? 0) : data.GeneOfferLeft(index);
    TimeShow.visible = left > 0;
    if (left <= 0) return;
    TimeShow.SetOutline(true, COLORS.Brown, 3);
    // Set before TotalTime, so the callback is in place when the count starts.
    TimeShow.SetCallBack(() => data.CheckRandOpenData());
    TimeShow.TotalTime(left, TimeFormatType.TYPE_TIME_7);
  }
}
