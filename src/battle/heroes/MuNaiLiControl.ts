/*
 * Fires a series of bandage shots that damage and rot what they touch, and keeps at most one
 * cursed patch on the ground beside them. OnHitEvent first tries to finish a weak monster and only
 * otherwise deals damage and adds rot. Shots and patch share GetTotalAttackValue, so the bonus
 * against poisoned monsters holds for both. The patch is launched from the Before phase and
 * guarded by the held skill.
 */
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { FuBaiBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce, HeldSkill } from './shared/hits';
import { type Launch, PlantControl } from './shared/PlantControl';

/** The skill objects of Mummy Pear, beside the shot that its row names. */
export enum MuNaiLiRes {
  ZuZou = 'munaili_zuzou',
}

const Id = HeroSkillId.MuNaiLi;
const RES = { [MuNaiLiRes.ZuZou]: SkillFuncResUnlock.Create(Id.ZuZou) };
/** Seconds between two shots of an attack. */
const REPEAT = 0.4;

/** Hero 12: unrolls bandages a short way up its column; whom they touch rots. */
export class MuNaiLiControl extends PlantControl {
  override attackRange = new HeroAttackRange(0.5, 2, undefined, 0.5, 0);
  override skillFuncRes = RES;
  /** Its one cursed patch. */
  private readonly zuzhou = new HeldSkill();

  get playCount(): number {
    // Skill8 takes precedence: when it is there, its pram1 is the count and LianXU is not asked.
    // Otherwise the count is 2 with LianXU and 1 without.
    return this.entry(Id.Skill8)?.pram1 ?? (this.has(Id.LianXU) ? 2 : 1);
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.ZuZou, () => this.PlayZuZhou());
  }

  override DefaultSkillAction(): void {
    this.LianXuPlay(this.playCount);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => {
      // hpProgress is compared as a fraction, so a ZhanSha value of 15 finishes monsters at 0.15
      // or below. These get neither the normal damage nor rot.
      if (monster.hpProgress <= this.value(Id.ZhanSha) / 100) {
        monster.ZhanSha(this.hero);
        return;
      }
      // Kept in a variable because the rot is derived from the same amount as the hit, poison
      // bonus included.
      const damage = this.GetTotalAttackValue(monster);
      this.hurt(monster, damage);
      const factor = this.entry(Id.Skill10);
      // Written before the buff is created, and assigned, so it does not grow from hit to hit.
      if (factor) this.skillBuff.fubaiScale = factor.pram1 / 100;
      const time = this.GetFuBaiTime();
      monster.AddBuff(FuBaiBuff.CrateData(this.hero, time, MonterBuff.DefaultDamge(damage), this.value(Id.Skill9)));
    });
    // Outside the loop, so an event that touches several monsters plays the sound once.
    this.sound(AudioTag.munaili);
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    // The bonus is asked for per monster: a stacked 25 gives 125 percent against a poisoned one
    // and 100 against the rest.
    return this.percent(100 + (monster.HasBuff(MonsterObjBuffType.ZhongDu) ? this.stacked(Id.ZhongDuJiaShang) : 0));
  }

  private LianXuPlay(count: number): void {
    // The count is read when the series starts, so a skill gained during it affects the next
    // attack.
    this.repeat(count, REPEAT, () => this.shoot());
  }

  private GetFuBaiTime(): number | undefined {
    // Undefined when the hero has no attriCfg, and passed on as such to the buff.
    return this.hero.attriCfg?.methysis_time;
  }

  private PlayZuZhou(): void {
    // While the held patch is there, a new one is not launched, however often this phase comes
    // round.
    if (this.zuzhou.skill) return;
    const patch: Launch = { ground: true, setup: (skill) => this.zuzhou.hold(skill) };
    this.sweep(MuNaiLiRes.ZuZou, patch, (monster) => this.OnZuZouHitEvent(monster));
  }

  private OnZuZouHitEvent(monster: MonsterObj): void {
    // The patch deals damage alone; finishing and rot belong to the bandages in OnHitEvent.
    this.hurt(monster, this.GetTotalAttackValue(monster));
  }
}

registerHeroControl(12, MuNaiLiControl);
