/*
 * Tests what the client keeps on the device and what it tells the outside: stored values, reports,
 * error logs and the object pool. `start` builds a new client; given the storage of an earlier
 * one, it acts as a restart on the same device. Reports go to a fake server that decodes each
 * address into its fields and collects them in `sent`, which grows across restarts within one
 * test.
 */
import { beforeEach, expect, test } from 'vitest';
import { Identity } from '../../../src/core/base/Identity';
import { Debugger, LogWxError } from '../../../src/core/log/Debugger';
import { ObjectPool } from '../../../src/core/pool/ObjectPool';
import { ReportManager, type ReportSource } from '../../../src/core/report/ReportManager';
import { ReportType } from '../../../src/core/report/ReportType';
import { LocalStorageHelper } from '../../../src/core/storage/LocalStorageHelper';
import { Prefskey } from '../../../src/core/storage/Prefskey';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { setPlatform } from '../../../src/engine/platform/Platform';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

const sent: string[][] = [];
const source: ReportSource = {
  answer: { report_url: 'http://report.local/p', report_url2: 'http://report.local/q', assetsVersion: 0 },
  spid: undefined,
  package_spid: 'dev',
  platSpid: undefined,
  device: 'device',
  pkg: '1.0.0',
  version: '1.2.3',
  IMEA: '0',
};

/** A client that starts on the device which an earlier one used. */
function start(storage = new NodePlatform().storage): ReportManager {
  newWorld();
  const server = ({ url }: { url: string }): Promise<{ status: number; body: Uint8Array }> => {
    // The last letter of the address, p or q, tells which of the two report addresses was used;
    // the data is base64 text with tabs between the fields.
    const [address = '', data = ''] = url.split('?data=');
    sent.push([address.slice(-1), ...Buffer.from(data, 'base64').toString().split('\t')]);
    // The host answers with a failure, but the request has been noted by then, so `sent` shows
    // what went out whatever the answer.
    return Promise.resolve({ status: 500, body: new Uint8Array() });
  };
  setPlatform(new NodePlatform({ storage, server }));
  Time.I.setWall(1_800_000_000_000);
  return ReportManager.Inst();
}

beforeEach(() => {
  // Emptied in place, because the server function in `start` pushes into this same array.
  sent.length = 0;
  start();
});

test('numbers and texts are kept for each role', () => {
  const { storage } = new NodePlatform();
  start(storage);
  Identity.Inst().roleId = () => 7;
  const key = LocalStorageHelper.IsRemindShow('MainFB');
  expect(key).toBe('7_IsRemindShow_MainFB');
  // The first call stores 12 and returns nothing. The second passes 0, which does not overwrite
  // but reads the 12 back.
  expect(LocalStorageHelper.PrefsInt(key, 12)).toBeUndefined();
  expect(LocalStorageHelper.PrefsInt(key, 0)).toBe(12);
  Identity.Inst().roleId = () => 8;
  // Role 8 has its own key, so the 12 of role 7 is not seen; a number never stored reads as 0 and
  // a text as null.
  expect(LocalStorageHelper.PrefsInt(LocalStorageHelper.IsRemindShow('MainFB'))).toBe(0);
  expect(LocalStorageHelper.PrefsString('none')).toBeNull();

  Prefskey.SetValue(Prefskey.GetBattkeSaveKey(), '{}');
  expect(storage.get('8GetBattkeSaveKey_2_')).toBe('{}');
  Prefskey.SetValue(Prefskey.GetBattkeSaveKey(), '');
  expect([storage.get('8GetBattkeSaveKey_2_'), Prefskey.GetValue(Prefskey.GetBattkeSaveKey())]).toEqual([
    undefined,
    null,
  ]);
});

