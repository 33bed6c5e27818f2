/*
 * Plays a single finger on the screen and checks what comes of it: clicks, drags, long presses and
 * scrolling, and further down how transitions treat their elements. Handlers write short words
 * into the shared `log`, which starts empty in each test; `log.splice(0)` reads and clears it, so
 * that every check sees only what is new. `press` puts the finger down and hands back the means to
 * move and lift it. Times matter here, because some taps are refused when they follow too soon, so
 * a pause with `Time.I.run` is part of what is tested.
 */
import { beforeEach, expect, test } from 'vitest';
import { Input } from '../../../src/engine/Input';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';
import '../../../src/uikit/kinds';
import type { ComponentDef, ListDef, PackageFile } from '../../../src/uikit/PackageFile';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import { UiObject } from '../../../src/uikit/UiObject';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';

const PACK: PackageFile = {
  id: 'touch000',
  name: 'Touch',
  needs: [],
  pictures: {},
  components: {
    Row: { id: 'row', w: 300, h: 100, elements: [] },
    Shelf: {
      id: 'shelf',
      w: 300,
      h: 100,
      elements: [{ is: 'list', id: 'l', name: 'Inner', x: 0, y: 0, w: 300, h: 100, item: 'Row', virtual: true }],
    },
  },
};

let log: string[];
beforeEach(() => {
  newWorld();
  UiPackages.I.add(PACK);
  log = [];
});

/** Puts the finger down at a point of the screen, y down, and answers what it can do from there. */
function press(x: number, y: number): { to(x: number, y: number): void; lift(): void } {
  const push = (type: 'touchStart' | 'touchMove' | 'touchEnd'): void => {
    Input.I.push(type, 1, x, Stage.I.height - y);
    Time.I.step();
  };
  push('touchStart');
  return {
    to(nextX, nextY) {
      // The start must be kept apart, since the loop overwrites `x` and `y` while it reckons from
      // them.
      const [fromX, fromY] = [x, y];
      for (let i = 1; i <= 5; i++) {
        x = fromX + ((nextX - fromX) * i) / 5;
        y = fromY + ((nextY - fromY) * i) / 5;
        push('touchMove');
      }
    },
    lift: () => push('touchEnd'),
  };
}

/**
 * The object covers x 100 to 200 and y 200 to 300 within its parent, and later ones lie on top of
 * earlier ones at the same spot.
 */
function thing(parent: UiComponent = UiRoot.I): UiObject {
  const made = parent.addChild(new UiObject());
  made.setSize(100, 100);
  made.setPosition(100, 200);
  made.onClick(() => log.push('click'));
  for (const name of ['dragStart', 'dragEnd', 'longPress'] as const) made.events.on(name, () => log.push(name));
  return made;
}

function list(def: Partial<ListDef> = {}): UiList {
  const made = new UiList();
  made.setup({ is: 'list', id: 'l', x: 100, y: 200, w: 300, h: 400, item: 'Touch/Row', ...def });
  made.events.on('reachedEnd', () => log.push('end'));
  return UiRoot.I.addChild(made);
}

test('an object follows the finger that drags it, also on a scaled parent, and a tap stays a tap', () => {
  const board = UiRoot.I.addChild(new UiComponent());
  board.setScale(2);
  const piece = thing(board);
  piece.draggable = true;
  // At scale 2 the piece covers 200 to 400 by 400 to 600 on the screen. The finger's way of 200 is
  // therefore 100 in the parent's units, and the piece goes from (100, 200) to (200, 300).
  const finger = press(250, 450);
  finger.to(450, 650);
  expect([piece.x, piece.y]).toEqual([200, 300]);
  finger.lift();
  expect(log.splice(0)).toEqual(['dragStart', 'dragEnd']);
  press(500, 700).lift();
  expect(log.splice(0)).toEqual(['click']);

  // Held fast by the game, or no longer free to move.
  piece.events.on('dragStart', () => piece.stopDrag());
  const refused = press(450, 650);
  refused.to(600, 800);
  refused.lift();
  piece.draggable = false;
  press(450, 650).to(460, 690);
  expect([piece.x, piece.y, ...log]).toEqual([200, 300, 'dragStart']);
});

