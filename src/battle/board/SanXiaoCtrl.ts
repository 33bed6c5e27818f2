import type { EaseName } from '../../engine/ease';
import type { Touch } from '../../engine/Input';
import { clamp, distance } from '../../engine/math';
import type { Node } from '../../engine/Node';
import { type Tween, tween } from '../../engine/Tween';
import { AudioManager } from '../../ui/audio/AudioManager';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UIEffectConf } from '../../ui/effect/UIEffectConf';
import { BattleTweenerType } from '../fight/BattleTweenerType';
import { SceneEffect } from '../fight/SceneEffect';
import { SceneEffectConfig } from '../fight/SceneEffectConfig';
import { MAP_COL } from '../state/BattleConst';
import { BaseControl } from './BaseControl';
import type { BattleBoard } from './BattleBoard';
import { dragDirection, isDown } from './dragDirection';
import type { HeroObj } from './HeroObj';
import { PlayerInputDecision } from './PlayerInputDecision';

const SELECT = 60;
/** A step of the tutorial is easier to do. */
const SELECT_GUIDE = 20;
/** What the tutorial asks for: to swap two pieces, or to throw one off the board. */
const GUIDE_SWAP = 1;
const GUIDE_DISCARD = 2;

/** Lets the player drag, hold and tap a piece of the match-3 board. */
export class SanXiaoCtrl extends BaseControl {
  /** The piece on the same node. */
  heroObj!: HeroObj;
  /** Set by the board for each piece that it makes. */
  board!: BattleBoard;
  /** How far from its cell a piece can be dragged. */
  readonly maxDragRadius = 140;
  private isMove = false;
  private isLongPress = false;
  private offsetX = 0;
  private offsetY = 0;
  private longPressEffect: Node | undefined;
  private initToTweenr: Tween | undefined;
  private moveTweenr: Tween | undefined;

  override onLoad(): void {
    const input = this.node.add(PlayerInputDecision);
    input.OnTouchDown((touch) => this.TouchDown(touch));
    input.OnTouchMove((touch) => this.TouchMove(touch));
    input.OnTouchUp(() => this.TouchUp());
    input.OnClick(() => this.ClickEvent());
    input.OnTouchLongPressStart(() => this.TouchLongPressStart());
    input.OnTouchLongPress(() => this.TouchLongPress());
    input.OnTouchLongPressEnd(() => this.TouchLongPressEnd());
  }

  /** Moves the piece within its parent. */
  MovePos(x: number, y: number, done?: () => void, duration = 0.2, ease: EaseName = 'sineOut'): void {
    // Whoever holds it loses it.
    this.release();
    this.end(this.initToTweenr);
    this.end(this.moveTweenr);
    this.moveTweenr = this.run(x, y, duration, ease, done);
  }

  /** Back to its cell. */
  ToInitPos(): void {
    this.end(this.initToTweenr);
    const { x, y } = this.heroObj.initPos;
    this.initToTweenr = this.run(x, y, 0.1, 'linear');
  }

  override Delete(): void {
    this.release();
    this.end(this.initToTweenr);
    this.end(this.moveTweenr);
    this.TouchLongPressEnd();
  }

  // Gestures

  private TouchDown({ x, y }: Touch): void {
    const { board, heroObj, node } = this;
    if (!board.acceptsMove || board.dragged || !heroObj.battleInfo.HasStep()) return;
    this.isMove = true;
    board.dragged = heroObj;
    // A piece that came during the fight has been measured on the small board.
    heroObj.InitPos(heroObj.initPos.x, heroObj.initPos.y);
    this.offsetX = x - node.worldX;
    this.offsetY = y - node.worldY;
    node.index = Number.MAX_SAFE_INTEGER;
    heroObj.look.Hold(true);
  }

  private TouchMove(touch: Touch): void {
    if (!this.isMove) return;
    const { initWorldPos } = this.heroObj;
    const dx = touch.x - this.offsetX - initWorldPos.x;
    const dy = touch.y - this.offsetY - initWorldPos.y;
    const share = clamp(this.maxDragRadius / (distance(0, 0, dx, dy) || 1), 0, 1);
    this.node.setWorldPosition(initWorldPos.x + dx * share, initWorldPos.y + dy * share);
  }

