import { event } from './EventName';

type ViewClass = abstract new (...args: never[]) => object;

/** The names of the events that any part of the client may emit or hear. */
export const CommonEvent = {
  UI_PACKAGE: event<[packageName: string]>('ev0'),
  /** The view's name, or the module key by which an open view was asked for again. */
  VIEW_OPEN: event<[key: string | number, view: ViewClass]>('ev0-0'),
  VIEW_CLOSE: event<[key: string, view: ViewClass]>('ev0-1'),
  UI_PACKAGE_ONLOAD: event<[packageName: string]>('ev0-2'),

  NET_CLOSE: event('ev1'),
  NET_RECONS: event('ev1-0'),
  NET_RECON: event('ev1-1'),
  NET_SWITCH: event('ev1-2'),
  NET_BEFORE_SWITCH: event('ev1-3'),
  NET_CHECKED: event('ev1-4'),
  NET_HTTP_TIMEOUT: event('ev1-5'),
  NET_HTTP_RESDEND: event('ev1-6'),
  NET_HTTP_RESUCCESS: event('ev1-7'),

  LOGIN_SUCC: event('ev2'),
  /** The role's settings have arrived for the first time since the login view opened. */
  LOGIN_SUCC_ROLEDATA: event('ev2-1'),

  PACK_WX_MENUSHARESUC: event('ev3'),
  PACK_WX_AROUSESHARESUC: event<[param: string]>('ev3-1'),
  PACK_WX_ADVERTSUC: event('ev3-2'),
  PACK_WX_BE_AROUSESHARESUC: event<[param: string]>('ev3-3'),
  /** Carries what the host sent as JSON, parsed but not checked. */
  PACK_WX_BE_AVATAR: event<[data: unknown]>('ev3-4'),
  PACK_WX_BE_RECOCARD: event<[data: unknown]>('ev3-5'),

  FIRST_GET_SEVER_TIME: event('ev4'),
  /** Emitted on a scene node, not on the bus. */
  NODE_CHILDREN_LIST: event('ev5'),
  GAME_HIDE: event('ev6-game_hide'),
  GAME_SHOW: event('ev6-game_show'),
  TIME_ZERO: event('ev7-time_zero'),
  ON_SHOW: event('ev8-on-show'),
} as const;
