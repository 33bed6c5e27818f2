/*
 * Keeps one socket to the server alive as a small state machine. `Connect` starts an attempt, and
 * the callbacks that the constructor hangs on the socket then move `_state`, which decides whether
 * `Send` passes a message on. Success starts the heartbeat; a loss goes to `tryAutoReconnect`,
 * which opens the socket again with the stored options until the attempts run out.
 */
import type { Message } from '#proto';
import { Time } from '../../engine/Time';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import type { Connected, ConnectOptions, Link } from './Link';
import type { NetNode } from './NetNode';
import type { ProtocolHelper } from './ProtocolHelper';
import type { WebSock } from './WebSock';

export enum NetNodeState {
  Closed,
  Connecting,
  Checking,
  Working,
}

/** Seconds between two heartbeats. */
const HEARTBEAT = 10;
/** Seconds before a lost socket is opened again. */
const RECONNECT = 2;

/** The transport that stands beside HTTP: one socket that stays open and is opened again when it is lost. */
export class SocketLink implements Link {
  private _state = NetNodeState.Closed;
  private options: ConnectOptions | undefined;
  private _connectedCallback: Connected | undefined;
  /** Attempts left. */
  private _autoReconnect = 0;
  private _keepAliveTimer = 0;
  private _reconnectTimer = 0;

  constructor(
    private readonly node: NetNode,
    private readonly _socket: WebSock,
    private readonly helper: ProtocolHelper,
  ) {
    _socket.onConnected = () => this.onConnected();
    _socket.onMessage = (bytes) => void node.receive(bytes);
    _socket.onError = () => this.onError();
    _socket.onClosed = () => this.onClosed();
  }

  Connect(options: ConnectOptions, callback: Connected): boolean {
    // A switch to another server may connect over an open socket; `WebSock` closes the old one and
    // ignores its late events.
    if (this._state !== NetNodeState.Closed && !this.node.isSwitch) return false;
    this._state = NetNodeState.Connecting;
    if (!this._socket.connect(options)) {
      this._state = NetNodeState.Closed;
      return false;
    }
    // Stored only once the attempt has begun: after a false result the new callback is never
    // called.
    this.options = options;
    this._connectedCallback = callback;
    this._autoReconnect = options.autoReconnect ?? 0;
    return true;
  }

  Send(message: Message): boolean {
    if (this._state === NetNodeState.Working) return this._socket.send(this.helper.handlePackageData(message));
    if (this._state !== NetNodeState.Closed) return true;
    console.error(`NetNode request error! current state is ${this._state}`);
    return false;
  }

  /** Nothing waits here: what a socket took is on its way. */
  reSend(): void {}

  cleanReSend(): void {}

  isUnderWay(): boolean {
    return false;
  }

  isWanted(): boolean {
    return false;
  }

  endSession(): void {}

  /**
   * Changes only the state, so the socket stays open, but its later close starts no reconnect.
   */
  StateClosed(): void {
    this._state = NetNodeState.Closed;
  }

  CloseSocket(code?: number, reason?: string): void {
    this._state = NetNodeState.Closed;
    this._socket.close(code, reason);
  }

  private onConnected(): void {
    console.log('NetNode onConnected!');
    const { options } = this;
    if (!options) return;
    // Each success restores the full number of attempts for the next loss.
    this._autoReconnect = options.autoReconnect ?? 0;
    // Comes before the callback, so that data the caller loads there isn't wiped by the switch.
    this.node.endSwitch();
    this.onChecked();
    this._connectedCallback?.(true, options);
    // After an error the old timer may still run; without this, two heartbeats would go out side
    // by side.
    Time.I.cancel(this._keepAliveTimer);
    this._keepAliveTimer = Time.I.every(HEARTBEAT, () => {
      console.log('NetNode keepAliveTimer send Hearbeat');
      this.Send(this.helper.getHearbeat());
    });
  }

  private onChecked(): void {
    console.log('NetNode onChecked!');
    this._state = NetNodeState.Working;
    Time.I.cancel(this._reconnectTimer);
  }

  private onError(): void {
    this._state = NetNodeState.Closed;
    this.tryAutoReconnect();
  }

  private onClosed(): void {
    Time.I.cancel(this._keepAliveTimer);
    // An error or `CloseSocket` has already set Closed by now, so neither leads to a second or
    // unwanted reconnect here.
    const before = this._state;
    this._state = NetNodeState.Closed;
    if (before === NetNodeState.Working) this.tryAutoReconnect();
  }

  private tryAutoReconnect(): void {
    Time.I.cancel(this._reconnectTimer);
    const { options } = this;
    if (!options) return;
    // With 2 attempts, the first loss leaves 1, the next failure 0, and the third reports false.
    // From -1 the count never reaches 0.
    if (this._autoReconnect === 0) {
      this._connectedCallback?.(false, options);
      return;
    }
    EventCtrl.Inst().emit(CommonEvent.NET_RECONS);
    if (this._autoReconnect > 0) this._autoReconnect -= 1;
    this._reconnectTimer = Time.I.after(RECONNECT, () => {
      this._state = NetNodeState.Connecting;
      // An attempt that can't even begin counts as a failure and uses up the next one.
      if (!this._socket.connect(options)) this.onError();
    });
  }
}
