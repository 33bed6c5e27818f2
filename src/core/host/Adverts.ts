import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { Timer, type TimerHandle } from '../base/Timer';
import type { StartTables } from '../config/StartTables';
import { BehaveType } from '../enums/BehaveType';
import { type AdKind, AdType } from '../enums/Role';
import { RoleCtrl } from '../model/RoleCtrl';
import { RoleData } from '../model/RoleData';
import { PackageData } from '../start/PackageData';
import type { ChannelAgent } from './ChannelAgent';
import { HostHooks } from './HostHooks';
import type { BehavePair } from './NativeAgent';

export type AdvertRow = StartTables['CfgAdData']['ad_type'][number];

/** What the host's analytics call the places of adverts. */
const adenter_type: Readonly<Partial<Record<number, string>>> = {
  [AdType.task_flush]: 'Task_refresh',
  [AdType.shop_dicount]: 'Daily_Deal',
  [AdType.shop_diamond]: 'Free_diamonds',
  [AdType.shop_gold]: 'Free_coins',
  [AdType.shop_dicount_flush]: 'Daily_special_refresh',
  [AdType.quick_get]: 'Quick_claim',
  [AdType.energy_buy]: 'Physical_purchase',
  [AdType.relive]: 'Battle_Resurrection',
  [AdType.battle_flush_skill]: 'Term_refresh',
  [AdType.main_ad]: 'Main_Advertisement',
  [AdType.deep_cele_gift]: 'Gift_Pack',
  [AdType.win_box]: 'Battle_settlement',
  [AdType.pub_flush]: 'Tavern_Refresh',
  [AdType.Energ_recover]: 'Physical_recovery',
  [AdType.act_hou_zai]: 'Houzhai_Adventure_Rewards',
  [AdType.mail]: 'Email_advertising',
  [AdType.mining_excavate]: 'Mining_manuscript',
  [AdType.mining_bit]: 'Drill_bit_recovery',
  [AdType.mining_bomb]: 'Bomb_Recovery',
  [AdType.Institute]: 'institute_advertisement',
  [AdType.territory_flush]: 'Territory_refresh',
  [AdType.fish_bread]: 'Fishing_bread',
  [AdType.battle_speed]: '3x_speed',
  [AdType.battle_free_box]: 'Treasure_chest',
} satisfies Record<AdKind, string>;

/** Seconds in which the displays of buttons are gathered. */
const GATHER = 0.1;

/** Adverts that are watched for a reward. What they bring is always the server's decision. */
export class Adverts {
  /** The kind of the advert that the host shows. */
  private shown = 0;
  /** Kind → its displays; those with a place of their own stand there. */
  private displays = new Map<number, BehavePair[][]>();
  private flush: TimerHandle | undefined;

  constructor(private readonly host: ChannelAgent) {}

  show(row: AdvertRow, callback: unknown, first: number, second: number, third: number): void {
    this.host.Behaveious(BehaveType.adEntranceClick, entrance(row.seq));
    if (HostHooks.Inst().IsAdFree()) {
      this.host.Behaveious(BehaveType.claimRewardSucc);
      RoleCtrl.Inst().ReqAdverReward(row.seq, first, second);
      return;
    }
    if (!this.host.MainAgent || PackageData.Inst().isOn('advert_close')) {
      RoleCtrl.Inst().ReqAdverReward(row.seq, first, second);
      return;
    }
    const ad_flag = PackageData.Inst().params.game_config?.adConfig?.[row.seq];
    const own = { ...row, adEnter_type: nameOf(row.seq), ...(ad_flag !== undefined && { ad_flag }) };
    this.shown = row.seq;
    this.host.MainAgent.advert(own, callback, first, second, third);
  }

  /** Fields 2 to 4 of the payload: what the advert was for, and whether it was watched to its end. */
  ended(payload: string): void {
    if (!payload) return;
    EventCtrl.Inst().emit(CommonEvent.PACK_WX_ADVERTSUC);
    const [, , first, second, watched] = payload.split('-').map(Number);
    if (watched) RoleCtrl.Inst().ReqAdverReward(this.shown, first, second);
  }

  reportShown(seq: number, place?: number): void {
    const row = RoleData.Inst().CfgAdTypeSeq(seq);
    const list = this.displays.get(seq) ?? [];
    this.displays.set(seq, list);
    list[place ?? list.length] = entrance(row?.seq ?? seq);
    Timer.Inst().CancelTimer(this.flush);
    this.flush = Timer.Inst().AddRunTimer(() => this.doReportAdvert(), GATHER, 1);
  }

  private doReportAdvert(): void {
    const displays = [...this.displays].sort(([a], [b]) => a - b);
    this.displays = new Map();
    // A list may have gaps, which `forEach` passes over.
    for (const [, list] of displays) list.forEach((pairs) => this.host.Behaveious(BehaveType.adEntranceShow, pairs));
  }
}

const nameOf = (seq: number): string => adenter_type[seq] ?? '';
const entrance = (seq: number): BehavePair[] => [{ k: BehaveType.adEntranceID, v: nameOf(seq) }];
