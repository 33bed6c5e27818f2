import type { Message, MessageClass } from '#proto';

export interface ConnectOptions {
  /** The server's address, beginning with "ws://" or "wss://" whatever the transport. */
  host: string;
  port?: number | undefined;
  /** How often a lost socket is opened again; -1 for ever. */
  autoReconnect?: number | undefined;
  /** Adds the message's id to every address, so that a tester finds it in the server's log. */
  debug?: boolean;
}

export type Connected = (ok: boolean, options: ConnectOptions) => void;

/** One way to reach the game server. */
export interface Link {
  /** True when the attempt has begun; the outcome comes through the callback. */
  Connect(options: ConnectOptions, callback: Connected): boolean;
  /** True when the message was sent or will be. */
  Send(message: Message, token: string): boolean;
  reSend(token: string): void;
  cleanReSend<T extends Message>(type?: MessageClass<T>, isMeant?: (request: T) => boolean): void;
  /** A request of this class has gone out, and its answer may still come. */
  isUnderWay(type: MessageClass): boolean;
  /** The same, or it has failed and waits to be sent again. */
  isWanted(type: MessageClass): boolean;
  /** What is under way belongs to the session before: its answers count no more. */
  endSession(): void;
  StateClosed(): void;
  CloseSocket(code?: number, reason?: string): void;
}
