/*
 * Shows another player's heroes in a bubble at the point that the caller gives. InitData joins the
 * parallel lists into one PB_HeroNode for each filled place, wraps each node in a model that
 * answers with it, and hands the models to the list. A press on BtnClose closes the view.
 */
import { PB_HeroNode } from '#proto';
import { HeroDataModel } from '../../core/model/HeroDataModel';
import type { Vec } from '../../engine/geometry';
import { BaseView } from '../../ui/view/BaseView';
import { nodes } from '../../ui/view/nodes';
import { bubble } from '../../ui/view/popup';
import { HeroCell } from '../../ui/widget/cell/HeroCell';
import { UiComponent } from '../../uikit/UiComponent';
import { UiGroup } from '../../uikit/UiGroup';
import { UiList } from '../../uikit/UiList';

/** A line-up as four lists, one entry for each place; hero 0 is an empty place. */
export interface Team {
  readonly heroId?: readonly number[];
  readonly heroLevel?: readonly number[];
  readonly horcruxesLevel?: readonly number[];
  readonly horcruxesSteps?: readonly number[];
}

/** Another player's hero: its weapon is that player's, too. */
class OthersHero extends HeroDataModel {
  /**
   * A parameter property is assigned after super returns, so heroInfo has no node to give while
   * the base constructor runs.
   */
  constructor(private readonly node: PB_HeroNode) {
    super(node.heroId, node.heroLevel, true);
  }

  override get heroInfo(): PB_HeroNode {
    return this.node;
  }
}

/** A bubble with the heroes of another player. */
@BaseView.registView
export class MainLevelTeamView extends BaseView {
  override readonly viewRegcfg = bubble('MainLevelTeam');
  override readonly viewNode = nodes({ BtnClose: UiComponent, GpTeam: UiGroup, List: UiList });

  override InitData({ x, y, heroId = [], heroLevel, horcruxesLevel, horcruxesSteps }: Vec & Team): void {
    const { BtnClose, GpTeam, List } = this.viewNode;
    BtnClose.onClick(() => this.closeView());
    // The caller's point is measured from the root, and GpTeam is placed within this view, so the
    // point is converted first.
    const at = this.view.fromRoot(x, y);
    GpTeam.setPosition(at.x, at.y);
    // The place is the index into every list. Where a list is absent or too short, the hero's
    // level counts as 1 and the two horcruxes values as 0.
    const nodeAt = (id: number, place: number): PB_HeroNode =>
      PB_HeroNode.create({
        heroId: id,
        heroLevel: heroLevel?.[place] ?? 1,
        horcruxesLevel: horcruxesLevel?.[place] ?? 0,
        horcruxesSteps: horcruxesSteps?.[place] ?? 0,
      });
    // Empty places are dropped while the index still counts them: heroes [5, 0, 8] with levels
    // [10, 0, 20] give hero 5 at level 10 and hero 8 at level 20. Filtering heroId beforehand
    // would move hero 8 to the wrong level.
    List.SetData(heroId.flatMap((id, place) => (id ? new OthersHero(nodeAt(id, place)) : [])));
    // Has to follow SetData, which gives the list its cells.
    for (const cell of List.items) if (cell instanceof HeroCell) cell.LendShow();
  }
}
