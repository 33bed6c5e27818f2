import { Item } from '../../core/model/Item';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import { BoardData } from '../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../ui/widget/board/CommonBoard3';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { ChoiceData, NO_CHOICE } from './ChoiceData';

/** A reward that can be picked, as tables write it. */
export interface Choice {
  readonly item_id: number;
  readonly item_id_num: number;
}

interface Slot {
  readonly choice: Choice | undefined;
  readonly isOpen?: boolean;
  readonly isChosen?: boolean;
}

const GLOW = 1208024;

/** A reward in the list, or the place for the one that was picked. */
export class ChoiceButton extends BaseItemGB {
  override readonly viewNode = nodes({ CellShow: ItemCell, EffectShow: UIEffectShow, Chosen: UiObject });

  override SetData({ choice, isOpen = true, isChosen = false }: Slot): void {
    const { CellShow, EffectShow, Chosen } = this.viewNode;
    const options = { is_num: true, is_click: false, is_gray: !isOpen };
    CellShow.visible = choice !== undefined;
    if (choice) CellShow.SetData(Item.Create({ item_id: choice.item_id, num: choice.item_id_num }, options));
    Chosen.visible = isChosen;
    if (isOpen) EffectShow.PlayEff(GLOW);
    else EffectShow.StopEff(GLOW);
  }
}

/** Lists rewards, of which a tap picks one. The window stays open; the one below shows the pick at once. */
export abstract class ChoiceView extends BaseView {
  override readonly viewRegcfg = popup('SevenDayHeroReward');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList, BtnConfirm: UiButton });
  override readonly extendsCfg = [{ ResName: 'ButtonReward', ExtendsClass: ChoiceButton }];

  /** `seq` is what a pick sets `SelSeq` to. A tap on what is not open clears the pick. */
  protected list(
    data: ChoiceData<unknown>,
    entries: readonly { choice: Choice; seq: number; isOpen: boolean }[],
  ): void {
    const { Board, ShowList, BtnConfirm } = this.viewNode;
    const fill = (): void => ShowList.SetData(entries.map((one) => ({ ...one, isChosen: one.seq === data.SelSeq })));
    Board.SetData(new BoardData(this));
    BtnConfirm.onClick(() => this.closeView());
    ShowList.events.on('clickItem', (button) => {
      const entry = entries[ShowList.indexOf(button)];
      data.SelSeq = entry?.isOpen ? entry.seq : NO_CHOICE;
    });
    this.AddSmartDataCare(data.FlushData, fill, 'SelSeq');
    fill();
  }
}
