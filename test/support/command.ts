import { PB_CSGMCommand } from '#proto';
import { NetManager } from '../../src/core/net/NetManager';
import { DataHelper } from '../../src/core/text/DataHelper';

/** Sends a tester's command; the answer comes while the test waits. */
export function command(type: string, ...numbers: number[]): void {
  const bytes = DataHelper.StringToByte;
  NetManager.Inst().SendProtoBuf(PB_CSGMCommand.create({ type: bytes(type), command: bytes(numbers.join(' ')) }));
}
