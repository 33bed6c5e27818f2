import type { Message, MessageClass } from '#proto';

/** What a request asks of its answer. */
export interface Care<T extends Message = Message> {
  /** The reply that the answer has to bring. Without one, any answer that is not empty will do. */
  care?: MessageClass;
  /** Called with the request when that did not happen. */
  func?: (request: T) => void;
}

/** The ids under which messages travel. */
export class MsgId {
  /** The same for every client: the ids are part of the protocol. */
  static readonly msgMap = new Map<number, MessageClass>();
  private static readonly cares = new WeakMap<Message, Care>();

  static RegisterMsg(id: number, type: MessageClass): void {
    MsgId.msgMap.set(id, type);
    type.MsgId = id;
  }

  static GetMsgClass(id: number): MessageClass | undefined {
    return MsgId.msgMap.get(id);
  }

  static GetMsgId(type: MessageClass): number | undefined {
    return type.MsgId;
  }

  static GetMsgCare(message: Message): Care | undefined {
    return MsgId.cares.get(message);
  }

  static SetMsgCare<T extends Message>(message: T, care: Care<T>): void {
    // Only `func` knows the type of the request, and it gets this very one.
    MsgId.cares.set(message, care as Care);
  }
}

export function classOf<T extends Message>(message: T): MessageClass<T> {
  return message.constructor as MessageClass<T>;
}

/** The id of a message that is to be sent or bound; every such class has one. */
export function idOf(type: MessageClass): number {
  const id = MsgId.GetMsgId(type);
  if (id === undefined) throw new TypeError(`${type.name} has no message id`);
  return id;
}
