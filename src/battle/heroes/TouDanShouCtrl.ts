/*
 * Throws volleys along a column, each a fan of shots that can go through several monsters. The
 * attack merely schedules the volleys; throwVolley reads angle, number and piercing when its
 * moment comes. Hits return to OnHitEvent, which may start bleeding on stunned monsters, deals the
 * damage and, after a kill, may speed up the attacks for a while.
 */
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { inRow } from './shared/counts';
import { pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The thrower's skill entries. */
export enum SkillIdType {
  Skill1 = 41,
  Skill2,
  Skill3,
  Skill4,
  Skill5,
  Skill6,
  Skill7,
  Skill8 = 334,
  Skill9,
  Skill10 = 414,
}

const Id = SkillIdType;
/**
 * Read as one skill, whichever of the two ids is held.
 */
const MORE_BEANS = [Id.Skill1, Id.Skill9];
const PIERCING = [Id.Skill2, Id.Skill8];
/** Seconds between two volleys of one attack. */
const VOLLEY_EVERY = 0.1;
/** Degrees between two shots of a volley. */
const SPREAD = 10;

/** Throws volleys up and down its column. It also stands in for plants that have no control of their own. */
export class TouDanShouCtrl extends ColumnControl {
  override attackRange = new HeroAttackRange(0.3, 20);

  override DefaultSkillAction(): void {
    // Without the entry the value of 0 falls back to one volley. A value of 3 throws at 0, 0.1 and
    // 0.2 seconds.
    const volleys = this.value(Id.Skill5) || 1;
    for (let k = 0; k < volleys; k++) this.after(VOLLEY_EVERY * k, () => this.throwVolley());
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      // Done before the damage, while the monster has not yet died of this shot.
      this.bleedStunned(monster);
      splash(SceneEffectConfig.HitBean, monster);
      const hasKilled = this.hurt(monster, this.attackValue);
      this.sound(AudioTag.TouDanShouJiZhong);
      // The haste needs a kill by this very hit. 20 in the row is passed on as 0.2.
      const faster = hasKilled ? this.entry(Id.Skill7) : null;
      if (faster) this.AddAttackSpeedFor(faster.pram1 / 100, faster.pram2);
    });
  }

  private throwVolley(): void {
    // The value is the total of shots, not an addition. A piercing value of 2 gives each of them 3
    // hp.
    for (const offset of inRow(this.value(MORE_BEANS) || 1, SPREAD))
      this.shoot({ angle: this.angleNum + offset, hp: 1 + this.value(PIERCING) });
  }

  private bleedStunned(monster: MonsterObj): void {
    const row = this.entry(Id.Skill3);
    const { hero } = this;
    if (!row || !monster.HasBuff(MonsterObjBuffType.XuanYun)) return;
    // One bleeding from this hero at a time. That of another hero does not stand in the way.
    if (monster.GetBuffCountByHero(MonsterObjBuffType.LiuXue, hero) > 0) return;
    // The value of Skill10 replaces the percentage in the row and is not added to it.
    const p1 = this.percent(this.value(Id.Skill10) || row.pram2);
    monster.AddBuff({ buffType: MonsterObjBuffType.LiuXue, hero, time: row.pram1, p1 });
  }
}

registerHeroControl(1, TouDanShouCtrl);
