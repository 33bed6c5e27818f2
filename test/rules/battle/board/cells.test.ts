/*
 * Tries the background of the board on a real board from `ground`: whether the bonus of a special
 * cell stays with the piece that stands on it, and whether the decorations keep their places when
 * rows are added. The first test lives on reused nodes, since a piece that is removed returns
 * later as another one and must not bring its old bonus along.
 */
import { expect, test } from 'vitest';
import '../../../../src/battle/state/specialCells';
import { CellSpType } from '../../../../src/battle/state/BattleEnums';
import { ground } from './ground';

test('a piece has the bonus of its cell once, whatever becomes of it, and not after it has left', () => {
  const { board, lay } = ground();
  const bg = board.scene.battleBG;
  const cell = {
    pos_i: 0,
    pos_j: 0,
    block_type: CellSpType.Harm,
    pram: 20,
    pram2: 0,
    describe: '',
    view: 1,
    res_id: 1,
  };
  bg.SetSpCellData([{ ...cell, trigger_type: 0 }]);
  bg.SetInitMap();
  lay('11 21');
  const [a, b] = [board.GetHero(0, 0), board.GetHero(0, 1)];
  if (!a || !b) throw new Error('The board is empty.');
  // The parameter 20 of the cell is a percentage, so it shows as 0.2. Counted twice it would be
  // 0.4.
  const bonus = (): number[] => [a, b].map((hero) => hero.LocalAttriBuff.harmScale);
  expect(bonus()).toEqual([0.2, 0]);
  board.ResetHeroStage(a, 2);
  board.HeroChange(a, 3);
  expect(bonus()).toEqual([0.2, 0]);
  board.SwapHero(a, b, undefined, false);
  expect(bonus()).toEqual([0, 0.2]);
  // Its node goes back to the pool, and comes again elsewhere.
  board.RemoveHero(b);
  // Takes the node that `b` has just given back, and `b` had the bonus. The next piece goes on the
  // special cell itself, which must not reach this one either.
  const again = board.CreteHero2(3, 3, a.data);
  board.CreteHero2(0, 0, a.data);
  expect(again.LocalAttriBuff.harmScale).toBe(0);
  // On the way into the next stage it is given another place directly, and its node is used again after that.
  const gathered = board.GetHero(0, 0);
  if (!gathered) throw new Error('The cell is empty.');
  // The place is changed without the board being told, so leaving the cell has to be noticed when
  // the data is set.
  gathered.j = 4;
  gathered.SetData(a.data);
  board.CreteHero2(0, 0, a.data);
  expect(gathered.LocalAttriBuff.harmScale).toBe(0);
});

test('the masks, the frame and the marks of bosses follow a board that grows', () => {
  const { board } = ground();
  const bg = board.scene.battleBG;
  const corners = (): string[] => bg.MaskList.children.map(({ x, y }) => `${x},${y}`);
  expect(corners()).toEqual(['-290,-420', '-290,160', '290,-420', '290,160']);
  bg.SetBossRange([1, 4]);
  board.MapAddRow();
  board.MapAddRow();
  board.MapAddRow();
  expect([bg.Row, corners()[1]]).toEqual([8, '-290,392']);
  // Columns are 116 wide and the centre of column j lies at -290 + 116 * j, so columns 1 and 4
  // give -174 and 174.
  expect(bg.BossRoot.children.map(({ x, y, width, height }) => [x, y, width, height])).toEqual([
    [-174, -478, 348, 1186],
    [174, -478, 348, 1186],
  ]);
  const at = bg.GetWorldPos(3, 2);
  // The two forms order their answer differently: the point of (3, 2) comes back as i 2, j 3, but
  // with the flag, and moved by one unit, as i 4, j 2.
  expect(bg.GetIJByPos(at)).toEqual({ i: 2, j: 3 });
  expect(bg.GetIJByPos({ x: at.x - 1, y: at.y + 1 }, true)).toEqual({ i: 4, j: 2 });
});
