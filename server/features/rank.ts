/*
 * Compares the player with the others, real and invented, that `neighbours` lists. `pageOf` does
 * the shared work for both rankings: it scores everyone, sorts, cuts out a page and finds the
 * asker's own place. The stage ranking brings its own score, while the general one looks its score
 * up by type among those that features register, as the hero pool does at the end.
 */
import { PB_CSRankReq, PB_MainFBPassInfo, PB_MainFBRankInfo, PB_SCRankList } from '#proto';
import { hero_integral_list } from '../../config/hero_integral_list';
import { RANK_PAGE, RANK_TYPE } from '../../src/core/enums/Rank';
import { MainFBReqType } from '../../src/features/mainline/MainFBConfig';
import { type Feature, handle, type Score } from '../role/Feature';
import { heroes } from '../role/heroes';
import { mainlineOperations } from '../role/mainline';
import { type Neighbour, neighbours, withEach } from '../role/neighbours';
import { Out } from '../role/Out';
import { Notice, refuse } from '../role/refuse';
import { Role } from '../role/Role';
import { tables } from '../role/tables';

const RECORDS = 10;
/**
 * A place without a hero is sent as 0, not left out, so that the four lists stay aligned.
 */
const PLACES = [0, 1, 2, 3];

/** A line-up as four lists, one entry for each place. */
const teamOf = ({
  heroes,
}: Neighbour): Record<'heroId' | 'heroLevel' | 'horcruxesLevel' | 'horcruxesSteps', number[]> => ({
  heroId: PLACES.map((place) => heroes[place]?.id ?? 0),
  heroLevel: PLACES.map((place) => heroes[place]?.level ?? 0),
  horcruxesLevel: PLACES.map((place) => heroes[place]?.weapon ?? 0),
  horcruxesSteps: PLACES.map((place) => heroes[place]?.steps ?? 0),
});

/** Players who have passed a stage; those who are just beyond it did so last. */
function clearRecords(role: Role, out: Out, stage = 0): void {
  // This relies on `neighbours` listing the furthest player first. For stage 5 and players at 9,
  // 7, 6 and 4, the first three remain and are sent as 6, 7, 9; with more than ten, those furthest
  // ahead drop out.
  const passed = neighbours(role).filter((one) => one.stage >= stage);
  const infoList = passed
    .slice(-RECORDS)
    .reverse()
    .map((one) => ({ roleInfo: one.info, ...teamOf(one) }));
  out.push(PB_MainFBPassInfo.create({ infoList }));
}

/** Of two with the same value, the one who is further on the main line stands first. */
function pageOf(role: Role, score: Score, from: number) {
  // Values are rounded down before sorting, so 12.7 and 12.2 tie at 12. The sort is stable, and
  // ties therefore keep the order of `neighbours`.
  const all = withEach(neighbours(role), (one) => Math.floor(score(one, role))).sort((a, b) => b.value - a.value);
  const place = all.findIndex(({ one }) => one.id === role.id);
  // A negative start becomes 0, and one past the end gives an empty page.
  const begin = Math.min(Math.max(0, from), all.length);
  const rows = all
    .slice(begin, begin + RANK_PAGE)
    .map(({ one, value }) => ({ roleInfo: { ...one.info, ...teamOf(one) }, rankLevel: value }));
  // `begin` counts from 0 but `myRank` from 1. A player who is not in the list gets rank 0 and
  // value 0.
  return { begin, rows, myRank: place + 1, mine: all[place]?.value ?? 0 };
}

function stageRanking(role: Role, out: Out, from = 0): void {
  const { begin, rows, myRank, mine } = pageOf(role, (one) => one.stage, from);
  out.push(PB_MainFBRankInfo.create({ beginRank: begin, rankList: rows, myPassLevel: mine, myRank }));
}

function ranking(role: Role, { type, listBegin }: PB_CSRankReq, out: Out): void {
  const score = role.world.features.rankings[type];
  // A type for which no feature has registered a score is refused.
  if (!score) return refuse(out, Notice.NotOpen);
  const { begin, rows, myRank, mine } = pageOf(role, score, listBegin);
  out.push(PB_SCRankList.create({ type, listBegin: begin, ranklist: rows, myRank, myRankValue: mine }));
}

/** As the hero screen counts it. */
const worth = (id: number, level: number): number =>
  hero_integral_list.hero_pool_integral.find((row) => row.color === tables.hero(id)?.hero_color && row.level === level)
    ?.hero_integral ?? 0;

/** All heroes of a player. An invented one has one more for every second stage. */
function ownedBy({ role, heroes: team, stage }: Neighbour): { id: number; level: number }[] {
  // A real player's heroes are read from the role; the rest of the function is for invented ones.
  if (role) return heroes(role).list.map(({ heroId, heroLevel }) => ({ id: heroId, level: heroLevel }));
  // Extra heroes have half the level of the first in the team, rounded up. At stage 7 with a first
  // hero of level 9, three more join at level 5.
  const level = Math.ceil((team[0]?.level ?? 1) / 2);
  // Heroes already in the team are left out, so none is counted twice.
  const others = tables.heroes.filter(({ hero_id }) => !team.some(({ id }) => id === hero_id));
  return [...team, ...others.slice(0, Math.floor(stage / 2)).map(({ hero_id }) => ({ id: hero_id, level }))];
}

/**
 * A hero without a matching row in the table adds 0.
 */
const heroPool = (one: Neighbour): number => ownedBy(one).reduce((sum, { id, level }) => sum + worth(id, level), 0);

export const feature: Feature = {
  requests: [
    mainlineOperations({ [MainFBReqType.pass_info]: clearRecords, [MainFBReqType.rank_info]: stageRanking }),
    handle(PB_CSRankReq, ranking),
  ],
  rankings: { [RANK_TYPE.Hero]: heroPool },
};
