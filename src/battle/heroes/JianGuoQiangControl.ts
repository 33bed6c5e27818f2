import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillShootBig } from '../fight/motions/SkillShootBig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { firstOnce, motion } from './shared/hits';
import { ColumnControl, type Launch } from './shared/PlantControl';

/** The entries that Rolling Nut looks up. */
export enum SkillIdType {
  skill1 = 192,
  skill2 = 193,
  skill3 = 194,
  skill4 = 195,
  skill5 = 196,
  skill6 = 197,
  skill7 = 198,
  skill8 = 374,
  skill9 = 375,
  Skill10 = 434,
}

const Id = SkillIdType;
/** Pixels in which a nut grows by its own size: plainly, and twice as fast. */
const GROWTH = { plain: 1500, fast: 750 };
/** Seconds until the second nut. */
const SECOND = 0.2;

/** Hero 21: a nut that rolls through the whole column, and may grow on its way. */
export class JianGuoQiangControl extends ColumnControl {
  override attackRange = new HeroAttackRange(0.2, 20);

  override DefaultSkillAction(): void {
    const growth = { isBig: this.has(Id.skill1), bigVal: this.has(Id.skill6) ? GROWTH.fast : GROWTH.plain };
    const nut: Launch = { angle: this.angleNum, setup: (skill) => Object.assign(motion(skill, SkillShootBig), growth) };
    this.shoot(nut);
    this.sound(AudioTag.jianguo);
    if (this.has(Id.skill8)) this.after(SECOND, () => this.shoot(nut));
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => this.GongJiSkillAction(monster, motion(event.skillFunc, SkillShootBig)));
    this.sound(AudioTag.jianguoshouji);
  }

  private GongJiSkillAction(monster: MonsterObj, nut: SkillShootBig): void {
    let percent = this.has(Id.skill5) ? nut.bigScale * 100 : 100;
    if (monster.IsBuffed()) percent += this.value(Id.skill9);
    if (monster.HasBuff(MonsterObjBuffType.JinGu))
      percent += this.has(Id.Skill10) ? this.value(Id.Skill10) - 100 : this.value(Id.skill2);
    this.hurt(monster, this.percent(percent));
  }
}

registerHeroControl(21, JianGuoQiangControl);
