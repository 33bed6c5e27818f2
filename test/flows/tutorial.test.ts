/*
 * Plays the first battle from the login on, mostly by doing what the pointing finger shows. A
 * helper logs in and reports whether the player landed in the tutorial or at home, and another
 * follows the finger to a given step or to the end of the lessons. Around these two the tests
 * leave at different steps, touch the wrong places, log out while loading and resize the stage.
 * BattleData and the controllers are shared singletons, so each state is read after the step that
 * brings it about.
 */
import { expect, test, vi } from 'vitest';
import { PieceLook } from '../../src/battle/board/PieceLook';
import { CELL_WIDTH } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { RoleData } from '../../src/core/model/RoleData';
import { Input } from '../../src/engine/Input';
import { Stage } from '../../src/engine/Stage';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import { BattleRun, playOut } from '../../tools/play/BattleRun';
import { followFinger, look } from '../../tools/play/finger';
import type { Client } from '../support/client';
import { isHome, pressOn } from '../support/logIn';
import { opening } from '../support/opening';

const info = () => BattleData.Inst().battleInfo;
const teaches = (game: Client): boolean => game.views.IsOpened('BattleGuideView');

/** Logs in, and waits for what the player sees then. */
async function arrive(game: Client): Promise<'tutorial' | 'home'> {
  // With 0.1 seconds a round, the attempts last at least 40 seconds before the error names the
  // open windows.
  for (let tries = 0; tries < 400; tries++) {
    if (teaches(game)) return 'tutorial';
    if (isHome(game)) return 'home';
    // Once the guided battle is chosen, the login is left alone and the loop only waits for the
    // lessons to open.
    if (!BattleData.Inst().IsGuide()) await pressOn(game, 'anna');
    await game.wait(0.1);
  }
  throw new Error(`Nothing to play; open are ${[...game.views._opens].join(', ')}`);
}

const follow = (game: Client, last?: number): Promise<void> => followFinger((seconds) => game.wait(seconds), last);

test('who only follows the finger learns to merge, choose and fight, and wins the first battle', async () => {
  const game = opening({ tutorial: true });
  expect(await arrive(game)).toBe('tutorial');
  expect(look(), 'the board is seen alone at first').toBeUndefined();
  // The spy only records; pieces still join as usual.
  const join = vi.spyOn(PieceLook.prototype, 'Join');
  await follow(game);
  // Distances are counted in cells, without sign and in order: one cell to the left is first [1,
  // 0] and then [0, 1], the same as one cell up.
  const cells = join.mock.calls.map((way) => way.map((part) => Math.abs(part) / CELL_WIDTH).sort());
  // Each piece vanishes into one of its own line.
  expect(cells.length).toBeGreaterThanOrEqual(8);
  for (const way of cells)
    expect([
      [0, 1],
      [0, 2],
    ]).toContainEqual(way);
  // The last tap is on the button for the speed; a second one would take it back.
  expect(info().globalTimeScaleShow).toBe(2);
  expect(info().comp_hero_num).toBeGreaterThanOrEqual(4);
  expect(info().skillListMap.size).toBe(1);
  expect(RoleData.Inst().IsGuide()).toBe(false);
  // From here on the battle is like any other.
  const run = new BattleRun({ begin: () => {} });
  await playOut(run);
  expect(run.won).toBe(true);
});

test('whoever leaves begins anew, until an entry is taken', async () => {
  const game = opening({ tutorial: true });
  // Each round leaves one step later than the one before, and the next login has to lead into the
  // tutorial again.
  for (const step of [0, 1, 2, 3, 4, 5]) {
    expect(await arrive(game), `step ${step}`).toBe('tutorial');
    await follow(game, step);
    LoginCtrl.Inst().OnLougout();
    expect(BattleCtrl.Inst().IsBattle()).toBe(false);
  }
  await arrive(game);
  // Step 6 takes the entry. From then on a login leads home.
  await follow(game, 6);
  LoginCtrl.Inst().OnLougout();
  expect(await arrive(game)).toBe('home');
});

