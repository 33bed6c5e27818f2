/*
 * Compares the late-game role with the tables of client and server: functions open, heroes owned,
 * and no popup left from unlocking them. The second test logs in under the same name without the
 * development settings and must find a role at level 1.
 */
import { expect, test } from 'vitest';
import { VETERAN } from '../../server/features/lateGame';
import { tables } from '../../server/role/tables';
import { Cfg } from '../../src/core/config/Cfg';
import { CommonId } from '../../src/core/enums/Items';
import { FunOpen } from '../../src/core/mod/FunOpen';
import { Item } from '../../src/core/model/Item';
import { OwnedHeroes } from '../../src/core/model/OwnedHeroes';
import { RoleData } from '../../src/core/model/RoleData';
import { logIn } from '../support/logIn';
import { opening } from '../support/opening';
import { playingLate } from '../support/playing';

test('the late-game role has everything open, and is told of none of it by a popup', async () => {
  const game = await playingLate();
  await game.open('MainMenu');
  await game.wait(1);
  const rows = Cfg.CfgFunOpen?.funopen ?? [];
  // Keeps the rows that are still closed, so a failure lists them instead of giving a mere number.
  expect(rows.filter((row) => !FunOpen.Inst().GetFunIsOpen(row.client_id).is_open)).toEqual([]);
  expect(OwnedHeroes.Inst().heroes.length).toBe(tables.heroes.length);
  expect(Item.GetNum(CommonId.Diamond)).toBeGreaterThan(10_000);
  // Looked at a second after the menu opened, which leaves queued popups time to appear.
  expect(
    (['RewardGetView', 'FunUnlockView', 'RoleLevelUpView'] as const).filter((name) => game.views.IsOpen(name)),
  ).toEqual([]);
});

test('without the development settings, the name gives nothing', async () => {
  await logIn(opening(), VETERAN);
  expect(RoleData.Inst().InfoRoleLevel).toBe(1);
});
