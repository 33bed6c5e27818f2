/*
 * The special cells of the board, each with its own effect on the hero that stands there. Harm,
 * attack speed and race cells add to the hero's LocalAttriBuff on entering and take the same
 * amount off on leaving, so the two calls must come in pairs and with unchanged data. The
 * dizziness cell runs a timer of its own, and the swap cell acts once when a fight starts. The
 * classes are registered by their type at the end, as the module loads.
 */
import { Timer, type TimerHandle } from '../../core/base/Timer';
import { heroRow } from '../../core/model/heroRows';
import type { HeroObj } from '../board/HeroObj';
import { BaseCellSpCell, type CellEffect, pair } from './BaseCellSpCell';
import { registerSpCell } from './battleClasses';
import { BattleState, CellSpType, HeroObjBuffType } from './BattleEnums';
import { RunningBattle } from './RunningBattle';

/** Seconds between two looks at who gets dizzy, and for how long. */
const TICK = 0.1;
/**
 * In seconds; passed on as the time of the buff.
 */
const DIZZY = 1;

/** Whoever stands here hits harder, or softer. */
export class CellSpCellHarm extends BaseCellSpCell {
  override get notActiveEffectCfg(): readonly CellEffect[] {
    return pair(1208065, 1208063);
  }

  override get activeEffectCfg(): readonly CellEffect[] {
    // Zero goes with the gains; only a negative pram shows the other pair.
    return this.data.pram >= 0 ? pair(1208065, 1208059) : pair(1208069, 1208060);
  }

  override OnEnter(hero: HeroObj): void {
    // The pram is a percentage: 20 adds 0.2, and -20 takes 0.2 off.
    hero.LocalAttriBuff.harmScale += this.data.pram / 100;
  }

  override OnExit(hero: HeroObj): void {
    // Has to mirror OnEnter exactly, or a hero that is moved on and off would keep a rest of the
    // effect.
    hero.LocalAttriBuff.harmScale -= this.data.pram / 100;
  }
}

/** Attacks more often, or less. */
export class CellSpCellAttackSpeed extends BaseCellSpCell {
  override get notActiveEffectCfg(): readonly CellEffect[] {
    // Here the sign already shows while the cell is not active, unlike on a harm cell.
    return pair(this.data.pram >= 0 ? 1208065 : 1208066, 1208064);
  }

  override get activeEffectCfg(): readonly CellEffect[] {
    return this.data.pram >= 0 ? pair(1208065, 1208061) : pair(1208069, 1208062);
  }

  override OnEnter(hero: HeroObj): void {
    hero.LocalAttriBuff.attackSpeed += this.data.pram / 100;
  }

  override OnExit(hero: HeroObj): void {
    hero.LocalAttriBuff.attackSpeed -= this.data.pram / 100;
  }
}

/** Gets dizzy from time to time. */
export class CellSpCellDizziness extends BaseCellSpCell {
  /**
   * Held so that the timer can be cancelled when the fight starts and when the cell is deleted.
   */
  private timer: TimerHandle | undefined;
  /** Seconds of the fight since the last time. */
  private waited = 0;

  override get notActiveEffectCfg(): readonly CellEffect[] {
    return [{ effectId: 1208067 }];
  }

  override get activeEffectCfg(): readonly CellEffect[] {
    return [{ effectId: 1208057 }];
  }

  override Start(): void {
    this.timer = Timer.Inst().AddRunTimer(() => this.tick(), TICK);
  }

  override OnFightStart(): void {
    this.waited = 0;
    // Ticks count from here on, not from the moment when the board was made.
    Timer.Inst().CancelTimer(this.timer);
    // The old timer must be cancelled before this, or two would run and the time would count
    // double.
    this.Start();
  }

  override OnExit(): void {
    // Whoever comes next waits the full time, not the rest of the one who left.
    this.waited = 0;
  }

  override Delete(): void {
    // Without this the timer would go on calling tick for a cell that is gone.
    Timer.Inst().CancelTimer(this.timer);
    super.Delete();
  }

  private tick(): void {
    const { battleInfo } = RunningBattle.Inst().data;
    // Outside a fight, or while the cell is not active, the time stands still but is not lost.
    if (!this.isActive || battleInfo.GetBattleState() !== BattleState.Figth) return;
    // Follows the speed of the battle: with a pram of 3 it takes 30 ticks at scale 1, and 15 at
    // scale 2.
    this.waited += TICK * battleInfo.globalTimeScale;
    // Tenths do not add up exactly.
    if (this.waited < this.data.pram - TICK / 2) return;
    this.waited = 0;
    console.log('添加了buff');
    this.hero?.AddBuff({ buffType: HeroObjBuffType.XuanYun, time: DIZZY });
  }
}

/** Changes places with another piece when the fight begins. */
export class CellSpCellSwap extends BaseCellSpCell {
  override get notActiveEffectCfg(): readonly CellEffect[] {
    return [{ effectId: 1208068 }];
  }

  override get activeEffectCfg(): readonly CellEffect[] {
    return [{ effectId: 1208056 }];
  }

  override OnFightStart(): void {
    const scene = RunningBattle.Inst().battleScene;
    const { hero } = this;
    // An empty cell does not draw at all.
    const other = hero && scene?.GetRandomHero();
    if (!other) return;
    console.log('交换了');
    // The draw may hit the hero of this very cell; then nothing moves.
    if (other !== hero) scene?.board?.SwapHero(hero, other, undefined, false);
  }
}

/** Heroes of one race hit harder here. */
export class CellSpCellProperty extends BaseCellSpCell {
  override get notActiveEffectCfg(): readonly CellEffect[] {
    return [{ effectId: `cell_race_${this.data.pram}` }];
  }

  override get activeEffectCfg(): readonly CellEffect[] {
    return this.notActiveEffectCfg;
  }

  override OnEnter(hero: HeroObj): void {
    // Here pram is the race and pram2 the percentage: 30 adds 0.3 for a hero of that race and
    // nothing for others.
    if (this.isFor(hero)) hero.LocalAttriBuff.harmScale += this.data.pram2 / 100;
  }

  override OnExit(hero: HeroObj): void {
    if (this.isFor(hero)) hero.LocalAttriBuff.harmScale -= this.data.pram2 / 100;
  }

  private isFor(hero: HeroObj): boolean {
    // Items are ruled out before their id is looked up among the heroes. OnEnter and OnExit both
    // ask this, so what was added is taken off as long as the hero_id stays the same.
    return !hero.IsItem() && heroRow(hero.data.hero_id)?.hero_race === this.data.pram;
  }
}

// This runs on import; a program that never loads the module does not know these cells.
registerSpCell(CellSpType.Harm, CellSpCellHarm);
registerSpCell(CellSpType.AttackSpeed, CellSpCellAttackSpeed);
registerSpCell(CellSpType.Dizziness, CellSpCellDizziness);
registerSpCell(CellSpType.Swap, CellSpCellSwap);
registerSpCell(CellSpType.Property, CellSpCellProperty);
