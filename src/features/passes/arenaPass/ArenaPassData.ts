import type { PB_SCRaArenaPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { hasReward, levelSteps, type PassLine, type PassTrackRow } from '../../../core/model/passTrack';
import { Language } from '../../../core/text/Language';
import { LevelPassData, type LevelRow } from '../LevelPassData';
import type { PassTerms } from '../PassData';

/** The pass that the matches of the arena raise. */
export class ArenaPassData extends LevelPassData<PB_SCRaArenaPassInfo> {
  readonly actType = ACTIVITY_TYPE.ArenaPass;
  readonly modKey = Mod.ArenaPass.View;
  /** Asks the server; the controller puts its function here. */
  Request: () => void = () => {};

  onPassInfo(info: PB_SCRaArenaPassInfo): void {
    this.SetInfo(info);
  }

  /** While there is none, a look asks for it. */
  override get Info(): PB_SCRaArenaPassInfo | undefined {
    if (!this.ResultData.Info) this.Request();
    return this.ResultData.Info;
  }

  get Product(): string {
    return Language.TrafficPermit.arenaName;
  }

  get Terms(): PassTerms {
    const { pay_price = 0, unlock_item, max_item } = Cfg.CfgArenaPass?.other[0] ?? {};
    const steps = levelSteps(this.GetPasscheckCfg());
    return { steps, prices: [pay_price], levelPrice: unlock_item, extraBox: max_item?.item_id };
  }

  get InfoList(): readonly PassLine[] {
    return this.Info?.list ?? [];
  }

  protected get Lines() {
    return this.InfoList;
  }

  override get fetchEx(): number {
    return this.Info?.fetchExRewardCount ?? 0;
  }

  GetPasscheckCfg(): LevelRow[] {
    return this.ofPeriod(Cfg.CfgArenaPass?.round_pass_set, Cfg.CfgArenaPass?.time_stamp);
  }

  /** Here the server unlocks the free line, too. */
  override GetListData(): PassTrackRow[] {
    const isActive = [0, 1].map((line) => this.GetIsActive(line));
    return super.GetListData().map((row) => ({ ...row, isActive }));
  }

  /** The free line counts whether it is unlocked or not. */
  override GetAllRed(): number {
    return super.GetListData().some(hasReward) ? 1 : 0;
  }

  GetLevel(): number {
    return this.Info?.level ?? 0;
  }

  getPasscheckExp(): number {
    return this.Info?.score ?? 0;
  }
}
