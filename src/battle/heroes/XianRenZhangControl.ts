import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { H_TimeProgressBuff } from '../fight/heroBuffs/H_TimeProgressBuff';
import { YiShangBuff } from '../fight/monsterBuffs/marks';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { registerHeroControl } from '../state/battleClasses';
import { HeroObjBuffType, MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The entries that Quickdraw Cactus looks up. */
export enum SkillIdType {
  skill1 = 206,
  skill2 = 207,
  skill3 = 208,
  skill4 = 209,
  skill5 = 210,
  skill6 = 211,
  skill7 = 212,
  skill8 = 378,
  skill9 = 379,
  skill10 = 436,
}

const Id = SkillIdType;
/** Pixels by which a needle may leave beside the plant. */
const JITTER = 20;
/** At this distance the bonus for nearness has fallen to nothing. */
const FAR = 1500;

/** Hero 23: a burst of needles along its column, then it must reload. */
export class XianRenZhangControl extends ColumnControl {
  /** Seconds of a burst and of a rest, without entries. */
  readonly attckTime = 1;
  readonly resetTime = 2;
  /** In this fight. */
  killCount = 0;
  override attackRange = new HeroAttackRange(0.2, 20);
  /** A cycle goes on in the next fight. The flags are 0 or 1. */
  override kept = {
    /** Seconds into the cycle; 0 while none runs. */
    shootTime: 0,
    realAttackTime: this.attckTime,
    realResetTime: this.resetTime,
    /** The length of the rest that has begun. */
    realRealResetTime: 0,
    /** A kill halves the next rest. */
    isReduceResetTime: 0,
    /** The burst has begun, and its rest has not. */
    startCold: 0,
  };

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.skill1, () => this.SkillAction1());
    this.RegisterSkill(SkillPlayType.Before, Id.skill2, (row) => this.SkillAction2(row));
    this.RegisterSkill(SkillPlayType.Before, Id.skill3, (row) => this.SkillAction3(row));
  }

  override OnFightStart(): void {
    this.killCount = 0;
  }

  override IsHeroRest(dt: number): boolean {
    const { kept } = this;
    if (!this.isMonsterEnter && kept.shootTime === 0) return false;
    kept.shootTime += dt;
    if (kept.shootTime < kept.realAttackTime) {
      kept.startCold = 1;
      return false;
    }
    if (kept.startCold) {
      kept.startCold = 0;
      kept.realRealResetTime = kept.isReduceResetTime ? kept.realResetTime / 2 : kept.realResetTime;
      // Under the shade that lies on those who do not fight.
      this.node.index = 0;
      this.hero.AddBuff(H_TimeProgressBuff.Create(kept.realRealResetTime));
    } else if (kept.shootTime > kept.realAttackTime + kept.realRealResetTime) {
      kept.shootTime = 0;
      kept.isReduceResetTime = 0;
      this.hero.RemoveBuffAtType(HeroObjBuffType.TimeProgress);
    }
    return true;
  }

  override DefaultSkillAction(): void {
    this.needle(this.angleNum);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => this.GongJiSkillAction(monster) && this.JiShaJiaSkillAction());
    this.sound(AudioTag.xianrenzhang);
  }

  /** Needles to both sides and backwards. */
  private SkillAction1(): void {
    for (const angle of [90, -90, this.angleNum + 180]) this.needle(angle);
  }

  /** Beside other heroes it rests less, and goes on doing so when they have left. */
  private SkillAction2({ pram1 }: CfgSkillData): void {
    if (this.GetRoundHeros(1).some(({ data }) => data.hero_id !== this.heroData.hero_id))
      this.kept.realResetTime = this.resetTime * (1 - pram1 / 100);
  }

  /** Longer bursts. */
  private SkillAction3({ pram1 }: CfgSkillData): void {
    this.kept.realAttackTime = this.attckTime + pram1;
  }

  private needle(angle: number): void {
    this.shoot({ angle, dx: JITTER * MathHelper.GetRandomNum(-1, 1), hp: 1 });
  }

  /** True when it kills. */
  private GongJiSkillAction(monster: MonsterObj): boolean {
    const nearness = Math.max(0, 1 - Math.abs(monster.worldPosition.y - this.here.y) / FAR);
    let percent = this.has(Id.skill5) ? nearness * this.value(Id.skill5) : 100;
    if (monster.HasBuff(MonsterObjBuffType.ChanRao)) percent += this.value(Id.skill10);
    const mark = this.entry(Id.skill9);
    if (mark) monster.AddBuff(YiShangBuff.CrateData(this.hero, MonterBuff.DefaultTime, mark.pram1));
    return this.hurt(monster, this.CalculateAttackValue((this.killCount * this.value(Id.skill8)) / 100, percent / 100));
  }

  private JiShaJiaSkillAction(): void {
    this.kept.isReduceResetTime = 1;
    this.killCount += 1;
  }
}

registerHeroControl(23, XianRenZhangControl);
