/*
 * Fires down the column and lets damage grow with repeated hits. Attacks launch the plain shot,
 * registered skills may add a larger second shot or a homing arrow, and Run sends whole volleys of
 * arrows by time. Shots arrive through OnHitEvent and arrows through bingJianHitEvent; both lead
 * to GongJiSkillAction, which counts the hit, adds up the bonuses in percent and hurts once. The
 * hit counts and the volley timer are set anew at the start of a fight.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { DUE, reached } from './shared/counts';
import { pierce } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The entries that Icedrop Lotus looks up. */
export enum SkillIdType {
  skill1 = 508,
  skill2 = 509,
  skill3 = 510,
  skill4 = 511,
  skill5 = 512,
  skill6 = 513,
  skill7 = 514,
  skill8 = 515,
  skill9 = 516,
  skill10 = 517,
}

/** The skill objects of Icedrop Lotus. */
export enum DiShuiBingLianRes {
  Normal = 'dishuibinglian_1',
  BingJian = 'dishuibinglian_bingjian',
}

const Id = SkillIdType;
const RES = {
  [DiShuiBingLianRes.Normal]: SkillFuncResInit.Create(),
  [DiShuiBingLianRes.BingJian]: SkillFuncResInit.Create(),
};
/** The piercing shot: so many seconds after the first, and so much larger. */
const SECOND = { delay: 0.2, size: 1.5 };

/** Hero 42: drips ice along its column; the more often it hits the same monster, the more it hurts. */
export class DiShuiBingLianControl extends ColumnControl {
  /** Seconds since the last volley of arrows. */
  _bingJianTime = DUE;
  override attackRange = new HeroAttackRange(0.2, 20);
  override skillFuncRes = RES;
  /** Its hits in this fight, by the monster's `objId`. */
  private readonly hit_monsters = new Map<number, number>();

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.skill1, () => this.SkillAction1());
    this.RegisterSkill(SkillPlayType.Before, Id.skill5, (row) => this.SkillAction5(row));
  }

  override OnFightStart(): void {
    // With the entry in hand the first volley waits a whole interval. Without it the field stays
    // at DUE, as Run doesn't touch it until the entry turns up.
    this._bingJianTime = this.has(Id.skill7) ? 0 : DUE;
    // Counts are kept by number, so old ones must go, or a monster with the same objId would start
    // with a bonus.
    this.hit_monsters.clear();
  }

  override DefaultSkillAction(): void {
    this.launch(DiShuiBingLianRes.Normal, { angle: this.angleNum, hp: 1 });
    this.sound(AudioTag.BingShuangJiZhong);
  }

  override Run(dt: number): void {
    const row = this.entry(Id.skill7);
    // Here reached gets dt and does the counting itself, so nothing else may add to this timer.
    if (row && reached(this, '_bingJianTime', row.pram1, dt)) this.sendBingJian7(row);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => this.GongJiSkillAction(monster));
    this.sound(AudioTag.bingshuangshouji);
  }

  private SkillAction1(): void {
    // The angle is read when the delayed shot leaves, not when the attack began. Unlike the first
    // shot, it is given no hp of 1.
    this.after(SECOND.delay, () => this.launch(DiShuiBingLianRes.Normal, { angle: this.angleNum, size: SECOND.size }));
  }

  private SkillAction5({ pram1, pram2 }: CfgSkillData): void {
    if (MathHelper.RandomResult(pram1)) this.sendBingJian(pram2 / 100);
  }

  /** The timed volley. */
  private sendBingJian7({ pram2, pram3 }: CfgSkillData): void {
    // pram2 is the number of arrows and pram3 the percent of each: 3 and 60 send three arrows with
    // a scale of 0.6.
    for (let i = 0; i < pram2; i++) this.sendBingJian(pram3 / 100);
  }

  private sendBingJian(scale: number): void {
    // The scale travels in the handler, because chance arrows and volley arrows share one skill
    // object but differ in damage.
    this.homing(DiShuiBingLianRes.BingJian, (monster) => this.bingJianHitEvent(scale, monster));
  }

  private bingJianHitEvent(scale: number, monster: MonsterObj): void {
    this.GongJiSkillAction(monster, scale);
    this.sound(AudioTag.bingjian);
  }

  /**
   * Bonuses are summed as percent points and then added to the scale, not multiplied with it. 50
   * points turn a shot of 1 into 1.5 and an arrow of 0.6 into 1.1.
   */
  private GongJiSkillAction(monster: MonsterObj, scale = 1): void {
    // Hits before this one, so the first hit on a monster gets nothing for repetition. With 10
    // from skill3 the fourth hit gets 3 * 10 = 30 points.
    const before = this.hit_monsters.get(monster.objId) ?? 0;
    this.hit_monsters.set(monster.objId, before + 1);
    let more = before * this.value(Id.skill3);
    const heavy = this.entry(Id.skill10);
    // With pram1 at 5 the 6th, 11th and 16th hits are heavy; the test for more than 0 keeps the
    // first one out. pram2 is a full percentage, so 200 adds 100 points.
    if (heavy && before > 0 && before % heavy.pram1 === 0) more += heavy.pram2 - 100;
    if (monster.HasBuff(MonsterObjBuffType.ZhongDu)) more += this.value(Id.skill2);
    more += this.useMark(monster);
    splash(SceneEffectConfig.HitIce, monster);
    this.hurt(monster, this.CalculateAttackValue(0, scale + more / 100));
  }

  /** Percent more for a monster that bears its mark; another one gets the mark. */
  private useMark(monster: MonsterObj): number {
    const row = this.entry(Id.skill8);
    if (!row) return 0;
    const buffType = MonsterObjBuffType.BingXueYinJi;
    // The mark isn't used up by the bonus, nor is its time renewed here. Marks of other heroes
    // don't count, and the hit that sets a mark gets no bonus from it.
    if (monster.GetBuffCountByHero(buffType, this.hero) > 0) return row.pram2 + this.value(Id.skill9);
    monster.AddBuff({ buffType, hero: this.hero, time: row.pram1 });
    return 0;
  }
}

registerHeroControl(42, DiShuiBingLianControl);
