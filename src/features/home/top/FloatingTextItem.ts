/*
 * Fits the strip of a floating message to its text. SetData writes the text first, because every
 * size and position after that is taken from the measured title.
 */
import { BaseItem } from '../../../ui/list/BaseItem';
import type { FloatingLine } from '../../../ui/popup/FloatingTextDate';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiImage } from '../../../uikit/UiImage';
import { UiText } from '../../../uikit/UiText';

/** Of the strip, around its text. */
const SIDE = 40;
const ABOVE = 13;
const ARROW_ROOM = 46;

/** One message that floats over the screen. */
export class FloatingTextItem extends BaseItem {
  override readonly viewNode = nodes({ Plate: UiImage, Arrow: EGLoader, title: UiText });

  override SetData(line: FloatingLine): void {
    super.SetData(line);
    const { Plate, Arrow, title } = this.viewNode;
    UH.SetText(title, line.desc);
    const hasArrow = line.arrow !== undefined;
    Arrow.visible = hasArrow;
    if (hasArrow) UH.SpriteName(Arrow, 'CommonAtlas', Number(line.arrow) > 0 ? 'JianTouLv' : 'JianTouHong2');
    const left = SIDE + (hasArrow ? ARROW_ROOM : 0);
    // A text 200 wide gives 200 + 40 + 40 = 280, or 326 with the arrow's 46 on the left.
    const width = title.textWidth + SIDE + left;
    this.height = title.height + 2 * ABOVE;
    Plate.setSize(width, this.height);
    // The title is centred in its box, so the text's own left edge is found first: with x 60,
    // width 600 and text 200 that is 260, and the plate starts at 220.
    Plate.setPosition(title.x + (title.width - title.textWidth) / 2 - left, 0);
    Arrow.setPosition(Plate.x + SIDE - 6, (this.height - Arrow.height) / 2);
  }
}

/** The same on its way out. */
export class FloatingTextFadeItem extends FloatingTextItem {}
