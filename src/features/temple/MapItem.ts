/*
 * Draws one cell from the state that LoseTempleData derives for its line and block, so the cell
 * keeps no knowledge of the run itself. Crumble works on top of that: it hides the stone and the
 * button for the moment, and the next SetData sets both again.
 */
import { Language } from '../../core/text/Language';
import { UIEffectShow } from '../../ui/effect/UIEffectShow';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { UiButton } from '../../uikit/UiButton';
import { LoseTempleData } from './LoseTempleData';
import { LostEventType, type TempleCell } from './templeRules';
import { LostCellType } from './TempleRun';

const BECKON_EFFECT = 1208052;
const CRUMBLE_EFFECT = 1208053;

/** One cell of the map: a stone, and on it the event or the line-up's flag. */
export class MapItem extends BaseItem {
  override readonly viewNode = nodes({ Tile: EGLoader, BtnMapItem: UiButton, MyParent: UISpineShow, UIEffectShow });

  override SetData(cell: TempleCell): void {
    super.SetData(cell);
    const { Tile, BtnMapItem, MyParent, UIEffectShow } = this.viewNode;
    const data = LoseTempleData.Inst();
    const type = data.GetMapCellState(cell.line, cell.block);
    const isChoosable = type === LostCellType.Choosable;
    this.visible =
      cell.event_type === LostEventType.EndBox ? cell.line <= data.GetMyLine() + 1 : type !== LostCellType.Conceal;
    Tile.visible = true;
    UH.SpriteName(Tile, 'LoseTemple', type === LostCellType.Mist ? 'DiBan3' : 'DiBan2');
    BtnMapItem.visible = isChoosable;
    // Clears what an earlier SetData or Crumble left playing, because a cell that is not choosable
    // starts no effect of its own.
    UIEffectShow.StopAllEff();
    if (isChoosable) {
      UH.SpriteName(BtnMapItem, 'LoseTemple', `ShiJian${cell.event_type}`);
      // Event types count from 1 and the texts from 0, so Battle (1) takes Events[0].
      UH.SetText(BtnMapItem, Language.LoseTemple.Events[cell.event_type - 1]);
      UIEffectShow.PlayEff(BECKON_EFFECT);
    }
    MyParent.visible = type === LostCellType.My;
    if (MyParent.visible) MyParent.LoadSpine(ResPath.Spine('qizi/qizi'));
  }

  /** The player has chosen another cell of the line. */
  Crumble(): void {
    const { Tile, BtnMapItem, UIEffectShow } = this.viewNode;
    Tile.visible = BtnMapItem.visible = false;
    UIEffectShow.StopAllEff();
    UIEffectShow.PlayEff(CRUMBLE_EFFECT);
  }
}
