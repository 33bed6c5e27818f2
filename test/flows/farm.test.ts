/*
 * Plays the farm view through drags, taps and page turns, and reads the outcome from the nodes,
 * buttons and lists that the player would see.
 */
import { expect, test } from 'vitest';
import { Mod } from '../../src/core/mod/Mod';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { playing } from '../support/playing';

test('a tool that is dropped on a pot shows its effect and keeps its place; the pages end with the pots', async () => {
  const game = await playing();
  game.views.OpenViewByKey(Mod.Farm.View);
  await game.until(() => game.views.IsOpened('FarmView'), 'the farm opens');
  // Checks after each drop that the kettle's centre is back where the drag began, so a hit and a
  // miss are held to the same rule.
  const drop = async (target: UiObject, dx: number): Promise<void> => {
    const tool = game.see('BtnKettle');
    const from = tool.toWorld(tool.width / 2, tool.height / 2);
    const to = target.toWorld(target.width / 2 + dx, target.height / 2);
    await game.drag(from, to);
    expect(tool.toWorld(tool.width / 2, tool.height / 2)).toEqual(from);
  };
  const pot = game.see('ShowList/1/List/2');
  const effects = (): number => game.see('ShowList/1/List/2/SpineShow').node.children.length;
  // A drop 78 to the side of the centre is a miss and adds no effect node; the dead-centre drop
  // adds one.
  await drop(pot, 78);
  expect(effects()).toBe(0);
  await drop(pot, 0);
  expect(effects()).toBe(1);

  expect(game.see('BtnArrows1').visible).toBe(false);
  await game.tap('BtnArrows2');
  await game.tap('BtnArrows2');
  expect(game.see('BtnArrows2').visible).toBe(false);
  expect([0, 1, 2].map((row) => game.see(`ShowList/${row}/List`, UiList).numItems)).toEqual([4, 2, 0]);
});
