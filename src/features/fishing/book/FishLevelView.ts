/*
 * Fills the popup that compares the sale bonus of the fisher's present level with that of the
 * next. InitData wires the closing button and the watchers; InitUI recomputes the texts from
 * FishData whenever the fishing or level information changes.
 */
import { Language } from '../../../core/text/Language';
import { Format } from '../../../core/text/TextHelper';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { popup } from '../../../ui/view/popup';
import { BoardData } from '../../../ui/widget/board/BoardData';
import { CommonBoard3 } from '../../../ui/widget/board/CommonBoard3';
import { UiButton } from '../../../uikit/UiButton';
import { UiText } from '../../../uikit/UiText';
import { FishData } from '../FishData';

/** What the fisher's level adds to each sale, now and at the next one. */
@BaseView.registView
export class FishLevelView extends BaseView {
  override readonly viewRegcfg = popup('FishLevel');
  override readonly viewNode = nodes({
    Board: CommonBoard3,
    TitleShow: UiText,
    CurDesc: UiText,
    NextDesc: UiText,
    BtnConfirm: UiButton,
  });

  override InitData(): void {
    this.viewNode.Board.SetData(new BoardData(this));
    this.viewNode.BtnConfirm.onClick(() => this.closeView());
    this.AddSmartDataCare(FishData.Inst().FlushData, () => this.InitUI(), 'FlushInfo', 'FlushLevelInfo');
  }

  override InitUI(): void {
    const data = FishData.Inst();
    const level = data.InfoLevel;
    // level_add is divided by 100 for display, so 250 is shown as 2.5. A level without a config
    // row counts as 0.
    const bonusAt = (one: number): string =>
      Format(Language.Fish.Level.DescShow, (data.CfgFisherLevelByLevel(one)?.level_add ?? 0) / 100);
    // Tested apart from bonusAt, whose fallback would otherwise present a bonus of 0 as the next
    // step at the highest level.
    const hasNext = data.CfgFisherLevelByLevel(level + 1) !== undefined;
    UH.SetText(this.viewNode.TitleShow, Format(Language.Fish.Level.TitleShow, level));
    UH.SetText(this.viewNode.CurDesc, bonusAt(level));
    UH.SetText(this.viewNode.NextDesc, hasNext ? bonusAt(level + 1) : Language.Fish.Tool.BtnMax);
  }
}
