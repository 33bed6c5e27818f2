import { BaseItem } from '../../../ui/list/BaseItem';
import { UiList } from '../../../uikit/UiList';

/** A section that is a grid of goods, and as high as they need. */
export abstract class Shelf extends BaseItem {
  abstract override readonly viewNode: { readonly List: UiList };

  protected stock(entries: readonly unknown[]): void {
    const { List } = this.viewNode;
    const frame = this.height - List.height;
    List.SetData(entries);
    List.resizeToFit();
    this.height = frame + List.height;
  }
}
