/*
 * Shows skill entries on three cards and hands the entry of a tapped card to a single callback.
 * Entries come in through SetData or ShowOnceItem; taps go out through the handler stored by
 * SetItemClick, as long as isCanClick allows it.
 */
import type { CfgSkillData } from '../../core/config/rows';
import { BaseItem } from '../../ui/list/BaseItem';
import { nodes } from '../../ui/view/nodes';
import { BattleSkillSelectItem } from './BattleSkillSelectItem';

/** Three skill entries, of which the player takes one. */
export class BattleSkillSelect extends BaseItem {
  override readonly viewNode = nodes({
    Skill1: BattleSkillSelectItem,
    Skill2: BattleSkillSelectItem,
    Skill3: BattleSkillSelectItem,
  });
  /**
   * Read at the moment of the tap, so it can be switched after onConstruct has bound the cards.
   */
  isCanClick = true;
  private onPick: ((entry: CfgSkillData) => void) | undefined;

  override onConstruct(): void {
    super.onConstruct();
    for (const card of this.cards) {
      card.onClick(() => {
        if (this.isCanClick && card.entry) this.onPick?.(card.entry);
      });
    }
  }

  get Skill1(): BattleSkillSelectItem {
    return this.viewNode.Skill1;
  }

  override SetData(list: readonly CfgSkillData[]): void {
    super.SetData(list);
    this.visible = list.length > 0;
    this.cards.forEach((card, place) => {
      const entry = list[place];
      // The card's own SetData makes it visible again, which undoes the hiding of the outer two by
      // ShowOnceItem.
      if (entry) card.SetData(entry, place);
    });
  }

  SetItemClick(onPick: (entry: CfgSkillData) => void): void {
    this.onPick = onPick;
  }

  /** A single entry, in the middle. */
  ShowOnceItem(entry: CfgSkillData): void {
    const { Skill1, Skill2, Skill3 } = this.viewNode;
    this.visible = true;
    Skill1.visible = Skill3.visible = false;
    Skill2.SetData(entry);
  }

  private get cards(): BattleSkillSelectItem[] {
    const { Skill1, Skill2, Skill3 } = this.viewNode;
    return [Skill1, Skill2, Skill3];
  }
}
