import type { Controllers } from './core/net/CtrlManager';
import { TimeCtrl } from './core/time/TimeCtrl';

/** Every controller of the game. Their order does not matter here. */
export const controllers: Controllers = { TimeCtrl };
