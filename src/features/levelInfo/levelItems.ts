/*
 * Drives the rows that the two popups about a stage have in common. A boss row gets its
 * resistances from MainLevelInfoData and feeds them to an inner list of icons; a player row keeps
 * its record for the button that opens the line-up. LEVEL_ITEMS binds the classes to their
 * components for both views, and showRecords fills the list of either from the shared data.
 */
import { PB_MainFBPassNode } from '#proto';
import { LH } from '../../core/text/LH';
import { UISpineShow } from '../../ui/effect/UISpineShow';
import { BaseItem } from '../../ui/list/BaseItem';
import { EGLoader } from '../../ui/res/EGLoader';
import { ResPath } from '../../ui/res/ResPath';
import { UH } from '../../ui/res/UIHelper';
import { nodes } from '../../ui/view/nodes';
import { HeadItem } from '../../ui/widget/cell/HeadItem';
import { showRace } from '../../ui/widget/cell/heroLook';
import { UiButton } from '../../uikit/UiButton';
import { UiList } from '../../uikit/UiList';
import { UiObject } from '../../uikit/UiObject';
import { UiText } from '../../uikit/UiText';
import { MainLevelInfoData, type StageMonster } from './MainLevelInfoData';
import { showPlayer, showTeam } from './players';

/** An element, and the share of its damage that a boss resists. */
export class AttributeIcon extends BaseItem {
  override readonly viewNode = nodes({ icon: EGLoader, Num: UiText });

  /**
   * Takes one pair as AttributeResistance lists them, the type first; the base class is given the
   * type alone.
   */
  override SetData([type, defence]: readonly [type: number, defence: number]): void {
    super.SetData(type);
    showRace(this.viewNode.icon, type);
    // The value counts hundredths of a percent: 2500 shows as 25%, and 1250 as 12.5%.
    UH.SetText(this.viewNode.Num, `${defence / 100}%`);
  }
}

/**
 * A boss with its animated figure, its description and what it resists.
 */
export class BossInfoItem extends BaseItem {
  override readonly viewNode = nodes({ Desc: UiText, NoData: UiObject, list: UiList, SpineShow: UISpineShow });

  override SetData(boss: StageMonster): void {
    super.SetData(boss);
    const { Desc, NoData, list, SpineShow } = this.viewNode;
    const resistances = MainLevelInfoData.Inst().AttributeResistance(boss);
    list.SetData(resistances);
    // The note lies where the icons would be, so it may show only when there are none.
    NoData.visible = resistances.length === 0;
    UH.SetText(Desc, LH.GetLangCfgStrById(boss.monster_word));
    SpineShow.LoadSpine(ResPath.Monster(boss.res_id));
  }
}

/** Somebody who has cleared the stage. */
export class PlayerItem extends BaseItem {
  override readonly viewNode = nodes({ Name: UiText, BtnTeam: UiButton, HeadItem });
  /**
   * The record that the row shows now. It is undefined until the first SetData, and a press does
   * nothing until then.
   */
  private record: PB_MainFBPassNode | undefined;

  override onConstruct(): void {
    super.onConstruct();
    // Bound once and read at the press, so a row that the virtual list has given to another player
    // opens that player's line-up. The record itself passes as a Team, as it carries the same
    // lists.
    this.viewNode.BtnTeam.onClick(() => this.record && showTeam(this, this.record));
  }

  override SetData(record: PB_MainFBPassNode): void {
    super.SetData(record);
    this.record = record;
    showPlayer(this.viewNode.HeadItem, this.viewNode.Name, record.roleInfo);
  }
}

/**
 * Each ResName is a component exported by MainLevelInfo.ui.tsx; a component renamed there has to
 * be renamed here.
 */
export const LEVEL_ITEMS = [
  { ResName: 'AttributeIcon', ExtendsClass: AttributeIcon },
  { ResName: 'BossInfoItem', ExtendsClass: BossInfoItem },
  { ResName: 'PlayerItem', ExtendsClass: PlayerItem },
];

/** Until the answer has come, the list is empty without saying that nobody is in it. */
export function showRecords({ List, NoData }: { List: UiList; NoData: UiObject }): void {
  const { Info, InfoList } = MainLevelInfoData.Inst();
  List.SetData(InfoList);
  // InfoList is empty both before the answer and when nobody has cleared the stage; Info tells the
  // two apart.
  NoData.visible = Info !== undefined && InfoList.length === 0;
}
