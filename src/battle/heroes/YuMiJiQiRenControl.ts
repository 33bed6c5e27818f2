/** The entries that Corn-Bot looks up. */
export enum YuMiJiQiRenControlSkillIdType {
  chongdian = 116,
  yumizi = 119,
  yumizifanwei = 120,
  jiashang = 121,
  tanshushuliang = 324,
  skill9 = 352,
  skill10 = 353,
  Skill11 = 423,
}

/** The skill objects of Corn-Bot. */
export enum YuMiJiQiRenRes {
  DaoDan = 'gongchengshi_daodan',
  DaoDanBomb = 'gongchengshi_hit_1',
  YuMiZi = 'yumizi',
  TanSe = 'yumi_2',
}
