export enum FishReq {
  info,
  fish,
  put,
  sub_task,
  task_reward,
  flush_task,
  sell,
  sell_fish,
  fectch_handbook,
  up_tool,
  fashion,
  fashion_sell,
  buy,
  card_reward,
  enter_map,
  set_bait,
}

/** How a cast has ended. */
export enum StateType {
  none,
  succ,
  escape,
  off_line,
}

/** The steps of a cast; each is also the name of the angler's animation. */
export enum FishState {
  /** Ready. */
  idle,
  /** The bait is in the water. */
  idle2,
  /** A catch waits for the player's choice. */
  idle3,
  /** Casting. */
  paogan,
  /** Reeling in. */
  qigan,
}

/** The switches of automatic fishing, as offsets among the role's settings. */
export enum AutoToggle {
  StopAtRecord,
  StopAtNewSpecies,
  HandInOrders,
  StopWithoutBait,
}

export enum OrderType {
  AnyOfType = 1,
  Species,
}

export const FishConfig = {
  ORDER_STAR_MAX: 5,
  /** Pixels that a fish in the tank moves in one tick. */
  BOX_FISH_SPEED: 1,
  // By `FishState`.
  FishAnimName: ['idle', 'idle2', 'idle3', 'paogan', 'qigan'],
  FishAnimLoop: [true, true, true, false, false],
  FishAnimTime: [1, 1, 1, 1, 4],
  /** By tool: how the pictures of its skins begin. The hook cannot be seen. */
  FishSkin: ['gan', '', 'yuxian', 'gou'],
} as const;

/** Rod, hook, line and float. */
export const TOOL_TYPES = [1, 2, 3, 4] as const;