test('what is dragged in a list does not scroll it', () => {
  const rows = list();
  rows.numItems = 9;
  const row = rows.itemAt(1);
  if (row) row.draggable = true;
  // Row 1 lies at 300 to 400 on the screen. Going up by 100 takes the row from y 100 to 0, while
  // the list itself stays at 0.
  press(200, 350).to(200, 250);
  expect([rows.scrollPane?.posY, row?.y]).toEqual([0, 0]);
});

test('a still finger makes a long press of it, and no click follows; a list that scrolls ends it', () => {
  const card = thing();
  card.longPress = 1;
  const finger = press(150, 250);
  // Just short of the full second the press still counts as a click.
  Time.I.run(0.9);
  finger.lift();
  expect(log.splice(0)).toEqual(['click']);
  const longer = press(150, 250);
  Time.I.run(1.1);
  longer.lift();
  expect(log.splice(0)).toEqual(['longPress']);

  card.dispose();
  const rows = list();
  rows.numItems = 9;
  const row = rows.itemAt(1);
  row?.events.on('longPress', () => log.push('longPress'));
  if (row) row.longPress = 1;
  // The finger stays down for two seconds after this, but it has scrolled the list and so can no
  // longer make a long press.
  press(200, 350).to(200, 250);
  Time.I.run(2);
  expect(log).toEqual([]);
});

/** A button that a notice covers until it is tapped. */
function covered(): { button: UiObject; notice: UiObject } {
  // Both stand at the same place, the notice on top. Each logs its own click, so a tap that gets
  // through to the button makes the log one longer.
  const [button, notice] = [thing(), thing()];
  notice.onClick(() => (notice.visible = false));
  return { button, notice };
}

// The columns are the pause before each further tap, its distance from the first, how many follow,
// and the clicks in all, of which the notice's own is one. With pauses of 0.25 the fourth tap is
// still refused and the fifth gets through, so tapping on cannot lock a button for good.
test.each([
  ['at once', 0.1, 0, 1, 1],
  ['when it can have been seen', 0.4, 0, 1, 2],
  ['beside it, by a thumb that misses', 0.1, 50, 1, 1],
  ['elsewhere', 0.1, 95, 1, 2],
  ['by a finger that goes on tapping', 0.25, 0, 4, 1],
  ['by one that has not stopped for more than a second', 0.25, 0, 5, 2],
])('what comes up under a finger is not tapped by it unseen: %s', (_when, pause, aside, more, clicks) => {
  covered();
  // x 102 is near the left edge, so that even 95 further on, at 197, the finger still meets the
  // button.
  press(102, 250).lift();
  for (let taps = 0; taps < more; taps++) {
    Time.I.run(pause);
    press(102 + aside, 250).lift();
  }
  expect(log.length).toBe(clicks);
});

test('a hasty finger taps what lies where it did, and what costs nothing; it drags whatever it finds', () => {
  thing();
  thing().x = 200;
  // The two objects meet at x 200. Neither has just appeared, so taps in quick succession count on
  // both.
  for (const x of [190, 190, 210]) press(x, 250).lift();
  expect(log.splice(0)).toEqual(['click', 'click', 'click']);

  Time.I.run(1);
  const { button } = covered();
  button.draggable = true;
  press(150, 250).lift();
  // This comes too soon after the notice went for a tap, yet a drag may begin at once.
  const finger = press(150, 250);
  finger.to(150, 300);
  finger.lift();
  expect(log.splice(0)).toEqual(['click', 'dragStart', 'dragEnd']);

  Time.I.run(1);
  // `harmless` lifts the wait: the second tap follows immediately and still clicks the button.
  covered().button.node.harmless = true;
  for (let taps = 0; taps < 2; taps++) press(150, 250).lift();
  expect(log).toEqual(['click', 'click']);
});

