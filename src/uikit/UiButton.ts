import type { Touch } from '../engine/Input';
import { Node } from '../engine/Node';
import { tween, type Tween } from '../engine/Tween';
import type { ButtonDef, ComponentDef, ElementDef } from './PackageFile';
import { UiComponent } from './UiComponent';
import { UiSound } from './UiSound';

/** How small a button gets while it is pressed. */
const PRESSED = 0.93;

/**
 * A component that is pressed. Its controller named "button", if it has one, shows page 0 up and page 1 down; a check or
 * radio button stays down while it is selected.
 */
export class UiButton extends UiComponent {
  private def: ButtonDef = {};
  /** Holds the children, so that a press can shrink them around the middle whatever scale the button has. */
  private readonly inner = new Node('inner');
  private isSelected = false;
  /** Up and selected, for a button whose title changes. */
  private titles: readonly [string, string] | undefined;
  private isDown = false;
  private move: Tween | undefined;
  /** A path or sound item in place of the common click; empty for silence. */
  sound: string | undefined;
  /** For lists: code alone changes `selected`. */
  changesOnClick = true;

  constructor(name = '') {
    super(name);
    this.node.addChild(this.inner);
  }

  override get container(): Node {
    return this.inner;
  }

  get mode(): ButtonDef['mode'] {
    return this.def.mode;
  }

  get selected(): boolean {
    return this.isSelected;
  }

  set selected(value: boolean) {
    if (value === this.isSelected) return;
    this.isSelected = value;
    this.showState();
  }

  /** The title that takes the place of the present one while the button is selected. */
  set selectedTitle(value: string) {
    this.titles = [this.text, value];
    this.showState();
  }

  override setup(def: ElementDef): void {
    super.setup(def);
    if (def.is !== 'use') return;
    if (def.selected) this.selected = true;
    if (def.switches) this.def = { ...this.def, switches: def.switches };
  }

  protected override onBuilt(def: ComponentDef): void {
    this.def = def.button ?? {};
    this.sound = this.def.sound;
    this.node.on('touchStart', (touch) => this.press(touch.isTap));
    this.node.on('touchMove', (touch) => this.press(touch.isTap && this.hits(touch)));
    this.node.on('touchEnd', () => this.press(false));
    this.node.on('touchCancel', () => this.press(false));
    this.listenClicks();
    this.events.on('click', (touch) => this.clicked(touch));
  }

  protected override onResize(dw: number, dh: number): void {
    super.onResize(dw, dh);
    const view = this.inner.view;
    view.pivot.set(this.width / 2, this.height / 2);
    view.position.copyFrom(view.pivot);
  }

  protected override onDispose(): void {
    this.move?.kill();
    super.onDispose();
  }

  private press(down: boolean): void {
    if (down === this.isDown) return;
    this.isDown = down;
    this.showState();
    const press = this.def.press ?? 'scale';
    if (press === 'dark') this.node.view.tint = down ? 0xcccccc : 0xffffff;
    if (press !== 'scale') return;
    this.move?.kill();
    this.move = tween({
      from: this.inner.scaleX,
      to: down ? PRESSED : 1,
      time: down ? 0.05 : 0.16,
      ease: down ? 'quadOut' : 'backOut',
      while: () => !this.isDisposed,
      onUpdate: (value) => this.inner.setScale(value),
    });
  }

  private clicked(_touch: Touch | undefined): void {
    UiSound.I.play(this.sound ?? UiSound.I.buttonSound);
    if (this.def.mode && this.changesOnClick) {
      const next = this.def.mode === 'radio' ? true : !this.isSelected;
      if (next !== this.isSelected) {
        this.selected = next;
        this.events.emit('changed');
      }
    }
    const switches = this.def.switches;
    if (switches) this.parent?.setPage(switches.controller, switches.page);
  }

  private showState(): void {
    if (this.titles) this.text = this.titles[this.isSelected ? 1 : 0];
    this.setPage('button', this.isSelected || this.isDown ? 1 : 0);
  }
}
