import { PB_SCRechargeInfo } from '#proto';
import { Deed } from '../../../config/deeds';
import { did } from '../../role/deeds';
import { gain, Reason } from '../../role/gain';
import { part, Role } from '../../role/Role';
import type { SideRequest } from './Side';

/** Orders that were paid, so that asking twice delivers once. */
const orders = part('orders', () => ({ paid: [] as string[] }));

/**
 * A payment for developers, which costs nothing. The order's id says who buys what:
 * server_role_spid_user_time_version_type-seq-param.
 */
export function testPayment({ get, accounts, world, change }: SideRequest): object {
  const order = get('app_order_id');
  const [server, roleId, , , , , offer = ''] = order.split('_');
  const [type = 0, seq = 0, param = 0] = offer.split('-').map(Number);
  const account = accounts.byRole(Number(roleId));
  const found = account && world.features.offers[type]?.(new Role(account.role, world), seq, param);
  if (!world.gm || !found || String(account?.role.server) !== server || Number(get('money')) * 10 !== found.price) {
    return { ret: 1 };
  }
  change(Number(roleId), (role, out) => {
    const { paid } = orders(role);
    if (paid.includes(order)) return;
    paid.push(order);
    gain(role, out, found.items, Reason.Common);
    found.deliver?.(role, out);
    out.push(PB_SCRechargeInfo.create());
    did(role, out, Deed.Money, found.price, type);
  });
  return { ret: 0 };
}
