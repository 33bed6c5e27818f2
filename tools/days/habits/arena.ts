/*
 * Plays the arena part of a visit through the same controller and data objects that the client
 * uses. Heroes and skills are set before the first match, and rewards and purchases come after the
 * last. Every request goes through the visit, which waits for the answers, so each check of
 * `ArenaData` sees the state after the request before it.
 */
import { arena as table } from '../../../config/arena';
import { range } from '../../../config/row';
import { ArenaReq, MAX_IN_FIGHT_HERO_COUNT, MAX_IN_FIGHT_SKILL_COUNT } from '../../../src/core/enums/Arena';
import { SceneType } from '../../../src/core/enums/Battle';
import { Mod } from '../../../src/core/mod/Mod';
import { HeroData } from '../../../src/core/model/HeroData';
import { ArenaCtrl } from '../../../src/modes/arena/ArenaCtrl';
import { ArenaData, GoodsState, MatchState } from '../../../src/modes/arena/ArenaData';
import type { Habit } from '../Habit';
import { isOpen, type Visit } from '../Visit';
import { bestFirst } from './heroes';

const MATCHES = 3;

async function getReady(visit: Visit): Promise<void> {
  const [ctrl, data] = [ArenaCtrl.Inst(), ArenaData.Inst()];
  const best = bestFirst();
  // Slots without a hero are filled with 0, and `Math.sign` turns the ids into flags: 12, 7, 0
  // become 1, 1, 0.
  const ids = range(0, MAX_IN_FIGHT_HERO_COUNT - 1).map((slot) => best[slot] ?? 0);
  await visit.do(() => ctrl.SendReq(ArenaReq.SetHero, ids, ids.map(Math.sign)));
  // Read only after the heroes are set, since the skills are taken from the line-up now in the
  // data.
  const skills = data.GetSelfHeroNode().flatMap(({ heroId, heroLevel }) => firstSkill(heroId, heroLevel));
  await visit.do(() => ctrl.SendReq(ArenaReq.SetSkill, skills.slice(0, MAX_IN_FIGHT_SKILL_COUNT)));
  if (!data.isQuickFight && data.totalFightCount >= data.unlockQuickFightNum)
    await visit.do(() => ctrl.SendReq(ArenaReq.SetQuickFight, [1]));
}

/**
 * Of "12|15" only 12 is kept; a level without a row gives an empty list.
 */
const firstSkill = (heroId: number, level: number): number[] =>
  (HeroData.Inst().GetHeroLevelCfg(heroId, level)?.skill.split('|', 1) ?? []).map(Number);

/** A few matches with the best heroes, quick ones as soon as these are allowed; then the tiers' rewards and the shop. */
export const arena: Habit = async (visit, fight) => {
  const [ctrl, data] = [ArenaCtrl.Inst(), ArenaData.Inst()];
  if (!isOpen(Mod.Arena.View)) return;
  await getReady(visit);
  for (let matches = 0; matches < MATCHES && data.IsCanMatch() === MatchState.Ready; matches++) {
    await visit.do(() => ctrl.SendReq(ArenaReq.Match));
    // With quick fights on, the request for a match is all that is sent.
    if (!data.isQuickFight) await fight(SceneType.Arena);
  }
  // This list is fixed before the first claim, whereas the shop is searched anew after each
  // purchase, so one row can be bought again while it stays ready.
  const reached = table.rank.filter((row) => data.GetRankRewardState(row) === GoodsState.Ready);
  await visit.each(reached, ({ rank, rank_order }) => ctrl.SendReq(ArenaReq.GetReward, [rank, rank_order]));
  await visit.repeat(
    () => table.shop.find((row) => data.GetShopItemState(row) === GoodsState.Ready),
    ({ seq }) => ctrl.SendReq(ArenaReq.ShopBuy, [seq]),
  );
};
