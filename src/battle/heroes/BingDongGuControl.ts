import { MathHelper } from '../../core/util/MathHelper';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { IceControl } from './IceControl';
import { reached } from './shared/counts';
import { pierce } from './shared/hits';

/** Its skill entries; `_A` and the later numbers are better forms of the first ones. */
export enum SkillIdType {
  skill1 = 136,
  skill2,
  skill3,
  skill4,
  skill5,
  skill6,
  skill7,
  skill8 = 358,
  skill9,
  skill10 = 426,
  skill11 = 567,
  skill12,
  skill13,
  skill14,
  skill11_A = 682,
  skill12_A,
  skill13_A,
  skill14_A,
}

const { skill4, skill8, skill9, skill10 } = SkillIdType;
const SPREADING = [SkillIdType.skill1, SkillIdType.skill11, SkillIdType.skill11_A];
const FREEZING = [SkillIdType.skill2, SkillIdType.skill12, SkillIdType.skill12_A];
const RING = [SkillIdType.skill6, SkillIdType.skill13, SkillIdType.skill13_A];
const BLIZZARD = [SkillIdType.skill7, SkillIdType.skill14, SkillIdType.skill14_A];
/** Chances in percent: of a freeze instead of a slow, and that a freeze takes hold of a neighbour. */
const EVEN = 50;
const CATCHING = 10;

/** Hero 13: shoots ice along its column; the cold spreads, and at times a blizzard falls on the whole field. */
export class BingDongGuControl extends IceControl {
  override attackRange = new HeroAttackRange(0.2, 20);

  override DefaultSkillAction(): void {
    this.shoot({ angle: this.angleNum, hp: 1 });
    this.sound(AudioTag.bingdonggu);
    const blizzard = this.entry(BLIZZARD);
    // All copies count their shots together.
    if (blizzard && reached(this.skillBuff, 'otherValue', blizzard.pram1)) this.startBlizzard();
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const first = event.GetFirstHitObj();
    // Each form that is owned spreads the cold.
    if (first) for (const id of SPREADING) this.spread(first, id);
    pierce(event, (monster) => {
      this.ringAround(monster);
      this.hurt(monster, this.CalculateAttackValue());
      this.chill(monster);
    });
  }

  GetBingDongTime(): number {
    return (this.hero.attriCfg?.cold_time ?? 0) + this.value(skill10);
  }

  /** The cold takes hold of some of those around the target. */
  private spread(target: MonsterObj, id: number): void {
    if (!this.has(id)) return;
    for (const monster of this.around(target, 1)) {
      if (!this.lucky(id, this.skillBuff.bingdonggailv)) continue;
      this.freezeOrSlow(monster, EVEN + this.value(FREEZING));
      if (!this.has(skill4) || !monster.HasBuff(MonsterObjBuffType.BingDong)) continue;
      for (const neighbour of this.around(monster, 1))
        if (MathHelper.RandomResult(CATCHING)) this.freezeOrFinish(neighbour);
    }
  }

  private ringAround(monster: MonsterObj): void {
    if (!this.lucky(RING)) return;
    this.closeRing(monster);
    const { objId } = monster;
    // By then its node may be another monster.
    if (this.lucky(skill8)) this.after(1, () => monster.objId === objId && this.closeRing(monster));
  }

  /** A ring of ice closes around a monster. */
  private closeRing(monster: MonsterObj): void {
    const row = this.entry(RING);
    if (!row || monster.IsDied()) return;
    const at = monster.centerWorldPos;
    this.hurt(monster, this.percent(row.pram2));
    this.show(SceneEffectConfig.BingDongGuBingHuan, at);
    this.freezeOrSlow(monster, EVEN);
  }

  private freezeOrFinish(monster: MonsterObj): void {
    if (monster.IsDied()) return;
    const fatal = this.entry(skill9);
    if (fatal && MathHelper.RandomResult(fatal.pram2) && monster.hpProgress < fatal.pram1 / 100)
      monster.ZhanSha(this.hero);
    else this.freeze(monster);
  }

  private freezeOrSlow(monster: MonsterObj, chance: number): void {
    if (MathHelper.RandomResult(chance)) this.freezeOrFinish(monster);
    else this.slowDown(monster);
  }

  private startBlizzard(): void {
    this.show(SceneEffectConfig.BingDongGuBaoFengXue, this.middle);
    for (const monster of this.monsters) this.freezeOrSlow(monster, EVEN);
  }
}

registerHeroControl(13, BingDongGuControl);
