/*
 * Swings blades round the plant and, apart from its attacks, lets loose a whirlwind on a timer.
 * Every attack works out the blades' size and the matching range afresh before it shoots them.
 * Their hits arrive in OnHitEvent, which picks an execution, a blow of five times the strength or
 * a plain one. Run drives the whirlwind, whose damage goes through a callback of its own and knows
 * none of these special cases.
 */
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillRotate } from '../fight/motions/SkillRotate';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { around, DUE, reached } from './shared/counts';
import { eachOnce, motion } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** Its skill entries. */
export enum ShiLaiMuCtrlSkillIdType {
  addJian = 72,
  fangda,
  zansha = 75,
  addRound,
  Wubeishanghai = 79,
  skill8 = 340,
  skill9,
  Skill10 = 417,
}

/** Raises the share of health below which it executes. */
const HIGHER_SHARE = 78;

enum SkillRes {
  /** A whirlwind of blades. */
  JianRenXuanFeng = 'JianRenXuanFeng',
}

const { addJian, fangda, zansha, addRound, Wubeishanghai, skill8, skill9, Skill10 } = ShiLaiMuCtrlSkillIdType;
const RES = { [SkillRes.JianRenXuanFeng]: SkillFuncResUnlock.Create(skill9) };
/** Diameter of its range in cells, with blades of the plain size. */
const REACH = 3;

/** Hero 4: swings a ring of blades around itself. */
export class ShiLaiMuCtrl extends PlantControl {
  /** Seconds since the last whirlwind. */
  whirlTime = DUE;
  override attackRange = new HeroAttackRange(0, 0, REACH);
  override skillFuncRes = RES;

  override OnFightStart(): void {
    // An entry held from the start makes the first whirlwind wait out its interval from 0. Without
    // the entry the timer stays at DUE.
    this.whirlTime = this.has(skill9) ? 0 : DUE;
    this.reachOut();
  }

  override DefaultSkillAction(): void {
    // Worked out again at each swing, so an entry gained during the fight shows in range and
    // blades together.
    const size = this.reachOut();
    const turns = this.has(addRound) ? 2 : 1;
    // One turn is 360 degrees, two are 720. The void operator drops the assigned number, as the
    // callback promises no result.
    const setup = (blade: SkillFunc): void => void (motion(blade, SkillRotate).rotationValue = 360 * turns);
    // The two sources do not add up, the larger count wins: addJian of 2 makes 3 blades, while
    // skill8 of 4 is already the total and makes 4.
    const blades = Math.max(1 + this.value(addJian), this.value(skill8));
    for (const angle of around(blades)) this.shoot({ angle, size, setup });
  }

  override Run(dt: number): void {
    if (reached(this, 'whirlTime', this.entry(skill9)?.pram1, dt)) this.whirl();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => {
      splash(SceneEffectConfig.HitBlade, monster);
      // Execution is tested first, so a monster that qualifies for it is not rolled for the heavy
      // blow as well.
      if (this.finishes(monster)) monster.ZhanSha(this.hero);
      else this.hurt(monster, this.CalculateAttackValue(0, this.hitsHard(monster) ? 5 : 1));
    });
    // Outside the loop: one sound for the event, however many monsters it holds.
    this.sound(AudioTag.ShiLaiMuJiZhong);
  }

  /** Larger blades reach further; answers their size. */
  private reachOut(): number {
    // The larger percentage counts, not the sum: 30 and 50 give a size of 1.5 and thus a range of
    // 4.5.
    const size = 1 + Math.max(this.value(fangda), this.value(Skill10)) / 100;
    // Set from the plain reach rather than multiplied onto the present radius, or it would grow
    // with each attack.
    this.attackRange.r = REACH * size;
    return size;
  }

  /** It takes stunned monsters that have little health left. */
  private finishes(monster: MonsterObj): boolean {
    const row = monster.HasBuff(MonsterObjBuffType.XuanYun) ? this.entry(zansha) : null;
    // The higher share replaces that of the row: with 20 in the row and a value of 30, the limit
    // is 0.3 of full health, not 0.5.
    return row !== null && monster.hpProgress < (this.value(HIGHER_SHARE) || row.pram1) / 100;
  }

  /** It may hit weak monsters five times as hard. */
  private hitsHard(monster: MonsterObj): boolean {
    // The health test stands first, so no number is drawn for a monster above the limit. The
    // chance itself comes from skillBuff, not from the entry.
    return (
      monster.hpProgress < this.value(Wubeishanghai) / 100 &&
      this.skillBuff.otherValue > MathHelper.GetRandomNum(1, 100)
    );
  }

  private whirl(): void {
    this.sweep(SkillRes.JianRenXuanFeng, {}, (monster) =>
      this.hurt(monster, this.percent(this.entry(skill9)?.pram2 ?? 0)),
    );
  }
}

registerHeroControl(4, ShiLaiMuCtrl);
