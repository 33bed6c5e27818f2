import { guard } from '../../engine/Errors';
import { Singleton } from '../base/Singleton';
import type { DataBase } from './DataBase';

/** Knows every data object that exists. */
export class DataManager extends Singleton {
  private readonly list: DataBase[] = [];

  RegisterData(data: DataBase): void {
    this.list.push(data);
  }

  /** The player has left the account or its server. */
  onSwitch(): void {
    for (const data of [...this.list]) guard((one) => one.onSwitch(), data);
  }
}
