import { platform } from '../../engine/platform/Platform';
import type { BundleVersions } from './QueryAnswer';

/** What the package's prices are in: the place of its sign in `Language.Recharge.GoldType`. */
export enum Recharge_Currency {
  RMB,
  New_Taiwan_Currency,
  DOLLAR,
}

/** The currency that a recharge request names for a package's own. */
export const Recharge_Currency_ToCFG: Readonly<Record<Recharge_Currency, Recharge_Currency>> = {
  [Recharge_Currency.RMB]: Recharge_Currency.DOLLAR,
  [Recharge_Currency.New_Taiwan_Currency]: Recharge_Currency.New_Taiwan_Currency,
  [Recharge_Currency.DOLLAR]: Recharge_Currency.RMB,
};

/** What the package is started with. A host or the page gives a record with any of these. */
export class PackageInfo {
  /** The package's own id; "dev" is a developer's. A record names it `spid`. */
  package_spid = 'dev';
  /** The channel's id, and that of its accounts; known with the list of servers. */
  spid = 'dev';
  plat_spid = '0';
  version = '1.0.0';
  /** The number of the build. */
  pkg = '1.0.0';
  device = 'chrome';
  IMEA = '0';
  isDebug = false;
  /** A debug package that asks the public server for the list. */
  isOut = false;
  queryUrl = '';
  /** The package can fetch newer bundles than its own. */
  hotUpdate = false;
  /** For debug packages: in place of the announced update. */
  update_url = '';
  update_info: BundleVersions | undefined;
  /** The height of the notch in the page's pixels. */
  inseid = 0;
  /** Signs the requests for gift codes; their service holds the same. */
  gift_key = '5d0c1f3b9a7e4286b1d8e6f02c94a37e';
  language = 'en';
  currency = Recharge_Currency.DOLLAR;
  /** Signs the reports of payments; a package brings the one that its service knows. */
  payEventKey = '';
  gameFPS = { main: 60, battle: 60 };
  /** Resource path → the one that is loaded in its place. */
  changRes: Readonly<Record<string, string>> = {};
}

/** Fields that come as texts, but are none. */
const FLAGS: readonly string[] = ['isDebug', 'isOut'];
/** A record from outside must not reach what every object shares. */
const REFUSED: readonly string[] = ['__proto__', 'constructor', 'prototype'];

/** The defaults, with everything that the record names. What the client does not know is kept as well. */
export function packageInfo(record: unknown): PackageInfo {
  const info = new PackageInfo();
  for (const [key, value] of Object.entries(record instanceof Object ? record : {})) {
    if (REFUSED.includes(key)) continue;
    // A browser's name says nothing, and the device has one of its own.
    if (key === 'device' && value === 'chrome') continue;
    const own = FLAGS.includes(key) && typeof value === 'string' ? value === 'true' : (value as unknown);
    Reflect.set(info, key === 'spid' ? 'package_spid' : key, own);
  }
  return info;
}

/** Where the list of servers is asked for, unless the package says it. Both are the page's own server here. */
export const QUERY_SERVERS = {
  development: (): string => `${platform().origin}/side`,
  public: (): string => `${platform().origin}/side`,
};
