import { Component } from '../engine/Component';
import { Input, type Touch } from '../engine/Input';
import { Node } from '../engine/Node';
import { Stage } from '../engine/Stage';
import { only } from '../engine/World';
import { UiComponent } from './UiComponent';
import type { UiObject } from './UiObject';

/** A drop-down does not outlast what it belongs to. */
class PopupOwner extends Component {
  override onDisable(): void {
    UiRoot.I.ownerLeft(this.node);
  }
}

/** Holds all windows. Its size is the screen's in the design's units; x and y count from the top left corner. */
export class UiRoot extends UiComponent {
  static get I(): UiRoot {
    return only(UiRoot);
  }

  private popup: UiObject | undefined;
  private owner: UiObject | undefined;
  private closed: (() => void) | undefined;

  constructor() {
    super('UiRoot');
    const stage = Stage.I;
    // Its origin is the screen's top left corner, from where windows count.
    const corner = stage.root.addChild(new Node('Ui'));
    corner.addChild(this.node);
    const fit = (): void => {
      corner.setPosition(0, stage.height);
      this.setSize(stage.width, stage.height);
    };
    fit();
    stage.events.on('resized', fit);
    Input.I.all.on('touchStart', (touch) => this.closeBy(touch));
  }

  /** Shows a drop-down under (or over) its owner; a touch elsewhere closes it. */
  showPopup(popup: UiObject, owner: UiObject, up = false, onClose?: () => void): void {
    this.hidePopup();
    this.popup = popup;
    this.owner = owner;
    this.closed = onClose;
    if (!owner.node.get(PopupOwner)) owner.node.add(PopupOwner);
    const at = owner.toRoot(0, up ? 0 : owner.height);
    this.addChild(popup);
    const y = up ? at.y - popup.height : at.y;
    popup.setPosition(at.x, Math.max(0, Math.min(y, this.height - popup.height)));
    popup.sortingOrder = Number.MAX_SAFE_INTEGER;
  }

  hidePopup(): void {
    const popup = this.popup;
    this.popup = undefined;
    this.owner = undefined;
    popup?.removeFromParent();
    const closed = this.closed;
    this.closed = undefined;
    closed?.();
  }

  ownerLeft(node: Node): void {
    if (this.owner?.node === node) this.hidePopup();
  }

  get popupShown(): UiObject | undefined {
    return this.popup;
  }

  private closeBy(touch: Touch): void {
    if (!this.popup) return;
    const inside = touch.path.some((node) => node === this.popup?.node || node === this.owner?.node);
    if (!inside) this.hidePopup();
  }
}
