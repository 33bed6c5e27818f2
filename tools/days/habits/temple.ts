/*
 * Plays one visit to the temple: enter, climb, claim, shop. The climb settles one cell per turn
 * and calls relieve before a battle, so that tired heroes are replaced. Rewards and purchases
 * follow even when the climb stops early for want of rested heroes, but not when it throws. All
 * steps read LoseTempleData, which is why entering has to come first.
 */
import { SceneType } from '../../../src/core/enums/Battle';
import { LoseTempleCtrl } from '../../../src/features/temple/LoseTempleCtrl';
import { LoseTempleData, TempleShopKind } from '../../../src/features/temple/LoseTempleData';
import { LostEventType } from '../../../src/features/temple/templeRules';
import { LostCellType } from '../../../src/features/temple/TempleRun';
import { BoxState } from '../../../src/ui/quest/BoxState';
import { isQuestDue } from '../../../src/ui/quest/Quest';
import type { Fight, Habit } from '../Habit';
import { canPay, type Visit } from '../Visit';
import { bestFirst } from './heroes';

/** Battles of one visit. */
const BATTLES = 4;
const REST_ALL = 1;

/** Puts rested heroes in the place of tired ones; false when there are too few. */
async function relieve(visit: Visit): Promise<boolean> {
  const data = LoseTempleData.Inst();
  for (const [slot, heroId] of data.GetInBattleHeros().entries()) {
    if (data.GetHeroEnergy(heroId) > 0) continue;
    // The line-up is read again for each slot, so a hero who was just put in is not chosen for a
    // second one.
    const rested = bestFirst().find((id) => data.GetHeroEnergy(id) > 0 && !data.GetInBattleHeros().includes(id));
    // Replacements made for earlier slots stay in place.
    if (!rested) return false;
    await visit.do(() => LoseTempleCtrl.Inst().SendLoseSetFight(slot, rested));
  }
  return true;
}

async function climb(visit: Visit, fight: Fight): Promise<void> {
  const [ctrl, data] = [LoseTempleCtrl.Inst(), LoseTempleData.Inst()];
  // Cell events that are settled by a single request; a type missing from this table is treated as
  // a battle.
  const events: Partial<Record<number, () => void>> = {
    [LostEventType.Relics]: () => ctrl.SendLoseSelectRemains(0),
    [LostEventType.Bonfire]: () => ctrl.SendLoseSelectBonfire(REST_ALL),
    [LostEventType.Tavern]: () => ctrl.SendLoseSelectPubHero(0),
    [LostEventType.EndBox]: () => ctrl.SendLoseOpenEndBox(),
  };
  // The counter rises only for battles, so moves and other events do not use up the limit: two
  // bonfires and four battles fit into one visit.
  for (let battles = 0; battles < BATTLES && !data.IsMaxStorey();) {
    // Comes before the search for a cell, so that the map being searched is that of the storey now
    // reached.
    await visit.do(() => ctrl.CheckNextStorey());
    const cell = data
      .GetTempleMapCfg()
      .find((one) => data.GetMapCellState(one.line, one.block) === LostCellType.Choosable);
    if (!cell) throw new Error(`No way leads on from line ${data.GetMyLine()} of storey ${data.Storey}`);
    // A BlockPass of 1 means moving on to the chosen cell; otherwise the event of that cell is
    // dealt with.
    const event = data.BlockPass === 1 ? () => ctrl.SendLoseMove(cell.block) : events[cell.event_type];
    if (event) await visit.do(event);
    else if (await relieve(visit)) {
      battles += 1;
      await fight(SceneType.ShenDian, data.GetBattleCfg(cell.event_id)?.barrier_id);
    } else return;
  }
}

/** Climbs on by the first way that is offered, claims the quests, and spends the points. */
export const temple: Habit = async (visit, fight) => {
  const [ctrl, data] = [LoseTempleCtrl.Inst(), LoseTempleData.Inst()];
  await visit.do(() => ctrl.Enter());
  await climb(visit, fight);
  const done = data.GetTask().filter(isQuestDue);
  await visit.each(done, ({ seq }) => ctrl.SendLoseMission(seq));
  // Filtered after the quests are claimed, so boxes that those claims filled are included.
  const boxes = data.GetTaskBox().filter((box) => data.GetBoxState(box) === BoxState.Claimable);
  await visit.each(boxes, ({ seq }) => ctrl.SendLoseMissionReward(seq));
  // Wares are taken in list order while stock and points last, after all claims have been made.
  await visit.repeat(
    () => data.GetWares(TempleShopKind.Temple).find(({ left, price_item }) => left > 0 && canPay(price_item)),
    ({ seq }) => ctrl.SendLoseTempleShopBuy(seq),
  );
};
