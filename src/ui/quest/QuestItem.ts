/*
 * Draws the rows of a quest list and sends claims back to whoever filled it. `showQuests` pairs
 * each quest with one shared `claim`, `SetData` stores that pair and `show` draws it. A tap on the
 * button then either claims by the quest's `seq` or floats a hint. Subclasses can change the
 * drawing, the condition for claiming and the look of the bar.
 */
import { COLORS } from '../../core/enums/Colors';
import { Views } from '../../core/mod/Views';
import { counted } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { UiButton } from '../../uikit/UiButton';
import type { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { BaseItem } from '../list/BaseItem';
import { UH } from '../res/UIHelper';
import { nodes, slots } from '../view/nodes';
import { ItemCell } from '../widget/cell/ItemCell';
import { isQuestDue, type Quest } from './Quest';

interface QuestEntry {
  readonly quest: Quest;
  readonly claim: (seq: number) => void;
}

/** What every `questRow` has. */
export const QUEST_NODES = {
  Cell: slots(ItemCell, 2),
  DescShow: UiText,
  Progress: UiProgressBar,
  ProgressShow: UiText,
  BtnGet: UiButton,
  Mask: UiObject,
  Geted: UiObject,
};

export class QuestItem extends BaseItem {
  override readonly viewNode = nodes(QUEST_NODES);
  private entry: QuestEntry | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGet.onFreeClick(() => {
      const { entry } = this;
      // The quest is checked at the tap, not when the row was drawn. A row without an entry also
      // ends at the hint.
      if (entry && this.canAsk(entry.quest)) entry.claim(entry.quest.seq);
      else Views.Inst().Center(Language.ServiceSevenDay.TaskTip);
    });
  }

  /** Whether a tap asks for the reward. */
  protected canAsk(quest: Quest): boolean {
    // Decides about the tap alone: `show` grays the button by value and target, so an override
    // here does not change how it looks.
    return isQuestDue(quest);
  }

  override SetData(entry: QuestEntry): void {
    super.SetData(entry);
    this.entry = entry;
    // Comes after the entry is stored, so an override of `show` can already rely on it.
    this.show(entry.quest);
  }

  protected show({ word, value, target, isFetch, rewards }: Quest): void {
    const { Cell, DescShow, Progress, ProgressShow, BtnGet, Mask, Geted } = this.viewNode;
    // Progress past the target is cut off: 12 of 10 shows as 10/10 with a full bar.
    const reached = Math.min(value, target);
    // Both cells are filled each time, the second from undefined when there is one reward, so
    // nothing stays from an earlier quest. A third reward would have no cell.
    Cell.forEach((cell, i) => cell.SetData(counted(rewards[i])));
    UH.SetText(DescShow, Format(LH.GetLangCfgStrById(word), target));
    UH.SetText(ProgressShow, `${reached}/${target}`);
    Progress.max = target;
    Progress.value = reached;
    // A fetched quest swaps its button for the veil and the mark; both sides are set each time
    // because a row can be given another quest.
    Mask.visible = Geted.visible = isFetch;
    BtnGet.visible = !isFetch;
    BtnGet.grayed = value < target;
  }

  /** Without its bar, the count stands on the row's cream. */
  protected showBar(isShown: boolean): void {
    const { Progress, ProgressShow } = this.viewNode;
    Progress.visible = isShown;
    ProgressShow.color = isShown ? COLORS.White : COLORS.Yellow7;
    ProgressShow.setOutline(COLORS.Brown, isShown ? 2 : 0);
  }
}

/** For the `extendsCfg` of a view whose package exports `TaskItem`. */
export const QUEST_CLASS = { ResName: 'TaskItem', ExtendsClass: QuestItem };

/**
 * Keeps the order it is given, so `sortQuests` has to be applied before if claimable quests should
 * come first.
 */
export function showQuests(list: UiList, quests: readonly Quest[], claim: (seq: number) => void): void {
  list.SetData(quests.map((quest): QuestEntry => ({ quest, claim })));
}
