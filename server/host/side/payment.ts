import { Deed } from '../../../config/deeds';
import { did } from '../../role/deeds';
import { deliver, offerFor } from '../../role/orders';
import { Notice, refuse } from '../../role/refuse';
import { part } from '../../role/Role';
import type { SideRequest } from './Side';
import { uidOf } from './verify';

/** Orders that were paid, so that asking twice delivers once. */
const orders = part('orders', () => ({ paid: [] as string[] }));

/** An order's id says who buys what: server_role_spid_user_time_version_type-seq-param. */
const ORDER = /^(\d+)_(\d+)_\w+?_([0-9a-f]+)_\d+_[\w.]{0,40}_(\d+)-(\d+)-(\d+)$/;
const LONGEST_ORDER = 200;

enum Result {
  Paid,
  Refused,
}

/** The test payment: it takes play money, which nobody has to own. The goods wait for the role's next request. */
export function testPayment({ get, accounts, change }: SideRequest): { ret: Result } {
  const order = get('app_order_id').slice(0, LONGEST_ORDER);
  const [, server, roleId, user, type, seq, param] = ORDER.exec(order) ?? [];
  const account = accounts.byRole(Number(roleId));
  const isBuyer = account && String(account.role.server) === server && uidOf(account.role.account) === user;
  if (!isBuyer || !account.session.key) return { ret: Result.Refused };
  let ret = Result.Refused;
  change(account.role.id, (role, out) => {
    const { paid } = orders(role);
    if (!paid.includes(order)) {
      const offer = offerFor(role, out, { type: Number(type), seq: Number(seq), param: Number(param) });
      if (!offer) return;
      if (Number(get('money')) !== offer.price / 10) return refuse(out, Notice.Impossible);
      paid.push(order);
      deliver(role, out, offer);
      did(role, out, Deed.Money, offer.price, Number(type));
    }
    ret = Result.Paid;
  });
  return { ret };
}
