/*
 * Slashes around the plant, and on two separate timers puts it to sleep or sends out swords. Run
 * advances both timers, while slashes and swords meet in doDamage, which rolls for a heavy hit and
 * counts kills towards a single lasting bonus. The timers, the kill count and the bonus flag
 * belong to one fight, so OnFightStart has to clear them together.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { H_ShiXueBuff } from '../fight/heroBuffs/boosts';
import { H_SleepBuff } from '../fight/heroBuffs/pauses';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { ZHONG_JI_SCALE } from '../state/BattleConst';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { eachOnce, pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Kung Fu Bean. */
export enum KFDouRes {
  Normal1 = 'kfdou_normal1',
  Normal2 = 'kfdou_normal2',
  Jian = 'kfdou_jian',
  JianTrack = 'kfdou_jian_track',
}

const Id = HeroSkillId.KFDou;
const SLEEP = [Id.Sleep, Id.Skill11, Id.Skill11_A];
const SHORTER_SLEEP = [Id.SleepTime, Id.Skill12, Id.Skill12_A];
const SWORDS = [Id.Sword, Id.Skill13, Id.Skill13_A];
const RES = {
  [KFDouRes.Normal1]: SkillFuncResInit.Create([{ stage: 4, resName: KFDouRes.Normal2 }]),
  [KFDouRes.Jian]: SkillFuncResUnlock.Create(SWORDS),
  [KFDouRes.JianTrack]: SkillFuncResUnlock.Create(Id.TrackSword),
};

/** Hero 28: a slash all around, flying swords, and a nap between. */
export class KFDouControl extends PlantControl {
  /** Seconds since it last slept, and since the last swords. */
  atkTimer = 0;
  jianAtkTimer = 0;
  killCount = 0;
  /** Its kills have brought their bonus in this fight. */
  addedShiXue = false;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  /**
   * If the flag stayed up, doDamage would stop counting kills and the next fight could not earn
   * the bonus.
   */
  override OnFightStart(): void {
    this.atkTimer = 0;
    this.jianAtkTimer = 0;
    this.killCount = 0;
    this.addedShiXue = false;
  }

  override DefaultSkillAction(): void {
    this.launch(KFDouRes.Normal1);
  }

  override Run(dt: number): void {
    const sleep = this.entry(SLEEP);
    // The timer is handed over by object and field name, so the progress stays on the plant
    // between frames. It moves just while a sleep entry is owned.
    if (sleep && reached(this, 'atkTimer', sleep.pram2, dt)) {
      const time = sleep.pram3 - this.stacked(SHORTER_SLEEP);
      // Shortening can use up the whole nap: 3 seconds less 3 gives 0, and then no buff is added.
      if (time > 0) this.hero.AddBuff(H_SleepBuff.CrateData(time));
    }
    const swords = this.entry(SWORDS);
    // Does not depend on the nap above: both can fall due in the same call. With pram2 = 2, two
    // swords leave at once.
    if (swords && reached(this, 'jianAtkTimer', swords.pram1, dt))
      for (let i = 0; i < swords.pram2; i++) this.sendSword(swords);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.doDamage(monster, 1));
    this.sound(AudioTag.kafeidou);
  }

  /**
   * The row is bound into the strike at launch, so a sword in flight keeps the numbers it was sent
   * with, even if a stronger entry is gained meanwhile.
   */
  private sendSword(row: CfgSkillData): void {
    const strike = (monster: MonsterObj): void => this.jianOnHitEvent(monster, row);
    if (this.has(Id.TrackSword)) {
      this.homing(KFDouRes.JianTrack, strike);
      return;
    }
    const angle = MathHelper.GetRandomNum(0, 360);
    this.launch(KFDouRes.Jian, { angle, hp: 1, onHit: (event) => pierce(event, strike) });
  }

  private jianOnHitEvent(monster: MonsterObj, { pram3, pram4 }: CfgSkillData): void {
    // The hold comes before the damage and lasts pram4 plus the stacked extra time. A pram3 of 150
    // then makes a strike of 1.5 times the normal attack.
    monster.AddBuff(JinGuBuff.CrateData(this.hero, pram4 + this.stacked(Id.JinGuTime)));
    this.doDamage(monster, pram3 / 100);
  }

  /** Percent: that it hits a bleeding or rotting monster heavily. */
  private critRate(): number {
    // The extra rate counts for nothing without the base entry.
    return this.has(Id.Critical) ? this.value(Id.Critical) + this.stacked(Id.CriticalRate) : 0;
  }

  private doDamage(monster: MonsterObj, scale: number): void {
    const isWounded = monster.HasBuff(MonsterObjBuffType.LiuXue) || monster.HasBuff(MonsterObjBuffType.FuBai);
    const chance = isWounded ? this.critRate() : 0;
    const isHeavy = chance > 0 && MathHelper.RandomResult(chance);
    // The bonus is added to the heavy scale, not multiplied with it: a value of 50 raises the
    // factor by 0.5.
    const factor = isHeavy ? ZHONG_JI_SCALE + this.value(Id.CriticalDam) / 100 : 1;
    const icon = isHeavy ? BattleHarmShowIconType.zhongji : undefined;
    // A true result from hurt counts as a kill. Once the bonus is given, later kills leave here
    // and are no longer counted.
    if (!this.hurt(monster, this.CalculateAttackValue(0, scale) * factor, icon) || this.addedShiXue) return;
    const row = this.entry(Id.ShiXue);
    // Kills made before the entry is owned never get this far, so they do not count towards pram1.
    if (!row || !reached(this, 'killCount', row.pram1)) return;
    this.hero.AddBuff(H_ShiXueBuff.CrateData(Infinity, row.pram2 / 100));
    this.addedShiXue = true;
  }
}

registerHeroControl(28, KFDouControl);
