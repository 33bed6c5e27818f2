import { createHash } from 'node:crypto';
import { profile, utf8 } from '../../role/profile';
import { Role } from '../../role/Role';
import type { SideRequest } from './Side';

const LONGEST = 64;

/**
 * Names the account of whoever asks. There is no password: the server stands on the player's own machine, and an account
 * is only a name for a set of roles.
 */
export function verify({ get, accounts, world }: SideRequest): object {
  const account = get('userId').trim().normalize();
  if (account === '' || account.length > LONGEST) return { ret: 1 };
  accounts.verify(account, world.now);
  const roles = accounts.all().filter(({ role }) => role.account === account);
  return {
    ret: 0,
    user: {
      account,
      // Developers may enter a server that is closed to players.
      account_type: world.gm ? 1 : 0,
      uid: uidOf(account),
      openid: '',
      fcm_flag: 0,
      login_sign: '',
      login_time: world.now,
    },
    role_data: Object.fromEntries(
      roles.map(({ role }) => {
        const { name, level } = profile(new Role(role, world));
        return [
          role.server,
          {
            // One character for each byte, as the client expects of a role's name here.
            role_name: String.fromCharCode(...utf8(name)),
            level,
            last_login_time: role.lastLogin,
            server_id: role.server,
          },
        ];
      }),
    ),
  };
}

/** What orders and reports call an account. */
export const uidOf = (account: string): string => createHash('sha256').update(account).digest('hex').slice(0, 12);
