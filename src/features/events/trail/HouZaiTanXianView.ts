/*
 * Shows the trail as a list of blocks and lets the player get their rewards. The view hands each
 * block to HouZaiShopItem, which passes its cells to HouZaiCard, which passes single cells to
 * HouZaiBuyItem, where the button is picked. The state of a cell comes from HouZaiTanXianData at
 * each level. The list is drawn again when `FlushInfo` fires, and also when advert news arrives
 * after a drawing without adverts.
 */
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { ADVERT_CELL } from '../../../core/enums/EventOps';
import { AdType } from '../../../core/enums/Role';
import { ChannelAgent } from '../../../core/host/ChannelAgent';
import { watchAdvert } from '../../../core/host/watchAdvert';
import { FunOpen } from '../../../core/mod/FunOpen';
import { Mod } from '../../../core/mod/Mod';
import { Views } from '../../../core/mod/Views';
import { Item } from '../../../core/model/Item';
import { RoleData } from '../../../core/model/RoleData';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ActivityData } from '../../activity/ActivityData';
import { payButton } from '../../orders/payButton';
import { eventScreen, showTimeLeft, TIME_NODES } from '../screen';
import { HouZaiTanXianCtrl } from './HouZaiTanXianCtrl';
import { ActHouZaiItemState, HouZaiTanXianData, type TrailBlock, type TrailCell } from './HouZaiTanXianData';

const { Geted, Can } = ActHouZaiItemState;
const eventName = (): string => LH.GetLangCfgStrById(FunOpen.Inst().GetFunOpenModCfg(Mod.HouZai.View)?.name ?? '');

/** The pages of a block's controller `pos_ctrl`. */
enum Side {
  /**
   * The order must match `pos_ctrl` in the layout, since the numbers 0, 1 and 2 pick the page.
   */
  Right,
  Left,
  First,
}

class HouZaiBuyItem extends BaseItem {
  override readonly viewNode = nodes({ Cell: ItemCell, BtnGet: UiButton, YBtn: UiButton, BBtn: UiButton });
  /**
   * SetData writes both fields and the click handlers read them at the tap. The handlers are bound
   * once, so they must not hold on to a cell of their own.
   */
  private seq = 0;
  private canTake = false;

  override onConstruct(): void {
    super.onConstruct();
    UH.SetText(this.viewNode.BtnGet, Language.ActHouZai.BtnGetText);
    this.viewNode.BtnGet.onFreeClick(() => this.check() && HouZaiTanXianCtrl.Inst().SendTake(this.seq));
    this.viewNode.BBtn.onClick(() => this.check() && watchAdvert(AdType.act_hou_zai, this.seq));
  }

  override SetData(cell: TrailCell): void {
    super.SetData(cell);
    const { Cell, BtnGet, YBtn, BBtn } = this.viewNode;
    const { seq, item_type, price, item_id, item_num } = cell;
    const state = HouZaiTanXianData.Inst().GetItemState(cell);
    // The advert type is looked at before the price. For other cells a price above 0 means paid,
    // and 0 means free.
    const own = item_type === ADVERT_CELL ? BBtn : price > 0 ? YBtn : BtnGet;
    this.seq = seq;
    this.canTake = state === Can;
    Cell.SetData(Item.Create({ item_id, num: item_num }, { is_num: true, is_gray: state === Geted }));
    // One button is left at most: a cell with price 6 that is not for an advert shows `YBtn`
    // alone, and a taken one shows none.
    for (const button of [BtnGet, YBtn, BBtn]) button.visible = button === own && state !== Geted;
    own.grayed = !this.canTake;
    if (!YBtn.visible) return;
    const sale = { type: ACTIVITY_TYPE.HouZai, seq, price, name: eventName() };
    // Both options are functions, so they read `canTake` when they are called and not as it was
    // when the button was set up.
    payButton(YBtn, `${Mod.HouZai.View}-${seq}`, sale, { before: () => this.check(), isGrayed: () => !this.canTake });
  }

  /**
   * Shared by all three buttons. When the cell cannot be taken it shows a tip, and the false it
   * returns stops the `&&` in the click handlers before a request or an advert starts.
   */
  private check(): boolean {
    if (!this.canTake) Views.Inst().Center(Language.ActHouZai.Tip1);
    return this.canTake;
  }
}

