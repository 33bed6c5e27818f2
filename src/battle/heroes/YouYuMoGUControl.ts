/*
 * Launches one long-lived skill object when the fight starts and ties an `Influence` to its area,
 * so that monsters inside also have their numbers changed. An attack fires nothing: it only
 * empties the set of those already hurt, and the next hit report strikes them again. When entries
 * change, the running mist is resized and the influence replaced in place.
 */
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { KongJuBuff } from '../fight/monsterBuffs/KongJuBuff';
import { ZhongDuBuff } from '../fight/monsterBuffs/wounds';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillRange } from '../fight/motions/SkillRange';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { HeldSkill, motion } from './shared/hits';
import { Influence } from './shared/Influence';
import { PlantControl } from './shared/PlantControl';

/** The skill objects of Moody Mushroom. */
export enum YouYuRes {
  Normal1 = 'youyumogu_1',
  Normal2 = 'youyumogu_2',
}

const Id = HeroSkillId.YYMoGu;
const POISON = [Id.DuWu, Id.Skill11, Id.Skill11_A];
const FEAR = [Id.KongJu, Id.Skill14, Id.Skill14_A];
const RES = { [YouYuRes.Normal1]: SkillFuncResInit.Create([{ stage: 4, resName: YouYuRes.Normal2 }]) };
/** Milliseconds between two of its sighs. */
const SOUND_GAP = 1000;

class Copies {
  /** Poisonings since the whole field was last poisoned. */
  zhongduCount = 0;
}

/** Hero 25: a mist around it for the whole fight, which hurts everybody inside once for each attack. */
export class YouYuMoGUControl extends PlantControl {
  override attackRange = new HeroAttackRange(20, 20);
  override skillFuncRes = RES;
  private readonly mist = new HeldSkill();
  private readonly influence = new Influence();
  /** Whom the mist has hurt since the last attack, by `objId`. The mist's own list would count them as gone. */
  private readonly hitExcludeMons = new Set<number>();

  override OnSkillChange(): void {
    this.mist.skill?.SetScale(this.mistSize);
    // `Influence.set` takes the old amounts off whoever is inside before it adds these, so
    // repeated changes do not pile up.
    this.influence.set({
      buffReduceScale: this.stacked(Id.BuffDam) / 100,
      damgeScale: this.stacked(Id.DamAdd) / 100,
      defOffset: 0 - this.stacked(Id.DefOffset),
    });
  }

  override OnFightStart(): void {
    const setup = (skill: SkillFunc): void => {
      this.mist.hold(skill);
      // Connected before the launch plays the skill, so that the first arrivals are reported; a
      // template that is no `SkillRange` throws here.
      this.influence.follow(motion(skill, SkillRange));
    };
    this.launch(YouYuRes.Normal1, { size: this.mistSize, ground: true, setup });
    this.fight.atEnd(() => {
      // Clearing comes first: an exit reported by the stop then finds nobody known and takes
      // nothing off twice.
      this.influence.clear();
      this.mist.stop();
    });
  }

  override DefaultSkillAction(): void {
    this.hitExcludeMons.clear();
  }

  override OnHitEvent({ objs }: SkillColliderEvent): void {
    for (const monster of objs) {
      if (this.hitExcludeMons.has(monster.objId) || monster.IsDied()) continue;
      this.hitExcludeMons.add(monster.objId);
      this.soak(monster);
    }
    AudioManager.Inst().PlaySceneAudio(AudioTag.youyumogu, SOUND_GAP);
  }

  private get mistSize(): number {
    return 1 + this.stacked(Id.AtkScope) / 100;
  }

  private soak(monster: MonsterObj): void {
    // With a value of 50 the share is 0.5: the blow is worked out at 150 percent of attack, and
    // the poison gets half of that result. Without the entry both fall back to a plain blow.
    const share = this.value(POISON) / 100;
    const longer = this.stacked(Id.BuffTime) + this.value(Id.ZhongDuTime);
    const damage = this.CalculateAttackValue(0, 1 + share);
    if (this.has(POISON)) {
      const poison = (one: MonsterObj): void =>
        one.AddBuff(ZhongDuBuff.CreateData(this.hero, MonterBuff.DefaultTime + longer, damage * share));
      poison(monster);
      const all = this.entry(Id.AllZhongDu);
      // The count rises only while the entry is owned. With a `pram1` of 10 the tenth poisoning
      // reaches everybody and the count returns to 0.
      if (all && reached(this.shared(Copies), 'zhongduCount', all.pram1)) this.monsters.forEach(poison);
    }
    const fear = this.lucky(FEAR);
    if (fear) monster.AddBuff(KongJuBuff.CrateData(this.hero, fear.pram2 + longer));
    // Last, because this blow may kill the monster and the buffs above need it alive.
    this.hurt(monster, damage);
  }
}

registerHeroControl(25, YouYuMoGUControl);
