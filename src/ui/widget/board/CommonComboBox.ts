import { UiComboBox } from '../../../uikit/UiComboBox';
import { widget } from '../../view/extensions';

/** Chooses one of several. */
@widget('CommonComboBox', 'ComboBox')
export class CommonComboBox extends UiComboBox {
  /** A colour for each entry, written as in `COLORSTR`. */
  set items_rich(colors: readonly string[]) {
    this.itemColors = colors.map((color) => Number.parseInt(color, 16));
  }
}
