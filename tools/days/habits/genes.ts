/*
 * Moves genes from the bench to the heroes who fight, then recycles and improves. The order
 * matters: goods are bought first, the bench is stripped before the line-up is dressed, and spares
 * are taken apart only once dressing is over. HeroData is the shared state, and bag and worn genes
 * are read from it again at each step.
 */
import type { PB_GeneNode } from '#proto';
import { Mod } from '../../../src/core/mod/Mod';
import { HeroCtrl } from '../../../src/core/model/HeroCtrl';
import { HeroData } from '../../../src/core/model/HeroData';
import { Item } from '../../../src/core/model/Item';
import { ShopCtrl } from '../../../src/features/shop/ShopCtrl';
import { ShopData } from '../../../src/features/shop/ShopData';
import type { Habit } from '../Habit';
import { isOpen, type Visit } from '../Visit';
import { lineUp } from './heroes';

const SLOTS = [0, 1, 2, 3, 4];
const GENE_PAGE = 1;

/**
 * Colour multiplies the level, so both count: colour 4 at level 2 gives 4 * 3.5 = 14 and beats
 * colour 5 at level 1 with 5 * 2.5 = 12.5. An empty slot is worth 0, so a gene of positive worth
 * beats it.
 */
const worth = (gene: PB_GeneNode | undefined): number =>
  gene ? Item.GetColor(gene.geneId) * (1.5 + (Item.GetConfig(gene.geneId)?.item_level ?? 0)) : 0;

/**
 * Slots count from 0 here, but the bag is asked with numbers from 1.
 */
const spareFor = (slot: number): PB_GeneNode[] =>
  HeroData.Inst()
    .GetGeneBagList(slot + 1)
    .sort((a, b) => worth(b) - worth(a));

async function dress(visit: Visit, heroId: number): Promise<void> {
  const data = HeroData.Inst();
  const fights = lineUp().includes(heroId);
  // Below the unlock level a hero is passed over entirely.
  if (data.GetHeroLevel(heroId) < (data.GetHeroBaseCfg(heroId)?.dna_unlock ?? 0)) return;
  for (const slot of SLOTS) {
    const worn = data.GEtGeneInfo(data.GetHeroInfo(heroId)?.geneId[slot] ?? 0);
    const [best] = spareFor(slot);
    if (!fights && worn) await visit.do(() => HeroCtrl.Inst().SendHeroGeneRemove(heroId, slot));
    // The comparison is strict, so an equal gene is not swapped in and no request is spent on it.
    if (fights && best && worth(best) > worth(worn))
      await visit.do(() => HeroCtrl.Inst().SendHeroGeneWear(heroId, slot, best.geneIndex));
  }
}

/** The line-up wears the best genes, which are improved with what the worst are taken apart for. */
export const genes: Habit = async (visit) => {
  if (!isOpen(Mod.HeroInfo.Gene)) return;
  const data = HeroData.Inst();
  const goods = ShopData.Inst().GetShopGoldShowList(GENE_PAGE);
  await visit.repeat(
    () => goods.find((row) => Item.GetNum(row.exchange_item_id) >= row.exchange_item_num),
    ({ index }) => ShopCtrl.Inst().SendShopReqBuy(index, 1),
  );
  // Those on the bench go first, so their genes are back in the bag when the line-up chooses.
  // Within the line-up, earlier heroes have first pick.
  const bench = data.HeroList.map(({ heroId }) => heroId).filter((id) => !lineUp().includes(id));
  for (const heroId of [...bench, ...lineUp()]) await dress(visit, heroId);
  // One of each slot is kept for a hero who cannot wear it yet.
  const waste = SLOTS.flatMap((slot) => spareFor(slot).slice(1));
  // The spares were listed after dressing, so genes that were just replaced are among them.
  await visit.each(waste, ({ geneIndex }) => HeroCtrl.Inst().SendHeroGeneDEC(geneIndex));
  await visit.repeat(
    () => data.GetPutOnGeneIndex().find((index) => data.GetGeneUpRed(data.GEtGeneInfo(index)?.geneId ?? 0)),
    (index) => HeroCtrl.Inst().SendHeroGeneUp(index),
  );
};
