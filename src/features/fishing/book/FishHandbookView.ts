/*
 * Shows the fish handbook one island at a time, as groups of fish with a collecting reward each.
 * The chosen island lives in FishData's FlushData as SelMapId, not in the view: a pick in the
 * drop-down announces it, and the watchers set in InitData then redraw the page and close the
 * drop-down. InitUI reads progress, groups and red marks afresh from FishData and hands one group
 * to each row, which in turn fills a nested list of fish cells. Claiming goes out through FishCtrl
 * with the group's seq.
 */
import type { FishRow } from '../../../../config/fish';
import { counted } from '../../../core/model/Item';
import { LH } from '../../../core/text/LH';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { loadBackground } from '../../../ui/view/loadBackground';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { RedPoint } from '../../../ui/view/RedPoint';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { UiButton } from '../../../uikit/UiButton';
import { UiList } from '../../../uikit/UiList';
import { UiObject } from '../../../uikit/UiObject';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { pictured } from '../cells';
import { type Choice, DROP_CLASSES, DROP_NODES, showDrop } from '../Drop';
import { FishCtrl } from '../FishCtrl';
import { FishData } from '../FishData';
import { fishName } from '../words';

class FishHandbookViewFishItem extends BaseItem {
  override readonly viewNode = nodes({ CellShow: ItemCell, NameShow: UiText });

  override SetData({ id, actived }: { id: number; actived: boolean }): void {
    super.SetData(id);
    const fish = FishData.Inst().CfgFishInfoByFishId(id);
    // An id with no config row leaves the cell's nodes as they were.
    if (!fish) return;
    this.viewNode.CellShow.SetData(pictured(fish.item_id, { is_gray: !actived }));
    UH.SetText(this.viewNode.NameShow, fishName(fish));
  }
}

/**
 * One group with its reward. A claimed group shows Actived in place of the button; an unclaimed
 * one shows the button, which is enabled once the group is claimable.
 */
class FishHandbookViewShowItem extends BaseItem {
  override readonly viewNode = nodes({
    NameShow: UiText,
    ShowList: UiList,
    RewardCell: ItemCell,
    BtnActive: UiButton,
    Actived: UiObject,
    RedPointShow: RedPoint,
  });
  private seq = 0;

  override onConstruct(): void {
    super.onConstruct();
    // Registered once per row, while SetData may run many times. The handler reads seq at the
    // moment of the tap, so it claims the group the row shows then.
    this.viewNode.BtnActive.onClick(() => FishCtrl.Inst().SendRoleFishReqFectchHandbook(this.seq));
  }

  override SetData(group: FishRow<'tujian'>): void {
    super.SetData(group);
    const { NameShow, ShowList, RewardCell, BtnActive, Actived, RedPointShow } = this.viewNode;
    const data = FishData.Inst();
    this.seq = group.seq;
    UH.SetText(NameShow, LH.GetLangCfgStrById(group.group_name));
    ShowList.SetData(data.GetHandbookFishList(group));
    // One cell stands for the reward, so just the first entry of the list is shown.
    RewardCell.SetData(counted(group.reward[0]));
    Actived.visible = data.GetHandbookFetchBySeq(group.seq);
    BtnActive.visible = !Actived.visible;
    BtnActive.enabled = data.IsGroupClaimable(group);
    // The red mark follows the enabled state set one line above: true gives 1, false gives 0.
    RedPointShow.SetNum(Number(BtnActive.enabled));
  }
}

/** Island by island, which fish the player has ever caught. A complete group brings a reward. */
@BaseView.registView
export class FishHandbookView extends BaseView {
  override readonly viewRegcfg = popup('FishHandbook');
  /**
   * BtnType and TypeList, used below, come in through DROP_NODES; showDrop works on the same node
   * set.
   */
  override readonly viewNode = nodes({
    bg: EGLoader,
    BtnClose: UiButton,
    ProgressShow: UiProgressBar,
    ShowList: UiList,
    ...DROP_NODES,
  });
  override readonly extendsCfg = [
    { ResName: 'ShowItem', ExtendsClass: FishHandbookViewShowItem },
    { ResName: 'ItemFish', ExtendsClass: FishHandbookViewFishItem },
    ...DROP_CLASSES,
  ];

  override InitData(): void {
    const { BtnClose, BtnType, TypeList } = this.viewNode;
    const { FlushData } = FishData.Inst();
    BtnClose.onClick(() => this.closeView());
    BtnType.onClick(() => showDrop(this.viewNode, !TypeList.visible));
    this.AddSmartDataCare(FlushData, () => this.InitUI(), 'FlushInfo', 'FlushBookRewardInfo', 'SelMapId');
    // Picking an island closes the drop-down. The other two keys redraw the page but leave an open
    // list open.
    this.AddSmartDataCare(FlushData, () => showDrop(this.viewNode, false), 'SelMapId');
  }

  override InitUI(): void {
    const { BtnType, TypeList, ProgressShow, ShowList } = this.viewNode;
    const data = FishData.Inst();
    const page = data.FlushData.SelMapId;
    const { value, max } = data.GetHandbookProgressInfo(page);
    // The maximum goes in before the value. When the page turns from 5 of 5 to 12 of 20, the 12 is
    // set against 20 and not against the old 5.
    ProgressShow.max = max;
    ProgressShow.value = value;
    ShowList.SetData(data.GetHandbookShowList(page));
    UH.SetText(BtnType, LH.GetLangCfgStrById(data.CfgIslandInfoByIslandId(page)?.island_name ?? ''));
    // Asked without an island for the closed button, whereas each entry below asks with its own
    // island_id.
    BtnType.SetRed(data.GetRedNumHandbook());
    TypeList.SetData(
      data.GetMapShowList().map(({ island_id, island_name }): Choice => ({
        name: LH.GetLangCfgStrById(island_name),
        red: data.GetRedNumHandbook(island_id),
        // Touches no node here: the change comes back through the SelMapId watchers, so page,
        // button caption and drop-down follow one value.
        choose: () => data.Announce('SelMapId', island_id),
      })),
    );
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/fish/DiBan');
  }
}
