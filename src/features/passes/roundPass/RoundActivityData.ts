/*
 * Translates the round pass message into the terms of the shared PassData, with passRound as the
 * progress and list as the reward lines. It also finds the config row of the running period, from
 * which the screen takes its figure and featured hero.
 */
import type { PB_SCRaRoundPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import type { StartTables } from '../../../core/config/StartTables';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import type { PassLine } from '../../../core/model/passTrack';
import { PassData, type PassTerms } from '../PassData';

/** The pass that counts the rounds which the player has survived. */
export class RoundActivityData extends PassData<PB_SCRaRoundPassInfo> {
  readonly actType = ACTIVITY_TYPE.RoundPack;
  readonly modKey = Mod.RoundActivity.View;
  readonly Product = 11;

  OnRoundPassInfo(info: PB_SCRaRoundPassInfo): void {
    this.SetInfo(info);
  }

  get Terms(): PassTerms {
    return this.trackTerms(Cfg.CfgRoundPass);
  }

  get Progress(): number {
    return this.GetRoundNum();
  }

  protected get Lines() {
    return this.GetRoundListInfo();
  }

  /**
   * Gives 0 while no message is stored, so the track then starts with no progress.
   */
  GetRoundNum(): number {
    return this.Info?.passRound ?? 0;
  }

  GetRoundListInfo(): readonly PassLine[] {
    return this.Info?.list ?? [];
  }

  /** The period that runs. */
  GeTimeStamp(): StartTables['CfgRoundPass']['time_stamp'][number] | undefined {
    const periods = Cfg.CfgRoundPass?.time_stamp;
    // The rows sought are the periods themselves, so the same table serves as both arguments. If
    // none fits, the result is undefined, and callers need a fallback.
    return this.ofPeriod(periods, periods)[0];
  }
}
