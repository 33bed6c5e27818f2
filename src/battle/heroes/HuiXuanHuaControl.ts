/** The entries that Boomerang Bloom looks up. */
export enum SkillIdType {
  skill1 = 157,
  skill2 = 158,
  skill3 = 159,
  skill4 = 160,
  skill5 = 161,
  skill6 = 162,
  skill7 = 163,
  skill8 = 330,
  skill9 = 364,
  skill10 = 365,
  Skill11 = 429,
}

/** The skill objects of Boomerang Bloom. */
export enum SkillRes {
  huixuanhua3 = 'huixuanhua_3',
}
