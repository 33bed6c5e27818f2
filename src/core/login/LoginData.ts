import { Identity } from '../base/Identity';
import { CreateSMD, flip, smartdata } from '../base/SmartData';
import { DataBase } from '../net/DataBase';
import { PackageData } from '../start/PackageData';
import type { PublishInfo, QueryAnswer, ServerEntry, ServerInfo } from '../start/QueryAnswer';
import { ShownToday } from '../storage/ShownToday';
import { plLoginData } from './plLoginData';
import type { ResponseUserInfo, RoleEntry, VerifyAnswer } from './VerifyAnswer';

class LoginResultData {
  /** What the last login came to. */
  @smartdata result: number | undefined = undefined;
  /** The chosen server. */
  @smartdata currentId: number | undefined = undefined;
  @smartdata FlushNoticeIsRemind = false;
}

const NOTICE = 'NoticeRemind';
/** Servers in a group of the list. */
export const GROUP_SIZE = 10;

/** Who logs in, and the game servers on offer. It outlives a logout, which leads back to the same list. */
export class LoginData extends DataBase {
  readonly ResultData = CreateSMD(LoginResultData);
  server_info: ServerInfo | undefined;
  publish_info: PublishInfo | undefined;
  server_list: ServerEntry[] = [];
  server_map = new Map<number, ServerEntry>();
  /** Where the account has a role, in the order of the answer. */
  last_server_list: ServerEntry[] = [];
  server_role_list = new Map<number, RoleEntry>();
  rspUserInfo: ResponseUserInfo | undefined;
  /** The account had a role on some server. */
  havRole = false;
  /** The player has logged out: the host must not log in again by itself. */
  is_switch = 0;
  private readonly _LoginData = new plLoginData();

  constructor() {
    super();
    Identity.Inst().serverId = () => this.ResultData.currentId;
  }

  static GetUrlParm(): QueryAnswer | undefined {
    return PackageData.Inst().getQueryData();
  }

  /** A tester's account. */
  static IsWhite(): boolean {
    return LoginData.GetUrlParm()?.white_flag === 1;
  }

  SetServerInfo(info: ServerInfo): void {
    this.server_list = [...info.server_list].sort((a, b) => a.id - b.id);
    this.server_info = { ...info, server_list: this.server_list };
    this.server_map = new Map(this.server_list.map((server) => [server.id, server]));
  }

  SetPublishInfo(info: PublishInfo | undefined): void {
    this.publish_info = info;
  }

  /** The account has been verified: remembers who it is, and proposes the server that was played on last. */
  SetLoginData({ user, role_data = {} }: VerifyAnswer): void {
    this.rspUserInfo = user;
    const roles = Object.entries(role_data).filter(([id]) => this.server_map.has(Number(id)));
    this.last_server_list = roles.flatMap(([id]) => this.server_map.get(Number(id)) ?? []);
    this.havRole ||= roles.length > 0;
    const newest = roles
      .map(([, role]) => role)
      .reduce<RoleEntry | undefined>((a, b) => (a && a.last_login_time >= b.last_login_time ? a : b), undefined);
    const proposed = this.server_map.get(this.server_info?.last_server ?? -1) ?? this.server_list[0];
    this.ResultData.currentId = newest?.server_id ?? proposed?.id;
  }

  SetRoleData(role_data: VerifyAnswer['role_data'] = {}): void {
    this.server_role_list = new Map(Object.entries(role_data).map(([id, role]) => [Number(id), role]));
  }

  GetLoginData(): plLoginData {
    return this._LoginData;
  }

  GetLoginRespUserData(): ResponseUserInfo | undefined {
    return this.rspUserInfo;
  }

  GetServerInfo(): ServerInfo | undefined {
    return this.server_info;
  }

  GetPublishInfo(): PublishInfo | undefined {
    return this.publish_info;
  }

  GetServerList(): readonly ServerEntry[] {
    return this.server_list;
  }

  GetLastServerList(): readonly ServerEntry[] {
    return this.last_server_list;
  }

  /** The first server stands for one that is not listed. */
  GetServerItemInfoById(id: number | undefined): ServerEntry | undefined {
    return this.server_map.get(id ?? -1) ?? this.server_list[0];
  }

  GetCurServerInfo(): ServerEntry | undefined {
    return this.server_map.get(this.ResultData.currentId ?? -1);
  }

  GetServerRoleInfoById(id: number): RoleEntry | undefined {
    return this.server_role_list.get(id);
  }

  /** Group 0 holds the servers with a role of the account. */
  GetServerGroupCount(): number {
    return 1 + Math.ceil(this.server_list.length / GROUP_SIZE);
  }

  /** What a group is named after, counted from the oldest server; the first group holds the newest ones. */
  GetServerGroupRange(group: number): { from: number; to: number } {
    const from = GROUP_SIZE * (this.GetServerGroupCount() - 1 - group) + 1;
    return { from, to: from + GROUP_SIZE - 1 };
  }

  /** The highest id comes first. */
  GetShowServerShowListByGroup(group: number): ServerEntry[] {
    const { from, to } = this.GetServerGroupRange(group);
    const list = group === 0 ? this.last_server_list : this.server_list.slice(from - 1, to);
    return [...list].sort((a, b) => b.id - a.id);
  }

  /** The channel's three letters as a number: they fill its upper bytes. */
  get palt_spid(): number {
    const spid = PackageData.Inst().getSpid();
    return (spid.charCodeAt(0) << 8) + (spid.charCodeAt(1) << 16) + (spid.charCodeAt(2) << 24);
  }

  /** 1 until the notices have been opened today. */
  GetNoticeRed(): number {
    return ShownToday.IsDue(NOTICE) ? 1 : 0;
  }

  ClearNoticeFirstRemind(): void {
    if (!ShownToday.IsDue(NOTICE)) return;
    ShownToday.Mark(NOTICE);
    flip(this.ResultData, 'FlushNoticeIsRemind');
  }

  override onSwitch(): void {}
}
