/*
 * Takes a new player, already past the first battle, from stages to a fifth hero and back into a
 * fight. The hero's attack is read on his screen and compared with the board's, so both must
 * agree.
 */
import { afterAll, expect, test } from 'vitest';
import { HeroId } from '../../config/ids';
import { closeBrowser } from './game';
import { asPlayer } from './Hand';

afterAll(closeBrowser);

test('a new player wins stages, raises a hero, wakes a fifth, lines it up, and fights with both', () =>
  asPlayer('anna', async (hand) => {
    for (let battles = 0; !(await hand.ask('canSummon')); battles++) {
      // Checked before each battle: five may be played, and a sixth fails the test.
      expect(battles).toBeLessThan(5);
      await hand.playBattle();
      await hand.ask('clearHome');
    }

    await hand.tap('MainMenu/List/3', 'HeroView/HeroItem1/BtnItem', 'HeroView/HeroItem1/BtnUpgrade');
    await hand.tap('HeroInfoView/BtnUpgrade', 'HeroLevelUpView/BtnOnGo');
    // Read after the upgrade, so it is the value for level 2.
    const attack = await hand.ask('textOf', 'HeroInfoView/EffectList/1/AttrValue');
    await hand.tap('HeroInfoView/Board/BtnClose');

    const fifth = 'HeroView/List/1/List/0';
    await hand.tap(`${fifth}/BtnItem`, `${fifth}/BtnSummon`, 'HeroActivateView/BtnOnGo');
    await hand.tap(`${fifth}/BtnItem`, `${fifth}/BtnBattle`, 'HeroView/HeroItem4/BtnItem');
    await hand.tap('MainMenu/List/2', 'MainView/BtnStart');

    const board = await hand.ask('heroesOnBoard');
    // Number-like keys come in ascending order, so the heroes' places on the board do not matter.
    expect(Object.keys(board).map(Number)).toEqual([1, 2, 3, HeroId.YingTaoZhaDan]);
    expect(board[HeroId.TouDanShou]).toEqual({ level: 2, attack: Number(attack) });
  }));
