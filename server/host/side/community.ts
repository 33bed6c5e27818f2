import { countLike } from '../../features/club';
import { countFriend } from '../../features/invite';
import { parse } from '../Store';
import type { SideRequest } from './Side';
import { uidOf } from './verify';

const DONE = { ret: 0 };
const REFUSED = { ret: 1 };

/** A player has opened the game from somebody's invitation. Both roles must belong to the accounts that are named. */
export function shared({ get, accounts, change }: SideRequest): object {
  const friend = accounts.byRole(Number(get('roleId')))?.role;
  const host = accounts.byRole(Number(get('share_roleId')))?.role;
  if (!friend || !host) return REFUSED;
  if (uidOf(friend.account) !== get('userId') || uidOf(host.account) !== get('share_userId')) return REFUSED;
  change(host.id, (role, out) => countFriend(role, out, friend));
  return DONE;
}

/** The host has told what a player did in the game's club. */
export function clubReport({ get, accounts, change }: SideRequest): object {
  const role = accounts.byRole(Number(get('role_id')))?.role;
  if (!role || String(role.server) !== get('server_id') || !get('encryptedData')) return REFUSED;
  change(role.id, countLike);
  return DONE;
}

const MOST_ANSWERS = 200;
const LONGEST = 500;

/** Keeps the newest answers to the questionnaire as `survey.json` in the data folder, and a damaged one beside it. */
export function survey({ get, store, world }: SideRequest): object {
  const text = store.read('survey');
  const found = parse(text);
  const answers = Array.isArray(found) ? found : [];
  if (text && !Array.isArray(found)) store.write('damaged-survey', text);
  answers.push({ at: world.now, stars: Number(get('stars')), words: get('words').slice(0, LONGEST) });
  store.write('survey', JSON.stringify(answers.slice(-MOST_ANSWERS)));
  return DONE;
}
