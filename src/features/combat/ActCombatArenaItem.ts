/*
 * Shows the arena's entry button in one of four states, made from two independent questions: is
 * the activity running, and has the player unlocked it. FlushInfo works out the state, the timers
 * and the rank, and stores the state in the controller open_state. The click handler reads it back
 * from there, so the button acts on what it shows.
 */
import { ACTIVITY_TYPE } from '../../core/enums/Activity';
import { ICON_TYPE } from '../../core/enums/Icons';
import { isModOpen, stageOf } from '../../core/mod/FunOpen';
import { Mod } from '../../core/mod/Mod';
import { Views } from '../../core/mod/Views';
import { Language } from '../../core/text/Language';
import { LH } from '../../core/text/LH';
import { Format } from '../../core/text/TextHelper';
import { TimeFormatType } from '../../core/util/TimeFormat';
import { ArenaData } from '../../modes/arena/ArenaData';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { TimeMeter } from '../../ui/view/TimeMeter';
import { UiText } from '../../uikit/UiText';
import { ActivityData } from '../activity/ActivityData';

/** The pages of the controller "open_state". */
enum OpenState {
  /**
   * The values are computed with: adding 1 to Open or Closed gives the locked variant. The order
   * must also match the pages of open_state in the layout.
   */
  Open,
  Locked,
  Closed,
  ClosedAndLocked,
}

/** The way into the arena, with the player's rank. */
export class ActCombatArenaItem extends BaseItemGB {
  override readonly viewNode = nodes({
    RankIcon: EGLoader,
    RankName: UiText,
    LockDesc: UiText,
    timer: TimeMeter,
    UnlockTimer: TimeMeter,
    RedPoint,
  });

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      const state = this.getPage('open_state');
      // A locked arena explains itself with the text of LockDesc. The two closed states share the
      // general activity tip, even if the arena is locked as well.
      if (state === OpenState.Open) Views.Inst().OpenView('ArenaMainView');
      else Views.Inst().Center(state === OpenState.Locked ? this.viewNode.LockDesc.text : Language.FunOpen.ActivityTip);
    });
  }

  FlushInfo(): void {
    const { RankIcon, RankName, LockDesc, timer, UnlockTimer } = this.viewNode;
    const activities = ActivityData.Inst();
    const runs = activities.IsOpen(ACTIVITY_TYPE.Arena);
    const isUnlocked = isModOpen(Mod.Arena.View);
    const next = activities.GetActivityStatusInfo(ACTIVITY_TYPE.Arena)?.nextStatusSwitchTime ?? 0;
    // One timer gets the next switch time and the other 0, depending on whether the arena runs.
    // When the running time ends, FlushInfo is called again to move to the closed state.
    timer.Until(runs ? next : 0, TimeFormatType.TYPE_TIME_7, '', () => this.FlushInfo());
    UnlockTimer.Until(runs ? 0 : next, TimeFormatType.TYPE_TIME_7);
    const rank = ArenaData.Inst().GetCurRankCfg();
    if (isUnlocked && rank) {
      UH.SetIcon(RankIcon, rank.rank_icon, ICON_TYPE.ARENA_RANK_SAMLL);
      UH.SetText(RankName, LH.GetLangCfgStrById(rank.rank_describe));
    }
    UH.SetText(LockDesc, Format(Language.ActivityCombat.ArenaLock, stageOf(Mod.Arena.View)));
    // For a closed arena that is still locked this gives 2 + 1 = 3, ClosedAndLocked; for an open
    // and unlocked one 0 + 0 = 0.
    this.setPage('open_state', (runs ? OpenState.Open : OpenState.Closed) + Number(!isUnlocked));
  }
}
