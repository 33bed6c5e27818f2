/**
 * What a player can have done. Tasks, passes and events count these, and their tables name them by these numbers. A
 * deed comes with a count, and some with a subject.
 */
export enum Deed {
  /** The first request of a day. */
  Login = 1,
  MainBattle,
  Kill,
  /** Subject: the kind of advert. */
  Advert,
  /** Subject: the hero. */
  HeroUp,
  /** Treasure boxes of the shop. */
  OpenBox,
  SpendDiamond,
  SpendEnergy,
  IdleClaim,
  /** A main stage passed for the first time. Subject: the stage. */
  MainStage,
  Merge,
  KillBoss,
  /** A battle for gold or pieces, fought or swept. */
  Dungeon,
  /** A battle of any kind. Subject of this and the next two: the scene type. */
  Battle,
  WonBattle,
  /** Rounds fought to their end. */
  Round,
  /** A main stage fought to its end. */
  MainWin,
  KillElite,
  Combo,
  /** Lines of coins or boxes merged on the board. */
  BattleBox,
  /** Money paid, in tenths of the currency's unit. Subject: the type of the order. */
  Money,
  SpendGold,
  /** Subject of this and the next: the item. */
  Spend,
  Gain,
  RoleUp,
  /** Subject: the hero. */
  WakeHero,
  GeneUp,
  WearGene,
  WeaponUp,
  QuickReturn,
  /** Cards drawn. */
  Draw,
  /** Daily tasks claimed. */
  Task,
  /** Purchases in the shop, for any currency. */
  Shopping,
  /** Arena fights, the quick ones among them. */
  ArenaFight,
  ArenaWin,
  Dig,
  Research,
  /** Carts sent out in the territory. */
  Cart,
  /** Fish landed. */
  Fish,
  /** What a main battle brings the battle pass. */
  PassPoints,
  /** Metres that the cave has got deeper. */
  Depth,
}
