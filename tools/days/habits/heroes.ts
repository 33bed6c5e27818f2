import type { PB_HeroNode } from '#proto';
import { ItemId } from '../../../config/ids';
import type { ItemNum } from '../../../config/row';
import { HeroReqType } from '../../../src/core/enums/Heroes';
import { HeroCtrl } from '../../../src/core/model/HeroCtrl';
import { HeroData } from '../../../src/core/model/HeroData';
import { allHeroRows } from '../../../src/core/model/heroRows';
import { Item } from '../../../src/core/model/Item';
import type { Habit } from '../Habit';
import { canPay } from '../Visit';

const LINE_UP = 4;
/** Heroes on the bench get only the gold beyond so many times their price. */
const BENCH_RESERVE = 6;

/** In levels: a finer colour is worth one, and so is a step of a weapon. */
function worth({ heroId, heroLevel, horcruxesSteps }: PB_HeroNode): number {
  return heroLevel + (HeroData.Inst().GetHeroBaseCfg(heroId)?.hero_color ?? 0) + horcruxesSteps;
}

/** All heroes, the best first; among equals, those who fight already. */
export function bestFirst(): number[] {
  const data = HeroData.Inst();
  const fights = ({ heroId }: PB_HeroNode): number => Number(data.GetInBattleHeros().includes(heroId));
  return [...data.HeroList].sort((a, b) => worth(b) - worth(a) || fights(b) - fights(a)).map(({ heroId }) => heroId);
}

export const lineUp = (): readonly number[] => HeroData.Inst().GetInBattleHeros();

/** What the next level costs, or waking the hero; undefined at the last level. */
export function priceOf(heroId: number): readonly ItemNum[] | undefined {
  const data = HeroData.Inst();
  if (data.IsHeroLevelMax(heroId)) return undefined;
  const gold = data.GetHeroLevelCfg(heroId, data.GetHeroLevel(heroId))?.upgrade ?? [];
  return data.GetHeroLevel(heroId) > 0 ? [...gold, ...data.GetDebrisConsume(heroId)] : data.GetDebrisConsume(heroId);
}

export const goldOf = (price: readonly ItemNum[]): number =>
  price.find(({ item_id }) => item_id === ItemId.Gold)?.num ?? 0;

function nextToRaise(): number | undefined {
  const due = allHeroRows()
    .map(({ hero_id }) => ({ id: hero_id, price: priceOf(hero_id) }))
    .flatMap(({ id, price }) => (price && canPay(price) ? { id, gold: goldOf(price) } : []))
    .sort((a, b) => a.gold - b.gold);
  const spare = Item.GetNum(ItemId.Gold) / BENCH_RESERVE;
  return (due.find(({ id }) => lineUp().includes(id)) ?? due.find(({ gold }) => gold <= spare))?.id;
}

/** Wakes and raises heroes, the line-up first, and lets the best four fight. */
export const heroes: Habit = async (visit) => {
  const ctrl = HeroCtrl.Inst();
  await visit.repeat(nextToRaise, (id) => ctrl.SendHeroReq(HeroReqType.HERO_UP, [id]));
  const best = bestFirst().slice(0, LINE_UP);
  await visit.repeat(
    () => best.find((id) => !lineUp().includes(id)),
    (id) => ctrl.SendHeroReq(HeroReqType.HERO_BATTLE, [id, lineUp().findIndex((one) => !best.includes(one))]),
  );
};
