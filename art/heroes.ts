import { HeroId } from '../config/ids';
import { layer, type Picture, type Pictures, picture, within } from './Picture';

/** Every plant hero by name; `figures/plants.ts` draws them. */
export const heroes = Object.fromEntries(Object.keys(HeroId).map((name) => [name, picture(`own:${name}`)])) as Record<
  keyof typeof HeroId,
  Picture
>;

/** How a hero comes onto the board: small, and in a pot. */
const seedling = (hero: Picture): Picture =>
  picture(...within(hero, 0.5, 0.47, 0.68), layer('own:flowerpot', { y: 0.84, size: 0.52 }));

const all = Object.entries(heroes).map(([name, hero]) => ({ id: HeroId[name as keyof typeof HeroId], hero }));

/** Board pieces and small icons: ten times the hero's id for its seedling, and one more for the grown plant. */
export const rolePictures: Pictures = Object.fromEntries(
  all.flatMap(({ id, hero }): [string, Picture][] => [
    [`loader/icon/role/${id * 10}`, seedling(hero)],
    [
      `loader/icon/role/${id * 10 + 1}`,
      {
        ...hero,
        also: [`hero_small/${id}`, `hero_sy/${id}`, `head_icon/${100 + id}`].map((name) => `loader/icon/${name}`),
      },
    ],
  ]),
);

/** The same heroes, large. */
export const portraits: Pictures = Object.fromEntries(
  all.map(({ id, hero }) => [
    `loader/icon/hero_big/${id}`,
    {
      ...hero,
      also: ['hero_main', 'hero_drawing']
        .map((folder) => `loader/icon/${folder}/${id}`)
        .concat(`loader/icon/draw_card/icon_${id}`),
    },
  ]),
);
