/*
 * Plays two game modes in a real browser, each as one long test in which every step builds on the
 * state left by the one before. The tower defence is played with the options in WINDOWS and a
 * fixed date, the arena with the defaults. Buttons are tapped by path, while pots and slots are
 * asked of the page as points. The page also tells which hero stands where, and the tests compare
 * that before and after a drag.
 */
import { afterAll, expect, test } from 'vitest';
import { Mod } from '../../src/core/mod/Mod';
import { closeBrowser } from './game';
import { asVeteran, WINDOWS } from './Hand';

afterAll(closeBrowser);

const DEFENCE_DAY = '2027-03-15 12:00';

test('a player places and swaps heroes, and holds all yards of the tower defence', () =>
  asVeteran(
    async (hand) => {
      await hand.ask('growHeroes', 12);
      await hand.enter(Mod.MainActCollect.activity);
      await hand.enter(Mod.ActivityCombat.Defense);
      await hand.tap('DefenseHomeView/StartBtn');
      await hand.tap('BattleDefView/HeroBtn', 'BattleDefView/List/0', 'BattleDefView/List/0');
      const second = () => hand.ask('heroInPot', 10);
      const [first, before] = [await hand.ask('heroInPot', 9), await second()];
      // If pot 10 were empty, both this value and the one read during the drag would be undefined,
      // and the next check would prove nothing.
      expect(before).toBeDefined();
      // A mouse that rests on its way still holds the hero.
      expect(await hand.dragSlowly(await hand.ask('potAt', 9), await hand.ask('potAt', 10), second)).toBe(before);
      await hand.awaits(second, first);

      // The answer is undefined once the finish view is open, and that ends the loop. A point is
      // an object and so truthy, even at 0, 0.
      for (let next; (next = await hand.ask('nextInDefence'));) await hand.move(next);
      expect(await hand.ask('isWon')).toBe(true);
      await hand.tap('BattleFinishView/ContinueBtn');
    },
    DEFENCE_DAY,
    WINDOWS,
  ));

test('a finger sets a line-up and its skills, finds a match, and sees the points change after the fight', () =>
  asVeteran(async (hand) => {
    const [heroes, skills] = ['ArenaReadyView/HeroPage', 'ArenaReadyView/SkillPage'];
    await hand.tap('MainMenu/List/4', 'ActivityCombatView/ArenaItem', 'ArenaMainView/ArrayBtn');
    await hand.tap(`${heroes}/List/0`, `${heroes}/UpBtn`);
    // Slots count from 0, so 17 is the last of the 18 that savedLineUp tells below.
    expect(await hand.ask('heroInSlot', 17)).toBeGreaterThan(0);
    const first = await hand.ask('heroInSlot', 0);
    await hand.move(await hand.ask('slotAt', 0), await hand.ask('slotAt', 2));
    await hand.awaits(() => hand.ask('heroInSlot', 2), first);
    await hand.tap(`${heroes}/OkBtn`, 'ArenaReadyView/TabList/1');
    // One skill from each of the first two cells gives the 2 in the saved line-up.
    await hand.tap(...[0, 1].map((cell) => `${skills}/GourpList/0/List/${cell}/CtrlBtn1`), `${skills}/OkBtn`);
    expect(await hand.ask('savedLineUp')).toEqual([18, 2]);

    await hand.tap('ArenaReadyView/CloseBtn', 'ArenaMainView/MatchBtn');
    // The smaller of both halves' kills counts, so each side must have at least 11.
    expect(Math.min(...(await hand.ask('watchArena')))).toBeGreaterThan(10);
    // Either outcome is accepted, but it decides which change of points is expected below.
    const won = await hand.ask('isWon');
    await hand.tap('BattleFinishView/ContinueBtn');
    await hand.sees('ArenaRankChange/Points');
    expect(await hand.ask('textOf', 'ArenaRankChange/Points')).toContain(won ? '+30' : '-6');
    await hand.tap('ArenaRankChange/OkBtn', 'ArenaMainView/ReportBtn');
    await hand.sees('ArenaReportView/List/0');
  }));
