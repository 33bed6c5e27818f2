/** The entries that Podling looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIds {
  Skill1 = 541,
  Skill2 = 542,
  Skill3 = 543,
  Skill4 = 544,
  Skill5 = 545,
  Skill6 = 546,
  Skill7 = 547,
  Skill8 = 548,
  Skill9 = 549,
  Skill10 = 550,
  Skill11 = 667,
  Skill12 = 668,
  Skill13 = 669,
  Skill14 = 670,
  Skill11_A = 782,
  Skill12_A = 783,
  Skill13_A = 784,
  Skill14_A = 785,
}

/** The skill objects of Podling. */
export enum SkillRes {
  Normal = 'LianXiaoPeng_1',
  QuanTou = 'LianXiaoPeng_QuanTou',
  QiGongBo = 'QiGongBo',
  BaoPo = 'LianXiaoPengBaoPo',
}
