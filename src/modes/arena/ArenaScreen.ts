import { TimeFormatType } from '../../core/util/TimeFormat';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { EGLoader } from '../../ui/res/EGLoader';
import { BaseView } from '../../ui/view/BaseView';
import { loadBackground } from '../../ui/view/loadBackground';
import type { Nodes } from '../../ui/view/nodes';
import { popup } from '../../ui/view/popup';
import type { TimeMeter } from '../../ui/view/TimeMeter';
import type { ViewRegcfg } from '../../ui/view/ViewCfg';
import { ViewMask } from '../../ui/view/ViewLayer';
import { UiButton } from '../../uikit/UiButton';
import { ArenaData } from './ArenaData';

const RAYS = 1208110;

export const SCREEN_NODES = { bg: EGLoader, BGEffect: UIEffectShow, CloseBtn: UiButton };

/** How a screen of the arena describes itself. */
export const arenaScreen = (pack: string, name: string, mask = ViewMask.BgBlock): ViewRegcfg =>
  popup(pack, name, { ViewMask: mask, ShowAnim: false });

/** A whole screen at the arena's fair. Its package is a `Fair`. */
export abstract class ArenaScreen extends BaseView {
  abstract override readonly viewNode: Nodes<typeof SCREEN_NODES>;

  override DoOpenWaitHandle(): void {
    const { bg, BGEffect, CloseBtn } = this.viewNode;
    loadBackground(this, bg, 'loader/ui_bg/ArenaBg');
    BGEffect.PlayEff(RAYS);
    CloseBtn.onClick(() => this.closeView());
  }
}

/** Counts down to the season's end; without a season nothing is shown. */
export function countToSeasonEnd(timer: TimeMeter, onEnd: () => void, frame?: string): void {
  const season = ArenaData.Inst().GetCurTimeCfg();
  timer.visible = season !== undefined;
  if (!season) return;
  timer.SetCallBack(onEnd);
  timer.StampTime(season.time_stamp, TimeFormatType.TYPE_TIME_7, frame);
}
