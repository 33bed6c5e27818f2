import type { Node } from '../../engine/Node';
import type { UiComponent } from '../../uikit/UiComponent';
import { UiPackages } from '../../uikit/UiPackages';
import { UiRoot } from '../../uikit/UiRoot';

/** What the HUD's bar over a boss can do. */
interface Bar extends UiComponent {
  SetData(data: { maxHp: number; hp: number; bubble: string }): void;
  SetHpValue(hp: number): void;
  EndShow(text: string): void;
}

const isBar = (made: UiComponent | undefined): made is Bar => made !== undefined && 'SetHpValue' in made;

/** The bar over a boss: how long it still stands, and what it has to say. */
export class BossHead {
  private constructor(private readonly bar: Bar) {}

  /** None while the HUD's package is not there. */
  static over(node: Node, height: number): BossHead | undefined {
    const made = UiPackages.I.create('Battle/BossHeadInfo');
    if (!isBar(made)) return undefined;
    // Over its hat.
    node.addChild(made.node);
    made.node.setPosition(0, height);
    return new BossHead(made);
  }

  show(hp: number, bubble: string): void {
    this.bar.SetData({ maxHp: hp, hp, bubble });
  }

  raise(dy: number): void {
    this.bar.node.y += dy;
  }

  setHp(hp: number): void {
    this.bar.SetHpValue(Math.max(0, hp));
  }

  /** The last words stay where they are spoken, and vanish by themselves. */
  leave(words: string): void {
    const { bar } = this;
    const at = UiRoot.I.fromWorld(bar.node.worldX, bar.node.worldY);
    bar.node.remove();
    UiRoot.I.addChild(bar);
    bar.setPosition(at.x, at.y);
    bar.EndShow(words);
  }

  drop(): void {
    this.bar.dispose();
  }
}
