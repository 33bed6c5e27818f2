import { PB_SCInstituteInfo } from '#proto';
import { BattleOutside } from '../../../battle/state/outside';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { InstituteData } from './InstituteData';

/** Hears the institute's state and tells battles of the talents. Its requests go through `MiningCtrl`. */
export class InstituteCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCInstituteInfo, (info) => InstituteData.Inst().SetDataInfo(info))];
  }

  override initCtrl(): void {
    BattleOutside.Inst().Talents = () =>
      InstituteData.Inst()
        .GetAllActiveCfg()
        .map(({ talent_id, level }) => ({ talentId: talent_id, talentLevel: level }));
  }
}
