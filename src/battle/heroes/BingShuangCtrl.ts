/*
 * Shoots at the hero's angle and settles each hit on the first monster touched. A lucky hit
 * freezes it, may slow its neighbours and may arm a burst for its death; the hit then does its
 * damage, ends the shot and chills. The burst is a sweep from the dying monster's centre, with
 * damage of its own.
 */
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterEventType } from '../state/BattleEvents';
import { IceControl } from './IceControl';

/** Its skill entries. */
export enum BingShuangCtrlSkillIdType {
  bingdong = 54,
  zhouweijiansu = 57,
  bingdongjianse = 58,
  jian_se_jian_su = 337,
  skill10 = 415,
}

enum SkillRes {
  /** Shards that fly from a frozen monster. */
  JianSe = 'bingshuang_jianse',
}

const { bingdong, zhouweijiansu, bingdongjianse, jian_se_jian_su, skill10 } = BingShuangCtrlSkillIdType;
const RES = { [SkillRes.JianSe]: SkillFuncResUnlock.Create([bingdongjianse, jian_se_jian_su]) };

/** Hero 2: every hit slows, and some freeze. */
export class BingShuangCtrl extends IceControl {
  override attackRange = new HeroAttackRange(0.3, 20);
  override skillFuncRes = RES;

  override DefaultSkillAction(): void {
    this.shoot({ angle: this.angleNum });
    this.sound(AudioTag.BingShuangJiZhong);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const target = event.GetFirstHitObj();
    if (!target) return;
    // Comes before the damage, so that a monster killed by this very hit already has its burst
    // armed.
    if (this.lucky(bingdong, this.skillBuff.bingdonggailv)) this.freezeAndSpread(target);
    splash(SceneEffectConfig.HitIce, target);
    this.hurt(target, this.CalculateAttackValue());
    this.StopSkill(event.skillFunc);
    this.chill(target);
    this.sound(AudioTag.bingshuangshouji);
  }

  GetBingDongTime(): number {
    // Without attriCfg the base counts as 0; what the entry has stacked is added, so 2 and 1 give
    // 3.
    return (this.hero.attriCfg?.cold_time ?? 0) + this.stacked(skill10);
  }

  private freezeAndSpread(monster: MonsterObj): void {
    this.freeze(monster);
    const spread = this.entry(zhouweijiansu);
    // pram1 stands where burst passes MonterBuff.DefaultTime, so the row sets how long the
    // neighbours stay slow.
    if (spread) for (const one of this.around(monster, 0.5)) this.slowDown(one, spread.pram1);
    if (this.has(bingdongjianse)) monster.OnEvent(MonsterEventType.Die, () => this.burst(monster));
  }

  /** A frozen monster bursts when it dies. */
  private burst(frozen: MonsterObj): void {
    this.sweep(SkillRes.JianSe, { at: frozen.centerWorldPos }, (monster) => {
      // Shards scale the total attack value instead of using CalculateAttackValue as the hit does:
      // 200 at a jianseHarmScale of 0.5 gives 100.
      this.hurt(monster, this.GetTotalAttackValue() * this.skillBuff.jianseHarmScale);
      if (this.has(jian_se_jian_su)) this.slowDown(monster, MonterBuff.DefaultTime);
    });
  }
}

registerHeroControl(2, BingShuangCtrl);
