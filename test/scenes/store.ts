/*
 * Plays battles up to a moment worth a picture. Each scene hands playUntil a fixed setup of stage,
 * seed, level and heroes, together with a condition on the live battle state that says when the
 * moment has come.
 */
import { HeroId } from '../../config/ids';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { info, playUntil, zombies } from '../support/moments';

// The battles in the pictures of the README.

export const lateGame = true;

const { TouDanShou, BingShuang, ErMo, YingTaoZhaDan, HuiMieGu, CaiSen, BingDongGu, GongChengShi } = HeroId;
/**
 * A function and not a constant, since the state has to be read anew at each check.
 */
const isFight = () => info().battleState === BattleState.Figth;

export const storeBoard = () =>
  playUntil(
    { stage: 4, seed: 2, level: 3, heroes: [TouDanShou, BingShuang, YingTaoZhaDan, HuiMieGu] },
    () => !isFight() && info().roundProgerss === 6,
    3.2,
  );

export const storeFight = () =>
  playUntil(
    { stage: 7, seed: 3, level: 1, heroes: [TouDanShou, ErMo, BingDongGu, GongChengShi] },
    () => info().roundProgerss === 5 && zombies().length > 6 && zombies().some(({ node }) => node.worldY < 860),
  );

export const storeBoss = () =>
  playUntil({ stage: 5, seed: 1, level: 1, heroes: [TouDanShou, ErMo, BingShuang, CaiSen] }, () =>
    zombies().some(({ data, node }) => data.monster_type === 2 && node.worldY < 980),
  );

/**
 * Waits for an offer with three different heroes: an entry counts if its hero_id is above 0 and it
 * is the first with that id. Ids 4, 4, 9 count as two, and so do 4, 9, 0.
 */
export const storeOffer = () =>
  playUntil(
    { stage: 5, seed: 4, level: 6, heroes: [YingTaoZhaDan, HuiMieGu, CaiSen, GongChengShi] },
    () =>
      (info().skillSelectList ?? []).filter(
        (entry, at, all) => entry.hero_id > 0 && all.findIndex((one) => one.hero_id === entry.hero_id) === at,
      ).length === 3,
    1,
  );
