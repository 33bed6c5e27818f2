import { expect, test } from 'vitest';
import { ResManager } from '../../../src/ui/res/ResManager';
import { Notch } from '../../../src/ui/view/screenSize';
import { ViewRegistry } from '../../../src/ui/view/ViewRegistry';
import { ViewRoot } from '../../../src/ui/view/ViewRoot';
import { UiButton } from '../../../src/uikit/UiButton';
import { UiComponent } from '../../../src/uikit/UiComponent';
import { UiList } from '../../../src/uikit/UiList';
import type { UiObject } from '../../../src/uikit/UiObject';
import { UiPackages } from '../../../src/uikit/UiPackages';
import { UiText } from '../../../src/uikit/UiText';
import { playing } from '../../support/playing';

const NOTCH = 88;

/** What is read or touched and begins above the notch's lower edge; a tap anywhere on the screen is no such thing. */
function hidden(object: UiObject, path: string): string[] {
  // What waits in its parent's corner is put in its place by code.
  const isParked = object.x === 0 && object.y === 0 && object.width < 400 && (object.parent?.width ?? 0) >= 800;
  if (!object.visible || isParked) return [];
  const matters = object instanceof UiText || object instanceof UiButton || object instanceof UiList;
  if (matters) return object.height < 1400 && object.toRoot().y < NOTCH - 1 ? [`${path} at ${object.toRoot().y}`] : [];
  return object instanceof UiComponent ? object.children.flatMap((one) => hidden(one, `${path}/${one.name}`)) : [];
}

async function rootOf(pack: string, name: string): Promise<UiComponent> {
  await ResManager.Inst().LoadPackage(pack);
  const made = UiPackages.I.create(`${pack}/${name}`);
  if (!(made instanceof UiComponent)) throw new Error(`${pack}/${name} is no component`);
  new ViewRoot(made, { UIPackName: pack, ViewName: name }).show(undefined, false);
  return made;
}

test('no view has anything to read or touch under a notch, and backdrops reach up behind it', async () => {
  await playing();
  Notch.Inst().inseid = NOTCH;
  const found: string[] = [];
  for (const key of ViewRegistry.Inst().keys) {
    const record = ViewRegistry.Inst().find(key);
    if (!record) continue;
    const { UIPackName, ViewName } = new record.viewClass(record).ViewRegCfg();
    const root = await rootOf(UIPackName, ViewName);
    found.push(...hidden(root, key));
    root.dispose();
  }
  expect(found).toEqual([]);

  const home = await rootOf('Main', 'MainView');
  const span = (one?: UiObject) =>
    [one?.toRoot().y, one?.toRoot(0, one.height).y].map((y = NaN) => Math.abs(Math.round(y)));
  expect([span(home), span(home.getChild('BgShow'))]).toEqual([
    [NOTCH, 1600],
    [0, 1600],
  ]);
  // Nothing is pushed out below: it has all the room that it was made for.
  expect(home.height).toBeCloseTo(1600);
});