test('no click comes of a press whose button has gone by its end, or ignores taps for a while', () => {
  const button = thing();
  const finger = press(150, 250);
  // The button is back before the next press, so only its state at the moment of lifting can have
  // prevented the click.
  button.visible = false;
  finger.lift();
  button.visible = true;
  button.ignoreTaps(0.5);
  press(150, 250).lift();
  expect(log).toEqual([]);
  Time.I.run(0.5);
  press(150, 250).lift();
  expect(log).toEqual(['click']);
});

test('a list within a list scrolls only what it has too much of', () => {
  const shelves = list({ item: 'Touch/Shelf' });
  shelves.itemRenderer = (index, shelf) => {
    const inner = shelf.getChild('Inner');
    // The inner view is 100 high, as is a row. One row leaves nothing to scroll, so the drag goes
    // to the outer list; three rows leave 200, and the inner list keeps the drag for itself.
    if (inner instanceof UiList) inner.numItems = index === 0 ? 1 : 3;
  };
  shelves.numItems = 9;
  press(200, 250).to(200, 150);
  expect(shelves.scrollPane?.posY).toBeGreaterThan(50);
  shelves.scrollPane?.scrollTop();
  // y 350 is on the second shelf, whose list has three rows.
  press(200, 350).to(200, 300);
  expect(shelves.scrollPane?.posY).toBe(0);
});

test('the end of a list is told once, however the player comes there', () => {
  const rows = list();
  rows.numItems = 8;
  const finger = press(200, 500);
  // Eight rows are 800 high in a view of 400, so the end is at 400. The drag covers at most 200 of
  // that, and the swing after lifting does the rest.
  finger.to(200, 300);
  finger.lift();
  expect(log).toEqual([]);
  Time.I.run(3);
  expect([rows.scrollPane?.posY, ...log.splice(0)]).toEqual([400, 'end']);
  rows.scrollPane?.scrollTop();
  // Nine turns add up to 900, well beyond the end, and still may tell of it only once.
  for (let i = 0; i < 9; i++) Input.I.push('wheel', 0, 200, Stage.I.height - 300, 100);
  Time.I.step();
  expect(log).toEqual(['end']);
});

test('a transition that begins by itself does so each time that its component is shown', () => {
  const Sky: ComponentDef = {
    id: 'sky',
    w: 10,
    h: 10,
    elements: [{ is: 'graph', id: 'sun', name: 'Sun', x: 0, y: 0, w: 10, h: 10, shape: 'none' }],
    transitions: { rise: { auto: true, tracks: [{ el: 'sun', what: 'alpha', from: [0], to: [1], time: 1 }] } },
  };
  UiPackages.I.add({ ...PACK, name: 'Sky', components: { Sky } });
  const sky = UiPackages.I.create('Sky/Sky');
  const sun = sky?.getChild('Sun');
  if (!sky || !sun) throw new Error('no sky');
  // Creating the component does not start the transition; putting it on the screen does, and sets
  // alpha to 0 at once.
  expect(sun.alpha).toBe(1);
  for (let i = 0; i < 2; i++) {
    UiRoot.I.addChild(sky);
    expect(sun.alpha).toBe(0);
    Time.I.run(2);
    expect(sun.alpha).toBe(1);
    sky.removeFromParent();
  }
});

