/*
 * Fires volleys of piercing thorns along the column, and also to the sides and the back once the
 * entry for four directions is owned. A basic attack schedules its volleys, each volley launches
 * thorns, and their hits come back to OnHitEvent, which deals the damage and then may root the
 * monster or set off a blood burst. Strength, chances and counts are looked up from the owned
 * entries at the moment of use, so a gain in mid-fight counts at once; just the range has to be
 * refreshed, in OnSkillChange.
 */
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BattleHarmShowIconType } from '../fight/BattleHarmShowIconType';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import { LiuXueBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillShoot } from '../fight/motions/SkillShoot';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { ZHONG_JI_SCALE } from '../state/BattleConst';
import { BattleData } from '../state/BattleData';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { firstOnce, motion } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Thornweed. */
export enum JingJiCaoRes {
  Normal = 'jingjicao_1',
  Normal2 = 'jingjicao_2',
  Chang = 'jingjicao_chang_1',
  Chang2 = 'jingjicao_chang_2',
  XueBao = 'jingjicao_xuebao',
}

const Id = HeroSkillId.JingJiCao;
/**
 * The same list unlocks the burst object in RES and gives burst() its numbers, so the two must
 * stay in step.
 */
const BURST = [Id.XueBao, Id.Skill11, Id.Skill11_A];
const ROOTING = [Id.ShenChang, Id.Skill12, Id.Skill12_A];
const HEAVY = [Id.Skill9, Id.Skill13, Id.Skill13_A];
const VOLLEYS = [Id.LianXu, Id.Skill10, Id.Skill14, Id.Skill14_A];
const RES = {
  [JingJiCaoRes.Normal]: SkillFuncResInit.Create([{ stage: 4, resName: JingJiCaoRes.Normal2 }]),
  [JingJiCaoRes.Chang]: SkillFuncResUnlock.Create(Id.JuLi, [{ stage: 4, resName: JingJiCaoRes.Chang2 }]),
  [JingJiCaoRes.XueBao]: SkillFuncResUnlock.Create(BURST),
};
/** Where a thorn comes out of the ground, from the plant. */
const START = { x: 0, y: 90 };

/** Hero 18: thorns that go through all in front of it or behind it, one volley a second. */
export class JingJiCaoCtrl extends ColumnControl {
  override attackRange = new HeroAttackRange(1, 5);
  override skillFuncRes = RES;

  /**
   * The largest count among the entries wins and they do not add up: values of 2 and 3 give 3
   * volleys. The 1 keeps the plain attack alive when none is owned.
   */
  get attackCount(): number {
    return Math.max(1, ...VOLLEYS.map((id) => this.value(id)));
  }

  override OnSkillChange(): void {
    const { attackRange } = this;
    attackRange.h = this.has(Id.JuLi) ? 7 : 5;
    // With four directions the range turns into a square, 5 by 5 or 7 by 7. The width copies the
    // height, so the height has to be set first, and the box is rebuilt after both.
    attackRange.w = this.has(Id.FourDirect) ? attackRange.h : 1;
    attackRange.ReSetAABB();
  }

  override DefaultSkillAction(): void {
    const { globalTimeScale } = this.playerBattleInfo;
    // The delay is divided by the time scale, so volleys keep pace with a faster fight: at scale 2
    // the third one (k = 2) comes after 1 instead of 2.
    for (let k = 0; k < this.attackCount; k++) this.after(k / globalTimeScale, () => this.PlayNormalSkill());
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      const at = monster.centerWorldPos;
      // Measured before the damage lands, so this hit cannot make itself heavy. With a value of
      // 30, a monster is hit heavily while its hpProgress is below 0.3.
      const isHeavy = monster.hpProgress < this.value(HEAVY) / 100;
      const damage = this.GetTotalAttackValue() * (isHeavy ? ZHONG_JI_SCALE : 1);
      this.hurt(monster, damage, isHeavy ? BattleHarmShowIconType.zhongji : undefined);
      const { hitEffectPath } = this;
      // The effect is launched like a skill object, so its collider check is turned off to keep it
      // from hitting anything.
      if (hitEffectPath) this.launchPath(hitEffectPath, { at, setup: (look) => (look.isCheckCollider = false) });
      const root = this.entry(ROOTING);
      if (root && MathHelper.RandomResult(root.pram2))
        monster.AddBuff(JinGuBuff.CrateData(this.hero, root.pram3 + this.stacked(Id.Skill8)));
      // Takes the damage including the heavy factor, so a heavy hit also makes the new bleeding
      // stronger.
      if (monster.HasBuff(MonsterObjBuffType.LiuXue)) this.burst(monster, damage);
    });
  }

  override GetTotalAttackValue(): number {
    return this.CalculateAttackValue(this.value(ROOTING) / 100);
  }

  private PlayNormalSkill(): void {
    this.thorn(this.angleNum);
    if (this.has(Id.FourDirect)) this.SkillFourDirectBefore();
    this.sound(AudioTag.DiCiGongJiShi);
  }

  private SkillFourDirectBefore(): void {
    // The first angle mirrors the plant's own: 0 becomes 180, and 180 becomes 0. With the thorn
    // already sent, that covers four directions.
    for (const angle of [180 - this.angleNum, -90, 90]) this.thorn(angle);
  }

  private thorn(angle: number): void {
    const res = this.has(Id.JuLi) ? JingJiCaoRes.Chang : JingJiCaoRes.Normal;
    this.launch(res, { angle, setup: (thorn) => (motion(thorn, SkillShoot).startPos = START) });
  }

  private burst(monster: MonsterObj, hit: number): void {
    const row = this.entry(BURST);
    // Its chance stands in the row of the rooting entry, whether that is owned or not.
    if (!row || !MathHelper.RandomResult(BattleData.Inst().GetSkillCfg(Id.ShenChang)?.pram1 ?? 0)) return;
    this.sound(AudioTag.jingjicaoxuebao);
    this.launch(JingJiCaoRes.XueBao, { at: monster.worldPosition, onHit: (event) => this.OnXueBaoHitMonster(event) });
    // Adds pram4 separate bleedings. They come after the check in OnHitEvent, so they can feed a
    // burst on a later hit but not on this one.
    for (let i = 0; i < row.pram4; i++)
      monster.AddBuff(LiuXueBuff.CreateData(this.hero, MonterBuff.DefaultTime, MonterBuff.DefaultDamge(hit)));
  }

  private OnXueBaoHitMonster(event: SkillColliderEvent): void {
    // Looked up again when the burst hits. It just hurts and does not call burst(), so one burst
    // cannot start another.
    const percent = this.entry(BURST)?.pram3 ?? 0;
    firstOnce(event, (monster) => this.hurt(monster, (this.GetTotalAttackValue() * percent) / 100));
  }
}

registerHeroControl(18, JingJiCaoCtrl);
