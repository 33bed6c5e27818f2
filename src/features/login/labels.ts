import { LoginData } from '../../core/login/LoginData';
import { PackageData } from '../../core/start/PackageData';
import { Language } from '../../core/text/Language';
import { Format } from '../../core/text/TextHelper';

/** What a player can tell who asks for help. */
export function versionText(): string {
  const uid = LoginData.Inst().rspUserInfo?.uid ?? '';
  const resources = PackageData.Inst().getQueryData()?.version_info?.assets_info?.['resources'] ?? '';
  // Nobody has a number before the login.
  const lines = Language.Login.version.split('\n').filter((line) => uid || !line.includes('{2}'));
  return Format(lines.join('\n'), PackageData.Inst().getVersion(), resources, uid);
}

/** Who publishes the game, and under which numbers: three lines. */
export function publisherTexts(): readonly string[] {
  const { company = '', game_num = '' } = LoginData.Inst().GetPublishInfo() ?? {};
  const [second = '', third = ''] = game_num.split('\r\n');
  return [company, second, third];
}