test('what a transition has carried off begins at its own place the next time, or where it was put since', () => {
  const Day: ComponentDef = {
    id: 'day',
    w: 10,
    h: 10,
    elements: [{ is: 'graph', id: 'sun', name: 'Sun', x: 3, y: 200, w: 10, h: 10, shape: 'none' }],
    transitions: { set: { tracks: [{ el: 'sun', what: 'shift', from: [0, 0], to: [0, -40], time: 1 }] } },
  };
  UiPackages.I.add({ ...PACK, name: 'Day', components: { Day } });
  const day = UiPackages.I.create('Day/Day');
  const sun = day?.getChild('Sun');
  if (!day || !sun) throw new Error('no sun');
  UiRoot.I.addChild(day);
  const set = (): number => {
    day.getTransition('set')?.play();
    Time.I.run(2);
    return sun.y;
  };
  // The shift is reckoned from the element's own place, not from where the last run left it;
  // otherwise the results would be 160, 120 and 80.
  expect([set(), set(), set()]).toEqual([160, 160, 160]);
  // A position set from outside becomes the new starting place, so both runs end at 100 - 40.
  sun.y = 100;
  expect([set(), set()]).toEqual([60, 60]);
});

test('a transition goes on from where its element stands when the screen has another size, and so does the next run', () => {
  const Sky: ComponentDef = {
    id: 'sky',
    w: 800,
    h: 1600,
    elements: [
      {
        is: 'graph',
        id: 'sun',
        name: 'Sun',
        x: 300,
        y: 200,
        w: 200,
        h: 200,
        pin: { x: 'mid', y: 'max' },
        shape: 'none',
      },
    ],
    transitions: {
      sink: { tracks: [{ el: 'sun', what: 'shift', from: [0, 0], to: [0, 40], time: 1, ease: 'linear' }] },
    },
  };
  UiPackages.I.add({ ...PACK, name: 'Sky', components: { Sky } });
  const sky = UiPackages.I.create('Sky/Sky');
  const sun = sky?.getChild('Sun');
  if (!sky || !sun) throw new Error('no sun');
  UiRoot.I.addChild(sky);
  const places: number[][] = [];
  const look = (): void => void places.push([Math.round(sun.x), Math.round(sun.y)]);
  sky.getTransition('sink')?.play();
  Time.I.run(0.5);
  look();
  // Halfway, the shift is 20. The middle pin adds half of the 400 in width, the lower pin takes
  // off the 100 in height: (300, 220) becomes (500, 120), and the remaining 20 lead to 140.
  sky.setSize(1200, 1500);
  look();
  Time.I.run(1);
  look();
  sky.setSize(800, 1600);
  sky.getTransition('sink')?.play();
  Time.I.run(0.5);
  look();
  expect(places).toEqual([
    [300, 220],
    [500, 120],
    [500, 140],
    [300, 220],
  ]);
});

/** As high as it is wide, at most 100, around y 220. */
function around(name: string, x: number, width: number): UiObject {
  const made = UiRoot.I.addChild(new UiObject());
  // Widths over 400 give a square, so the mask of 600 reaches from y -80 to 520 and lies under the
  // finger.
  const height = width > 400 ? width : Math.min(100, width);
  made.setSize(width, height);
  made.setPosition(x, 220 - height / 2);
  made.onClick(() => log.push(name));
  return made;
}

function board(): void {
  const { node } = UiRoot.I.addChild(new UiComponent());
  node.setSize(600, 600);
  // The board listens to the touch itself and logs when the finger comes down, before any click
  // could be logged.
  node.touch = 'self';
  node.on('touchStart', () => log.push('board'));
}

// The small button covers x 100 to 140. A finger at 155 misses it by 15 and still reaches it, one
// at 165 misses by 25 and does not. What lies directly under the finger goes first, unless it is
// as large as the mask.
test.each([
  ['alone', 35, () => {}, 'small'],
  ['alone, but too far away', 45, () => {}, undefined],
  ['beside another one', 35, () => around('other', 150, 60), 'other'],
  ['before a mask', 35, () => around('mask', 0, 600), 'small'],
  ['on the board', 35, board, 'board'],
])('a finger beside a small button that stands %s', (_case, beside, behind, reached) => {
  // What stands behind has to be added first, so that the small button comes to lie above it.
  behind();
  around('small', 100, 40);
  press(120 + beside, 220).lift();
  expect(log[0]).toBe(reached);
});
