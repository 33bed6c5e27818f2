import { type Fields, PB_CSHeroReq, type PB_HeroNode, PB_SCHeroInfo } from '#proto';
import { FIRST_HEROES } from '../../config/ids';
import { type Operations, operations, type Request } from './Feature';
import type { Out } from './Out';
import { part, type Role } from './Role';

const SLOTS = 5;

export interface Hero {
  heroId: number;
  heroLevel: number;
  /** The index of the gene worn in each slot, 0 for none. */
  geneId: number[];
  /** Stamina on the temple map. */
  raLtEnergy: number;
  horcruxesLevel: number;
  horcruxesSteps: number;
}

export const newHero = (heroId: number): Hero => ({
  heroId,
  heroLevel: 1,
  geneId: Array.from({ length: SLOTS }, () => 0),
  raLtEnergy: 3,
  horcruxesLevel: 0,
  horcruxesSteps: 0,
});

export const heroes = part('heroes', () => ({
  list: FIRST_HEROES.map(newHero),
  /** The hero in each of the four places, 0 for none. */
  lineUp: [...FIRST_HEROES] as number[],
}));

export const heroOf = (role: Role, id: number): Hero | undefined =>
  heroes(role).list.find((hero) => hero.heroId === id);
export const lineUpOf = (role: Role): readonly number[] => heroes(role).lineUp;

/** The heroes' request, which several features share. */
export const heroOperations = (table: Operations): Request =>
  operations(PB_CSHeroReq, ({ reqType, paramList }) => [reqType, ...paramList], table);

/** The client compares each change with what it held, and a change of one hero at a time opens the right popup. */
export function tellHero(out: Out, hero: Fields<PB_HeroNode>): void {
  out.push(PB_SCHeroInfo.create({ sendType: 1, heroList: [hero] }));
}
