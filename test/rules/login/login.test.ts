/*
 * Checks what happens between launch and entering a server: reading the launch record, applying
 * the query answer, proposing a server, filtering notices and asking for consent. start() builds a
 * new world with its own platform and a fixed clock, and it runs before each test, so no choice or
 * agreement carries over. Launch options reach PackageData through the platform, while server
 * lists, switches and notices are handed in directly.
 */
import { beforeEach, expect, test } from 'vitest';
import { LoginData } from '../../../src/core/login/LoginData';
import { FixRichTextForUrl, getNoticeRet } from '../../../src/core/login/notices';
import { PackageData } from '../../../src/core/start/PackageData';
import type { QueryAnswer, SwitchList } from '../../../src/core/start/QueryAnswer';
import { LH } from '../../../src/core/text/LH';
import { NodePlatform, type NodeOptions } from '../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../src/engine/platform/Platform';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';
import { hasConsent } from '../../../src/features/login/consent';
import { SettingUsertServeData } from '../../../src/features/userServe/SettingUsertServeData';
import { textCells } from '../../../src/features/userServe/textCells';

/**
 * Counted in seconds, like the times of the notices below; setWall() takes milliseconds, hence the
 * factor of 1000 in start().
 */
const NOW = 1_800_000_000;

/**
 * The platform has to be in place before init(), since it is what carries the launch options.
 * Tests that need other options call this again and get a new PackageData.
 */
function start(options: NodeOptions = {}): PackageData {
  newWorld();
  setPlatform(new NodePlatform(options));
  Time.I.setWall(NOW * 1000);
  PackageData.Inst().init();
  return PackageData.Inst();
}
beforeEach(() => void start());

const server = (id: number) => ({ id, name: `s${id}`, ip: 'ws://a', flag: 1, open_time: 0, ahead_time: 0 });
const role = (server_id: number, last_login_time: number) => ({ role_name: '', level: 1, last_login_time, server_id });
const answer = (switches: SwitchList = {}): QueryAnswer => ({
  server_info: { spid: 'ab1', server_list: [] },
  param_list: { switch_list: switches },
});

test('the launch record is taken over with care', () => {
  // JSON.parse makes "__proto__" an ordinary own key, whereas an object literal would set the
  // prototype. The hotUpdate inside it must not come through.
  const record = JSON.parse(
    '{"spid": "ab1", "isDebug": "true", "isOut": "TRUE", "device": "chrome", "own": 7, "__proto__": {"hotUpdate": true}}',
  ) as object;
  const data = start({ launchData: record });
  const { package_spid, spid, isDebug, isOut, hotUpdate, device } = data.g_UserInfo;
  // The text "true" counts as true but "TRUE" does not. The spid of the record survives as
  // package_spid, while spid itself reads 'dev' in this debug launch.
  expect([package_spid, spid, isDebug, isOut, hotUpdate]).toEqual(['ab1', 'dev', true, false, false]);
  // A device that is no UUID, here "chrome", is replaced by a generated one, and the query address
  // must carry that same value.
  expect(device).toMatch(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/);
  expect(data.query_url).toContain(`/ab1/ab1-query-v27.php?plat=ab1&version=1.0.0&pkg=1.0.0&device=${device}&os=`);
  // With isOut on as well, the address changes to the 'dev' one. The version is escaped: '1 & 2'
  // becomes 1%20%26%202, so its ampersand cannot start a new parameter.
  data.setGameUserInfo({ isDebug: true, isOut: true, version: '1 & 2' });
  expect(data.query_url).toContain('/dev/query.php?plat=dev&version=1%20%26%202&');
});

test.each([
  ['bytedance', 'DOUYIN'],
  ['wechat', 'WEACHAT'],
  ['oppo', undefined],
] as const)('in the host %s the platform is %s', (kind, plant) => {
  const { GAME_PLANT } = start({ miniGame: { kind, api: {} } });
  // Collects the names of the flags that are on. At most one may be, and an unlisted host has
  // none.
  expect(Object.entries(GAME_PLANT).flatMap(([name, on]) => (on ? name : []))).toEqual(plant ? [plant] : []);
});

test('testers get an update of their own, and packages their own logo', () => {
  const data = start({ launchData: { spid: 'ab1' } });
  // With white_flag 1 the _white values take the place of the plain ones, so readers of update_url
  // and assets_info need not know about testers.
  data.setQueryData({
    ...answer(),
    param_list: { update_url: 'a', update_url_white: 'w' },
    version_info: { assets_info: { main: '1' }, assets_info_white: { main: '2' } },
    white_flag: 1,
  });
  const { param_list, version_info } = data.getQueryData() ?? {};
  expect([param_list?.update_url, version_info?.assets_info, data.getSpid()]).toEqual(['w', { main: '2' }, 'ab1']);
  LH.setLanguage = 2;
  expect(data.getLogin_logo()).toBe('loader/login/login_logo_ab1');
});

