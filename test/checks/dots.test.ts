/*
 * Plays a late game through a very busy day and checks that each red dot registered on the way has
 * had a count above zero at some time. Two spies record the registering and the counting, and the
 * keys of the one are held against those of the other.
 */
import { expect, test, vi } from 'vitest';
import { Mod } from '../../src/core/mod/Mod';
import { RemindCtrl } from '../../src/core/remind/RemindCtrl';
import { RemindRegister } from '../../src/core/remind/RemindRegister';
import { SettingUsertServeData } from '../../src/features/userServe/SettingUsertServeData';
import { skip } from '../support/adventurer';
import { hours } from '../support/client';
import { command } from '../support/command';
import { playingLate } from '../support/playing';
import { serverFor } from '../support/serverFor';
import { atHome } from '../support/tester';
import { busy } from './busy';

const AT = '2027-03-01 12:00';

/**
 * Turns a key back into its path in `Mod` for the failure message. A key with two names gives
 * both, joined by " = ".
 */
function nameOf(key: number): string {
  const names = Object.entries(Mod).flatMap(([group, keys]) =>
    Object.entries(keys).flatMap(([name, one]) => (one === key ? `${group}.${name}` : [])),
  );
  return names.join(' = ');
}

test('every red dot that is registered can light', async () => {
  // The spies have to be in place before the game starts, or what is registered during the start
  // would be missed.
  const registered = vi.spyOn(RemindRegister, 'Create');
  const counted = vi.spyOn(RemindCtrl.prototype, 'setCount');
  const game = await playingLate({ at: AT, server: serverFor(AT, undefined, true, false, [busy]).handle });
  await skip(game, hours(24));
  command('busy');
  await game.closeRewards();
  await atHome(game);
  // Only a host has a customer service.
  SettingUsertServeData.Inst().SetRedNumKf(1);

  const keys = new Set(registered.mock.calls.map(([key]) => key));
  // One count above zero is enough, even if the dot goes out again later.
  const lit = counted.mock.calls.flatMap(([key, count]) => (count > 0 ? key : []));
  // Without this the last check would also pass if hardly any dot had been registered.
  expect(keys.size).toBeGreaterThanOrEqual(40);
  expect([...keys].filter((key) => !lit.includes(key)).map(nameOf)).toEqual([]);
});
