/*
 * Plays touches on a board without possible lines and checks what becomes of them: a swap, a
 * discard, a tap or nothing. `drag` presses a piece, moves by an offset and lets go, while tests
 * that need a special order of events push them into Input themselves and advance the time. The
 * step counter starts at 99, so 99 minus its value tells how many moves were paid for.
 */
import { expect, test } from 'vitest';
import { BattleEventType } from '../../../../src/battle/state/BattleEvents';
import { EventCtrl } from '../../../../src/core/base/EventCtrl';
import { Input } from '../../../../src/engine/Input';
import type { MiniGame } from '../../../../src/engine/platform/MiniGame';
import { NodePlatform } from '../../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../../src/engine/platform/Platform';
import { Time } from '../../../../src/engine/Time';
import { ground } from './ground';

/** No line can come of one swap here. */
const QUIET = [
  '10 20 30 40 10 20',
  '11 21 31 41 11 21',
  '12 22 32 42 12 22',
  '13 23 33 43 13 23',
  '20 30 40 10 20 30',
  '21 31 41 11 21 31',
];

/**
 * Rows grow upwards, so up from 2,2 is 3,2. A drag of 59 is too short; of two offsets the longer
 * decides, and at a tie like -70 and 70 the sideways one wins unless diagonals are allowed. Beyond
 * the left edge or the top a piece is discarded, but towards the base it goes back.
 */
const DRAGS: [
  what: string,
  from: [row: number, column: number],
  by: [x: number, y: number],
  then: string,
  diagonal?: boolean,
][] = [
  ['up', [2, 2], [0, 90], 'swap 3,2'],
  ['right', [2, 2], [90, 0], 'swap 2,3'],
  ['down', [2, 2], [0, -90], 'swap 1,2'],
  ['left, however far', [2, 2], [-300, 0], 'swap 2,1'],
  ['just short of enough', [2, 2], [59, 0], 'back'],
  ['a little more up than right', [2, 2], [60, 62], 'swap 3,2'],
  ['a little more right than up', [2, 2], [62, 60], 'swap 2,3'],
  ['exactly between left and up', [2, 2], [-70, 70], 'swap 2,1'],
  ['across a corner', [2, 2], [60, 60], 'swap 3,3', true],
  ['off the left edge', [2, 0], [-90, 0], 'discard'],
  ['off the top', [5, 2], [0, 90], 'discard'],
  ['down towards the base', [0, 2], [0, -90], 'back'],
  ['down and left off the board', [2, 0], [-60, -60], 'back', true],
];

test.each(DRAGS)('dragged %s', (_, [row, column], by, then, diagonal = false) => {
  const { board, data, lay, drag } = ground();
  lay(...QUIET);
  const { battleInfo } = data;
  battleInfo.skillAttri.isCanXieJiao = diagonal;
  const hero = board.GetHero(row, column);
  const events: string[] = [];
  // The flag next to the target cell shows that the event names two different pieces.
  EventCtrl.Inst().on(BattleEventType.Swap, (b, a) => void events.push(`swap ${a.i},${a.j}`, String(b !== a)));
  EventCtrl.Inst().on(BattleEventType.Discard, (one) => void events.push('discard', String(one === hero)));
  drag(row, column, ...by);
  Time.I.run(0.3);
  const steps = 99 - battleInfo.GetStepNum();
  // One event and one step belong together; a piece that goes back causes neither.
  expect([events, steps]).toEqual(then === 'back' ? [[], 0] : [[then, 'true'], 1]);
  if (then === 'back') expect([hero?.node.x, hero?.node.y]).toEqual([hero?.initPos.x, hero?.initPos.y]);
});

test('a tap shows all of a kind for two seconds; a drag that came back does not', () => {
  const { board, lay, drag } = ground();
  lay(...QUIET);
  const marked = (): number => board.all((hero) => hero.look.Level.active).length;
  drag(5, 0, 0, 0);
  // The tapped piece in the top left corner is a 10. Two stand in the top row and one in the
  // fifth, which makes three; 11, 12 and 13 are of another stage and stay unmarked.
  expect(marked()).toBe(3);
  Time.I.run(2.1);
  expect(marked()).toBe(0);
  const { x, y } = board.scene.battleBG.GetWorldPos(5, 0);
  for (const [what, dx] of [
    ['touchStart', 0],
    ['touchMove', 40],
    ['touchMove', 0],
    ['touchEnd', 0],
  ] as const) {
    Input.I.push(what, 1, x + dx, y);
    // A step after each event lets the piece notice the way out and back. The touch ends where it
    // began, as a tap does, so just the movement in between tells them apart.
    Time.I.step();
  }
  expect(marked()).toBe(0);
});

