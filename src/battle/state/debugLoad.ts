import { LoginData } from '../../core/login/LoginData';
import { PackageData } from '../../core/start/PackageData';
import { platform } from '../../engine/platform/Platform';
import type { BattleSaveData } from './BattleSave';
import { parseSave } from './saveFile';

/** For testers: a save that somebody sends with a report, from the server's address for it or else out of a file. */
export async function loadSave(): Promise<BattleSaveData | undefined> {
  if (!PackageData.Inst().getIsDebug() && !LoginData.IsWhite()) return undefined;
  const url = PackageData.Inst().params.save_url;
  const text = url ? await fetchText(url) : await platform().pickText?.();
  return text ? parseSave(text) : undefined;
}

async function fetchText(url: string): Promise<string | undefined> {
  const { status, body } = await platform().http({ method: 'GET', url });
  return status === 200 ? new TextDecoder().decode(body) : undefined;
}
