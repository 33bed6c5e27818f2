/*
 * Shoots small fires along the column that hurt and ignite what they strike. The basic attack
 * sends the straight shots; slanting shots, a big fire and a jet are registered in Init as extras
 * that run with it when their entries are owned. Direct hits and the jet go through scorch, which
 * deals damage and then adds the burn, while the explosion around a struck monster deals damage
 * alone. Only the jet's attack count is kept from one attack to the next.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { ZuoShaoBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { inRow, reached } from './shared/counts';
import { pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Chili Crayon. */
export enum LaBiRes {
  Normal = 'labi_1',
  Hit = 'labi_hit_1',
  BigFire = 'labi_2',
  PenHuo = 'labi_penhuo',
}

const Id = HeroSkillId.Labi;
const ON_ROT = [Id.FuBaiDam, Id.Skill11, Id.Skill11_A];
const BIG_FIRE = [Id.BigFire, Id.Skill13, Id.Skill13_A];
const JET = [Id.PenHuo, Id.Skill14, Id.Skill14_A];
const RES = {
  [LaBiRes.Normal]: SkillFuncResInit.Create(),
  [LaBiRes.Hit]: SkillFuncResUnlock.Create(Id.HitBaoZha),
  [LaBiRes.BigFire]: SkillFuncResUnlock.Create(BIG_FIRE),
  [LaBiRes.PenHuo]: SkillFuncResUnlock.Create(JET),
};
/** Pixels between shots side by side, and degrees of the slanting ones. */
const GAP = 40;
const FAN = 10;

/** Hero 33: little suns along its column that set monsters on fire. */
export class LaBiControl extends ColumnControl {
  override attackRange = new HeroAttackRange(0.2, 20);
  override skillFuncRes = RES;
  /** Attacks since the last jet. */
  override kept = { penhuoCount: 0 };

  get forBulletCount(): number {
    // The two entries do not add up: 2 from one and 3 from the other give 3 shots. With neither,
    // one shot remains.
    return Math.max(1, this.value(Id.TowFire), this.value(Id.FireCount));
  }

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.ThreeFire, () => this.SkillThreeFireBefore());
    // Each form of the entry is registered under its own id, and the handler works from the row it
    // is given, so a stronger form needs no code of its own.
    for (const id of BIG_FIRE) this.RegisterSkill(SkillPlayType.Before, id, (row) => this.SkillBigFireBefore(row));
    for (const id of JET) this.RegisterSkill(SkillPlayType.Before, id, (row) => this.SkillPenHuoBefore(row));
  }

  override DefaultSkillAction(): void {
    for (const dx of inRow(this.forBulletCount, GAP)) this.launch(LaBiRes.Normal, { angle: this.angleNum, dx, hp: 1 });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      // The position is read before the damage, so the explosion is placed where the monster was
      // struck, whatever the hit does to it.
      const at = monster.worldPosition;
      this.scorch(monster, 100);
      // The explosion hits through BombHitEvent, which neither ignites nor explodes again, so
      // there is no chain.
      if (this.has(Id.HitBaoZha)) this.sweep(LaBiRes.Hit, { at }, (one) => this.BombHitEvent(one));
    });
    this.sound(AudioTag.labi);
  }

  private BombHitEvent(monster: MonsterObj): void {
    this.hurt(monster, this.getFinalAttackValue(monster));
  }

  private SkillThreeFireBefore(): void {
    // The turns are taken from the plant's own angle: at 0 the shots go at 10 and -10. Together
    // with one straight shot that makes three.
    for (const turn of [FAN, -FAN]) this.launch(LaBiRes.Normal, { angle: this.angleNum + turn, hp: 1 });
  }

  private SkillBigFireBefore({ pram1 }: CfgSkillData): void {
    if (MathHelper.RandomResult(pram1)) this.launch(LaBiRes.BigFire, { angle: this.angleNum });
  }

  private SkillPenHuoBefore({ pram1, pram2 }: CfgSkillData): void {
    // The count moves with each attack made while a jet entry is owned; with pram1 = 5 the jet
    // comes when it gets to 5.
    if (reached(this.kept, 'penhuoCount', pram1))
      this.sweep(LaBiRes.PenHuo, { angle: this.angleNum }, (monster) => this.scorch(monster, pram2));
  }

  private getFinalAttackValue(monster: MonsterObj, percent = 100): number {
    // The bonus against rot is added in points of percent, not multiplied: a jet of 60 with a
    // bonus of 30 deals 90 percent, a plain shot 130.
    return this.percent(percent + (monster.HasBuff(MonsterObjBuffType.FuBai) ? this.value(ON_ROT) : 0));
  }

  private scorch(monster: MonsterObj, percent: number): void {
    this.hurt(monster, this.getFinalAttackValue(monster, percent));
    this.addZhuoShaoToMonster(monster);
  }

  private addZhuoShaoToMonster(monster: MonsterObj): void {
    const time = (this.hero.attriCfg?.firing_time ?? 0) + this.stacked(Id.ZhuoShaoTime);
    // The burn is worked out from the plant's base attack, not from the hit, so the jet's
    // percentage and the bonus against rot do not change it.
    monster.AddBuff(ZuoShaoBuff.CreateData(this.hero, time, MonterBuff.DefaultDamge(this.baseAttackValue)));
  }
}

registerHeroControl(33, LaBiControl);
