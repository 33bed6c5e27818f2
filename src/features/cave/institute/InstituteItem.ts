/*
 * Draws one talent and one line of talents from their data objects. A tap does not redraw the item
 * itself: it stores the selection in `InstituteData` and notifies the watchers of `info`, and the
 * view then hands fresh data to the whole tree.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { showQuality } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { InstituteData } from './InstituteData';
import { InstituteItemData, type InstituteLineData } from './InstituteItemData';

/** A talent: in the tree with the lines to its children, or alone as the one that is selected. */
export class InstituteItem extends BaseItem {
  override readonly viewNode = nodes({
    LineL: EGLoader,
    LineR: EGLoader,
    Line: EGLoader,
    GpFace: UiObject,
    Qua: EGLoader,
    Icon: EGLoader,
    SelImg: UiObject,
    MaxImg: UiObject,
    Lock: UiObject,
    Progress: UiProgressBar,
  });
  /**
   * False for the single talent below the tree, which then shows no vines or selection frame and
   * ignores taps. It is read in `SetData`, so it must be set before the data.
   */
  isTreeNode = true;
  private talent: InstituteItemData | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.select());
  }

  override SetData(talent: InstituteItemData): void {
    super.SetData(talent);
    this.talent = talent;
    const { LineL, LineR, Line, GpFace, Qua, Icon, SelImg, MaxImg, Lock, Progress } = this.viewNode;
    this.showLine(LineL, talent.LeftLine());
    this.showLine(LineR, talent.RightLine());
    this.showLine(Line, talent.Line());
    showQuality(Qua, talent.vo.color);
    UH.SetIcon(Icon, talent.vo.res_id, ICON_TYPE.SKILL);
    MaxImg.visible = talent.IsFullLevel();
    // Comparing the objects works because the tree is kept, so each id has one object.
    SelImg.visible = this.isTreeNode && talent === InstituteData.Inst().GetSelData();
    Progress.max = talent.fullLevel;
    Progress.value = talent.level;
    // Gray and locked until all the talents it depends on are full.
    GpFace.grayed = Lock.visible = !talent.IsCanCtrl();
  }

  private showLine(line: EGLoader, sprite: string | undefined): void {
    line.visible = this.isTreeNode && sprite !== undefined;
    if (sprite) UH.SpriteName(line, 'Institute', sprite);
  }

  private select(): void {
    if (!this.isTreeNode) return;
    const data = InstituteData.Inst();
    // While a research runs, the selection stays where it is and the tap just brings a message.
    if (data.GetTimestamp() > 0) return Views.Inst().Center(Language.Institute.Tip1);
    data.SetSelData(this.talent);
    data.FlushInfo();
  }
}

export class InstituteLineItem extends BaseItem {
  override readonly viewNode = nodes({ List: UiList });

  override SetData(line: InstituteLineData | undefined): void {
    super.SetData(line);
    // A line id without talents leaves a hole in the tree's lines, which is drawn as an empty
    // line.
    this.viewNode.List.SetData(line?.datas ?? []);
  }
}
