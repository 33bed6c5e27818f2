/*
 * Reads a command's key and numbers out of bytes, looks the key up in a table and runs the entry
 * found, which changes the role and pushes messages to the client. The reply follows those
 * messages. It says whether the key was found and allowed, not whether the entry changed
 * something.
 */
import { PB_CSGMCommand, PB_SCGMCommand } from '#proto';
import { type Feature, handle } from './Feature';
import { gain, Reason } from './gain';
import { setHeroes } from './heroes';
import type { Out } from './Out';
import { profile, roleChange, roleInfoOf } from './profile';
import { lookAtIdle, waitLonger } from './returns';
import type { Role } from './Role';
import { tables } from './tables';

type Command = (role: Role, out: Out, ...numbers: number[]) => void;

const MOST = 100_000;

/** What testers can ask for, by the keys of their panel. */
const COMMANDS: Readonly<Record<string, Command>> = {
  additem(role, out, id = 0, num = 0) {
    if (num > 0 && num <= MOST && tables.isItem(id)) gain(role, out, [{ item_id: id, num }], Reason.Command);
  },
  allHerounlock: (role, out) => setHeroes(role, out, 1),
  allHeroMax: (role, out) => setHeroes(role, out, Infinity),
  setrolelevel(role, out, level = 1) {
    // Keeps the level within the rows of the level table: 0 becomes 1, and a number past the end
    // becomes the last level.
    profile(role).level = Math.min(Math.max(1, level), tables.levels.length);
    out.push(roleChange(role, { roleinfo: roleInfoOf(role) }));
  },
  gmmainfb(role, out, _unused = 0, seconds = 0) {
    waitLonger(role, seconds);
    lookAtIdle(role, out);
  },
};

/** Only with the development settings: the client shows its panel by a mark that anybody can set. */
function run(role: Role, { type, command }: PB_CSGMCommand, out: Out): void {
  const key = new TextDecoder().decode(type);
  // Without hasOwn, inherited names such as "toString" would be found too.
  const found = role.world.gm && Object.hasOwn(COMMANDS, key) ? COMMANDS[key] : undefined;
  // Text that is no number becomes 0, so "5 abc 2.7" gives 5, 0 and 2.
  const numbers = new TextDecoder()
    .decode(command)
    .split(' ')
    .map((text) => Math.floor(Number(text)) || 0);
  found?.(role, out, ...numbers.slice(0, 3));
  out.push(PB_SCGMCommand.create({ type, result: new TextEncoder().encode(found ? 'done' : 'refused') }));
}

export const commands: Feature = { requests: [handle(PB_CSGMCommand, run)] };
