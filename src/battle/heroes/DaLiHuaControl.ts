/*
 * Sends petals along the column and lets their kills feed further shots. Petals, splinters, bombs
 * and the ShenYing sweep all deal their damage through doDamge, which calls OnKillMonster on a
 * kill; the splinters sent there come back to doDamge when they hit, so the chain feeds itself
 * until a roll fails or the cap holds. The registered skills add side petals, a timed volley and
 * the sweep to an attack. The kill count and the timer last for one fight.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { MonsterObjBuffType, SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { eachOnce, placeOf } from './shared/hits';
import { ColumnControl } from './shared/PlantControl';

/** The skill objects of Dazzling Dahlia. */
export enum DLHRes {
  Normal1 = 'dalihua_1',
  Normal2 = 'dalihua_2',
  Normal3 = 'dalihua_3',
  FenLie1 = 'dalihua_fenlie_1',
  FenLie2 = 'dalihua_fenlie_2',
  FenLie3 = 'dalihua_fenlie_3',
  Bomb = 'dalihua_bomb',
  ShenYing = 'dalihua_shenying',
}

const Id = HeroSkillId.DaLiHua;
const SPLINTERS = [Id.FenLie, Id.Skill11, Id.Skill11_A];
const MORE_SPLINTERS = [Id.FenLieCount, Id.Skill12, Id.Skill12_A];
const BOMB = [Id.AtkBomb, Id.Skill13, Id.Skill13_A];
const GREATER_STEP = [Id.AddAtk2, Id.Skill14, Id.Skill14_A];
/**
 * FenLie1 is also unlocked by TimeFenLie, because the timed volley sends splinters even when no
 * entry for bursting kills is there.
 */
const RES = {
  [DLHRes.Normal1]: SkillFuncResInit.Create([
    { stage: 4, resName: DLHRes.Normal2 },
    { stage: 6, resName: DLHRes.Normal3 },
  ]),
  [DLHRes.FenLie1]: SkillFuncResUnlock.Create(
    [...SPLINTERS, Id.TimeFenLie],
    [
      { stage: 4, resName: DLHRes.FenLie2 },
      { stage: 6, resName: DLHRes.FenLie3 },
    ],
  ),
  [DLHRes.Bomb]: SkillFuncResUnlock.Create(BOMB),
  [DLHRes.ShenYing]: SkillFuncResUnlock.Create(Id.ShenYing),
};
/** On their way at once: hardly any fight brings about more. Splinters kill, and each kill bursts into the next ones. */
const MOST_SPLINTERS = 40;
/** Pixels between the main petal and those at its sides. */
const SIDE = 20;

/** Hero 27: petals that go through the whole column; what they kill bursts into homing splinters. */
export class DaLiHuaControl extends ColumnControl {
  /** Frightened monsters that it has killed in this fight. */
  atkAddCount = 0;
  /** Seconds since the last timed volley. */
  timeFLTimer = 0;
  override attackRange = new HeroAttackRange(0.3, 20);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.AtkCount, () => this.SkillAtkCountBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.TimeFenLie, (row) => this.SkillTimeFenLieBefore(row));
    this.RegisterSkill(SkillPlayType.Before, Id.ShenYing, (row) => this.SkillShenYingBefore(row));
  }

  override OnFightStart(): void {
    this.atkAddCount = 0;
    this.timeFLTimer = 0;
  }

  override DefaultSkillAction(): void {
    this.sendNormalBullet(0);
  }

  override Run(dt: number): void {
    this.timeFLTimer += dt;
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    eachOnce(event, (monster) => {
      this.doDamge(monster);
      // The bomb goes off where the petal is, not at the monster's centre, and once for each
      // monster that the petal is credited with.
      this.playHitBomb(placeOf(event.skillFunc));
    });
    this.sound(AudioTag.dalihua);
  }

  private SkillAtkCountBefore(): void {
    // Offsets of 20 and -20 put one more petal on either side of the main one, at the same angle.
    this.sendNormalBullet(SIDE);
    this.sendNormalBullet(-SIDE);
  }

  private SkillTimeFenLieBefore({ pram1, pram2 }: CfgSkillData): void {
    // The step of 0 adds no time, since Run has counted it already. As this runs with an attack, a
    // volley that falls due between two attacks waits for the next one.
    if (reached(this, 'timeFLTimer', pram1, 0)) for (let i = 0; i < pram2; i++) this.sendFenLieBullet(this.here);
  }

  private SkillShenYingBefore({ pram1, pram2 }: CfgSkillData): void {
    // pram1 is the chance, pram2 the damage in percent: 150 gives a scale of 1.5.
    if (MathHelper.RandomResult(pram1))
      this.sweep(DLHRes.ShenYing, { angle: this.angleNum }, (monster) => this.doDamge(monster, pram2 / 100));
  }

  private sendNormalBullet(dx: number): void {
    this.launch(DLHRes.Normal1, { angle: this.angleNum, dx });
  }

  private sendFenLieBullet(from: Vec): void {
    this.homing(DLHRes.FenLie1, (monster, at) => this.FenLieHitEvent(monster, at), from);
  }

  private FenLieHitEvent(monster: MonsterObj, at: Vec): void {
    this.doDamge(monster);
    this.playHitBomb(at);
  }

  private playHitBomb(at: Vec): void {
    const row = this.entry(BOMB);
    // Bomb hits go straight to doDamge and not back through here, so a bomb never sets off another
    // bomb itself; its kills may still burst into splinters.
    if (row) this.sweep(DLHRes.Bomb, { at, size: row.pram1 }, (monster) => this.doDamge(monster));
  }

  private doDamge(monster: MonsterObj, scale = 1): void {
    const growth = this.entry(Id.AddAtk);
    // The greater step replaces the plain one and is not added to it. It has no effect alone, as
    // extra stays 0 without the AddAtk entry.
    const step = this.entry(GREATER_STEP)?.pram1 ?? growth?.pram2 ?? 0;
    // Only full groups of kills count. With pram1 at 10, a step of 5 and 23 kills, two groups give
    // 2 * 5 / 100 = 0.1.
    const extra = growth ? (Math.floor(this.atkAddCount / growth.pram1) * step) / 100 : 0;
    const damage = this.CalculateAttackValue(extra, scale);
    // Health and fear are looked at before the hit, while the monster still has them. The count
    // below then needs both this forecast and a real kill.
    const counts = growth !== null && damage >= monster.hp && monster.HasBuff(MonsterObjBuffType.KonJu);
    const at = monster.centerWorldPos;
    if (!this.hurt(monster, damage)) return;
    this.OnKillMonster(at);
    if (counts) this.atkAddCount += 1;
  }

  private OnKillMonster(at: Vec): void {
    // Tested once for each burst, so a burst that begins at 39 is still sent whole. The timed
    // volley does not pass through here and is not held back.
    if (this.locker.count >= MOST_SPLINTERS) return;
    const burst = this.lucky(SPLINTERS, this.stacked(Id.FenLieRate));
    // The extra splinters raise the number of a lucky burst, not its chance: 2 from the row and 1
    // more make 3.
    if (burst) for (let i = 0; i < burst.pram2 + this.value(MORE_SPLINTERS); i++) this.sendFenLieBullet(at);
  }
}

registerHeroControl(27, DaLiHuaControl);
