/** The entries that Coco Fortress looks up. */
export enum SkillIdType {
  skill1 = 87,
  skill2 = 88,
  skill3 = 89,
  skill4 = 90,
  skill5 = 91,
  skill6 = 92,
  skill7 = 93,
  skill8 = 344,
  skill9 = 345,
  Skill10 = 419,
  Skill11 = 521,
}
