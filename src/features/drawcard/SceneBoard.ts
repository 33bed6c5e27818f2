import type { TabberCfg } from '../../ui/view/ViewCfg';
import { CommonBoard1 } from '../../ui/widget/board/CommonBoard1';
import { CommonBoardTab1 } from '../../ui/widget/board/CommonBoardTab1';

/** A tab at the lower edge of an activity's screen; its `param` is the address of its picture. */
export class SceneTab extends CommonBoardTab1 {
  override SetData(tab: TabberCfg): void {
    // The tabs share one group of red dots, and each tells only of its own screen.
    super.SetData({ ...tab, isRemind: false });
    this.icon = String(tab.param);
    const { modKey } = tab;
    if (!tab.isRemind || modKey === undefined) return;
    this.handleCollector.Add(this.viewNode.RedPointShow.Follow({ modKey }));
  }
}

/** The frame of an activity that fills the screen. Its first tab is a scene; the others are lists on a sheet. */
export class SceneBoard extends CommonBoard1 {
  override FlushView(): void {
    this.setPage('tab', Math.min(1, this.selectIndex));
  }
}
