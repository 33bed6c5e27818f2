/*
 * Strikes at the places of the closest monsters and builds further effects on those strikes. A hit
 * goes through OnHitEvent to GongJiSkillAction, which may leave slime, may root and then hurts; if
 * the monster is dead afterwards, thorns may grow on the spot. Slime and thorns report their hits
 * to handlers of their own, and both slow. Apart from attacks, Run roots the whole field at
 * intervals, on a clock that is held in shared state and not in the control.
 */
import { MathHelper } from '../../core/util/MathHelper';
import type { Vec } from '../../engine/geometry';
import { Time } from '../../engine/Time';
import { AudioTag } from '../../ui/audio/AudioTag';
import { HeroAttackRange } from '../fight/HeroAttackRange';
import { JinGuBuff } from '../fight/monsterBuffs/holds';
import { BingShuangJianSuBuff } from '../fight/monsterBuffs/slows';
import type { MonsterObj } from '../fight/MonsterObj';
import { MonterBuff } from '../fight/MonterBuff';
import { SkillRange } from '../fight/motions/SkillRange';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import type { SkillColliderEvent } from '../fight/SkillColliderEvent';
import type { SkillFunc } from '../fight/SkillFunc';
import { SkillFuncResInit, SkillFuncResUnlock } from '../fight/SkillFuncRes';
import { registerHeroControl } from '../state/battleClasses';
import { firstOnce, motion } from './shared/hits';
import { PlantControl } from './shared/PlantControl';

/** The entries that Gator Pear looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIdType {
  skill1 = 551,
  skill2 = 552,
  skill3 = 553,
  skill4 = 554,
  skill5 = 555,
  skill6 = 556,
  skill7 = 557,
  skill8 = 558,
  skill9 = 559,
  skill10 = 560,
  skill11 = 672,
  skill12 = 673,
  skill13 = 674,
  skill14 = 675,
  skill11_A = 787,
  skill12_A = 788,
  skill13_A = 789,
  skill14_A = 790,
}

/** The skill objects of Gator Pear. */
export enum ELiRes {
  Normal = 'eli_1',
  NianYe = 'eli_nianye',
  JianCi = 'eli_jianci',
}

const Id = SkillIdType;
const SLIME = [Id.skill1, Id.skill11, Id.skill11_A];
const STRIKES = [Id.skill3, Id.skill12, Id.skill12_A];
const SHARP_THORNS = [Id.skill9, Id.skill13, Id.skill13_A];
const FATAL_ROOT = [Id.skill10, Id.skill14, Id.skill14_A];
const RES = {
  [ELiRes.Normal]: SkillFuncResInit.Create(),
  [ELiRes.NianYe]: SkillFuncResUnlock.Create(SLIME),
  [ELiRes.JianCi]: SkillFuncResUnlock.Create(Id.skill5),
};
/** Share of their speed that slime and thorns take. */
const SLOW = 0.15;

/**
 * Reached through shared and not kept as a field of the control, so that one rooting of the field
 * restarts the clock for whoever holds the same object.
 */
class Copies {
  /** When the field was last rooted, in the game's real seconds: pauses count. */
  _nianYeJuTime: number | undefined;
}

/** Hero 46: snaps at the closest monsters where they stand, and leaves slime and thorns. */
export class ELiControl extends PlantControl {
  /** Seconds that thorns stay. */
  readonly jianci_time = 3.5;
  override attackRange = new HeroAttackRange(5, 5);
  override skillFuncRes = RES;

  override DefaultSkillAction(): void {
    const chosen: MonsterObj[] = [];
    for (let left = this.entry(STRIKES)?.pram2 ?? 1; left > 0; left--) {
      // Monsters already chosen are left out, so each strike has another target. With three
      // strikes and two monsters in reach, the third finds none and the loop ends.
      const monster = this.closest(this.here, chosen);
      if (!monster) break;
      chosen.push(monster);
      // The place is taken now, and the strike doesn't follow a monster that walks on.
      this.launch(ELiRes.Normal, { at: monster.worldPosition });
    }
    this.sound(AudioTag.xiangpumao);
  }

