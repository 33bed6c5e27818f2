import type { Grants, SealedData } from '../../engine/platform/MiniGame';
import { platform } from '../../engine/platform/Platform';
import { Identity } from '../base/Identity';
import { Singleton } from '../base/Singleton';
import { Timer, type TimerHandle } from '../base/Timer';
import { ConstValue } from '../enums/ConstValue';
import { LoginData } from '../login/LoginData';
import { Views } from '../mod/Views';
import { Outside } from '../model/Outside';
import { HTTP } from '../net/HTTP';
import { PackageData, queryOf } from '../start/PackageData';
import { PreloadToolFuncs } from '../start/PreloadToolFuncs';
import { Language } from '../text/Language';

/** Seconds after the player's return to the game until the host is asked. */
const CALM = 2;
/** The scope has been offered on the host's settings page; it is not offered again. */
const OFFERED = -1;

/** What players do in the host's club of the game, which the game's own service is told. Only one host has such a club. */
export class GameClub extends Singleton {
  /** So many reports with the host's data are sent before the count of likes decides. */
  checkWxGameLikeDataTime = 5;
  /** The club's feature puts the count here. */
  InfoLikeCount: () => number = () => 0;
  private waiting: TimerHandle | undefined;
  private _wx_auth: Grants = {};
  private readonly _wx_auth_failTip = new Map<string, number>();

  checkWxGameData(type = 1, tip?: string): void {
    const { game_circle_url, game_circle_type } = PackageData.Inst().params;
    const role_id = Identity.Inst().roleId();
    const { miniGame } = platform();
    const { token } = LoginData.Inst().GetLoginData();
    const getData = miniGame?.api.getGameClubData;
    if (!role_id || miniGame?.kind !== 'wechat' || !game_circle_url) return;
    if (!token || !getData || !game_circle_type) return;
    const server_id = Identity.Inst().serverId() ?? 0;
    const keys = { server_id, role_id, plat_id: PackageData.Inst().getPlatSpid(), type, token };
    const success = ({ errMsg, encryptedData, iv, signature }: SealedData): void => {
      console.log('获取游戏圈信息:', errMsg);
      this.checkWxGameLikeDataTime -= 1;
      HTTP.GetJson(game_circle_url + queryOf({ ...keys, encryptedData, iv, signature }));
    };
    this.checkWxAuth(PreloadToolFuncs.ENUM_WX_AUTHSETTING.gameClubData, tip, (granted) => {
      if (granted) getData.call(miniGame.api, { dataTypeList: game_circle_type, success });
    });
  }

  /** The player has come back to the game, perhaps from the club. */
  onShow(): void {
    const { likeTime } = ConstValue.UiBaseUserValue;
    if (this.InfoLikeCount() > likeTime && this.checkWxGameLikeDataTime < 0) return;
    Timer.Inst().CancelTimer(this.waiting);
    this.waiting = Timer.Inst().AddRunTimer(() => this.checkWxGameData(), CALM, 1);
  }

  /** Asks for a permission of the host. With a tip, the player is told first what it is for. */
  checkWxAuth(scope: string, tip: string | undefined, done: (granted: boolean) => void): void {
    const api = platform().miniGame?.api;
    if (!api?.getSetting || this._wx_auth[scope]) {
      done(this._wx_auth[scope] ?? false);
      return;
    }
    api.getSetting({
      success: ({ authSetting }) => {
        this._wx_auth = authSetting;
        const granted = authSetting[scope] ?? false;
        if (granted || Outside.Inst().IsBattle()) done(granted);
        else if (tip && this._wx_auth_failTip.has(scope)) this.offerSettings(scope, tip, done);
        else if (tip) ask(tip, () => this.authorize(scope, done));
        else this.authorize(scope, done);
      },
    });
  }

  private authorize(scope: string, done: (granted: boolean) => void): void {
    platform().miniGame?.api.authorize?.({
      scope,
      success: () => {
        this._wx_auth = { ...this._wx_auth, [scope]: true };
        done(true);
      },
      fail: () => this._wx_auth_failTip.set(scope, ConstValue.UiBaseUserValue.openSetting),
    });
  }

  /** Once refused, the host's prompt never comes again: only its settings page helps, and that is offered once. */
  private offerSettings(scope: string, tip: string, done: (granted: boolean) => void): void {
    if (this._wx_auth_failTip.get(scope) === OFFERED) return;
    this._wx_auth_failTip.set(scope, OFFERED);
    const success = ({ authSetting }: { readonly authSetting: Grants }): void => {
      this._wx_auth = authSetting;
      if (authSetting[scope]) done(true);
    };
    ask(tip, () => platform().miniGame?.api.openSetting?.({ success }));
  }
}

function ask(content: string, confirmFunc: () => void): void {
  const { confim: confirmText, tip: titleShow } = Language.BreakLIne;
  Views.Inst().OpenView('DialogTipsView', { content, confirmFunc, confirmText, titleShow });
}
