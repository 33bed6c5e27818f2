import { Assets } from '../../engine/assets/Assets';
import { Launch } from '../../engine/Launch';
import { Chance } from '../../engine/Random';
import { ChannelAgent } from '../host/ChannelAgent';
import { Language } from '../text/Language';
import { HandOver } from './HandOver';
import { PackageData } from './PackageData';

/** What a program is said to weigh, and what each of its files adds to the part that has come, in kilobytes: nobody knows. */
const SIZE = [2000, 4000] as const;
const FILE = [1, 5] as const;

/**
 * Compares the announced bundles with those in use. Another program is fetched first and used after a restart; answers
 * false then, since this run ends here.
 */
export async function loadLocBundle(): Promise<boolean> {
  const { bundles } = Assets.I;
  const { g_UserInfo: info } = PackageData.Inst();
  const { param_list, version_info } = PackageData.Inst().getQueryData() ?? {};
  if (!HandOver.versions('packaged')) HandOver.setVersions('packaged', bundles.versions);

  const server = (info.isDebug && info.update_url) || param_list?.update_url;
  const { version: _, ...announced } = (info.isDebug && info.update_info) || version_info?.assets_info || {};
  const onBackup = Boolean(param_list?.update_url2) && bundles.server === param_list?.update_url2;
  if (server && !onBackup) bundles.server = server;
  const inUse = Launch.I.settings.assets.bundleVers['main'];
  const { main } = announced;
  if (!main || main === inUse) {
    HandOver.mainStarted();
    bundles.versions = { ...bundles.versions, ...announced };
    return true;
  }
  // A restart that finds nothing of this run would come here again, for ever.
  if (!HandOver.lasts() || HandOver.givesUp(main)) {
    // The package's own bundles fit each other, and need no server.
    bundles.remote = [];
    return true;
  }
  bundles.versions = { ...bundles.versions, ...announced };
  if (HandOver.get('fetched') !== main) await fetchProgram(main);
  writeHandOver();
  ChannelAgent.Inst().RestartProgram();
  return false;
}

/** The next start uses what the downloader uses now. */
export function writeHandOver(): void {
  const { server, versions } = Assets.I.bundles;
  HandOver.set('server', server);
  HandOver.setVersions('versions', versions);
  const backup = PackageData.Inst().params.update_url2;
  if (backup) HandOver.set('backup', backup);
}

/** A failure shows itself at the next start, which then tries another server. */
async function fetchProgram(version: string): Promise<void> {
  HandOver.set('fetched', version);
  const { bundles } = Assets.I;
  const { Preparing, Downloading, Extracting } = Language.Common;
  const within = ([from, to]: readonly [number, number]): number => from + Chance.I.looks.next() * (to - from);
  const size = within(SIZE);
  let shown = 0;
  tell(Preparing, '', 0);
  bundles.remote = [...new Set([...bundles.remote, 'main'])];
  bundles.drop('main');
  const progress = (): void => {
    shown = Math.min(size, shown + within(FILE));
    tell(Downloading, `${shown.toFixed(2)}KB/${size.toFixed(2)}KB`, shown / size);
  };
  await bundles.load('main', progress).catch((error: unknown) => console.error('The update did not come:', error));
  tell(Extracting, `${size.toFixed(2)}KB/${size.toFixed(2)}KB`, 1);
}

function tell(title: string, speed: string, pro: number): void {
  ChannelAgent.Inst().MainAgent?.setProTipText({ title, speed, pro, proText: '' });
}

/**
 * Asked before each retry of a download: with a backup server, every second retry goes to the other one, and so does
 * everything after it.
 */
export function onDownloadRetry(count: number, url: string): string {
  const { bundles } = Assets.I;
  const { update_url, update_url2 } = PackageData.Inst().params;
  const from = bundles.server;
  if (count <= 0 || count % 2 === 1 || !from || !update_url || !update_url2) return url;
  const to = from === update_url ? update_url2 : update_url;
  bundles.server = to;
  for (const name of ['resources', 'internal']) {
    const bundle = bundles.get(name);
    if (bundle && bundles.remote.includes(name)) bundle.base = `${to}remote/${name}/`;
  }
  return url.startsWith(from) ? to + url.slice(from.length) : url;
}
