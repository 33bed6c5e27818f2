/*
 * Draws the shop's box section: the shared level with its progress bar, and a button for each of
 * the three boxes. A box's type is its place in the buttons array, and that number picks the price
 * row and is passed to the window that a tap opens. SetData fills the buttons first and then sets
 * the section's height from what is visible.
 */
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { GuideCtrl } from '../../../ui/guide/GuideCtrl';
import { BaseItem, BaseItemGB } from '../../../ui/list/BaseItem';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { RedPoint } from '../../../ui/view/RedPoint';
import { UiButton } from '../../../uikit/UiButton';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { type BoxPrice, ShopData } from '../ShopData';
import { showBoxPrice } from './showBoxPrice';

/** Lies on the end of the bar. */
const GLOW = 1203001;
/** Room below the last box. */
const FOOT = 30;

/** A box, and what opening it costs. */
export class ShopViewMainPanelBoxButton extends BaseItemGB {
  override readonly viewNode = nodes({ Name: UiText, MustShow: UiText, Price: UiButton, RedPoint });

  override SetData(price: BoxPrice): void {
    const { Name, MustShow, Price, RedPoint: dot } = this.viewNode;
    UH.SetText(Name, Language.Shop.TreasureBox.NameShow[price.box_type]);
    UH.SetText(MustShow, Language.Shop.TreasureBox.MustShow[price.box_type]);
    showBoxPrice(Price, price);
    dot.SetNum(ShopData.Inst().HasKeys(price) ? 1 : 0);
  }
}

/** The three boxes, and the level that they share. */
export class ShopViewMainPanelBox extends BaseItem {
  override readonly viewNode = nodes({
    BtnTips: UiButton,
    LevelShow: UiText,
    Progress: UiProgressBar,
    Glow: UIEffectShow,
    BtnBox1: ShopViewMainPanelBoxButton,
    BtnBox2: ShopViewMainPanelBoxButton,
    BtnBox3: ShopViewMainPanelBoxButton,
  });

  /**
   * The order matters: index 0 is box type 0, so moving an entry would open and price the wrong
   * box.
   */
  private get buttons(): ShopViewMainPanelBoxButton[] {
    return [this.viewNode.BtnBox1, this.viewNode.BtnBox2, this.viewNode.BtnBox3];
  }

  override onConstruct(): void {
    super.onConstruct();
    this.viewNode.BtnTips.onClick(() => Views.Inst().OpenView('ShopBoxRewardView'));
    this.buttons.forEach((button, type) => button.onClick(() => Views.Inst().OpenView('ShopTreasureBoxView', type)));
  }

  override SetData(): void {
    const data = ShopData.Inst();
    // Until the server's box info has come, the section keeps its present look and height.
    if (!data.BoxInfo) return;
    const { LevelShow, Progress, Glow, BtnBox1, BtnBox3 } = this.viewNode;
    // A level without a row counts as needing 0, which the glow below has to allow for.
    const need = data.CfgShopBoxLevel(data.BoxInfoBoxLevel)?.up_need_exp ?? 0;
    GuideCtrl.Inst().AddGuideUi('ShopViewBoxBtnBox1', BtnBox1);
    UH.SetText(LevelShow, Format(Language.Hero.lv, data.BoxInfoBoxLevel));
    Progress.max = need;
    Progress.value = data.BoxInfoBoxExp;
    // Puts the glow where the filled part ends: a bar 400 wide with 30 of 120 points puts it 100
    // past the bar's left edge. With a need of 0 it stays at the left edge, which avoids a
    // division by zero.
    Glow.x = Progress.x + (need > 0 ? (Progress.width * data.BoxInfoBoxExp) / need : 0);
    Glow.PlayEff(GLOW);
    this.buttons.forEach((button, type) => {
      const price = data.CfgShopBoxPrice(type);
      if (!price) return;
      button.SetData(price);
      button.visible = data.IsBoxOffered(price);
    });
    // Read after the loop, which has just set the visibility. If the third box isn't offered, the
    // first one marks the bottom of the section.
    const last = BtnBox3.visible ? BtnBox3 : BtnBox1;
    this.height = last.y + last.height + FOOT;
  }
}
