/*
 * Runs a hero that shoots along its column, sends fear vines ahead of its shots and answers
 * certain deaths with a timed frenzy. The frenzy starts in the death listener, and its flag then
 * alters the attack interval, the number of shots and the damage until a timer clears it. Kills
 * made by shots that reach OnHitEvent are counted in kept, and when the count reaches its limit a
 * volley of rays follows. Vines and rays bring their own hit handlers, so their hits stay out of
 * that count.
 */
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { KongJuBuff } from '../fight/monsterBuffs/KongJuBuff';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { BattleData } from '../state/BattleData';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { inRow, reached } from './shared/counts';
import { firstOnce, pierce, turnTo } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Kelp Fiend. */
export enum HaiDaiEMoRes {
  Normal = 'haidaiemo_1',
  Normal2 = 'haidaiemo_2',
  ChanRao = 'haidaiemo_chanrao',
  KangFen = 'haidaiemo_kangfen',
  Ray = 'haidaiemo_ray',
}

const Id = HeroSkillId.HaiDaiEMo;
/**
 * The ids of such a list go into one lookup, so the methods below need not know which of them
 * supplies the row.
 */
const FRENZY_DAMAGE = [Id.DamZhuoShaoBingDong, Id.Skill13, Id.Skill13_A];
const LONGER_FEAR = [Id.AddKongJuTime, Id.Skill14, Id.Skill14_A];
const RAYS = [Id.Ray, Id.Skill16, Id.Skill16_A];
const RES = {
  [HaiDaiEMoRes.Normal]: SkillFuncResInit.Create([{ stage: 4, resName: HaiDaiEMoRes.Normal2 }]),
  [HaiDaiEMoRes.ChanRao]: SkillFuncResUnlock.Create(Id.ChanRao),
  [HaiDaiEMoRes.KangFen]: SkillFuncResUnlock.Create(Id.KangFen),
  [HaiDaiEMoRes.Ray]: SkillFuncResInit.Create(),
};
const FEAR_TIME = 2;
/** Pixels between the two shots of a frenzy, and between two rays. */
const SHOT_GAP = 50;
const RAY_GAP = 20;

