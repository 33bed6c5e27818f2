/*
 * Sends a pepper along the hero's column for a set number of cells and hurts the monsters that it
 * passes. What happens at the end of the flight is decided in OnSkillStopEvent, which picks the
 * shape of the blast by the entries held; haunting peppers also explode at the monsters that they
 * hit. The blasts come together in explode and OnBombHit, whose damage and poison are worked out
 * apart from GetTotalAttackValue, though both start from GetBaseAttackValue.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { KongJuBuff } from '../fight/monsterBuffs/KongJuBuff';
import { ZhongDuBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillShoot } from '../fight/motions/SkillShoot';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { FIGHT_CELL_WIDTH } from '../state/BattleConst';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { firstOnce, motion } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Ghost Pepper. */
export enum YouLingLaJiaoRes {
  Normal = 'youlinglajiao_1',
  Bomb = 'youlinglajiao_bomb',
  TenShapeBomb = 'youlinglajiao_tenshapebomb',
  MiShapeBomb = 'youlinglajiao_mishapebomb',
}

const Id = HeroSkillId.YouLingLaJiao;
const Res = YouLingLaJiaoRes;
const BOMB = [Id.Bomb, Id.Skill11, Id.Skill11_A];
const FURTHER = [Id.AddDis, Id.Skill12, Id.Skill12_A];
const STAR = [Id.BombMiShape, Id.Skill13, Id.Skill13_A];
const HAUNTING = [Id.Skill9, Id.Skill14, Id.Skill14_A];
const RES = {
  [Res.Normal]: SkillFuncResInit.Create(),
  [Res.Bomb]: SkillFuncResInit.Create(),
  [Res.TenShapeBomb]: SkillFuncResUnlock.Create(Id.BombTenShape),
  [Res.MiShapeBomb]: SkillFuncResInit.Create(),
};
/** A haunting pepper flies so many times as far. */
const HAUNTING_REACH = 5;

/** Hero 20: a pepper that floats a few cells through everybody, and may explode where it ends. */
export class YouLingLaJiaoCtrl extends ColumnControl {
  override attackRange = new HeroAttackRange(0.5, 4);
  override skillFuncRes = RES;

  /** In cells. */
  get fly_dis(): number {
    return 2 + this.value(FURTHER);
  }

  override OnSkillChange(): void {
    // Only haunting peppers need the longer range, for which h goes from 4 to 20.
    if (!this.has(HAUNTING)) return;
    this.attackRange.h = 20;
    this.attackRange.ReSetAABB();
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.youlinglajiaofashe);
    const setup = (pepper: SkillFunc): void => {
      // The getter counts in cells and shootLength does not, hence the factor. A FURTHER value of
      // 3 makes it 5 cells.
      motion(pepper, SkillShoot).shootLength = this.fly_dis * FIGHT_CELL_WIDTH;
      if (this.has(HAUNTING)) pepper.scale = HAUNTING_REACH;
    };
    this.launch(Res.Normal, { angle: this.angleNum, setup, onStop: (at) => this.OnSkillStopEvent(at) });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      // Read before the hit, which may kill the monster, since a haunting pepper explodes here
      // either way.
      const at = monster.worldPosition;
      const isKilled = this.hurt(monster, this.GetTotalAttackValue(monster));
      if (!isKilled && this.lucky(Id.Skill8)) monster.AddBuff(KongJuBuff.CrateData(this.hero));
      // This is the plain shape whatever else is held; the other shapes are left to the end of the
      // flight.
      if (this.has(HAUNTING)) this.explode(Res.Bomb, at);
    });
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const isStunned = monster.HasBuff(MonsterObjBuffType.XuanYun);
    const extra = isStunned ? this.stacked(Id.Skill10) + this.stacked(Id.HitXuanYun) : 0;
    // The stun bonus is added to the sum, and haunting multiplies the whole: with both attack
    // values at 100, extra of 40 and haunting of 50 it is (100 + 40) * 1.5 = 210.
    return (this.GetBaseAttackValue() + (this.baseAttackValue * extra) / 100) * (1 + this.value(HAUNTING) / 100);
  }

  private GetBaseAttackValue(): number {
    // The entry that lengthens the flight also carries damage: pram2 of 20 makes 120 percent.
    return this.percent(100 + (this.entry(FURTHER)?.pram2 ?? 0));
  }

  private OnSkillStopEvent(at: Vec): void {
    // BOMB is the condition for all the shapes here, and STAR goes before BombTenShape when both
    // are held.
    if (!this.has(BOMB)) return;
    if (this.has(STAR)) this.explode(Res.MiShapeBomb, at);
    else this.explode(this.has(Id.BombTenShape) ? Res.TenShapeBomb : Res.Bomb, at);
  }

  private explode(res: YouLingLaJiaoRes, at: Vec): void {
    const setup = (): void => this.sound(AudioTag.youlinglajiaobaozha);
    this.launch(res, { at, setup, onHit: (event) => firstOnce(event, (monster) => this.OnBombHit(monster)) });
  }

  private OnBombHit(monster: MonsterObj): void {
    // The star's percentage counts twice: as a factor, and once more in the sum.
    const star = this.value(STAR) / 100;
    // Without a star the first factor is 1, as 0 would wipe out the damage. A star of 150 and a
    // BOMB value of 20 give 1.5 * (1 + 0.2 + 1.5) = 4.05 times the base.
    const damage = this.GetBaseAttackValue() * (star || 1) * (1 + this.value(BOMB) / 100 + star);
    // The poison is derived from the full damage of this blast, so the bonuses above strengthen it
    // too.
    monster.AddBuff(ZhongDuBuff.CreateData(this.hero, MonterBuff.DefaultTime, MonterBuff.DefaultDamge(damage)));
    this.hurt(monster, damage);
  }
}

registerHeroControl(20, YouLingLaJiaoCtrl);
