/*
 * Runs the research of talents, one at a time: a start is paid and sets an end time, and the level
 * rises once that time has come, has been bought off or was brought forward by an advert. The
 * state in research holds the talent, its end and the levels; an end of 0 means that nothing runs.
 * Each way to the end goes through finish, so that the level, the message and the deed stay
 * together.
 */
import { PB_CSMiningCaveReq, PB_SCInstituteInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { institute } from '../../../config/institute';
import { range } from '../../../config/row';
import { InstituteTalentType } from '../../../src/battle/state/startBonuses';
import { Notice } from '../../../src/core/enums/Notice';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import { MiningReqType } from '../../../src/features/cave/mining/caveRules';
import { pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, operations } from '../../role/Feature';
import { isUnlocked } from '../../role/mainline';
import { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { bonusOf, levelOf, research, talentRow } from '../../role/talents';
import { CLOCK_SLACK } from '../../settings';

/**
 * Starts at 0, so that a level's place in talentLevel is the id of its talent.
 */
const IDS = range(0, Math.max(...institute.talent.map((row) => row.talent_id)));

function tell(role: Role, out: Out): void {
  const { talent, until } = research(role);
  const talentLevel = IDS.map((id) => levelOf(role, id));
  out.push(PB_SCInstituteInfo.create({ talentLevel, upTalentId: talent, upTalentTime: until }));
}

const nextRow = (role: Role, talent: number) => talentRow(talent, levelOf(role, talent) + 1);

/** How long the next level takes. */
const secondsFor = (role: Role, talent: number): number =>
  Math.round(
    60 * (nextRow(role, talent)?.up_time ?? 0) * (1 - bonusOf(role, InstituteTalentType.InstituteTime) / 10000),
  );

function start(role: Role, out: Out, talent: number): void {
  const state = research(role);
  const row = nextRow(role, talent);
  if (!isUnlocked(role, Mod.Institute.View)) return refuse(out, Notice.NotOpen);
  if (state.until > 0) return refuse(out, Notice.Busy);
  if (!row) return refuse(out, Notice.AtMost);
  // A talent that is required counts only at its highest level, when nextRow finds nothing more
  // for it.
  if (row.talent_id_front.split('|').some((id) => nextRow(role, Number(id)))) return refuse(out, Notice.NotReached);
  // Paid after the other checks, so that a refused start costs nothing.
  if (!pay(role, out, row.up_item)) return;
  state.talent = talent;
  // An up_time of 30 with a bonus of 1000 gives 60 × 30 × 0.9 = 1620 seconds.
  state.until = role.now + secondsFor(role, talent);
  tell(role, out);
}

function finish(role: Role, out: Out): void {
  const state = research(role);
  state.levels[state.talent] = levelOf(role, state.talent) + 1;
  state.until = 0;
  tell(role, out);
  did(role, out, Deed.Research, 1, state.talent);
}

/** True when a research has ended by then. */
function finishBy(role: Role, out: Out, time: number): boolean {
  const { until } = research(role);
  if (until === 0 || until > time) return false;
  finish(role, out);
  return true;
}

function wakeUp(role: Role, out: Out): void {
  const state = research(role);
  if (state.until === 0 || finishBy(role, out, role.now)) return;
  // Never further away than it takes, also when the clock was put back.
  const latest = role.now + secondsFor(role, state.talent);
  if (state.until <= latest) return;
  state.until = latest;
  tell(role, out);
}

function finishNow(role: Role, out: Out, talent: number): void {
  const state = research(role);
  // The price belongs to the level under research, so the row is read before finish raises the
  // level.
  const row = nextRow(role, talent);
  if (!row || state.until === 0 || state.talent !== talent) return refuse(out, Notice.Gone);
  if (pay(role, out, row.end_item)) finish(role, out);
}

function hurry(role: Role, out: Out): void {
  const state = research(role);
  if (state.until === 0) return refuse(out, Notice.Gone);
  // An ad_end_time of 30 takes off 1800 seconds; with 1200 left, the end falls 600 before now and
  // finishBy completes the research at once.
  state.until -= 60 * constants(institute.other).ad_end_time;
  if (!finishBy(role, out, role.now)) tell(role, out);
}

export const feature: Feature = {
  login: tell,
  wakeUp,
  requests: [
    operations(PB_CSMiningCaveReq, ({ opType, p1 }) => [opType, p1], {
      [MiningReqType.InstituteInfo]: tell,
      [MiningReqType.InstituteUpLevel]: start,
      [MiningReqType.InstituteJump]: finishNow,
      // The slack lets through a client whose clock runs a little ahead. When finishBy finishes,
      // it has told the client already; otherwise tell sends the end that still holds.
      [MiningReqType.InstituteEnd]: (role, out) => finishBy(role, out, role.now + CLOCK_SLACK) || tell(role, out),
    }),
  ],
  adverts: { [AdType.Institute]: hurry },
};
