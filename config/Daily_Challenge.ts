import { ItemId, pieceOf } from './ids';
import { type ItemNum, item } from './row';
import { text } from './text';
import { CHALLENGE_BOSSES } from './wave/modes';

interface ChallengeRow {
  seq: number;
  barrier_id: number;
  rule_id1: number;
  rule_id2: number;
  mission_id1: number;
  mission_id2: number;
  mission_id3: number;
  hero_id1: number;
  hero_id2: number;
  hero_id3: number;
  hero_id4: number;
  hero_level1: number;
  hero_level2: number;
  hero_level3: number;
  hero_level4: number;
  /** The boss as the screens show it; 0: no second one. */
  monster_id1: number;
  monster_id2: number;
  win1: ItemNum[];
  win2: ItemNum[];
  win3: ItemNum[];
}

export interface DailyChallengeTable {
  Challenge_Boss: ChallengeRow[];
  /** Kinds 1 to 5: attack speed, elites' health, zombies' speed, zombies' health, attack; `pram1` per 10000. */
  challenges_rule: { rule_id: number; rule_type: number; rule_word: string; pram1: number; pram2: number }[];
  challenges_missions: {
    mission_id: number;
    mission_type: number;
    mission_word: string;
    pram1: number;
    pram2: number;
  }[];
}

/** Each with more and with less of it; `{0}` is the share with its sign. */
const RULES: readonly (readonly [sc: string, en: string])[] = [
  ['英雄攻击速度{0}', 'Attack speed of heroes: {0}'],
  ['精英僵尸生命{0}', 'Health of elite zombies: {0}'],
  ['僵尸移动速度{0}', 'Walking speed of zombies: {0}'],
  ['僵尸生命{0}', 'Health of zombies: {0}'],
  ['英雄攻击力{0}', 'Attack of heroes: {0}'],
];

const MISSIONS: readonly (readonly [type: number, pram1: number, pram2: number, sc: string, en: string])[] = [
  [1, 0, 0, '击败首领', 'Beat the boss'],
  [2, 7, 0, '带着毁灭菇获胜', 'Win with Demise-shroom'],
  [3, 7, 30, '用毁灭菇击败{1}只僵尸', 'Beat {1} zombies with Demise-shroom'],
  [4, 10, 0, '合成{0}次植物', 'Merge plants {0} times'],
  [5, 10, 0, '坚持到第{0}天', 'Reach day {0}'],
  [5, 20, 0, '坚持到第{0}天', 'Reach day {0}'],
  [5, 30, 0, '坚持到第{0}天', 'Reach day {0}'],
];

const DAYS: readonly { rules: [number, number]; heroes: [number, number, number, number] }[] = [
  { rules: [0, 7], heroes: [7, 13, 14, 10] },
  { rules: [1, 6], heroes: [31, 22, 10, 1] },
  { rules: [2, 5], heroes: [19, 30, 13, 26] },
  { rules: [3, 4], heroes: [22, 8, 13, 24] },
];
const LEVEL = 7;

const two = (value: number): string => String(value).padStart(2, '0');

export const Daily_Challenge: DailyChallengeTable = {
  Challenge_Boss: DAYS.map(({ rules, heroes }, seq) => ({
    seq,
    barrier_id: seq + 1,
    rule_id1: rules[0],
    rule_id2: rules[1],
    mission_id1: 4,
    mission_id2: 5,
    mission_id3: 6,
    hero_id1: heroes[0],
    hero_id2: heroes[1],
    hero_id3: heroes[2],
    hero_id4: heroes[3],
    hero_level1: LEVEL,
    hero_level2: LEVEL,
    hero_level3: LEVEL,
    hero_level4: LEVEL,
    monster_id1: CHALLENGE_BOSSES[seq] ?? CHALLENGE_BOSSES[0],
    monster_id2: 0,
    win1: [item(ItemId.Gold, 1000), item(ItemId.GreenPiece, 10)],
    win2: [item(ItemId.Diamond, 20), item(ItemId.GreenKey, 1)],
    win3: [item(ItemId.Diamond, 30), item(pieceOf(27), 1), item(ItemId.GreenPiece, 15)],
  })),
  challenges_rule: RULES.flatMap((words) => [words, words]).map(([sc, en], rule_id) => ({
    rule_id,
    rule_type: Math.floor(rule_id / 2) + 1,
    rule_word: text(`Daily_Challenge_3_1_${two(rule_id + 1)}`, sc, en),
    pram1: rule_id % 2 === 0 ? 1000 : -1000,
    pram2: 0,
  })),
  challenges_missions: MISSIONS.map(([mission_type, pram1, pram2, sc, en], mission_id) => ({
    mission_id,
    mission_type,
    mission_word: text(`Daily_Challenge_4_1_${two(mission_id + 1)}`, sc, en),
    pram1,
    pram2,
  })),
};
