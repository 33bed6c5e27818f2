import type { Message, MessageClass } from '#proto';
import { HandleCollector } from '../base/HandleCollector';
import { Singleton } from '../base/Singleton';
import type { SMDName } from '../base/SmartData';
import { RemindRegister } from '../remind/RemindRegister';
import { type Care, idOf, MsgId } from './MsgId';
import { NetManager } from './NetManager';

/** A message of the server and who handles it. */
export interface MsgRecord {
  readonly msgType: MessageClass;
  readonly func: (message: never) => void;
}

/** `on(PB_SCTimeAck, this.receTimeAck)`: the handler runs with the controller as its `this`. */
export function on<T extends Message>(msgType: MessageClass<T>, func: (message: T) => void): MsgRecord {
  return { msgType, func };
}

/** The base of every controller: messages in and out, and what the player can do. */
export abstract class BaseCtrl extends Singleton {
  readonly handleCollector = HandleCollector.Create();

  /** The messages that this controller handles. Each belongs to one controller alone. */
  MsgCfg(): readonly MsgRecord[] {
    return [];
  }

  /** Every other controller exists by now. */
  OnInit(): void {
    const { node } = NetManager.Inst();
    for (const { msgType, func } of this.MsgCfg()) {
      // `on` has checked that the handler takes this very message.
      node.RegisterSTCFunc(idOf(msgType), msgType, func as (message: Message) => void, this);
    }
    this.initCtrl();
  }

  /** For watchers, red dots and events. */
  initCtrl(): void {}

  /** An empty request. `care` says what to do when its answer does not bring what it should. */
  GetProtocol<T extends Message>(type: MessageClass<T>, care?: Care<T>): T {
    const message = type.create();
    if (care) MsgId.SetMsgCare(message, care);
    return message;
  }

  SendToServer(message: Message): void {
    NetManager.Inst().SendProtoBuf(message);
  }

  /** Counts a red dot again whenever one of the named fields changes, or any field when none is named. */
  protected remind<T extends object>(
    modKey: number,
    record: T,
    count: () => number,
    ...names: NoInfer<SMDName<T>>[]
  ): void {
    this.handleCollector.Add(RemindRegister.Create(modKey, record, count, ...names));
  }
}
