import { DIRECTIONS } from '../../src/battle/board/SanXiaoLogic';
import { BattleSkillSelectItem } from '../../src/battle/hud/BattleSkillSelectItem';
import { BattleScene } from '../../src/battle/scene/BattleScene';
import { CELL_WIDTH } from '../../src/battle/state/BattleConst';
import { BattleCtrl } from '../../src/battle/state/BattleCtrl';
import { BattleData } from '../../src/battle/state/BattleData';
import { BattleState } from '../../src/battle/state/BattleEnums';
import type { ViewName } from '../../src/core/mod/ViewName';
import { Input } from '../../src/engine/Input';
import { Chance } from '../../src/engine/Random';
import { Stage } from '../../src/engine/Stage';
import { Phase, Time } from '../../src/engine/Time';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { UiComponent } from '../../src/uikit/UiComponent';
import type { UiObject } from '../../src/uikit/UiObject';
import { child } from './child';
import type { Shown } from './finger';
import { onPage, tap, wait } from './newcomer';

type Buttons = readonly (readonly [view: ViewName, path: string])[];

/** Windows that come up by themselves on the home screen, and what closes them. */
const UNINVITED: Buttons = [
  ['RoleLevelUpView', 'BtnGet'],
  ['FunUnlockView', 'BtnClose'],
  ['PlaceReturnsView', 'Board/BtnClose'],
  ['GrowUpGiftView', 'Board/BtnClose'],
];

/** What somebody taps who wants to get on. */
const ONWARD: Buttons = [
  ['DialogTipsView', 'BtnConfirm'],
  ['BattleReliveView', 'BtnFree'],
  ['BattleFinishView', 'ContinueBtn'],
  ['BattleSaveSkillView', 'PlayBtn'],
  ['RewardGetBoxView', 'BtnOpen'],
  ['RewardGetBoxView', 'BtnContinue'],
  ...UNINVITED,
  ['MainView', 'BtnStart'],
  ['LoginView', 'play'],
  ['LoginView', 'ButtonLoginNew'],
];

/** A tap on a button or a card, or a drag on the board. */
export interface Move extends Shown {
  what: string;
}

/** From now on each battle goes the same way, whenever the player touches it. */
export function fixChance(seed: number): void {
  let last: unknown;
  Time.I.onStep(Phase.Input, () => {
    const scene = BattleCtrl.Inst().battleScene;
    if (scene === last || !(scene instanceof BattleScene) || !scene.isLoaded) return;
    last = scene;
    Chance.I.rules.seed(seed);
  });
}

/** What a player does next who sees only the screen, in the page's pixels; one who does not merge only fights. */
export async function nextMove(merges: boolean): Promise<Move> {
  for (let tries = 0; tries < 3000; tries++) {
    await pass();
    const move = look(merges);
    if (move) return move;
  }
  throw new Error(`There is nothing to do; open are ${[...ViewManager.Inst()._opens].join(', ')}`);
}

/** The text under a name, wherever it stands on the home screen. */
export function readAtHome(name: string): string {
  return find(ViewManager.Inst().getView('MainView')?.view, (one) => one.name === name)?.text ?? '';
}

/** Nobody has to watch what a battle shows; everything else takes its time, since it may wait for the server. */
async function pass(): Promise<void> {
  const state = BattleData.Inst().battleInfo.GetBattleState();
  const isOn = state === BattleState.SanXiao || state === BattleState.Figth;
  const isHurried = isOn && BattleCtrl.Inst().battleScene?.isLoaded;
  if (isHurried) Time.I.run(0.5);
  await wait(isHurried ? 0 : 0.1);
}

function look(merges: boolean): Move | undefined {
  const views = ViewManager.Inst();
  const scene = BattleCtrl.Inst().battleScene;
  const loads = BattleData.Inst().battleInfo.sceneId !== undefined && !scene?.isLoaded;
  if (loads || views.IsOpen('WaitView')) return undefined;
  for (const [view, name] of ONWARD) {
    const button = shown(view, name);
    if (canTouch(button)) return { what: name, ...tap(button) };
  }
  if (!(scene instanceof BattleScene)) return undefined;
  const hud = views.IsOpened('BattleView') ? views.getView('BattleView')?.view : undefined;
  const card = find(hud, (one) => one instanceof BattleSkillSelectItem);
  if (canTouch(card)) return { what: 'card', ...tap(card) };
  if (!scene.board.acceptsMove || !scene.battleInfo.HasStep()) return undefined;
  const hint = merges ? scene.board.sanxiao.GetRemindCell() : undefined;
  if (!hint) {
    const fight = find(hud, ({ name }) => name === 'JumpStepBtn');
    return canTouch(fight) ? { what: 'fight', ...tap(fight) } : undefined;
  }
  const [row = 0, column = 0] = DIRECTIONS[hint.dir] ?? [];
  const { worldX: x, worldY: y } = hint.hero.node;
  return { what: 'swap', from: onPage({ x, y }), to: onPage({ x: x + column * CELL_WIDTH, y: y + row * CELL_WIDTH }) };
}

function shown(name: ViewName, path: string): UiObject | undefined {
  const views = ViewManager.Inst();
  const view = views.IsOpened(name) ? views.getView(name) : undefined;
  return view && child(view, ...path.split('/'));
}

/** Its middle is on the screen, and nothing lies over it. */
export function canTouch(object: UiObject | undefined): object is UiObject {
  if (!object) return false;
  const { x, y } = object.toWorld(object.width / 2, object.height / 2);
  if (x < 0 || y < 0 || x > Stage.I.width || y > Stage.I.height) return false;
  for (let node = Input.I.pick(x, y); node; node = node.parent) if (node === object.node) return true;
  return false;
}

export function find(below: UiObject | undefined, fits: (object: UiObject) => boolean): UiObject | undefined {
  if (!below?.visible || fits(below)) return below?.visible ? below : undefined;
  if (!(below instanceof UiComponent)) return undefined;
  for (const child of below.children) {
    const found = find(child, fits);
    if (found) return found;
  }
  return undefined;
}
