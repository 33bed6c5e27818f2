import { Effect } from '../../engine/effects/Effect';
import { Rig } from '../../engine/rig/Rig';
import { UIEffectConf } from './UIEffectConf';

/** Stands on an effect that is one animation: it stops when that has come to its end. */
export class UISPineConf extends UIEffectConf {
  /** Absent: the one on the same node. */
  skeleton: Rig | undefined;
  /** Whether being shown starts or clears the animation. */
  on_enable = true;
  /** The animation starts again at its end, until the effect is stopped. */
  loop = false;
  /** Sparks and light around the skeleton, or all that there is. */
  private effect: Effect | undefined;
  private listening = false;
  /** False while somebody else plays the skeleton. */
  private playsIt = false;

  /** Seconds of the animation that plays when none is named. */
  get aniTime(): number {
    const { skeleton } = this;
    return skeleton ? skeleton.durationOf(skeleton.startClip) : (this.effect?.duration ?? 0);
  }

  override onLoad(): void {
    this.find();
  }

  override onEnable(): void {
    this.isOnPool = false;
    if (!this.on_enable) return;
    if (this.playOnAwake) this.play();
    else this.skeleton?.clearTracks();
  }

  override onDisable(): void {
    this.cancelTimers();
  }

  /** Stays under its parent. */
  override play(_parent?: unknown, animName?: string): void {
    this.find();
    super.play(undefined, animName);
  }

  protected override startParts(animName: string | undefined): void {
    const { skeleton, effect } = this;
    this.playsIt = true;
    effect?.play();
    if (!skeleton) return;
    skeleton.paused = false;
    skeleton.play(animName ?? (skeleton.startClip || (skeleton.clipNames[0] ?? '')), this.loop);
  }

  protected override stopParts(): void {
    this.playsIt = false;
    this.effect?.stop();
    this.skeleton?.clearTracks();
  }

  private find(): void {
    if (this.listening) return;
    this.listening = true;
    this.skeleton ??= this.node.get(Rig);
    this.effect = this.node.get(Effect);
    if (this.effect) this.effect.playOnAwake = false;
    const over = (): void => {
      if (this.playsIt && this.playTime <= 0 && !this.loop) this.stop();
    };
    if (this.skeleton) this.skeleton.events.on('complete', over);
    else this.effect?.events.on('ended', over);
  }
}
