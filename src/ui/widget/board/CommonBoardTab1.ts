/*
 * Draws one tab from its config: both titles get the same text, the width follows that text, and
 * the red point follows the group that the config may name.
 */
import { HandleCollector } from '../../../core/base/HandleCollector';
import { ModManger } from '../../../core/mod/ModManger';
import { UiText } from '../../../uikit/UiText';
import { BaseItemGB } from '../../list/BaseItem';
import { UH } from '../../res/UIHelper';
import { widget } from '../../view/extensions';
import { nodes } from '../../view/nodes';
import { RedPoint } from '../../view/RedPoint';
import type { TabberCfg } from '../../view/ViewCfg';

/** Beside the title. A tab grows with a long one, up to a limit. */
const EDGES = 36;
const MOST = 250;

/** A tab of a window. */
@widget('CommonBoard', 'ButtonTab1')
export class CommonBoardTab1 extends BaseItemGB {
  override readonly viewNode = nodes({ TitleUp: UiText, TitleDown: UiText, RedPointShow: RedPoint });
  protected readonly handleCollector = HandleCollector.Create();
  protected readonly grows: boolean = true;
  private least = 0;

  override onConstruct(): void {
    super.onConstruct();
    // Taken before `SetData` can widen the tab, so a reused tab shrinks back to its package width.
    this.least = this.width;
  }

  override SetData(tab: TabberCfg): void {
    super.SetData(tab);
    const { TitleUp, TitleDown, RedPointShow } = this.viewNode;
    UH.SetText(TitleUp, tab.titleName);
    UH.SetText(TitleDown, tab.titleName);
    // Needs the text set first. With a least width of 120, a text of 100 gives 136, one of 300
    // stops at 250, and one of 50 keeps 120.
    if (this.grows) this.setSize(Math.max(this.least, Math.min(MOST, TitleDown.fullWidth + EDGES)), this.height);
    // Done before the early return, or a reused tab would keep following its former group.
    this.handleCollector.RemoveAll();
    RedPointShow.SetNum(0);
    if (!tab.isRemind || tab.modKey === undefined) return;
    const group = tab.isRemind === 'own' ? { key: tab.modKey } : ModManger.TabMod(tab.modKey);
    this.handleCollector.Add(RedPointShow.Follow(group));
  }

  override onDestroy(): void {
    HandleCollector.Destory(this.handleCollector);
    super.onDestroy();
  }
}
