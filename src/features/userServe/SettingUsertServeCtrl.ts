import { ChannelAgent } from '../../core/host/ChannelAgent';
import { GameToChannel } from '../../core/host/messages';
import { Mod } from '../../core/mod/Mod';
import { BaseCtrl } from '../../core/net/BaseCtrl';
import { SettingUsertServeData } from './SettingUsertServeData';

/** The game's pages elsewhere, as the publisher names them; without an address there is no button for it. */
export const COMMUNITY = { facebook: '', discord: '' };

export class SettingUsertServeCtrl extends BaseCtrl {
  override initCtrl(): void {
    const data = SettingUsertServeData.Inst();
    this.remind(Mod.MainOther.Setting, data.FlushlData, () => data.GetRedNumKf());
  }

  skipFacebook(): void {
    ChannelAgent.Inst().OnMessage(GameToChannel.OpenUrl, COMMUNITY.facebook);
  }

  skipDiscord(): void {
    ChannelAgent.Inst().OnMessage(GameToChannel.OpenUrl, COMMUNITY.discord);
  }
}
