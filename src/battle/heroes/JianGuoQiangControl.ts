/** The entries that Rolling Nut looks up. */
export enum SkillIdType {
  skill1 = 192,
  skill2 = 193,
  skill3 = 194,
  skill4 = 195,
  skill5 = 196,
  skill6 = 197,
  skill7 = 198,
  skill8 = 374,
  skill9 = 375,
  Skill10 = 434,
}
