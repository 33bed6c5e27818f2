/*
 * Draws one cell of the board and plays its hits and its breaking. The board keeps the items and
 * gives them new blocks through `SetData`, so whatever an animation changed has to be put back
 * there. Hits are not counted here: the number comes with the block from the server, and
 * `remainExcavateCount` tells the board whether the next stroke breaks the cell.
 */
import { PB_SCMiningCaveCold } from '#proto';
import { UIEffectShow } from '../../../ui/effect/UIEffectShow';
import { BaseItem } from '../../../ui/list/BaseItem';
import { EGLoader } from '../../../ui/res/EGLoader';
import { UH } from '../../../ui/res/UIHelper';
import { nodes } from '../../../ui/view/nodes';
import { UiObject } from '../../../uikit/UiObject';
import { UiProgressBar } from '../../../uikit/UiProgressBar';
import { MiningBlockType } from './caveRules';
import { MiningData } from './MiningData';

export enum MiningPititemEffect {
  /** Clods of mud. */
  TuKuai = 1208094,
  /** Chips of stone. */
  ShiKuai = 1208095,
  /** A blast. */
  BaoZha = 1208096,
}

/** A breaking cell is drawn over its neighbours. */
const BREAKING_ORDER = 100;

/** One cell of the cave. */
export class MiningPitItem extends BaseItem {
  override readonly viewNode = nodes({ Icon: EGLoader, Mask: UiObject, Progress: UiProgressBar, UIEffectShow });
  /**
   * An empty message until the first `SetData`, so that the getters always have a block to read.
   */
  private block = PB_SCMiningCaveCold.create();

  override SetData(block: PB_SCMiningCaveCold): void {
    super.SetData(block);
    // A break that a new board cuts short still sends its request.
    this.getTransition('hide')?.stop(true, true);
    this.block = block;
    const { Icon, Mask, Progress } = this.viewNode;
    // Only stone that has been hit at least once shows cracks and the bar. With 3 hits needed and
    // 1 done, the bar stands at 1 of 3.
    const isCracked = block.coldType === MiningBlockType.ShiKuai && block.excavateCount > 0;
    this.sortingOrder = 0;
    Icon.visible = !this.isEmpty;
    Icon.alpha = 1;
    Icon.setScale(1);
    if (!this.isEmpty) UH.SpriteName(Icon, 'Mining', isCracked ? 'Kuai_2_2' : `Kuai_${block.coldType}`);
    Progress.visible = isCracked;
    Progress.max = this.hitsNeeded;
    Progress.value = block.excavateCount;
    Mask.visible = MiningData.Inst().IsMask(block);
  }

  get coldType(): MiningBlockType {
    return this.block.coldType;
  }

  get isEmpty(): boolean {
    return this.coldType === MiningBlockType.None;
  }

  /**
   * With 3 hits needed and 2 done this is 1, and the board then plays the break instead of a mere
   * hit.
   */
  get remainExcavateCount(): number {
    return this.hitsNeeded - this.block.excavateCount;
  }

  get isPlaying(): boolean {
    return this.getTransition('hide')?.playing ?? false;
  }

  IsMask(): boolean {
    return this.viewNode.Mask.visible;
  }

  /**
   * Lasts until the next `SetData`, which works the mask out again from the new board.
   */
  HideMask(): void {
    this.viewNode.Mask.visible = false;
  }

  HideProgress(): void {
    this.viewNode.Progress.visible = false;
  }

  /** Breaks the cell; `done` comes when it is gone. */
  PlayEff(effect: MiningPititemEffect, done?: () => void): void {
    this.viewNode.UIEffectShow.StopAllEff();
    this.HideProgress();
    this.sortingOrder = BREAKING_ORDER;
    this.PlayEff2(effect);
    const hide = this.getTransition('hide');
    // Finishes a break that is still running, so that its own `done` is not lost when the new one
    // begins.
    hide?.stop(true, true);
    // An empty cell has nothing to shrink, but its `done` must still come: a tool's request may
    // hang on it.
    if (this.isEmpty) done?.();
    else hide?.play(done);
  }

  /** A hit that leaves the cell standing. */
  PlayEff2(effect: MiningPititemEffect): void {
    this.viewNode.UIEffectShow.PlayEff(effect);
  }

  /**
   * A type without a row in the table breaks at the first hit.
   */
  private get hitsNeeded(): number {
    return MiningData.Inst().GetBlockCfg(this.coldType)?.excavations_num ?? 1;
  }
}