test('the server that was played on last is proposed, else the one that the list names, else the first', () => {
  const data = LoginData.Inst();
  const user = { account: 'anna', uid: '1' };
  const list = { spid: 'dev', server_list: [7, 3, 5].map(server) };
  data.SetServerInfo({ ...list, last_server: 5 });
  // Server 99 has the newest login but is not in the list, so it is passed over and 7 (login at
  // 20) beats 3 (login at 10).
  data.SetLoginData({ ret: 0, user, role_data: { 3: role(3, 10), 7: role(7, 20), 99: role(99, 30) } });
  expect([data.ResultData.currentId, data.GetLastServerList().map(({ id }) => id), data.havRole]).toEqual([
    7,
    [3, 7],
    true,
  ]);
  // Without role_data the roles of the earlier answer no longer count, and last_server decides.
  data.SetLoginData({ ret: 0, user });
  expect(data.ResultData.currentId).toBe(5);
  // Server 4 is not listed, so the first one is taken. That is 3, the lowest id, although 7 was
  // sent first.
  data.SetServerInfo({ ...list, last_server: 4 });
  data.SetLoginData({ ret: 0, user });
  expect(data.ResultData.currentId).toBe(3);
});

test('groups of servers hold what they are named after', () => {
  const data = LoginData.Inst();
  data.SetServerInfo({ spid: 'dev', server_list: Array.from({ length: 25 }, (_, at) => server(at + 1)) });
  // Notes for each group where its range begins and which ids come first and last. With 25 servers
  // the newest group holds just 21 to 25, and ids run downwards within a group. Group 0 is cut off
  // before comparing because it is no such range.
  const groups = Array.from({ length: data.GetServerGroupCount() }, (_, group) => {
    const ids = data.GetShowServerShowListByGroup(group).map(({ id }) => id);
    return [data.GetServerGroupRange(group).from, ids[0], ids.at(-1)];
  });
  expect(groups.slice(1)).toEqual([
    [21, 25, 21],
    [11, 20, 11],
    [1, 10, 1],
  ]);
});

test.each([
  ['{【}url=a.b{】}x[/url]', '[url=http://a.b]x[/url]'],
  ['[mark=https://a.b]x[/mark]', '[url=https://a.b]x[/url]'],
  ['[url=https://a.b]x[/url]', '[url=https://a.b]x[/url]'],
  ['a remark on the market', 'a remark on the market'],
])('the notice %s reads %s', (text, fixed) => expect(FixRichTextForUrl(text)).toBe(fixed));

test('notices are shown in their time, the newest first', () => {
  const notice = (add_time: number, beg_time: number, end_time: number) => ({
    title: String(add_time),
    content: '',
    add_time,
    beg_time,
    end_time,
  });
  // Notice 20 ends exactly now and still counts, 5 ended a second ago, 30 has not begun, and the
  // null entry is skipped. What remains is sorted by add_time, downwards.
  const data = [notice(10, 0, NOW + 9), notice(30, NOW + 5, NOW + 9), notice(20, 0, NOW), notice(5, 0, NOW - 1), null];
  expect(getNoticeRet({ ret: 0, data }).map(({ title }) => title)).toEqual(['20', '10']);
  expect([getNoticeRet({ ret: 1, data }), getNoticeRet(undefined)]).toEqual([[], []]);
});

// Each row gives the switches, whether the account has a role, and the consent before and after
// agreeing. Mode 1 ignores the role and mode 2 lets an existing role stand for consent. Mode 3
// gives the same result before and after: true normally, false in a review. A review changes
// nothing while no mode is set.
test.each([
  ['no mode', {}, false, [true, true]],
  ['a review without a mode', { wx_audit_version: 1 }, false, [true, true]],
  ['a review', { wx_audit_version: 1, user_protocol_mode: 0 }, false, [false, true]],
  ['until agreed', { user_protocol_mode: 1 }, true, [false, true]],
  ['new accounts', { user_protocol_mode: 2 }, false, [false, true]],
  ['new accounts, with a role', { user_protocol_mode: 2 }, true, [true, true]],
  ['each login', { user_protocol_mode: 3 }, true, [true, true]],
  ['each login in a review', { user_protocol_mode: 3, wx_audit_version: 1 }, true, [false, false]],
] as const)('consent at a first login and at the next one: %s', (_, switches, hasRole, expected) => {
  PackageData.Inst().setQueryData(answer(switches));
  LoginData.Inst().havRole = hasRole;
  // Has to be read before the agreement is stored, or both values would describe the state after
  // it.
  const first = hasConsent(true);
  SettingUsertServeData.SetUserProtocolAgree(true);
  expect([first, hasConsent(true)]).toEqual(expected);
});

test('a long text is cut at the ends of its lines', () => {
  const line = 'x'.repeat(400);
  // Two lines and the break between them make 400 + 1 + 400 = 801 characters; the break at the cut
  // itself is dropped. A text without breaks stays whole however long it is, and a leading break
  // gives no empty cell.
  expect(textCells([line, line, line].join('\n')).map(({ length }) => length)).toEqual([801, 400]);
  expect(textCells('x'.repeat(2000))).toHaveLength(1);
  expect(textCells(`\n${line}`)).toEqual([line]);
});
