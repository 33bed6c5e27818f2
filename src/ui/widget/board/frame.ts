/*
 * Gives windows their title and close button; `SetData` stores which view the button closes, and a
 * tap reads it.
 */
import { spaced } from '../../../core/text/spaced';
import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { BaseBoard } from '../../list/BaseBoard';
import { UH } from '../../res/UIHelper';
import { nodes, optional } from '../../view/nodes';
import { ViewManager } from '../../view/ViewManager';
import type { ViewTarget } from '../../view/ViewRegistry';
import type { BoardData } from './BoardData';

/** A window frame with a title and a close button, either of which a package may leave out. */
export class Frame extends BaseBoard {
  override readonly viewNode = nodes({ BtnClose: optional(UiObject), title: optional(UiText) });

  private closes: ViewTarget | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnClose?.onClick(() => {
      // Read at the tap, since the button is bound before `SetData` names the view; until then a
      // tap does nothing.
      if (this.closes) ViewManager.Inst().CloseView(this.closes);
    });
  }

  /** The view gives its `BoardData`. */
  override SetData(data?: BoardData): void {
    // A call without data leaves the title and the view to close as they were.
    if (!data) return;
    this._data = data;
    this.closes = data.view;
    // An empty title leaves the present one standing.
    if (data.title) this.SetTitle(data.title);
  }

  SetTitle(title: string): void {
    UH.SetText(this.viewNode.title, spaced(title));
  }

  SetBtnCloseVisible(visible: boolean): void {
    const { BtnClose } = this.viewNode;
    if (BtnClose) BtnClose.visible = visible;
  }
}
