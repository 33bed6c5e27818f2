import { range } from './row';
import { MAIN_STAGES, mainWaves } from './wave/main';

/** What the zombies of a later garden of a main stage gain in health, per 10000. */
export interface BarrierAttTable {
  barrier_att: { barrier_id: number; stage_id: number; hp_add: number }[];
}

export const Barrier_att: BarrierAttTable = {
  barrier_att: range(1, MAIN_STAGES).flatMap((barrier_id) =>
    mainWaves(barrier_id).stage.map(({ stage_id }) => ({ barrier_id, stage_id, hp_add: (stage_id - 1) * 1000 })),
  ),
};
