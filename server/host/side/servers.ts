import { SERVERS } from '../../settings';
import type { SideRequest } from './Side';
import { AT_HOME } from './texts';

const FLAG_NEW = 1;

/** The first thing that a client asks: where the game servers are, where all else is, and what is switched on. */
export function serverList({ origin, versions, world, say }: SideRequest): object {
  const at = (path: string): string => `${origin.origin}/side/${path}`;
  const socket = origin.protocol === 'https:' ? 'wss:' : 'ws:';
  return {
    server_info: {
      spid: 'dev',
      server_list: SERVERS.map(({ id, name }) => ({
        id,
        name,
        ip: `${socket}//${origin.hostname}`,
        port: Number(origin.port) || '',
        ...stateOf(world.openTime),
      })),
      last_server: SERVERS[0].id,
    },
    param_list: {
      verify_url: at('verify'),
      verify_url_white: at('verify'),
      server_stat_url: at('status'),
      update_notice_query_url: at('notices'),
      user_protocol_url: at('agreement'),
      report_url: at('report'),
      report_url2: at('report'),
      role_report_url: at('report'),
      pay_event_url: at('report'),
      game_circle_url: at('club'),
      wx_shareplay_url: at('share'),
      gift_fetch_url: at('gift'),
      update_url: `${origin.origin}/`,
      // Nobody takes real money here: everything is bought with the test payment, which `open_gm` allows.
      gm_buy_url: at('pay'),
      switch_list: { open_gm: 1, open_chongzhi: 1 },
      // Only with the development settings: a battle to load.
      ...(world.gm ? { save_url: at('save') } : {}),
      publish_info: {
        company: 'Garden Heroes',
        game_num: `${say(AT_HOME)}\r\n`,
        customer_gm: { wx_id: '' },
      },
      chang_res: JSON.stringify(JSON.stringify({})),
      support_texture: [],
      game_config: { adConfig: {} },
      card_id: {},
      game_circle_type: [],
    },
    version_info: { assets_info: versions, assets_info_white: versions },
    white_flag: 0,
  };
}

export function serverState({ world }: SideRequest): object {
  return { server_stat: Object.fromEntries(SERVERS.map(({ id }) => [id, stateOf(world.openTime)])) };
}

/** Clients compare it with their own clock, which may be wrong by years: who asks an open server may come in. */
const stateOf = (openTime: number): object => ({ flag: FLAG_NEW, open_time: openTime, ahead_time: openTime });
