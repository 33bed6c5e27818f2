/*
 * Tells the client when activities open and close, and hands its operations on to the features
 * that offer them. The start last told is kept per activity with the role; a wake-up compares it
 * with the present period, sends a status where they differ and may call the activity's newPeriod.
 */
import { PB_CSRandActivityOperaReq, PB_SCActivityStatus } from '#proto';
import { ACTIVITY_TYPE, ActStatusType } from '../../src/core/enums/Activity';
import { type Feature, handle, Turn } from '../role/Feature';
import type { Out } from '../role/Out';
import { beginPeriod, comingPeriod, periodOf } from '../role/periods';
import { Notice, refuse } from '../role/refuse';
import { DAY, isSameStart, part, type Role } from '../role/Role';

/**
 * A numeric enum also maps its numbers back to names, so its values hold both; only the numbers
 * are wanted.
 */
const TYPES = Object.values(ACTIVITY_TYPE).filter((type) => typeof type === 'number');

/** The state of an activity; the client picks the content of the period by its start. */
function statusOf(role: Role, type: ACTIVITY_TYPE): PB_SCActivityStatus {
  const open = periodOf(role, type);
  return PB_SCActivityStatus.create({
    activityType: type,
    status: open ? ActStatusType.Open : ActStatusType.Close,
    nextStatusSwitchTime: open?.end ?? comingPeriod(role, type)?.start ?? 0,
    param_1: open?.start ?? 0,
    param_2: open?.end ?? 0,
  });
}

/** Activity → the start of the period that the client knows of, 0 while it is closed. */
const told = part('activities', () => ({ starts: {} as Record<number, number> }));

function tellChanges(role: Role, out: Out): void {
  const { starts } = told(role);
  for (const type of TYPES) {
    const start = periodOf(role, type)?.start ?? 0;
    // Undefined until the activity was first told, which differs even from 0: so a closed activity
    // is told once as well.
    const known = starts[type];
    if (known === start) continue;
    starts[type] = start;
    out.push(statusOf(role, type));
    // The status has gone out already. A start that counts as the same one within a day does not
    // begin the period anew.
    if (start > 0 && !isSameStart(known ?? 0, start, DAY)) role.world.features.activities[type]?.newPeriod?.(role, out);
  }
}

function operate(role: Role, request: PB_CSRandActivityOperaReq, out: Out): void {
  const { randActivityType, operaType, param1, param2, param3 } = request;
  // An unknown activity or operation gets no answer; a known one outside its period is refused.
  const operation = role.world.features.activities[randActivityType]?.operations?.[operaType];
  if (!operation) return;
  if (!periodOf(role, randActivityType)) return refuse(out, Notice.Over);
  operation(role, out, param1, param2, param3);
}

export const feature: Feature = {
  turn: Turn.Activities,
  wakeUp: tellChanges,
  login: (role, out) => TYPES.forEach((type) => out.push(statusOf(role, type))),
  requests: [handle(PB_CSRandActivityOperaReq, operate)],
  commands: {
    ranextstate(role, out, type = 0) {
      if (TYPES.includes(type)) beginPeriod(role, type);
      tellChanges(role, out);
    },
  },
};
