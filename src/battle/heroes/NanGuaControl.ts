/*
 * Throws a lantern in the direction of the last monster that entered and lays fire where it hits.
 * After each throw it may call whirls and, by a separate roll, a rain of fire. Successful whirl
 * calls are counted in otherValue on skillBuff, and with an entry of FIRESTORM enough of them
 * strike the whole field. Burns from ground fire and rain go through burn, while whirls deal
 * direct damage.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillRoundMove } from '../fight/motions/SkillRoundMove';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { around, reached } from './shared/counts';
import { angleTo, motion, pierce } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Pumpkin Pyro. */
export enum NanGuaRes {
  Normal = 'nangua_1',
  DianRan = 'DianRang',
  HuoJuFeng = 'HuoJuFeng',
  HuoYu = 'HuoYu',
}

const Id = HeroSkillId.NanGua;
const WHIRL = [Id.ZhaoHuanJuFeng, Id.Skill11, Id.Skill11_A];
const LONGER_WHIRL = [Id.JiaJuFengShiJian, Id.Skill13, Id.Skill13_A];
const FIRESTORM = [Id.GongJiQuanBu, Id.Skill14, Id.Skill14_A];
const RES = {
  [NanGuaRes.Normal]: SkillFuncResInit.Create(),
  [NanGuaRes.DianRan]: SkillFuncResInit.Create(),
  [NanGuaRes.HuoJuFeng]: SkillFuncResInit.Create(),
  [NanGuaRes.HuoYu]: SkillFuncResUnlock.Create(Id.Skill9),
};

/** Hero 26: a lantern that sets the ground on fire, and whirls of fire that circle it. */
export class NanGuaControl extends PlantControl {
  /**
   * Stays as it was between monsters entering, because DefaultSkillAction does not aim anew.
   */
  angleNum = 0;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  /** So many times its attack a whirl deals. */
  get jufengHarm(): number {
    // A Skill10 value of 50 gives 2.5 times the attack value; with 0 it is 2.
    return 2 + this.value(Id.Skill10) / 100;
  }

  override OnMonsterEnter(monster: MonsterObj): void {
    this.angleNum = angleTo(this.here, monster.worldPosition);
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.nangua);
    this.launch(NanGuaRes.Normal, { angle: this.angleNum, hp: 1 });
    this.callWhirls();
    // Rolled apart from the whirls, so one attack can bring both, either or none.
    const rain = this.lucky(Id.Skill9);
    if (rain) this.PlayHuoYu(rain);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      // Position and size are fixed before the damage, so the fire lies where the monster stood
      // even if the hit kills it.
      const fire = { at: monster.worldPosition, size: 1 + this.stacked(Id.Skill8) / 100, ground: true };
      this.hurt(monster, this.CalculateAttackValue());
      this.sweep(NanGuaRes.DianRan, fire, (one) => this.OnFireHieEvent(one));
      // Offsets the time of the XuanYun buff by the stacked value; this class does not apply that
      // buff itself.
      monster.OffsetBuffTime(MonsterObjBuffType.XuanYun, this.stacked(Id.YanChangXuanYun));
    });
  }

  private callWhirls(): void {
    const row = this.entry(WHIRL);
    if (!row) return;
    // The entry is fetched first and the roll made apart from it, because the storm check below
    // needs the row even when the roll fails.
    if (this.lucky(WHIRL, this.stacked(Id.JiaJuFengGaiLv))) {
      // Counts calls and not whirls: a call that brings three whirls still adds 1.
      this.skillBuff.otherValue += 1;
      for (const angle of around(this.entry(Id.JiaJuFeng)?.pram1 ?? 1)) this.PlayJuFeng(angle);
    }
    // The whirls' chance is also how often all copies must have called them.
    const storm = this.entry(FIRESTORM);
    // The count was raised above, so 0 is passed here. pram1 of the whirl entry serves as the
    // limit, whereas the damage below comes from the storm's own pram2.
    if (!storm || !reached(this.skillBuff, 'otherValue', row.pram1, 0)) return;
    this.show(SceneEffectConfig.NanGuaHuoHai, this.middle);
    for (const monster of this.monsters) this.hurt(monster, this.percent(storm.pram2));
  }

  private PlayJuFeng(angle: number): void {
    const setup = (skill: SkillFunc): void => {
      const whirl = motion(skill, SkillRoundMove);
      whirl.initAngel = angle;
      // Turns extra time into extra rounds: with a playTime of 4 and a stacked 2 the whirl makes 1
      // + 2 / 4 = 1.5 rounds, so it lasts longer without turning faster.
      whirl.playRoundNum = 1 + this.stacked(LONGER_WHIRL) / whirl.playTime;
    };
    this.sweep(NanGuaRes.HuoJuFeng, { setup }, (monster) => this.OnJuFengHitEvent(monster));
  }

  private OnJuFengHitEvent(monster: MonsterObj): void {
    this.hurt(monster, this.CalculateAttackValue(0, this.jufengHarm));
  }

  private OnFireHieEvent(monster: MonsterObj): void {
    // The ground fire has no direct hit; the lantern itself has already dealt that to the monster
    // it struck.
    this.burn(monster, this.CalculateAttackValue());
  }

  private PlayHuoYu(row: CfgSkillData): void {
    this.sweep(NanGuaRes.HuoYu, {}, (monster) => this.OnHuoYuHitEvent(monster, row));
  }

  private OnHuoYuHitEvent(monster: MonsterObj, { pram2, pram3 }: CfgSkillData): void {
    const damage = this.percent(pram2);
    this.hurt(monster, damage);
    // Each pass adds a separate burn based on the rain's damage: a pram3 of 3 adds three, and 0
    // leaves just the hit.
    for (let i = 0; i < pram3; i++) this.burn(monster, damage);
  }

  private burn(monster: MonsterObj, hit: number): void {
    // Takes the size of a hit and not of a burn; DefaultDamge derives the burn from it, so callers
    // pass their full damage.
    monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, MonterBuff.DefaultTime, MonterBuff.DefaultDamge(hit)));
  }
}

registerHeroControl(26, NanGuaControl);
