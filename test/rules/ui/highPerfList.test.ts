/*
 * Checks the order in which CocHighPerfList draws the parts of a list: first the items themselves,
 * then the first child of each, then the second child of each. A part that is added later must
 * fall into the same order.
 */
import { beforeEach, expect, test } from 'vitest';
import { newWorld } from '../../../src/engine/World';
import { CocHighPerfList } from '../../../src/ui/list/CocHighPerfList';
import '../../../src/uikit/kinds';
import type { ElementDef } from '../../../src/uikit/PackageFile';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiRoot } from '../../../src/uikit/UiRoot';

const box = { x: 0, y: 0, w: 40, h: 40 };
const elements: ElementDef[] = [
  { is: 'use', src: 'Dot', id: 'a', name: 'dot', ...box },
  { is: 'holder', id: 'b', name: 'place', ...box },
];

beforeEach(() => {
  newWorld();
  const components = { Row: { id: 'r', w: 300, h: 50, elements }, Dot: { id: 'd', w: 40, h: 40, elements: [] } };
  UiPackages.I.add({ id: 'testpack', name: 'Test', needs: [], pictures: {}, components });
});

test('a long list draws like parts of its items one after the other, also what comes later', () => {
  const list = UiRoot.I.addChild(new UiList());
  list.setup({ is: 'list', id: 'l', x: 0, y: 0, w: 300, h: 400, item: 'Test/Row' });
  const flat = list.container.add(CocHighPerfList);
  list.SetData(['a', 'b', 'c']);
  // Takes the child at one place from each item, in the order of the items.
  const parts = (place: number) => list.items.map(({ children }) => children[place]?.node);
  expect(flat.children2).toEqual([...list.items.map(({ node }) => node), ...parts(0), ...parts(1)]);

  const light = new UiComponent();
  list.items[1]?.addChild(light, 0);
  // The list is told through the item whose children changed; the fallback only satisfies the
  // type.
  CocHighPerfList.emit(list.items[1]?.node ?? light.node);
  // Places 0 to 2 hold the items. The first children follow: that of item 0 at 3, then the new one
  // of item 1 at 4.
  expect(flat.children2.indexOf(light.node)).toBe(4);
});
