import { CreateSMD, flip, smartdata } from '../../core/base/SmartData';
import { Cfg } from '../../core/config/Cfg';
import { LoginData } from '../../core/login/LoginData';
import { DataBase } from '../../core/net/DataBase';
import { HTTP } from '../../core/net/HTTP';
import { queryOf } from '../../core/start/PackageData';
import { LocalStorageHelper } from '../../core/storage/LocalStorageHelper';
import { LH } from '../../core/text/LH';

class UsertServeFlushData {
  @smartdata user_protocol_change = false;
  @smartdata kefu_change = false;
  /** What the player has answered last. */
  @smartdata user_protocol_change_select = false;
}

/** What the agreement service says. */
interface UserProtocol {
  /** The user agreement. */
  readonly user_agree_content?: string;
  /** The privacy policy. */
  readonly content?: string;
}

/** A text that explains something, in the player's language. */
export interface WordDes {
  /** -1 when there is no such text. */
  readonly id: number;
  readonly name: string;
  readonly word: string;
}

const AGREED = 1;
const REFUSED = -1;
/** Texts that no table has. */
enum Document {
  CustomerService = 1,
  UserAgreement = 2,
  Privacy = 3,
}

/** Long texts: those of the tables, the agreements and whether the player has accepted them. */
export class SettingUsertServeData extends DataBase {
  readonly FlushlData = CreateSMD(UsertServeFlushData);
  private rspUserProtocol: UserProtocol | undefined;
  private red_num_kf = 0;

  static IsUserProtocolAgree(): boolean {
    return LocalStorageHelper.PrefsInt(LocalStorageHelper.ProtocolAgree()) === AGREED;
  }

  static SetUserProtocolAgree(agree: boolean): void {
    LocalStorageHelper.PrefsInt(LocalStorageHelper.ProtocolAgree(), agree ? AGREED : REFUSED);
    SettingUsertServeData.Inst().FlushlData.user_protocol_change_select = agree;
  }

  GetWordDes(id: number): WordDes {
    const row = Cfg.CfgWordDes?.word.find((one) => one.id === id);
    if (!row) return { id: -1, name: '', word: '' };
    return { id, name: LH.GetLangCfgStrById(row.name), word: LH.GetLangCfgStrById(row.word) };
  }

  GetLoginUserProtocol(type: number): string {
    switch (type) {
      case Document.CustomerService:
        return LoginData.GetUrlParm()?.param_list?.publish_info?.customer_gm?.wx_id ?? '';
      case Document.UserAgreement:
        return this.userInfo?.user_agree_content ?? '';
      case Document.Privacy:
        return this.userInfo?.content ?? '';
      default:
        return this.GetWordDes(type).word;
    }
  }

  /** While there is none, each look asks for it. */
  get userInfo(): UserProtocol | undefined {
    if (!this.rspUserProtocol) this.RequestUserProtocol();
    return this.rspUserProtocol;
  }

  RequestUserProtocol(): void {
    const { param_list, server_info } = LoginData.GetUrlParm() ?? {};
    if (!param_list?.user_protocol_url || !server_info) return;
    HTTP.GetJson(param_list.user_protocol_url + queryOf({ spid: server_info.spid }), (_, answer) => {
      const first: unknown = answer && 'data' in answer && Array.isArray(answer.data) ? answer.data[0] : undefined;
      if (first instanceof Object) this.SetLoginUserProtocol(first);
    });
  }

  SetLoginUserProtocol(record: UserProtocol): void {
    this.rspUserProtocol = record;
    flip(this.FlushlData, 'user_protocol_change');
  }

  /** Messages of the customer service that the player has not read. */
  SetRedNumKf(count: number): void {
    this.red_num_kf = count;
    flip(this.FlushlData, 'kefu_change');
  }

  GetRedNumKf(): number {
    return this.red_num_kf;
  }

  override onSwitch(): void {
    this.SetRedNumKf(0);
  }
}
