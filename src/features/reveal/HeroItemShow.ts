/*
 * Fills one card of an opened box and brings it into view. SetData looks up the hero to whom the
 * pieces belong; after that, Show reveals the card at once, while TurnUp adds a flash and a
 * bounce. The bounce is a chain of short tweens.
 */
import type { ItemNum } from '../../../config/row';
import { HeroData } from '../../core/model/HeroData';
import { tween, type Tween } from '../../engine/Tween';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { HeroItem } from '../../ui/widget/cell/HeroItem';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';

const FLASH = 1208026;
/** The sizes that a card goes through, and the seconds from each to the next. */
const BOUNCE = [0, 1.6, 0.9, 1];
const STEP = 0.12;

/** The card of a hero whose pieces were in a box. */
export class HeroItemShow extends BaseItem {
  override readonly viewNode = nodes({ GpShow: UiObject, HeroItem, Num: UiText, Light: UIEffectShow });
  /**
   * Holds the latest tween of the chain; those before it have already ended.
   */
  private move: Tween | undefined;

  override SetData(pieces: ItemNum): void {
    super.SetData(pieces);
    this.viewNode.HeroItem.SetData(HeroData.Inst().GetDebrisHeroId(pieces.item_id));
    UH.SetText(this.viewNode.Num, `x${pieces.num}`);
  }

  /** Without a movement. */
  Show(): void {
    this.viewNode.GpShow.visible = true;
  }

  TurnUp(): void {
    this.Show();
    this.viewNode.Light.PlayEff(FLASH);
    this.bounce(BOUNCE);
  }

  /**
   * Without the kill, a running tween would go on scaling a card that has been destroyed.
   */
  override onDestroy(): void {
    this.move?.kill();
    super.onDestroy();
  }

  /**
   * Uses the first two sizes, then calls itself without the first: 0 to 1.6, 1.6 to 0.9, 0.9 to 1,
   * 0.36 seconds in all. With one size left, `to` is undefined and the chain ends.
   */
  private bounce([from, to, ...rest]: readonly number[]): void {
    if (from === undefined || to === undefined) return;
    this.setScale(from);
    const onUpdate = (scale: number): void => this.setScale(scale);
    this.move = tween({ from, to, time: STEP, ease: 'quartOut', onUpdate, onDone: () => this.bounce([to, ...rest]) });
  }
}
