import type { CfgSkillData } from '../../core/config/rows';
import { BattleAction } from './BattleAction';
import { SP_SKILL_ID_A } from './BattleConst';
import { OfferType } from './BattleEnums';
import { PauseReason } from './BattlePause';
import { BattleSkillType } from './BattleSkillType';
import { RandomSkillListAction } from './RandomSkillListAction';
import { RunningBattle } from './RunningBattle';

/** The player has picked an entry, or the server has granted that of the free box. */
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
    // The free box's may come late, while three others wait for the player's choice.
    const isPick = offer?.includes(skill) ?? false;
    if (isPick) data.battleInfo.pause.release(PauseReason.Offer);
    data.AddSkill(skill);
    // What the entry itself has put on offer stays.
    if (isPick && data.GetSelectSkillList() === offer) data.SetSelectSkillList();
    if (isPick && RandomSkillListAction.param === OfferType.Level) data.battleInfo.UpLevel();
    // The shuffle fills the board itself when it is done.
    else if (skill.skill_type !== BattleSkillType.DaLuanShunXu) running.battleScene?.board?.MendMapCell();
    this.isDone = true;
    running.GetBattleScene()?.report?.buffId.push(skill.skill_id);
    if (skill.skill_id === SP_SKILL_ID_A) data.battleInfo.SetSpSkill26HeroRate(skill.pram1);
  }
}
