import type { ReportSource } from '../report/ReportManager';

/** A game server on offer. */
export interface ServerEntry {
  readonly id: number;
  readonly name: string;
  /** Begins with "ws://" or "wss://". */
  readonly ip: string;
  readonly port?: number | string;
  /** 0 closed, 1 new, 2 crowded, 3 full, 4 being tested, 5 under maintenance. */
  flag: number;
  /** In server seconds; entry begins `ahead_time` seconds before it. */
  open_time: number;
  ahead_time: number;
}

export interface ServerInfo {
  readonly spid: string;
  readonly server_list: readonly ServerEntry[];
  /** Proposed to accounts without a role. */
  readonly last_server?: number;
}

/** A switch is on when its value is true, a number other than 0 or a text that is not empty. */
type Switch = boolean | number | string;

export interface SwitchList {
  readonly update_assets?: Switch;
  readonly wx_audit_version?: Switch;
  readonly user_protocol_mode?: number;
  readonly user_protocol_key?: string;
  readonly open_gm?: Switch;
  readonly open_chongzhi?: Switch;
  readonly advert_close?: Switch;
  readonly douyin_kf?: Switch;
}

export interface PublishInfo {
  readonly company?: string;
  /** Lines are parted by "\r\n". */
  readonly game_num?: string;
  readonly customer_gm?: { readonly wx_id?: string };
}

type Addresses = Partial<
  Record<
    | 'verify_url'
    | 'verify_url_white'
    | 'server_stat_url'
    | 'update_notice_query_url'
    | 'fetch_popup_notice_url'
    | 'user_protocol_url'
    | 'report_url'
    | 'report_url2'
    | 'role_report_url'
    | 'pay_event_url'
    | 'gift_fetch_url'
    | 'game_circle_url'
    | 'wx_shareplay_url'
    | 'gm_buy_url'
    | 'save_url'
    | 'update_url'
    | 'update_url2'
    | 'update_url_white',
    string
  >
>;

export interface ParamList extends Readonly<Addresses> {
  readonly switch_list?: SwitchList;
  readonly publish_info?: PublishInfo;
  /** A map of resource paths, written as JSON twice. */
  readonly chang_res?: string;
  readonly support_texture?: readonly string[];
  readonly game_config?: { readonly adConfig?: Readonly<Record<string, unknown>> };
  readonly card_id?: Readonly<Record<string, { readonly mod: number; readonly act_type: number }>>;
  readonly game_circle_type?: readonly object[];
}

/** Bundle → version; `version` itself is only shown and reported. */
export type BundleVersions = Readonly<Record<string, string>>;

/** The answer with the list of game servers: where everything is, and what is switched on. */
export interface QueryAnswer {
  readonly server_info: ServerInfo;
  readonly param_list?: ParamList;
  readonly version_info?: { readonly assets_info?: BundleVersions; readonly assets_info_white?: BundleVersions };
  /** 1: a tester's account. */
  readonly white_flag?: number;
}

/** Whether an answer from outside is one that the game can begin with. */
export function isQueryAnswer(answer: object | undefined): answer is QueryAnswer {
  const info = answer && 'server_info' in answer ? answer.server_info : undefined;
  return info instanceof Object && 'server_list' in info && Array.isArray(info.server_list);
}

/** What reports need of it. */
export function reportPart(answer: QueryAnswer | undefined): ReportSource['answer'] {
  if (!answer) return undefined;
  const { report_url, report_url2 } = answer.param_list ?? {};
  const assetsVersion = answer.version_info?.assets_info?.['version'];
  return {
    ...(report_url && { report_url }),
    ...(report_url2 && { report_url2 }),
    ...(assetsVersion && { assetsVersion }),
  };
}
