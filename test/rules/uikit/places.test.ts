/*
 * Follows positions all the way from the design to the drawn pixel, and from there to the finger
 * and to the platform's text field. Interface objects count y downwards from the upper left
 * corner, while plain nodes count it upwards, and the first test crosses between the two several
 * times. `Stage` is resized before anything is made, and the screen then takes the size that
 * `UiRoot` has got from it. The second test replaces the platform by one that only records the
 * place asked for.
 */
import { beforeEach, expect, test } from 'vitest';
import { Component } from '../../../src/engine/Component';
import { Input } from '../../../src/engine/Input';
import { Node } from '../../../src/engine/Node';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { type FieldPlace, type Platform, setPlatform } from '../../../src/engine/platform/Platform';
import { Stage } from '../../../src/engine/Stage';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';
import '../../../src/uikit/kinds';
import type { PackageFile } from '../../../src/uikit/PackageFile';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';

const PACK: PackageFile = {
  id: 'places00',
  name: 'Places',
  needs: [],
  pictures: {},
  components: {
    Screen: {
      id: 'screen',
      w: 800,
      h: 1600,
      elements: [
        { is: 'list', id: 'l', name: 'List', x: 250, y: 200, w: 300, h: 400, item: 'Row', pin: { x: 'mid' } },
        { is: 'use', id: 'b', name: 'Btn', src: 'Btn', x: 580, y: 1470, w: 200, h: 100, pin: { x: 'max', y: 'max' } },
      ],
      controllers: [{ name: 'place', pages: ['corner', 'inside'], changes: { b: { 1: { x: 480, y: 1370 } } } }],
    },
    Row: { id: 'row', w: 300, h: 50, elements: [] },
    Btn: {
      id: 'btn',
      kind: 'button',
      w: 200,
      h: 100,
      elements: [{ is: 'holder', id: 'h', name: 'Spine', x: 100, y: 50, w: 0, h: 0 }],
    },
    Bar: { id: 'bar', w: 80, h: 10, opaque: true, elements: [] },
  },
};

class Walk extends Component {
  override update(): void {
    this.node.y -= 5;
  }
}

// The scale is the smaller of width / 800 and height / 1600. For 1080 by 2400 that is 1.35 against
// 1.5, so the design keeps its width of 800 and gets 2400 / 1.35, about 1778, of height.
beforeEach(newWorld);

// The screen's pixels, how many of them make one unit of the design, and what the design gets of room.
test.each([
  { screen: [800, 1600], pixels: 1, width: 800, height: 1600 },
  { screen: [1080, 2400], pixels: 1.35, width: 800, height: 1778 },
  { screen: [1200, 1600], pixels: 1, width: 1200, height: 1600 },
] as const)('everything stands where it should on a screen of $screen', ({ screen, pixels, width, height }) => {
  Stage.I.resize(screen[0], screen[1]);
  /** The renderer draws the node's origin there: units of the design from the upper left corner, to the pixel. */
  const expectAt = (node: Node | undefined, x: number, y: number): void => {
    // An absent node gives NaN, which is less than nothing, so the checks below fail instead of
    // passing unnoticed.
    const drawn = node?.view.toGlobal({ x: 0, y: 0 }) ?? { x: NaN, y: NaN };
    expect(Math.abs(drawn.x - x * pixels), `x ${drawn.x}`).toBeLessThan(1);
    expect(Math.abs(drawn.y - y * pixels), `y ${drawn.y}`).toBeLessThan(1);
  };
  UiPackages.I.add(PACK);
  const view = UiPackages.I.create('Places/Screen');
  const list = view?.getChild('List');
  const button = view?.getChild('Btn');
  if (!view || !(list instanceof UiList) || !(button instanceof UiComponent)) throw new Error('no screen');
  UiRoot.I.addChild(view).setSize(UiRoot.I.width, UiRoot.I.height);

  list.numItems = 20;
  list.scrollPane?.scrollTo(0, 50);
  // Row 3 begins 150 down the list, and 50 of that is scrolled away. In the 1200 wide case the
  // list itself stands at 450 instead of 250.
  expectAt(list.itemAt(3)?.node, width / 2 - 150, 200 + 3 * 50 - 50);

  // A page moves the button from where its pins have put it.
  view.setPage('place', 1);
  // Page 1 puts the button at 480 of 800 and 1370 of 1600, which is 320 from the right and 230
  // from the bottom.
  expectAt(button.node, width - 320, height - 230);
  view.setPage('place', 0);

  const skeleton = button.getChild('Spine')?.node.addChild(new Node());
  skeleton?.setPosition(0, 10);
  // Back in its corner the button ends 20 from the right and 30 from the bottom, and the holder is
  // at its centre. The node's y of 10 points up, so it is subtracted.
  expectAt(skeleton, width - 20 - 100, height - 30 - 50 - 10);

  const scene = Stage.I.root.addChild(new Node('scene'), 0);
  scene.setPosition(width / 2, height / 2);
  const monster = scene.addChild(new Node('monster'));
  monster.setPosition(30, 400);
  monster.add(Walk);
  const bar = UiPackages.I.create('Places/Bar') ?? new UiComponent();
  monster.addChild(bar.node);
  bar.setPosition(-40, -60);
  // Ten steps of `Walk` lower the monster by 50, from 400 above the middle to 350 above it. The
  // bar's own -60 counts downwards and so lifts it.
  for (let i = 0; i < 10; i++) Time.I.step();
  const place = [width / 2 + 30 - 40, height / 2 - 400 + 50 - 60] as const;
  expectAt(bar.node, ...place);
  // A finger finds it there, and it stays there when the screen takes it over.
  const corner = bar.toWorld(1, 1);
  // On the narrow screens the list covers the bar and would be found first.
  list.visible = false;
  expect(Input.I.pick(corner.x, corner.y)).toBe(bar.node);
  // The place has to be read while the bar still hangs on the monster; as a child of the root it
  // would have other coordinates.
  const { x, y } = bar.toRoot();
  UiRoot.I.addChild(bar).setPosition(x, y);
  expectAt(bar.node, ...place);
});

test('the machine’s field for typing is as small as the window in which it stands', () => {
  let place: FieldPlace | undefined;
  const machine: Platform = new NodePlatform();
  machine.editText = (field) => {
    place = field.place();
    return () => undefined;
  };
  setPlatform(machine);
  const pinned = { id: 'i', name: 'Name', x: 100, y: 40, w: 300, h: 60 };
  const style = { size: 30, color: 0 };
  const input = { is: 'input', text: '', style, ...pinned } as const;
  UiPackages.I.add({ ...PACK, components: { Window: { id: 'window', w: 600, h: 400, elements: [input] } } });
  const window = UiPackages.I.create('Places/Window');
  if (!window) throw new Error('no window');
  UiRoot.I.addChild(window).setPosition(200, 500);
  window.setScale(0.5);
  window.getChild('Name')?.click();
  // Half the scale halves both the offset within the window and the size: 200 + 100 / 2 = 250, 500
  // + 40 / 2 = 520, and letters of 30 become 15.
  expect(place).toEqual({ x: 250, y: 520, width: 150, height: 30, fontSize: 15 });
});
