/*
 * Feeds the shared pass logic from the info message of the zombie rush: its kill count is the
 * progress, and its list holds the state of the lines. Until Info is set, the progress reads 0 and
 * the lines are an empty list, so readers of either need no check of their own.
 */
import type { PB_SCZombiGoGoGoPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import type { PassLine } from '../../../core/model/passTrack';
import { PassData, type PassTerms } from '../PassData';

/** The pass of the zombie rush. It has one period, whenever the rush begins. */
export class ZombieRushPassData extends PassData<PB_SCZombiGoGoGoPassInfo> {
  readonly actType = ACTIVITY_TYPE.ZombieRushPass;
  readonly modKey = Mod.ZombieRushPass.View;
  readonly Product = 11;

  OnZombieRushPassInfo(info: PB_SCZombiGoGoGoPassInfo): void {
    this.SetInfo(info);
  }

  get Terms(): PassTerms {
    return this.trackTerms(Cfg.CfgZombieRushPass, []);
  }

  get Progress(): number {
    return this.GetKillNum();
  }

  protected get Lines() {
    return this.GetListInfo();
  }

  GetKillNum(): number {
    return this.Info?.killNum ?? 0;
  }

  GetListInfo(): readonly PassLine[] {
    return this.Info?.list ?? [];
  }
}
