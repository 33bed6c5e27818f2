import { parse } from '../Store';
import { clubReport, shared, survey } from './community';
import { redeem } from './gifts';
import { testPayment } from './payment';
import { serverList, serverState } from './servers';
import type { SideRequest } from './Side';
import { agreement, notices } from './texts';
import { verify } from './verify';

/** Reports are for a service that watches many players; here nobody reads them. */
const ignored = (): object => ({ ret: 0 });

/** A battle that the developer has put into the data folder as `battle.json`. */
const savedBattle = ({ world, store }: SideRequest): object => (world.gm && parse(store.read('battle'))) || {};

/** Path → what stands there. The first answer names all the others, so only the client's first address is fixed. */
export const SIDE_CHANNELS: ReadonlyMap<string, (request: SideRequest) => object> = new Map([
  // What the client asks first: these addresses are its own.
  ['/side/dev/query.php', serverList],
  ['/side/dev/dev-query-v27.php', serverList],
  ['/side/servers', serverList],
  ['/side/verify', verify],
  ['/side/status', serverState],
  ['/side/notices', notices],
  ['/side/agreement', agreement],
  ['/side/report', ignored],
  ['/side/gift', redeem],
  ['/side/share', shared],
  ['/side/club', clubReport],
  ['/side/survey', survey],
  ['/side/pay', testPayment],
  ['/side/save', savedBattle],
]);
