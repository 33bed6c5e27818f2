import type { Controllers } from './core/net/CtrlManager';

/** Every controller of the game. Their order does not matter here. */
export const controllers: Controllers = {};
