/*
 * Shoots a bolt or a returning ball at several monsters around the hero and builds chains and a
 * great bolt on top of those hits. Bolt, chain and ball damage runs through shock, which reports
 * kills to AddKill; the count in kept decides when the great bolt flies. Chains start from frozen
 * monsters hit by a normal bolt and from monsters hit by the great bolt, and each hit of a chain
 * picks the next target. The great bolt deals its damage past shock, which keeps it from feeding
 * its own count.
 */
import type { CfgSkillData } from '../../core/config/rows';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillShootBack } from '../fight/motions/SkillShootBack';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { splash } from '../fight/splash';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { angleTo, motion, pierce, turnTo } from './shared/hits';
import { type Launch, PlantControl } from './shared/PlantControl';

/** The skill objects of Thunder Reed. */
export enum SkillRes {
  Normal = 'LuWei_1',
  ChuanDao = 'LuWeiHit',
  ShanDianQiu = 'ShanDianQiu',
  DaShanDian = 'DaShanDian',
}

const Id = HeroSkillId.LuWei;
/**
 * ChuanDao hangs on two entries because two things start a chain: a hit on a frozen monster with
 * Skill2 and a hit of the great bolt with Skill7.
 */
const RES = {
  [SkillRes.Normal]: SkillFuncResInit.Create(),
  [SkillRes.ChuanDao]: SkillFuncResUnlock.Create([Id.Skill2, Id.Skill7]),
  [SkillRes.ShanDianQiu]: SkillFuncResUnlock.Create(Id.Skill5),
  [SkillRes.DaShanDian]: SkillFuncResUnlock.Create(Id.Skill7),
};

/** Hero 39: a bolt for each of some monsters near; from frozen ones it jumps on. */
export class LuWeiControl extends PlantControl {
  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;
  /** Kills since the last great bolt. */
  override kept = { killCount: 0 };

  get playCount(): number {
    // Without either entry the attack still strikes at one monster.
    return this.entry([Id.Skill1, Id.Skill10])?.pram1 ?? 1;
  }

  override DefaultSkillAction(): void {
    this.strikeAround(this.playCount, (monster) => {
      const angle = angleTo(this.here, monster.worldPosition);
      // The roll is made per target, so one attack can mix balls and normal bolts.
      if (this.lucky(Id.Skill5)) this.PlayBackSkill(angle);
      else this.PlayNormalSkill(angle);
    });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      // The entry is asked for only when the monster is frozen, so a null here covers both a
      // monster that is not frozen and a hero without the entry.
      const frozen = monster.HasBuff(MonsterObjBuffType.BingDong) ? this.entry(Id.Skill2) : null;
      // The chain goes out before the damage, while the monster's position can still be read as it
      // was when struck. The damage then adds pram1 to 100, so a pram1 of 50 gives 150 percent.
      if (frozen) this.PlayChuanDao(monster, frozen.pram2);
      this.OnHitMonster(monster, 100 + (frozen?.pram1 ?? 0));
    });
  }

  private PlayNormalSkill(angle: number): void {
    this.sound(AudioTag.shandianluwei);
    this.launch(SkillRes.Normal, { angle, hp: 1 });
  }

  /** Ball lightning, out and back. */
  private PlayBackSkill(angle: number): void {
    const ball: Launch = { angle, setup: (skill) => (motion(skill, SkillShootBack).isBack = true) };
    this.sweep(SkillRes.ShanDianQiu, ball, (monster) => this.OnShanDianQiuHit(monster));
  }

  private OnShanDianQiuHit(monster: MonsterObj): void {
    // Going straight to shock leaves out the explosion and the Skill9 roll of OnHitMonster, but
    // kills by the ball still count towards the great bolt.
    this.shock(monster, this.entry(Id.Skill5)?.pram2 ?? 0);
  }

  private OnHitMonster(monster: MonsterObj, percent: number): void {
    splash(SceneEffectConfig.ShanDianBaoZa, monster);
    this.shock(monster, percent);
    if (this.lucky(Id.Skill9)) monster.AddBuff(JinGuBuff.CrateData(this.hero));
  }

  private shock(monster: MonsterObj, percent: number): void {
    // Read before the damage, because the great bolt needs the place where the monster stood when
    // it was struck.
    const killPos = monster.centerWorldPos;
    if (this.hurt(monster, this.percent(percent))) this.AddKill(killPos);
  }

  /** After enough kills a great bolt goes towards the last one. */
  private AddKill(killPos: Vec): void {
    const row = this.entry(Id.Skill7);
    // Nothing else in this class raises killCount, so the counting happens within reached. The
    // test of row keeps a hero without Skill7 from firing and narrows the type for the call.
    if (reached(this.kept, 'killCount', row?.pram1) && row) this.PlayDaShanDian(killPos, row);
  }

  private PlayDaShanDian(to: Vec, row: CfgSkillData): void {
    // The row travels along with the skill, so the hits use the same entry that set the number of
    // kills.
    this.sweep(SkillRes.DaShanDian, { angle: angleTo(this.here, to) }, (one) => this.OnDaShanDianHit(one, row));
  }

  /** Its own kills do not count towards the next one. */
  private OnDaShanDianHit(monster: MonsterObj, { pram2, pram3 }: CfgSkillData): void {
    // The bolts started here go on through OnHitMonster and shock, so their kills do count; only
    // the direct damage below stays out, because it calls hurt itself.
    this.PlayChuanDao(monster, pram3);
    this.hurt(monster, this.percent(pram2));
  }

  /** A bolt that jumps from a monster to the nearest one that it has not struck, so many times. */
  private PlayChuanDao(from: MonsterObj, hops: number): void {
    const at = from.centerWorldPos;
    const next = this.closest(at, [from]);
    // With no other monster to jump to, there is no chain at all.
    if (!next) return;
    this.launch(SkillRes.ChuanDao, {
      at,
      angle: angleTo(at, next.centerWorldPos),
      hp: hops,
      // The chain starts at the centre of this monster, so it must leave that monster out or it
      // could strike it at once.
      setup: (chain) => chain.SetExcludeObj(from),
      onHit: (event) => this.OnChuanDaoHit(event),
    });
  }

  private OnChuanDaoHit(event: SkillColliderEvent): void {
    const chain = event.skillFunc;
    pierce(event, (monster) => {
      // A chain that has stopped gets no further target, so it is not moved, and turnTo receives
      // undefined.
      const next = chain.isRunning ? this.nextFor(chain) : undefined;
      const { x, y } = monster.centerWorldPos;
      // Moves the chain to the centre of the struck monster before turnTo aims it, so that the
      // next leg starts there and not at the edge where the two touched.
      if (next) chain.node.setWorldPosition(x, y);
      turnTo(chain, next);
      // Jumps deal a plain 100 percent. OnHitMonster does not look at the frozen state, so a jump
      // onto a frozen monster gets no bonus and starts no second chain.
      this.OnHitMonster(monster, 100);
    });
  }
}

registerHeroControl(39, LuWeiControl);
