/*
 * Plays the change of points after a fight. The view opens with the tier and score from before it,
 * then the bar runs to the new score or, if the tier changes, to the end of the old one. For a
 * promotion a timer then swaps in the new tier, and a last run goes from zero to the new score.
 * All steps read the one ArenaRankChangParam kept in change.
 */
import { RunTimerHandle } from '../../../core/base/TimerHandles';
import { ICON_TYPE } from '../../../core/enums/Icons';
import { LH } from '../../../core/text/LH';
import { Format } from '../../../core/text/TextHelper';
import { AudioManager } from '../../../ui/audio/AudioManager';
import { AudioTag } from '../../../ui/audio/AudioTag';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { UiButton } from '../../../uikit/UiButton';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { UiText } from '../../../uikit/UiText';
import { ArenaData } from '../ArenaData';
import type { ArenaRankChangParam } from '../ArenaRankChangParam';
import { ArenaScreen, arenaScreen, SCREEN_NODES } from '../ArenaScreen';
import type { RankRow } from '../ArenaTables';

/**
 * Format puts the points in place of {0}. The sign belongs to the pattern, so both amounts are
 * expected without one.
 */
const GAINED = '<color=#c4ff26>+{0}</color>';
const LOST = '<color=#ff0143>-{0}</color>';
/** Seconds for each run of the bar. */
const RUN = 1;
const CONFETTI = '1208126';

/** After a fight: the points run up or down, and a promotion is celebrated. */
@BaseView.registView
export class ArenaRankChange extends ArenaScreen {
  override readonly viewRegcfg = { ...arenaScreen('ArenaOther', 'ArenaRankChange'), IsNotice: true };
  override readonly viewNode = nodes({
    ...SCREEN_NODES,
    RankIcon: EGLoader,
    NewRankIcon: EGLoader,
    RankName: UiText,
    EffectShow: UIEffectShow,
    Progress: UiProgressBar,
    Points: UiText,
    OkBtn: UiButton,
  });
  /**
   * Set in InitData; OpenCallBack and promote depend on it and must not run earlier.
   */
  private change!: ArenaRankChangParam;

  override InitData(change: ArenaRankChangParam): void {
    const { RankIcon, Points, OkBtn } = this.viewNode;
    // The tier held before the fight decides the name, the length of the bar and the points won or
    // lost.
    const before = ArenaData.Inst().GetRankCfg(change.lastRank, change.lastRankOrder);
    this.change = change;
    OkBtn.onClick(() => this.closeView());
    // By now the parameter is stored and the button works, so a tier missing from the config still
    // leaves a view that can be closed.
    if (!before) return;
    this.showTier(before, change.lastScore);
    UH.SetIcon(RankIcon, before.rank_icon, ICON_TYPE.ARENA_RANK);
    UH.SetText(Points, change.IsWin() ? Format(GAINED, before.vic_points) : Format(LOST, before.def_points));
  }

  override OpenCallBack(): void {
    const { change } = this;
    const { Progress, NewRankIcon } = this.viewNode;
    const after = ArenaData.Inst().GetRankCfg(change.rank, change.rankOrder);
    // The sign of climb picks the goal of the first run: above 0 the bar fills, below 0 it
    // empties, and at 0 it goes straight to the new score. From 80 of 100 with climb 1 it runs to
    // 100, not to the new score, which belongs to another tier.
    const end = change.climb > 0 ? Progress.max : 0;
    Progress.tweenValue(change.climb === 0 ? change.score : end, RUN);
    if (!after || !change.IsAnim()) return;
    UH.SetIcon(NewRankIcon, after.rank_icon, ICON_TYPE.ARENA_RANK);
    // Waits exactly as long as the first run takes, so the bar has reached its end before the tier
    // is exchanged.
    this.handleCollector.Add(RunTimerHandle.Create(() => this.promote(after), RUN));
  }

  /**
   * The new tier starts with an empty bar, and the run to the final score waits for the
   * rank_change transition to end. If the new score is 15, the bar goes from 0 to 15 on the new
   * tier's scale.
   */
  private promote(tier: RankRow): void {
    const { Progress, NewRankIcon, EffectShow } = this.viewNode;
    AudioManager.Inst().Play(AudioTag.shengjie);
    this.showTier(tier, 0);
    NewRankIcon.visible = true;
    EffectShow.PlayEff(CONFETTI);
    this.view.getTransition('rank_change')?.play(() => Progress.tweenValue(this.change.score, RUN));
  }

  private showTier({ rank_describe, rank_points }: RankRow, score: number): void {
    const { RankName, Progress } = this.viewNode;
    UH.SetText(RankName, LH.GetLangCfgStrById(rank_describe));
    // The range comes before the value, so the score is set against the tier it belongs to.
    Progress.max = rank_points;
    Progress.value = score;
  }
}
