import { PB_CSMiningCaveReq, PB_SCMiningCaveInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { ItemId } from '../../../config/ids';
import { mining_cave } from '../../../config/mining_cave';
import { item } from '../../../config/row';
import { InstituteTalentType } from '../../../src/battle/state/startBonuses';
import { Notice } from '../../../src/core/enums/Notice';
import { AdType } from '../../../src/core/enums/Role';
import { Mod } from '../../../src/core/mod/Mod';
import {
  indexOf,
  isInWindow,
  isLit,
  MiningBlockType,
  MiningRangeType,
  MiningReqType,
  rangeOf,
  routeOf,
} from '../../../src/features/cave/mining/caveRules';
import { addCount, countOf, pay } from '../../role/counts';
import { did } from '../../role/deeds';
import { type Feature, type Operation, operations } from '../../role/Feature';
import { advertAward, gain, Reason } from '../../role/gain';
import { listOf } from '../../role/grown';
import { isUnlocked } from '../../role/mainline';
import { Out } from '../../role/Out';
import { refuse } from '../../role/refuse';
import { part, Role } from '../../role/Role';
import { constants } from '../../role/tables';
import { bonusOf } from '../../role/talents';
import { PICKAXE_SECONDS } from '../../settings';
import { type Cell, cellOf, fill, follow, hitsOf, yieldOf } from './board';

/** What waits in the cave on the day that it opens, beside a full store of pickaxes. */
const FIRST_TOOLS = [
  item(ItemId.Drill, 2),
  item(ItemId.Bomb, 2),
  item(ItemId.RedGem, 20),
  item(ItemId.ResearchNote, 3),
];

const cave = part('cave', () => ({
  depth: 0,
  /** Empty until the cave opens to the player. */
  cells: listOf(() => cellOf(MiningBlockType.None)),
  /** When the next pickaxe comes; 0 while the store is full. */
  nextPickaxe: 0,
}));

const capacityOf = (role: Role): number =>
  constants(mining_cave.other).excavate_num_max + bonusOf(role, InstituteTalentType.ExcavateNum);

const refillSeconds = (role: Role): number =>
  Math.round(PICKAXE_SECONDS * (1 - bonusOf(role, InstituteTalentType.ExcavateResetTime) / 10000));

function tell(role: Role, out: Out): void {
  const { depth, cells, nextPickaxe } = cave(role);
  const metersReward = mining_cave.meters_reward.map(({ meters }) => meters <= depth);
  out.push(
    PB_SCMiningCaveInfo.create({ excavateReplyTime: nextPickaxe, nowHigh: depth, metersReward, coldList: cells }),
  );
}

/** Adds the pickaxes that have come by now, and starts or stops the wait for the next one. */
function refill(role: Role, out: Out): void {
  const state = cave(role);
  const seconds = refillSeconds(role);
  const room = Math.max(0, capacityOf(role) - countOf(role, ItemId.Pickaxe));
  // Never further away than one wait, also when the clock was put back.
  const next = Math.min(state.nextPickaxe || Infinity, role.now + seconds);
  const come = Math.min(room, Math.floor((role.now - next) / seconds) + 1);
  addCount(role, out, ItemId.Pickaxe, come);
  state.nextPickaxe = come === room ? 0 : next + come * seconds;
}

function wakeUp(role: Role, out: Out): void {
  if (!isUnlocked(role, Mod.Mining.View)) return;
  const state = cave(role);
  if (state.cells.length === 0) {
    fill(role, state);
    gain(role, out, [item(ItemId.Pickaxe, capacityOf(role)), ...FIRST_TOOLS]);
  }
  refill(role, out);
}

/** Breaks cells, moves the board on, and gives what they and the new depth hold in one notice. */
function dig(role: Role, out: Out, broken: readonly Cell[]): void {
  const state = cave(role);
  const before = state.depth;
  const found = broken.flatMap((cell) => yieldOf(role, cell.coldType, before) ?? []);
  for (const cell of broken) Object.assign(cell, { coldType: MiningBlockType.None, excavateCount: 0 });
  follow(role, state);
  const goals = mining_cave.meters_reward.filter(({ meters }) => before < meters && meters <= state.depth);
  gain(role, out, [...found, ...goals.flatMap(({ reward }) => reward)], Reason.Mining);
  refill(role, out);
  tell(role, out);
  did(role, out, Deed.Dig);
  did(role, out, Deed.Depth, state.depth - before);
}

/** The client has broken the cells already: the board puts back what was not dug. */
const stroke =
  (act: (role: Role, out: Out, row: number, column: number) => void): Operation =>
  (role, out, seenRow = 0, column = 0, seenDepth = 0) => {
    const { cells, depth } = cave(role);
    if (cells.length === 0) return refuse(out, Notice.NotOpen);
    // The board may have moved on since the one that the player sees.
    const row = seenDepth > 0 ? seenRow + seenDepth - 1 - depth : seenRow;
    if (isInWindow(row, column)) act(role, out, row, column);
    else refuse(out, Notice.Impossible);
    if (out.refused) tell(role, out);
  };

const pickaxe = stroke((role, out, row, column) => {
  const { cells } = cave(role);
  const index = indexOf(row, column);
  const cell = cells[index];
  if (!cell || cell.coldType === MiningBlockType.None || !isLit(routeOf(cells), index, cells.length))
    return refuse(out, Notice.Impossible);
  if (!pay(role, out, [item(ItemId.Pickaxe, 1)])) return;
  cell.excavateCount += 1;
  dig(role, out, cell.excavateCount >= hitsOf(cell.coldType) ? [cell] : []);
});

const tool = (itemId: number, range: MiningRangeType): Operation =>
  stroke((role, out, row, column) => {
    if (!pay(role, out, [item(itemId, 1)])) return;
    dig(
      role,
      out,
      rangeOf(range, row, column).flatMap((index) => cave(role).cells[index] ?? []),
    );
  });

export const feature: Feature = {
  wakeUp,
  login: tell,
  requests: [
    operations(PB_CSMiningCaveReq, ({ opType, p1, p2, p3 }) => [opType, p1, p2, p3], {
      [MiningReqType.Info]: tell,
      [MiningReqType.Excvate]: pickaxe,
      [MiningReqType.Drill]: tool(ItemId.Drill, MiningRangeType.DiZuan),
      [MiningReqType.Domb]: tool(ItemId.Bomb, MiningRangeType.ZaDan),
    }),
  ],
  adverts: {
    [AdType.mining_excavate]: advertAward(AdType.mining_excavate),
    [AdType.mining_bit]: advertAward(AdType.mining_bit),
    [AdType.mining_bomb]: advertAward(AdType.mining_bomb),
  },
};