test('a piece that is held still is thrown away, unless the finger moves, the touch is taken away or it is the tutorial', () => {
  const { board, data, lay, drag } = ground();
  lay(...QUIET);
  const spent = (): number => 99 - data.battleInfo.GetStepNum();
  // 1.2 seconds are not yet long enough, while the 1.4 at the end of the test are; the limit lies
  // between them.
  drag(2, 2, 0, 0, 1.2);
  Time.I.run(2.5);
  // Held long enough, but 11 units of movement already make it a drag, and one too short for a
  // swap.
  drag(2, 2, 11, 0, 1.5);
  Time.I.run(0.5);
  const { x, y } = board.scene.battleBG.GetWorldPos(2, 2);
  Input.I.push('touchStart', 1, x, y);
  Time.I.run(1);
  // The touch is cancelled after one second, and the next second shows that the hold does not go
  // on counting without it.
  Input.I.push('touchCancel', 1, x, y);
  Time.I.run(1);
  data.SetGuide(true);
  drag(2, 2, 0, 0, 1.5);
  data.SetGuide(false);
  Time.I.run(0.5);
  // Checked once for the four attempts above: none of them may have cost a step.
  expect(spent()).toBe(0);
  drag(2, 2, 0, 0, 1.4);
  expect(spent()).toBe(1);
});

const HOST: MiniGame = { kind: 'wechat', api: { getSystemInfoSync: () => ({ system: 'Windows' }) } };

// The pairs are the steps spent while the finger is still down and after it is lifted. `[0, 1]`
// swaps at the end of the touch, `[1, 1]` has swapped before it and does not pay again.
test.each([
  ['stays in a mouse that rests', undefined, [0, 1]],
  ['is let go in a mini-game, which may not hear of the end of a touch', HOST, [1, 1]],
])('on Windows a piece %s', (_, miniGame, swaps) => {
  const { board, data, lay } = ground();
  setPlatform(new NodePlatform({ os: 'Windows', ...(miniGame && { miniGame }) }));
  lay(...QUIET);
  const { x, y } = board.scene.battleBG.GetWorldPos(2, 2);
  Input.I.push('touchStart', 1, x, y);
  Input.I.push('touchMove', 1, x + 90, y);
  Time.I.run(1);
  const during = 99 - data.battleInfo.GetStepNum();
  Input.I.push('touchEnd', 1, x + 90, y);
  Time.I.run(0.3);
  expect([during, 99 - data.battleInfo.GetStepNum()]).toEqual(swaps);
});

test('without steps, and while a piece moves, no other can be dragged', () => {
  const { data, lay, drag, drawn } = ground();
  lay(...QUIET);
  drag(2, 2, 90, 0, 0.02);
  // The first drag was let go a moment ago, so its piece is still on its way when this one starts.
  drag(4, 4, 90, 0, 0.02);
  Time.I.run(0.5);
  data.battleInfo.SetStepNum(0);
  drag(4, 4, 90, 0);
  Time.I.run(0.5);
  // Row 4 is the second from the top, so these two rows show that neither drag of 4,4 went
  // through. The first swap lies in row 2 and is not part of the comparison.
  expect(drawn().slice(0, 2)).toEqual(QUIET.slice(0, 2));
});

test('a piece that came while the board was small can be dragged like any other', () => {
  const { board, data, lay, drag } = ground();
  const { node } = board.scene;
  // The pieces are laid at 0.7 and dragged at full size. A piece that kept measures from the
  // smaller scene would misjudge the finger.
  node.setScale(0.7);
  lay(...QUIET);
  node.setScale(1);
  drag(3, 1, 0, 90);
  expect(data.battleInfo.GetStepNum()).toBe(98);
});

test('a second finger changes nothing for a piece that is dragged', () => {
  const { board, data, lay } = ground();
  lay(...QUIET);
  const { x, y } = board.scene.battleBG.GetWorldPos(2, 2);
  const events: string[] = [];
  EventCtrl.Inst().on(BattleEventType.Swap, (_, { i, j }) => void events.push(`${i},${j}`));
  // The first finger goes right and ends below, while the second presses, moves up and lifts in
  // between. Only the first may count, so the swap goes down from 2,2 to 1,2 and costs one step.
  for (const [what, id, dx, dy] of [
    ['touchStart', 1, 0, 0],
    ['touchMove', 1, 90, 0],
    ['touchStart', 2, 90, 0],
    ['touchMove', 2, 0, 90],
    ['touchEnd', 2, 0, 90],
    ['touchMove', 1, 0, -90],
    ['touchEnd', 1, 0, -90],
  ] as const) {
    Input.I.push(what, id, x + dx, y + dy);
    Time.I.step();
  }
  Time.I.run(0.3);
  expect([events, data.battleInfo.GetStepNum()]).toEqual([['1,2'], 98]);
});
