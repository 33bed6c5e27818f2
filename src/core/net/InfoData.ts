import { CreateSMD, flip, smartdata } from '../base/SmartData';
import { DataBase } from './DataBase';

export class InfoFlushData {
  @smartdata FlushInfo = false;
}

/** The data of a feature whose whole state comes in one message: it keeps the last one and announces each. */
export abstract class InfoData<Info> extends DataBase {
  readonly ResultData: { Info: Info | undefined } = { Info: undefined };
  readonly FlushData = CreateSMD(InfoFlushData);

  get Info(): Info | undefined {
    return this.ResultData.Info;
  }

  SetInfo(info: Info | undefined): void {
    this.ResultData.Info = info;
    flip(this.FlushData, 'FlushInfo');
  }

  override onSwitch(): void {
    this.SetInfo(undefined);
  }
}
