import type { Message, MessageClass } from '#proto';
import { Singleton } from '../base/Singleton';
import type { Connected } from './Link';
import { NetNode } from './NetNode';
import { ProtocolHelper } from './ProtocolHelper';
import { WebSock } from './WebSock';

/** What the rest of the client knows of the game server's connection. */
export class NetManager extends Singleton {
  readonly node = new NetNode();
  /** This is a debug package: its requests name their message in the address. */
  isDebug = false;
  private http = true;
  private token = '';

  /** Chooses the transport; `Init` reads it. */
  static get ISHTTP(): boolean {
    return NetManager.Inst().http;
  }

  static set ISHTTP(value: boolean) {
    NetManager.Inst().http = value;
  }

  /** The session's token. Empty before the login and after the logout; requests then wait. */
  static get sessionId(): string {
    return NetManager.Inst().token;
  }

  static set sessionId(value: string) {
    const manager = NetManager.Inst();
    const before = manager.token;
    manager.token = value;
    if (value === '') manager.node.endSession();
    else if (before === '') manager.reSend();
  }

  Init(): void {
    this.node.Init(this.http ? undefined : new WebSock(), new ProtocolHelper());
  }

  /** The address begins with "ws://" or "wss://". */
  ConnectServer(ip: string, port: number | undefined, callback: Connected, autoReconnect = 0): boolean {
    // The session belongs to the server that is being left.
    if (this.node.isSwitch) this.leave();
    return this.node.Connect({ host: ip, port, autoReconnect, debug: this.isDebug }, callback);
  }

  SendProtoBuf(message: Message): boolean {
    return this.node.Send(message, this.token);
  }

  /** Takes the token of a role message. A partial one may lack it, which says nothing about the session. */
  TakeToken(token: Uint8Array): void {
    if (token.length > 0) NetManager.sessionId = new TextDecoder().decode(token);
  }

  /** Sends the requests again that wait: failed ones, and those from before the login. */
  reSend(): void {
    this.node.reSend(this.token);
  }

  cleanReSend<T extends Message>(type?: MessageClass<T>, isMeant?: (request: T) => boolean): void {
    this.node.cleanReSend(type, isMeant);
  }

  hasSession(): boolean {
    return this.token !== '';
  }

  NetNodeStateClosed(): void {
    this.node.StateClosed();
  }

  NetNodeStateSwitch(): void {
    this.node.StateSwitch();
  }

  /** For testers: treats some bytes as if they had come from the server. */
  test(bytes: Uint8Array): void {
    this.node.receive(bytes);
  }

  private leave(): void {
    NetManager.sessionId = '';
    this.cleanReSend();
  }
}
