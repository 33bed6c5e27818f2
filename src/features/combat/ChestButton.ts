import type { ItemRecord } from '../../core/model/Item';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { beckon } from '../../ui/reward/beckon';
import { previewRewards } from '../../ui/reward/previewRewards';
import { nodes } from '../../ui/view/nodes';
import { RedPoint } from '../../ui/view/RedPoint';
import { BoxState } from './BoxState';

/** A chest that opens at a count of kills or days. */
export interface Chest {
  readonly needed: number;
  readonly state: BoxState;
  readonly rewards: readonly ItemRecord[];
  claim(): void;
}

/** It jumps while it can be claimed; at other times a tap shows what it holds. */
abstract class ChestButton extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, Spine: UISpineShow, redPoint: RedPoint });
  /** The package with the pictures of the closed and the open chest. */
  protected abstract readonly pack: string;
  protected abstract readonly figure: string;
  private chest: Chest | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      if (this.chest?.state === BoxState.Claimable) this.chest.claim();
      else if (this.chest) previewRewards(this, this.chest.rewards);
    });
  }

  override SetData(chest: Chest): void {
    super.SetData(chest);
    this.chest = chest;
    const { icon, Spine, redPoint } = this.viewNode;
    const waits = chest.state === BoxState.Claimable;
    this.text = String(chest.needed);
    UH.SpriteName(icon, this.pack, chest.state === BoxState.Claimed ? 'BaoXiangKai' : 'BaoXiang');
    beckon(icon, Spine, this.figure, waits);
    redPoint.SetNum(Number(waits));
  }
}

export class ZombieBox extends ChestButton {
  protected override readonly pack = 'Zombie';
  protected override readonly figure = 'lihe/lihe';
}

export class DefenseHomeBoxInfo extends ChestButton {
  protected override readonly pack = 'DefenseHome';
  protected override readonly figure = 'shouweihouyuan/shouweihouyuan_BOX';
}
