/*
 * Drives NetManager against a platform whose sockets exist only in memory. SocketPlatform notes
 * the urls that are opened and the ids of what is sent, and keeps the latest event handlers, so a
 * test plays the server by calling them. Opening is answered through the game's own clock, so a
 * connection stays pending until a test runs Time.I.
 */
import { PB_CSTimeReq, PB_SCTimeAck } from '#proto';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DataBase } from '../../../src/core/net/DataBase';
import { registerMessages } from '../../../src/core/net/messageIds';
import { idOf } from '../../../src/core/net/MsgId';
import { NetManager } from '../../../src/core/net/NetManager';
import { ProtocolHelper } from '../../../src/core/net/ProtocolHelper';
import { NodePlatform } from '../../../src/engine/platform/NodePlatform';
import { type Socket, type SocketEvents, setPlatform } from '../../../src/engine/platform/Platform';
import { Time } from '../../../src/engine/Time';
import { newWorld } from '../../../src/engine/World';

registerMessages();
const helper = new ProtocolHelper();

/** A server that can be reached or not. */
class SocketPlatform extends NodePlatform {
  isUp = true;
  readonly opened: string[] = [];
  /** The ids of what arrived. */
  readonly arrived: number[] = [];
  events: SocketEvents | undefined;

  override socket(url: string, events: SocketEvents): Socket {
    this.opened.push(url);
    this.events = events;
    // Answers later, as a real socket does, so ConnectServer returns before the result is known.
    // isUp is read when the timer fires, not when the socket is asked for.
    Time.I.after(0, () => (this.isUp ? events.onOpen() : events.onError()));
    const read = (data: Uint8Array): unknown => helper.readPackages(data, (id) => this.arrived.push(id));
    return { send: read, close: () => events.onClose(1000, '') };
  }
}

let machine: SocketPlatform;
const outcomes: boolean[] = [];
/**
 * The last argument is how often a connection may be tried again; the test of the lost socket
 * counts on 2.
 */
const connect = (host = 'ws://a.test'): boolean =>
  NetManager.Inst().ConnectServer(host, 80, (ok) => outcomes.push(ok), 2);

beforeEach(() => {
  for (const method of ['log', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  newWorld();
  outcomes.length = 0;
  machine = new SocketPlatform();
  setPlatform(machine);
  NetManager.ISHTTP = false;
  NetManager.Inst().Init();
});
afterEach(() => vi.restoreAllMocks());

test('messages and heartbeats go through one socket, in both directions', () => {
  // The second call comes while the first is still opening, and is turned down.
  expect([connect(), connect()]).toEqual([true, false]);
  Time.I.run(0.1);
  const times: number[] = [];
  const { node } = NetManager.Inst();
  node.RegisterSTCFunc(idOf(PB_SCTimeAck), PB_SCTimeAck, ({ serverTime }) => times.push(serverTime), {});
  NetManager.Inst().SendProtoBuf(PB_CSTimeReq.create());
  machine.events?.onMessage(helper.handlePackageData(PB_SCTimeAck.create({ serverTime: 8 })));
  machine.events?.onMessage(new Uint8Array([9, 9]));
  Time.I.run(20);
  expect([machine.opened, machine.arrived, times]).toEqual([['ws://a.test:80'], [9050, 1053, 1053], [8]]);
});

test('a lost socket is opened again, as often as was asked', () => {
  connect();
  Time.I.run(0.1);
  machine.isUp = false;
  machine.events?.onClose(1006, '');
  Time.I.run(10);
  // One opening that works and two failed retries make 3. The callback reports the loss once, not
  // once per attempt.
  expect([machine.opened.length, outcomes]).toEqual([3, [true, false]]);
  expect(NetManager.Inst().SendProtoBuf(PB_CSTimeReq.create())).toBe(false);
});

test.each([true, false])('another server knows nothing of this account (HTTP: %s)', (http) => {
  const left = vi.fn();
  class Purse extends DataBase {
    override onSwitch(): void {
      left(NetManager.sessionId);
    }
  }
  Purse.Inst();
  NetManager.ISHTTP = http;
  NetManager.Inst().Init();
  connect();
  Time.I.run(0.1);
  NetManager.sessionId = 'here';
  NetManager.Inst().NetNodeStateSwitch();
  // Leaving the connection is not yet a change of account: onSwitch waits for a connection to
  // another host.
  expect(left).not.toHaveBeenCalled();
  connect('ws://b.test');
  Time.I.run(0.1);
  // One call, and 'here' is gone by then: the session id is reset before onSwitch runs.
  expect(left.mock.calls).toEqual([['']]);
  expect(outcomes).toEqual([true, true]);
});
