/*
 * Lists the arena's skins in two groups, the usable ones before the locked ones, each under a
 * heading. State, end time and the skin in use are read from ArenaData, and a change of skinInfo
 * or mainInfo rebuilds the list. A tap on a usable row asks the server to set that skin, and a
 * locked row with an offer carries a pay button. The in-use mark is not moved by the tap; it
 * follows skinSeq at the next redraw.
 */
import { BattleData } from '../../../battle/state/BattleData';
import { Cfg } from '../../../core/config/Cfg';
import { ArenaReq } from '../../../core/enums/Arena';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { RechargeType } from '../../../core/enums/Orders';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { LH } from '../../../core/text/LH';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { payButton } from '../../../features/orders/payButton';
import { ShopData } from '../../../features/shop/ShopData';
import { BaseItemGB, BaseItemGL } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { ArenaCtrl } from '../ArenaCtrl';
import { ArenaData } from '../ArenaData';
import { ArenaScreen, arenaScreen, SCREEN_NODES } from '../ArenaScreen';
import type { SkinRow } from '../ArenaTables';

/**
 * An empty id comes back as it is, without a lookup, which lets a caller supply a fallback with
 * ||, as Bonus does.
 */
const words = (id: string): string => id && LH.GetLangCfgStrById(id);

export class ArenaSkinViewTitle extends BaseItemGL {
  override SetData({ title }: { title: string }): void {
    UH.SetText(this, title);
  }
}

export class ArenaSkinItem extends BaseItemGB {
  override readonly viewNode = nodes({
    Icon: EGLoader,
    Name: UiText,
    Bonus: UiText,
    Unlock: UiText,
    Flag: UiObject,
    timer: TimeMeter,
    BuyBtn: UiButton,
  });
  private row: SkinRow | undefined;
  /** A tap on the button reaches the row around it, too. */
  private isBuying = false;

  override onConstruct(): void {
    super.onConstruct();
    // Relies on the button's handler running before the row's: OnItemClick finds the flag set and
    // clears it, so a tap meant to buy neither picks the skin nor brings up the hint for locked
    // ones.
    this.viewNode.BuyBtn.onClick(() => (this.isBuying = true));
    // When the time runs out the row changes nothing itself; it asks the server for the present
    // state.
    this.viewNode.timer.SetCallBack(() => ArenaCtrl.Inst().SendReq(ArenaReq.Info));
    this.onClick(() => this.OnItemClick());
  }

  override SetData(row: SkinRow): void {
    const data = ArenaData.Inst();
    const { Icon, Name, Bonus, Unlock, Flag, timer, BuyBtn } = this.viewNode;
    const state = data.GetSkinState(row);
    const end = data.GetSkinTime(row);
    // An offer needs a locked skin and an index of 0 or more. State 0 with index 3 looks up offer
    // 3, while index -1 or state 1 gives none. The rest of the method treats undefined as not for
    // sale.
    const sale = state === 0 && row.index >= 0 ? ShopData.Inst().GetRMBShopCfg(row.index) : undefined;
    this.row = row;
    UH.SetIcon(Icon, BattleData.Inst().GetSceneArenaBGCfg(row.stage_res_id)?.show_res_id, ICON_TYPE.ARENA_SKIN);
    UH.SetText(Name, words(row.skin_name));
    UH.SetText(Bonus, words(row.gain_des) || Language.Arena.tips12);
    // The hint and the pay button share one place, so the hint is blanked when there is an offer.
    UH.SetText(Unlock, sale ? '' : words(row.unlock_type));
    this.setPage('state', state);
    this.setPage('show_time', Number(end > 0));
    this.setPage('use_flag', Number(row.seq === data.skinSeq));
    // Depends on the config alone: 0 shows the band that the layout labels as lasting forever,
    // whatever the countdown does.
    Flag.visible = row.have_time === 0;
    // The row may have been counting for another skin before, so without an end time the old
    // countdown has to be closed.
    if (end > 0) timer.StampTime(end, TimeFormatType.TYPE_TIME_4, Language.Arena.Time2);
    else timer.CloseCountDownTime();
    // Set before the exit below, so that a row which last showed an offer loses its button.
    BuyBtn.visible = sale !== undefined;
    if (!sale) return;
    const type = RechargeType.BUY_TYPE_ARENA_SKIN;
    // Two numbers called seq meet here: the key carries the skin's, which keeps the rows apart,
    // while the order carries the index of the shop offer.
    payButton(BuyBtn, `ArenaSkinItem_${row.seq}`, {
      type,
      seq: sale.index,
      price: sale.price,
      name: words(row.skin_name),
    });
  }

  /**
   * The flag is cleared before any exit, so a purchase swallows one row tap and no more. A locked
   * skin gives only a hint. For a usable one the bonus text appears at once, without waiting for
   * the server's answer.
   */
  private OnItemClick(): void {
    const { row, isBuying } = this;
    this.isBuying = false;
    if (!row || isBuying) return;
    if (!ArenaData.Inst().GetSkinState(row)) return Views.Inst().Center(Language.Arena.tips11);
    ArenaCtrl.Inst().SendReq(ArenaReq.SetSkin, [row.seq]);
    if (row.gain_des) Views.Inst().Center(words(row.gain_des));
  }
}

/** The looks of the player's half of the arena, each with its bonus. */
@BaseView.registView
export class ArenaSkinView extends ArenaScreen {
  override readonly viewRegcfg = arenaScreen('ArenaSkin', 'ArenaSkinView');
  override readonly viewNode = nodes({ ...SCREEN_NODES, List: UiList });
  override readonly extendsCfg = [
    { ResName: 'SkinItem', ExtendsClass: ArenaSkinItem },
    { ResName: 'Title', ExtendsClass: ArenaSkinViewTitle },
  ];

  override InitData(): void {
    this.AddSmartDataCare(ArenaData.Inst().smdData, () => this.FlushList(), 'skinInfo', 'mainInfo');
    this.FlushList();
  }

  private FlushList(): void {
    const { List } = this.viewNode;
    // The state is read afresh at each flush, so a skin that has been unlocked moves to the upper
    // group. A state other than 0 or 1 would put a row in neither.
    const skins = (state: number) =>
      Cfg.CfgArena?.pvp_skin.filter((row) => ArenaData.Inst().GetSkinState(row) === state) ?? [];
    const entries = [{ title: Language.Arena.title7 }, ...skins(1), { title: Language.Arena.title8 }, ...skins(0)];
    // Set together with the entries it looks into, before the list asks for them. Headings are
    // told from skins by having a title, so a config row must never gain a field of that name.
    // With two usable skins the headings stand at index 0 and 3.
    List.itemProvider = (index) => `ArenaSkin/${'title' in (entries[index] ?? {}) ? 'Title' : 'SkinItem'}`;
    List.SetData(entries);
  }
}
