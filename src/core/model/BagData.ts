import type { PB_ItemData, PB_SCKnapsackAllInfo, PB_SCKnapsackSingleInfo } from '#proto';
import { CreateSMD, flip, smartdata } from '../base/SmartData';
import { SMDMap } from '../base/SMDMap';
import { CommonId, ITEM_BIG_TYPE } from '../enums/Items';
import { Views } from '../mod/Views';
import { DataBase } from '../net/DataBase';
import { CfgItem } from './CfgItem';
import { ItemData } from './ItemData';
import { Outside } from './Outside';

/** Each flag is inverted when a count of its kind changes. */
class BagItemData {
  @smartdata OtherChange = false;
  @smartdata GeneChange = false;
  @smartdata FishChange = false;
}

/** The flag that a kind inverts; pieces, packs and random genes have none. */
const FLAGS: Readonly<Partial<Record<ITEM_BIG_TYPE, keyof BagItemData>>> = {
  [ITEM_BIG_TYPE.OTHER]: 'OtherChange',
  [ITEM_BIG_TYPE.GENE]: 'GeneChange',
  [ITEM_BIG_TYPE.FISH]: 'FishChange',
};

/** What one reward popup shows. */
export interface Gains {
  readonly itemList: readonly PB_ItemData[];
  /** Prizes of the roulette, which the popup makes more of. */
  readonly is_turn_reward?: boolean;
}

/** How many the player holds of each item. */
export class BagData extends DataBase {
  readonly ItemData = CreateSMD(SMDMap<number, number>);
  readonly BagItemData = CreateSMD(BagItemData);
  /** The next gain comes out of a box: passes set this before they claim. */
  ShowRewardBox = false;
  /** What came while the player was still looking at an earlier gain. */
  readonly LaterGains: Gains[] = [];

  SetKnapsackAllInfo(message: PB_SCKnapsackAllInfo): void {
    for (const entry of message.itemList) this.store(entry);
  }

  SetKnapsackSingleInfo(message: PB_SCKnapsackSingleInfo): void {
    if (message.item) this.store(message.item);
  }

  GetItemNum(itemId: number | string): number {
    const id = Number(itemId);
    return id === CommonId.ArenaItemId ? Outside.Inst().ArenaTickets() : (this.ItemData.get(id) ?? 0);
  }

  /** Says what is lacking when the answer is no. */
  IsItemEnough(itemId: number, amount: number): boolean {
    const enough = this.GetItemNum(itemId) >= amount;
    if (!enough) Views.Inst().ItemNotEnoughNotice(itemId);
    return enough;
  }

  /** The items of a type that have a count, 0 among them, but for one that is left out. */
  GetItemListByShowType(itemType: number, excludedId?: number): CfgItem[] {
    const list: CfgItem[] = [];
    this.ItemData.forEach((num, id) => {
      if (id && id !== excludedId && ItemData.GetConfig(id)?.item_type === itemType) list.push(new CfgItem(id, num));
    });
    return list;
  }

  override onSwitch(): void {
    this.ShowRewardBox = false;
    this.LaterGains.length = 0;
    this.ItemData.clear();
    flip(this.BagItemData, ...Object.values(FLAGS));
  }

  private store({ itemId, num }: PB_ItemData): void {
    this.ItemData.set(itemId, num);
    const type = ItemData.GetBigType(itemId);
    const flag = type === undefined ? undefined : FLAGS[type];
    if (flag) flip(this.BagItemData, flag);
  }
}

/** The bag holds as many of the item. */
export const isHeld = ({ item_id, num }: Pick<CfgItem, 'item_id' | 'num'>): boolean =>
  BagData.Inst().GetItemNum(item_id) >= num;
