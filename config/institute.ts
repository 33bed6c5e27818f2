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

type Talent = readonly [
  line: number,
  /** The talents, counted from 1, that must be at full level first. */
  front: readonly number[],
  type: number,
  /** Per level; an entry's id for type 0. */
  param: number,
  levels: number,
  sc: string,
  en: string,
];

/** The talent that finds an entry is called by what the entry does. */
function finds(line: number, front: readonly number[], i: number): Talent {
  const found = RESEARCHED[i];
  if (found === undefined) throw new Error(`No entry ${i} to research`);
  const [id, , sc, en, [value] = []] = found;
  const effect = (words: string): string => words.replace(/^.+?[：:] ?/, '').replace('{0}', String(value));
  return [line, front, 0, id, 1, `发现新技能：${effect(sc)}`, `New skill: ${effect(en)}`];
}

/** A talent's picture stands among those of the skills, under this number plus its id. */
export const TALENT_ICONS = 8800;

/** The tree widens to four talents and narrows to one. Each has at most one child to its left and one to its right. */
const TALENTS: readonly Talent[] = [
  [1, [], 1, 5, 3, '肥料：攻击力+{0}', 'Fertilizer: attack +{0}'],
  [2, [1], 2, 100, 5, '水培：攻击速度+{0}%', 'Hydroponics: heroes attack {0}% faster'],
  [2, [1], 7, 3, 5, '大背包：镐子上限+{0}', 'Bigger bag: room for {0} more pickaxes'],
  [3, [2], 3, 200, 5, '嫁接：伤害+{0}%', 'Grafting: {0}% more damage'],
  [3, [2, 3], 6, 500, 5, '助手：研究时间-{0}%', 'Assistants: research takes {0}% less time'],
  [3, [3], 8, 500, 5, '磨刀匠：镐子恢复快{0}%', 'Grinder: pickaxes come {0}% sooner'],
  finds(4, [4], 0),
  [4, [4, 5], 5, 500, 5, '硬壳：暴击伤害+{0}%', 'Hard shells: {0}% more critical damage'],
  [4, [5, 6], 11, 1, 3, '小路：每座花园开始时多{0}步', 'Garden path: moves per garden +{0}'],
  [4, [6], 9, 1000, 5, '筛子：红宝石+{0}%', 'Sieve: {0}% more red gems'],
  finds(5, [7, 8], 1),
  [5, [8, 9], 10, 300, 5, '观察日记：战斗经验+{0}%', 'Field notes: {0}% more battle experience'],
  [5, [9, 10], 12, 10000, 3, '招财叶：金币出现率+{0}%', 'Lucky leaves: +{0}% chance of coins'],
  [6, [11, 12], 1, 10, 5, '堆肥：攻击力+{0}', 'Compost: attack +{0}'],
  finds(6, [12, 13], 2),
  finds(7, [14, 15], 3),
];

/** What a text's number is counted in, by type; most are percent of a share of 10000. */
const UNITS: Readonly<Record<number, number>> = { 0: 1, 1: 1, 7: 1, 11: 1, 12: 10000 };

export const institute: InstituteTable = {
  talent: TALENTS.flatMap(([line, front, type, perLevel, levels, sc, en], i) =>
    range(1, levels).map((level) => {
      const param = type === 0 ? perLevel : perLevel * level;
      const shown = String(param / (UNITS[type] ?? 100));
      return {
        talent_id: i + 1,
        level,
        line_id: line,
        talent_id_front: list(...front),
        talent_type: type,
        param,
        color: type === 0 ? 3 : line <= 3 ? 1 : 2,
        res_id: TALENT_ICONS + i + 1,
        describe: text(`institute_${i + 1}_${level}`, sc.replace('{0}', shown), en.replace('{0}', shown)),
        up_time: Math.round(5 * line * 1.5 ** (level - 1)),
        up_item: [item(ItemId.RedGem, round2(10 * line * 1.35 ** (level - 1)))],
        end_item: [item(ItemId.ResearchNote, Math.ceil(line * 1.3 ** (level - 1)))],
        battle_show: type >= 1 && type <= 5 ? 1 : 0,
      };
    }),
  ),
  other: [{ ad_end_time: 30 }],
};
