import { PB_CSGMCommand, PB_SCGMCommand } from '#proto';
import { type Feature, handle, noted, tellEverything } from '../role/Feature';
import type { Out } from '../role/Out';
import type { Role } from '../role/Role';

/** The key is said back, and answers are saved. */
const LONGEST_KEY = 64;

/** Only with the development settings: the client shows its panel by a mark that anybody can set. */
function run(role: Role, { type, command }: PB_CSGMCommand, out: Out): void {
  const key = new TextDecoder().decode(type);
  const found = role.world.gm ? role.world.features.commands[key] : undefined;
  const numbers = new TextDecoder()
    .decode(command)
    .split(' ')
    .map((text) => Math.floor(Number(text)) || 0);
  found?.(role, out, ...numbers.slice(0, 3));
  out.push(
    PB_SCGMCommand.create({
      type: type.subarray(0, LONGEST_KEY),
      result: new TextEncoder().encode(found ? 'done' : 'refused'),
    }),
  );
}

export const feature: Feature = {
  requests: [handle(PB_CSGMCommand, run)],
  commands: {
    // The client has done these itself.
    OpenView: noted,
    OpenViewByKey: noted,
    langswitch: noted,
    // A changed table starts the server anew by itself; what is left to do is to tell the client.
    reloadconfig: tellEverything,
  },
};
