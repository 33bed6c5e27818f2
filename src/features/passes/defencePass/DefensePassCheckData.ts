/*
 * Translates the defense pass message into the terms of the shared PassData: passDay becomes the
 * progress, list becomes the reward lines, and the config table supplies the terms. The getters
 * read the stored message at each access, so nothing has to be recalculated when a new one
 * arrives.
 */
import type { PB_SCRaBackYardPassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import type { PassLine } from '../../../core/model/passTrack';
import { PassData, type PassTerms } from '../PassData';

/** The pass that counts the days for which the player has defended the home. */
export class DefensePassCheckData extends PassData<PB_SCRaBackYardPassInfo> {
  readonly actType = ACTIVITY_TYPE.DefensePassCheck;
  readonly modKey = Mod.DefensePassCheck.View;
  readonly Product = 11;

  OnDefensePassCheckInfo(info: PB_SCRaBackYardPassInfo): void {
    this.SetInfo(info);
  }

  get Terms(): PassTerms {
    return this.trackTerms(Cfg.CfgDefensePassCheck);
  }

  get Progress(): number {
    return this.GetKillNum();
  }

  protected get Lines() {
    return this.GetListInfo();
  }

  /**
   * Gives the days from the stored message, or 0 while there is none.
   */
  GetKillNum(): number {
    return this.Info?.passDay ?? 0;
  }

  /**
   * While no message is stored, the list is empty, so callers can loop without a check.
   */
  GetListInfo(): readonly PassLine[] {
    return this.Info?.list ?? [];
  }
}
