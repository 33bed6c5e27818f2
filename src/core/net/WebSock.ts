import { platform, type Socket } from '../../engine/platform/Platform';
import type { ConnectOptions } from './Link';

/** The socket of the second transport. The network node sets the callbacks. */
export class WebSock {
  onConnected: () => void = () => undefined;
  onMessage: (bytes: Uint8Array) => void = () => undefined;
  onError: () => void = () => undefined;
  onClosed: () => void = () => undefined;
  private socket: Socket | undefined;

  /** True when the attempt has begun. */
  connect({ host, port }: ConnectOptions): boolean {
    const before = this.socket;
    this.socket = undefined;
    before?.close();
    let socket: Socket | undefined;
    // A socket that was replaced may still report its end; that says nothing about the one in its place.
    const heard = (fn: () => void) => (): void => {
      if (this.socket === socket) fn();
    };
    try {
      socket = platform().socket(port === undefined ? host : `${host}:${port}`, {
        onOpen: heard(() => this.onConnected()),
        onMessage: (bytes) => heard(() => this.onMessage(bytes))(),
        onError: heard(() => this.onError()),
        onClose: heard(() => this.onClosed()),
      });
    } catch {
      return false;
    }
    this.socket = socket;
    return true;
  }

  send(bytes: Uint8Array): boolean {
    this.socket?.send(bytes);
    return this.socket !== undefined;
  }

  close(code?: number, reason?: string): void {
    this.socket?.close(code, reason);
  }
}
