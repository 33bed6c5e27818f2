/*
 * Plays random moves on a real board and checks after each that it is whole. The seed drives both
 * the board and the player, so a failing move can be played again. Drags, a second finger and the
 * player's entries overlap on purpose; `settle` then lets the board come to rest before it is
 * looked at.
 */
import { expect, test } from 'vitest';
import type { BattleBoard } from '../../../../src/battle/board/BattleBoard';
import { Input } from '../../../../src/engine/Input';
import { Random } from '../../../../src/engine/Random';
import { Time } from '../../../../src/engine/Time';
import { ground } from './ground';

/** What the player's entries do to the board, whatever it is doing at that moment. */
const ENTRIES: ((board: BattleBoard) => void)[] = [
  (board) => board.HeroUpRandom(3),
  (board) => board.HeroUpById(2, 0),
  (board) =>
    board
      .all()
      .slice(7, 9)
      .forEach((hero) => board.HeroChange(hero, 3)),
  (board) => board.SwapAllHero(),
  (board) => board.AddPreBox(1),
];

test.each([1, 2, 3])(
  'whatever is done to it, the board is whole again after each move (%i)',
  (seed) => {
    const { board, settle, drag, drawn, data } = ground(seed);
    const player = new Random(seed);
    const side = (): number => player.whole(-150, 150);
    data.battleInfo.skillAttri.isCanXieJiao = seed === 2;
    board.MendMapCell();
    settle();
    for (let move = 0; move < 350; move++) {
      // Refilled before each move, or the steps would run out and later drags would do nothing.
      data.battleInfo.SetStepNum(9);
      // A second finger lies on another piece.
      const other = board.scene.battleBG.GetWorldPos(player.whole(0, 5), player.whole(0, 5));
      if (seed === 3) Input.I.push('touchStart', 2, other.x, other.y);
      drag(player.whole(0, 5), player.whole(0, 5), side(), side(), player.whole(0, 9) === 0 ? 1.5 : 0.02);
      // Stops at a random moment, so that the entry below may strike while pieces are still
      // moving.
      Time.I.run(player.next());
      Input.I.push('touchEnd', 2, other.x + side(), other.y + side());
      if (player.whole(0, 3) === 0) {
        ENTRIES[player.whole(0, ENTRIES.length - 1)]?.(board);
        board.MendMapCell();
      }
      settle();
      // A piece is misplaced if the board does not find it under its own row and column, if its
      // node is off the exact place of that cell, or if it is hidden.
      const misplaced = board.all().filter(({ i, j, node }) => {
        const { x, y } = board.scene.battleBG.GetPos(i, j);
        return board.GetHero(i, j)?.node !== node || node.x !== x || node.y !== y || !node.active;
      });
      const shown = board.scene.HeroRoot.children.filter((node) => node.active);
      const state = [board.all().length, shown.length, misplaced.length, board.sanxiao.GetcellOKGroups().length];
      // Six by six cells make 36 pieces, with as many visible nodes, so no node is left over from
      // a removed piece; nothing is misplaced and no line is left unmerged.
      expect(state, `move ${move}\n${drawn().join('\n')}`).toEqual([36, 36, 0, 0]);
    }
  },
  60000,
);
