/*
 * Provides the parts of a drop-down: a button that opens it, a background and a list of choices. A
 * view takes DROP_NODES and DROP_CLASSES into its own configuration and calls showDrop to open or
 * close it. A pressed choice just runs its callback, so closing the list is left to that callback.
 */
import { BaseItemGB } from '../../ui/list/BaseItem';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';

/** A button with a red dot. */
export class DottedButton extends BaseItemGB {
  override readonly viewNode = nodes({ RedPointShow: RedPoint });

  SetRed(num: number): void {
    this.viewNode.RedPointShow.SetNum(num);
  }
}

export interface Choice {
  readonly name: string;
  readonly red?: number;
  readonly choose: () => void;
}

class ChoiceButton extends DottedButton {
  private choice: Choice | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Reads the field at the press, so a button that is given new data runs its latest choice.
    this.onClick(() => this.choice?.choose());
  }

  override SetData(choice: Choice): void {
    super.SetData(choice);
    this.choice = choice;
    UH.SetText(this, choice.name);
    // A choice without a number clears the dot of the one shown before.
    this.SetRed(choice.red ?? 0);
  }
}

/** For the `viewNode` and `extendsCfg` of a view whose package has a `Drop`. */
export const DROP_NODES = { BtnType: DottedButton, BgType: UiObject, TypeList: UiList };
export const DROP_CLASSES = [
  { ResName: 'ButtonType', ExtendsClass: DottedButton },
  { ResName: 'ButtonShow', ExtendsClass: ChoiceButton },
];

/** Opens or closes the choices. */
export function showDrop(drop: { BtnType: DottedButton; BgType: UiObject; TypeList: UiList }, isOpen: boolean): void {
  drop.BtnType.selected = drop.BgType.visible = drop.TypeList.visible = isOpen;
}
