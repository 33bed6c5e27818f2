/*
 * Holds the server's progress on the trail and works out which rewards are taken, open or still
 * closed. The cells of the config table are grouped into blocks for the view and searched for an
 * open one for the reminder. Both start from the same filtered cells and read their state through
 * GetItemState, so they agree.
 */
import type { PB_SCHouZhaiInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { ADVERT_CELL } from '../../../core/enums/EventOps';
import { AdType } from '../../../core/enums/Role';
import { RoleData } from '../../../core/model/RoleData';
import { InfoData } from '../../../core/net/InfoData';
import { ActivityData } from '../../activity/ActivityData';

export type TrailCell = StartTables['CfgHouZai']['reward_set'][number];

export interface TrailBlock {
  readonly index: number;
  /** Only one of them can be taken. */
  readonly cfgs: TrailCell[];
}

export enum ActHouZaiItemState {
  Geted = -1,
  Not,
  Can,
}

/** The backyard trail: blocks of rewards that are taken one after the other. */
export class HouZaiTanXianData extends InfoData<PB_SCHouZhaiInfo> {
  GetActData(): PB_SCHouZhaiInfo | undefined {
    return this.Info;
  }

  GetItemState({ block_num, level }: TrailCell): ActHouZaiItemState {
    const info = this.GetActData();
    if (!info) return ActHouZaiItemState.Not;
    const { passBlock, passRound } = info;
    // With `passBlock` 2 and `passRound` 5, blocks 1 and 2 are taken, block 3 is open if its level
    // is 5 or less, and block 4 stays closed whatever its level.
    if (passBlock >= block_num) return ActHouZaiItemState.Geted;
    return passBlock + 1 === block_num && passRound >= level ? ActHouZaiItemState.Can : ActHouZaiItemState.Not;
  }

  GetRewardList(): TrailBlock[] {
    const blocks = new Map<number, TrailCell[]>();
    // A Map keeps the order of first insertion, so the blocks come out in the order of the table.
    for (const cell of this.cells) blocks.set(cell.block_num, [...(blocks.get(cell.block_num) ?? []), cell]);
    return [...blocks].map(([block, cfgs]) => ({ index: block - 1, cfgs }));
  }

  GetRemindNum(): number {
    const isOpen = ActivityData.Inst().IsOpen(ACTIVITY_TYPE.HouZai);
    return Number(isOpen && this.cells.some((cell) => this.GetItemState(cell) === ActHouZaiItemState.Can));
  }

  /** Without those for adverts while none can be watched. */
  private get cells(): TrailCell[] {
    const hasAdverts = RoleData.Inst().IsCanAD(AdType.act_hou_zai);
    return Cfg.CfgHouZai?.reward_set.filter(({ item_type }) => hasAdverts || item_type !== ADVERT_CELL) ?? [];
  }
}
