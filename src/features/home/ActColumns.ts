import type { HandleCollector } from '../../core/base/HandleCollector';
import { ViewManager } from '../../ui/view/ViewManager';
import type { UiComponent } from '../../uikit/UiComponent';
import type { UiList } from '../../uikit/UiList';
import { ActivityData, type ActRow } from '../activity/ActivityData';
import type { MainViewListGButton } from '../menu/MainViewButtons';
import { groupOf, MainViewActItem } from './MainViewActItem';

/** A folded column shows so many activities. */
const FEW = 4;
const FOLDED = 1;
const BELOW = 4;

interface Column {
  /** Its number in the tables: 1 left, 2 right. */
  readonly number: number;
  /** The controller of the view that folds it. */
  readonly state: 'ActStateLeft' | 'ActStateRight';
  readonly list: UiList;
  /** Shows what the first list does not, and is hidden while the column is folded. */
  readonly rest?: UiList;
  readonly button: MainViewListGButton;
}

/** The activities on both sides of the home screen. */
export class ActColumns {
  constructor(
    private readonly view: UiComponent,
    private readonly columns: readonly Column[],
    private readonly handles: HandleCollector,
  ) {}

  /** For each opening of the view. */
  Bind(): void {
    for (const { list, rest, button, state } of this.columns) {
      for (const one of rest ? [list, rest] : [list])
        one.events.on('clickItem', (item) => {
          if (item instanceof MainViewActItem) ViewManager.Inst().OpenViewByKey(item.ModKey(), item.param);
        });
      button.onClick(() => {
        this.view.setPage(state, this.view.getPage(state) === FOLDED ? 0 : FOLDED);
        this.Flush();
      });
    }
  }

  Flush(): void {
    for (const column of this.columns) this.fill(column, ActivityData.Inst().GetMainActList(0, column.number));
  }

  private fill({ state, list, rest, button }: Column, rows: readonly ActRow[]): void {
    const folded = this.view.getPage(state) === FOLDED;
    list.SetData(rest || folded ? rows.slice(0, FEW) : rows);
    rest?.SetData(rows.slice(FEW));
    list.resizeToFit();
    rest?.resizeToFit();
    button.visible = rows.length > FEW;
    button.SetFolded(folded);
    const last = rest && !folded ? rest : list;
    button.y = last.y + last.height + BELOW;
    const hidden = groupOf(folded ? rows.slice(FEW) : []);
    this.handles.KeyAdd(state, button.viewNode.RedPoint.Follow(hidden));
  }
}
