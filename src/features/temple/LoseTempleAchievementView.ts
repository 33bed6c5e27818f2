import { ICON_TYPE } from '../../core/enums/Icons';
import { CommonId } from '../../core/enums/Items';
import { Views } from '../../core/mod/Views';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { claimableFirst } from '../../core/util/sorting';
import { AudioTag } from '../../ui/audio/AudioTag';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { beckon } from '../../ui/reward/beckon';
import { previewRewards } from '../../ui/reward/previewRewards';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes, slots } from '../../ui/view/nodes';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { wholeScreen } from '../../ui/view/popup';
import { ItemCell } from '../../ui/widget/cell/ItemCell';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData, type TempleBoxRow, type TempleTask } from './LoseTempleData';

const isComplete = ({ cfg, value }: TempleTask): boolean => value >= cfg.pram1;

class TempleAchievementTaskItem extends BaseItem {
  override readonly viewNode = nodes({
    ItemCell,
    IconShow: EGLoader,
    ItemNum: UiText,
    DescShow: UiText,
    ProgressShow: UiProgressBar,
    MaskShow: UiObject,
    BtnGet: UiButton,
  });
  private task: TempleTask | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnGet.onClick(() => {
      const { task } = this;
      if (!task || !isComplete(task)) Views.Inst().Center(Language.ServiceSevenDay.TaskTip);
      else if (task.isFetch) Views.Inst().Center(Language.ServiceSevenDay.TaskFetchTip);
      else LoseTempleCtrl.Inst().SendLoseMission(task.cfg.seq);
    });
  }

  override SetData(task: TempleTask): void {
    super.SetData(task);
    this.task = task;
    const { ItemCell, IconShow, ItemNum, DescShow, ProgressShow, MaskShow, BtnGet } = this.viewNode;
    const { cfg, value, isFetch } = task;
    const [reward] = cfg.suc;
    ItemCell.SetData(Item.Create(reward ?? {}, { is_num: true }));
    UH.SetIcon(IconShow, reward && Item.GetIconId(reward.item_id), ICON_TYPE.ITEM);
    UH.SetText(ItemNum, reward?.num);
    UH.SetText(DescShow, LH.GetLangCfgStrById(cfg.describe));
    ProgressShow.max = cfg.pram1;
    ProgressShow.value = Math.min(value, cfg.pram1);
    MaskShow.visible = isFetch;
    BtnGet.visible = !isFetch;
    BtnGet.grayed = !isComplete(task);
  }
}

/** A box that opens at so many quest points. */
class TempleAchievementBtnBox extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, UISpineShow });
  private box: TempleBoxRow | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => this.box && this.open(this.box));
  }

  override SetData(box: TempleBoxRow): void {
    super.SetData(box);
    this.box = box;
    const { icon, UISpineShow } = this.viewNode;
    const data = LoseTempleData.Inst();
    const isOpened = data.IsBoxFetched(box.seq);
    const beckons = !isOpened && data.GetIntegralNum() >= box.stage_need;
    UH.SetText(this, box.stage_need);
    UH.SpriteName(icon, 'LoseTempleAchievement', isOpened ? 'LiHeKai' : 'LiHe');
    beckon(icon, UISpineShow, 'lihe/lihe', beckons);
  }

  private open({ seq, stage_need, stage }: TempleBoxRow): void {
    const data = LoseTempleData.Inst();
    if (data.IsBoxFetched(seq)) return Views.Inst().Center(Language.ActCommon.JiangLiYiLingQu);
    if (data.GetIntegralNum() >= stage_need) return LoseTempleCtrl.Inst().SendLoseMissionReward(seq);
    previewRewards(this, stage);
  }
}

/** The temple's quests, and the boxes that their points open. */
@BaseView.registView
export class LoseTempleAchievementView extends BaseView {
  override readonly viewRegcfg = wholeScreen('LoseTempleAchievement', 'LoseTempleAchievementView', {
    OpenAudio: AudioTag.TanChuJieMian,
  });
  override readonly viewNode = nodes({
    bg: EGLoader,
    list: UiList,
    ProgressBar: slots(UiProgressBar, 6),
    BtnBox1: TempleAchievementBtnBox,
    BtnBox2: TempleAchievementBtnBox,
    BtnBox3: TempleAchievementBtnBox,
    BtnBox4: TempleAchievementBtnBox,
    BtnBox5: TempleAchievementBtnBox,
    BtnBox6: TempleAchievementBtnBox,
    BtnClose: UiButton,
    timer: TimeMeter,
    Currency1: CurrencyShow,
    Currency2: CurrencyShow,
    Currency3: CurrencyShow,
  });
  override readonly extendsCfg = [
    { ResName: 'TaskItem', ExtendsClass: TempleAchievementTaskItem },
    { ResName: 'BtnBox', ExtendsClass: TempleAchievementBtnBox },
  ];

  override InitData(): void {
    const { BtnClose, Currency1, Currency2, Currency3 } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    Currency1.SetCurrency(CommonId.Gold);
    Currency2.SetCurrency(CommonId.WeekIntegral);
    Currency3.SetCurrency(CommonId.Diamond);
    this.AddSmartDataCare(LoseTempleData.Inst().FlushData, () => this.FlushShow(), 'FlushTaskInfo');
  }

  override InitUI(): void {
    this.FlushShow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/LoseTemple/LoseTempleAchievementBg');
  }

  private FlushShow(): void {
    const { list, ProgressBar, timer } = this.viewNode;
    const buttons = ([1, 2, 3, 4, 5, 6] as const).map((number) => this.viewNode[`BtnBox${number}`]);
    const data = LoseTempleData.Inst();
    data.GetTaskBox().forEach((box, at, boxes) => {
      buttons[at]?.SetData(box);
      const bar = ProgressBar[at];
      if (!bar) return;
      bar.min = boxes[at - 1]?.stage_need ?? 0;
      bar.max = box.stage_need;
      bar.value = data.GetIntegralNum();
    });
    list.SetData(claimableFirst(data.GetTask(), isComplete, ({ isFetch }) => isFetch));
    timer.Until(data.EndStamp, TimeFormatType.TYPE_TIME_7, `${Language.Common.Refresh}: `);
  }
}
