/** The entries that Gator Pear looks up. Those that end in `_A` are the stronger forms of those without it. */
export enum SkillIdType {
  skill1 = 551,
  skill2 = 552,
  skill3 = 553,
  skill4 = 554,
  skill5 = 555,
  skill6 = 556,
  skill7 = 557,
  skill8 = 558,
  skill9 = 559,
  skill10 = 560,
  skill11 = 672,
  skill12 = 673,
  skill13 = 674,
  skill14 = 675,
  skill11_A = 787,
  skill12_A = 788,
  skill13_A = 789,
  skill14_A = 790,
}

/** The skill objects of Gator Pear. */
export enum ELiRes {
  Normal = 'eli_1',
  NianYe = 'eli_nianye',
  JianCi = 'eli_jianci',
}
