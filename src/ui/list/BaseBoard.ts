import { UiLabel } from '../../uikit/UiLabel';
import type { PanelOwner } from '../view/ViewCfg';
import { itemOf } from './itemOf';

/** The frame of a window. */
export class BaseBoard extends itemOf(UiLabel) {
  parentView: PanelOwner | undefined;

  /** The view does this when its children are there: the frame stands in its middle and hears what it hears. */
  SetParentView(view: PanelOwner): void {
    this.parentView = view;
    const { width, height } = this.parent ?? this;
    this.setPosition((width - this.width) / 2, (height - this.height) / 2);
    view.AddComponent(this);
  }

  /** The view calls it without data when it has tabs; frames without tabs get their data from the view's own code. */
  override SetData(_data?: unknown): void {}
  WindowSizeChange(): void {}
  SelectTabbar(_modKey: number): void {}
}
