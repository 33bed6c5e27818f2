import type { CfgSkillData } from '../../core/config/rows';
import { BattleAction } from './BattleAction';
import { SP_SKILL_ID_A } from './BattleConst';
import { OfferType } from './BattleEnums';
import { PauseReason } from './BattlePause';
import { BattleSkillType } from './BattleSkillType';
import { RandomSkillListAction } from './RandomSkillListAction';
import { RunningBattle } from './RunningBattle';

/** The player has picked an entry. */
export class SelectSkillAction extends BattleAction {
  private constructor(readonly data: { skill: CfgSkillData }) {
    super();
  }

  static Create(skill: CfgSkillData): SelectSkillAction {
    return new SelectSkillAction({ skill });
  }

  override Execute(): void {
    const { skill } = this.data;
    const running = RunningBattle.Inst();
    const { data } = running;
    const offer = data.GetSelectSkillList();
    data.battleInfo.pause.release(PauseReason.Offer);
    data.AddSkill(skill);
    // What the entry itself has put on offer stays.
    if (data.GetSelectSkillList() === offer) data.SetSelectSkillList();
    // The entry of the free box is picked without an offer, whatever the last one was for.
    if (offer?.length && RandomSkillListAction.param === OfferType.Level) data.battleInfo.UpLevel();
    // The shuffle fills the board itself when it is done.
    else if (skill.skill_type !== BattleSkillType.DaLuanShunXu) running.battleScene?.board?.MendMapCell();
    this.isDone = true;
    running.GetBattleScene()?.report?.buffId.push(skill.skill_id);
    if (skill.skill_id === SP_SKILL_ID_A) data.battleInfo.SetSpSkill26HeroRate(skill.pram1);
  }
}
