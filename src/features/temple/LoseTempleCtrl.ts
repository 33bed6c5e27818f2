import { PB_SCLostTempleInfo, PB_SCLostTempleMissionInfo, PB_SCLostTempleShopInfo } from '#proto';
import { BattleOutside } from '../../battle/state/outside';
import { CommonEvent } from '../../core/base/CommonEvent';
import { EventCtrl } from '../../core/base/EventCtrl';
import { SMDTriggerNotify } from '../../core/base/SmartData';
import { careFor } from '../../core/base/SMDHandle';
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { BagData } from '../../core/model/BagData';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { ActivityCtrl } from '../activity/ActivityCtrl';
import { LoseTempleData } from './LoseTempleData';
import { LostReqType } from './templeRules';

/** Every choice of the player in the temple is one operation of the activities' request. */
export class LoseTempleCtrl extends BaseCtrl {
  override MsgCfg() {
    const data = LoseTempleData.Inst();
    return [
      on(PB_SCLostTempleInfo, (info) => data.setLoseTempleInfo(info)),
      on(PB_SCLostTempleShopInfo, (info) => data.setLoseTempleShopInfo(info)),
      on(PB_SCLostTempleMissionInfo, (info) => data.setLoseTempleTaskInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = LoseTempleData.Inst();
    this.remind(Mod.LoseTemple.Achievement, data.FlushData, () => data.AchievementAllRed(), 'FlushTaskInfo');
    // The quests' points lie in the bag.
    const recount = (): void => SMDTriggerNotify(data.FlushData, 'FlushTaskInfo');
    careFor(this.handleCollector, BagData.Inst().BagItemData, recount, 'OtherChange');
    // The question for the next storey may have been lost, and given up.
    EventCtrl.Inst().on(CommonEvent.NET_HTTP_RESUCCESS, () => {
      if (Views.Inst().IsOpen('LoseTempleView')) this.CheckNextStorey();
    });
    const battles = BattleOutside.Inst();
    battles.TempleHeroes = () => data.GetInBattleHeroInfos();
    battles.TempleRelics = () => data.GetRemainsSkillList();
  }

  /** Goes up if the storey is done and is not the last. The map asks with every redraw; that is one request. */
  CheckNextStorey(): void {
    const data = LoseTempleData.Inst();
    if (data.isStoreyDone && !data.IsMaxStorey()) this.SendLoseNextStorey();
  }

  SendLoseInfo(): void {
    this.send(LostReqType.INFO);
  }

  SendLoseTempleShopInfo(): void {
    this.send(LostReqType.TEMPLE_SHOP_INFO);
  }

  SendLoseNextStorey(): void {
    this.send(LostReqType.NEXT_STOREY);
  }

  SendLoseStart(difficulty: number): void {
    LoseTempleData.Inst().difficulty = difficulty;
    this.send(LostReqType.START, difficulty);
  }

  SendLoseTempleShopBuy(seq: number, count = 1): void {
    this.send(LostReqType.TEMPLE_SHOP_BUY, seq, count);
  }

  SendLoseMove(block: number): void {
    this.send(LostReqType.MOVE, block);
  }

  SendLoseMysteriousShop(shopIndex: number, position: number): void {
    this.send(LostReqType.MYSTERIOUS_SHOP, shopIndex, position);
  }

  SendLoseSelectRemains(position: number): void {
    this.send(LostReqType.SELECT_REMAINS, position);
  }

  SendLoseSelectBonfire(choice: number): void {
    this.send(LostReqType.SELECT_BONFIRE, choice);
  }

  /** With the hero that the player sees there, no other one is hired. */
  SendLoseSelectPubHero(position: number, heroId = 0): void {
    this.send(LostReqType.SELECT_PUB_HERO, position, heroId);
  }

  SendLoseOpenEndBox(): void {
    this.send(LostReqType.OPEN_END_BOX);
  }

  /** Hero 0 empties the slot. */
  SendLoseSetFight(slot: number, heroId: number): void {
    this.send(LostReqType.SET_FIGHT, slot, heroId);
  }

  SendLoseMission(seq: number): void {
    this.send(LostReqType.MISSION, seq);
  }

  SendLoseMissionReward(seq: number): void {
    this.send(LostReqType.MISSION_REWARD, seq);
  }

  SendLoseEnergyConsume(heroId: number): void {
    this.send(LostReqType.ENERGY_CONSUME, heroId);
  }

  /** The map has opened. */
  Enter(): void {
    const data = LoseTempleData.Inst();
    data.RoleAnim = false;
    // Starting a run is what puts heroes into its line-up.
    const isAtGate = data.Storey <= 1 && (data.Info?.nowLine ?? 1) <= 1;
    if (isAtGate && !data.GetInBattleHeros().some(Boolean)) this.SendLoseStart(1);
    else this.CheckNextStorey();
  }

  private send(operation: LostReqType, first?: number, second?: number): void {
    ActivityCtrl.Inst().SendAngelReq(ACTIVITY_TYPE.LoseTemple, operation, first, second);
  }
}
