/*
 * Shows the reward notice with different numbers and kinds of items, the level-up window and the
 * small chest list. Helpers build the item records and `rewards` opens the notice and waits for
 * it. Genes are also put into the player's bag while their records are made, which happens before
 * the notice opens.
 */
import { PB_GeneNode, PB_SCGeneInfo } from '#proto';
import { Cfg } from '../../src/core/config/Cfg';
import { HeroData } from '../../src/core/model/HeroData';
import type { ItemRecord } from '../../src/core/model/Item';
import { RoleData } from '../../src/core/model/RoleData';
import { MainTaskRewardView } from '../../src/ui/reward/MainTaskRewardView';
import { RewardGetView } from '../../src/ui/reward/RewardGetView';
import { RoleLevelUpView } from '../../src/ui/reward/RoleLevelUpView';
import { open, wait } from '../../tools/look/views';

const THINGS = [40000, 40001, 40002, 40004, 40165];

/**
 * The ids repeat after five and so do the amounts: 7, 84, 1008, 12,096 and 145,152. This gives
 * numbers of very different widths.
 */
const things = (count: number): ItemRecord[] =>
  Array.from({ length: count }, (_, i) => ({ itemId: THINGS[i % THINGS.length] ?? 0, num: 7 * 12 ** (i % 5) }));

/** As many genes as asked for come into the bag and into the notice. */
function genes(count: number): ItemRecord[] {
  const ids = Object.keys(Cfg.CfgEene ?? {}).map(Number);
  return Array.from({ length: count }, (_, i) => {
    // Steps of 37 spread the picks: with 100 ids they are at 0, 37, 74 and 11. With no ids the
    // lookup finds nothing and the id is 0.
    const geneId = ids[(i * 37) % ids.length] ?? 0;
    // The index differs for each gene of one call, but a second call starts again from 100.
    const geneList = [PB_GeneNode.create({ geneIndex: 100 + i, geneId, randAttr: 1 + (i % 5) })];
    HeroData.Inst().setHeroGeneInfoResult(PB_SCGeneInfo.create({ sendType: 1, geneList }));
    return { itemId: geneId, num: 1 };
  });
}

const piece = (): ItemRecord => ({ itemId: Cfg.CfgHorcruxes?.horcruxes_unlock[0]?.zs_debris_id ?? 0, num: 10 });
const heroPiece = (): ItemRecord => ({ itemId: Cfg.CfgHero?.hero_jihuo[3]?.jihuo[0]?.item_id ?? 0, num: 30 });

async function rewards(...reward_data: ItemRecord[]): Promise<void> {
  await open(RewardGetView, { reward_data });
  // The wait grows with the list: three rewards take 1.45 seconds and twenty take 4.
  await wait(0.15 * reward_data.length + 1);
}

export const few = () => rewards(...things(2), heroPiece());
export const half = async () => {
  // Opened without the wait in `rewards`, so the picture comes while the notice is still filling.
  await open(RewardGetView, { reward_data: things(8) });
};
export const many = () => rewards(...things(11), ...genes(3), piece());
export const genesOnly = () => rewards(...genes(5));
export const twenty = () => rewards(...things(20));

/**
 * Returns a scene instead of playing it. Without a second argument the old level is one below: 5
 * is reached from 4, while 38 is reached from 30.
 */
const levelUpTo =
  (level: number, from = level - 1) =>
  async () => {
    const role = RoleData.Inst().InfoRoleInfo;
    role.level = level;
    await open(RoleLevelUpView, { level: from });
    await wait(2.4);
  };
export const levelUp = levelUpTo(5);
export const levelsUp = levelUpTo(38, 30);

export const chest = async () => {
  const reward = { item_id: 40001, num: 50 };
  await open(MainTaskRewardView, { x: 90, y: 500, rewards: [reward] });
};
export const chestOfTwo = () =>
  open(MainTaskRewardView, {
    x: 420,
    y: 800,
    rewards: [
      { item_id: 40001, num: 50 },
      { item_id: 40000, num: 2000 },
    ],
  });
