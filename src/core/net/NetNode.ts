import type { Message, MessageClass } from '#proto';
import { guard } from '../../engine/Errors';
import { CommonEvent } from '../base/CommonEvent';
import { EventCtrl } from '../base/EventCtrl';
import { DataManager } from './DataManager';
import type { PackReader } from './frame';
import { HttpLink } from './HttpLink';
import type { Connected, ConnectOptions, Link } from './Link';
import { ProtocolHelper } from './ProtocolHelper';
import { SocketLink } from './SocketLink';
import type { WebSock } from './WebSock';

export type Handler<T extends Message> = (message: T) => void;

interface Listener {
  readonly type: MessageClass;
  readonly call: Handler<Message>;
}

/** Carries messages to the server, and those that come back to their handlers. */
export class NetNode {
  private readonly _listener = new Map<number, Listener>();
  private _protocolHelper = new ProtocolHelper();
  private link: Link | undefined;
  private _isSwitch = false;

  /** With a socket, that is the transport; otherwise every request is an HTTP request. */
  Init(socket: WebSock | undefined, helper: ProtocolHelper): void {
    console.log('NetNode init socket');
    this._protocolHelper = helper;
    this.link = socket ? new SocketLink(this, socket, helper) : new HttpLink(this, helper);
  }

  Connect(options: ConnectOptions, callback: Connected): boolean {
    return this.link?.Connect(options, callback) ?? false;
  }

  Send(message: Message, token: string): boolean {
    return this.link?.Send(message, token) ?? false;
  }

  /** Sends everything again that was not sent or not answered. */
  reSend(token: string): void {
    this.link?.reSend(token);
  }

  /** Gives up what waits to be sent again: all, or the requests of one class that are meant. */
  cleanReSend<T extends Message>(type?: MessageClass<T>, isMeant?: (request: T) => boolean): void {
    this.link?.cleanReSend(type, isMeant);
  }

  isUnderWay(type: MessageClass): boolean {
    return this.link?.isUnderWay(type) ?? false;
  }

  isWanted(type: MessageClass): boolean {
    return this.link?.isWanted(type) ?? false;
  }

  endSession(): void {
    this.link?.endSession();
  }

  StateClosed(): void {
    this.link?.StateClosed();
  }

  /** The next connection is one to another server. */
  StateSwitch(): void {
    this._isSwitch = true;
  }

  get isSwitch(): boolean {
    return this._isSwitch;
  }

  /** For the transports, once they reach the server: nothing of the account on the server before may stay. */
  endSwitch(): void {
    if (!this._isSwitch) return;
    this._isSwitch = false;
    DataManager.Inst().onSwitch();
    EventCtrl.Inst().emit(CommonEvent.NET_SWITCH);
  }

  CloseSocket(code?: number, reason?: string): void {
    this.link?.CloseSocket(code, reason);
  }

  /** A message has one handler in the whole client: the first that was bound. */
  RegisterSTCFunc<T extends Message>(id: number, type: MessageClass<T>, handler: Handler<T>, receiver: object): void {
    if (this._listener.has(id)) {
      console.error(`重复注册协议接口${id}:${type.name}`);
      return;
    }
    // The handler only ever gets what its own class has decoded.
    this._listener.set(id, { type, call: handler.bind(receiver) as Handler<Message> });
  }

  RemoveSTCFunc(id: number): void {
    this._listener.delete(id);
  }

  /**
   * Hands the frames to their handlers, in order, and answers the ids that arrived sound. What comes from outside may be
   * damaged: what follows a broken frame is left unread, and a body that can't be decoded reaches nobody. A handler may
   * end the session, and then nobody wants the other frames.
   */
  receive(bytes: Uint8Array, isWanted = (): boolean => true): Set<number> {
    const ids = new Set<number>();
    const sound = this._protocolHelper.readPackages(bytes, (id, reader, length) => {
      if (!isWanted()) return;
      const listener = this._listener.get(id);
      if (listener) {
        const message = this.decode(listener.type, reader, length);
        if (!message) return;
        guard(listener.call, message);
      }
      ids.add(id);
    });
    if (!sound) console.error('NetNode checkHead Error');
    return ids;
  }

  private decode(type: MessageClass, reader: PackReader, length: number): Message | undefined {
    try {
      return this._protocolHelper.getPackageData(reader, type, length);
    } catch (error) {
      console.error(`NetNode: damaged ${type.name}`, error);
      return undefined;
    }
  }
}
