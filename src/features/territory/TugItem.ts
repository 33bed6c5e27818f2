import { PB_RoleInfo } from '#proto';
import { BaseItemCare, BaseItemGB } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { showHead, showResource } from './shown';
import { TerritoryData } from './TerritoryData';

/** The carts of one player at a resource. */
export interface TugSide {
  readonly carts: number;
  readonly role: Partial<PB_RoleInfo> | null | undefined;
  /** The resource moves their way. */
  readonly wins: boolean;
}

class ResourceButton extends BaseItemGB {
  override readonly viewNode = nodes({ icon: EGLoader, title: UiText });
}

export const TUG_NODES = {
  BtnRes: ResourceButton,
  GpShow1: UiObject,
  GpShow2: UiObject,
  NumShow1: UiText,
  NumShow2: UiText,
  HeadShow1: HeadItem,
  HeadShow2: HeadItem,
  ArrowShow1: UiObject,
  ArrowShow2: UiObject,
};

/** A resource between the owner's carts and an attacker's: on the hub, in the resource window and in the list of jobs. */
export class TugItem extends BaseItemCare {
  override readonly viewNode = nodes(TUG_NODES);

  ShowTug(seq: number, defender: TugSide, attacker: TugSide): void {
    const node = this.viewNode;
    const row = TerritoryData.Inst().GetItemInfoBySeq(seq);
    node.BtnRes.visible = row !== undefined;
    showResource(node.BtnRes.viewNode.icon, node.BtnRes.viewNode.title, row);
    for (const [side, { carts, role, wins }] of [
      [1, defender],
      [2, attacker],
    ] as const) {
      node[`GpShow${side}`].visible = carts > 0;
      node[`ArrowShow${side}`].visible = wins;
      UH.SetText(node[`NumShow${side}`], carts);
      if (carts > 0) showHead(node[`HeadShow${side}`], role);
    }
  }
}

/** For the `extendsCfg` of a view whose package has a tug. */
export const RESOURCE_BUTTON = { ResName: 'ButtonRes', ExtendsClass: ResourceButton };
