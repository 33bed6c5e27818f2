/*
 * Takes a client to a running session in a fixed order: tables, message ids and controllers,
 * connection, login. The caller supplies `until`, and with it the way time passes during both
 * waits.
 */
import { PB_CSLoginToAccount } from '#proto';
import { controllers } from '../../src/controllers';
import { CfgManager } from '../../src/core/config/CfgManager';
import { CtrlManager } from '../../src/core/net/CtrlManager';
import { MsgIdManger } from '../../src/core/net/MsgIdManger';
import { NetManager } from '../../src/core/net/NetManager';
import { platform } from '../../src/engine/platform/Platform';

/** Loads all tables and logs a player in, without the screens that a real player goes through. */
export async function enter(
  account: string,
  until: (met: () => boolean, what: string) => Promise<void>,
): Promise<void> {
  const tables = CfgManager.Inst();
  tables.Init();
  await until(() => tables.IsLoadCompleteNoCallBack(), 'the tables are loaded');
  MsgIdManger.Inst().Init();
  CtrlManager.Inst().Init(controllers);
  const net = NetManager.Inst();
  net.Init();
  const { origin, http } = platform();
  // Only the scheme changes, from `http` to `ws`; host and port stay the same.
  net.ConnectServer(origin.replace(/^https?/, 'ws'), undefined, () => undefined);
  // `http` was taken off its object above, so `call` hands the platform back to it as `this`.
  await http.call(platform(), { method: 'GET', url: `${origin}/side/verify?userId=${account}` });
  net.SendProtoBuf(PB_CSLoginToAccount.create({ loginStr: account, pname: account, server: 1 }));
  await until(() => net.hasSession(), 'the player is logged in');
}
