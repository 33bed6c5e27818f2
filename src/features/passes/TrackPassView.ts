/*
 * Fills the screen of a pass with two paid lines. The opening and the list come from `PassView`;
 * each flush here also writes the progress and settles the two buy buttons. A derived pass still
 * has to supply its controller, background and figure.
 */
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { CurrencyShow } from '../../ui/widget/currency/CurrencyShow';
import { setPurses } from '../../ui/widget/currency/purses';
import { UiButton } from '../../uikit/UiButton';
import { UiText } from '../../uikit/UiText';
import { PrizeItem, RoundListCell } from './cells';
import { PASS_NODES, PassView } from './PassView';

export const TRACK_NODES = {
  ...PASS_NODES,
  Currency1: CurrencyShow,
  Currency2: CurrencyShow,
  Currency3: CurrencyShow,
  ProgressNum: UiText,
  BtnBuy1: UiButton,
  BtnBuy2: UiButton,
};

export const TRACK_CELLS = [
  { ResName: 'RoundListCell', ExtendsClass: RoundListCell },
  { ResName: 'PrizeItem', ExtendsClass: PrizeItem },
];

/** The screen of a pass with a free and two paid lines. Its package is a `TrackScreen`. */
export abstract class TrackPassView extends PassView {
  override readonly viewNode = nodes(TRACK_NODES);
  override readonly extendsCfg = TRACK_CELLS;

  override InitData(): void {
    super.InitData();
    this.setCurrencies();
  }

  protected setCurrencies(): void {
    const { Currency1, Currency2, Currency3 } = this.viewNode;
    setPurses(Currency1, Currency2, Currency3);
  }

  protected override FlushShow(): void {
    super.FlushShow();
    const { ProgressNum, BtnBuy1, BtnBuy2 } = this.viewNode;
    UH.SetText(ProgressNum, this.data.Progress);
    [BtnBuy1, BtnBuy2].forEach((button, at) => {
      this.sellLine(button, at + 1);
      this.view.setPage(`line${at + 1}`, button.visible ? 0 : 1);
    });
  }
}
