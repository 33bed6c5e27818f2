/** The entries that Icedrop Lotus looks up. */
export enum SkillIdType {
  skill1 = 508,
  skill2 = 509,
  skill3 = 510,
  skill4 = 511,
  skill5 = 512,
  skill6 = 513,
  skill7 = 514,
  skill8 = 515,
  skill9 = 516,
  skill10 = 517,
}

/** The skill objects of Icedrop Lotus. */
export enum DiShuiBingLianRes {
  Normal = 'dishuibinglian_1',
  BingJian = 'dishuibinglian_bingjian',
}
