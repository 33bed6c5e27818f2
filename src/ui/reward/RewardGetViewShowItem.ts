/*
 * Draws a won item in two separate steps. `SetData` fills the quality frame, icon, count and piece
 * mark from the record and remembers the item's id. `TurnEff` later uses that id to decide about
 * the glow, so it needs `SetData` to have run first.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { ITEM_TYPE } from '../../core/enums/Items';
import { Item, type ItemRecord } from '../../core/model/Item';
import { Outside } from '../../core/model/Outside';
import { DataHelper } from '../../core/text/DataHelper';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { UIEffectShow } from '../effect/UIEffectShow';
import { EGLoader } from '../res/EGLoader';
import { isHeroPiece, showQuality } from '../res/itemIcon';
import { UH } from '../res/UIHelper';
import { nodes } from '../view/nodes';
import { PopItem } from './PopItem';

/** The light around what is worth a second look. */
const GLOW = 1009012;

/** An item that was won. */
export class RewardGetViewShowItem extends PopItem {
  override readonly viewNode = nodes({
    GpShow: UiObject,
    QuaIcon: EGLoader,
    Icon: EGLoader,
    RbTxt: UiText,
    PieceShow: UiObject,
    UIEffectShow,
  });

  private itemId = 0;

  override SetData(reward: ItemRecord): void {
    super.SetData(reward);
    const { QuaIcon, Icon, RbTxt, PieceShow } = this.viewNode;
    const { itemId = 0, num = 0 } = reward;
    // Kept for `TurnEff`, which gets no arguments; until then it is 0.
    this.itemId = itemId;
    const isPiece = isHeroPiece(itemId);
    showQuality(QuaIcon, Item.GetColor(itemId));
    UH.SetIcon(Icon, Item.GetIconId(itemId), isPiece ? ICON_TYPE.ROLE : ICON_TYPE.ITEM);
    // A missing or zero count leaves the text empty instead of showing a 0.
    UH.SetText(RbTxt, num ? DataHelper.ConverMoney(num) : '');
    PieceShow.visible = isPiece;
  }

  /** In a weapon draw the rare prizes shine. */
  TurnEff(): void {
    const { itemId } = this;
    const prize = Outside.Inst().TurnItem(itemId);
    // An item that the draw doesn't list as a prize gets no glow effect.
    if (!prize) return;
    const show = this.viewNode.UIEffectShow;
    // A weapon clip shines whether or not its prize is marked as rare.
    show.visible = Item.GetItemType(itemId) === ITEM_TYPE.WEAPON_CLIP || prize.is_rare === 1;
    show.PlayEff(GLOW);
  }
}
