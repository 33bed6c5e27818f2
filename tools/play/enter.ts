/*
 * Takes a client from nothing to a logged-in player by running the start-up steps in order:
 * package and query data, tables, network and controllers, then login and connection. How long to
 * wait for a condition is left to the caller's function, which also gets a text naming it.
 */
import { controllers } from '#controllers';
import { CfgManager } from '../../src/core/config/CfgManager';
import { LoginData } from '../../src/core/login/LoginData';
import { RoleData } from '../../src/core/model/RoleData';
import { CtrlManager } from '../../src/core/net/CtrlManager';
import { MsgIdManger } from '../../src/core/net/MsgIdManger';
import { NetManager } from '../../src/core/net/NetManager';
import { Preload } from '../../src/core/start/Preload';
import { Main } from '../../src/features/login/Main';
import { WaitingNotice } from '../../src/features/login/WaitingNotice';

/** Loads all tables and logs a player in, as the login does, but without its screens. */
export async function enter(
  account: string,
  until: (met: () => boolean, what: string) => Promise<void>,
): Promise<void> {
  Preload.Inst().readPackage();
  await Preload.Inst().requestQueryData();
  const tables = CfgManager.Inst();
  tables.Init();
  await until(() => tables.IsLoadCompleteNoCallBack(), 'the tables are loaded');
  NetManager.Inst().Init();
  MsgIdManger.Inst().Init();
  CtrlManager.Inst().Init(controllers);
  const main = Main.Inst();
  main.onGetQueryData();
  LoginData.Inst().GetLoginData().uid = account;
  // The callback becomes a promise, because connecting needs the login's result.
  await new Promise<unknown>((done) => main.MainLogin(done));
  // Server 1 is taken only when the result names none.
  main.connect(LoginData.Inst().ResultData.currentId ?? 1);
  // Connecting is not awaited; the role data tells when the player is in.
  await until(() => RoleData.Inst().inGame, 'the player is logged in');
  WaitingNotice.Inst().Hide();
}
