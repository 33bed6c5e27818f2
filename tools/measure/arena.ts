/*
 * Fights 200 arena battles between drawn line-ups and judges whether they are fair, counted
 * properly and short enough. `measure` spreads the duels with `share`; the function given to
 * `work` draws both teams from the duel's seed, plays the battle out and answers a `Fought`, from
 * which the rows are counted.
 */
import '#views';
import { PB_CSBattleRet } from '#proto';
import { HEROES } from '../../config/hero/roster';
import { range } from '../../config/row';
import { VETERAN } from '../../server/features/lateGame';
import { MAX_IN_FIGHT_SKILL_COUNT } from '../../src/core/enums/Arena';
import { Random } from '../../src/engine/Random';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { newPlayer, until } from '../battles/play';
import { share, work } from '../battles/threads';
import { ArenaRun, arrange, type Team } from '../play/ArenaRun';
import { playOut } from '../play/BattleRun';
import { watchRequests } from '../play/watchRequests';
import { type Measured, median } from './Measured';

/** A line-up is clearly stronger when its heroes are so many levels ahead. */
const AHEAD = 3;

interface Duel {
  seed: number;
  /** Levels by which the player is ahead. At 0 both sides have the same line-up. */
  lead: number;
}

interface Fought extends Duel {
  won: boolean;
  seconds: number;
  /** It sent one result and took one ticket. */
  isCounted: boolean;
}

/**
 * Draws without putting back, so no hero or skill comes twice. The heroes must be drawn first, as
 * the pool of skills depends on them and their level. If the pool holds fewer skills than wanted,
 * the team gets them all.
 */
function teamOf(chance: Random, size: number, level: number): Team {
  const draw = (from: number[], count: number): number[] =>
    range(1, count).flatMap(() => from.splice(chance.whole(0, Math.max(0, from.length - 1)), 1));
  const heroes = draw(
    HEROES.map(({ id }) => id),
    size,
  );
  const pool = ArenaData.Inst().GetFightSkillPool(heroes.map((heroId) => ({ heroId, heroLevel: level })));
  const skills = draw([...new Set(pool.map(({ skill_id }) => skill_id))], Math.min(2 * size, MAX_IN_FIGHT_SKILL_COUNT));
  return { heroes, level, skills };
}

work(async ({ seed, lead }: Duel): Promise<Fought> => {
  await newPlayer(VETERAN);
  const chance = new Random(seed);
  // The upper bound leaves room for the lead: with a lead of 3 the base level is at most 12, so
  // the stronger side is at most 15.
  const [size, level] = [chance.whole(6, 18), chance.whole(1, 15 - Math.abs(lead))];
  const own = teamOf(chance, size, level + Math.max(0, lead));
  // With a lead of -3 the player stays at the base level and the opponent gets three more; with 0
  // both sides are the very same team.
  await arrange(until, own, lead === 0 ? own : teamOf(chance, size, level + Math.max(0, -lead)));
  const arena = ArenaData.Inst();
  const tickets = arena.fightItemNum;
  // Tickets are noted and requests watched before the battle begins, or what it takes and sends
  // would be missed.
  const sent = watchRequests();
  const run = new ArenaRun(seed);
  const seconds = await playOut(run, { minutes: 5 });
  // Counting waits for the result's view, since the battle's end alone does not mean that it is
  // open.
  await until(() => ViewManager.Inst().IsOpened('BattleFinishView'), 'the result');
  const results = sent.filter((one) => one instanceof PB_CSBattleRet).length;
  return { seed, lead, seconds, won: run.won === true, isCounted: results === 1 && arena.fightItemNum === tickets - 1 };
});

/** Line-ups drawn from all heroes: half of them meet their mirror, the others a weaker or a stronger one. */
export async function measure(): Promise<Measured[]> {
  // Seeds 1, 2, 3 and 4 give leads of 3, 0, -3 and 0, and so on: 100 equal duels and 50 of each
  // other kind. The rows' "of 100" rests on this.
  const duels = range(1, 200).map((seed): Duel => ({ seed, lead: [0, AHEAD, 0, -AHEAD][seed % 4] ?? 0 }));
  const all = await share<Duel, Fought>(duels, import.meta.url);
  const count = (fits: (one: Fought) => boolean): number => all.filter(fits).length;
  const seconds = all.map((one) => one.seconds);
  const left = count(({ lead, won }) => lead === 0 && won);
  // The comparison with 0 comes first: an upset is a win from behind or a missing win from ahead.
  const upsets = count(({ lead, won }) => lead !== 0 && won !== lead > 0);
  return [
    {
      what: 'arena battles without exactly one result and ticket',
      value: count((one) => !one.isCounted),
      budget: 0,
      unit: 'of 200',
    },
    { what: 'equal line-ups: the left one wins', value: left, budget: 60, unit: 'of 100' },
    { what: 'equal line-ups: the right one wins', value: 100 - left, budget: 60, unit: 'of 100' },
    { what: `a line-up that is ${AHEAD} levels ahead loses`, value: upsets, budget: 19, unit: 'of 100' },
    {
      what: `the longest arena battle (the median is ${Math.round(median(seconds))} s)`,
      value: Math.max(...seconds),
      budget: 150,
      unit: 's',
    },
  ];
}
