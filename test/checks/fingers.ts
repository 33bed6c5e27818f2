import { Input } from '../../src/engine/Input';
import type { Node } from '../../src/engine/Node';
import { Stage } from '../../src/engine/Stage';
import type { ViewManager } from '../../src/ui/view/ViewManager';
import { UiButton } from '../../src/uikit/UiButton';
import { UiList } from '../../src/uikit/UiList';
import type { UiObject } from '../../src/uikit/UiObject';
import { UiRichText } from '../../src/uikit/UiRichText';
import { walk } from './spots';

/** No player gets to these. */
const TESTERS = /^(BattleDebug|TopLayer)/;
const SIDES = [
  [-1, 0, 'left'],
  [1, 0, 'right'],
  [0, 1, 'above'],
  [0, -1, 'below'],
] as const;

/** 19 px beside the middle of a button, on a phone that is 390 px wide. */
const BESIDE = 39;

const reaches = (node: Node, x: number, y: number): boolean => {
  for (let at = Input.I.pick(x, y); at; at = at.parent) if (at === node) return true;
  return false;
};

/** The rows of a list listen even where a tap on them does nothing, and so do texts without links. */
const isButton = (object: UiObject): boolean =>
  object instanceof UiButton ||
  (object.node.taps && !(object instanceof UiRichText) && !(object.parent instanceof UiList));

/** What a player would tap and a finger would miss. */
export function missed(views: ViewManager): string[] {
  const found: string[] = [];
  walk(views, (object, key) => {
    const { x, y } = object.toWorld(object.width / 2, object.height / 2);
    if (TESTERS.test(key) || !isButton(object) || !reaches(object.node, x, y)) return;
    const lost = SIDES.filter(([dx, dy]) => {
      const [atX, atY] = [x + dx * BESIDE, y + dy * BESIDE];
      const isOnScreen = atX >= 0 && atX <= Stage.I.width && atY >= 0 && atY <= Stage.I.height;
      const own = object.fromWorld(atX, atY);
      const isOnIt = own.x >= 0 && own.x <= object.width && own.y >= 0 && own.y <= object.height;
      if (!isOnScreen || isOnIt || reaches(object.node, atX, atY)) return false;
      // What is scrolled half out of a list, or lies under something, is not too small.
      const edge = object.toWorld(object.width * (0.5 + 0.48 * dx), object.height * (0.5 - 0.48 * dy));
      return reaches(object.node, edge.x, edge.y);
    });
    const size = `${Math.round(object.width)} × ${Math.round(object.height)}`;
    if (lost.length > 0) found.push(`${key} (${size}) is missed ${lost.map(([, , side]) => side).join(', ')}`);
  });
  return found;
}
