import { lost_temple } from '../../config/lost_temple';
import { SCREENS } from '../../src/core/mod/Screens';
import { LoseTempleData } from '../../src/features/temple/LoseTempleData';
import { cellsOfStorey, isStep, LostEventType } from '../../src/features/temple/templeRules';
import { ViewManager } from '../../src/ui/view/ViewManager';
import { atRest } from '../support/atRest';
import type { Client } from '../support/client';
import { command } from '../support/command';

/** A screen from which a search begins. */
export interface Start {
  name: string;
  /** Much has been done, and waits to be claimed. */
  isBusy: boolean;
  /** Brings about its moment on the server. */
  prepare?(): void;
  /** Opens it from the home screen. */
  enter(game: Client): unknown;
}

/** The line-up stands before a cell with this event. */
function beforeEvent(type: LostEventType): Start {
  const cells = cellsOfStorey(lost_temple.temple_difficulty, 1, 1);
  const cell = cells.find((one) => one.event_type === type);
  const before = cells.find((one) => cell && one.line === cell.line - 1 && isStep(one.block, cell.line, cell.block));
  return {
    name: `temple, ${LostEventType[type]}`,
    isBusy: true,
    prepare: () => command('GMRALTSet', before?.line ?? 1, before?.block ?? 1),
    enter: () => LoseTempleData.Inst().openView(),
  };
}

const KEYS = SCREENS.filter(({ modKey }, at) => SCREENS.findIndex((one) => one.modKey === modKey) === at);

const behindKeys = (isBusy: boolean): Start[] =>
  KEYS.map(({ modKey, vClass }) => ({
    name: vClass,
    isBusy,
    enter: () => ViewManager.Inst().OpenViewByKey(modKey),
  }));

/** So that `npm test` is short. */
export const A_FEW = behindKeys(true).filter((_, at) => at % 8 === 6);

export const STARTS: readonly Start[] = [
  ...behindKeys(true),
  ...[
    LostEventType.Battle,
    LostEventType.Merchant,
    LostEventType.Relics,
    LostEventType.Bonfire,
    LostEventType.Tavern,
    LostEventType.EndBox,
  ].map(beforeEvent),
  { name: 'battle', isBusy: true, enter: (game) => atRest(game) },
  ...behindKeys(false),
];