  private TouchUp(): void {
    if (!this.isMove) return;
    this.release();
    const { board, heroObj } = this;
    // The fight may have begun while the finger was down.
    const target = board.acceptsMove ? this.GetSwapItem() : undefined;
    if (!target) {
      this.ToInitPos();
      return;
    }
    if (target !== heroObj) {
      board.SwapHero(heroObj, target, () => board.CheckSanXiao());
      heroObj.battleInfo.AddStepNum(-1);
      return;
    }
    if (isDown(...this.drag())) this.refuse();
    else board.DiscardHero(heroObj);
  }

  private TouchLongPressStart(): void {
    if (!this.isMove || !this.board.acceptsMove) return;
    this.isLongPress = true;
    const at = { x: this.node.worldX, y: this.node.worldY };
    SceneEffect.Inst().Play(SceneEffectConfig.ChangAn, undefined, at, (effect) => {
      if (!this.isLongPress) {
        effect.get(UIEffectConf)?.clean();
        return true;
      }
      this.longPressEffect = effect;
      return false;
    });
  }

  private TouchLongPress(): void {
    const { board, heroObj } = this;
    if (!this.isMove || !board.acceptsMove || heroObj.battleInfo.data.IsGuide()) return;
    this.release();
    board.DiscardHero(heroObj);
  }

  private TouchLongPressEnd(): void {
    this.isLongPress = false;
    this.longPressEffect?.get(UIEffectConf)?.clean();
    this.longPressEffect = undefined;
  }

  private ClickEvent(): void {
    this.board.OnTouchSingleHero(this.heroObj);
  }

  // Where a drag leads

  /** The piece to swap with; the piece itself when it leaves the board; undefined when it goes nowhere. */
  private GetSwapItem(): HeroObj | undefined {
    const { heroObj } = this;
    const { data, skillAttri } = heroObj.battleInfo;
    const step = data.IsGuide() ? data.GetGuideStepCfg() : undefined;
    const diagonal = skillAttri.isCanXieJiao;
    const near = !diagonal && step?.guide_id === GUIDE_DISCARD;
    const to = dragDirection(...this.drag(), diagonal, near ? SELECT_GUIDE : SELECT);
    const target = to && this.targetAt(heroObj.i + to[0], heroObj.j + to[1]);
    if (!target || !step) return target;
    const isThere = (hero: HeroObj, cell: string): boolean => cell === `${hero.j},${hero.i}`;
    const fits =
      step.guide_id === GUIDE_SWAP
        ? isThere(heroObj, step.step_param_1) && isThere(target, step.step_param_2)
        : step.guide_id !== GUIDE_DISCARD || (target === heroObj && isThere(heroObj, step.step_param_1));
    if (fits) return target;
    this.refuse();
    return undefined;
  }

  private targetAt(row: number, column: number): HeroObj | undefined {
    const { board } = this;
    const isBeside = row < 0 || column < 0 || row >= board.scene.battleBG.Row || column >= MAP_COL;
    return isBeside ? this.heroObj : (board.GetHero(row, column) ?? undefined);
  }

  private drag(): [dx: number, dy: number] {
    const { node, heroObj } = this;
    return [node.x - heroObj.initPos.x, node.y - heroObj.initPos.y];
  }

  /** The move cannot be. */
  private refuse(): void {
    this.heroObj.look.Refuse();
    AudioManager.Inst().Play(AudioTag.YaoTou);
    this.ToInitPos();
  }

  private release(): void {
    this.isMove = false;
    const { board, heroObj } = this;
    if (board.dragged !== heroObj) return;
    board.dragged = undefined;
    heroObj.look.Hold(false);
  }

  // Tweens

  /** The battle's pause holds them, and no piece can be touched before they are over. */
  private run(x: number, y: number, time: number, ease: EaseName, done?: () => void): Tween {
    const { node } = this;
    const { board } = this;
    const { dynamic } = this.heroObj.scene;
    const moving = tween({
      from: [node.x, node.y],
      to: [x, y],
      time,
      ease,
      while: () => node.isValid,
      onUpdate: (_, { values }) => node.setPosition(values[0] ?? x, values[1] ?? y),
      onDone: (over) => {
        board.moves.delete(over);
        dynamic.RemoveTweenr(BattleTweenerType.Hero, over);
        done?.();
      },
    });
    board.moves.add(moving);
    dynamic.AddTweenr(BattleTweenerType.Hero, moving);
    return moving;
  }

  private end(moving: Tween | undefined): void {
    if (!moving?.isRunning) return;
    this.board.moves.delete(moving);
    this.heroObj.scene.dynamic.RemoveTweenr(BattleTweenerType.Hero, moving);
  }
}
