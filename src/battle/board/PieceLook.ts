import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import { Pictures } from '../../engine/Pictures';
import { Chance } from '../../engine/Random';
import { registerComponent } from '../../engine/Templates';
import { tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { SpSkeletonBase } from '../../ui/effect/SpSkeletonBase';
import { UH } from '../../ui/res/UIHelper';
import { UiText } from '../../uikit/UiText';
import { HeroAnimationRemind } from '../state/BattleConst';
import { HeroAnimationType } from '../state/BattleEnums';

const BODY = 'body';
/** Movements that are added to what the piece does. */
const EXTRA = 1;
/** The pose that tells its stage. */
const STAGE = 2;
const HELD = 1.14;
/** Seconds, as long as a piece takes to vanish. */
const JOIN = 0.25;

const LOOPS: ReadonlySet<HeroAnimationType> = new Set([HeroAnimationType.Await, ...HeroAnimationRemind]);

/** How a piece looks and moves. Nothing of it decides anything, but for the ends of its clips. */
export class PieceLook extends Component {
  static readonly nodes: readonly string[] = ['Icon', 'Level'];

  /** Carries the figure. */
  Icon!: Node;
  /** The badge with its stage. */
  Level!: Node;
  /** A hero may have movements of its own: "attack3" is how hero 3 attacks. */
  manner = 0;
  private label: UiText | undefined;
  private figure: SpSkeletonBase | undefined;
  private readonly ends = new Map<string, () => void>();

  get Anima(): SpSkeletonBase {
    if (!this.figure) {
      const figure = this.Icon.get(SpSkeletonBase);
      if (!figure) throw new Error('A piece has no figure.');
      figure.events.on('complete', (clip, track) => void (track === 0 && this.AnimationFinish(clip)));
      this.figure = figure;
    }
    return this.figure;
  }

  SetPicture(path: string): void {
    this.Anima.changSkin(BODY, path);
    // What is loaded already shows at once.
    if (Pictures.I.has(path)) this.Anima.setPicture(BODY, path);
  }

  /** The plate and the rank of a plant's stage; seedlings, coins and boxes have 0. */
  SetStage(stage: number): void {
    this.Anima.play(`stage${stage}`, true, STAGE);
  }

  /** `done` is called when the clip ends; a later one for the same clip takes its place. */
  PlayAnimation(name: HeroAnimationType, done?: () => void): void {
    const clip = this.clipOf(name);
    if (done) this.ends.set(clip, done);
    const loop = LOOPS.has(name);
    const entry = this.Anima.play(clip, loop);
    if (!entry) this.after(0, () => this.AnimationFinish(clip));
    // A board that breathes in step looks like a machine.
    else if (name === HeroAnimationType.Await) entry.time = Chance.I.looks.next() * entry.end;
    else if (!loop && name !== HeroAnimationType.Destroy) this.Anima.queue(this.clipOf(HeroAnimationType.Await), true);
  }

  AnimationFinish(name: string): void {
    const done = this.ends.get(name);
    this.ends.delete(name);
    done?.();
  }

  StopAnimation(): void {
    this.PlayAnimation(HeroAnimationType.Await);
  }

  ShowLevel(stage: number | undefined): void {
    this.Level.active = stage !== undefined;
    if (stage === undefined) return;
    this.label ??= this.makeLabel();
    this.label.text = String(stage);
  }

  ShowOutline(on: boolean): void {
    UH.SetSpriteMatActive(this.Icon, on);
  }

  /** It comes up from below the board, so it is not seen at first. */
  Emerge(seconds: number): void {
    const { node } = this;
    node.alpha = 0;
    tween({
      from: 0,
      to: 1,
      time: seconds,
      ease: 'quadIn',
      while: () => node.isValid && node.active,
      onUpdate: (alpha) => {
        node.alpha = alpha;
      },
    });
  }

  /** While it vanishes it is drawn to the piece that grows out of it, so far away. */
  Join(dx: number, dy: number): void {
    const { Icon, node } = this;
    tween({
      from: 0,
      to: 1,
      time: JOIN,
      ease: 'quadIn',
      while: () => node.isValid && node.active,
      onUpdate: (part) => Icon.setPosition(dx * part, dy * part),
    });
  }

  override onDisable(): void {
    this.Icon.setPosition(0, 0);
  }

  /** It arrives with its weight. */
  Land(): void {
    this.Anima.play('land', false, EXTRA);
    AudioManager.Inst().Play(AudioTag.LuoDi);
  }

  /** It shakes its head at a move that cannot be. */
  Refuse(): void {
    this.Anima.play('refuse', false, EXTRA);
  }

  /** It follows a finger. */
  Hold(on: boolean): void {
    this.Icon.setScale(on ? HELD : 1);
  }

  /** As a new piece is. */
  Reset(): void {
    this.ends.clear();
    this.manner = 0;
    this.Anima.reset();
    this.node.alpha = 1;
    this.Hold(false);
    this.ShowLevel(undefined);
    this.ShowOutline(false);
  }

  private clipOf(name: HeroAnimationType): string {
    const own = `${name}${this.manner}`;
    return this.Anima.durationOf(own) > 0 ? own : name;
  }

  private makeLabel(): UiText {
    const label = new UiText();
    label.setSize(40, 40);
    label.setPosition(-20, -17);
    label.fontSize = 27;
    label.align = 'center';
    label.setOutline(0x5a3314, 3);
    this.Level.addChild(label.node);
    return label;
  }
}

registerComponent('PieceLook', PieceLook);
