import { Component } from '../../engine/Component';
import type { BaseControl } from '../board/BaseControl';
import type { BaseBattleScene } from '../state/BaseBattleScene';
import { BattleObjTag } from '../state/BattleEnums';
import { sceneOf } from './side';

/** What stands on the battlefield: a hero's piece or a monster. `Data` is its row in the tables. */
export abstract class BattleObj<Data> extends Component {
  data!: Data;
  tag = BattleObjTag.Player;
  /** What acts for it, in the order in which it came. */
  ctrlList: BaseControl[] = [];
  private last: Data | undefined;

  get scene(): BaseBattleScene {
    return sceneOf(this.tag);
  }

  SetData(data: Data): void {
    this.last = this.data;
    this.data = data;
  }

  GetData(): Data {
    return this.data;
  }

  /** What it was before, or what it is when it has never been anything else. */
  GetLastData(): Data {
    return this.last ?? this.data;
  }

  AddCtrl(control: BaseControl): void {
    this.ctrlList.push(control);
  }

  Delete(): void {
    const { ctrlList } = this;
    this.ctrlList = [];
    for (const control of ctrlList) {
      control.Delete();
      control.destroy();
    }
  }
}
