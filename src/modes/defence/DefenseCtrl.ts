/*
 * Turns touches on a hero piece into moves on the defence board. A drag runs down, move, up: the
 * first takes the pause, the second carries the piece, the last asks the scene for the target cell
 * and hands over the swap. The pause outlives the finger and ends in letGo, mostly from the swap's
 * callback.
 */
import { BaseControl } from '../../battle/board/BaseControl';
import { HeroObj } from '../../battle/board/HeroObj';
import { PlayerInputDecision } from '../../battle/board/PlayerInputDecision';
import { PIECE_CONTROLS } from '../../battle/state/battleClasses';
import { BattleData } from '../../battle/state/BattleData';
import { BattleModel } from '../../battle/state/BattleEnums';
import { BattleEventType } from '../../battle/state/BattleEvents';
import { PauseReason } from '../../battle/state/BattlePause';
import { EventCtrl } from '../../core/base/EventCtrl';
import type { Vec } from '../../engine/geometry';
import type { Touch } from '../../engine/Input';
import { defenceScene } from './DefBattleScene';

/** Lets the player drag a hero from pot to pot, and tap it off the board. The battle waits during a drag. */
export class DefenseCtrl extends BaseControl {
  private hero!: HeroObj;
  private input!: PlayerInputDecision;
  private isMove = false;
  /** This hero holds the pause: while it is dragged, and on its way to a pot. */
  private isHolding = false;
  /** From the piece to the finger. */
  private readonly offsetPos: Vec = { x: 0, y: 0 };

  override onLoad(): void {
    const hero = this.node.get(HeroObj);
    if (!hero) throw new Error('A touch control needs its piece.');
    this.hero = hero;
    this.input = this.node.add(PlayerInputDecision);
    this.input.OnTouchDown((touch) => this.down(touch));
    this.input.OnTouchMove((touch) => this.move(touch));
    this.input.OnTouchUp(() => this.up());
    this.input.OnClick(() => this.click());
  }

  override Delete(): void {
    this.letGo();
    this.input.destroy();
  }

  private down({ x, y }: Touch): void {
    const scene = defenceScene();
    if (!scene?.isCanCtrl) return;
    const { node } = this;
    this.isMove = this.isHolding = true;
    // Keeps the grabbed point under the finger: a piece at 200 touched at 215 gives 15, so a
    // finger at 300 later puts it at 285.
    this.offsetPos.x = x - node.worldX;
    this.offsetPos.y = y - node.worldY;
    node.index = Number.MAX_SAFE_INTEGER;
    this.hero.look.Hold(true);
    scene.pause.hold(PauseReason.Drag);
  }

  private move({ x, y }: Touch): void {
    if (this.isMove) this.node.setWorldPosition(x - this.offsetPos.x, y - this.offsetPos.y);
  }

  private up(): void {
    const scene = defenceScene();
    // A touch that down refused never set isMove, so its release moves nothing.
    if (!this.isMove || !scene) return;
    const { hero } = this;
    this.isMove = false;
    hero.look.Hold(false);
    const target = scene.GetSwapHeroIJ(hero.worldPosition);
    // At once, so that the tap that may follow counts.
    if (target === hero.ijNum) this.letGo();
    // If the hero is picked up again before it arrives, isMove is true and the pause stays with
    // the new drag.
    scene.SwapHero(hero.ijNum, target, () => this.isMove || this.letGo());
  }

  /**
   * During the guide a tap is only announced and the hero stays on the board.
   */
  private click(): void {
    const scene = defenceScene();
    if (BattleData.Inst().IsGuide()) EventCtrl.Inst().emit(BattleEventType.ClickHero, this.hero);
    else if (scene?.isCanCtrl) scene.RemoveHero(this.hero);
  }

  /**
   * May be called repeatedly: isHolding lets only the first call after a grab release the pause.
   * Delete relies on this too.
   */
  private letGo(): void {
    if (this.isHolding) BattleData.Inst().battleInfo.pause.release(PauseReason.Drag);
    this.isHolding = false;
  }
}

PIECE_CONTROLS.set(BattleModel.Defense, DefenseCtrl);
