/*
 * Extends the shared track screen with a figure and a hero piece that both depend on the running
 * period. They are looked up again through GeTimeStamp when needed, so no copy of the period is
 * kept here.
 */
import { HeroData } from '../../../core/model/HeroData';
import { Item } from '../../../core/model/Item';
import { BaseView } from '../../../ui/view/BaseView';
import { nodes } from '../../../ui/view/nodes';
import { ItemCell } from '../../../ui/widget/cell/ItemCell';
import { periodFigure } from '../../activity/periods';
import { passScreen } from '../PassView';
import { TRACK_NODES, TrackPassView } from '../TrackPassView';
import { RoundActivityCtrl } from './RoundActivityCtrl';

@BaseView.registView
export class RoundActivityView extends TrackPassView {
  override readonly viewRegcfg = passScreen('RoundActivity');
  /**
   * The shared nodes must stay in the set, because the base class works with them; ItemCell is
   * added on top.
   */
  override readonly viewNode = nodes({ ...TRACK_NODES, ItemCell });
  protected readonly ctrl = RoundActivityCtrl.Inst();
  protected readonly background = 'loader/pass/round';

  protected get figure(): string {
    const id = this.ctrl.data.GeTimeStamp()?.inside_res_id;
    // Without a period, or with an id of 0, a fixed figure is used.
    return id ? periodFigure(id) : 'shenyuanshengdian/shenyuanshengdian';
  }

  protected override FlushShow(): void {
    super.FlushShow();
    const { hero_id = 0 } = this.ctrl.data.GeTimeStamp() ?? {};
    // Takes the first jihuo entry of the hero. No period means hero 0, and a hero without a config
    // or an entry gives undefined, which hides the cell.
    const piece = HeroData.Inst().GetHeroBaseCfg(hero_id)?.jihuo[0];
    this.viewNode.ItemCell.visible = piece !== undefined;
    if (piece) this.viewNode.ItemCell.SetData(Item.Create(piece));
  }
}
