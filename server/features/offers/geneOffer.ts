import { PB_SCRaGeneGiftInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { dna_targeted_gift } from '../../../config/dna_targeted_gift';
import { ACTIVITY_TYPE } from '../../../src/core/enums/Activity';
import { Mod } from '../../../src/core/mod/Mod';
import type { Feature, Listener, Offer } from '../../role/Feature';
import { heroOf } from '../../role/heroes';
import { isUnlocked } from '../../role/mainline';
import { Role } from '../../role/Role';
import { tables } from '../../role/tables';
import { timedGifts } from './timedGifts';

const HOURS = 12;
/** Each has a button of its own on the home screen. */
const AT_ONCE = 3;

const gifts = timedGifts('geneGifts', HOURS * 3600, (list) =>
  PB_SCRaGeneGiftInfo.create({ giftHeroId: list.map(({ id }) => id), giftEndTime: list.map(({ endTime }) => endTime) }),
);

/** Once for each hero, when it is raised and can wear genes. */
const heroGrew: Listener = (role, out, _count, heroId) => {
  const row = tables.heroes.find(({ hero_id }) => hero_id === heroId);
  const wearsGenes = (heroOf(role, heroId)?.heroLevel ?? 0) >= (row?.dna_unlock ?? Infinity);
  if (wearsGenes && isUnlocked(role, Mod.HeroInfo.Gene) && gifts.of(role).length < AT_ONCE)
    gifts.add(role, out, heroId, Infinity);
};

/** An order names the gift's place in the list. Where it names the hero, too, the hero counts: places move. */
function offer(role: Role, place: number, heroId: number): Offer | undefined {
  const gift = heroId ? gifts.of(role).find(({ id }) => id === heroId) : gifts.of(role)[place];
  const row = dna_targeted_gift.gift.find(({ hero_id }) => hero_id === gift?.id);
  return row && { price: row.price, items: row.item, deliver: gifts.sold(row.hero_id) };
}

export const feature: Feature = {
  ...gifts.feature,
  offers: { [ACTIVITY_TYPE.GeneOrientation]: offer },
  hears: { [Deed.HeroUp]: heroGrew },
};
