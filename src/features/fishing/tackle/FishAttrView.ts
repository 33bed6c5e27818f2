/*
 * Shows the bonus lines that GetAttrShowList builds from fisher level, tools and bait. The rows
 * are plain labels without a class of their own, so the view writes their text through a renderer
 * and redraws them on FlushInfo.
 */
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiList } from '../../../uikit/UiList';
import { FishData } from '../FishData';
import { GetAttrShowList } from '../words';

/** Every bonus in force. */
@BaseView.registView
export class FishAttrView extends BaseView {
  override readonly viewRegcfg = popup('FishAttr');
  override readonly viewNode = nodes({ Board: CommonBoard3, ShowList: UiList });

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const { ShowList } = this.viewNode;
    const lines = GetAttrShowList();
    // The renderer holds the lines of this very redraw, so it is replaced before numItems asks for
    // rows; otherwise rows could be drawn from the previous lines.
    ShowList.itemRenderer = (index, row) => UH.SetText(row, lines[index]);
    ShowList.numItems = lines.length;
  }
}
