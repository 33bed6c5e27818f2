/** What the hero request asks for, with its parameters. */
export enum HeroReqType {
  HERO_INFO = 0,
  /** Hero: activates it, or raises its level. */
  HERO_UP = 1,
  /** Hero, 0 to take the present one out; place in the line-up. */
  HERO_BATTLE = 2,
  /** Hero, slot, gene. */
  HERO_GENE_WEAR = 3,
  /** Hero, slot. */
  HERO_GENE_REMOVE = 4,
  /** Gene. */
  HERO_GENE_UP = 5,
  /** Gene, which is dismantled. */
  HERO_GENE_DEC = 6,
  /** Task whose reward is claimed. */
  HERO_GENE_TASK = 7,
  /** Lets the server know that the player looks at a suit; the next one, at a gene. */
  HERO_GENE_OPEN_UI = 8,
  HERO_GENE_OPEN_UI_INFO = 9,
  /** Weapon. */
  WEAPON_ACTIVE = 10,
  /** Weapon. */
  WEAPON_UP = 11,
  /** Weapon, then item and count of each fragment that the player picks. */
  WEAPON_STEPS_UP = 12,
}
