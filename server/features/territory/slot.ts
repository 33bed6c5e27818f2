import { territory } from '../../../config/territory';
import { pullRate, type ResourceRow } from '../../../src/features/territory/TerritoryConfig';
import { Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { CLOCK_SLACK } from '../../settings';

const TRACK = constants(territory.other).grid_max;
/** Seconds until a new resource lies where one was carried off. */
const REGROW_SECONDS = 20 * 60;

/** The carts of one player at a slot. */
export interface Side {
  carts: number;
  /** How far they pull in a second. */
  rate: number;
}

/** A resource on its track, from 0 at the owner's end to `TRACK` at the attacker's. */
export interface Slot {
  /** Its row; 0 while the slot is empty. */
  seq: number;
  /** Where it lay at `since`. An empty slot fills again at `since`. */
  pos: number;
  since: number;
  defender: Side;
  attacker: Side;
  attackerId: number;
}

const nobody = (): Side => ({ carts: 0, rate: 0 });

export const resourceOf = ({ seq }: Slot): ResourceRow | undefined =>
  territory.item_information.find((row) => row.seq === seq);

export const emptySlot = (now: number): Slot => ({
  seq: 0,
  pos: TRACK / 2,
  since: now + REGROW_SECONDS,
  defender: nobody(),
  attacker: nobody(),
  attackerId: 0,
});

export function freshSlot(role: Role, now: number): Slot {
  const row = role.weighted(territory.item_information, ({ weight }) => weight);
  return { ...emptySlot(now), seq: row?.seq ?? 0, since: now };
}

export const isIdle = ({ defender, attacker }: Slot): boolean => defender.carts + attacker.carts === 0;

/** The stronger side moves the resource at its own pace; a tie goes to the attacker. */
export const goesHome = ({ defender, attacker }: Slot): boolean => defender.rate > attacker.rate;

const velocityOf = (slot: Slot): number => (goesHome(slot) ? -slot.defender.rate : slot.attacker.rate);

export const posAt = (slot: Slot, now: number): number =>
  Math.max(0, Math.min(TRACK, Math.round(slot.pos + velocityOf(slot) * Math.max(0, now - slot.since))));

/** When the resource reaches an end; 0 while nobody pulls. */
export function endOf(slot: Slot): number {
  if (isIdle(slot)) return 0;
  return slot.since + Math.ceil(((goesHome(slot) ? 0 : TRACK) - slot.pos) / velocityOf(slot));
}

/** What lies in the future, since the clock was put back, begins now. */
export function holdBack(slot: Slot, now: number): void {
  const latest = now + (slot.seq === 0 ? REGROW_SECONDS : 0);
  if (slot.since > latest + CLOCK_SLACK) slot.since = latest;
}

/** From now on, so many carts of the owner, or of the attacker with this id, pull. */
export function setCarts(slot: Slot, now: number, by: 'owner' | number, carts: number, efficiency = 100): void {
  const row = resourceOf(slot);
  if (!row) return;
  slot.pos = posAt(slot, now);
  slot.since = now;
  const side = { carts, rate: pullRate(row, carts, by === 'owner', efficiency) };
  if (by === 'owner') slot.defender = side;
  else Object.assign(slot, { attacker: side, attackerId: carts > 0 ? by : 0 });
}
