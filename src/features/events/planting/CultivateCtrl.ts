/*
 * Sends the requests of the planting event and sees to it that a reward appears after its cell has
 * opened. A planting raises a flag; the bag notice stores the reward while the flag is up, and the
 * end of the planting lowers it and shows what was stored. That end is reached from the panel,
 * from the request's own callback or from the notice itself.
 */
import { PB_CSRandActivityOperaReq, PB_SCRaFarminginfo, PB_SCRaFarmingRet } from '#proto';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { PlantingOp } from '../../../core/enums/EventOps';
import { BagCtrl, ShowRewards } from '../../../core/model/BagCtrl';
import { GET_TYPE } from '../../../core/model/BagEnum';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityCtrl } from '../../activity/ActivityCtrl';
import { CultivateData } from './CultivateData';

export class CultivateCtrl extends BaseCtrl {
  private readonly data = CultivateData.Inst();

  override MsgCfg() {
    return [
      on(PB_SCRaFarminginfo, (info) => this.data.OnCultivateInfo(info)),
      on(PB_SCRaFarmingRet, (result) => this.data.OnCultivateOpenCell(result)),
    ];
  }

  override initCtrl(): void {
    // The reward is stored first in either case. If no planting is running, for instance because
    // the panel was closed before the notice came, it is shown at once.
    BagCtrl.Inst().BagNoticeFun.set(GET_TYPE.PUT_REASON_CULTIVATE, ({ itemList }) => {
      this.data.itemList = itemList;
      if (!this.data.IsOpenCell) this.EndPlanting();
    });
  }

  SendFetchTaskReward(chain: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.Cultivate, PlantingOp.FetchTask, chain);
  }

  /** One planting at a time. One that is refused, or gets no answer, is over at once. */
  SendOpenCell(): void {
    if (this.data.IsOpenCell) return;
    // Raised before the request leaves, so a second tap is dropped while the first is still under
    // way.
    this.data.IsOpenCell = true;
    const request = this.GetProtocol(PB_CSRandActivityOperaReq, {
      care: PB_SCRaFarmingRet,
      func: () => this.EndPlanting(),
    });
    this.SendToServer(
      Object.assign(request, { randActivityType: ACTIVITY_TYPE.Cultivate, operaType: PlantingOp.OpenCell }),
    );
  }

  SendShopItem(seq: number, count = 1): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.Cultivate, PlantingOp.Buy, seq, count);
  }

  SendFetchBox(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.Cultivate, PlantingOp.FetchBox);
  }

  /** Shows the reward that was held back, if there is one. */
  EndPlanting(): void {
    // Taken out before the fields are reset. A second call finds an empty list and shows nothing,
    // so several callers may end the same planting.
    const { itemList } = this.data;
    this.data.IsOpenCell = false;
    this.data.itemList = [];
    // Hands over a fresh array, as the stored list is read-only.
    if (itemList.length > 0) ShowRewards({ itemList: [...itemList] });
  }
}
