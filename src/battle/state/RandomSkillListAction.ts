/*
 * Puts skill entries on offer by holding the battle's pause, noting the reason and handing the
 * list to the battle data. `SelectSkillAction` later releases the pause and reads the noted reason
 * to decide whether the pick ends in a level-up.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { only } from '../../engine/World';
import { BattleAction } from './BattleAction';
import { OfferType } from './BattleEnums';
import { PauseReason } from './BattlePause';
import { RunningBattle } from './RunningBattle';

class LastOffer {
  type: OfferType | undefined;
}

/** Offers skill entries; the battle waits until one is picked. */
export class RandomSkillListAction extends BattleAction {
  private constructor(readonly data: { skill_list: CfgSkillData[]; type: OfferType }) {
    super();
  }

  static Create(skill_list: CfgSkillData[], type = OfferType.Box): RandomSkillListAction {
    return new RandomSkillListAction({ skill_list, type });
  }

  /** Why the offer that was shown last was made. */
  static get param(): OfferType | undefined {
    return only(LastOffer).type;
  }

  override Execute(): void {
    const { skill_list, type } = this.data;
    // An empty list must not hold the pause, as no pick could release it.
    if (skill_list.length > 0) {
      const { data } = RunningBattle.Inst();
      data.battleInfo.pause.hold(PauseReason.Offer);
      only(LastOffer).type = type;
      data.SetSelectSkillList(skill_list);
    }
    // Done at once even while the offer is open: the pause does the waiting.
    this.isDone = true;
  }
}
