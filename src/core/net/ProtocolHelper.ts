import { type Message, type MessageClass, PB_CSHeartbeatReq } from '#proto';
import { BaseProtocolHelper, type PackReader } from './frame';
import { classOf, idOf } from './MsgId';

/** Frames with the game's messages in them. */
export class ProtocolHelper extends BaseProtocolHelper {
  handlePackageData(message: Message): Uint8Array {
    const type = classOf(message);
    return this.writePackage(idOf(type), type.encode(message));
  }

  /** Throws when the bytes are no such message. */
  getPackageData<T extends Message>(reader: PackReader, type: MessageClass<T>, length = reader.len - reader.pos): T {
    const start = reader.pos;
    reader.pos += length;
    return type.decode(reader.buf.subarray(start, reader.pos));
  }

  getHearbeat(): Message {
    return PB_CSHeartbeatReq.create();
  }
}
