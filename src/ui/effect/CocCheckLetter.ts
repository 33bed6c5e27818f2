import { Component } from '../../engine/Component';
import type { Node } from '../../engine/Node';
import { Stage } from '../../engine/Stage';
import { LetterSheet } from '../../engine/text/LetterSheet';
import type { UiText } from '../../uikit/UiText';

/** For developers: shows how the letters of all texts are packed into their picture. */
export class CocCheckLetter extends Component {
  /** Takes the picture, as a square that fits the screen. */
  sp: Node | undefined;
  /** Its letters make sure that there is a picture; it is shown until then. */
  label: UiText | undefined;
  private shows = false;

  get showSprit(): boolean {
    return this.shows;
  }

  set showSprit(show: boolean) {
    this.shows = show;
    if (this.label) this.label.visible = show;
    if (this.sp) this.sp.active = show;
  }

  override start(): void {
    const side = Math.min(Stage.I.width, Stage.I.height);
    this.sp?.setSize(side, side);
    this.sp?.add(LetterSheet);
    this.showSprit = this.shows;
  }

  override update(): void {
    if (this.label && this.sp?.get(LetterSheet)?.hasPicture) this.label.visible = false;
  }
}
