import { CreateSMD, smartdata } from '../../core/base/SmartData';
import { InfoData, InfoFlushData } from '../../core/net/InfoData';

/** No reward is chosen. */
export const NO_CHOICE = -1;

class ChoiceFlushData extends InfoFlushData {
  @smartdata SelSeq = NO_CHOICE;
}

/** The data of an offer in which the player picks a reward. One window picks, another one watches `SelSeq`. */
export abstract class ChoiceData<Info> extends InfoData<Info> {
  override readonly FlushData = CreateSMD(ChoiceFlushData);

  get SelSeq(): number {
    return this.FlushData.SelSeq;
  }

  set SelSeq(seq: number) {
    this.FlushData.SelSeq = seq;
  }
}
