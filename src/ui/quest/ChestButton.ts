import { Views } from '../../core/mod/Views';
import type { ItemRecord } from '../../core/model/Item';
import { Language } from '../../core/text/Language';
import { UISpineShow } from '../effect/UISpineShow';
import { BaseItemGB } from '../list/BaseItem';
import { EGLoader } from '../res/EGLoader';
import { UH } from '../res/UIHelper';
import { beckon } from '../reward/beckon';
import { previewRewards } from '../reward/previewRewards';
import { nodes } from '../view/nodes';
import { RedPoint } from '../view/RedPoint';
import { BoxState } from './BoxState';

/** A chest that opens at a count of kills, rounds, days or points. */
export interface Chest {
  readonly needed: number;
  readonly state: BoxState;
  readonly rewards: readonly ItemRecord[];
  claim(): void;
}

/** It jumps while it can be claimed; at other times a tap shows what it holds. Its component is a `ChestBox`. */
export abstract class ChestButton extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, Spine: UISpineShow, redPoint: RedPoint });
  /** Addresses of its two pictures. */
  protected abstract readonly closed: string;
  protected abstract readonly open: string;
  protected readonly figure: string = 'lihe/lihe';
  /** Whether a tap on the empty chest says so, rather than showing what was in it. */
  protected readonly tellsClaimed: boolean = false;
  private chest: Chest | undefined;

  override onConstruct(): void {
    super.onConstruct();
    this.onClick(() => {
      const { chest } = this;
      if (chest?.state === BoxState.Claimable) chest.claim();
      else if (chest?.state === BoxState.Claimed && this.tellsClaimed)
        Views.Inst().Center(Language.ActCommon.JiangLiYiLingQu);
      else if (chest) this.preview(chest);
    });
  }

  override SetData(chest: Chest): void {
    super.SetData(chest);
    this.chest = chest;
    const { icon, Spine, redPoint } = this.viewNode;
    const waits = chest.state === BoxState.Claimable;
    this.text = String(chest.needed);
    UH.SpriteNameLoader(icon, chest.state === BoxState.Claimed ? this.open : this.closed);
    beckon(icon, Spine, this.figure, waits);
    redPoint.SetNum(Number(waits));
  }

  protected preview({ rewards }: Chest): void {
    previewRewards(this, rewards);
  }
}
