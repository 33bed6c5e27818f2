/*
 * Throws a bouncing wrench and, by chance, missiles along with it. The registered skills roll for
 * plain missiles, for burning ones and for shots by robots nearby. Both kinds of missile go
 * through sendDaoDan and do their damage in the blast of DaoDanHitEvent, not by touch. A plain one
 * may also leave a fire there, and each plain launch moves a shared count that releases the giant
 * rocket.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import type { MonsterObj } from '../fight/MonsterObj';
import { SkillRange } from '../fight/motions/SkillRange';
import { SkillShoot } from '../fight/motions/SkillShoot';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { SkillPlayType } from '../state/BattleEnums';
import { HeroSkillId } from './HeroSkillId';
import { reached } from './shared/counts';
import { motion, pierce, turnTo } from './shared/hits';
import { PlantControl } from './shared/PlantControl';
import { YuMiJiQiRenControl } from './YuMiJiQiRenControl';

/** The skill objects of Tinker Carrot. */
export enum GongChengShiRes {
  Normal1 = 'gongchengshi_1',
  Normal2 = 'gongchengshi_2',
  Normal3 = 'gongchengshi_3',
  DaoDan = 'gongchengshi_daodan',
  DaoDanBomb = 'gongchengshi_hit_1',
  RanShaoDan = 'gongchengshi_ranshao',
  RanShaoDanBomb = 'gongchengshi_hit_ranshao',
  HeDan = 'gongchengshi_hedan',
  HeDanBomb = 'gongchengshi_hedan_bomb',
  HuoYan = 'gongchengshi_huoyan',
}

const Id = HeroSkillId.GongChengShi;
const Res = GongChengShiRes;
/**
 * A missile and its blast hang on the same entry, as the one is of no use without the other.
 */
const RES = {
  [Res.Normal1]: SkillFuncResInit.Create([
    { stage: 3, resName: Res.Normal2 },
    { stage: 5, resName: Res.Normal3 },
  ]),
  [Res.DaoDan]: SkillFuncResUnlock.Create(Id.DaoDan),
  [Res.DaoDanBomb]: SkillFuncResUnlock.Create(Id.DaoDan),
  [Res.RanShaoDan]: SkillFuncResUnlock.Create(Id.RanShaoDan),
  [Res.RanShaoDanBomb]: SkillFuncResUnlock.Create(Id.RanShaoDan),
  [Res.HeDan]: SkillFuncResUnlock.Create(Id.NBomb),
  [Res.HeDanBomb]: SkillFuncResUnlock.Create(Id.NBomb),
  [Res.HuoYan]: SkillFuncResUnlock.Create(Id.DaoDanFire),
};

/**
 * Lives in shared state, so plain missiles of different controls that get this object add to one
 * count.
 */
class Copies {
  /** Missiles since the last giant rocket. */
  daodanCount = 0;
}

/** Hero 11: a wrench that bounces from monster to monster, and missiles of all sizes. */
export class GongChengShiControl extends PlantControl {
  /** Bounces without entries. */
  static readonly defaultJumpCount = 1;

  override attackRange = new HeroAttackRange(3, 3);
  override skillFuncRes = RES;

  override Init(): void {
    this.RegisterSkill(SkillPlayType.Before, Id.DaoDan, () => this.SkillDaoDanBefore());
    this.RegisterSkill(SkillPlayType.Before, Id.RanShaoDan, (row) => this.SkillRanShaoDanBefore(row));
    this.RegisterSkill(SkillPlayType.Before, Id.RobotAtk, (row) => this.SkillRobotAtkBefore(row));
  }

  override DefaultSkillAction(): void {
    const target = this.closest();
    // The last 1 pays for the first hit and the rest for bounces. With 2 from the entries hp is 4:
    // one hit and three bounces.
    const hp = GongChengShiControl.defaultJumpCount + this.stacked(Id.AtkCount) + 1;
    if (!target) return;
    this.launch(Res.Normal1, { angle: this.aimAt(target), hp });
    this.sound(AudioTag.GongChengShi);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    const shot = event.skillFunc;
    pierce(event, (monster) => {
      // A shot that has ended with this hit must not be turned. The next target is chosen before
      // this monster is hurt.
      if (shot.isRunning) turnTo(shot, this.nextFor(shot));
      this.hurt(monster, this.CalculateAttackValue());
    });
  }

