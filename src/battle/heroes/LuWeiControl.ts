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
    return this.entry([Id.Skill1, Id.Skill10])?.pram1 ?? 1;
  }

  override DefaultSkillAction(): void {
    this.strikeAround(this.playCount, (monster) => {
      const angle = angleTo(this.here, monster.worldPosition);
      const ball = this.lucky(Id.Skill5);
      if (ball) this.PlayBackSkill(angle, ball.pram2);
      else this.PlayNormalSkill(angle);
    });
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    pierce(event, (monster) => {
      const frozen = monster.HasBuff(MonsterObjBuffType.BingDong) ? this.entry(Id.Skill2) : null;
      if (frozen) this.PlayChuanDao(monster, frozen.pram2);
      this.OnHitMonster(monster, 100 + (frozen?.pram1 ?? 0));
    });
  }

  private PlayNormalSkill(angle: number): void {
    this.sound(AudioTag.shandianluwei);
    this.launch(SkillRes.Normal, { angle, hp: 1 });
  }

  /** Ball lightning, out and back. */
  private PlayBackSkill(angle: number, percent: number): void {
    const ball: Launch = { angle, setup: (skill) => (motion(skill, SkillShootBack).isBack = true) };
    this.sweep(SkillRes.ShanDianQiu, ball, (monster) => this.shock(monster, percent));
  }

  private OnHitMonster(monster: MonsterObj, percent: number): void {
    splash(SceneEffectConfig.ShanDianBaoZa, monster);
    this.shock(monster, percent);
    if (this.lucky(Id.Skill9)) monster.AddBuff(JinGuBuff.CrateData(this.hero));
  }

  /** After enough kills a great bolt goes towards the last one; its own kills do not count. */
  private shock(monster: MonsterObj, percent: number): void {
    const killPos = monster.centerWorldPos;
    const row = this.entry(Id.Skill7);
    if (!this.hurt(monster, this.percent(percent)) || !reached(this.kept, 'killCount', row?.pram1) || !row) return;
    this.sweep(SkillRes.DaShanDian, { angle: angleTo(this.here, killPos) }, (one) => {
      this.PlayChuanDao(one, row.pram3);
      this.hurt(one, this.percent(row.pram2));
    });
  }

  /** A bolt that jumps from a monster to the nearest one that it has not struck, so many times. */
  private PlayChuanDao(from: MonsterObj, hops: number): void {
    const at = from.centerWorldPos;
    const next = this.closest(at, [from]);
    if (!next) return;
    this.launch(SkillRes.ChuanDao, {
      at,
      angle: angleTo(at, next.centerWorldPos),
      hp: hops,
      setup: (chain) => chain.SetExcludeObj(from),
      onHit: (event) => this.OnChuanDaoHit(event),
    });
  }

  private OnChuanDaoHit(event: SkillColliderEvent): void {
    const chain = event.skillFunc;
    pierce(event, (monster) => {
      const next = chain.isRunning ? this.nextFor(chain) : undefined;
      const { x, y } = monster.centerWorldPos;
      if (next) chain.node.setWorldPosition(x, y);
      turnTo(chain, next);
      this.OnHitMonster(monster, 100);
    });
  }
}

registerHeroControl(39, LuWeiControl);
