import { Cfg } from '../../../core/config/Cfg';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { AdType } from '../../../core/enums/Role';
import { Item } from '../../../core/model/Item';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { TimeFormatType } from '../../../core/util/TimeFormat';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { TimeMeter } from '../../../ui/view/TimeMeter';
import { AdvertButton } from '../../../ui/widget/AdvertButton';
import { UiButton } from '../../../uikit/UiButton';
import { UNSEEN } from '../../../uikit/UiObject';
import { UiText } from '../../../uikit/UiText';
import { MiningReqType } from '../mining/caveRules';
import { lacks } from '../mining/lacks';
import { MiningCtrl } from '../mining/MiningCtrl';
import { InstituteData } from './InstituteData';
import { InstituteItemData } from './InstituteItemData';

/** The research that runs: its count-down, and the two ways to hurry it. */
export class Instituting extends BaseItem {
  override readonly viewNode = nodes({
    Timer: TimeMeter,
    Desc: UiText,
    AdBtn: AdvertButton,
    JumpBtn: UiButton,
    ItemNum: UiText,
    ItemIcon: EGLoader,
  });
  private talent: InstituteItemData | undefined;
  /** The end that is counted down to. A redraw must not begin again, or an end that has passed is reported twice. */
  private endTime = 0;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.Timer.SetCallBack(() => MiningCtrl.Inst().SendReq(MiningReqType.InstituteEnd));
    this.viewNode.JumpBtn.onClick(() => this.finishNow());
  }

  /** Without a talent the panel is hidden. */
  override SetData(talent: InstituteItemData | undefined): void {
    super.SetData(talent);
    this.talent = talent;
    const { Timer, Desc, AdBtn, JumpBtn, ItemNum, ItemIcon } = this.viewNode;
    // On a slow network, a second tap on "Research" may come just when the panel does.
    if (!this.visible) JumpBtn.ignoreTaps(UNSEEN.changed);
    this.visible = talent !== undefined;
    const endTime = InstituteData.Inst().GetTimestamp();
    if (!talent) Timer.CloseCountDownTime();
    else if (endTime !== this.endTime) Timer.StampTime(endTime, TimeFormatType.TYPE_TIME_0);
    this.endTime = endTime;
    if (!talent) return;

    UH.SetText(Desc, talent.GetNextDesc());
    const [cost] = talent.NextLevelCfg().end_item;
    UH.SetText(ItemNum, cost && `${Item.GetNum(cost.item_id)}/${cost.num}`);
    UH.SetIcon(ItemIcon, cost && Item.GetIconId(cost.item_id), ICON_TYPE.ITEM);
    const title = Format(Language.Institute.Text1, Cfg.CfgInstitute?.other[0]?.ad_end_time ?? 0);
    AdBtn.SetData({ kind: AdType.Institute, title });
    this.setPage('ad_state', AdBtn.visible ? 1 : 0);
  }

  private finishNow(): void {
    const { talent } = this;
    const [cost] = talent?.NextLevelCfg().end_item ?? [];
    if (talent && !(cost && lacks(cost.item_id, cost.num)))
      MiningCtrl.Inst().SendReq(MiningReqType.InstituteJump, talent.id);
  }
}