  private SkillDaoDanBefore(): void {
    if (!this.lucky(Id.DaoDan, this.stacked(Id.DaoDanRate))) return;
    const percent = 100 + this.stacked(Id.DaoDanDam);
    // The second entry replaces the first and keeps its number in another column: pram1 of 4 and
    // pram2 of 2 give 4 missiles, not 6.
    const count = this.entry(Id.DaoDanCount2)?.pram1 ?? this.entry(Id.DaoDanCount)?.pram2 ?? 1;
    for (let i = 0; i < count; i++) this.sendDaoDan(Res.DaoDan, Res.DaoDanBomb, percent);
  }

  private SkillRanShaoDanBefore({ pram1, pram2 }: CfgSkillData): void {
    // Rolled apart from the plain missiles, so one attack can send both kinds.
    if (MathHelper.RandomResult(pram1)) this.sendDaoDan(Res.RanShaoDan, Res.RanShaoDanBomb, pram2);
  }

  private SkillRobotAtkBefore({ pram1, pram2 }: CfgSkillData): void {
    if (!MathHelper.RandomResult(pram1)) return;
    // One roll serves all robots in reach. Each one that is in the fight sends a missile through
    // its own control, so those don't move the count here.
    for (const { heroCtrl } of this.GetRoundHeros(pram2))
      if (heroCtrl instanceof YuMiJiQiRenControl && heroCtrl.isBattle) heroCtrl.SendDaoDan();
  }

  /** Only plain missiles count towards the giant rocket, and only they leave a fire. */
  private sendDaoDan(res: GongChengShiRes, bomb: GongChengShiRes, percent: number): void {
    // The monster is ignored, since damage comes from the blast at the place of the hit. The
    // percent is fixed at launch and kept in the handler.
    this.homing(res, (_, at) => this.DaoDanHitEvent(bomb, at, percent));
    const row = res === Res.DaoDan ? this.entry(Id.NBomb) : null;
    // Counts launches, not hits, and once for each missile, so a volley of several can release the
    // rocket halfway through.
    if (row && reached(this.shared(Copies), 'daodanCount', row.pram1)) this.sendHeDan(row.pram2);
  }

  private DaoDanHitEvent(bomb: GongChengShiRes, at: Vec, percent: number): void {
    // With 30 in the entry the blast is 1.3 times as large. This holds for plain and burning
    // missiles, but not for the giant rocket.
    const size = 1 + this.value(Id.BiggerBomb) / 100;
    this.sweep(bomb, { at, size }, (monster) => this.hurt(monster, this.percent(percent)));
    this.sound(AudioTag.GongChengShiBomb);
    if (bomb === Res.DaoDanBomb) this.leaveFire(at);
  }

  private leaveFire(at: Vec): void {
    const row = this.entry(Id.DaoDanFire);
    if (!row) return;
    const setup = (fire: SkillFunc): void => {
      // pram1 is how long the fire lasts and pram2 its damage in percent. Both come from the row
      // read when the fire was lit.
      fire.playTime = row.pram1;
      motion(fire, SkillRange).timeClear = 1;
    };
    this.sweep(Res.HuoYan, { at, setup, ground: true }, (monster) => this.hurt(monster, this.percent(row.pram2)));
  }

  /** The giant rocket rises from the screen's lower edge and bursts in the middle of the field. */
  private sendHeDan(percent: number): void {
    const { x, y } = this.middle;
    this.launch(Res.HeDan, {
      at: { x, y: 0 },
      setup: (rocket) => {
        // It starts at height 0, so a flight as long as the middle's y ends right there: with y at
        // 600 it flies 600.
        motion(rocket, SkillShoot).shootLength = y;
        // Nothing may stop the rocket on its way, so it hits no one itself; the damage comes from
        // the sweep in onStop.
        rocket.isCheckCollider = false;
      },
      onStop: (at) => this.sweep(Res.HeDanBomb, { at }, (monster) => this.HeDanHitEvent(monster, percent)),
    });
  }

  private HeDanHitEvent(monster: MonsterObj, percent: number): void {
    this.hurt(monster, this.percent(percent));
  }
}

registerHeroControl(11, GongChengShiControl);
