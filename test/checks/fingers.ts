import { Input } from '../../src/engine/Input';
import type { Node } from '../../src/engine/Node';
import { Stage } from '../../src/engine/Stage';
import type { ViewManager } from '../../src/ui/view/ViewManager';
import { UiButton } from '../../src/uikit/UiButton';
import { UiList } from '../../src/uikit/UiList';
import { UiRichText } from '../../src/uikit/UiRichText';
import { walk } from './spots';

/** No player gets to these. */
const TESTERS = /^(BattleDebug|TopLayer)/;
const SIDES = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] } as const;

/** 19 px beside the middle of a button, on a phone that is 390 px wide. */
const BESIDE = 39;

const reaches = (node: Node, x: number, y: number): boolean => {
  for (let at = Input.I.pick(x, y); at; at = at.parent) if (at === node) return true;
  return false;
};

/** What a player would tap and a finger would miss. */
export function missed(views: ViewManager): string[] {
  const found: string[] = [];
  const { width, height } = Stage.I;
  walk(views, (object, key) => {
    if (TESTERS.test(key)) return;
    if (!(
      object instanceof UiButton ||
      (object.node.taps && !(object instanceof UiRichText || object.parent instanceof UiList))
    ))
      return;
    const { x, y } = object.toWorld(object.width / 2, object.height / 2);
    if (!reaches(object.node, x, y)) return;
    const lost = Object.entries(SIDES).filter(([, [dx, dy]]) => {
      const [atX, atY] = [x + dx * BESIDE, y + dy * BESIDE];
      if (atX < 0 || atX > width || atY < 0 || atY > height || reaches(object.node, atX, atY)) return false;
      // What is scrolled half out of a list, or lies under something, is not too small.
      const edge = object.toWorld(object.width * (0.5 + 0.48 * dx), object.height * (0.5 - 0.48 * dy));
      return reaches(object.node, edge.x, edge.y);
    });
    if (lost.length > 0)
      found.push(
        `${key} is missed ${lost.map(([side]) => side).join(', ')} (${Math.round(object.width)} × ${Math.round(object.height)})`,
      );
  });
  return found;
}
