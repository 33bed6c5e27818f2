/*
 * Connects the gene quests to the server: incoming info goes to the data class, whose flag then
 * drives the reminder and the views.
 */
import { PB_SCGeneTaskInfo } from '#proto';
import { HeroReqType } from '../../../core/enums/Heroes';
import { Mod } from '../../../core/mod/Mod';
import { HeroCtrl } from '../../../core/model/HeroCtrl';
import { BaseCtrl, on } from '../../../core/net/BaseCtrl';
import { ActivityData } from '../../activity/ActivityData';
import { GeneTaskData } from './GeneTaskData';

export class GeneTaskCtrl extends BaseCtrl {
  override MsgCfg() {
    return [on(PB_SCGeneTaskInfo, (info) => GeneTaskData.Inst().OnGeneTaskInfo(info))];
  }

  override initCtrl(): void {
    const data = GeneTaskData.Inst();
    this.remind(Mod.GeneTask.View, data.FlushData, () => data.GetTaskRed(), 'FlushInfo');
    // Registers the quests under the same key as the reminder, with the test that decides whether
    // they are offered.
    ActivityData.Inst().Register(Mod.GeneTask.View, () => data.GetIsActiveOver(), data.FlushData);
  }

  SendGeneTask(seq: number): void {
    // Claims travel as a hero request, with the quest's `seq` as the only parameter.
    HeroCtrl.Inst().SendHeroReq(HeroReqType.HERO_GENE_TASK, [seq]);
  }
}
