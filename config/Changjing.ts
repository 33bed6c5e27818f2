import { GARDENS } from './gardens';
import { range } from './row';

/** The look of a garden; pictures by their names. By place. */
export interface SceneRow {
  id: number;
  up_res_id: string;
  down_res_id: string;
  left_res_id: string;
  right_res_id: string;
  small_res_id: string;
  /** The base after a loss. */
  def_id: string;
  /** What the zombies come along. */
  road_id: string;
  gezi1_id: string;
  gezi2_id: string;
  gezi3_id: string;
  defeat_id: number;
}

export interface ArenaSceneRow {
  id: number;
  road_id: string;
  up_res_id: string;
  down_res_id: string;
  def_id: string;
  gezi1_id: string;
  gezi2_id: string;
  gezi3_id: string;
  defeat_id: number;
  /** The picture that stands for the skin before a fight. */
  battle_res_id: number;
  /** The one in the list of skins. */
  show_res_id: number;
}

export interface SceneTable {
  changjing: SceneRow[];
  changjing_arena: ArenaSceneRow[];
}

const ARENA_SCENES = 5;

const DEFEAT_EFFECT = 1208033;

export const Changjing: SceneTable = {
  changjing: range(1, GARDENS.length).map((id) => ({
    id,
    up_res_id: `garden${id}_up`,
    down_res_id: `garden${id}_down`,
    left_res_id: `garden${id}_left`,
    right_res_id: `garden${id}_right`,
    small_res_id: `garden${id}_small`,
    def_id: `garden${id}_lost`,
    road_id: `garden${id}_road`,
    gezi1_id: `garden${id}_field`,
    gezi2_id: `garden${id}_light`,
    gezi3_id: `garden${id}_dark`,
    defeat_id: DEFEAT_EFFECT,
  })),
  changjing_arena: range(1, ARENA_SCENES).map((id) => ({
    id,
    up_res_id: `arena${id}_up`,
    down_res_id: `arena${id}_down`,
    def_id: `arena${id}_lost`,
    road_id: `arena${id}_road`,
    gezi1_id: `arena${id}_field`,
    gezi2_id: `arena${id}_light`,
    gezi3_id: `arena${id}_dark`,
    defeat_id: DEFEAT_EFFECT,
    battle_res_id: id,
    show_res_id: id,
  })),
};
