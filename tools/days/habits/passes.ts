/*
 * Collects free rewards from eight passes through their common PassCtrl interface, and then from
 * the growth fund. For each pass the loop reads the data object of the controller, skips the pass
 * if it is closed, and sends at most two requests. One bulk request stands for all the rows of a
 * pass, so rows are checked only to learn whether asking is worthwhile.
 */
import { Mod } from '../../../src/core/mod/Mod';
import { isClaimable } from '../../../src/core/model/passTrack';
import { ActivityData } from '../../../src/features/activity/ActivityData';
import { FishPassCtrl } from '../../../src/features/fishing/pass/FishPassCtrl';
import { ArenaPassCtrl } from '../../../src/features/passes/arenaPass/ArenaPassCtrl';
import { TrafficPermitCtrl } from '../../../src/features/passes/battlePass/TrafficPermitCtrl';
import { CavePassCtrl } from '../../../src/features/passes/cavePass/CavePassCtrl';
import { DefensePassCheckCtrl } from '../../../src/features/passes/defencePass/DefensePassCheckCtrl';
import { GrowPassCtrl } from '../../../src/features/passes/growPass/GrowPassCtrl';
import { GrowPassData } from '../../../src/features/passes/growPass/GrowPassData';
import type { PassCtrl } from '../../../src/features/passes/PassCtrl';
import { RoundActivityCtrl } from '../../../src/features/passes/roundPass/RoundActivityCtrl';
import { ZombieRushPassCtrl } from '../../../src/features/passes/rushPass/ZombieRushPassCtrl';
import { DevilWarorderCtrl } from '../../../src/features/passes/templePass/DevilWarorderCtrl';
import type { Habit } from '../Habit';
import { isOpen } from '../Visit';

const FREE_LINE = 0;

/** Claims the free line of every pass, and of the growth fund. */
export const passes: Habit = async (visit) => {
  // A further pass needs no more than an entry here, provided its controller fits PassCtrl.
  const all: PassCtrl[] = [
    ...[TrafficPermitCtrl.Inst(), RoundActivityCtrl.Inst(), ZombieRushPassCtrl.Inst(), ArenaPassCtrl.Inst()],
    ...[CavePassCtrl.Inst(), DevilWarorderCtrl.Inst(), DefensePassCheckCtrl.Inst(), FishPassCtrl.Inst()],
  ];
  for (const ctrl of all) {
    const { data } = ctrl;
    // Both conditions must hold: the module is open to the player and the activity behind the pass
    // is running.
    if (!isOpen(data.modKey) || !ActivityData.Inst().IsOpen(data.actType)) continue;
    if (data.GetListData().some((row) => isClaimable(row, FREE_LINE))) await visit.do(() => ctrl.SendOnKeyGet());
    // Read after the rows have been claimed, so it reflects what that claim changed.
    if (data.fetchEx > 0) await visit.do(() => ctrl.SendFetchEx());
  }
  // The fund has its own data class without the rows used above, so it is handled outside the
  // loop.
  if (isOpen(Mod.GrowPass.View) && GrowPassData.Inst().GetAllRed() > 0)
    await visit.do(() => GrowPassCtrl.Inst().SendOnKeyGet());
};
