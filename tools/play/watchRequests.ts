import type { Message } from '#proto';
import { NetManager } from '../../src/core/net/NetManager';

/** From now on, all that the client sends also ends up in the answer. */
export function watchRequests(): Message[] {
  const sent: Message[] = [];
  const net = NetManager.Inst();
  const send = net.SendProtoBuf.bind(net);
  net.SendProtoBuf = (message) => {
    sent.push(message);
    return send(message);
  };
  return sent;
}
