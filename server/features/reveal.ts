import { PB_CSGameRatingReq, PB_SCGameRating } from '#proto';
import { Deed } from '../../config/deeds';
import { type Feature, handle } from '../role/Feature';
import { part } from '../role/Role';

/** Whoever has passed this stage knows the game well enough. Nobody is asked twice. */
const STAGE = 10;
const MOST_STARS = 5;

const rating = part('rating', () => ({ stars: 0 }));

export const feature: Feature = {
  requests: [
    handle(PB_CSGameRatingReq, (role, { level }) => {
      if (level >= 1 && level <= MOST_STARS) rating(role).stars = level;
    }),
  ],
  hears: {
    [Deed.MainStage](role, out, _count, stage) {
      if (stage === STAGE && rating(role).stars === 0) out.push(PB_SCGameRating.create());
    },
  },
};
