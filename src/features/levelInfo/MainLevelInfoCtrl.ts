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

  /** Asks who has cleared a stage, and answers its name. The records of another stage go at once. */
  AskForRecords(stage = MainLevelInfoData.Inst().Stage): string {
    MainLevelInfoData.Inst().setMainLevelInfo(undefined);
    MainFBCtrl.Inst().SendMainFBOperPassInfo(stage);
    return LH.GetLangCfgStrById(mainStageRow(stage)?.barrier_name ?? '');
  }
}
