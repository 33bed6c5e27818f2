import { PB_SCLostTempleInfo } from '#proto';
import { lost_temple } from '../../../config/lost_temple';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import {
  cellsOfStorey,
  LINE_UP_SLOTS,
  LostEventType,
  START_BLOCK,
  type TempleCell,
} from '../../../src/features/temple/templeRules';
import { listOf } from '../../role/grown';
import { Out } from '../../role/Out';
import { periodPart } from '../../role/periods';
import { Role } from '../../role/Role';

export interface Merchant {
  eventId: number;
  shopIndex: number;
  endTime: number;
  buyCount: number[];
}

/** A role's climb through the temple; each period has one. */
export const run = periodPart('temple', ACTIVITY_TYPE.LoseTemple, () => ({
  difficulty: 1,
  storey: 1,
  /** The block entered on each line of the storey so far. */
  path: [START_BLOCK],
  /** The event of the cell that was entered last is done. */
  passed: true,
  lineUp: Array.from({ length: LINE_UP_SLOTS }, () => 0),
  hired: listOf(() => ({ heroId: 0, heroLevel: 1, energy: 0 })),
  /** The open tavern's row, and how many heroes it still lends. */
  tavern: 0,
  picks: 0,
  relicOffer: [] as number[],
  relics: [] as number[],
  merchants: listOf<Merchant>(() => ({ eventId: 0, shopIndex: 0, endTime: 0, buyCount: [] })),
  storedStamina: 0,
}));

export function tellRun(role: Role, out: Out): void {
  const state = run(role);
  out.push(
    PB_SCLostTempleInfo.create({
      nowStorey: state.storey,
      nowLine: state.path.length,
      nowBlock: state.path.at(-1) ?? START_BLOCK,
      nowBlockPass: Number(state.passed),
      moveBlock: state.path,
      fightHeroId: state.lineUp,
      pubHeroList: state.hired,
      pub: { eventId: state.tavern },
      remainsBox: { remainsId: state.relicOffer },
      remainsList: state.relics,
      shopList: state.merchants,
      energyNum: state.storedStamina,
    }),
  );
}

export const cellsOf = (role: Role): TempleCell[] =>
  cellsOfStorey(lost_temple.temple_difficulty, run(role).difficulty, run(role).storey);

/** The cell that the line-up has entered, while its event is open and of this type. */
export function openCell(role: Role, type: LostEventType): TempleCell | undefined {
  const { path, passed } = run(role);
  const cell = cellsOf(role).find(({ line, block }) => line === path.length && block === path.at(-1));
  return !passed && cell?.event_type === type ? cell : undefined;
}

/** Ends the open event. */
export function pass(role: Role, out: Out): void {
  Object.assign(run(role), { passed: true, tavern: 0, picks: 0, relicOffer: [] });
  tellRun(role, out);
}
