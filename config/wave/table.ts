import type { MonsterRow } from '../monster/page';

export interface RoundRow {
  round_id: number;
  /** Seconds after the row before, in the same round. */
  out_time: number;
  /** Seconds between two zombies of this row. */
  out_speed: number;
  /** By place in `monster_page`, from 1. */
  monster_id: number;
  monster_exp: number;
  monster_num: number;
  /** Row of the control table: where they come from and how they walk. */
  ctrl_type: number;
  /** Steps for the round; the first row's count. */
  initia_steps: number;
  /** Tower defence: the row of `monster_way` that they follow. */
  route_id?: number;
}

/** One garden of a battle. */
export interface StageRow {
  stage_id: number;
  round_id: string;
  res_id: number;
  public_entry_id: number;
  win_entry_id: number;
  green_entry_id: number;
  blue_entry_id: number;
  purple_entry_id: number;
}

export interface SkillRow {
  skill_id: number;
  skill_type: number;
  parm1: number | '';
  parm2: number | '';
  parm3: number | '';
  parm4: number | '';
  parm5: number | '';
  parm6: number | '';
  parm7: number | '';
  parm8: '';
}

export interface SpecialCellRow {
  pos_i: number;
  pos_j: number;
  /** 1 damage, 2 attack speed, 3 dizziness, 4 swap, 5 a race's damage. */
  block_type: number;
  pram: number;
  pram2: number;
  describe: string;
  trigger_type: number;
  view: number;
  res_id: number;
}

/** Everything that one stage needs; loaded when a battle or a preview asks for it. */
export interface WaveTable {
  round: RoundRow[];
  stage: StageRow[];
  barrier: { stage_seq: number; stage_id: number }[];
  battle_level: { battle_level: number; battle_exp: number }[];
  other: { barrier_id: number }[];
  monster_page: MonsterRow[];
  monster_skill: SkillRow[];
  spe_block?: SpecialCellRow[];
  /** Tower defence: pots (1) and obstacles (2), and the ways of the zombies. */
  block_pos?: { stage_id: number; pos_i: number; pos_j: number; block_type: number }[];
  monster_way?: { route_id: number; route_i_j: string }[];
}
