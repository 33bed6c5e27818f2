import { type Fields, PB_RoleInfo, PB_SCRoleInfoAck } from '#proto';
import { part, type Role } from './Role';

const FIRST_NAMES = ['Basil', 'Clover', 'Daisy', 'Fern', 'Ivy', 'Laurel', 'Olive', 'Poppy', 'Rowan', 'Sage', 'Tansy'];

/** What others see of a player, and how far the player has risen. */
export const profile = part('profile', ({ id }) => ({
  name: `${FIRST_NAMES[id % FIRST_NAMES.length]}${id % 100}`,
  /** The address of the avatar at the host platform. */
  headChar: '',
  headFrame: 1,
  headPicId: 1,
  /** Renames so far: the first one is free. */
  renames: 0,
  level: 1,
  /** Experience within the level. */
  exp: 0,
}));

export const utf8 = (text: string): Uint8Array => new TextEncoder().encode(text);

export function roleInfoOf(role: Role): Fields<PB_RoleInfo> {
  const { name, headChar, headFrame, headPicId, level } = profile(role);
  return { roleId: role.id, name: utf8(name), headChar: utf8(headChar), level, headFrame, headPicId };
}

/** Tells the client of changes. It takes the session's token from every such message, so each one carries it. */
export function roleChange(role: Role, fields: Fields<PB_SCRoleInfoAck>): PB_SCRoleInfoAck {
  return PB_SCRoleInfoAck.create({ token: role.token ? utf8(role.token) : null, sendReason: 1, ...fields });
}
