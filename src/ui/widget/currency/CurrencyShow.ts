import { SMDHandle } from '../../../core/base/SMDHandle';
import { Timer } from '../../../core/base/Timer';
import { COLORS } from '../../../core/enums/Colors';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { BagData } from '../../../core/model/BagData';
import { Item } from '../../../core/model/Item';
import { DataHelper } from '../../../core/text/DataHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { isUnderFinger, type Touch } from '../../../engine/Input';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { BaseItemGLCare } from '../../list/BaseItem';
import { EGLoader } from '../../res/EGLoader';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { TimeMeter } from '../../view/TimeMeter';
import { Currencies, type CurrencyKind } from './currencies';

/** The pictures of items are larger than those of currencies. */
const ITEM_SCALE = 0.6;
/** What the plus button takes of the number's room. */
const PLUS_ROOM = 34;

/** How much the player has of something; for what comes back by itself, also when. */
@widget('CommonCurrency', 'CurrencyShow')
export class CurrencyShow extends BaseItemGLCare {
  override readonly viewNode = nodes({ icon: EGLoader, title: UiText, BtnAdd: UiButton, TimeShow: TimeMeter });
  private itemId = 0;
  private afterAdd: (() => void) | undefined;
  /** A tap on the plus is one on the bar, too, so only the bar listens. */
  private readonly add = (): void => {
    if (this.kind.add?.() !== false) this.afterAdd?.();
  };

  override InitData(): void {
    this.AddSmartDataCare(BagData.Inst().BagItemData, () => this.FlushNumShow(), 'OtherChange');
  }

  SetCurrency(itemId: number, itemIcon = false, iconId?: number | string, scale?: number): void {
    this.itemId = itemId;
    const { icon } = this.viewNode;
    if (itemIcon) UH.SetIcon(icon, iconId ?? Item.GetIconId(itemId), ICON_TYPE.ITEM);
    else UH.SpriteName(icon, 'CommonCurrency', `Big${itemId}`);
    icon.setScale(scale ?? (itemIcon ? ITEM_SCALE : 1));
    this.handleCollector.KeyRemove('kind');
    const changes = this.kind.changes?.();
    if (changes)
      this.handleCollector.KeyAdd(
        'kind',
        SMDHandle.Create(changes, () => this.FlushNumShow()),
      );
    this.FlushNumShow();
  }

  /** Shows a number in place of what the player holds. */
  setNum(num: number): void {
    const { held, cap } = this.kind;
    this.show(num, held ? undefined : cap?.());
  }

  /** `titleX` makes room for the button, or takes it back; `afterAdd` runs after a press has offered something. */
  BtnAddShow(visible: boolean, titleX?: number, afterAdd?: () => void): void {
    const { BtnAdd, title } = this.viewNode;
    if (visible !== BtnAdd.visible) title.setSize(title.width + (visible ? -PLUS_ROOM : PLUS_ROOM), title.height);
    BtnAdd.visible = visible;
    // A view that is kept has taken the listener off when it closed.
    this.offClick(this.add);
    if (visible) this.onClick(this.add);
    this.node.taps = visible;
    if (titleX !== undefined) title.x = titleX;
    this.afterAdd = afterAdd;
  }

  FlushNumShow(): void {
    if (!this.itemId) return;
    const { held, cap } = this.kind;
    this.show(held?.() ?? Item.GetNum(this.itemId), cap?.());
  }

  /** Counts down to the moment when the next one comes. */
  FlushTimeShow(time: number, format = TimeFormatType.TYPE_TIME_0): void {
    const { TimeShow } = this.viewNode;
    if (time <= Timer.Inst().ServerTime) {
      TimeShow.SetTime('');
      return;
    }
    TimeShow.SetOutline(true, COLORS.Brown, 3);
    TimeShow.SetCallBack(() => {
      const { nextTime, refresh } = this.kind;
      this.FlushTimeShow(nextTime?.() ?? 0, format);
      refresh?.();
    });
    TimeShow.StampTime(time, format);
  }

  /** The plus stands out of the bar. */
  protected override hits(touch: Touch): boolean {
    return super.hits(touch) || isUnderFinger(this.viewNode.BtnAdd.node, touch.x, touch.y);
  }

  private get kind(): CurrencyKind {
    return Currencies.Inst().kinds.get(this.itemId) ?? {};
  }

  private show(num: number, cap: number | undefined): void {
    const amount = DataHelper.ConverMoney(num);
    UH.SetText(this.viewNode.title, cap === undefined ? amount : `${amount}/${cap}`);
    this.FlushTimeShow(this.kind.nextTime?.() ?? 0);
  }
}
