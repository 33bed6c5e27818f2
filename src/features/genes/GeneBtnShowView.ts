/*
 * Offers two ways on from a filled gene slot and hands the slot and gene it was given to the view
 * that is chosen. It changes nothing itself, and either choice also closes it.
 */
import { Views } from '../../core/mod/Views';
import type { Vec } from '../../engine/geometry';
import { AudioTag } from '../../ui/audio/AudioTag';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { UiButton } from '../../uikit/UiButton';
import { UiComponent } from '../../uikit/UiComponent';
import { UiObject } from '../../uikit/UiObject';
import { placeTip } from '../heroes/placeTip';

/** Beside a slot that holds a gene: look at that one, or choose another. */
@BaseView.registView
export class GeneBtnShowView extends BaseView {
  override readonly viewRegcfg = bubble('GeneBtnShow', { OpenAudio: AudioTag.TanChuJieMian });
  override readonly viewNode = nodes({
    BtnClose: UiComponent,
    GpTip: UiObject,
    BtnReplace: UiButton,
    BtnDetails: UiButton,
  });

  override InitData({ type, geneIndex, pos }: { type: number; geneIndex: number; pos: Vec }): void {
    const { BtnClose, GpTip, BtnReplace, BtnDetails } = this.viewNode;
    placeTip(this.view, GpTip, pos, -80, 100);
    BtnReplace.onClick(() => Views.Inst().OpenView('HeroGeneBagView', { type, geneIndex }));
    // Slots count from 1 here but from 0 in the info view, so slot 3 goes on as index 2.
    BtnDetails.onClick(() => Views.Inst().OpenView('HeroGeneInfoView', { geneIndex, index: type - 1 }));
    // For the two choices this is a second click handler beside the one above; `BtnClose` gets
    // just this one.
    for (const button of [BtnClose, BtnReplace, BtnDetails]) button.onClick(() => this.closeView());
  }
}
