/*
 * Ties the shared metre pass to its own activity type, module key, product name and config table,
 * leaving the counting to the base class.
 */
import { PB_SCRaCavePassInfo } from '#proto';
import { Cfg } from '../../../core/config/Cfg';
import { ACTIVITY_TYPE } from '../../../core/enums/Activity';
import { Mod } from '../../../core/mod/Mod';
import { Language } from '../../../core/text/Language';
import { MeterPassData } from '../MeterPassData';

/** The pass that counts the metres dug. */
export class CavePassData extends MeterPassData<PB_SCRaCavePassInfo> {
  readonly actType = ACTIVITY_TYPE.CavePass;
  readonly modKey = Mod.CavePass.View;

  get Product(): string {
    return Language.CavePass.name;
  }

  /**
   * As a getter it reads Cfg at each access, so a table set after this object was made is still
   * seen.
   */
  protected get table() {
    return Cfg.CfgCavePass;
  }
}
