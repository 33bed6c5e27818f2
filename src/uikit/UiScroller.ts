import { Node } from '../engine/Node';
import type { ComponentDef } from './PackageFile';
import { ScrollPane } from './ScrollPane';
import { UiComponent } from './UiComponent';

/** A component whose children move together when it is scrolled. */
export class UiScroller extends UiComponent {
  private readonly inner = new Node('content');
  scrollPane: ScrollPane | undefined;

  constructor(name = '') {
    super(name);
    this.node.addChild(this.inner);
  }

  override get container(): Node {
    return this.inner;
  }

  protected makeScroll(axis: 'x' | 'y' | 'both'): void {
    this.scrollPane = new ScrollPane(this, this.inner, axis, () => this.onScrolled());
    this.clipped = true;
    this.refreshTouch();
  }

  protected override onBuilt(def: ComponentDef): void {
    if (!def.scroll) return;
    this.makeScroll(def.scroll);
    this.measureContent();
  }

  /** Takes the content's size from the children. */
  measureContent(): void {
    let width = 0;
    let height = 0;
    for (const one of this.children) {
      if (!one.visible) continue;
      width = Math.max(width, one.x + one.width);
      height = Math.max(height, one.y + one.height);
    }
    this.scrollPane?.setContentSize(width, height);
  }

  /** A pane can be pulled where no child stands. */
  protected override get solid(): boolean {
    return this.scrollPane !== undefined || super.solid;
  }

  protected onScrolled(): void {}
}
