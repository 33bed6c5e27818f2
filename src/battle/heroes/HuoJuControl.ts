/** The skill objects of Torch Lily. */
export enum HuoJuRes {
  DamAddRow = 'huoju_damadd_1',
  DamAddCol = 'huoju_damadd_2',
  DamAddRect = 'huoju_damadd_3',
  YiShang = 'huoju_yishang',
}
