/*
 * Draws the diamonds saved so far against the least amount that can be bought and the most the pot
 * holds, and sells the pot. The numbers come from SavingPotData, and each flush there runs
 * FlushShow again. The view itself remembers the seq of the pot on show, because a change of seq
 * is how it notices a purchase.
 */
import { RechargeType } from '../../../core/enums/Orders';
import { Mod } from '../../../core/mod/Mod';
import { Views } from '../../../core/mod/Views';
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../../ui/effect/UISpineShow';
import { ResPath } from '../../../ui/res/ResPath';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiObject } from '../../../uikit/UiObject';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { payButton } from '../../orders/payButton';
import { SavingPotData } from './SavingPotData';

/** The light of a pot that was broken open. */
const COINS = 1009001;

/** The pot, how full it is, and the button that buys what is in it. */
@BaseView.registView
export class SavingPotView extends BaseView {
  override readonly viewRegcfg = popup('SavingPot');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    Figure: UISpineShow,
    Light: UIEffectShow,
    Saved: UiText,
    Progress: UiProgressBar,
    Marker: UiObject,
    Least: UiText,
    Most: UiText,
    Desc: UiText,
    BtnBuy: UiButton,
  });
  /** The pot that is shown. */
  private seq: number | undefined;

  override InitUI(): void {
    const { Board, Figure, Light } = this.viewNode;
    Board.SetData(new BoardData(this));
    Figure.LoadSpine(ResPath.Spine('cunqianguan/cunqianguan'));
    Light.PlayEff(COINS);
    this.AddSmartDataCare(SavingPotData.Inst().ResultData, () => this.FlushShow(), 'SavingPotInfoFlush');
    this.FlushShow();
  }

  /**
   * On the first run seq is still undefined, so opening the window announces no payment. After
   * onSwitch the info is gone and getPiggyCfg falls back to seq 0; the check of SavingPotInfo
   * keeps that from passing for a purchase.
   */
  private FlushShow(): void {
    const data = SavingPotData.Inst();
    const pot = data.getPiggyCfg();
    // Only a purchase brings the next pot; other messages just add diamonds.
    if (this.seq !== undefined && this.seq !== pot?.seq && data.SavingPotInfo)
      Views.Inst().Center(Language.Common.paySucceed);
    // No row matches once the last pot is bought. The success message comes before this line, so
    // it is still shown when the window closes.
    if (!pot) return this.closeView();
    const { seq, price, dia_buy, dia_max } = pot;
    const { Saved, Progress, Marker, Least, Most, Desc, BtnBuy } = this.viewNode;
    // Must follow the comparison above, which needs the seq of the pot drawn before.
    this.seq = seq;
    Progress.max = dia_max;
    Progress.value = data.getDiamondNum();
    // Centres the marker on the point of the bar where buying starts. With x 50, width 400,
    // dia_buy 300, dia_max 600 and a marker 20 wide it lands at 50 + 200 - 10 = 240.
    Marker.x = Progress.x + (Progress.width * dia_buy) / dia_max - Marker.width / 2;
    UH.SetText(Saved, data.getDiamondNum());
    UH.SetText(Least, dia_buy);
    UH.SetText(Most, dia_max);
    UH.SetText(Desc, Format(Language.SavingPot.desc, dia_buy));
    const sale = { type: RechargeType.BUY_TYPE_MONEY_BOX, seq, price, name: 10 };
    payButton(BtnBuy, `${Mod.SavingPot.View}-1`, sale, {
      isGrayed: () => !data.CanBuy(),
      before() {
        if (!data.CanBuy()) Views.Inst().Center(Language.SavingPot.tip);
        return data.CanBuy();
      },
    });
  }
}
