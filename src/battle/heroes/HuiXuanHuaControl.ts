/*
 * Throws boomerangs that return, with extra throws added by entries that run before the attack.
 * Throws go through fling, which makes them come back. Ordinary, fanned and sideways ones land in
 * OnHitEvent and then GongJiSkillAction, where chances, stun and the kill bonus are settled, while
 * the big one has a simpler handler of its own. Two counters steer this: kept.shootNum picks the
 * attacks that get a big boomerang, and killCount raises the damage as the fight goes on.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { XuanYunBuff } from '../fight/monsterBuffs/holds';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillShootBack } from '../fight/motions/SkillShootBack';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { eachOnce, firstOnce, motion } from './shared/hits';
import { ColumnControl, type Launch } from './shared/PlantControl';

/** The entries that Boomerang Bloom looks up. */
export enum SkillIdType {
  skill1 = 157,
  skill2 = 158,
  skill3 = 159,
  skill4 = 160,
  skill5 = 161,
  skill6 = 162,
  skill7 = 163,
  skill8 = 330,
  skill9 = 364,
  skill10 = 365,
  Skill11 = 429,
}

/** The skill objects of Boomerang Bloom. */
export enum SkillRes {
  huixuanhua3 = 'huixuanhua_3',
}

const Id = SkillIdType;
const RES = { [SkillRes.huixuanhua3]: SkillFuncResUnlock.Create(Id.skill9) };
/** Sizes of every third boomerang, and of those that fly sideways. */
const BIG = 1.5;
/**
 * Also serves as the mark by which OnHitEvent recognises a sideways boomerang, so no other throw
 * may use this size.
 */
const HUGE = 2;
const FAN = 10;

/** Hero 16: boomerangs that go through the whole column, out and back. */
export class HuiXuanHuaControl extends ColumnControl {
  /** In this fight. */
  killCount = 0;
  override attackRange = new HeroAttackRange(0.2, 20);
  override skillFuncRes = RES;
  override kept = { shootNum: 0 };

  override get shootEffectPath(): string {
    // The entry that changes the look also triples the damage in GongJiSkillAction.
    return this.has(Id.skill9) ? this.skillAssetPath(SkillRes.huixuanhua3) : super.shootEffectPath;
  }

  override Init(): void {
    // The handlers for skill1 and skill5 take their numbers from the row passed in, while skill3
    // needs none.
    this.RegisterSkill(SkillPlayType.Before, Id.skill1, (row) => this.SkillAction1(row));
    this.RegisterSkill(SkillPlayType.Before, Id.skill3, () => this.SkillAction3());
    this.RegisterSkill(SkillPlayType.Before, Id.skill5, (row) => this.SkillAction5(row));
  }

  override OnFightStart(): void {
    this.killCount = 0;
  }

  override DefaultSkillAction(): void {
    this.fling(0);
    // Raised once per attack, whatever extra boomerangs the entries add.
    this.kept.shootNum += 1;
    this.sound(AudioTag.huixuanhua);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      // Relies on an exact match of the scale. A change to the node's size in flight would turn a
      // huge boomerang into an ordinary one here.
      this.GongJiSkillAction(monster, event.skillFunc.playNode.scaleX === HUGE);
      // Raised after the damage is dealt, so a hit does not profit from its own kill.
      if (monster.hp < 0) this.killCount += 1;
    });
    this.sound(AudioTag.huixuanhuashouji);
  }

  private fling(turn: number, how?: Launch): void {
    // The spread comes first, so angle and setup here win over those in `how`; a caller's own
    // setup would be dropped. The turn is added to the plant's angle.
    this.shoot({ ...how, angle: this.angleNum + turn, setup: (one) => (motion(one, SkillShootBack).isBack = true) });
  }

  private SkillAction1({ pram2 }: CfgSkillData): void {
    // Holds at counts of 0, 3, 6 and so on, so the first attack after a count of 0 already
    // qualifies.
    if (this.kept.shootNum % 3 !== 0) return;
    // Skill11 replaces the percentage of the row instead of adding to it.
    const percent = this.entry(Id.Skill11)?.pram1 ?? pram2;
    this.fling(0, { size: BIG, onHit: (event) => this.OnBigSkillHit(event, percent) });
  }

  private SkillAction3(): void {
    // At an angle of 90 these fly at 100 and 80, beside the straight one of the normal attack.
    for (const turn of [FAN, -FAN]) this.fling(turn);
  }

  private SkillAction5({ pram1 }: CfgSkillData): void {
    // A single roll decides for the pair, so both sides fly or neither does.
    if (MathHelper.RandomResult(pram1)) for (const turn of [-90, 90]) this.fling(turn, { size: HUGE });
  }

  private OnBigSkillHit(event: SkillColliderEvent, percent: number): void {
    // Bypasses GongJiSkillAction: a big boomerang gets no kill bonus, no stun and no tripling, and
    // its kills do not raise killCount.
    eachOnce(event, (monster) => this.hurt(monster, this.percent(percent)));
  }

  private GongJiSkillAction(monster: MonsterObj, isHuge: boolean): void {
    // The roll is made only for a monster with the ZhongDu buff; others keep the plain 100
    // percent.
    const heavy = monster.HasBuff(MonsterObjBuffType.ZhongDu) ? this.lucky(Id.skill2, this.value(Id.skill8)) : null;
    let damage = this.percent(heavy?.pram2 ?? 100);
    if (isHuge) {
      const huge = this.entry(Id.skill5);
      // A lucky huge hit replaces the value from above, so the two percentages are not combined.
      // The stun has a roll of its own and can come without it.
      if (huge && MathHelper.RandomResult(huge.pram3)) damage = this.percent(huge.pram4);
      const stun = this.lucky(Id.skill7);
      if (stun) monster.AddBuff(XuanYunBuff.CreateData(this.hero, stun.pram2));
    }
    // Added before the tripling, so the bonus is tripled as well. With a base of 100, a hit of 150
    // and a perStep result of 20, the sum is 170, and 510 with skill9.
    damage += (this.baseAttackValue * this.perStep(Id.skill10, this.killCount)) / 100;
    this.hurt(monster, this.has(Id.skill9) ? damage * 3 : damage);
  }
}

registerHeroControl(16, HuiXuanHuaControl);
