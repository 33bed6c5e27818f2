/** The skill objects of Dragon Fruit. */
export enum SkillRes {
  Normal = 'HuoLongGuo_1',
  HuoYan = 'HuoYan',
  GangFeng = 'GangFeng',
  HuoYanFengBao = 'HuoYanFengBao',
  FuChouHuoYan = 'FuChouHuoYan',
  FuChouHuoYanFengBao = 'FuChouHuoYanFengBao',
}
