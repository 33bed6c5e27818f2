import { PB_MainFBPassInfo, PB_MainFBRankInfo } from '#proto';
import type { Feature } from '../../role/Feature';
import { mainlineOperations } from '../../role/mainline';
import { type Neighbour, neighbours } from '../../role/neighbours';
import type { Out } from '../../role/Out';
import type { Role } from '../../role/Role';

/** The client takes a shorter page for the last one. */
const PAGE = 10;
const RECORDS = 10;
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
  const passed = neighbours(role).filter((one) => one.stage >= stage);
  const infoList = passed.slice(-RECORDS).map((one) => ({ roleInfo: one.info, ...teamOf(one) }));
  out.push(PB_MainFBPassInfo.create({ infoList }));
}

function stageRanking(role: Role, out: Out, from = 0): void {
  const all = neighbours(role);
  const place = all.findIndex(({ info }) => info.roleId === role.id);
  const begin = Math.min(Math.max(0, from), all.length);
  out.push(
    PB_MainFBRankInfo.create({
      beginRank: begin,
      rankList: all
        .slice(begin, begin + PAGE)
        .map((one) => ({ roleInfo: { ...one.info, ...teamOf(one) }, rankLevel: one.stage })),
      myPassLevel: all[place]?.stage ?? 0,
      myRank: place + 1,
    }),
  );
}

export const feature: Feature = { requests: [mainlineOperations({ 8: clearRecords, 9: stageRanking })] };
