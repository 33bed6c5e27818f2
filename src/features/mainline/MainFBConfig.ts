/** What a request about the main line asks for, and what goes with it. */
export enum MainFBReqType {
  /** A stage. */
  info,
  /** The `seq` of a round's box. */
  fetch_box,
  fetch_time_info,
  fetch_time,
  fetch_quick_info,
  fetch_quick,
  energy_buy,
  relive,
  /** A stage. */
  pass_info,
  /** The first place of the page. */
  rank_info,
}

/** Where the boxes of a stage stand, by how many it has. */
const RoundRewadPos: Readonly<Record<number, readonly number[]>> = { 1: [549], 2: [360, 549], 3: [279, 414, 549] };

export const MainFBConfig = {
  ReqType: MainFBReqType,

  RoundRewadPos,
} as const;
