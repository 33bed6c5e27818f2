import { text } from '../text';

/** Kinds without an effect of their own: the plant looks such an entry up by its id. */
export const BY_PLANT = 2000;

/** What the garden's own entries are called, by their kind: all grades of one effect share its name. */
const NAMES: Readonly<Record<number, readonly [sc: string, en: string]>> = {
  1: ['一学就会', 'Quick Study'],
  2: ['锋利尖刺', 'Sharp Thorns'],
  3: ['勤快蜜蜂', 'Busy Bees'],
  4: ['多走几步', 'Extra Moves'],
  5: ['五连开花', 'High Five'],
  6: ['噌噌长高', 'Growth Spurt'],
  7: ['爱心药水', 'Heart Tonic'],
  8: ['加固家园', 'Sturdy House'],
  9: ['一起长大', 'All Grown Up'],
  10: ['绝地反击', 'Last Stand'],
  11: ['慢如蜗牛', 'Snail’s Pace'],
  12: ['扩建花园', 'More Land'],
  13: ['幸运金币', 'Lucky Coin'],
  14: ['越壮越猛', 'Hearty Punch'],
  15: ['斜着也行', 'Diagonal Swap'],
  16: ['清晨露珠', 'Morning Dew'],
  17: ['天生强壮', 'Born Ready'],
  18: ['每日散步', 'Daily Stroll'],
  19: ['打包带走', 'Moving Day'],
  276: ['一夜好眠', 'Sound Sleep'],
  523: ['大小互换', 'Size Swap'],
  524: ['首领克星', 'Boss Buster'],
  525: ['同系齐心', 'Team Spirit'],
  526: ['步步生花', 'Bouncy Boots'],
  527: ['强者更强', 'Star Pupil'],
  528: ['及时春雨', 'Spring Rain'],
  529: ['花园大洗牌', 'Garden Shuffle'],
  530: ['摇身一变', 'Magic Makeover'],
  [BY_PLANT]: ['英雄补给', 'Supply Card'],
};

/** The text id of an effect's name. */
export function effectName(kind: number): string {
  const [sc, en] = NAMES[kind] ?? [];
  if (sc === undefined || en === undefined) throw new Error(`The effect of kind ${kind} has no name`);
  return text(`effect_${kind}`, sc, en);
}
