import { platform } from '../../engine/platform/Platform';
import { Chance } from '../../engine/Random';
import { Time } from '../../engine/Time';
import { only } from '../../engine/World';
import { LH } from '../text/LH';
import { MD5 } from '../util/MD5';
import { type PackageInfo, packageInfo, QUERY_SERVERS } from './PackageInfo';
import type { QueryAnswer } from './QueryAnswer';

/** Where the client runs; at most one is true. */
export const NO_PLANT = { QQ: false, WEACHAT: false, WEB: false, KUAISHOU: false, DOUYIN: false };
type Plant = keyof typeof NO_PLANT;

const PLANT_OF = { qq: 'QQ', wechat: 'WEACHAT', kuaishou: 'KUAISHOU', bytedance: 'DOUYIN', oppo: undefined } as const;

const DEVICE_ID = 'CaculDeviceID';
const LOGOS = ['_sc', '_tc', ''] as const;

class Holder {
  data: PackageData | undefined;
}

/** What the client knows before it talks to a game server: its package, and the answer with the list of servers. */
export class PackageData {
  static Inst(): PackageData {
    return (only(Holder).data ??= new PackageData());
  }

  static Destroy(): void {
    only(Holder).data = undefined;
  }

  g_UserInfo: PackageInfo = packageInfo(undefined);
  GAME_PLANT = NO_PLANT;
  private answer: QueryAnswer | undefined;

  /** `hostData` is the host's own record, as JSON; a page may give one as well. */
  init(hostData?: string): void {
    this.setGameUserInfo(parsed(hostData) ?? platform().launchData);
    this.setH5Device();
    this.setPlant();
  }

  setGameUserInfo(record: unknown): void {
    this.g_UserInfo = packageInfo(record);
  }

  get query_url(): string {
    const info = this.g_UserInfo;
    const id = encodeURIComponent(info.package_spid);
    const own =
      info.isDebug && !info.isOut
        ? `${QUERY_SERVERS.development()}/${id}/${id}-query-v27.php`
        : `${QUERY_SERVERS.public()}/${id}/query.php`;
    const keys = {
      plat: info.package_spid,
      version: info.version,
      pkg: info.pkg,
      device: info.device,
      os: platform().os,
      v: Time.I.wall,
    };
    return (info.queryUrl || own) + queryOf(keys);
  }

  /** A tester's account gets the update that testers try out. */
  setQueryData(answer: QueryAnswer): void {
    const { param_list, version_info, white_flag } = answer;
    const white = white_flag === 1 && {
      param_list: { ...param_list, update_url: param_list?.update_url_white ?? '' },
      version_info: { ...version_info, assets_info: version_info?.assets_info_white ?? {} },
    };
    this.answer = { ...answer, ...white };
    this.setSpid(answer.server_info.spid);
    this.setPlatSpid(answer.server_info.spid);
  }

  getQueryData(): QueryAnswer | undefined {
    return this.answer;
  }

  /** The addresses and switches that came with the list of servers; none before it. */
  get params(): NonNullable<QueryAnswer['param_list']> {
    return this.answer?.param_list ?? {};
  }

  /** Whether the answer switches something on. */
  isOn(name: keyof NonNullable<NonNullable<QueryAnswer['param_list']>['switch_list']>): boolean {
    return Boolean(this.answer?.param_list?.switch_list?.[name]);
  }

  getSpid = (): string => this.g_UserInfo.spid;
  getPackage_spid = (): string => this.g_UserInfo.package_spid;
  getPlatSpid = (): string => this.g_UserInfo.plat_spid;
  getQueryUrl = (): string => this.g_UserInfo.queryUrl;
  getIsOut = (): boolean => this.g_UserInfo.isOut;
  getIsDebug = (): boolean => this.g_UserInfo.isDebug;
  getIMEA = (): string => this.g_UserInfo.IMEA;
  getVersion = (): string => this.g_UserInfo.version;
  getPkg = (): string => this.g_UserInfo.pkg;
  getDevice = (): string => this.g_UserInfo.device;
  getHotUpdate = (): boolean => this.g_UserInfo.hotUpdate;

  setSpid(spid: string): void {
    this.g_UserInfo.spid = spid;
  }

  setPlatSpid(spid: string): void {
    this.g_UserInfo.plat_spid = spid;
  }

  setChangRes(map: Readonly<Record<string, string>>): void {
    this.g_UserInfo.changRes = map;
  }

  /** Packages for players have logos of their own. */
  getLogin_logo(): string {
    const { package_spid } = this.g_UserInfo;
    const logo = `loader/login/login_logo${LOGOS[LH.LangType ?? 0] ?? ''}`;
    return package_spid === 'dev' ? logo : `${logo}_${package_spid}`;
  }

  /** One id for as long as the device keeps it, whatever the record said. */
  private setH5Device(): void {
    const { storage } = platform();
    const stored = storage.get(DEVICE_ID);
    const id = stored || newDeviceId();
    if (!stored) storage.set(DEVICE_ID, id);
    this.g_UserInfo.device = id;
  }

  private setPlant(): void {
    const { miniGame, native } = platform();
    const plant: Plant | undefined = miniGame ? PLANT_OF[miniGame.kind] : native ? undefined : 'WEB';
    this.GAME_PLANT = plant ? { ...NO_PLANT, [plant]: true } : NO_PLANT;
  }
}

/** "?a=1&b=2"; whatever a value holds stays within it. */
export function queryOf(keys: Readonly<Record<string, string | number>>): string {
  return `?${Object.entries(keys)
    .map(([key, value]) => `${key}=${encodeURIComponent(value)}`)
    .join('&')}`;
}

function newDeviceId(): string {
  const digits = MD5.encode(Chance.I.looks.next().toString(36).slice(2) + Time.I.wall.toString(36));
  return [8, 12, 16, 20, 32].map((end, at) => digits.slice([0, 8, 12, 16, 20][at], end)).join('-');
}

function parsed(text: string | undefined): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}
