/*
 * Builds a screen 800 wide whose group and two members are all pinned to the middle, widens it and
 * reads their places back.
 */
import { expect, test } from 'vitest';
import { newWorld } from '../../../src/engine/World';
import '../../../src/uikit/kinds';
import type { PackageFile } from '../../../src/uikit/PackageFile';
import { UiPackages } from '../../../src/uikit/UiPackages';

test('what stands in a group keeps its place when the screen becomes wider', () => {
  newWorld();
  const pin = { x: 'mid' } as const;
  const file: PackageFile = {
    id: 'p',
    name: 'P',
    needs: [],
    pictures: {},
    components: {
      Screen: {
        id: 'screen',
        w: 800,
        h: 100,
        elements: [
          { is: 'group', id: 'row', name: 'row', x: 300, y: 0, w: 200, h: 100, pin },
          { is: 'graph', id: 'a', name: 'a', x: 300, y: 0, w: 100, h: 100, pin, group: 'row', shape: 'none' },
          { is: 'graph', id: 'b', name: 'b', x: 400, y: 0, w: 100, h: 100, pin, group: 'row', shape: 'none' },
        ],
      },
    },
  };
  UiPackages.I.add(file);
  const screen = UiPackages.I.create('P/Screen');
  screen?.setSize(1200, 100);
  // The 400 units of new width move a middle pin by half of them: 300 becomes 500 and 400 becomes
  // 600. Members move once, not again with their group, which would put `a` at 700.
  expect(['row', 'a', 'b'].map((name) => screen?.getChild(name)?.x)).toEqual([500, 500, 600]);
});
