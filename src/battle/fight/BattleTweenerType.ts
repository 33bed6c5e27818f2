/** Tweens of a battle are paused by kind; those of monsters and skills also follow its speed. */
export enum BattleTweenerType {
  /** Pieces that move on the board. */
  Hero = 1,
  Monster,
  Skill,
  /** The zoom into the fight and back. */
  Other,
}
