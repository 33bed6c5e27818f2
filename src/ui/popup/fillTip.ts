import type { UiText } from '../../uikit/UiText';
import { UH } from '../res/UIHelper';
import type { BaseView } from '../view/BaseView';
import { BoardData } from '../widget/board/BoardData';
import type { CommonBoard3 } from '../widget/board/CommonBoard3';
import { growWith } from './grow';
import type { CommonTipData } from './records';

/** What the small tips have in common: a title, and a text that the window grows with. */
export function fillTip(
  view: BaseView,
  { Board, Desc }: { readonly Board: CommonBoard3; readonly Desc: UiText },
  { title, desc, align }: CommonTipData,
): void {
  Board.SetData(new BoardData(view, title));
  if (align) Desc.align = align;
  UH.SetText(Desc, desc);
  growWith(view.view, Desc);
}
