/*
 * Attacks with spikes around the hero and, given an entry of STORM, keeps one storm running for
 * all its copies. At fight start a copy asks for the storm; the flag in Copies, read through
 * shared, tells whether one is already out, and the copy that leader returns is the one to launch
 * it. Normal spikes report their hits to OnHitEvent, while the storm carries its own onHit, which
 * can slow and root. A root also ties a listener to the monster's death, and that sets off a last
 * burst of spikes.
 */
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import { YiShangBuff } from '../fight/monsterBuffs/marks';
import { JianTaJianSuBuff } from '../fight/monsterBuffs/slows';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillRange } from '../fight/motions/SkillRange';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { MonsterEventType } from '../state/BattleEvents';
import { HeroSkillId } from './HeroSkillId';
import { eachOnce, motion } from './shared/hits';
import { type Launch, PlantControl } from './shared/PlantControl';

/** The skill objects of Durian Bruiser. */
export enum SkillRes {
  Normal = 'LiuLian_1',
  LiuLianFengBao = 'LiuLianFengBao',
  LiuLianCi = 'LiuLianCi',
}

const Id = HeroSkillId.LiuLian;
const STORM = [Id.Skill1, Id.Skill12];
const ON_STUNNED = [Id.Skill2, Id.Skill13];
const CROWD = [Id.Skill3, Id.Skill14];
const SHARP_SPIKES = [Id.Skill11, Id.Skill15];
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.LiuLianFengBao]: SkillFuncResUnlock.Create(STORM),
  [SkillRes.LiuLianCi]: SkillFuncResUnlock.Create(SHARP_SPIKES),
};
/** Share of their speed that the storm takes. */
const SLOW = 0.15;

/**
 * State held in common through shared(Copies), so that one copy can tell that another has already
 * launched the storm.
 */
class Copies {
  /**
   * True from the storm's setup until its onStop, so it follows the storm itself and not the
   * request for one.
   */
  isPlayedFengBao = false;
}

/** Hero 40: spikes all around it. The highest of all copies keeps a storm over the whole field. */
export class LiuLianControl extends PlantControl {
  /** Seconds until the storm hurts the same monster again. */
  readonly fengbaocd = 1.5;
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  override OnFightStart(): void {
    if (this.has(STORM)) this.PlayLiuLianFengBaoBefore();
  }

  override DefaultSkillAction(): void {
    this.PlayNormalSkill();
  }

  override OnMonsterLeave(): void {
    // The owner test spares the skills of other copies. filter also builds a new array, so
    // stopping a skill in the loop below cannot upset the iteration.
    const own = this.scene.dynamic.GetAllSkill().filter(({ owner }) => owner === this);
    // The name test leaves the storm and the death spikes running; only the normal spikes end when
    // a monster leaves.
    for (const skill of own) if (skill.node.name === SkillRes.Normal) this.StopSkill(skill);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => this.OnHitMonster(monster));
  }

  private PlayNormalSkill(): void {
    this.launch(SkillRes.Normal, { size: this.skillBuff.attackRangeScale, ground: true });
    this.show(SceneEffectConfig.LiuLianJiZhong, this.here);
  }

  private OnHitMonster(monster: MonsterObj): void {
    // The entry is looked up only for a stunned monster, and its pram2 replaces the usual 100
    // percent instead of adding to it: a pram2 of 250 gives 250 percent, not 350.
    const stunned = monster.HasBuff(MonsterObjBuffType.XuanYun) ? this.entry(ON_STUNNED) : null;
    this.hurt(monster, this.percent(stunned?.pram2 ?? 100));
    if (this.lucky(Id.Skill10))
      monster.AddBuff(YiShangBuff.CrateData(this.hero, MonterBuff.DefaultTime, MonterBuff.DefaultPer));
    this.sound(AudioTag.bawangliulian);
  }

  private PlayLiuLianFengBaoBefore(): void {
    // The flag is read before the leader is looked up, so a copy that starts while a storm is
    // running does nothing. If leader finds no copy, no storm starts.
    if (!this.shared(Copies).isPlayedFengBao) this.leader(LiuLianControl)?.PlayLiuLianFengBao();
  }

  private PlayLiuLianFengBao(): void {
    const copies = this.shared(Copies);
    const storm: Launch = {
      at: this.middle,
      // The flag is raised in setup, when there is a skill to speak of, and not before the launch;
      // it would stay false if no skill were set up.
      setup: (skill) => {
        motion(skill, SkillRange).timeClear = this.fengbaocd;
        copies.isPlayedFengBao = true;
      },
      // Clearing the flag here lets a later fight start launch a storm again; without it the first
      // storm would also be the last.
      onStop: () => (copies.isPlayedFengBao = false),
      onHit: (event) => this.OnFengBaoHit(event),
    };
    this.launch(SkillRes.LiuLianFengBao, storm);
  }

  private OnFengBaoHit(event: SkillColliderEvent): void {
    // Worked out once per event, so the monsters of one event share the same figure. With a STORM
    // value of 40, a CROWD value of 10 and three fighting copies it is 40 + 3 * 10 = 70 percent.
    const damage = this.percent(this.value(STORM) + this.fightingCopies * this.value(CROWD));
    eachOnce(event, (monster) => {
      // A true result ends the work on this monster, so slow and root are rolled only for those
      // that the hit leaves standing.
      if (this.hurt(monster, damage)) return;
      const slow = this.lucky(Id.Skill5);
      if (slow) monster.AddBuff(JianTaJianSuBuff.CreateData(this.hero, slow.pram2, SLOW));
      const root = this.lucky(Id.Skill7);
      // The slow is already on the monster here, so a failed root roll does not take it back.
      if (!root) return;
      monster.AddBuff(JinGuBuff.CrateData(this.hero, root.pram2), true);
      // The callback keeps the monster and not its position, so the spikes appear where it dies
      // and not where it was rooted.
      monster.OnEvent(MonsterEventType.Die, () => this.OnMonsterDieJingGu(monster));
    });
  }

  /** A monster bursts into spikes for each time that the storm has rooted it. */
  private OnMonsterDieJingGu(monster: MonsterObj): void {
    this.PlayLiuLianCi(monster.centerWorldPos);
  }

  private PlayLiuLianCi(at: Vec): void {
    this.sweep(SkillRes.LiuLianCi, { at }, (monster) => this.OnLiuLianCiHit(monster));
  }

  /** The spikes hurt only with their own entry. */
  private OnLiuLianCiHit(monster: MonsterObj): void {
    // The sound below is outside this condition, so the spikes are heard even when they deal no
    // damage.
    if (this.has(SHARP_SPIKES)) this.hurt(monster, this.percent(this.value(SHARP_SPIKES)));
    this.sound(AudioTag.bawangliulian);
  }
}

registerHeroControl(40, LiuLianControl);
