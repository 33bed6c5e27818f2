import { PB_CSArenaReq, PB_MainFBOper } from '#proto';
import { CreateSMD, smartdata } from '../../../core/base/SmartData';
import { Cfg } from '../../../core/config/Cfg';
import { ArenaReq } from '../../../core/enums/Arena';
import { CommonId } from '../../../core/enums/Items';
import { DataBase } from '../../../core/net/DataBase';
import { NetManager } from '../../../core/net/NetManager';

/** What the player has bought today. The features that hear it from the server keep it up to date. */
class Bought {
  @smartdata energy = 0;
  @smartdata arenaTickets = 0;
}

/** The operation of each request that buys. */
const ENERGY_BUY = 6;

/** What runs out during a day and can be bought, a few times a day. */
export class Supplies extends DataBase {
  readonly bought = CreateSMD(Bought);

  get energyLeft(): number {
    return (energy()?.time ?? 0) - this.bought.energy;
  }

  /** How much stamina a purchase brings. */
  get energyGiven(): number {
    return energy()?.get_power_num ?? 0;
  }

  get energyPayItem(): number {
    return energy()?.power_buy_item ?? CommonId.Diamond;
  }

  /** Each purchase of a day costs more than the one before. */
  get energyPrice(): number {
    const { power_buy_item_num = 0, up = 0 } = energy() ?? {};
    return power_buy_item_num + this.bought.energy * up;
  }

  /** The server refuses what is not allowed. */
  BuyEnergy(): void {
    NetManager.Inst().SendProtoBuf(PB_MainFBOper.create({ operType: ENERGY_BUY }));
  }

  get ticketsLeft(): number {
    return (Cfg.CfgArena?.other[0]?.challenge_item_buy_max ?? 0) - this.bought.arenaTickets;
  }

  BuyTickets(count: number): void {
    NetManager.Inst().SendProtoBuf(PB_CSArenaReq.create({ type: ArenaReq.BuyChallengeItem, param1: [count] }));
  }

  override onSwitch(): void {
    this.bought.energy = 0;
    this.bought.arenaTickets = 0;
  }
}

const energy = () => Cfg.CfgPlayerLevelData?.other[0];
