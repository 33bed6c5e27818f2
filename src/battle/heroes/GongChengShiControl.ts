/** The skill objects of Tinker Carrot. */
export enum GongChengShiRes {
  Normal1 = 'gongchengshi_1',
  Normal2 = 'gongchengshi_2',
  Normal3 = 'gongchengshi_3',
  DaoDan = 'gongchengshi_daodan',
  DaoDanBomb = 'gongchengshi_hit_1',
  RanShaoDan = 'gongchengshi_ranshao',
  RanShaoDanBomb = 'gongchengshi_hit_ranshao',
  HeDan = 'gongchengshi_hedan',
  HeDanBomb = 'gongchengshi_hedan_bomb',
  HuoYan = 'gongchengshi_huoyan',
}
