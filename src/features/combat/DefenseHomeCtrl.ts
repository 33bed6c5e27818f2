import { PB_SCRaBackYardInfo } from '#proto';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { DefenseHomeData } from './DefenseHomeData';

enum Operation {
  Info,
  Claim,
}

export class DefenseHomeCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCRaBackYardInfo, this.OnSCRaBackYardInfo)];
  }

  override initCtrl(): void {
    const data = DefenseHomeData.Inst();
    this.remind(Mod.ActivityCombat.Defense, data.DefenseHomeInfo, () => data.GetRemind(), 'info');
  }

  SendInfo(): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DefenseHome, Operation.Info);
  }

  SendClaim(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.DefenseHome, Operation.Claim, seq);
  }

  private OnSCRaBackYardInfo(info: PB_SCRaBackYardInfo): void {
    DefenseHomeData.Inst().SetInfo(info);
  }
}
