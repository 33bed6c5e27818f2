import { Views } from '../../core/mod/Views';
import { counted } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { BaseItem } from '../list/BaseItem';
import { UH } from '../res/UIHelper';
import { nodes, slots } from '../view/nodes';
import { ItemCell } from '../widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import type { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { isQuestDue, type Quest } from './Quest';

interface QuestEntry {
  readonly quest: Quest;
  readonly claim: (seq: number) => void;
}

class QuestItem extends BaseItem {
  override readonly viewNode = nodes({
    Cell: slots(ItemCell, 2),
    DescShow: UiText,
    Progress: UiProgressBar,
    ProgressShow: UiText,
    BtnGet: UiButton,
    Geted: UiObject,
  });
  private entry: QuestEntry | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGet.onClick(() => {
      if (this.entry && isQuestDue(this.entry.quest)) this.entry.claim(this.entry.quest.seq);
      else Views.Inst().Center(Language.ServiceSevenDay.TaskTip);
    });
  }

  override SetData(entry: QuestEntry): void {
    super.SetData(entry);
    const { Cell, DescShow, Progress, ProgressShow, BtnGet, Geted } = this.viewNode;
    const { word, value, target, isFetch, rewards } = entry.quest;
    const reached = Math.min(value, target);
    this.entry = entry;
    Cell.forEach((cell, i) => cell.SetData(counted(rewards[i])));
    UH.SetText(DescShow, Format(LH.GetLangCfgStrById(word), target));
    UH.SetText(ProgressShow, `${reached}/${target}`);
    Progress.max = target;
    Progress.value = reached;
    Geted.visible = isFetch;
    BtnGet.visible = !isFetch;
    BtnGet.grayed = value < target;
  }
}

/** For the `extendsCfg` of a view whose package exports `TaskItem`. */
export const QUEST_CLASS = { ResName: 'TaskItem', ExtendsClass: QuestItem };

export function showQuests(list: UiList, quests: readonly Quest[], claim: (seq: number) => void): void {
  list.SetData(quests.map((quest): QuestEntry => ({ quest, claim })));
}
