import { expect, test } from 'vitest';
import { RoleData } from '../../src/core/model/RoleData';
import { UiInput } from '../../src/uikit/UiInput';
import type { Client } from '../support/client';
import { opening } from '../support/opening';

/** Types a name and taps twice. */
async function enter(game: Client, name: string): Promise<void> {
  await game.until(() => game.views.IsOpened('LoginView'), 'the login screen opens');
  game.see('accountInput', UiInput).type(name);
  await game.tap('ButtonLogin');
  await game.until(() => game.see('play').visible, 'the account is verified');
  await game.tap('play');
  await game.until(() => !game.views.IsOpen('LoginView'), 'the player is in');
}

test('type a name and tap twice: the player is in', async () => {
  const game = opening();
  await enter(game, 'anna');
  expect(game.views.IsOpened('MainMenu')).toBe(true);
  expect(RoleData.Inst().InfoRoleLevel).toBe(1);
});