class HouZaiCard extends BaseItem {
  override readonly viewNode = nodes({
    Count: UiText,
    Tip: UiObject,
    List: UiList,
    Geted: UiObject,
  });

  override SetData(cells: readonly TrailCell[]): void {
    super.SetData(cells);
    const { viewNode } = this;
    const data = HouZaiTanXianData.Inst();
    // The first cell speaks for the whole block. Being taken depends on the block number alone,
    // which the cells share, but the level shown is that of the first cell only.
    const [first] = cells;
    if (!first) return;
    viewNode.Geted.visible = data.GetItemState(first) === Geted;
    this.setPage('showCount', Number(first.level > 0));
    viewNode.Tip.visible = cells.length > 1;
    // The count stops at the level: 9 rounds passed for a level of 5 read 5/5.
    UH.SetText(viewNode.Count, `${Math.min(data.GetActData()?.passRound ?? 0, first.level)}/${first.level}`);
    viewNode.List.SetData(cells);
  }
}

class HouZaiShopItem extends BaseItem {
  override readonly viewNode = nodes({ Card: HouZaiCard });

  override SetData(block: TrailBlock): void {
    super.SetData(block);
    // `index` counts from 0: block 1 stands right, block 2 left, block 3 right and so on. Block 0
    // gets the page without stepping stones.
    const side = block.index % 2 === 0 ? Side.Left : Side.Right;
    this.setPage('pos_ctrl', block.index === 0 ? Side.First : side);
    this.viewNode.Card.SetData(block.cfgs);
    this.grayed = block.cfgs.some((cell) => HouZaiTanXianData.Inst().GetItemState(cell) === Geted);
  }
}

@BaseView.registView
export class HouZaiTanXianView extends BaseView {
  override readonly viewRegcfg = eventScreen('ActHouZaiTanXian');
  override readonly viewNode = nodes({
    bg: EGLoader,
    Figure: UISpineShow,
    Title: UiText,
    ...TIME_NODES,
    List: UiList,
    BtnClose: UiButton,
  });
  override readonly extendsCfg = [
    { ResName: 'ShopItem', ExtendsClass: HouZaiShopItem },
    { ResName: 'Card', ExtendsClass: HouZaiCard },
    { ResName: 'BuyItem', ExtendsClass: HouZaiBuyItem },
  ];
  /**
   * Whether adverts could be watched at the last drawing. While it is true, advert news causes no
   * redraw, so watching one does not make the list scroll again.
   */
  private hadAdverts = false;

  override InitData(): void {
    const { BtnClose, Title, Figure } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    UH.SetText(Title, eventName());
    Figure.LoadSpine(ResPath.Spine('houzhaitanxian/houzhaitanxian'));
    this.AddSmartDataCare(HouZaiTanXianData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
    // Midnight brings new adverts, and with them their cells.
    this.AddSmartDataCare(RoleData.Inst().FlushData, () => this.hadAdverts || this.InitUI(), 'FlushAdInfo');
    // Sent after the listeners are in place, so that the answer finds them ready.
    HouZaiTanXianCtrl.Inst().SendInfo();
  }

  override InitUI(): void {
    const { List } = this.viewNode;
    const data = HouZaiTanXianData.Inst();
    this.hadAdverts = RoleData.Inst().IsCanAD(AdType.act_hou_zai);
    const blocks = data.GetRewardList();
    // The first block that is not taken yet, or -1 when all are; the list then scrolls to the last
    // block.
    const next = blocks.findIndex(({ cfgs }) => cfgs.some((cell) => data.GetItemState(cell) !== Geted));
    showTimeLeft(this.viewNode, ActivityData.Inst().GetEndStampTime(ACTIVITY_TYPE.HouZai), Language.Common.ActTimeShow);
    List.SetData(blocks);
    List.scrollToView(next < 0 ? blocks.length - 1 : next, false, true);
    const isOffered = (cell: TrailCell): boolean => cell.item_type === ADVERT_CELL && data.GetItemState(cell) === Can;
    // With `next` at -1 there is no such block, and the optional chain ends without a report.
    if (blocks[next]?.cfgs.some(isOffered)) ChannelAgent.Inst().reportAdvert(AdType.act_hou_zai, next);
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/ui_bg/houzai_bg');
  }
}
