import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { ResPath } from '../../ui/res/ResPath';
import { nodes } from '../../ui/view/nodes';

export class BattleActBtnData {
  constructor(readonly spinePath: string) {}
}

/** Leads to something for sale that would help in this battle. */
export class BattleActBtn extends BaseItemGB {
  override readonly viewNode = nodes({ Show: UISpineShow });

  override SetData(data: BattleActBtnData): void {
    super.SetData(data);
    this.viewNode.Show.LoadSpine(ResPath.Spine(data.spinePath));
  }
}
