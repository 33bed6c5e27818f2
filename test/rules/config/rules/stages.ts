/*
 * Checks that the wave tables and the start tables about stages point at rows that exist. Each
 * rule gets all tables and reports through `say`, so one run gathers every fault it meets and does
 * not stop at the first. One rule looks inside the wave tables, one goes from the start tables to
 * the wave tables they need, and one looks at start tables alone. Lookups by `id - 1` rely on ids
 * that follow the position of their rows, which `inOrder` checks for several of these lists.
 */
import type { WaveTable } from '../../../../config/wave/table';
import { GetSceneCfgPath } from '../../../../src/core/config/GetSceneCfgPath';
import { MonsterType, SceneType } from '../../../../src/core/enums/Battle';
import { at, ids, inOrder, type Rule, type Say, type Tables } from '../walk';

const BARRIER = 'config/Barrier_info_auto';

function checkWaves(path: string, waves: WaveTable, { start }: Tables, say: Say): void {
  const { round, stage, barrier, monster_page, monster_skill } = waves;
  inOrder(path, 'monster_page', monster_page, 'monster_id', 1, say);
  inOrder(path, 'monster_skill', monster_skill, 'skill_id', 1, say);
  // Levels count from 0, so here the id itself is the index, while monsters and skills count from
  // 1.
  inOrder(path, 'battle_level', waves.battle_level, 'battle_level', 0, say);
  const groups = new Set(start['config/entry_auto'].entry_group.map((row) => row.entry_group_type));
  for (const [i, row] of stage.entries()) {
    const place = at(path, 'stage', i);
    // Stage and barrier rows are paired by index; where barrier is shorter, the missing row gives
    // undefined and is told as well.
    if (barrier[i]?.stage_id !== row.stage_id) say(place, 'stage_id', 'stands in another order than in barrier');
    // A res_id of 1 reads changjing[0]; a res_id of 0 reads index -1, which is undefined and so is
    // told too.
    if (start['config/Changjing_auto'].changjing[row.res_id - 1] === undefined)
      say(place, 'res_id', `no garden ${row.res_id}`);
    for (const column of [
      'public_entry_id',
      'win_entry_id',
      'green_entry_id',
      'blue_entry_id',
      'purple_entry_id',
    ] as const)
      if (!groups.has(row[column])) say(place, column, `no group ${row[column]}`);
    // A cell "4|5" asks for both rounds, and each needs at least one row with monster_num above 0;
    // rows with no monsters do not count.
    for (const id of ids(row.round_id))
      if (!round.some((one) => one.round_id === id && one.monster_num > 0))
        say(place, 'round_id', `nobody comes in round ${id}`);
  }
  for (const [i, row] of round.entries()) {
    const place = at(path, 'round', i);
    const monster = monster_page[row.monster_id - 1];
    const ways = start['config/ctrl_auto'].ctrl_list[row.ctrl_type - 1];
    if (monster === undefined) say(place, 'monster_id', `no zombie ${row.monster_id}`);
    if (ways === undefined) say(place, 'ctrl_type', `no row ${row.ctrl_type}`);
    // An unknown monster ends here too, since its type is undefined; it has been told above.
    if (monster?.monster_type !== MonsterType.Boss || path.includes('arena')) continue;
    // Temple tables may bring a boss in rounds 1 to 3, but the five points below are asked of them
    // as well.
    if (row.round_id <= 3 && !path.includes('temple'))
      say(place, 'monster_id', 'a boss in the first three rounds may find no way in');
    // "1|2|3|4" splits into four parts and is told. An unknown ctrl_type counts as 0 points, so
    // its boss row gets two messages.
    if ((ways?.spwan.split('|').length ?? 0) < 5) say(place, 'ctrl_type', 'a boss needs five points to come from');
  }
  for (const [i, row] of monster_page.entries())
    for (const id of ids(row.skill))
      if (!monster_skill[id - 1]) say(at(path, 'monster_page', i), 'skill', `no skill ${id}`);
  // findIndex gives the first cell with these coordinates, so only repeats are told: with (1,2),
  // (3,4), (1,2) it is the cell at index 2.
  for (const [i, cell] of (waves.spe_block ?? []).entries())
    if (waves.spe_block?.findIndex((one) => one.pos_i === cell.pos_i && one.pos_j === cell.pos_j) !== i)
      say(at(path, 'spe_block', i), 'pos_i', 'two special cells in one place');
}

const wavesAreWhole: Rule = (tables, say) => {
  for (const [path, waves] of tables.waves) checkWaves(path, waves, tables, say);
};

