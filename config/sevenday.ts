/*
 * Lays out the quests of seven days and the eight boxes that their points open. Each day puts a
 * visit and a chapter goal before its two entries from `DAYS`. Every quest gives one reward by its
 * place in the day, plus 10 of the same point item that the boxes ask for.
 */
import { Deed } from './deeds';
import { ItemId, pieceOf } from './ids';
import { type QuestDeed, questText } from './quests';
import { type ItemNum, item, range } from './row';
import { text } from './text';

/** The first seven days; `stage` is the event's run. */
export interface SevendayTable {
  /**
   * `seq` starts again at 0 each day, so it takes `day` and `seq` together to tell quests apart.
   */
  seven_day: {
    seq: number;
    day: number;
    stage: number;
    type: Deed;
    pram1: number;
    word: string;
    suc1: ItemNum[];
    suc2: ItemNum[];
  }[];
  seven_gift: { type: number; stage_need: number; stage: ItemNum[]; stage_item: number; show: number }[];
  other: { day: number }[];
}

/** All that the role has done counts, from its first day on. Each day also asks for a visit, and for two more chapters. */
const DAYS: readonly (readonly (readonly [QuestDeed, target: number])[])[] = [
  [
    [Deed.Kill, 200],
    [Deed.HeroUp, 2],
  ],
  [
    [Deed.OpenBox, 2],
    [Deed.Merge, 200],
  ],
  [
    [Deed.Dungeon, 2],
    [Deed.HeroUp, 8],
  ],
  [
    [Deed.KillBoss, 5],
    [Deed.SpendEnergy, 100],
  ],
  [
    [Deed.Kill, 3000],
    [Deed.OpenBox, 5],
  ],
  [
    [Deed.HeroUp, 16],
    [Deed.IdleClaim, 6],
  ],
  [
    [Deed.KillBoss, 12],
    [Deed.SpendDiamond, 300],
  ],
];
/**
 * Shared by all seven days, in place of the wording that counts days logged in.
 */
const VISIT = text('sevenday_visit', '登录游戏', 'Drop by the garden');

/**
 * Picked by place in the day: the visit gives diamonds, the chapter goal gold. A fifth quest would
 * fall back to the diamonds.
 */
const REWARDS = [
  item(ItemId.Diamond, 20),
  item(ItemId.Gold, 1000),
  item(ItemId.GreenPiece, 8),
  item(ItemId.BluePiece, 5),
] as const;

/**
 * The 28 quests give 280 points and the last box needs 240, so four can stay undone.
 */
export const sevenday: SevendayTable = {
  seven_day: DAYS.flatMap((tasks, i) =>
    [[Deed.Login, 1] as const, [Deed.MainStage, (i + 1) * 2] as const, ...tasks].map(([type, pram1], seq) => ({
      seq,
      day: i + 1,
      stage: 1,
      type,
      pram1,
      word: type === Deed.Login ? VISIT : questText(type),
      suc1: [REWARDS[seq] ?? REWARDS[0]],
      suc2: [item(ItemId.SevenDayPoint, 10)],
    })),
  ),
  seven_gift: range(1, 8).map((box) => ({
    type: 1,
    stage_need: box * 30,
    stage: [box === 8 ? item(pieceOf(27), 50) : item(ItemId.Diamond, 20 + box * 10)],
    stage_item: ItemId.SevenDayPoint,
    show: box === 8 ? 27 : 0,
  })),
  other: [{ day: 7 }],
};
