/*
 * Handles the player's name, picture, head icon and frame, and sends the full role message at
 * login. Requests are checked first, then written to the profile, and the new role info is pushed
 * last. Later messages carry just the fields concerned, so login is where the client gets the
 * rest.
 */
import { PB_CSRoleSetHeadFrame, PB_CSRoleWXInfoSetReq } from '#proto';
import { Player_level } from '../../config/Player_level';
import { ChatFilter } from '../../src/core/util/ChatFilter';
import { countOf, energyUpTime, pay, recoverEnergy } from '../role/counts';
import { type Feature, handle, Turn } from '../role/Feature';
import { heroOf, lineUpOf } from '../role/heroes';
import { furthest, isPassed } from '../role/mainline';
import { INVENTED_NAMES } from '../role/neighbours';
import type { Out } from '../role/Out';
import { profile, roleChange, roleInfoOf } from '../role/profile';
import { Notice, refuse } from '../role/refuse';
import type { Role } from '../role/Role';
import { tables } from '../role/tables';

/** What a player may type. A name travels inside marked-up texts, so it must never hold a bracket. */
const TYPED_NAME = /^[\w·.-]{1,10}$/;
/** What the host platform may send as the player's name. */
const HOST_NAME = /^[^[\]{}<>\p{C}]{1,32}$/u;
/**
 * The group is optional, so an empty picture also passes and replaces the stored one.
 */
const HOST_PICTURE = /^(https:\/\/[\w./?=&%:~-]{1,300})?$/;

function rename(role: Role, request: PB_CSRoleWXInfoSetReq, out: Out): void {
  const state = profile(role);
  const name = new TextDecoder().decode(request.name);
  const picture = new TextDecoder().decode(request.headChar);
  // Values from the host are skipped silently when they do not fit, and the role message still
  // goes out. A typed name is refused with a notice instead.
  if (request.isWx) {
    // A name that the player chose stays.
    if (state.renames === 0 && HOST_NAME.test(name) && !ChatFilter.IsIllegal(name) && !isTaken(role, name))
      state.name = name;
    if (HOST_PICTURE.test(picture)) state.headChar = picture;
  } else {
    if (!TYPED_NAME.test(name) || ChatFilter.IsIllegal(name)) return refuse(out, Notice.BadName);
    // The player's own name needs its own test, because `isTaken` looks at the others.
    if (name === state.name || isTaken(role, name)) return refuse(out, Notice.NameTaken);
    // The first typed name is free. Payment comes after the other checks, so a name that is turned
    // down costs nothing.
    if (state.renames > 0 && !pay(role, out, tables.player.name.slice(0, 1))) return;
    state.name = name;
    // This also ends the adoption of host names, which requires a count of 0.
    state.renames += 1;
  }
  out.push(roleChange(role, { roleinfo: roleInfoOf(role), setNameCount: state.renames }));
}

/**
 * Case is ignored: "Ann" and "ANN" are the same name. Invented players' names count as taken too.
 */
function isTaken(role: Role, name: string): boolean {
  const same = name.toLowerCase();
  const names = [...INVENTED_NAMES, ...role.world.others(role.saved).map((other) => profile(other).name)];
  return names.some((one) => one.toLowerCase() === same);
}

function changeHead(role: Role, { id, headId }: PB_CSRoleSetHeadFrame, out: Out): void {
  // Both parts must be allowed, or neither is changed.
  if (!mayWearFrame(role, id) || !mayShowIcon(role, headId)) return refuse(out, Notice.NotOwned);
  Object.assign(profile(role), { headFrame: id, headPicId: headId });
  out.push(roleChange(role, { roleinfo: roleInfoOf(role) }));
}

function mayWearFrame(role: Role, id: number): boolean {
  // Type 1 needs a passed stage and type 2 an item in hand. Any other frame in the table is free
  // to wear, and an id outside it is refused.
  const row = Player_level.head.find((frame) => frame.head_id === id);
  if (row?.unlock_type === 1) return isPassed(role, row.pram1);
  if (row?.unlock_type === 2) return countOf(role, row.pram1) > 0;
  return row !== undefined;
}

/** Icon 0 stands for the avatar of the host platform. */
function mayShowIcon(role: Role, id: number): boolean {
  const row = Player_level.head_icon.find((icon) => icon.head_id === id);
  if (!row) return id === 0;
  // Type 0 needs the hero named by `param1`; icons of other types are open to everyone.
  return row.unlock_type !== 0 || heroOf(role, row.param1) !== undefined;
}

export const feature: Feature = {
  turn: Turn.Role,
  wakeUp: recoverEnergy,
  login(role, out) {
    const { exp, renames } = profile(role);
    const { level, round } = furthest(role);
    const whole = roleChange(role, {
      sendReason: 0,
      roleinfo: roleInfoOf(role),
      curExp: exp,
      mainFbLevel: level,
      mainFbRound: round,
      fightList: lineUpOf(role),
      energyUpTime: energyUpTime(role),
      setNameCount: renames,
      createTime: role.saved.createTime,
    });
    out.push(whole);
  },
  requests: [handle(PB_CSRoleWXInfoSetReq, rename), handle(PB_CSRoleSetHeadFrame, changeHead)],
  commands: {
    setrolelevel(role, out, level = 1) {
      // Kept within the level table: 0 becomes 1, and anything too high becomes the last level.
      profile(role).level = Math.min(Math.max(1, level), tables.levels.length);
      out.push(roleChange(role, { roleinfo: roleInfoOf(role) }));
    },
  },
};
