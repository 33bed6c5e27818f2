/*
 * Connects the main line and the daily challenge to the server and to the battle. Incoming
 * messages are stored in MainFBData, and requests about the main line share one message made of a
 * type and a list of numbers. At start-up it also fills in callbacks on BattleOutside, through
 * which the battle can reset the chosen stage, ask for a revival or get the setup of a challenge.
 */
import { PB_DailyChallengeFetch, PB_DailyChallengeInfo, PB_MainFBInfo, PB_MainFBOper } from '#proto';
import { BattleOutside } from '../../battle/state/outside';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl, on } from '../../core/net/BaseCtrl';
import { Supplies } from '../../ui/widget/currency/Supplies';
import { MainFBReqType } from './MainFBConfig';
import { MainFBData, type MissionSlot } from './MainFBData';

/** The main line and the daily challenge. Every answer is a message that stands for itself. */
export class MainFBCtrl extends BaseCtrl {
  override MsgCfg() {
    return [
      on(PB_MainFBInfo, this.onInfo),
      on(PB_DailyChallengeInfo, (info) => MainFBData.Inst().SetDailyChallengeInfo(info)),
    ];
  }

  override initCtrl(): void {
    const data = MainFBData.Inst();
    this.remind(Mod.ActivityCombat.EverydayFB, data.FlushData, () => data.GetAllRed());
    const battle = BattleOutside.Inst();
    battle.ShowNewestStage = () => {
      // With -1 nothing is chosen, and MainViewTask picks the stage anew the next time it draws.
      data.SelId = -1;
    };
    battle.Relive = () => this.SendMainFBOperRelive();
    battle.Challenge = (stage) => {
      // Not today's: the battle may be taken up again after midnight.
      const boss = data.GetDailyChallengeBoss(stage);
      // A stage that belongs to no challenge boss yields undefined instead of a setup.
      if (!boss) return undefined;
      const rules = [boss.rule_id1, boss.rule_id2];
      return {
        heroes: data.GetDailyChallengeHeroList(boss).map((hero) => hero.ToBattleInfo()),
        rules: rules.flatMap((id) => data.CfgDailyChallengeDataChallengesRuleInfo(id) ?? []),
      };
    };
  }

  SendMainFBOper(operType: MainFBReqType, operParam: number[] = []): void {
    this.SendToServer(PB_MainFBOper.create({ operType, operParam }));
  }

  SendMainFBOperInfo(stage: number): void {
    this.SendMainFBOper(MainFBReqType.info, [stage]);
  }

  SendMainFBOperFetchBox(seq: number): void {
    this.SendMainFBOper(MainFBReqType.fetch_box, [seq]);
  }

  SendMainFBOperFetchTimeInfo(): void {
    this.SendMainFBOper(MainFBReqType.fetch_time_info);
  }

  SendMainFBOperFetchTime(): void {
    this.SendMainFBOper(MainFBReqType.fetch_time);
  }

  SendMainFBOperFetchQuickInfo(): void {
    this.SendMainFBOper(MainFBReqType.fetch_quick_info);
  }

  SendMainFBOperFetchQuick(): void {
    this.SendMainFBOper(MainFBReqType.fetch_quick);
  }

  SendMainFBOperEnergyBuy(): void {
    this.SendMainFBOper(MainFBReqType.energy_buy);
  }

  SendMainFBOperRelive(): void {
    this.SendMainFBOper(MainFBReqType.relive);
  }

  SendMainFBOperPassInfo(stage: number): void {
    this.SendMainFBOper(MainFBReqType.pass_info, [stage]);
  }

  SendMainFBOperRankInfo(from: number): void {
    this.SendMainFBOper(MainFBReqType.rank_info, [from]);
  }

  /**
   * Slots count from 1, so the first mission is sent as 1, not 0.
   */
  SendDailyChallengeFetch(missionIndex: MissionSlot): void {
    this.SendToServer(PB_DailyChallengeFetch.create({ missionIndex }));
  }

  private onInfo(info: PB_MainFBInfo): void {
    // The count is set before SetMainFBInfo flips its flag, so that whoever redraws on that flag
    // already finds the new number here.
    Supplies.Inst().bought.energy = info.energyBuyCount;
    MainFBData.Inst().SetMainFBInfo(info);
  }
}
