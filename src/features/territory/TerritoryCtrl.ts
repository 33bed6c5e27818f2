/*
 * Carries the territory traffic both ways. Server messages go to the setters of TerritoryData,
 * which store them and flip a flag that the views listen to; the Send methods turn a player's
 * action into one request type with a list of numbers. Callers get nothing back from a Send
 * method, as the answer arrives later as a message of its own. The gift message is handled here
 * and not in the data class, because it may also open a window.
 */
import {
  PB_CSTerritoryReq,
  PB_SCRaPartsGiftInfo,
  PB_SCTerritoryBotInfo,
  PB_SCTerritoryInfo,
  PB_SCTerritoryNeighbourInfo,
  PB_SCTerritoryRedInfo,
  PB_SCTerritoryReportInfo,
} from '#proto';
import { flip } from '../../core/base/SmartData';
import { careFor } from '../../core/base/SMDHandle';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import type { Care } from '../../core/net/MsgId';
import { CavePassData } from '../passes/cavePass/CavePassData';
import { TerritoryReqType } from './TerritoryConfig';
import { TerritoryData } from './TerritoryData';
import { TerritoryGiftData } from './TerritoryGiftData';

/** The guide that shows a new player around the hub. */
export const HUB_GUIDE = 7;

export class TerritoryCtrl extends BaseCtrl {
  override MsgCfg() {
    const data = TerritoryData.Inst();
    return [
      on(PB_SCTerritoryInfo, (info) => data.SetTerritoryInfo(info)),
      on(PB_SCTerritoryNeighbourInfo, (info) => data.SetTerritoryNeighbourInfo(info)),
      on(PB_SCTerritoryBotInfo, (info) => data.SetTerritoryBotInfo(info)),
      on(PB_SCTerritoryReportInfo, (info) => data.SetTerritoryReportInfo(info)),
      on(PB_SCTerritoryRedInfo, (info) => data.SetTerritoryRedInfo(info)),
      on(PB_SCRaPartsGiftInfo, this.SetRaPartsGiftInfo),
    ];
  }

  /**
   * The dot hangs on the single flag FlushRedInfo. Changes in the bag or the cave pass do not pass
   * through TerritoryData, so recount flips the flag for them; without that the dot would keep its
   * old state until the next red info message.
   */
  override initCtrl(): void {
    const { FlushData } = TerritoryData.Inst();
    const recount = (): void => flip(FlushData, 'FlushRedInfo');
    this.remind(Mod.Territory.View, FlushData, () => TerritoryData.Inst().GetRemindNum(), 'FlushRedInfo');
    // The dot is the cave's: full pickaxes, or a reward of its pass.
    careFor(this.handleCollector, BagData.Inst().BagItemData, recount, 'OtherChange');
    careFor(this.handleCollector, CavePassData.Inst().FlushData, recount, 'FlushInfo');
  }

  /** Shows a territory; the player's own without an id, and after a visit that fails. */
  SendTerritoryReqInfo(roleId = 0): void {
    const own = RoleData.Inst().InfoRoleId;
    // An id of 0 falls through to the player's own. The fallback request carries no care itself,
    // so a second failure does not start a third request.
    this.SendTerritoryReq(TerritoryReqType.info, [roleId || own], {
      func: () => this.SendTerritoryReq(TerritoryReqType.info, [own]),
    });
  }

  SendTerritoryReqNeighbour(): void {
    this.SendTerritoryReq(TerritoryReqType.neighbour);
  }

  /** So many of the player's carts are to stand at a slot; 0 calls them back. */
  SendTerritoryReqFetchItem(ownerId: number, slot: number, carts: number): void {
    // The order is fixed: owner, slot, count. Three carts for slot 0 of owner 12 go out as [12, 0,
    // 3].
    this.SendTerritoryReq(TerritoryReqType.fetch_item, [ownerId, slot, carts]);
  }

  SendTerritoryReqFetchReward(): void {
    this.SendTerritoryReq(TerritoryReqType.fetch_reward);
  }

  SendTerritoryReqBuy(): void {
    this.SendTerritoryReq(TerritoryReqType.buy);
  }

  SendTerritoryReqBotStatus(): void {
    this.SendTerritoryReq(TerritoryReqType.bot_status);
  }

  SendTerritoryReqRefreshNeighbour(): void {
    this.SendTerritoryReq(TerritoryReqType.refresh_neighbour);
  }

  SendTerritoryReqReport(): void {
    this.SendTerritoryReq(TerritoryReqType.report);
  }

  SendTerritoryReqRefreshItem(): void {
    this.SendTerritoryReq(TerritoryReqType.refresh_item);
  }

  SendTerritoryReqOpenUi(): void {
    this.SendTerritoryReq(TerritoryReqType.open_ui);
  }

  /**
   * Every request shares one message, told apart by `type`; `param` stays empty for those that
   * need no numbers.
   */
  private SendTerritoryReq(type: TerritoryReqType, param: number[] = [], care?: Care<PB_CSTerritoryReq>): void {
    this.SendToServer(Object.assign(this.GetProtocol(PB_CSTerritoryReq, care), { type, param }));
  }

  /** A gift that comes while the player is in the hub shows itself. */
  private SetRaPartsGiftInfo(info: PB_SCRaPartsGiftInfo): void {
    const gift = TerritoryGiftData.Inst();
    const views = Views.Inst();
    // Stored first, because IsOnSale below reads the stored message; the other way round, the
    // decision would rest on the gift before.
    gift.SetInfo(info);
    // The hub must be open and its guide not reported, so that the window does not cover the
    // guide. The last test keeps a repeated message from opening the window a second time.
    const mayShow = views.IsOpen('TerritoryView') && !RoleData.Inst().IsGuideNum(HUB_GUIDE, false);
    if (gift.IsOnSale && mayShow && !views.IsOpen('TerritoryModGiftView')) views.OpenView('TerritoryModGiftView');
  }
}
