/** The mark beside a damage number: the name of its picture in the package "Battle". */
export const BattleHarmShowIconType = {
  dunpai: 'DunPai1',
  baoji: 'BaoJi',
  pojia: 'PoJia',
  zhongji: 'ZhongJi',
} as const;
export type BattleHarmShowIconType = (typeof BattleHarmShowIconType)[keyof typeof BattleHarmShowIconType];
