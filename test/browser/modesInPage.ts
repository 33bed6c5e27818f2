import { BattleSkillSelectItem } from '../../src/battle/hud/BattleSkillSelectItem';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import { HeroData } from '../../src/core/model/HeroData';
import type { Vec } from '../../src/engine/geometry';
import { ArenaData } from '../../src/modes/arena/ArenaData';
import { arenaSides } from '../../src/modes/arena/battle/ArenaBattleScene';
import { ArenaReadHeroBattleArray } from '../../src/modes/arena/ready/ArenaReadHeroBattleArray';
import { defenceScene } from '../../src/modes/defence/DefBattleScene';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { child } from '../../tools/play/child';
import { onPage, tap, wait } from '../../tools/play/newcomer';
import { canTouch, find } from '../../tools/play/screenReader';

const views = () => ViewManager.Inst();

/** Where the player taps next in the tower defence: a card, a hero for an empty pot, or the start of the next day. */
async function nextInDefence(): Promise<Vec | undefined> {
  // What the last tap has set in motion comes to rest.
  await wait(0.7);
  for (let tries = 0; !views().IsOpen('BattleFinishView'); await wait(1)) {
    if (++tries > 300) throw new Error(`There is nothing to do; open are ${[...views()._opens].join(', ')}`);
    const scene = defenceScene();
    const hud = views().getView('BattleDefView');
    const wanted = scene?.GetCanPutIJ() === undefined ? [['StartGameBtn']] : [['List', '0'], ['HeroBtn']];
    const card = find(hud?.view, (one) => one instanceof BattleSkillSelectItem);
    const next = [card, ...(hud && scene?.isCanCtrl ? wanted.map((path) => child(hud, ...path)) : [])].find(canTouch);
    if (next) return tap(next).from;
  }
  return undefined;
}

/** Lets the arena's fight run to its end, and tells the kills of both halves. */
async function watchArena(): Promise<number[]> {
  while (!views().IsOpen('BattleFinishView')) await wait(1);
  return arenaSides().map(({ battleInfo }) => battleInfo.killCount);
}

function lineUp(): ArenaReadHeroBattleArray {
  const grid = find(views().getView('ArenaReadyView')?.view, (one) => one instanceof ArenaReadHeroBattleArray);
  if (!(grid instanceof ArenaReadHeroBattleArray)) throw new Error('No line-up is shown.');
  return grid;
}

/** What a test in a browser asks of the page in a tower defence and in the arena. */
export const inModes = {
  nextInDefence,
  watchArena,
  /** For the battle alone; the server knows nothing of it. */
  growHeroes: (level: number): void => HeroData.Inst().HeroList.forEach((hero) => (hero.heroLevel = level)),
  potAt: (cell: number): Vec => onPage(defenceScene()?.heroes.blockMap.get(cell)?.PutPos() ?? { x: 0, y: 0 }),
  heroInPot: (cell: number): number | undefined => defenceScene()?.heroMap.get(cell)?.data.hero_id,
  /** Of the line-up's first row. */
  slotAt: (column: number): Vec =>
    onPage(lineUp().toWorld((lineUp().width * (column + 0.5)) / 3, lineUp().height / 12)),
  heroInSlot: (slot: number): number | undefined => lineUp().lineUp[slot]?.heroId,
  savedLineUp: () => [ArenaData.Inst().heroLength, ArenaData.Inst().GetSkillList().length],
  isWon: (): boolean => BattleData.Inst().battleInfo.battleState === BattleState.Win,
};
