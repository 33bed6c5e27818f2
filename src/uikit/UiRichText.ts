import type { Touch } from '../engine/Input';
import type { ElementDef } from './PackageFile';
import { UiText } from './UiText';

/** A text with tags whose links can be tapped: `link` tells the id of the one that was. */
export class UiRichText extends UiText {
  override setup(def: ElementDef): void {
    super.setup(def);
    this.listenClicks();
    this.leaveRoom();
    this.events.on('click', (touch) => this.tapped(touch));
  }

  override get text(): string {
    return super.text;
  }

  override set text(value: string) {
    super.text = value;
    this.leaveRoom();
  }

  /** The link at a point of the object, if any. */
  linkAt(x: number, y: number): string | undefined {
    const lines = this.layout().lines;
    for (let i = 0; i < lines.length; i++) {
      for (const placed of lines[i]?.placed ?? []) {
        if (placed.run.link === undefined) continue;
        const at = this.placeOf(i, placed);
        const inside = x >= at.x && x <= at.x + placed.width && y >= at.y - at.size && y <= at.y + at.size * 0.35;
        if (inside) return placed.run.link;
      }
    }
    return undefined;
  }

  /** Words alone are no neighbour that a small button has to spare. */
  private leaveRoom(): void {
    this.node.taps = this.text.includes('[url');
  }

  private tapped(touch: Touch | undefined): void {
    if (!touch) return;
    const at = this.fromWorld(touch.x, touch.y);
    const link = this.linkAt(at.x, at.y);
    if (link !== undefined) this.events.emit('link', link);
  }
}
