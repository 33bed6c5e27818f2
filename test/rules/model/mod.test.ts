/*
 * Checks how a module key leads to a screen. ParseKey() turns a tab key into the key of the screen
 * that holds it, GetView() names that screen, and TabMod() tells which group a key belongs to.
 */
import { expect, test } from 'vitest';
import { Mod } from '../../../src/core/mod/Mod';
import { ModManger } from '../../../src/core/mod/ModManger';

test('a key opens its own screen, a tab key the screen that holds the tab', () => {
  const manager = ModManger.Inst();
  const screen = (key: number) => manager.GetView(manager.ParseKey(key).key);

  expect(screen(Mod.Mail.Normal)).toBe('MailView');
  expect(screen(Mod.ActivityCombat.Defense)).toBe('DefenseHomeView');
  expect(screen(Mod.Shop.SaleGift)).toBe('ShopView');
  expect(screen(Mod.Fish.Card)).toBe('FishView');
  // A known key without a screen and an unknown key both give undefined, so callers have to expect
  // that.
  expect(screen(Mod.HeroInfo.View)).toBeUndefined();
  expect(screen(424242)).toBeUndefined();
  // The original tab key is kept in param_t, from which the screen can tell which tab was asked
  // for.
  expect(manager.ParseKey(Mod.Shop.SaleGift).param_t.modkey).toBe(Mod.Shop.SaleGift);
});

test('a key that two groups list belongs to the one that is its own screen', () => {
  expect(ModManger.TabMod(Mod.ActivityCombat.EverydayFB)).toBe(Mod.Main);
  expect(ModManger.TabMod(Mod.ActivityCombat.Zombie)).toBe(Mod.ZombieGoGoGo);
  expect(ModManger.TabMod(Mod.MainOther.Mail)).toBe(Mod.Mail);
  expect(ModManger.TabMod(Mod.MainOther.Setting)).toBe(Mod.MainOther);
  expect(ModManger.TabMod(Mod.Fish.Bread)).toBe(Mod.Fish);
  expect(ModManger.TabMod(424242)).toBeUndefined();
});
