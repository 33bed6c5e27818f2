/*
 * Shows the login window, the server list, the agreement texts and the notice. The login scenes
 * prepare storage or assets, open the view and then act on its nodes as a player would. The server
 * scene fills the login data first and opens its window last.
 */
import { LoginData } from '../../src/core/login/LoginData';
import { Assets } from '../../src/engine/assets/Assets';
import { platform } from '../../src/engine/platform/Platform';
import { LoginCtrl } from '../../src/features/login/LoginCtrl';
import { LoginView } from '../../src/features/login/LoginView';
import { ServerSelectView } from '../../src/features/login/ServerSelectView';
import { ENUM_UserServe } from '../../src/features/userServe/SettingUsertServeView';
import { UserProtocolView } from '../../src/features/userServe/UserProtocolView';
import { open, wait } from '../../tools/look/views';

/** The first screen of somebody who has never played. */
export const login = async () => {
  await Assets.I.bundles.load('main');
  await open(LoginView);
  await wait(2);
};

/** Who has a garden already taps "New player". */
export const loginNew = async () => {
  // Stored before the view opens, so the account is there when the view starts.
  platform().storage.set('Account', '1803916802547');
  const { viewNode } = await open(LoginView);
  await wait(1);
  viewNode.ButtonLoginNew.click();
  await wait(1);
};

/** The same player types a name instead, a long one. */
export const loginOther = async () => {
  platform().storage.set('Account', '1803916802547');
  const { viewNode } = await open(LoginView);
  await wait(1);
  // The field is filled before the tap, so the tap finds the long name in it.
  viewNode.accountInput.text = 'Basil of the Green Roof';
  viewNode.ButtonLogin.click();
  await wait(1);
};

/** Many servers, of every state, with a role on some. */
export const loginServers = () => {
  const data = LoginData.Inst();
  // The flag runs through 0 to 5 again and again: server 5 gets 5, server 6 gets 0 and server 25
  // gets 1.
  const server = (id: number) => ({ id, name: `Garden ${id}`, ip: '', flag: id % 6, open_time: 0, ahead_time: 0 });
  data.SetServerInfo({ spid: 'dev', server_list: Array.from({ length: 25 }, (_, at) => server(at + 1)) });
  const role = (server_id: number) => ({ role_name: 'Basil', level: 7, last_login_time: 1_700_000_000, server_id });
  // Looked up after the server list has been handed over. An id that the map lacks adds nothing to
  // the list.
  data.last_server_list = [3, 12].flatMap((id) => data.server_map.get(id) ?? []);
  data.SetRoleData({ 3: role(3), 12: role(12) });
  return open(ServerSelectView);
};

export const loginAgreement = async () => {
  await open(UserProtocolView, { type: ENUM_UserServe.USER, param: 2 });
  await wait(0.5);
};

export const loginAge = () => open(UserProtocolView, { type: ENUM_UserServe.SETTING, param: 7 });

export const loginNotice = async () => {
  // The call gives nothing to await here, so a fixed second stands in for the opening of the
  // notice.
  LoginCtrl.Inst().TryOpenAnnounce();
  await wait(1);
};
