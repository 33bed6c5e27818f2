import { PB_CSGMCommand } from '#proto';
import { Views } from '../../src/core/mod/Views';
import { NetManager } from '../../src/core/net/NetManager';
import { DataHelper } from '../../src/core/text/DataHelper';
import { PublicPopupCtrl } from '../../src/ui/popup/PublicPopupCtrl';

/** Sends a tester's command; the answer comes while the test waits. */
export function command(type: string, ...numbers: number[]): void {
  const bytes = DataHelper.StringToByte;
  NetManager.Inst().SendProtoBuf(PB_CSGMCommand.create({ type: bytes(type), command: bytes(numbers.join(' ')) }));
}

/** From now on, what floats over the screen ends up in the answer instead. */
export function overhear(): string[] {
  const told: string[] = [];
  PublicPopupCtrl.Inst().Center = Views.Inst().Center = (text) => void told.push(text);
  return told;
}
