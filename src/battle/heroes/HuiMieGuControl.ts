/** The skill objects of Batcap. */
export enum HuiMieGuRes {
  Normal = 'huimiegu_1',
  BianFuBaoZa = 'BianFuBaoZa',
  YiYunBianFu = 'YiQunBianFu',
}
