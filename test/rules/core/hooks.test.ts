/*
 * Logs in once and checks that the hook objects, through which one part calls another, no longer
 * hold their idle default functions. A hook that nobody filled is told by class and name.
 */
import { expect, test } from 'vitest';
import { BattleOutside } from '../../../src/battle/state/outside';
import { HostHooks } from '../../../src/core/host/HostHooks';
import { Arrival } from '../../../src/core/login/Arrival';
import { Views } from '../../../src/core/mod/Views';
import { Outside } from '../../../src/core/model/Outside';
import { RoleData } from '../../../src/core/model/RoleData';
import { logIn } from '../../support/logIn';
import { opening } from '../../support/opening';

/** Their own functions are the real ones; only tests put others there. */
const COMPLETE: readonly string[] = ['HostHooks.Restart'];

test('after the start, every hook has been filled by its owner', async () => {
  await logIn(opening(), 'anna');
  const unfilled = [Outside, BattleOutside, Arrival, HostHooks, Views].flatMap((hooks) => {
    const filled: object = hooks.Inst<object>();
    return Object.entries(new hooks())
      .filter(([name, idle]) => String(Reflect.get(filled, name)) === String(idle))
      .map(([name]) => `${hooks.name}.${name}`);
  });
  expect(unfilled.filter((name) => !COMPLETE.includes(name))).toEqual([]);
  // Proves that the login really went through, since the account name has reached the role's
  // report fields.
  expect(RoleData.Inst().reportFields()[0]).toContain('anna');
});