  override Run(): void {
    const row = this.entry(Id.skill7);
    if (!row) return;
    const { now } = Time.I;
    const copies = this.shared(Copies);
    // The first run with the entry only starts the clock, so the first rooting comes a full
    // interval later.
    copies._nianYeJuTime ??= now;
    // The clock knows nothing of the fight's speed, so the interval is divided by it: 10 seconds
    // at double speed are 5 real ones. The tiny allowance keeps a rounding error from costing
    // another frame.
    if (now - copies._nianYeJuTime < row.pram1 / this.playerBattleInfo.globalTimeScale - 1e-6) return;
    // Set before the rooting, so another control that shares the clock finds it fresh and doesn't
    // root again.
    copies._nianYeJuTime = now;
    this.sendNainYeJu(row.pram2);
  }

  override OnHitEvent(event: SkillColliderEvent): void {
    // One monster for each strike; its jaws stay to be seen.
    event.skillFunc.isCheckCollider = false;
    firstOnce(event, (monster) => {
      // Taken before the hit, because the thorns need the place after the monster has died.
      const at = monster.worldPosition;
      this.GongJiSkillAction(monster);
      // Asked of the monster and not of the damage, so a death by a fatal root brings thorns as
      // well.
      if (monster.IsDied()) this.JiShaJiaSkillAction(at);
    });
    this.sound(AudioTag.bingshuangshouji);
  }

  private GongJiSkillAction(monster: MonsterObj): void {
    if (this.lucky(SLIME))
      this.launch(ELiRes.NianYe, { at: monster.worldPosition, ground: true, onHit: (hit) => this.nianYeHitEvent(hit) });
    const root = this.lucky(Id.skill2);
    // Rooting goes before the damage, so the health limit for a fatal root is compared with what
    // the monster had before this strike.
    if (root) this.SkillActionJinGu(monster, root.pram2);
    this.hurt(monster, this.CalculateAttackValue());
  }

  /** Roots the whole field. */
  private sendNainYeJu(seconds: number): void {
    this.show(SceneEffectConfig.ELiJuXingNianYe, this.middle);
    for (const monster of this.monsters) this.SkillActionJinGu(monster, seconds);
  }

  /**
   * Used by single strikes and by the rooting of the whole field, so the fatal chance applies to
   * both. With pram1 at 20 a monster has to be below a fifth of its health; exactly a fifth is not
   * enough.
   */
  private SkillActionJinGu(monster: MonsterObj, seconds: number): void {
    monster.AddBuff(JinGuBuff.CrateData(this.hero, seconds));
    const row = this.entry(FATAL_ROOT);
    if (row && monster.hpProgress < row.pram1 / 100 && MathHelper.RandomResult(row.pram2)) monster.ZhanSha(this.hero);
  }

  /** Thorns may grow where it has killed. */
  private JiShaJiaSkillAction(at: Vec): void {
    if (!this.lucky(Id.skill5)) return;
    const setup = (skill: SkillFunc): void => {
      // Set on the skill object before it plays: 3.5 seconds, or 5.5 with 2 from skill8.
      skill.playTime = this.jianci_time + this.value(Id.skill8);
      motion(skill, SkillRange).timeClear = 1;
    };
    this.launch(ELiRes.JianCi, { at, ground: true, setup, onHit: (hit) => this.jianCiHitEvent(hit) });
  }

  private nianYeHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      this.slow(monster);
      this.hurt(monster, this.CalculateAttackValue());
    });
  }

  private jianCiHitEvent(event: SkillColliderEvent): void {
    firstOnce(event, (monster) => {
      this.slow(monster);
      const row = this.entry(SHARP_THORNS);
      // Thorns slow in any case, but hurt only with this entry and only monsters above the health
      // limit. The damage comes from maximum health, not from the attack: 3 percent of 2000 is 60.
      if (row && monster.hpProgress > row.pram1 / 100) this.hurt(monster, (monster.maxHp * row.pram2) / 100);
    });
  }

  private slow(monster: MonsterObj): void {
    // Slime and thorns give the same slow here, and no entry changes its share or its time.
    monster.AddBuff(BingShuangJianSuBuff.CreateData(this.hero, MonterBuff.DefaultTime, SLOW));
    this.sound(AudioTag.bingjian);
  }
}

registerHeroControl(46, ELiControl);
