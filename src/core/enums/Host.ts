/** Commands to the host's open-data context. */
export enum msgType {
  void = 'void',
  openid = 'openid',
  score = 'score',
  draw = 'draw',
  setScore = 'setScore',
  getScore = 'getScore',
  friendScore = 'friendScore',
  level = 'level',
  clear = 'clear',
  destroyAll = 'destroyAll',
  off = 'off',
  on = 'on',
  emit = 'emit',
  once = 'once',
  bindEvents = 'bindEvents',
  eventHandler = 'eventHandler',
  repaint = 'repaint',
  initRepaint = 'initRepaint',
}

/** A message to the open-data context; only `openid` fills one today, with the user's open id as `value`. */
export interface OPEM_PARAM {
  type: msgType;
  event?: string;
  value?: string;
  strValue?: string;
  numValue?: number;
}

/** Why the server ends the connection. */
export enum ENUM_9001_EVENT {
  DISCONNECT_NOTICE_TYPE_INVALID,
  DISCONNECT_NOTICE_TYPE_LOGIN_OTHER_PLACE,
  DISCONNECT_NOTICE_TYPE_CLIENT_REQ,
  DISCONNECT_NOTICE_TYPE_ROLE_RESET,
  DISCONNECT_NOTICE_TYPE_SERVER_RESET,
}

/** Codes of the host's error report. */
export enum ERRORCODE {
  err1 = 1,
  /** The login screen could not be opened. */
  err2 = 2,
}
