/*
 * Decides once for each attack whether the plant bites or swallows, then treats the chosen
 * monsters one by one. A swallow counts as a meal, and when the allowed number is reached a
 * progress buff goes on the hero; while that buff lasts, IsEat refuses and attacks are plain
 * bites. Some meals also send out a fireball, which has its own damage. eatCount is the only state
 * kept here, and it starts anew with the fight.
 */
import { MonsterType } from '../../core/enums/Battle';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { H_TimeProgressBuff } from '../fight/heroBuffs/H_TimeProgressBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { SkillFuncResInit } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { HeroObjBuffType, MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Bigmouth Bloom. */
export enum SkillRes {
  HuoQiu = 'DaZuiHuaHuoQiu',
}

const Id = HeroSkillId.DaZuiHua;
const SPITS_BURNING = [Id.Skill2, Id.Skill11, Id.Skill11_A];
const DIGESTION = [Id.Skill5, Id.Skill12, Id.Skill12_A];
const MORE_EATS = [Id.Skill7, Id.Skill13, Id.Skill13_A];
const MOUTHFUL = [Id.Skill10, Id.Skill14, Id.Skill14_A];
const RES = { [SkillRes.HuoQiu]: SkillFuncResInit.Create() };

/** Hero 43: bites whoever is near, and may swallow all but a boss. Then it has to digest. */
export class DaZuiHuaControl extends PlantControl {
  readonly defaultEatCount = 1;
  /** Seconds of digestion. */
  readonly defaultEatCD = 3;
  /** Meals since it last digested. */
  eatCount = 0;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  /**
   * Meals before digestion starts: 1 by default, and with 1 and 2 from the entries 4.
   */
  get canEatCount(): number {
    return this.defaultEatCount + this.value(Id.Skill3) + this.value(MORE_EATS);
  }

  /**
   * The entries take seconds off, so 3 with two reductions of 1 leaves 1. The result may fall to
   * zero or below, and then no digestion buff is given.
   */
  get eatCD(): number {
    return this.defaultEatCD - this.stacked(DIGESTION) - this.stacked(Id.Skill8);
  }

  override OnFightStart(): void {
    this.eatCount = 0;
  }

  override DefaultSkillAction(): void {
    this.PlayNormalSkill();
  }

  private PlayNormalSkill(): void {
    const near = this.GetRoundMonsters(1, this.here);
    if (near.length === 0) return;
    // Rolled once for the whole attack. A mouthful of three is swallowed to the end even if its
    // first monster starts the digestion.
    const eats = this.IsEat();
    // Only a swallow can take several; a bite, or a failed roll, takes 1. If fewer are near, slice
    // gives just those.
    const count = (eats ? this.lucky(MOUTHFUL)?.pram2 : undefined) ?? 1;
    for (const monster of near.slice(0, count)) {
      splash(SceneEffectConfig.DaZuiHuaGongJi, monster);
      this.OnHitMonster(monster, eats);
    }
    this.sound(AudioTag.dazuihua);
  }

  private IsEat(): boolean {
    // The buff is asked first, so no chance is rolled during digestion.
    return !this.hero.HasBuff(HeroObjBuffType.TimeProgress) && this.lucky(Id.Skill1, this.value(Id.Skill4)) !== null;
  }

  private OnHitMonster(monster: MonsterObj, eats: boolean): void {
    if (!eats) {
      this.hurt(monster, this.CalculateAttackValue());
      return;
    }
    // This comes before the boss test, so a boss uses up a meal too. reached also has to stand
    // before the eatCD test: the meal is then counted even when digestion takes no time.
    if (reached(this, 'eatCount', this.canEatCount) && this.eatCD > 0)
      this.hero.AddBuff(H_TimeProgressBuff.Create(this.eatCD));
    if (monster.data.monster_type === MonsterType.Boss) {
      this.hurt(monster, this.percent(this.entry(DIGESTION)?.pram2 ?? 100));
      return;
    }
    // Buffs are read before the monster is swallowed. When both reasons hold, there is still one
    // fireball.
    const isSpicy = this.has(SPITS_BURNING) && monster.HasBuff(MonsterObjBuffType.ZhuoShao);
    if (isSpicy || (this.has(Id.Skill9) && monster.IsBuffed())) this.PlayHuoQiu();
    monster.ZhanSha(this.hero);
  }

  private PlayHuoQiu(): void {
    this.sweep(SkillRes.HuoQiu, {}, (monster) => this.OnHuoQiuEvent(monster));
  }

  private OnHuoQiuEvent(monster: MonsterObj): void {
    // The fireball isn't told which reason sent it: its damage depends on the entries held, not on
    // the monster that was eaten.
    this.hurt(monster, this.percent(this.value([...SPITS_BURNING, Id.Skill9])));
  }
}

registerHeroControl(43, DaZuiHuaControl);
