import { BattleScene } from '../../src/battle/scene/BattleScene';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import type { ViewName } from '../../src/core/mod/ViewName';
import { HeroData } from '../../src/core/model/HeroData';
import { allHeroRows, type HeroRow } from '../../src/core/model/heroRows';
import { Item } from '../../src/core/model/Item';
import { Time } from '../../src/engine/Time';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { canTouch, type Move, shown, UNINVITED } from './playerAtHome';
import { tap } from './playerInPage';

// For a finger in a real browser: what it needs to know about the screens of the heroes.

const moment = (): Promise<void> => new Promise((done) => Time.I.after(0.1, done));

/**
 * Waits until something can be touched and has stood still for some seconds. Of a window that has come up by itself
 * meanwhile, the answer is the close button.
 */
export async function tapOn(name: ViewName, path: string, calm = 0.2): Promise<Move> {
  let [before, still] = ['', 0];
  for (let tries = 0; tries < 300; tries++) {
    await moment();
    const close = UNINVITED.map(([view, button]) => shown(view, button)).find(canTouch);
    const object = close ?? shown(name, path);
    const move = canTouch(object) ? { what: close ? 'close' : path, ...tap(object) } : undefined;
    const place = move ? [move.from.x, move.from.y].map((at) => Math.round(at + 0.01)).join() : '';
    still = place === before ? still + 0.1 : 0;
    before = place;
    if (move && still >= calm) return move;
  }
  throw new Error(`${name} does not offer ${path}; open are ${[...ViewManager.Inst()._opens].join(', ')}`);
}

export const readOn = (name: ViewName, path: string): string => shown(name, path)?.text ?? '';

export function canSummon(): boolean {
  const isDue = ({ hero_id, jihuo }: HeroRow): boolean =>
    HeroData.Inst().GetHeroLevel(hero_id) === 0 && jihuo.every(({ item_id, num }) => Item.GetNum(item_id) >= num);
  return allHeroRows().some(isDue);
}

/** Waits for the battle's board, and tells who stands on it. */
export async function heroesOnBoard(): Promise<Record<number, { level: number; attack: number }>> {
  for (;;) {
    await moment();
    const scene = BattleCtrl.Inst().battleScene;
    if (!(scene instanceof BattleScene) || !scene.isLoaded || !scene.board.acceptsMove) continue;
    const rows = scene.board.all().flatMap((piece) => piece.attriCfg ?? []);
    return Object.fromEntries(rows.map((row) => [row.hero_id, { level: row.hero_level, attack: row.att }]));
  }
}
