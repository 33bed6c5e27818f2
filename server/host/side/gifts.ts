/*
 * Checks a signed gift-code request and, if it passes, mails the code's items to the role. The
 * signature and the named account come first, then the code, then the role's spent codes and
 * level; the first check that fails decides the answer. Spending the code and sending the mail
 * happen together inside `change`.
 */
import { MAILS } from '../../../config/mails';
import type { ItemNum } from '../../../config/row';
import { MD5 } from '../../../src/core/util/MD5';
import { letterOf, sendMail } from '../../role/mail';
import { profile } from '../../role/profile';
import { part, Role } from '../../role/Role';
import { GIFT_CODES, GIFT_KEY } from '../../settings';
import type { SideRequest } from './Side';

/** The numbers that the gift-code window has texts for. */
enum Result {
  Given = 0,
  WrongCode = 1,
  UsedByYou = 2,
  LevelTooLow = 6,
  BadRequest = 7,
}

const used = part('giftCodes', () => ({ codes: [] as string[] }));

/**
 * The order matters: the values are joined in this order, with the key last, before they are
 * hashed.
 */
const SIGNED = ['spid', 'server', 'user', 'role', 'level', 'card', 'time'] as const;

/** Mails a code's present to a role, once. It arrives with the role's next request. */
export function redeem({ get, accounts, world, change }: SideRequest): { ret: Result } {
  const account = accounts.byRole(Number(get('role')));
  if (get('sign') !== MD5.encode(SIGNED.map(get).join('') + GIFT_KEY)) return { ret: Result.BadRequest };
  if (account?.role.account !== get('user') || String(account.role.server) !== get('server')) {
    return { ret: Result.BadRequest };
  }
  // ' abc1 ' is looked up as 'ABC1', while the signature above covers the card as it was sent.
  const code = get('card').trim().toUpperCase();
  const gift = GIFT_CODES.find((one) => one.code === code);
  if (!gift) return { ret: Result.WrongCode };
  const role = new Role(account.role, world);
  if (used(role).codes.includes(code)) return { ret: Result.UsedByYou };
  if (profile(role).level < gift.level) return { ret: Result.LevelTooLow };
  const items: readonly ItemNum[] = gift.items;
  change(role.id, (changed, out) => {
    used(changed).codes.push(code);
    sendMail(changed, out, { ...letterOf(MAILS.gift), items });
  });
  return { ret: Result.Given };
}
