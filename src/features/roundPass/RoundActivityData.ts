/*
 * Supplies the round pass with its own numbers, while PassData holds what passes have in common.
 * The steps and prices come from the config table, the progress and the lines from the server's
 * Info. Both sources may still be absent, hence the fallbacks.
 */
import type { PB_SCRaRoundPassInfo } from '#proto';
import { Cfg } from '../../core/config/Cfg';
import type { StartTables } from '../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { trackSteps } from '../../core/model/passTrack';
import { PassData, type PassTerms } from '../passes/PassData';

/** The pass that counts the rounds which the player has survived. */
export class RoundActivityData extends PassData<PB_SCRaRoundPassInfo> {
  readonly actType = ACTIVITY_TYPE.RoundPack;
  readonly modKey = Mod.RoundActivity.View;
  readonly Product = 11;

  get Terms(): PassTerms {
    const table = Cfg.CfgRoundPass;
    // Missing prices become 0, but unlock_item has no default and may stay undefined.
    const { price1 = 0, price2 = 0, unlock_item } = table?.other[0] ?? {};
    const steps = trackSteps(this.ofPeriod(table?.round_pass_set, table?.time_stamp));
    return { steps, prices: [price1, price2], levelPrice: unlock_item };
  }

  get Progress(): number {
    return this.Info?.passRound ?? 0;
  }

  protected get Lines() {
    return this.Info?.list;
  }

  /** The period that runs. */
  GeTimeStamp(): StartTables['CfgRoundPass']['time_stamp'][number] | undefined {
    // The periods are passed both as the rows and as the time table, so what comes back is the
    // running period's own row.
    const periods = Cfg.CfgRoundPass?.time_stamp;
    return this.ofPeriod(periods, periods)[0];
  }
}
