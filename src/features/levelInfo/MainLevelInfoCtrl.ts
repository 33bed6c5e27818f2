import { PB_MainFBPassInfo } from '#proto';
import { mainStageRow } from '../../core/model/mainStages';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { LH } from '../../core/text/LH';
import { MainFBCtrl } from '../mainline/MainFBCtrl';
import { MainLevelInfoData } from './MainLevelInfoData';

export class MainLevelInfoCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_MainFBPassInfo, (info) => MainLevelInfoData.Inst().setMainLevelInfo(info))];
  }

  /** Asks who has cleared the stage that is shown, and answers its name. Those of another stage go at once. */
  AskForRecords(): string {
    const data = MainLevelInfoData.Inst();
    data.setMainLevelInfo(undefined);
    MainFBCtrl.Inst().SendMainFBOperPassInfo(data.Stage);
    return LH.GetLangCfgStrById(mainStageRow(data.Stage)?.barrier_name ?? '');
  }
}
