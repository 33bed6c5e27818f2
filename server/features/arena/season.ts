import { arena as table } from '../../../config/arena';
import { numbers } from '../../../config/row';
import type { Period } from '../../role/Feature';
import { DAY } from '../../role/Role';
import { constants } from '../../role/tables';

export const RULES = constants(table.other);

export interface Season extends Period {
  seq: number;
  /** The heroes that it lends to everybody, and their levels. */
  lent: ReadonlyMap<number, number>;
}

/** The first season has no row before it that would tell its start. */
const FIRST_LENGTH = 59 * DAY;

const SEASONS = table.time_stamp.map(({ time_seq, time_stamp }, at): Season => {
  const { hero_id = '', hero_level = '' } = table.free_hero[time_seq] ?? {};
  const levels = numbers(hero_level);
  return {
    seq: time_seq,
    start: table.time_stamp[at - 1]?.time_stamp ?? time_stamp - FIRST_LENGTH,
    end: time_stamp,
    lent: new Map(numbers(hero_id).map((id, place) => [id, levels[place] ?? 1])),
  };
});

export const seasonAt = (now: number): Season | undefined => SEASONS.find(({ end }) => now < end);
export const seasonOf = (seq: number): Season | undefined => SEASONS.find((one) => one.seq === seq);
