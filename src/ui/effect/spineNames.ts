// The names that skeletons and code agree on.

/** Animations. */
export const SPINE_ANI_STATE = {
  None: '',
  IDLE: 'idle',
  ATTACK: 'attack',
  RUN: 'run',
  HIT: 'hit',
  DIE: 'die',
} as const;

/** Moments within an animation. */
export const SPINE_ANI_EVENT_STATE = { ATTACK: 'e_attack' } as const;

/** Parts that wear or carry something. The last three are the angler's rod, line and float, by the tool's index. */
export const SPINE_ANI_SLOT = {
  SKIN: 'skin',
  WEAPON: 'wuQi',
  HEAD: 'tou',
  SHIELD: 'dun',
  Body: 'body',
  rHand: 'rHand',
  zuoTui: 'zuoTui',
  youTui: 'youTui',
  ZUOQI: 'zhujueguadian',
  ROOT: 'root',
  HIP: 'hip',
  Fish0: 'gan1',
  Fish2: 'yuxian1',
  Fish3: 'gou1',
} as const;
