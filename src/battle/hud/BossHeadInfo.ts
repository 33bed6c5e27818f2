import { Time } from '../../engine/Time';
import { BaseItem } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';

export interface BossHeadData {
  maxHp: number;
  hp: number;
  bubble: string;
}

/** Seconds for a boss's last words. */
const LAST_WORDS = 2;

/** Over a boss: how long it still stands, and what it says. */
export class BossHeadInfo extends BaseItem {
  override readonly viewNode = nodes({ Bar: UiProgressBar, Icon: UiObject, Bubble: UiComponent });

  override SetData({ maxHp, hp, bubble }: BossHeadData): void {
    const { Bar } = this.viewNode;
    Bar.max = maxHp;
    Bar.value = hp;
    this.getTransition('enter')?.play();
    this.SetBubble(bubble);
  }

  SetHpValue(hp: number): void {
    this.viewNode.Bar.tweenValue(hp, 0.2);
  }

  /** It is said for a moment; nothing is said without words. */
  SetBubble(text: string): void {
    const { Bubble } = this.viewNode;
    UH.SetText(Bubble, text);
    const hide = this.getTransition('HideBubble');
    if (text) hide?.play();
    else hide?.stop();
  }

  /** The boss is gone, its last words stay for a moment. */
  EndShow(text: string): void {
    const { Bar, Icon, Bubble } = this.viewNode;
    this.getTransition('HideBubble')?.stop(false);
    Bar.visible = Icon.visible = false;
    UH.SetText(Bubble, text);
    Bubble.visible = text !== '';
    Bubble.alpha = 1;
    Bubble.setScale(1);
    Time.I.after(LAST_WORDS, () => this.dispose());
  }
}
