/*
 * Fires coconuts along the hero's column, and backwards or sideways through the skills that Init
 * registers; all of them go through fire, so they share the same number of hits and the same way
 * back. OnHitEvent counts the hits on the coconut itself and passes that number on to the damage,
 * which also grows with distance, burning, wounds and the hero's copies. A kill may speed up the
 * hero's attacks for a while.
 */
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillShootBack } from '../fight/motions/SkillShootBack';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { stepsLost } from './shared/counts';
import { motion, pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The entries that Coco Fortress looks up. */
export enum SkillIdType {
  skill1 = 87,
  skill2 = 88,
  skill3 = 89,
  skill4 = 90,
  skill5 = 91,
  skill6 = 92,
  skill7 = 93,
  skill8 = 344,
  skill9 = 345,
  Skill10 = 419,
  Skill11 = 521,
}

const Id = SkillIdType;
/** At this distance the bonus for distance is whole. */
const FAR = 1500;
/** For `GetHeroCount`: seedlings too. */
const EVERY_STAGE = -1;

/** Hero 6: coconuts along its column that go through some monsters, and may fly back. */
export class YeZiBaoLeiControl extends ColumnControl {
  override attackRange = new HeroAttackRange(0.2, 20);

  /** So many monsters a coconut hits. */
  get skillHp(): number {
    return 2 + this.stacked(Id.Skill11);
  }

  get skillIsBack(): boolean {
    return this.has(Id.skill7);
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.skill1, () => this.SkillAction1());
    this.RegisterSkill(SkillPlayType.Before, Id.Skill10, () => this.SkillAction10());
  }

  override DefaultSkillAction(): void {
    this.fire(this.angleNum);
    this.sound(AudioTag.YeZiGongJi);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const coconut = motion(event.skillFunc, SkillShootBack);
    pierce(event, (monster) => {
      // The count lives on the coconut's own motion, so several in flight do not mix. The first
      // monster is passed 0 and the second 1, from which perStep works out the skill5 bonus.
      const hitsBefore = coconut.touNum++;
      if (this.GongJiSkillAction(monster, hitsBefore)) this.JiShaJiaSkillAction();
    });
    this.sound(AudioTag.YeZiBaoZha);
  }

  private SkillAction1(): void {
    this.fire(this.angleNum + 180);
  }

  /** All four directions. */
  private SkillAction10(): void {
    // With skill1 the backward coconut already comes from that skill's own registration, and a
    // second one would fly on top of it.
    if (!this.has(Id.skill1)) this.SkillAction1();
    this.fire(90);
    this.fire(270);
  }

  private fire(angle: number): void {
    this.shoot({ angle, hp: this.skillHp, setup: (one) => (motion(one, SkillShootBack).isBack = this.skillIsBack) });
  }

  /** True when it kills. */
  private GongJiSkillAction(monster: MonsterObj, hitsBefore: number): boolean {
    // At 750 away in y, half of FAR, a skill3 value of 40 gives 100 + 0.5 * 40 = 120.
    let percent = 100 + (Math.abs(monster.worldPosition.y - this.here.y) / FAR) * this.value(Id.skill3);
    // The entry states the whole percentage, so 150 adds 50. The has check keeps the 100 from
    // being taken off when there is no entry.
    if (this.has(Id.skill2) && monster.HasBuff(MonsterObjBuffType.ZhuoShao)) percent += this.value(Id.skill2) - 100;
    const wounded = this.entry(Id.skill9);
    if (wounded) percent += stepsLost(monster, wounded.pram1) * wounded.pram2;
    const pieces = this.has(Id.skill8) ? this.scene.GetHeroCount(this.heroData.hero_id, EVERY_STAGE) : 0;
    const extra = this.perStep(Id.skill5, hitsBefore) + this.perStep(Id.skill8, pieces);
    return this.hurt(monster, this.CalculateAttackValue(extra / 100, percent / 100));
  }

  private JiShaJiaSkillAction(): void {
    const haste = this.entry(Id.skill4);
    // The value of skill6 only lengthens this haste, so it has no effect here without skill4.
    if (haste) this.AddAttackSpeedFor(haste.pram1 / 100, haste.pram2 + this.value(Id.skill6));
  }
}

registerHeroControl(6, YeZiBaoLeiControl);
