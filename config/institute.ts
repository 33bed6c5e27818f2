import { RESEARCHED } from './entry/all';
import { ItemId } from './ids';
import { type ItemNum, item, list, range, round2 } from './row';
import { text } from './text';

export interface InstituteTable {
  /** One row per talent and level. */
  talent: {
    talent_id: number;
    level: number;
    line_id: number;
    talent_id_front: string;
    talent_type: number;
    param: number;
    color: number;
    res_id: number;
    describe: string;
    /** Minutes of research. */
    up_time: number;
    up_item: ItemNum[];
    end_item: ItemNum[];
    battle_show: number;
  }[];
  other: { ad_end_time: number }[];
}

interface Talent {
  line: number;
  front: readonly number[];
  type: number;
  /** Per level; an entry's id for type 0. */
  param: number;
  levels: number;
  color: number;
  /** The battle entry whose picture it shares. */
  icon: number;
  sc: string;
  en: string;
}

const entryId = (i: number): number => RESEARCHED[i]?.[0] ?? 33;

const TALENTS: readonly Talent[] = [
  {
    line: 1,
    front: [],
    type: 1,
    param: 6,
    levels: 5,
    color: 1,
    icon: 1,
    sc: '肥料：攻击+{0}',
    en: 'Fertilizer: attack +{0}',
  },
  {
    line: 2,
    front: [1],
    type: 2,
    param: 100,
    levels: 5,
    color: 1,
    icon: 4,
    sc: '水培：攻速+{0}%',
    en: 'Hydroponics: {0}% faster',
  },
  {
    line: 2,
    front: [1],
    type: 7,
    param: 3,
    levels: 5,
    color: 1,
    icon: 32,
    sc: '大背包：镐子上限+{0}',
    en: 'Bigger bag: {0} more pickaxes',
  },
  {
    line: 3,
    front: [2],
    type: 3,
    param: 300,
    levels: 5,
    color: 2,
    icon: 2,
    sc: '嫁接：伤害+{0}%',
    en: 'Grafting: {0}% more damage',
  },
  {
    line: 3,
    front: [3],
    type: 10,
    param: 300,
    levels: 5,
    color: 2,
    icon: 16,
    sc: '观察日记：战斗经验+{0}%',
    en: 'Field notes: {0}% more battle experience',
  },
  {
    line: 4,
    front: [4],
    type: 0,
    param: entryId(0),
    levels: 1,
    color: 3,
    icon: 33,
    sc: '发现新技能：全体强攻',
    en: 'New skill: All-Out Attack',
  },
  {
    line: 4,
    front: [5],
    type: 11,
    param: 1,
    levels: 3,
    color: 2,
    icon: 7,
    sc: '小路：每关开始多{0}步',
    en: 'Garden path: +{0} moves per garden',
  },
  {
    line: 5,
    front: [6],
    type: 5,
    param: 500,
    levels: 5,
    color: 2,
    icon: 13,
    sc: '硬壳：暴击伤害+{0}%',
    en: 'Hard shells: {0}% more critical damage',
  },
  {
    line: 5,
    front: [7],
    type: 12,
    param: 10000,
    levels: 3,
    color: 2,
    icon: 29,
    sc: '招财叶：金币出现率+{0}%',
    en: 'Lucky leaves: +{0}% chance of coins on the board',
  },
  {
    line: 6,
    front: [8, 9],
    type: 6,
    param: 500,
    levels: 5,
    color: 1,
    icon: 24,
    sc: '助手：研究时间-{0}%',
    en: 'Assistants: research takes {0}% less time',
  },
  {
    line: 7,
    front: [10],
    type: 0,
    param: entryId(1),
    levels: 1,
    color: 3,
    icon: 34,
    sc: '发现新技能：全体疾攻',
    en: 'New skill: Quick Hands',
  },
  {
    line: 7,
    front: [10],
    type: 8,
    param: 500,
    levels: 5,
    color: 1,
    icon: 5,
    sc: '磨刀匠：镐子恢复快{0}%',
    en: 'Grinder: pickaxes come {0}% sooner',
  },
  {
    line: 8,
    front: [11],
    type: 0,
    param: entryId(2),
    levels: 1,
    color: 3,
    icon: 35,
    sc: '发现新技能：健步如飞',
    en: 'New skill: Long Legs',
  },
  {
    line: 8,
    front: [12],
    type: 9,
    param: 500,
    levels: 5,
    color: 1,
    icon: 304,
    sc: '筛子：红宝石+{0}%',
    en: 'Sieve: {0}% more red gems',
  },
  {
    line: 9,
    front: [13],
    type: 0,
    param: entryId(3),
    levels: 1,
    color: 3,
    icon: 36,
    sc: '发现新技能：遍地生长',
    en: 'New skill: Growth Spurt',
  },
];

/** What a text's number is counted in, by type; most are percent of a share of 10000. */
const UNITS: Readonly<Record<number, number>> = { 0: 1, 1: 1, 7: 1, 11: 1, 12: 10000 };

export const institute: InstituteTable = {
  talent: TALENTS.flatMap((talent, i) =>
    range(1, talent.levels).map((level) => {
      const param = talent.type === 0 ? talent.param : talent.param * level;
      const shown = String(param / (UNITS[talent.type] ?? 100));
      return {
        talent_id: i + 1,
        level,
        line_id: talent.line,
        talent_id_front: list(...talent.front),
        talent_type: talent.type,
        param,
        color: talent.color,
        res_id: talent.icon,
        describe: text(`institute_${i + 1}_${level}`, talent.sc.replace('{0}', shown), talent.en.replace('{0}', shown)),
        up_time: Math.round(5 * talent.line * 1.5 ** (level - 1)),
        up_item: [item(ItemId.RedGem, round2(10 * talent.line * 1.35 ** (level - 1)))],
        end_item: [item(ItemId.ResearchNote, Math.ceil(talent.line * 1.3 ** (level - 1)))],
        battle_show: talent.type >= 1 && talent.type <= 5 ? 1 : 0,
      };
    }),
  ),
  other: [{ ad_end_time: 30 }],
};
