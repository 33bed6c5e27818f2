import { HEROES } from './hero/roster';
import { ItemId, pieceOf } from './ids';
import { type ItemNum, item, range, round2 } from './row';
import { text } from './text';

export interface PlayerLevelTable {
  other: {
    exp_item: number;
    /** The most stamina that comes by itself. */
    power_max: number;
    /** What a second name costs. */
    name: ItemNum[];
    /** The questionnaire: title, text, address and reward. */
    tittle: string;
    word: string;
    link: string;
    item_wj: ItemNum[];
    /** The reward for an icon on the desktop. */
    zhuo: ItemNum[];
    /** Buying stamina: times a day, what one gives, and its price, which rises. */
    time: number;
    get_power_num: number;
    power_buy_item: number;
    power_buy_item_num: number;
    up: number;
  }[];
  /** `level_up`: experience to the next level; `up`: the reward for leaving this one. */
  level: { level: number; level_up: number; up: ItemNum[] }[];
  /** Faces: kind 0 comes with the hero `param1`, others are free. */
  head_icon: { head_id: number; unlock_type: number; param1: number }[];
  /** Frames: kind 1 needs a main stage, 2 an item, others are free. */
  head: { head_id: number; res_id: number; unlock_type: number; pram1: number; describe: string }[];
}

const TOP_LEVEL = 80;
/** The idle returns grow with the stages, and would bring a level a day up to the top. */
const SLOWER_FROM = 25;

function levelUp(level: number): ItemNum[] {
  const rewards = [item(ItemId.Energy, 10), item(ItemId.Gold, round2(400 * 1.06 ** level))];
  if (level % 2 === 0) rewards.push(item(ItemId.Diamond, 20));
  if (level % 5 === 0) rewards.push(item(ItemId.BlueKey, 1));
  return rewards;
}

const FRAMES: readonly (readonly [type: number, pram: number, sc: string, en: string])[] = [
  [0, 0, '园丁的木框', 'A gardener’s wooden frame'],
  [1, 10, '通过第10章后获得', 'Clear chapter 10'],
  [1, 30, '通过第30章后获得', 'Clear chapter 30'],
  [1, 60, '通过第60章后获得', 'Clear chapter 60'],
  [1, 100, '通过第100章后获得', 'Clear chapter 100'],
  [2, ItemId.OmniCard, '持有万能卡时获得', 'Own an Omni Card'],
];

export const Player_level: PlayerLevelTable = {
  other: [
    {
      exp_item: ItemId.Exp,
      power_max: 30,
      name: [item(ItemId.Diamond, 100)],
      tittle: text('Player_level_survey_title', '园丁问卷', 'A word from you'),
      word: text(
        'Player_level_survey_word',
        '告诉我们你喜欢花园里的什么，领取一份小礼物！',
        'Tell us what you like about the garden, and take a small present home!',
      ),
      link: '/survey.html',
      item_wj: [item(ItemId.Diamond, 100), item(ItemId.Gold, 2000)],
      zhuo: [item(ItemId.Diamond, 50), item(pieceOf(1), 10)],
      time: 5,
      get_power_num: 15,
      power_buy_item: ItemId.Diamond,
      power_buy_item_num: 50,
      up: 25,
    },
  ],
  level: range(1, TOP_LEVEL).map((level) => ({
    level,
    level_up: round2((80 * level + 12 * level ** 1.7) * Math.max(1, level / SLOWER_FROM)),
    up: levelUp(level),
  })),
  head_icon: [
    ...range(1, 6).map((head_id) => ({ head_id, unlock_type: 1, param1: 0 })),
    ...HEROES.map(({ id }) => ({ head_id: 100 + id, unlock_type: 0, param1: id })),
  ],
  head: FRAMES.map(([unlock_type, pram1, sc, en], i) => ({
    head_id: i + 1,
    res_id: i + 1,
    unlock_type,
    pram1,
    describe: text(`Player_level_frame_${i + 1}`, sc, en),
  })),
};
