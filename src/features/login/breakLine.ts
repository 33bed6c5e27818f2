import { BreakLineInfo } from '../../ui/popup/BreakLineInfo';
import { BreakLineView } from '../../ui/popup/BreakLineView';
import { ViewManager } from '../../ui/view/ViewManager';

/** Asks about the connection or the session; `right` and `left` run when that button has closed the dialog. */
export function openBreakLine(
  values: Parameters<typeof BreakLineInfo.Create>[0],
  right: () => void,
  left?: () => void,
): void {
  const views = ViewManager.Inst();
  // What fails together asks once.
  if (views.IsOpen(BreakLineView)) return;
  const view = views.OpenView(BreakLineView, BreakLineInfo.Create(values));
  view?.setOnBtnTautology(right);
  if (left) view?.setOnBtnClose(left);
}
