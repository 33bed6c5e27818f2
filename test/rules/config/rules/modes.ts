/*
 * Checks the tower defence and the arena, whose boards, rounds and offers have limits that the
 * tables alone do not show. Wave data comes from `waves`, keyed by path, the rest from `start`;
 * the rules share nothing but the paths above them. Ways, spawn patterns, monsters and grounds are
 * found by position, with the id 1 at index 0. The sequence numbers that arenaFits checks start at
 * 0 instead.
 */
import { EntryGroup } from '../../../../config/entry';
import { ARENA_MAP_COL, DEF_MAP_COL } from '../../../../src/battle/state/BattleConst';
import { MonsterType } from '../../../../src/core/enums/Battle';
import { at, ids, inOrder, type Rule } from '../walk';

const ARENA = 'config/arena_auto';
const ARENA_WAVES = 'config/arena_1_auto';
const DEFENCE = 'config/backyard_1_auto';
const CARDS = 3;

const routesAreFree: Rule = ({ waves }, say) => {
  // With no wave data the lists are empty and the loops do nothing, but the check of the first two
  // pots still reports.
  const { stage = [], round = [], block_pos = [], monster_way = [] } = waves.get(DEFENCE) ?? {};
  for (const [i, { route_id = 0, round_id }] of round.entries()) {
    // A round does not name its stage, so the stage is searched whose list of rounds contains it.
    // If none does, stage_id is undefined and matches no block.
    const { stage_id } = stage.find((one) => ids(one.round_id).includes(round_id)) ?? {};
    const cells = monster_way[route_id - 1]?.route_i_j.split('|');
    if (!cells) say(at(DEFENCE, 'round', i), 'route_id', `no way ${route_id}`);
    // Cells are compared as text: a block at pos_i 2 and pos_j 3 is "2,3" and lies on the way
    // "1,3|2,3|3,3".
    if (block_pos.some((block) => block.stage_id === stage_id && cells?.includes(`${block.pos_i},${block.pos_j}`)))
      say(at(DEFENCE, 'round', i), 'route_id', 'the way leads over a block');
  }
  for (const [i, { pos_j }] of block_pos.entries())
    if (pos_j >= DEF_MAP_COL) say(at(DEFENCE, 'block_pos', i), 'pos_j', 'lies beside the board');
  // The first two in the order of the table count, and the second must follow the first: (2, 1)
  // and then (2, 2) passes, the reverse order does not.
  const [first, second] = block_pos.filter(({ block_type }) => block_type === 1);
  if (!first || second?.pos_i !== first.pos_i || second.pos_j !== first.pos_j + 1)
    say(`${DEFENCE} block_pos`, 'pos_j', 'the lesson needs the first two pots side by side');
};

/** Its group has no entries without an end, but a player who uses up the scarcest ones must still find three. */
const defenceOffersLast: Rule = ({ start, waves }, say) => {
  const { entry_group, public_entry } = start['config/entry_auto'];
  let picks = waves.get(DEFENCE)?.battle_level.length ?? 0;
  // Spends one pick per battle level on the scarcest entries first, which is why the sort must
  // come before the last filter. With 5 picks and entries of 1, 2, 3 and 4 uses, the rest falls to
  // 4, 2, -1 and -5, so two entries are left, fewer than the three cards of an offer. An entry
  // used up exactly, at 0, is gone.
  const left = entry_group
    .flatMap((row) => (row.entry_group_type === EntryGroup.Defence && public_entry[row.skill_id - 1]) || [])
    .filter(({ skill_type }) => skill_type !== 7)
    .map(({ superposition }) => superposition)
    .sort((a, b) => a - b)
    .filter((times) => (picks -= times) < 0);
  if (left.length < CARDS) say('config/entry_auto entry_group', 'skill_id', 'the tower defence runs out of entries');
};

const arenaHasOneRound: Rule = ({ start, waves }, say) => {
  const { stage = [], round = [], monster_page = [] } = waves.get(ARENA_WAVES) ?? {};
  if (stage.flatMap(({ round_id }) => ids(round_id)).length !== 1)
    say(`${ARENA_WAVES} stage`, 'round_id', 'nothing begins a second round of an arena');
  for (const [i, { ctrl_type, monster_id }] of round.entries()) {
    // An unknown ctrl_type gives an empty list, so a boss that comes by it is reported below for
    // want of two points.
    const points = start['config/ctrl_auto'].ctrl_list[ctrl_type - 1]?.spwan.split('|') ?? [];
    // Number.parseInt reads the number that a point begins with and ignores what follows it.
    // Columns count from 0, so ARENA_MAP_COL itself is already outside.
    if (points.some((point) => Number.parseInt(point) >= ARENA_MAP_COL))
      say(at(ARENA_WAVES, 'round', i), 'ctrl_type', 'comes beside the three columns');
    if (monster_page[monster_id - 1]?.monster_type === MonsterType.Boss && points.length < 2)
      say(at(ARENA_WAVES, 'round', i), 'ctrl_type', 'a boss needs two points to come from');
  }
};

const arenaFits: Rule = ({ start }, say) => {
  const { rank, shop, pvp_skin, free_hero } = start[ARENA];
  inOrder(ARENA, 'rank', rank, 'seq', 0, say);
  inOrder(ARENA, 'shop', shop, 'seq', 0, say);
  inOrder(ARENA, 'free_hero', free_hero, 'time_seq', 0, say);
  if (rank[0]?.rank !== 1 || rank[0].rank_order !== 1) say(at(ARENA, 'rank', 0), 'rank', 'the first tier is (1, 1)');
  for (const [i, { stage_res_id, index }] of pvp_skin.entries()) {
    if (!start['config/Changjing_auto'].changjing_arena[stage_res_id - 1])
      say(at(ARENA, 'pvp_skin', i), 'stage_res_id', 'no such ground');
    // A negative index marks a ground that needs no price; from 0 on, a row of shop_rmb must carry
    // the same index.
    if (index >= 0 && !start['config/shop_cfg_auto'].shop_rmb.some((row) => row.index === index))
      say(at(ARENA, 'pvp_skin', i), 'index', 'has no price');
  }
};

export const modeRules: readonly Rule[] = [routesAreFree, defenceOffersLast, arenaHasOneRound, arenaFits];
