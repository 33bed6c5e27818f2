import { expect, test } from 'vitest';
import { RoleData } from '../../src/core/model/RoleData';
import { matrix } from '../../src/engine/geometry';
import { Chance } from '../../src/engine/Random';
import { RoleLevelUpView } from '../../src/ui/reward/RoleLevelUpView';
import { playing } from '../support/playing';

/** Every node of a party for a new level, as it stands after some seconds. */
async function partyAfter(seconds: number): Promise<unknown[]> {
  const game = await playing();
  RoleData.Inst().InfoRoleInfo.level = 9;
  // What the view loads takes as long as the disk does; the second time, all of it is there.
  await game.open(RoleLevelUpView, { level: 5 });
  await game.wait(5);
  game.views.CloseView(RoleLevelUpView);
  await game.wait(5);
  Chance.I.looks.seed(7);
  const { view } = await game.open(RoleLevelUpView, { level: 5 });
  await game.wait(seconds);
  const found: unknown[] = [];
  view.node.walk((node) => found.push([node.name, node.activeInScene, node.alpha, { ...node.worldMatrix(matrix()) }]));
  return found;
}

test('a scene goes the same way each time, without a screen', async () => {
  const [first, again, later] = [await partyAfter(1.3), await partyAfter(1.3), await partyAfter(1.35)];
  expect(first.length).toBeGreaterThan(50);
  expect(again).toEqual(first);
  expect(later).not.toEqual(first);
});
