/*
 * Offers battles that change with the period and pay each trial's reward once. `periodNow` picks
 * the current row of the timetable, and both the saved state and the choice of trials hang on it.
 * `settle` notes a win, pays it and tells the client, while `wakeUp` tells only when the current
 * state has not been told yet.
 */
import { PB_SCHerotrialInfo } from '#proto';
import { hero_trial, type HeroTrialTable } from '../../../config/hero_trial';
import { SceneType } from '../../../src/core/enums/Battle';
import { Mod } from '../../../src/core/mod/Mod';
import { begunBy } from '../../../src/core/util/begunBy';
import type { Battle, Feature } from '../../role/Feature';
import { gain } from '../../role/gain';
import { isUnlocked } from '../../role/mainline';
import type { Out } from '../../role/Out';
import { renewedPart, type Role } from '../../role/Role';

type Trial = HeroTrialTable['trial'][number];

/**
 * Rows that have ended are dropped first, so between two periods no old row can be picked.
 */
const periodNow = ({ now }: Role): HeroTrialTable['time_stamp'][number] | undefined =>
  begunBy(
    hero_trial.time_stamp.filter((row) => now < row.end_time_stamp),
    now,
  );

/**
 * The start of the period is the key of the state, with 0 when none runs.
 */
const trials = renewedPart(
  'trials',
  (role) => periodNow(role)?.time_stamp ?? 0,
  () => ({ won: [] as number[], isTold: false }),
);

const runs = (role: Role, { time_seq }: Trial): boolean => time_seq === (periodNow(role)?.time_seq ?? 0);
const trialAt = (role: Role, stage: number): Trial | undefined =>
  hero_trial.trial.find((trial) => trial.barrier_id === stage && runs(role, trial));

/** Those of other periods count as done, or the home screen would offer the trials for ever. */
function tell(role: Role, out: Out): void {
  const state = trials(role);
  state.isTold = true;
  const isFetch = hero_trial.trial.map((trial) => !runs(role, trial) || state.won.includes(trial.seq));
  out.push(PB_SCHerotrialInfo.create({ isFetch }));
}

const trial: Battle = {
  energy: 0,
  // A stage number alone is not enough: the trial must also belong to the running period.
  isOpen: (role, stage) => isUnlocked(role, Mod.HeroTrial.View) && trialAt(role, stage) !== undefined,
  settle(role, { win, stage }, out) {
    const { won } = trials(role);
    const row = trialAt(role, stage);
    // A loss, an unknown stage or a repeated win brings an empty reward.
    if (!win || !row || won.includes(row.seq)) return [];
    // Noted before `tell`, which builds its flags from `won`.
    won.push(row.seq);
    gain(role, out, row.win);
    tell(role, out);
    return row.win;
  },
};

export const feature: Feature = {
  login: tell,
  wakeUp(role, out) {
    if (!trials(role).isTold) tell(role, out);
  },
  battles: { [SceneType.Virtual]: trial },
};
