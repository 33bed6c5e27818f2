/*
 * Draws the track of points: the icon and number of the points, the boxes with their states, and a
 * bar that fills toward them. On `FlushInfo` the track hands each box its threshold, state,
 * rewards and claim, and works out the bar from where the boxes stand. The two kinds of box differ
 * in the view that their preview opens and share the rest.
 */
import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { BaseItemCare } from '../../../ui/list/BaseItem';
import { type Chest, ChestButton } from '../../../ui/quest/ChestButton';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { UH } from '../../../ui/res/UIHelper';
import { nodes, slots } from '../../../ui/view/nodes';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { OpenServiceSevenDayCtrl } from './OpenServiceSevenDayCtrl';
import { OpenServiceSevenDayData } from './OpenServiceSevenDayData';

/**
 * Must match the number of `BtnBox` slots in the layout, the hero included.
 */
const BOXES = 8;

class BtnBox extends ChestButton {
  protected override readonly closed = 'OpenServiceSevenDay/BaoXiangicon';
  protected override readonly open = 'OpenServiceSevenDay/XiaoBaoXiangYiLingQu';
  protected override readonly figure = 'jianianhua/jianianhua';
  protected override readonly tellsClaimed = true;

  protected override preview({ rewards }: Chest): void {
    Views.Inst().OpenView('BoxPreviewView', { pos: this.toWorld(this.width / 2, 0), data: { stage: rewards } });
  }
}

/** The last one: its picture is the hero, who stays while the sign beside him jumps. */
class BtnHero extends BtnBox {
  private hero = 0;

  ShowHero(hero: number): void {
    this.hero = hero;
    this.viewNode.icon.visible = true;
    UH.SetIcon(this.viewNode.icon, hero, ICON_TYPE.HEROSBIG);
  }

  protected override preview(): void {
    Views.Inst().OpenView('HeroInfoView', this.hero);
  }
}

/** The track of the points, with its boxes. */
class scheduleShow extends BaseItemCare {
  override readonly viewNode = nodes({
    IconShow: EGLoader,
    NumShow: UiText,
    Bar: UiProgressBar,
    BtnBox: slots(BtnBox, BOXES),
  });

  override InitData(): void {
    this.AddSmartDataCare(OpenServiceSevenDayData.Inst().FlushData, () => this.InitUI(), 'FlushInfo');
  }

  override InitUI(): void {
    const { IconShow, NumShow, Bar, BtnBox: buttons } = this.viewNode;
    const data = OpenServiceSevenDayData.Inst();
    const points = data.GetIntegralNum();
    setItemIcon(IconShow, data.getCfgStageItem());
    UH.SetText(NumShow, points);
    // The bar reaches each box when the points do, however far apart their thresholds are.
    let [filled, from, before] = [0, 0, 0];
    for (const [index, box] of data.getSevenGift().entries()) {
      const button = buttons[index];
      // With more rows than buttons the rest are left out, and the bar ends at the last box drawn.
      if (!button) break;
      button.SetData({
        needed: box.stage_need,
        state: data.GetBoxState(index),
        rewards: box.stage,
        claim: () => OpenServiceSevenDayCtrl.Inst().SendSevenDayStageReq(index),
      });
      // The slots are typed as BtnBox, but the last one is built as BtnHero through its
      // component's name in TRACK_CLASSES.
      if (button instanceof BtnHero) button.ShowHero(box.show);
      const to = button.x + button.width / 2 - Bar.x;
      // Each stretch runs from the box before to this one, so thresholds must rise from row to
      // row. With middles at 40 and 120, thresholds of 10 and 30 and 20 points, the first box
      // gives 40 and the second 40 + 80 * 10 / 20 = 80. Later boxes leave that value alone.
      if (points > before) filled = from + (to - from) * Math.min(1, (points - before) / (box.stage_need - before));
      [from, before] = [to, box.stage_need];
    }
    // With `max` equal to the width, one unit of value is one unit of length, so `filled` needs no
    // scaling.
    Bar.max = Bar.width;
    Bar.value = filled;
  }
}

export const TRACK_CLASSES = [
  { ResName: 'scheduleShow', ExtendsClass: scheduleShow },
  { ResName: 'BtnBox', ExtendsClass: BtnBox },
  { ResName: 'BtnHero', ExtendsClass: BtnHero },
];
