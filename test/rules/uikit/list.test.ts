/*
 * Drives `UiList` through its public face: which items it holds, where they stand, and what
 * scrolling, tapping and choosing do to it. Each test begins with a new world and the small
 * package `PACK`, makes its list with `list` and sets `numItems` or data. Touches go in through
 * the queue of `Input` and take effect as `Time` steps, so `drag` steps after each one.
 */
import { beforeEach, expect, test } from 'vitest';
import { Input } from '../../../src/engine/Input';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';
import '../../../src/uikit/kinds';
import type { ListDef, PackageFile } from '../../../src/uikit/PackageFile';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import type { UiObject } from '../../../src/uikit/UiObject';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';

const PACK: PackageFile = {
  id: 'testpack',
  name: 'Test',
  needs: [],
  pictures: {},
  components: {
    Row: { id: 'row', w: 300, h: 50, elements: [] },
    Tall: { id: 'tall', w: 300, h: 120, elements: [] },
  },
};

beforeEach(() => {
  newWorld();
  UiPackages.I.add(PACK);
});

/**
 * The list lies at (100, 200) and is 300 by 400 unless `def` says otherwise, so a finger must come
 * down between y 200 and 600 to reach it.
 */
function list(def: Partial<ListDef>): UiList {
  const made = new UiList();
  made.setup({ is: 'list', id: 'l', x: 100, y: 200, w: 300, h: 400, item: 'Test/Row', ...def });
  return UiRoot.I.addChild(made);
}

/** The screen's point (x, y), y down, is pressed, moved in steps and let go. */
function drag(x: number, y: number, dy: number, steps = 6): void {
  // Input counts y from the bottom, hence the subtraction from the height. A negative `dy` moves
  // the finger up the screen and the list onwards.
  const top = Stage.I.height;
  Input.I.push('touchStart', 1, x, top - y);
  Time.I.step();
  for (let i = 1; i <= steps; i++) {
    Input.I.push('touchMove', 1, x, top - y - (dy * i) / steps);
    Time.I.step();
  }
  Input.I.push('touchEnd', 1, x, top - y - dy);
  Time.I.step();
}

test('a virtual list of mixed rows holds what is in view, each row at its place', () => {
  const rows = list({ virtual: true, gap: [0, 10] });
  const filled: number[] = [];
  rows.itemProvider = (index) => (index % 3 === 0 ? 'Test/Tall' : 'Test/Row');
  rows.itemRenderer = (index, item) => {
    filled.push(index);
    item.text = String(index);
    // Index 4 is a `Row` of 50 that grows while it is being filled, so the list has to cope with a
    // height that differs from the component's own.
    if (index === 4) item.height = 90;
  };
  rows.numItems = 500;
  // 120 + 50 + 50 + 120, with gaps of 10, leave room for the beginning of the fifth.
  expect(rows.items.map((item) => [rows.indexOf(item), item.y])).toEqual([
    [0, 0],
    [1, 130],
    [2, 190],
    [3, 250],
    [4, 380],
  ]);
  // With these arguments the row comes to the upper edge, so the scroll position equals its y.
  rows.scrollToView(300, false, true);
  const [first] = rows.items;
  expect(first && rows.indexOf(first)).toBe(300);
  expect(rows.scrollPane?.posY).toBe(first?.y);
  // Out of 500 rows only the few around the view may exist as children.
  expect(rows.container.children.length).toBeLessThan(12);
  const before = filled.length;
  Time.I.run(1);
  // A list at rest must not fill its rows again; otherwise each frame would cost a whole
  // rendering.
  expect(filled.length).toBe(before);
});

test('a drag scrolls and is no click; a tap is one and selects', () => {
  const rows = list({});
  rows.numItems = 30;
  const clicked: number[] = [];
  rows.events.on('clickItem', (item) => clicked.push(rows.indexOf(item)));
  drag(200, 500, -150);
  expect(rows.scrollPane?.posY).toBeGreaterThan(100);
  // Three seconds let the list run out after the finger has left it.
  Time.I.run(3);
  expect(rows.scrollPane?.isMoving).toBe(false);
  expect(clicked).toEqual([]);

  rows.scrollPane?.scrollTop();
  // y 275 is 75 below the list's upper edge, within the second row (50 to 100). The moves of zero
  // length must not turn the tap into a drag.
  drag(200, 275, 0);
  expect(clicked).toEqual([1]);
  expect(rows.selectedIndex).toBe(1);

  // Pulled far beyond its beginning, the list has to come back to 0 by itself.
  drag(200, 300, 900);
  Time.I.run(3);
  expect(rows.scrollPane?.posY).toBe(0);
});

// Items are 140 wide in a room of 390 with gaps of 10. Two fill 290, which centred leaves 50 on
// the left; the third alone begins at (390 - 140) / 2 = 125. The `flowx` case fills downwards: two
// rows need 110 of its 120, so the third starts a new column.
test.each([
  [
    { layout: 'flow', align: 'center' } as const,
    [
      [50, 0],
      [200, 0],
      [125, 60],
    ],
  ],
  [
    { layout: 'flow', columns: 1 } as const,
    [
      [0, 0],
      [0, 60],
      [0, 120],
    ],
  ],
  [
    { layout: 'row' } as const,
    [
      [0, 0],
      [150, 0],
      [300, 0],
    ],
  ],
  [
    { layout: 'flowx', h: 120 } as const,
    [
      [0, 0],
      [0, 60],
      [150, 0],
    ],
  ],
])('items stand as the layout %o says', (def, places) => {
  UiPackages.I.add({ ...PACK, components: { Row: { id: 'row', w: 140, h: 50, elements: [] } } });
  const rows = list({ w: 390, gap: [10, 10], ...def });
  rows.numItems = 3;
  expect(rows.items.map((item) => [item.x, item.y])).toEqual(places);
});

test('a looping list goes on at both ends', () => {
  const wheel = list({ layout: 'row', loop: true });
  wheel.numItems = 5;
  // One round is 5 * 300 = 1500 long, so -300 shows the last item.
  wheel.scrollPane?.scrollTo(-300, 0);
  expect(wheel.items.map((item) => wheel.indexOf(item))).toEqual([4]);
  // Twelve items on is index 12 % 5 = 2, and the one unit more lets index 3 peep in.
  wheel.scrollPane?.scrollTo(300 * 12 + 1, 0);
  expect(wheel.items.map((item) => wheel.indexOf(item))).toEqual([2, 3]);
});

test('a list gives its entries to the items, and clicks the chosen one also out of view', () => {
  class Row extends UiComponent {
    entry = '';

    SetData(entry: string): void {
      this.entry = entry;
    }
  }
  // The class has to be bound before the list creates its rows, or they would have no `SetData` of
  // this kind.
  UiPackages.I.bind('Test/Row', Row);
  const rows = list({ virtual: true });
  const clicked: string[] = [];
  const click = (item: UiObject): void => void clicked.push((item as Row).entry);
  const entries = Array.from({ length: 100 }, (_, i) => `row ${i}`);
  rows.SetData(entries, click);
  // Row 70 begins at 3500, far outside the view of 400, and is clicked all the same. The handler
  // of the first call gets that click; the one given here must not be called.
  rows.SetData(entries, () => expect.unreachable(), 70);
  rows.OnSelectedItem(3);
  expect(clicked).toEqual(['row 0', 'row 70', 'row 3']);
  rows.SetData([]);
  expect([rows.numItems, rows.selectedIndex]).toEqual([0, -1]);
});
