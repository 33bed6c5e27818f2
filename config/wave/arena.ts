import { EntryGroup } from '../entry';
import { kindOf } from '../monster/kinds';
import { monsterRow } from '../monster/page';
import { range } from '../row';
import type { RoundRow, WaveTable } from './table';

/** The control row with the three columns of a side. */
const THREE_COLUMNS = 11;
const WAVES = 22;
/** Seconds between two rows; a wave has two. */
const GAP = 1.8;
/** Plain kinds only: no element of the heroes shall decide by itself. */
const KINDS = [1, 2, 3, 6, 1, 7] as const;
const BOSS = 71;
/** How many times harder than in other battles a zombie strikes: the first few who slip through do not decide. */
const attack = (wave: number): number => 0.8 + wave / 4;

/**
 * Health of a plain zombie. Line-ups differ a thousandfold in strength, so it grows until nobody keeps up: the weaker
 * base falls first, and only the very strongest race for the boss.
 */
const health = (wave: number): number => 40 * 1.5 ** wave;

/** Both sides of an arena fight these waves, in one round. */
export function arenaWaves(id: number): WaveTable {
  const page: WaveTable['monster_page'] = [];
  const row = (kindId: number, wave: number, toughness: number, monster_num: number): RoundRow => {
    const monster = monsterRow(kindOf(kindId), page.length + 1, Math.round(health(wave) * toughness));
    return {
      ...{ round_id: 1, out_time: GAP, out_speed: 0.5, monster_exp: 0, ctrl_type: THREE_COLUMNS, initia_steps: 0 },
      monster_id: page.push({ ...monster, attack: Math.round(monster.attack * attack(wave)) }),
      monster_num,
    };
  };
  const round = range(0, 2 * WAVES - 1).map((at) => {
    const kind = kindOf(KINDS[at % KINDS.length] ?? 1);
    // Two of the three columns, drawn by chance for each side: equal line-ups do not end alike.
    return row(kind.id, at / 2, Math.sqrt(kind.hp), 2);
  });
  round.push(row(BOSS, WAVES, 4, 1));
  const entries = EntryGroup.Defence;
  return {
    round,
    stage: [
      {
        ...{ stage_id: 1, round_id: '1', res_id: 1, public_entry_id: entries, win_entry_id: entries },
        ...{ green_entry_id: entries, blue_entry_id: entries, purple_entry_id: entries },
      },
    ],
    barrier: [{ stage_seq: 0, stage_id: 1 }],
    battle_level: [],
    other: [{ barrier_id: id }],
    monster_page: page,
    monster_skill: [],
  };
}
