import { ChannelAgent } from '../../core/host/ChannelAgent';
import { Component } from '../../engine/Component';
import type { Touch } from '../../engine/Input';
import { distance } from '../../engine/math';
import { Time } from '../../engine/Time';

/** Seconds of a press until a long one begins to show, and until it counts. */
const PRESS_START = 0.2;
const PRESS = 1.3;
/** How far a finger may stray in a press or a tap. */
const STILL = 10;
/** On this system a mini-game may not hear of a touch's end; after so many seconds without a move it is over. */
const SILENT_SYSTEM = 'Windows';
const SILENCE = 0.2;

type Told = (touch: Touch) => void;
type Call = () => void;

/** Tells presses, drags, taps and long presses on its node apart. It follows one finger at a time. */
export class PlayerInputDecision extends Component {
  private down: Told | undefined;
  private move: Told | undefined;
  private up: Call | undefined;
  private click: Call | undefined;
  private longPressStart: Call | undefined;
  private longPress: Call | undefined;
  private longPressEnd: Call | undefined;
  private _isOpen = false;
  private finger: Touch | undefined;
  /** A press that may still become a long one. */
  private touchFlag = false;
  private isStartPress = true;
  private isMoved = false;
  private pressTime = 0;
  private startX = 0;
  private startY = 0;
  private moveTimeMark: number | undefined;

  get isOpen(): boolean {
    return this._isOpen;
  }

  override onLoad(): void {
    this.Open();
  }

  override onDestroy(): void {
    this.Close();
  }

  OnTouchDown(fn: Told): void {
    this.down = fn;
  }

  OnTouchMove(fn: Told): void {
    this.move = fn;
  }

  /** Also when the touch is taken away. */
  OnTouchUp(fn: Call): void {
    this.up = fn;
  }

  OnClick(fn: Call): void {
    this.click = fn;
  }

  OnTouchLongPressStart(fn: Call): void {
    this.longPressStart = fn;
  }

  OnTouchLongPress(fn: Call): void {
    this.longPress = fn;
  }

  /** After every touch, and as soon as the finger moves. */
  OnTouchLongPressEnd(fn: Call): void {
    this.longPressEnd = fn;
  }

  Open(): void {
    if (this._isOpen) return;
    this._isOpen = true;
    const { node } = this;
    node.on('touchStart', this.TouchDown, this);
    node.on('touchMove', this.TouchMove, this);
    node.on('touchCancel', this.TouchCancel, this);
    node.on('touchEnd', this.TouchEnd, this);
  }

  Close(): void {
    this._isOpen = false;
    this.finger = undefined;
    this.node.offOwner(this);
  }

  override update(dt: number): void {
    if (!this._isOpen) return;
    if (this.touchFlag) this.press(dt);
    const { moveTimeMark } = this;
    if (moveTimeMark !== undefined && !this.isStartPress && Time.I.now - moveTimeMark >= SILENCE - 1e-6) this.TouchUp();
  }

  private press(dt: number): void {
    if (this.isStartPress && this.pressTime > PRESS_START) {
      this.isStartPress = false;
      this.longPressStart?.();
    }
    this.pressTime += dt;
    if (this.isStartPress || this.pressTime < PRESS - 1e-6) return;
    this.pressTime = 0;
    this.longPress?.();
    this.TouchLongPressEnd();
  }

  private TouchDown(touch: Touch): void {
    if (this.finger) return;
    this.finger = touch;
    this.touchFlag = true;
    this.isStartPress = true;
    this.isMoved = false;
    this.pressTime = 0;
    this.startX = touch.x;
    this.startY = touch.y;
    this.down?.(touch);
  }

  private TouchMove(touch: Touch): void {
    if (this.isOther(touch)) return;
    if (ChannelAgent.wx && ChannelAgent.Inst().system === SILENT_SYSTEM) this.moveTimeMark = Time.I.now;
    if (this.touchFlag && this.isFar(touch)) {
      this.isMoved = true;
      this.TouchLongPressEnd();
    }
    this.move?.(touch);
  }

  private TouchUp(): void {
    this.finger = undefined;
    this.moveTimeMark = undefined;
    this.TouchLongPressEnd();
    this.up?.();
  }

  private TouchCancel(touch: Touch): void {
    if (!this.isOther(touch)) this.TouchUp();
  }

  private TouchEnd(touch: Touch): void {
    if (this.isOther(touch)) return;
    this.TouchUp();
    if (touch.isTap && !this.isMoved && !this.isFar(touch)) this.click?.();
  }

  private TouchLongPressEnd(): void {
    this.touchFlag = false;
    this.pressTime = 0;
    this.isStartPress = false;
    this.longPressEnd?.();
  }

  private isOther(touch: Touch): boolean {
    return this.finger !== undefined && touch !== this.finger;
  }

  private isFar({ x, y }: Touch): boolean {
    return distance(x, y, this.startX, this.startY) > STILL;
  }
}
