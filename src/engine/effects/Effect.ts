import { Component } from '../Component';
import { Emitter } from '../Emitter';
import { Node } from '../Node';
import { Stage } from '../Stage';
import type { EffectFile } from './EffectFile';
import { Effects } from './Effects';
import type { Player } from './Player';
import { makePlayer } from './players';

/**
 * Plays an effect's recipe on its node. The end is counted in steps and told without a screen as well; what is only
 * looked at is left out there.
 */
export class Effect extends Component {
  readonly events = new Emitter<{ ended: [] }>();
  playOnAwake = true;
  timeScale = 1;
  paused = false;
  private asked = '';
  private recipe: EffectFile | undefined;
  private layer: Node | undefined;
  private players: Player[] = [];
  private time = 0;
  private isPlaying = false;
  /** No new sparks; those that fly still burn out. */
  private fading = false;

  /** Resource path of the recipe. */
  get path(): string {
    return this.asked;
  }

  set path(value: string) {
    this.asked = value;
    this.recipe = Effects.I.get(value);
    this.dropPlayers();
    if (this.isPlaying) this.play();
  }

  get playing(): boolean {
    return this.isPlaying;
  }

  /** Seconds until it ends by itself; 0: it runs until it is stopped. */
  get duration(): number {
    return this.recipe?.time ?? 0;
  }

  play(): void {
    this.clear();
    const recipe = this.recipe;
    if (!recipe) return;
    this.isPlaying = true;
    this.fading = false;
    this.time = 0;
    if (!this.layer) {
      this.makePlayers(recipe);
      return;
    }
    for (const one of this.players) one.rewind?.();
    this.layer.active = true;
  }

  /** Ends it at once, or lets what flies burn out. */
  stop(soft = false): void {
    if (!this.isPlaying) return;
    if (soft && Stage.I.hasScreen) {
      this.fading = true;
      for (const one of this.players) one.fade?.();
      return;
    }
    this.clear();
  }

  override onLoad(): void {
    if (this.playOnAwake) this.play();
  }

  override update(dt: number): void {
    if (!this.isPlaying || this.paused) return;
    const step = dt * this.timeScale;
    this.time += step;
    let busy = false;
    for (const one of this.players) if (one.step(step, this.time)) busy = true;
    const over = this.duration > 0 && this.time >= this.duration - 1e-6;
    if (!over && !(this.fading && !busy)) return;
    this.clear();
    this.events.emit('ended');
  }

  override onDestroy(): void {
    this.players = [];
    this.events.clear();
  }

  private makePlayers(recipe: EffectFile): void {
    // A figure's clip may be what the game waits for; everything else is for the eye.
    const parts = Stage.I.hasScreen ? recipe.parts : recipe.parts.filter((part) => part.is === 'figure');
    if (parts.length === 0) return;
    const layer = this.node.addChild(new Node('effect'), recipe.under ? 0 : undefined);
    layer.touch = 'none';
    this.layer = layer;
    this.players = parts.map((part) => makePlayer[part.is](part as never, layer));
  }

  /** Its sprites wait for the next time: in a fight, making them costs more than moving them. */
  private clear(): void {
    this.isPlaying = false;
    if (!this.layer) return;
    if (this.players.every((one) => one.rewind)) this.layer.active = false;
    else this.dropPlayers();
  }

  private dropPlayers(): void {
    this.players = [];
    this.layer?.destroy();
    this.layer = undefined;
  }
}
