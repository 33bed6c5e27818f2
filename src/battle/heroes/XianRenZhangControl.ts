/** The entries that Quickdraw Cactus looks up. */
export enum SkillIdType {
  skill1 = 206,
  skill2 = 207,
  skill3 = 208,
  skill4 = 209,
  skill5 = 210,
  skill6 = 211,
  skill7 = 212,
  skill8 = 378,
  skill9 = 379,
  skill10 = 436,
}
