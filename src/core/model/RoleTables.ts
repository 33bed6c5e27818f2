import type { PB_SCAdvertisement } from '#proto';
import { Cfg } from '../config/Cfg';
import type { StartTables } from '../config/StartTables';
import type { AdType } from '../enums/Role';
import { BagData } from './BagData';
import { Item, type ItemRecord } from './Item';
import { Outside } from './Outside';
import { OwnedHeroes } from './OwnedHeroes';
import { RoleState } from './RoleState';

type Tables = StartTables['CfgPlayerLevelData'];
type FrameRow = Tables['head'][number];
type PictureRow = Tables['head_icon'][number];
type AdRow = StartTables['CfgAdData']['ad_type'][number];

/** What a frame's unlock asks for; any other kind is free. */
const FRAME_UNLOCK: Readonly<Record<number, (role: RoleState, param: number) => boolean>> = {
  1: (role, stage) => role.IsBarrierPass(stage),
  2: (_, itemId) => BagData.Inst().GetItemNum(itemId) > 0,
};

/** What the tables say for this role: levels, heads, frames and adverts. */
export abstract class RoleTables extends RoleState {
  CfgPlayerLevelOtherExpItem(): number {
    return other()?.exp_item ?? 0;
  }

  /** So much stamina comes by itself. */
  CfgPlayerLevelOtherPowerMax(): number {
    return other()?.power_max ?? 0;
  }

  /** What a further change of the name costs. */
  CfgPlayerLevelOtherNameItem(): readonly ItemRecord[] {
    return other()?.name ?? [];
  }

  CfgPlayerLevelOtherTitle(): string {
    return other()?.tittle ?? '';
  }

  CfgPlayerLevelOtherWord(): string {
    return other()?.word ?? '';
  }

  CfgPlayerLevelOtherLink(): string {
    return other()?.link ?? '';
  }

  /** The questionnaire's rewards. */
  CfgPlayerLevelOtherItemWJ(): Item[] {
    return (other()?.item_wj ?? []).map((record) => Item.Create(record, { is_num: true }));
  }

  /** The rewards for the shortcut on the home screen. */
  CfgPlayerLevelOtherZhuo(): readonly ItemRecord[] {
    return other()?.zhuo ?? [];
  }

  /** The experience that leads to the next level. */
  CfgPlayerLevelLevelLevelUp(level = this.InfoRoleLevel): number {
    return Cfg.CfgPlayerLevelData?.level.find((row) => row.level === level)?.level_up ?? 0;
  }

  /** What the levels from `fromLevel` up to the current one have brought. */
  GetLevelUpRewards(fromLevel: number): ItemRecord[] {
    const rows = Cfg.CfgPlayerLevelData?.level ?? [];
    return rows.filter((row) => row.level >= fromLevel && row.level < this.InfoRoleLevel).flatMap((row) => row.up);
  }

  GetRoleHeadIconCfg(): readonly PictureRow[] {
    return Cfg.CfgPlayerLevelData?.head_icon ?? [];
  }

  GetRoleHeadFrameCfg(): readonly FrameRow[] {
    return Cfg.CfgPlayerLevelData?.head ?? [];
  }

  CfgRoleHeadIcon(id: number): PictureRow | undefined {
    return this.GetRoleHeadIconCfg().find((row) => row.head_id === id);
  }

  CfgRoleHeadFrame(id: number): FrameRow | undefined {
    return this.GetRoleHeadFrameCfg().find((row) => row.head_id === id);
  }

  GetHeadIconIndex(id: number): number {
    return placeOf(this.GetRoleHeadIconCfg(), id);
  }

  GetHeadFrameIndex(id: number): number {
    return placeOf(this.GetRoleHeadFrameCfg(), id);
  }

  /** True, whatever its name says, when the frame may be used. */
  GetRoleHeadFrameIsLock(id: number): boolean {
    const row = this.CfgRoleHeadFrame(id);
    return !row || (FRAME_UNLOCK[row.unlock_type]?.(this, row.pram1) ?? true);
  }

  /** True, whatever its name says, when the picture may be used. */
  GetRoleHeadIconIsLock(id: number): boolean {
    const row = this.CfgRoleHeadIcon(id);
    return !row || row.unlock_type !== 0 || OwnedHeroes.Inst().level(row.param1) > 0;
  }

  CfgAdTypeSeq(seq: AdType): AdRow | undefined {
    return Cfg.CfgAdData?.ad_type.find((row) => row.seq === seq);
  }

  GetAdvertisementInfoBySeq(seq: AdType): PB_SCAdvertisement | undefined {
    return this.ResultData.AdInfo.get(seq);
  }

  GetTodayAdCount(seq: AdType): number {
    return this.GetAdvertisementInfoBySeq(seq)?.todayCount ?? 0;
  }

  /** Of today's; 0 also for a kind without a limit. */
  AdvertsLeft(seq: AdType): number {
    return Math.max(0, (this.CfgAdTypeSeq(seq)?.ad_param ?? 0) - this.GetTodayAdCount(seq));
  }

  /** From this server time on the next advert is rewarded. */
  GetAdNextFetchTime(seq: AdType): number {
    return this.GetAdvertisementInfoBySeq(seq)?.nextFetchTime ?? 0;
  }

  /** Whether an advert of this kind may be offered; without `checkCount`, also when today's are used up. */
  IsCanAD(seq: AdType, checkCount = true): boolean {
    const row = this.CfgAdTypeSeq(seq);
    if (!row || this.InfoRoleLevel === 0 || this.InfoRoleLevel < row.level) return false;
    // A channel may have a column of its own.
    if (!(Reflect.get(row, `${Outside.Inst().Spid()}_view`) ?? row.view)) return false;
    return row.ad_param === 0 || !checkCount || this.GetTodayAdCount(seq) < row.ad_param;
  }
}

const other = () => Cfg.CfgPlayerLevelData?.other[0];

const placeOf = (rows: readonly { readonly head_id: number }[], id: number): number =>
  Math.max(
    0,
    rows.findIndex((row) => row.head_id === id),
  );
