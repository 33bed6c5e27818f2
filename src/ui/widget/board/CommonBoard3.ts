import { UiObject } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { widget } from '../../view/extensions';
import { nodes, optional } from '../../view/nodes';
import { Frame } from './frame';

/** A window of any size, with leaves beside its title that can be hidden. */
@widget('CommonBoard', 'CommonBoard3')
@widget('CommonBoard', 'CommonBoard5')
export class CommonBoard3 extends Frame {
  override readonly viewNode = nodes({
    BtnClose: optional(UiObject),
    title: optional(UiText),
    GpDeco: optional(UiObject),
  });

  /** Some views know it by this name. */
  setCloseVisible(visible: boolean): void {
    this.SetBtnCloseVisible(visible);
  }

  SetBtnTitleVisible(visible: boolean): void {
    const { title } = this.viewNode;
    if (title) title.visible = visible;
  }

  DecoShow(visible: boolean): void {
    const { GpDeco } = this.viewNode;
    if (GpDeco) GpDeco.visible = visible;
  }
}
