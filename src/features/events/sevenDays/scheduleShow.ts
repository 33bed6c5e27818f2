import { ICON_TYPE } from '../../../core/enums/Icons';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { BaseItemCare, BaseItemGB } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { setItemIcon } from '../../../ui/res/itemIcon';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { nodes, slots } from '../../../ui/view/nodes';
import type { UiObject } from '../../../uikit/UiObject';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { OpenServiceSevenDayCtrl } from './OpenServiceSevenDayCtrl';
import { OpenServiceSevenDayData, type PointBox } from './OpenServiceSevenDayData';

const BOXES = 8;
const HERO_BOX = BOXES - 1;

class BtnBox extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, Due: UISpineShow });

  Show(index: number, box: PointBox): void {
    const { icon, Due } = this.viewNode;
    const data = OpenServiceSevenDayData.Inst();
    UH.SetText(this, box.stage_need);
    Due.visible = data.IsBoxDue(index);
    if (Due.visible) Due.LoadSpine(ResPath.Spine('jianianhua/jianianhua'));
    if (index === HERO_BOX) return UH.SetIcon(icon, box.show, ICON_TYPE.HEROSBIG);
    icon.visible = !Due.visible;
    UH.SpriteName(icon, 'OpenServiceSevenDay', data.IsBoxReward(index) ? 'XiaoBaoXiangYiLingQu' : 'BaoXiangicon');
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
    this.viewNode.BtnBox.forEach((button, index) => button.onClick(() => tapBox(button, index)));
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
      if (!button) break;
      button.Show(index, box);
      const to = button.x + button.width / 2 - Bar.x;
      if (points > before) filled = from + (to - from) * Math.min(1, (points - before) / (box.stage_need - before));
      [from, before] = [to, box.stage_need];
    }
    Bar.max = Bar.width;
    Bar.value = filled;
  }
}

function tapBox(button: UiObject, index: number): void {
  const data = OpenServiceSevenDayData.Inst();
  const box = data.getSevenGift()[index];
  const views = Views.Inst();
  if (!box) return;
  if (data.IsBoxReward(index)) views.Center(Language.ActCommon.JiangLiYiLingQu);
  else if (data.IsBoxDue(index)) OpenServiceSevenDayCtrl.Inst().SendSevenDayStageReq(index);
  else if (index === HERO_BOX) views.OpenView('HeroInfoView', box.show);
  else views.OpenView('BoxPreviewView', { pos: button.toWorld(button.width / 2, 0), data: box });
}

export const TRACK_CLASSES = [
  { ResName: 'scheduleShow', ExtendsClass: scheduleShow },
  { ResName: 'BtnBox', ExtendsClass: BtnBox },
  { ResName: 'BtnHero', ExtendsClass: BtnBox },
];
