import { type AssetRequest, Assets } from '../../engine/assets/Assets';
import type { AssetInfo } from '../../engine/assets/Bundle';
import { Base64 } from '../util/Base64';
import { HandOver } from './HandOver';

const LOCAL = 'loc_';
/** Their content is looked up in this order. */
const FAMILIES = ['resources', 'internal'] as const;

/**
 * Loads the tables of the bundles that came with the package. From then on whatever an update has left as it was is read
 * from the package, and only what has changed is fetched.
 */
export async function loadLocalBundle(): Promise<void> {
  const { bundles, steps } = Assets.I;
  const toPackage = (url: string): string => url.replace(LOCAL, '');
  bundles.urlSteps.push(toPackage);
  try {
    for (const name of [...FAMILIES].reverse()) {
      // A newer program has not read the package's settings itself.
      const version = HandOver.versions('packaged')?.[name];
      if (!version) continue;
      bundles.versions[LOCAL + name] = version;
      await bundles.load(LOCAL + name);
    }
    await bundles.load('internal');
    steps.unshift(checkLocUUid);
  } catch (error) {
    // Then everything comes from the server.
    console.error('The bundles of the package could not be read:', error);
    for (const name of FAMILIES) bundles.drop(LOCAL + name);
  } finally {
    bundles.urlSteps.splice(bundles.urlSteps.indexOf(toPackage), 1);
    // They belong to the package, not to what the next start is told to use.
    for (const name of FAMILIES) delete bundles.versions[LOCAL + name];
  }
}

/** Names the bundle that a request goes to: the package's own copy, if that is the same. */
export function checkLocUUid(request: AssetRequest): string | undefined {
  const { bundles } = Assets.I;
  for (const family of request.bundle === undefined ? FAMILIES : []) {
    const remote = bundles.get(family);
    const files = remote && Assets.I.filesOf(remote, request);
    if (!files?.length) continue;
    const local = bundles.get(LOCAL + family);
    const same = local !== undefined && files.every((file) => isSame(remote?.info(file), local.info(file)));
    request.bundle = same ? LOCAL + family : family;
    break;
  }
  return request.bundle;
}

/** The long form of an id of 22 characters: two hexadecimal digits, then three for each two of Base64. Others stay. */
export function decodeUuid(text: string): string {
  const [short = ''] = text.split('@');
  if (short.length !== 22) return text;
  const six = (at: number): number => Base64._keyStr.indexOf(short.charAt(at));
  let digits = short.slice(0, 2);
  for (let at = 2; at < short.length; at += 2) digits += ((six(at) << 6) | six(at + 1)).toString(16).padStart(3, '0');
  return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-') + text.slice(short.length);
}

function isSame(remote: AssetInfo | undefined, local: AssetInfo | undefined): boolean {
  if (!remote || !local || remote.ver !== local.ver || remote.nativeVer !== local.nativeVer) return false;
  return remote.packs.every((pack, at) => {
    const own = local.packs[at];
    return own?.uuid === pack.uuid && own.ver === pack.ver && own.nativeVer === pack.nativeVer;
  });
}
