import type { PB_SCZombiGoGoGoPassInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { PassData, type PassTerms } from '../passes/PassData';

/** The pass of the zombie rush. It has one period, whenever the rush begins. */
export class ZombieRushPassData extends PassData<PB_SCZombiGoGoGoPassInfo> {
  readonly actType = ACTIVITY_TYPE.ZombieRushPass;
  readonly modKey = Mod.ZombieRushPass.View;
  readonly Product = 11;

  get Terms(): PassTerms {
    return this.trackTerms(Cfg.CfgZombieRushPass, []);
  }

  get Progress(): number {
    return this.Info?.killNum ?? 0;
  }

  protected get Lines() {
    return this.Info?.list;
  }
}
