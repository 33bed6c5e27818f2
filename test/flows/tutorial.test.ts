import { expect, test } from 'vitest';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { RoleData } from '../../src/core/model/RoleData';
import { Input } from '../../src/engine/Input';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import type { Client } from '../support/client';
import { watchFinger } from '../support/finger';
import { isHome, pressOn } from '../support/loginPlayer';
import { opening } from '../support/opening';

const info = () => BattleData.Inst().battleInfo;
const teaches = (game: Client): boolean => game.views.IsOpened('BattleGuideView');

/** Logs in, and waits for what the player sees then. */
async function arrive(game: Client): Promise<'tutorial' | 'home'> {
  for (let tries = 0; tries < 400; tries++) {
    if (teaches(game)) return 'tutorial';
    if (isHome(game)) return 'home';
    if (!BattleData.Inst().IsGuide()) await pressOn(game, 'anna');
    await game.wait(0.1);
  }
  throw new Error(`Nothing to play; open are ${[...game.views._opens].join(', ')}`);
}

/** Does what the finger shows and nothing else, up to a step of the tutorial, or to its end. */
async function follow(game: Client, last = Infinity): Promise<void> {
  for (let tries = 0; teaches(game) && BattleData.Inst().guideStepIndex < last; tries++) {
    if (tries > 200) throw new Error(`Step ${BattleData.Inst().guideStepIndex} never ends`);
    const shown = await watchFinger((seconds) => game.wait(seconds));
    if (!shown) {
      await game.wait(0.1);
      continue;
    }
    const { from, to } = shown;
    Input.I.push('touchStart', 1, from.x, from.y);
    await game.wait(0.05);
    Input.I.push('touchMove', 1, to.x, to.y);
    await game.wait(0.05);
    Input.I.push('touchEnd', 1, to.x, to.y);
    await game.wait(0.05);
  }
}

test('who only follows the finger learns to merge, choose and fight', async () => {
  const game = opening({ tutorial: true });
  expect(await arrive(game)).toBe('tutorial');
  await follow(game);
  expect(info().comp_hero_num).toBeGreaterThanOrEqual(4);
  expect(info().skillListMap.size).toBe(1);
  expect(RoleData.Inst().IsGuide()).toBe(false);
  // From here on the battle is like any other.
  await game.until(() => info().GetBattleState() === BattleState.Figth, 'the fight begins');
  console.log(JSON.stringify(info().guideHeroPool?.map((c) => c.length)));
  expect(BattleData.Inst().IsGuide()).toBe(false);
});

test('whoever leaves begins anew, until an entry is taken', async () => {
  const game = opening({ tutorial: true });
  for (const step of [0, 1, 2, 3, 4, 5]) {
    expect(await arrive(game), `step ${step}`).toBe('tutorial');
    await follow(game, step);
    LoginCtrl.Inst().OnLougout();
    expect(BattleCtrl.Inst().IsBattle()).toBe(false);
  }
  await arrive(game);
  await follow(game, 6);
  LoginCtrl.Inst().OnLougout();
  expect(await arrive(game)).toBe('home');
});
