import type { HostApi } from '../../engine/platform/MiniGame';
import { platform } from '../../engine/platform/Platform';
import { HTTP } from '../net/HTTP';
import { ReportManager } from '../report/ReportManager';
import { Report2Type } from '../report/ReportType';
import { Base64 } from '../util/Base64';
import { MD5 } from '../util/MD5';
import { PackageData } from './PackageData';

/** Small tools that are there before the game is. */
export class PreloadToolFuncs {
  static readonly _keyStr = Base64._keyStr;

  /** What a mini-game host can be asked for. */
  static readonly ENUM_WX_AUTHSETTING = {
    userInfo: 'scope.userInfo',
    userLocation: 'scope.userLocation',
    werun: 'scope.werun',
    writePhotosAlbum: 'scope.writePhotosAlbum',
    WxFriendInteraction: 'scope.WxFriendInteraction',
    gameClubData: 'scope.gameClubData',
  } as const;

  /** The mini-game host's own interface, if the client runs in one. */
  static get wx(): HostApi | undefined {
    return platform().miniGame?.api;
  }

  /** Answers with -1 and nothing else when no object came. */
  static HttpGetJson(url: string, callback?: (status: number, answer: object | undefined) => void): void {
    HTTP.GetJson(url, (status, answer) => callback?.(answer ? status : -1, answer));
  }

  static reportGameStart2(): void {
    const device = PackageData.Inst().getDevice();
    ReportManager.Inst().reportGameStart2([Report2Type.ID_12, device, Report2Type.p_model, Report2Type.p_system]);
  }

  static Base64Encode(text: string): string {
    return Base64.encode(text);
  }

  static md5Encode(text: string): string {
    return MD5.encode(text);
  }
}