const everyStageHasItsWaves: Rule = ({ start, waves }, say) => {
  const info = start[BARRIER];
  // Only the main stages pass `rounds`; for the other kinds it is enough that the wave table
  // exists.
  const check = (section: string, row: number, id: number, type: SceneType, rounds?: number): void => {
    const path = GetSceneCfgPath(id, type);
    const table = waves.get(path);
    if (table === undefined) say(at(BARRIER, section, row), 'barrier_id', `${path} is missing`);
    else if (rounds !== undefined && table.round.at(-1)?.round_id !== rounds)
      say(at(BARRIER, section, row), 'round_max', `${path} has ${table.round.at(-1)?.round_id} rounds`);
  };
  inOrder(BARRIER, 'Main_info', info.Main_info, 'barrier_id', 1, say);
  for (const [i, row] of info.Main_info.entries()) check('Main_info', i, row.barrier_id, SceneType.Main, row.round_max);
  for (const [i, row] of info.Gold_info.entries()) check('Gold_info', i, row.barrier_id, SceneType.Coin);
  for (const [i, row] of info.Debries_info.entries()) check('Debries_info', i, row.barrier_id, SceneType.Fragment);
  for (const [i, row] of info.Challenge_info.entries())
    check('Challenge_info', i, row.barrier_id, SceneType.DayChallenge);
  for (const [i, row] of info.rush_info.entries()) check('rush_info', i, row.barrier_id, SceneType.RunRunRun);
  for (const [i, row] of info.backyard_info.entries()) check('backyard_info', i, row.barrier_id, SceneType.Defense);
  // Temple and trial rows live in tables of their own, and `check` would name the barrier table as
  // the place, so they are looked up directly.
  for (const [i, row] of start['config/lost_temple_auto'].temple_battle.entries())
    if (!waves.has(GetSceneCfgPath(row.barrier_id, SceneType.ShenDian)))
      say(at('config/lost_temple_auto', 'temple_battle', i), 'barrier_id', `no waves for ${row.barrier_id}`);
  for (const [i, row] of start['config/hero_trial_auto'].trial.entries())
    if (!waves.has(GetSceneCfgPath(row.barrier_id, SceneType.Virtual)))
      say(at('config/hero_trial_auto', 'trial', i), 'barrier_id', `no waves for ${row.barrier_id}`);
  const rounds = new Map(info.Main_info.map((row) => [row.barrier_id, row.round_max]));
  for (const [i, box] of info.Main_item_info.entries()) {
    const place = at(BARRIER, 'Main_item_info', i);
    // With a round_max of 20 a box at round 20 passes and one at 21 is told. A box of an unknown
    // barrier is measured against 0.
    if (box.round_num > (rounds.get(box.barrier_id) ?? 0)) say(place, 'round_num', 'is never reached');
    if (box.win.length > 2) say(place, 'win', 'the bubble of a box shows two things');
  }
};

const sharedTablesAreInOrder: Rule = ({ start }, say) => {
  inOrder('config/ctrl_auto', 'ctrl_list', start['config/ctrl_auto'].ctrl_list, 'ctrl_type', 1, say);
  inOrder('config/Changjing_auto', 'changjing', start['config/Changjing_auto'].changjing, 'id', 1, say);
  inOrder(
    'config/lost_temple_auto',
    'remains_entry',
    start['config/lost_temple_auto'].remains_entry,
    'skill_id',
    1,
    say,
  );
  // The optional access makes an empty list fail here as well.
  if (start['config/ctrl_auto'].ctrl_list[0]?.move_type !== 0)
    say('config/ctrl_auto ctrl_list[0]', 'move_type', 'stands in for missing rows and must be plain');
  const rates = start['config/Gold_rate_auto'].gold_rate
    .filter((row) => row.barrier_type === 0)
    .map((row) => row.round_id);
  // Every round from 1 up to the longest main stage needs a rate, whichever stage it belongs to;
  // rates of other barrier types were filtered out above.
  const longest = Math.max(...start[BARRIER].Main_info.map((row) => row.round_max));
  for (let round = 1; round <= longest; round++)
    if (!rates.includes(round)) say('config/Gold_rate_auto', 'round_id', `no coins in round ${round}`);
  // Bosses are looked up by id and not by place, so the order of monster_auto does not matter
  // here.
  const monsters = new Set(start['config/monster_auto'].monster_page.map((row) => row.monster_id));
  for (const [i, row] of start['config/Daily_Challenge_auto'].Challenge_Boss.entries())
    if (!monsters.has(row.monster_id1))
      say(at('config/Daily_Challenge_auto', 'Challenge_Boss', i), 'monster_id1', `no zombie ${row.monster_id1}`);
};

/**
 * Faults are listed in the order of these rules, as the runner calls them one after the other.
 */
export const stageRules: readonly Rule[] = [wavesAreWhole, everyStageHasItsWaves, sharedTablesAreInOrder];
