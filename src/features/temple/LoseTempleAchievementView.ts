/*
 * Shows the temple's quests with the six boxes that points unlock. FlushShow rebuilds everything
 * from LoseTempleData, both on opening and whenever FlushTaskInfo is signalled, so the view holds
 * no progress of its own. Claims leave through callbacks handed to the boxes and rows, which call
 * LoseTempleCtrl; the screen changes when the data signals again.
 */
import { ICON_TYPE } from '../../core/enums/Icons';
import { CommonId } from '../../core/enums/Items';
import { Item } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { AudioTag } from '../../ui/audio/AudioTag';
import { ChestButton } from '../../ui/quest/ChestButton';
import { type Quest, sortQuests } from '../../ui/quest/Quest';
import { QUEST_NODES, QuestItem, showQuests } from '../../ui/quest/QuestItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import { nodes, slots } from '../../ui/view/nodes';
import { wholeScreen } from '../../ui/view/popup';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import { UiText } from '../../uikit/UiText';
import { LoseTempleCtrl } from './LoseTempleCtrl';
import { LoseTempleData } from './LoseTempleData';

/**
 * Adds an icon and an amount to the shared quest row. QUEST_NODES is spread in because the base
 * show still needs its own nodes.
 */
class TempleAchievementTaskItem extends QuestItem {
  override readonly viewNode = nodes({ ...QUEST_NODES, IconShow: EGLoader, ItemNum: UiText });

  protected override show(quest: Quest): void {
    super.show(quest);
    const { IconShow, ItemNum } = this.viewNode;
    // The row has room for one reward, so the first is shown. For a quest without rewards, both
    // the icon id and the amount are passed on as undefined.
    const [reward] = quest.rewards;
    UH.SetIcon(IconShow, reward && Item.GetIconId(reward.item_id), ICON_TYPE.ITEM);
    UH.SetText(ItemNum, reward?.num);
  }
}

class TempleAchievementBtnBox extends ChestButton {
  protected override readonly closed = 'LoseTempleAchievement/LiHe';
  protected override readonly open = 'LoseTempleAchievement/LiHeKai';
  protected override readonly tellsClaimed = true;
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
  /**
   * BtnBox is registered by its component name as well as typed in viewNode, so that the six boxes
   * are built as TempleAchievementBtnBox.
   */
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

  /**
   * Gives the first picture; the subscription made in InitData takes care of later changes.
   */
  override InitUI(): void {
    this.FlushShow();
  }

  override DoOpenWaitHandle(): void {
    loadBackground(this, this.viewNode.bg, 'loader/LoseTemple/LoseTempleAchievementBg');
  }

  private FlushShow(): void {
    const { list, ProgressBar, timer } = this.viewNode;
    // The const assertion keeps the numbers as literals, so each BtnBox name is checked against
    // viewNode by the compiler. Position 0 in the array is BtnBox1, which lines it up with
    // ProgressBar at 0.
    const buttons = ([1, 2, 3, 4, 5, 6] as const).map((number) => this.viewNode[`BtnBox${number}`]);
    const data = LoseTempleData.Inst();
    // Boxes are matched to buttons and bars by position. Entries past the sixth find neither and
    // are skipped; with fewer than six, the remaining widgets keep what they showed.
    data.GetTaskBox().forEach((box, at, boxes) => {
      buttons[at]?.SetData({
        needed: box.stage_need,
        state: data.GetBoxState(box),
        rewards: box.stage,
        // Claims by the box's own seq, not by its position on the track.
        claim: () => LoseTempleCtrl.Inst().SendLoseMissionReward(box.seq),
      });
      const bar = ProgressBar[at];
      if (!bar) return;
      // Each bar covers the stretch from the previous box's need to its own, and all receive the
      // same total. With needs of 20 and 50 and 35 points, the second bar runs from 20 to 50 and
      // stands halfway. This relies on GetTaskBox listing the boxes by rising need.
      bar.min = boxes[at - 1]?.stage_need ?? 0;
      bar.max = box.stage_need;
      bar.value = data.GetIntegralNum();
    });
    // The rows get a sorted list and one shared callback, which is told the seq of the quest to
    // claim.
    showQuests(list, sortQuests(data.GetTask()), (seq) => LoseTempleCtrl.Inst().SendLoseMission(seq));
    timer.Until(data.EndStamp, TimeFormatType.TYPE_TIME_7, Language.UiTimeMeter.TimeLimit2);
  }
}