test('a second tap on the way in disturbs nothing, nor does a logout while the battle loads', async () => {
  const game = opening({ tutorial: true });
  const tapIn = async (): Promise<void> => {
    for (; !game.views.IsOpened('LoginView') || !game.see('play').visible; await game.wait(0.1))
      await pressOn(game, 'anna');
    // After a battle it is still dark.
    await game.wait(0.7);
    const { x, y } = game.see('play').toWorld(20, 20);
    // tapAt measures y from the opposite edge to toWorld and Input, hence the subtraction from the
    // height.
    await game.tapAt(x, Stage.I.height - y);
    // A second finger goes down before the battle is chosen and is lifted only afterwards, so this
    // tap spans the change of windows.
    Input.I.push('touchStart', 1, x, y);
    await game.until(() => BattleData.Inst().IsGuide(), 'the battle is chosen');
    Input.I.push('touchEnd', 1, x, y);
  };
  await tapIn();
  await game.wait(0.2);
  // The logout comes 0.2 seconds after the battle was chosen, while it is still loading. The
  // second entry is then left to run through.
  LoginCtrl.Inst().OnLougout();
  await tapIn();
  await game.until(() => teaches(game), 'the tutorial begins');
  await game.wait(2);
  // An interrupted start must not leave the waiting window behind.
  expect(game.views.IsOpen('WaitView')).toBe(false);
});

test('whatever else is touched, the finger leads on', async () => {
  const game = opening({ tutorial: true });
  await arrive(game);
  // Then a tap may well be the right one.
  for (let step = 1; step < 6; step++) {
    for (let y = 30; y < 1600; y += 97) {
      for (let x = 40; x < 800; x += 120) {
        // A touch is a tap, or a drag of 120 to the right or either way along y. As x is a
        // multiple of 4, a row keeps one gesture and each step shifts it: x = 40, y = 30 and step
        // 1 give 71 % 4 = 3, a drag by -120.
        const [across, along] =
          [
            [0, 0],
            [120, 0],
            [0, 120],
            [0, -120],
          ][(x + y + step) % 4] ?? [];
        Input.I.push('touchStart', 1, x, y);
        Input.I.push('touchMove', 1, x + (across ?? 0), y + (along ?? 0));
        Input.I.push('touchEnd', 1, x + (across ?? 0), y + (along ?? 0));
        await game.wait(0.02);
      }
    }
    // After all the stray touches the finger must still lead through this step.
    await follow(game, step);
  }
  await follow(game);
  expect(info().skillListMap.size).toBe(1);
  await game.until(() => info().GetBattleState() === BattleState.Figth, 'the fight begins');
});

test('left in its fight, the first battle goes on without lessons', async () => {
  const game = opening({ tutorial: true });
  await arrive(game);
  await follow(game);
  await game.until(() => info().GetBattleState() === BattleState.Figth, 'the fight begins');
  LoginCtrl.Inst().OnLougout();
  expect(await arrive(game)).toBe('home');
  // The battle that was left is offered again, and confirming takes it up.
  await game.until(() => game.views.IsOpened('DialogTipsView'), 'the player is asked');
  await game.tap('BtnConfirm');
  const run = new BattleRun({ begin: () => {} });
  await playOut(run);
  expect(run.won).toBe(true);
  expect(teaches(game)).toBe(false);
});

test('the finger points at the right place on a screen that changes its shape', async () => {
  const game = opening({ tutorial: true });
  await arrive(game);
  // The position in the list is the step, and the width is set after it: the stage becomes 1200
  // wide after step 0 and 800 after step 1.
  for (const [step, width] of [1200, 800, 900, 1000, 800, 1200, 800].entries()) {
    await follow(game, step);
    // The change comes three seconds after the step, and the next round has to find its target on
    // the new shape.
    await game.wait(3);
    Stage.I.resize(width, 1600);
  }
  await follow(game);
  await game.until(() => info().GetBattleState() === BattleState.Figth, 'the fight begins');
});
