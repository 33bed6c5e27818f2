import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { nodes } from '../../ui/view/nodes';
import { UiProgressBar } from '../../uikit/UiProgressBar';
import type { LevelPassData } from './LevelPassData';
import { PAIR_NODES, PairPassView } from './PairPassView';
import type { PassCtrl } from './PassCtrl';

/** The screen of a pass with levels: a bar shows the points towards the next one. */
export abstract class LevelPassView extends PairPassView {
  override readonly viewNode = nodes({ ...PAIR_NODES, ExpProgressBar: UiProgressBar });
  protected abstract override readonly ctrl: PassCtrl & { readonly data: LevelPassData };
  protected override readonly timeFormat = TimeFormatType.TYPE_TIME_4;

  protected progressText(level: number): string {
    return String(level);
  }

  protected milestoneText(level: number): string {
    return Format(Language.Hero.lv, level);
  }

  /** The row before the first open one stays in sight. */
  protected override scrollToOpenRow(): void {
    this.viewNode.List.scrollToView(Math.max(0, this.data.scrollListNum() - 1), false, true);
  }

  protected override FlushShow(): void {
    super.FlushShow();
    const { data } = this.ctrl;
    const { ExpProgressBar } = this.viewNode;
    ExpProgressBar.max = data.GetPasscheckLevelCfg(data.GetLevel())?.up_exp ?? 1;
    ExpProgressBar.value = data.getPasscheckExp();
  }
}
