/** The rankings, by the server's numbers. */
export enum RANK_TYPE {
  Main = 0,
  Zombie = 1,
  Hero = 2,
  DefenseHome = 3,
  Arena = 4,
  Fish = 6,
}

/** Rows of a page; a shorter page is the last one. */
export const RANK_PAGE = 10;
