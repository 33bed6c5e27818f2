/*
 * Connects the daily dungeons and the zombie rush with the server, the red dots and the rest of
 * the game. Messages are stored in ActivityCombatData, whose flags in turn make the registered red
 * dots count again. Requests for the dungeons share one message, while the rush's boxes are
 * claimed through the activity controller.
 */
import { PB_DailyFBInfo, PB_DailyFBOper, PB_SCZombieGoGoGoInfo } from '#proto';
import { BattleOutside } from '../../battle/state/outside';
import { careFor } from '../../core/base/SMDHandle';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { DailyReqType, SceneType } from '../../core/enums/Battle';
import { ClaimOp } from '../../core/enums/EventOps';
import { Arrival } from '../../core/login/Arrival';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { RoleData } from '../../core/model/RoleData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { RemindCtrl } from '../../core/remind/RemindCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { ActivityCombatData } from './ActivityCombatData';

export class ActivityCombatCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_DailyFBInfo, (info) => ActivityCombatData.Inst().onDailyFBInfo(info)),
      on(PB_SCZombieGoGoGoInfo, (info) => ActivityCombatData.Inst().onZombieInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = ActivityCombatData.Inst();
    const { FlushData } = data;
    const counts = RemindCtrl.Inst();
    // A change within this group flips FlushIsRemindShow, one of the flags on which the tab's own
    // dot is counted again.
    counts.RegisterGroup(Mod.ActivityCombat, () => data.FlushRedPoint());
    counts.RegisterGroup(Mod.ZombieRushPass, () => data.ZombieRedChange());
    this.remind(Mod.ActivityCombat.Zombie, FlushData, () => data.GetZombieRed(), 'FlushZombieInfo');
    this.remind(Mod.ActivityCombat.View, FlushData, () => data.GetAllRed(), 'FlushZombieInfo', 'FlushIsRemindShow');
    // A cleared stage may have opened the tab.
    careFor(this.handleCollector, RoleData.Inst().FlushData, () => data.FlushRedPoint(), 'FlushRoleInfo');
    BattleOutside.Inst().DailyWeakness = () => data.ZombieInfo?.dailyWeakness ?? 0;
    // Tells the caller whether the notice was opened. The day is not marked as seen here; that is
    // left to ClearFirstZombieLogTips.
    Arrival.Inst().RushNotice = () => {
      const isDue = data.GetZombieTipOpen();
      if (isDue) Views.Inst().OpenView('ZombieLogTipsView');
      return isDue;
    };
  }

  SendDailyReq(operType: DailyReqType, param: number[] = []): void {
    this.SendToServer(PB_DailyFBOper.create({ operType, param }));
  }

  /** Sweeps a level of a dungeon. */
  SendGrowPassReward(scene: SceneType, level: number, count: number): void {
    // The order of the parameters is fixed. It takes a SceneType, so a DungeonType must first go
    // through sceneOf.
    this.SendDailyReq(DailyReqType.OPER_TYPE_SWEEP, [scene, level, count]);
  }

  /** Claims a box of the zombie rush. */
  SendMission(seq: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.ZombieGoGoGo, ClaimOp.Claim, seq);
  }
}