test('a report tells the package, the time and the role', () => {
  const reports = start();
  reports.source = () => source;
  // Sent before a role is known: the role field, at index 15, holds 0.
  reports.sendPoint(ReportType.openGame);
  Time.I.run(2);
  Identity.Inst().roleId = () => 7;
  Identity.Inst().serverId = () => 3;
  // Two seconds later the time at index 9 ends in 2 while the start time at index 7 stays; the
  // extra values follow after the role.
  reports.sendPoint(ReportType.endLogin, ['向日葵', 'true']);
  // Goes to the second address, and the word 'system' arrives as 'Android'.
  reports.reportGameStart2(['12', 'system', 'x']);
  const since = '1800000000';
  expect(sent).toEqual([
    ['p', '100', 'dev', 'device', '1.0.0', '1.2.3', '0', since, '1', since, '0', '0', '', '', '', '0'],
    [
      'p',
      '700',
      'dev',
      'device',
      '1.0.0',
      '1.2.3',
      '0',
      since,
      '1',
      '1800000002',
      '0',
      '0',
      '',
      '3',
      '',
      '7',
      '向日葵',
      'true',
    ],
    ['q', '12', 'Android', 'x'],
  ]);
});

test('a once-report goes out once for each role, and one that was dropped may come later', () => {
  const { storage } = new NodePlatform();
  let reports = start(storage);
  const enter = (): void => void reports.sendPoint(ReportType.gameModelInfo, [], 'mod-114000');
  const weapon = (): void => reports.sendOncePoint(ReportType.weaponActive);
  // There is no source yet, so both reports are dropped. They must not be remembered as sent, or
  // role 7 would miss them below.
  enter();
  weapon();
  expect(sent).toEqual([]);
  // Each role calls everything twice but sends each report once; the second turn of role 7 sends
  // nothing, which leaves four in all.
  for (const role of [7, 8, 7]) {
    reports.source = () => source;
    Identity.Inst().roleId = () => role;
    enter();
    enter();
    weapon();
    weapon();
  }
  expect(sent.map((fields) => [fields[1], fields[15]])).toEqual([
    ['3000', '7'],
    ['3303', '7'],
    ['3000', '8'],
    ['3303', '8'],
  ]);

  // A new client on the same storage still knows what role 8 has sent, so the count stays at four.
  reports = start(storage);
  reports.source = () => source;
  Identity.Inst().roleId = () => 8;
  enter();
  weapon();
  expect(sent).toHaveLength(4);
  // A memory that cannot be read must not stop reports: the next one goes out as if nothing had
  // been sent before.
  storage.set('8_ReportOnce_', 'damaged');
  start(storage).source = () => source;
  Identity.Inst().roleId = () => 8;
  expect(ReportManager.Inst().sendPoint(ReportType.gameModelInfo, [], 'mod-1')).toBe(true);
});

test('errors reach the log of the host together with who plays', () => {
  // The platform has no log manager yet; the call must pass without an error and leaves no trace
  // in `logged`.
  LogWxError('nobody hears this');
  const logged: unknown[][] = [];
  const error = (...args: unknown[]): void => void logged.push(args);
  setPlatform(Object.assign(new NodePlatform(), { logManager: { error } }));
  Debugger.init();
  LogWxError('包加载失败', 'CommonScreen', 404);
  Debugger.wx_log_defaut_uid = 'user account';
  Debugger.wx_log_defaut_key = '7';
  LogWxError('x');
  // User and key come before the message, each followed by a space, so the first entry begins with
  // two bare spaces.
  expect(logged).toEqual([
    ['  包加载失败', ['CommonScreen', 404]],
    ['user account 7 x', []],
  ]);
});

test('the pool gives each class its own spares, ready for new use', () => {
  class Shot {
    speed = 0;
    resets = 0;

    constructor(speed: number) {
      this.reInit(speed);
    }

    reInit(speed: number): void {
      this.speed = speed;
    }

    onPoolReset(): void {
      this.resets += 1;
    }
  }
  class Homing extends Shot {}
  const shot = ObjectPool.Get(Shot, 5);
  ObjectPool.Push(shot);
  // The second push of the same object must do nothing. Otherwise it would be reset twice, and two
  // later calls could receive the same shot.
  ObjectPool.Push(shot);
  expect(ObjectPool.Get(Homing, 6)).not.toBe(shot);
  // The spare comes back through reInit with the new argument, so its speed is 7 and not 5.
  expect(ObjectPool.Get(Shot, 7)).toBe(shot);
  expect([shot.speed, shot.resets]).toEqual([7, 1]);
  expect(ObjectPool.Get(Shot, 8)).not.toBe(shot);
});
