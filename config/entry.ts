import { entryRows } from './entry/all';
import { SPECIAL } from './entry/general';
import { type EntryRow } from './entry/plant';
import { HEROES } from './hero/roster';
import { range } from './row';

export interface EntryTable {
  /** How the slots of an offer are filled, by the kind of stage; the first row stands in for the others. */
  other: {
    barrier_type: number;
    /** Chance in percent that a slot leaves the line-up's own entries. */
    rate: number;
    hero_color1_rate: number;
    hero_color2_rate: number;
    hero_color3_rate: number;
  }[];
  /** Pictures of the two special entries, by hero. */
  other_entry: { hero_id: number; skill_id: number; icon_res_id: number }[];
  /** When a cascade earns a free box. */
  xiaochu_box: {
    lianxiao_times: number;
    round_begin: number;
    round_max_times: number;
    stage_max_times: number;
    rates: number;
    entry_group_type: number;
  }[];
  /** By place: entry n is element n − 1. */
  public_entry: EntryRow[];
  entry_group: { entry_group_type: number; skill_id: number; rate: number }[];
}

/** The groups that stages name: what a level, a won garden and the three boxes offer, and a level of the tower defence. */
export const EntryGroup = {
  LevelUp: 1,
  Win: 2,
  GreenBox: 3,
  BlueBox: 4,
  PurpleBox: 5,
  FreeBox: 6,
  Defence: 7,
} as const;

type Rates = readonly (readonly [skill: number, rate: number])[];

// Each group has three entries of every colour that never run out, so that an offer always finds its three; only `Defence`
// has just one of each.
const COMMON: Rates = [
  [1, 60],
  [4, 40],
  [7, 70],
  [10, 50],
  [13, 30],
  [16, 30],
  [18, 70],
  [32, 10],
  [523, 15],
  [525, 60],
  [529, 15],
];
const RARE: Rates = [
  [2, 40],
  [5, 30],
  [8, 50],
  [11, 35],
  [14, 25],
  [17, 20],
  [19, 50],
  [21, 25],
  [24, 15],
  [26, 60],
  [28, 15],
  [29, 12],
  [30, 12],
  [304, 15],
  [524, 20],
  [526, 15],
  [527, 40],
  [530, 25],
];
const EPIC: Rates = [
  [3, 30],
  [6, 25],
  [9, 35],
  [12, 20],
  [15, 15],
  [20, 35],
  [22, 15],
  [23, 10],
  [25, 20],
  [27, 40],
  [31, 8],
  [528, 25],
  [33, 12],
  [34, 12],
  [35, 12],
  [36, 12],
];

function group(type: number, common: number, rare: number, epic: number): EntryTable['entry_group'] {
  const rows = (rates: Rates, factor: number) =>
    rates.map(([skill_id, rate]) => ({
      entry_group_type: type,
      skill_id,
      rate: Math.max(1, Math.round(rate * factor)),
    }));
  return [...rows(COMMON, common), ...rows(RARE, rare), ...rows(EPIC, epic)];
}

/** The entries that do something where there is no board to merge on. */
const WITHOUT_BOARD: ReadonlySet<number> = new Set([...range(1, 6), ...range(10, 17), 21, 30, 31, 304, 524, 525]);

export const entry: EntryTable = {
  other: range(0, 8).map((barrier_type) => ({
    barrier_type,
    rate: 25,
    hero_color1_rate: 100,
    hero_color2_rate: 60,
    hero_color3_rate: 30,
  })),
  other_entry: HEROES.flatMap((hero) =>
    [SPECIAL.UpHero, SPECIAL.ComeUpgraded].map((skill_id) => ({
      hero_id: hero.id,
      skill_id,
      icon_res_id: skill_id * 1000 + hero.id,
    })),
  ),
  xiaochu_box: [
    {
      lianxiao_times: 4,
      round_begin: 3,
      round_max_times: 3,
      stage_max_times: 1,
      rates: 100,
      entry_group_type: EntryGroup.FreeBox,
    },
  ],
  public_entry: entryRows(),
  entry_group: [
    ...group(EntryGroup.LevelUp, 1, 0.6, 0.25),
    ...group(EntryGroup.Win, 0.5, 1, 0.6),
    ...group(EntryGroup.GreenBox, 1, 0.4, 0.15),
    ...group(EntryGroup.BlueBox, 0.7, 1, 0.35),
    ...group(EntryGroup.PurpleBox, 0.4, 1, 1),
    ...group(EntryGroup.FreeBox, 0.8, 0.8, 0.4),
    ...group(EntryGroup.Defence, 1, 0.7, 0.35).filter(({ skill_id }) => WITHOUT_BOARD.has(skill_id)),
  ],
};