/** Hero 22: shoots along its column and lashes monsters into flight; the death of a frightened one makes it frenzied. */
export class HaiDaiEMoCtrl extends ColumnControl {
  /**
   * Set and cleared by OnMonsterDie and read by the speed, shot and damage methods, which all work
   * it out afresh on being called.
   */
  is_kangfen = false;
  override attackRange = new HeroAttackRange(0.5, 20);
  override skillFuncRes = RES;
  /** Kills since the last rays. */
  override kept = { jishaCount: 0 };

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.ChanRao, () => this.SkillChanRaoBefore());
  }

  override OnFightStart(): void {
    this.is_kangfen = false;
    this.fight.onMonsterDie((monster) => this.OnMonsterDie(monster));
  }

  override GetTotalAttackSpeed(): number {
    // An entry pram2 of 25 with a base value of 2 takes 0.5 off the interval; outside a frenzy
    // nothing is taken off.
    const faster = this.is_kangfen ? (this.entry(Id.KangFen)?.pram2 ?? 0) : 0;
    return this.attackSpeed - (this.baseSpeedValue * faster) / 100;
  }

  override DefaultSkillAction(): void {
    this.sound(AudioTag.haidei);
    // A shot begins with 1 hp, and the Skill12 stacks add to it: 2 stacked gives 3.
    const hp = 1 + this.stacked(Id.Skill12);
    for (const dx of inRow(this.is_kangfen ? 2 : 1, SHOT_GAP))
      this.launch(HaiDaiEMoRes.Normal, { angle: this.angleNum, dx, hp });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    // The result of hurt is read as "this hit killed", so JiShaMonster runs for kills and not for
    // plain hits.
    pierce(event, (monster) => this.hurt(monster, this.GetTotalAttackValue(monster)) && this.JiShaMonster());
    this.sound(AudioTag.haidaiemoshouji);
  }

  override GetTotalAttackValue(monster: MonsterObj): number {
    const row = this.is_kangfen ? this.entry(FRENZY_DAMAGE) : null;
    // Both bonuses need a frenzy and add up instead of multiplying. With pram1 30 and pram2 20, a
    // monster that has both buffs takes 100 + 30 + 20 = 150 percent, and one that only burns takes
    // 130.
    const burning = row && monster.HasBuff(MonsterObjBuffType.ZhuoShao) ? row.pram1 : 0;
    const frozen = row && monster.HasBuff(MonsterObjBuffType.BingDong) ? row.pram2 : 0;
    return this.percent(100 + burning + frozen);
  }

  private SkillChanRaoBefore(): void {
    // A failed roll ends the step here, and the normal attack is not affected by it.
    if (!this.lucky(Id.ChanRao, this.stacked(Id.Skill11))) return;
    const hp = this.stacked(Id.ChanRaoChuanDi) + 1;
    this.launch(HaiDaiEMoRes.ChanRao, { angle: this.angleNum, hp, onHit: (event) => this.OnChanRaoHit(event) });
  }

  private OnChanRaoHit(event: SkillColliderEvent): void {
    const vine = event.skillFunc;
    pierce(event, (monster) => {
      // The fear lasts 2 seconds plus the value of LONGER_FEAR, so a value of 1.5 makes it 3.5.
      // The vine itself deals no damage here.
      const fear = KongJuBuff.CrateData(this.hero, FEAR_TIME + this.value(LONGER_FEAR));
      monster.AddBuff({ ...fear, p1: this.stacked(Id.Skill9) });
      // The vine may have ended with this very hit, and then it must not be steered or stopped
      // again. One that still runs turns to the next target, or is stopped when nextFor finds
      // none.
      if (!vine.isRunning) return;
      const next = this.nextFor(vine);
      if (next) turnTo(vine, next);
      else this.StopSkill(vine);
    });
  }

  private OnMonsterDie(monster: MonsterObj): void {
    const row = this.entry(Id.KangFen);
    // Buffs are read at the moment of death, so the fear must still be on the monster then. A
    // death during a frenzy neither prolongs it nor lays a second glow.
    if (!row || this.is_kangfen || !monster.HasBuff(MonsterObjBuffType.KonJu)) return;
    // The same time drives the glow and the flag, so both last equally long: pram1 5 with an extra
    // 2 gives 7 for each.
    const time = row.pram1 + this.value(Id.AddKangFenTime);
    // Who touches the glow takes a plain hit.
    this.launch(HaiDaiEMoRes.KangFen, { ground: true, setup: (glow) => (glow.playTime = time) });
    this.is_kangfen = true;
    this.after(time, () => (this.is_kangfen = false));
  }

  private JiShaMonster(): void {
    // Ray kills do not come through here, so one volley cannot help to charge the next.
    if (reached(this.kept, 'jishaCount', this.entry(RAYS)?.pram1)) this.PlayRay();
  }

  private PlayRay(): void {
    const onHit = (event: SkillColliderEvent): void => firstOnce(event, (monster) => this.OnRayHit(monster));
    // Without Skill10 there is a single ray. With more, the rays share angle and handler and
    // differ in their sideways offset, spaced by RAY_GAP.
    for (const dx of inRow(this.entry(Id.Skill10)?.pram1 ?? 1, RAY_GAP))
      this.launch(HaiDaiEMoRes.Ray, { angle: this.angleNum, dx, onHit });
  }

  /** The later forms of the entry only bring the rays sooner. */
  private OnRayHit(monster: MonsterObj): void {
    // The missing row and missing numbers both fall back to a factor of 1. The random factor
    // multiplies the full attack value, so a roll of 2 on a monster with a frenzy bonus of 50
    // deals twice 150 percent.
    const { pram3 = 1, pram4 = 1 } = BattleData.Inst().GetSkillCfg(Id.Ray) ?? {};
    this.hurt(monster, MathHelper.GetRandomNum(pram3, pram4) * this.GetTotalAttackValue(monster));
  }
}

// Loading the module is what ties the class to its hero number.
registerHeroControl(22, HaiDaiEMoCtrl);
